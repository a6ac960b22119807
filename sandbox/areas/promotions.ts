import { defineArea, entityList, service } from '../define'
import { logo, scene, type Tone } from '../pictures'
import { readTable } from '../readTable'
import { recordId } from '../recordId'
import { both, type Both } from '../texts'

type Category = { requestId: string; name: Both; mainImage: string; isPro: boolean }
type Promotion = {
  requestId: string
  categoryRQid: string
  name: Both
  description: Both
  address: Both
  mainImage: string
  extraImage: string
  mobileNumber: string
  workingHours: string[]
  isPro: boolean
  /** Also shown on the home page. */
  isInMain: boolean
}

/** A merchant with cashback. */
type Merchant = {
  name: Both
  category?: Both
  /** In percent. */
  cashback: string
  phone: string
  branches: { name: Both; latitude: number; longitude: number }[]
}

declare module '../state' {
  interface State {
    cashbackMerchants: Merchant[]
    promotionCategories: Category[]
    promotions: Promotion[]
  }
}

const category = (name: Both, tone: Tone, things: string[], own: Partial<Category> = {}) => ({
  requestId: recordId(`promotion category ${name.english}`),
  name,
  mainImage: scene('banner', tone, ...things),
  isPro: false,
  ...own,
})

const food = category(both('Food and drinks', 'مأكولات ومشروبات'), 'green', [
  'utensils',
  'pizza',
  'coffee',
])
const shopping = category(both('Shopping', 'تسوق'), 'pink', ['shopping-bag', 'shirt', 'gem'])
const leisure = category(both('Leisure', 'ترفيه'), 'navy', ['clapperboard', 'popcorn', 'ticket'])
const travel = category(both('Travel', 'سفر'), 'blue', ['plane', 'tree-palm', 'hotel'])
const health = category(both('Health and sport', 'صحة ورياضة'), 'sky', [
  'heart-pulse',
  'dumbbell',
  'pill',
])
const learning = category(both('Learning', 'تعليم'), 'navy', ['graduation-cap', 'book', 'laptop'])
const vouchers = category(both('E-vouchers', 'قسائم إلكترونية'), 'pink', ['gift'], {
  // The client's voucher pages have this id built in.
  requestId: '637826817643078977',
})
const proDining = category(both('Pro dining', 'مطاعم برو'), 'navy', ['crown'], { isPro: true })
const proTravel = category(both('Pro travel', 'سفر برو'), 'navy', ['gem'], { isPro: true })

const promotion = (
  { requestId, isPro }: Category,
  tone: Tone,
  things: string,
  name: Both,
  description: Both,
  address: Both,
  isInMain = false,
): Promotion => ({
  requestId: recordId(`promotion ${name.english}`),
  categoryRQid: requestId,
  name,
  description,
  address,
  mainImage: scene('banner', tone, ...things.split(' ')),
  extraImage: isInMain ? scene('tile', tone, ...things.split(' ').slice(0, 1)) : logo(name.english),
  mobileNumber: `06500${recordId(name.english).slice(-4)}`,
  workingHours: [],
  isPro,
  isInMain,
})

const branch = (english: string, arabic: string, latitude: number, longitude: number) => ({
  name: both(english, arabic),
  latitude,
  longitude,
})
const abdoun = branch('Abdoun', 'عبدون', 31.9497, 35.8846)
const sweifieh = branch('Sweifieh', 'الصويفية', 31.9573, 35.8614)
const irbid = branch('Irbid', 'إربد', 32.5436, 35.8507)

// Columns: English name, Arabic name, English category, Arabic category, cashback in percent.
const cashbackMerchants: Merchant[] = readTable(`
  Rainbow Coffee   | قهوة قوس قزح   | Cafes       | مقاهٍ   | 5.00
  Zaytouna         | مطعم زيتونة    |             |         | 10
  Khayt Fashion    | أزياء خيط      | Fashion     | أزياء   | 2.50
  Thalj Ice Cream  | بوظة ثلج       | Cafes       | مقاهٍ   | 7.5
`).map(([name = '', nameAr = '', category = '', categoryAr = '', cashback = ''], index) => ({
  name: both(name, nameAr),
  category: category ? both(category, categoryAr) : undefined,
  cashback,
  phone: `06500${recordId(name).slice(-4)}`,
  branches: [abdoun, sweifieh, irbid].slice(0, 3 - (index % 3)),
}))

