import { CategoryPageType } from '../../services/spending'

/** The fallback colour for ids that are missing in the palettes below. */
const OTHER = '#5AE8DF'

const ExpenseCategoryPalette = new Map([
  ['1', '#44097B'],
  ['2', '#5F5DE0'],
  ['4', '#DB0D89'],
  ['5', '#45A1FF'],
  ['6', '#BD4B8F'],
  ['7', '#61569E'],
  ['9', '#8FC6FF'],
  ['10', '#F8ED8A'],
  ['11', '#4C83E9'],
])

const DepositCategoryPalette = new Map([
  ['8', '#DB0D89'],
  ['9', '#8FC6FF'],
  ['3', '#5AE8DF'],
  ['11', '#4C83E9'],
])

const MccGroupPalette = new Map([
  ['1', '#E6D4FA'],
  ['2', '#F7E5FD'],
  ['3', '#4543E1'],
  ['4', '#0F39AF'],
  ['5', '#002C9F'],
  ['6', '#F2ECFF'],
  ['7', '#D9D1FF'],
  ['8', '#CEACF9'],
  ['9', '#AB8EF8'],
  ['10', '#B9B4FF'],
  ['11', '#9A98FF'],
  ['12', '#7B7EFF'],
  ['13', '#5F5DE0'],
])

export const categoryColor = (pageType: CategoryPageType) => (id: string) =>
  (pageType === CategoryPageType.Deposits ? DepositCategoryPalette : ExpenseCategoryPalette).get(
    id,
  ) ?? OTHER

export const groupColor = (id: string) => MccGroupPalette.get(id) ?? OTHER
