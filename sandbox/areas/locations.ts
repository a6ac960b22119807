import { defineArea, entityList } from '../define'
import { icon, logo } from '../pictures'
import { readTable } from '../readTable'
import { recordId } from '../recordId'
import { both, type Both } from '../texts'

type LocationType = { requestId: string; name: Both; mainImage: string }
type Location = {
  requestId: string
  locationTypeRQid: string
  title: Both
  address: Both
  /** Spelled as in the client's list of cities. */
  city: string
  latitude: number
  longitude: number
  mainImage: string
  openHours: Both
  cashIn: boolean
  cashOut: boolean
}

declare module '../state' {
  interface State {
    locationTypes: LocationType[]
    locations: Location[]
  }
}

const type = (name: Both, art: string): LocationType => ({
  requestId: recordId(`location type ${name.english}`),
  name,
  mainImage: icon(art),
})

const shop = type(both('Voza shops', 'معارض قيلو'), 'store')
const agent = type(both('Agents', 'الوكلاء'), 'hand-coins')
const atm = type(both('ATMs', 'الصرافات الآلية'), 'banknote')

const hours: Record<string, Both> = {
  shop: both(
    'Sat - Thu 9:00 - 21:00, Fri 14:00 - 21:00',
    'السبت - الخميس 9:00 - 21:00، الجمعة 14:00 - 21:00',
  ),
  agent: both('Daily 9:00 - 23:00', 'يومياً 9:00 - 23:00'),
  atm: both('Open 24 hours', 'مفتوح 24 ساعة'),
  mall: both('Daily 10:00 - 22:00', 'يومياً 10:00 - 22:00'),
  short: both('Sat - Thu 8:30 - 18:00', 'السبت - الخميس 8:30 - 18:00'),
}

// Columns: English name, English address, city, position, hours if not the usual ones, Arabic name, Arabic address.
const shops = `
  Voza Abdali            | Abdali Boulevard          | Amman | 31.9637, 35.9068 | mall | قيلو العبدلي | بوليفارد العبدلي
  Voza Mecca Street      | Mecca Street              | Amman | 31.9747, 35.8561 |      | قيلو شارع مكة | شارع مكة
  Voza Downtown          | King Faisal Street        | Amman | 31.9529, 35.9328 |      | قيلو وسط البلد | شارع الملك فيصل
  Voza University Street | Yarmouk University Street | Irbid | 32.5408, 35.8521 |      | قيلو شارع الجامعة | شارع جامعة اليرموك
  Voza Zarqa             | King Abdullah II Street   | Zarqa | 32.0652, 36.0874 |      | قيلو الزرقاء | شارع الملك عبدالله الثاني
  Voza Aqaba             | Al-Hammamat Street        | Aqaba | 29.5279, 35.0044 |      | قيلو العقبة | شارع الحمامات
  Voza Karak             | Al-Thaniyya               | Karak | 31.1741, 35.7158 |      | قيلو الكرك | الثنية`

const agents = `
  Khalda Mobile Centre   | Wasfi Al-Tal Street, Khalda   | Amman     | 31.9962, 35.8437 |       | مركز خلدا للهواتف | شارع وصفي التل، خلدا
  Al-Bustan Market       | Sweifieh                      | Amman     | 31.9589, 35.8652 |       | سوق البستان | الصويفية
  Rainbow Exchange       | First Circle, Jabal Amman     | Amman     | 31.9512, 35.9229 | short | صرافة قوس قزح | الدوار الأول، جبل عمان
  Marka Phones           | King Abdullah I Street, Marka | Amman     | 31.9771, 35.9792 |       | هواتف ماركا | شارع الملك عبدالله الأول، ماركا
  Al-Wehdat Exchange     | Madaba Street, Al-Wehdat      | Amman     | 31.9287, 35.9381 | short | صرافة الوحدات | شارع مأدبا، الوحدات
  Tabarbour Supermarket  | Tareq Street                  | Amman     | 32.0021, 35.9412 |       | سوبرماركت طبربور | شارع طارق
  Jubeiha Bookshop       | Queen Rania Street, Jubeiha   | Amman     | 32.0223, 35.8713 |       | مكتبة الجبيهة | شارع الملكة رانيا، الجبيهة
  Marj Al-Hamam Pharmacy | Princess Taghreed Street      | Amman     | 31.9018, 35.8368 |       | صيدلية مرج الحمام | شارع الأميرة تغريد
  Husn Street Mobiles    | Al-Husn Street                | Irbid     | 32.5453, 35.8607 |       | موبايلات شارع الحصن | شارع الحصن
  Petra Street Market    | Petra Street                  | Irbid     | 32.5526, 35.8733 |       | سوق شارع البتراء | شارع البتراء
  Ramtha Exchange        | City centre, Ramtha           | Irbid     | 32.5594, 36.0082 | short | صرافة الرمثا | وسط مدينة الرمثا
  New Zarqa Centre       | 36th Street, New Zarqa        | Zarqa     | 32.0861, 36.0889 |       | مركز الزرقاء الجديدة | شارع 36، الزرقاء الجديدة
  Rusaifa Phones         | King Hussein Street, Rusaifa  | Zarqa     | 32.0181, 36.0463 |       | هواتف الرصيفة | شارع الملك حسين، الرصيفة
  Salt Old Town Store    | Al-Maidan Street              | As-Salt   | 32.0388, 35.7289 |       | متجر السلط القديمة | شارع الميدان
  Fuheis Market          | Main Street, Fuheis           | Balqa     | 32.0098, 35.7747 |       | سوق الفحيص | الشارع الرئيسي، الفحيص
  Jordan Valley Agency   | Deir Alla                     | Balqa     | 32.1959, 35.6198 | short | وكالة الغور | دير علا
  Mosaic Exchange        | King's Highway                | Madaba    | 31.7169, 35.7946 | short | صرافة الفسيفساء | الطريق الملوكي
  Columns Market         | Near the south gate           | Jerash    | 32.2744, 35.8939 |       | سوق الأعمدة | قرب البوابة الجنوبية
  Castle View Store      | City centre                   | Ajloun    | 32.3329, 35.7522 |       | متجر إطلالة القلعة | وسط المدينة
  Badia Mobiles          | Al-Hashmi Street              | Al-Mafraq | 32.3428, 36.2057 |       | موبايلات البادية | الشارع الهاشمي
  Mutah Student Store    | Mu'tah                        | Karak     | 31.0925, 35.7014 |       | متجر طلبة مؤتة | مؤتة
  Tafilah Exchange       | City centre                   | Tafilah   | 30.8389, 35.6067 | short | صرافة الطفيلة | وسط المدينة
  Red Sea Phones         | Al-Razi Street                | Aqaba     | 29.5336, 35.0061 |       | هواتف البحر الأحمر | شارع الرازي
  Petra Gate Store       | Tourism Street, Wadi Musa     | Ma'an     | 30.3218, 35.4806 |       | متجر بوابة البتراء | شارع السياحة، وادي موسى`