export default defineArea({
  private: {
    // This service returns its list as a JSON text, with absolute URLs of the pictures.
    VQ_Rarodo_GetMerchantsList: service(
      'TL',
      '',
      ({ state, headers }) =>
        JSON.stringify(
          state.cashbackMerchants.map(({ name, category, branches, ...merchant }) => ({
            ...merchant,
            nameEn: name.english,
            nameAr: name.arabic,
            image: `http://${headers.host}/${logo(name.english)}`,
            category: category && { nameEn: category.english, nameAr: category.arabic },
            branches: branches.map(({ name, ...address }) => ({
              nameEn: name.english,
              nameAr: name.arabic,
              address,
            })),
          })),
        ),
      { success: 'data' },
    ),
  },

  seed: () => ({
    cashbackMerchants,
    promotionCategories: [
      food,
      shopping,
      leisure,
      travel,
      health,
      learning,
      vouchers,
      proDining,
      proTravel,
    ],
    promotions: [
      promotion(
        food,
        'green',
        'coffee croissant cake-slice',
        both('Rainbow Coffee', 'قهوة قوس قزح'),
        both(
          'Pay with QR and get half the price of your coffee back, every day before noon.',
          'ادفع برمز QR واسترد نصف ثمن قهوتك، كل يوم قبل الظهر.',
        ),
        both('First Circle, Jabal Amman', 'الدوار الأول، جبل عمان'),
        true,
      ),
      promotion(
        travel,
        'blue',
        'tree-palm waves-ladder sun',
        both('Salt Shore Resort', 'منتجع شاطئ الملح'),
        both(
          '20% off a day at the Dead Sea, lunch included.',
          'خصم 20% على يوم في البحر الميت شامل الغداء.',
        ),
        both('Dead Sea Road', 'طريق البحر الميت'),
        true,
      ),
      promotion(
        leisure,
        'pink',
        'popcorn clapperboard ticket',
        both('Nujoom Cinema', 'سينما نجوم'),
        both(
          'Two tickets for the price of one on Tuesdays.',
          'تذكرتان بسعر تذكرة واحدة كل يوم ثلاثاء.',
        ),
        both('Mecca Street, Amman', 'شارع مكة، عمان'),
        true,
      ),
      promotion(
        shopping,
        'navy',
        'shopping-basket carrot milk',
        both('Al-Bustan Market', 'سوق البستان'),
        both(
          'Free delivery for every order paid with the wallet.',
          'توصيل مجاني لكل طلب يُدفع بالمحفظة.',
        ),
        both('Sweifieh, Amman', 'الصويفية، عمان'),
        true,
      ),
      promotion(
        health,
        'sky',
        'dumbbell heart-pulse footprints',
        both('Nabd Fitness', 'نبض للياقة'),
        both(
          'The first month is free with a subscription of six.',
          'الشهر الأول مجاناً عند الاشتراك لستة أشهر.',
        ),
        both('University Street, Irbid', 'شارع الجامعة، إربد'),
        true,
      ),
      promotion(
        food,
        'pink',
        'pizza utensils soup',
        both('Zaytouna Restaurant', 'مطعم زيتونة'),
        both('A mezze for free with every main dish.', 'مقبلات مجانية مع كل طبق رئيسي.'),
        both('Abdoun Circle, Amman', 'دوار عبدون، عمان'),
      ),
      promotion(
        food,
        'blue',
        'ice-cream-cone cherry cake-slice',
        both('Thalj Ice Cream', 'بوظة ثلج'),
        both('Three scoops for the price of two.', 'ثلاث كرات بسعر اثنتين.'),
        both('Corniche, Aqaba', 'الكورنيش، العقبة'),
      ),
      promotion(
        shopping,
        'pink',
        'shirt shopping-bag gem',
        both('Khayt Fashion', 'أزياء خيط'),
        both('15% off the new season.', 'خصم 15% على الموسم الجديد.'),
        both('Abdali Boulevard, Amman', 'بوليفارد العبدلي، عمان'),
      ),
      promotion(
        shopping,
        'sky',
        'laptop headphones smartphone',
        both('Daw Electronics', 'ضوء للإلكترونيات'),
        both(
          'Pay in four parts without profit from 100 JOD on.',
          'قسّط على أربع دفعات بلا أرباح ابتداءً من 100 دينار.',
        ),
        both('Gardens Street, Amman', 'شارع الجاردنز، عمان'),
      ),
      promotion(
        leisure,
        'green',
        'ferris-wheel balloon sparkles',
        both('Farah Park', 'حديقة فرح'),
        both('Children under six enter for free.', 'دخول مجاني للأطفال دون السادسة.'),
        both('Airport Road, Amman', 'طريق المطار، عمان'),
      ),
      promotion(
        travel,
        'navy',
        'tent mountain moon-star',
        both('Red Sand Camp', 'مخيم الرمل الأحمر'),
        both('A second night in Wadi Rum at half price.', 'الليلة الثانية في وادي رم بنصف السعر.'),
        both('Wadi Rum', 'وادي رم'),
      ),
      promotion(
        travel,
        'blue',
        'car map fuel',
        both('Darb Car Rental', 'درب لتأجير السيارات'),
        both('A week for the price of five days.', 'أسبوع بسعر خمسة أيام.'),
        both('Queen Alia Airport', 'مطار الملكة علياء'),
      ),
      promotion(
        health,
        'green',
        'pill stethoscope heart-pulse',
        both('Shifa Pharmacies', 'صيدليات شفاء'),
        both('10% off everything without a prescription.', 'خصم 10% على كل ما لا يحتاج وصفة.'),
        both('All over Jordan', 'في جميع أنحاء الأردن'),
      ),
      promotion(
        learning,
        'navy',
        'book pencil graduation-cap',
        both('Waraq Bookshop', 'مكتبة ورق'),
        both('15% off school books.', 'خصم 15% على الكتب المدرسية.'),
        both('Queen Rania Street, Amman', 'شارع الملكة رانيا، عمان'),
      ),
      promotion(
        learning,
        'sky',
        'languages message-circle globe',
        both('Lisan Language Centre', 'مركز لسان للغات'),
        both('The placement test is free.', 'امتحان تحديد المستوى مجاني.'),
        both('Petra Street, Irbid', 'شارع البتراء، إربد'),
      ),
      promotion(
        vouchers,
        'pink',
        'gamepad-2 gift sparkles',
        both('Playora weekend', 'عطلة بلايورا'),
        both('10% more credit on every voucher.', 'رصيد إضافي 10% على كل قسيمة.'),
        both('In the app', 'في التطبيق'),
      ),
      promotion(
        proDining,
        'navy',
        'crown utensils wine',
        both('Qamar Rooftop', 'سطح قمر'),
        both('A table by the window and dessert on us.', 'طاولة بإطلالة والحلوى علينا.'),
        both('Shmeisani, Amman', 'الشميساني، عمان'),
      ),
      promotion(
        proTravel,
        'navy',
        'plane armchair gem',
        both('Sama Lounge', 'صالة سما'),
        both('Two free visits a year before your flight.', 'زيارتان مجانيتان سنوياً قبل رحلتك.'),
        both('Queen Alia Airport', 'مطار الملكة علياء'),
      ),
    ],
  }),

  rest: {
    'GET PromotionCategories/Get': entityList((state) => state.promotionCategories),
    'GET Promotions/Get': entityList(
      (state) => state.promotions,
      (promotion, category) => promotion.categoryRQid === category,
    ),
  },
})
