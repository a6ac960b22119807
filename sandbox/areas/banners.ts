import { defineArea, entityList } from '../define'
import { scene } from '../pictures'
import { recordId } from '../recordId'

type Banner = {
  requestId: string
  /** Id of the page that shows the banner. */
  categoryRQid: string
  mainImage: string
  /** Other places that show it too. */
  selectorBannerShownIns: { value: string }[]
}

declare module '../state' {
  interface State {
    banners: Banner[]
  }
}

// The client has these ids built in.
const home = '637836417131746138'
const vouchers = '637902050707788643'
const creditCard = '638004954637055017'

const banner = (
  mainImage: string,
  categoryRQid: string,
  requestId = recordId(mainImage),
): Banner => ({
  requestId,
  categoryRQid,
  mainImage,
  selectorBannerShownIns: categoryRQid === vouchers ? [{ value: vouchers }] : [],
})

export default defineArea({
  seed: () => ({
    banners: [
      banner(scene('banner', 'blue', 'card'), home, creditCard),
      banner(scene('banner', 'navy', 'transfer'), home),
      banner(scene('banner', 'sky', 'bills'), home),
      banner(scene('banner', 'navy', 'world'), home),
      banner(scene('banner', 'blue', 'gift'), home),
      banner(scene('banner', 'navy', 'gamepad-2', 'trophy', 'sparkles'), vouchers),
      banner(scene('banner', 'pink', 'headphones', 'audio-lines', 'clapperboard'), vouchers),
    ],
  }),

  rest: { 'GET Banners/Get': entityList((state) => state.banners) },
})
