import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import { ItemContainers } from '../../components/ui/ItemContainers'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/Amount'
import { Icon } from '../../shared/components/Icon'
import { ListItem } from '../../shared/components/ListItem'
import { Panel } from '../../shared/components/Panel'
import { space } from '../../shared/theme'
import { State } from '../State'

export const Content = () => (
  <>
    <State name="Amount">
      <Amount value="1,250.500" />
      <Amount value="12.5" fontSize={20} color={AppColors.green} mt={space.s} />
    </State>
    <State name="Panel with ListItem: opens something, shows a value">
      <Panel>
        <ListItem
          icon={CreditCard}
          title={t('TapToPay.TermsandConditions')}
          description={t('General.MyAccountMsg')}
          onPress={() => {}}
        />
        <ListItem
          icon={Smartphone}
          title="+962 79 012 3456"
          right={<Amount value="3.250" fontSize={16} />}
        />
      </Panel>
    </State>
    <State name="ItemContainers: passed, current, ahead">
      {([2, 1, 0] as const).map((filled, index) => (
        <ItemContainers
          key={filled}
          icon={<Icon of={CreditCard} size={20} />}
          title={t('TapToPay.TermsandConditions')}
          description={t('General.MyAccountMsg')}
          order={index + 1}
          filled={filled}
        />
      ))}
    </State>
  </>
)