const atms = `
  ATM Sweifieh            | Al-Wakalat Street            | Amman     | 31.9571, 35.8629 |  | صراف الصويفية | شارع الوكالات
  ATM Shmeisani           | Culture Street               | Amman     | 31.9704, 35.8986 |  | صراف الشميساني | شارع الثقافة
  ATM Abdoun Circle       | Abdoun Circle                | Amman     | 31.9497, 35.8876 |  | صراف دوار عبدون | دوار عبدون
  ATM University Hospital | Queen Rania Street           | Amman     | 32.0061, 35.8753 |  | صراف مستشفى الجامعة | شارع الملكة رانيا
  ATM Airport             | Queen Alia Airport, arrivals | Amman     | 31.7226, 35.9871 |  | صراف المطار | مطار الملكة علياء، القادمون
  ATM Irbid Centre        | Al-Hashmi Street             | Irbid     | 32.5561, 35.8484 |  | صراف وسط إربد | شارع الهاشمي
  ATM Zarqa Centre        | Al-Saadeh Street             | Zarqa     | 32.0611, 36.0921 |  | صراف وسط الزرقاء | شارع السعادة
  ATM Madaba              | Al-Yarmouk Street            | Madaba    | 31.7197, 35.7931 |  | صراف مأدبا | شارع اليرموك
  ATM Al-Mafraq           | Jerash Street                | Al-Mafraq | 32.3409, 36.2012 |  | صراف المفرق | شارع جرش
  ATM Aqaba Corniche      | King Hussein Street          | Aqaba     | 29.5262, 35.0021 |  | صراف كورنيش العقبة | شارع الملك حسين`

/** Reads a table of locations, which all have the same type and the same services. */
const located = (
  table: string,
  { requestId }: LocationType,
  usualHours: string,
  services: Pick<Location, 'cashIn' | 'cashOut'>,
): Location[] =>
  readTable<[string, string, string, string, string, string, string]>(table).map(
    ([name, address, city, place, ownHours, arabicName, arabicAddress]) => {
      const [latitude = 0, longitude = 0] = place.split(',').map(Number)
      return {
        requestId: recordId(`location ${name}`),
        locationTypeRQid: requestId,
        title: both(name, arabicName),
        address: both(address, arabicAddress),
        city,
        latitude,
        longitude,
        mainImage: logo(name),
        openHours: hours[ownHours || usualHours]!,
        ...services,
      }
    },
  )

export default defineArea({
  seed: () => ({
    locationTypes: [shop, agent, atm],
    locations: [
      ...located(shops, shop, 'shop', { cashIn: true, cashOut: true }),
      ...located(agents, agent, 'agent', { cashIn: true, cashOut: true }),
      ...located(atms, atm, 'atm', { cashIn: false, cashOut: true }),
    ],
  }),

  rest: {
    'GET LocationTypes/Get': entityList((state) => state.locationTypes),

    // The client shows the opening hours as they are, so they are sent in its language only.
    'GET Locations/Get': entityList(
      ({ locations }, language) =>
        locations.map((location) => ({ ...location, openHours: location.openHours[language] })),
      (location, type) => location.locationTypeRQid === type,
    ),
  },
})
