import { defineArea, endpoint } from '../define'
import { scene } from '../pictures'
import { both, type Both, type Language } from '../texts'

declare module '../state' {
  interface State {
    announcements: {
      /** News on the home page. With a new id it is shown again to holders who have seen it. */
      news: { id: string; slides: { image: string; title: Both; description: Both }[] }
      /** A picture in a pop-up on the home page, for certain wallets. An empty list means all. */
      popUp: { id: string; image: string; wallets: string[] }
    }
  }
}

const languageOf = (id: string | number): Language => (Number(id) === 2 ? 'arabic' : 'english')

export default defineArea({
  seed: () => ({
    announcements: {
      news: {
        id: '14',
        slides: [
          {
            image: scene('poster', 'navy', 'transfer'),
            title: both('Send money in seconds', 'حوّل المال في ثوانٍ'),
            description: both(
              'All you need is a mobile number or a CliQ alias. It arrives at once, at any bank or wallet.',
              'كل ما تحتاجه رقم هاتف أو اسم مستعار على كليك. تصل الحوالة فوراً إلى أي بنك أو محفظة.',
            ),
          },
          {
            image: scene('poster', 'sky', 'bills'),
            title: both('All bills in one place', 'كل فواتيرك في مكان واحد'),
            description: both(
              'Keep your bills as favourites and pay them together, with one confirmation.',
              'احفظ فواتيرك في المفضلة وادفعها معاً بتأكيد واحد.',
            ),
          },
          {
            image: scene('poster', 'blue', 'card'),
            title: both('A card that you steer', 'بطاقة تتحكم بها'),
            description: both(
              'Set its limits, stop it and switch it on again, all from your phone.',
              'حدّد سقوفها وأوقفها وأعد تشغيلها، كل ذلك من هاتفك.',
            ),
          },
        ],
      },
      popUp: { id: '31', image: scene('poster', 'blue', 'gift'), wallets: ['0790000002'] },
    },
  }),

  rest: {
    'GET Notifications/CheckThePublishDate': endpoint(
      '',
      ({ state }) => state.announcements.news.id,
    ),

    'POST Notifications/GetPublish': endpoint('isLanguage=1|2', ({ state, params }) => {
      const language = languageOf(params.isLanguage)
      return state.announcements.news.slides.map(({ image, title, description }) => ({
        image,
        title: title[language],
        description: description[language],
      }))
    }),

    'POST Notifications/CheckThePopUp': endpoint('language=1|2', ({ state, wallet }) => {
      const { id, image, wallets } = state.announcements.popUp
      return wallets.length === 0 || wallets.includes(wallet.number) ? { id, image } : null
    }),
  },
})
