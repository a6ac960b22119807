import { defineArea, entityList, refuse, service } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { icon, scene } from '../pictures'
import { recordId } from '../recordId'
import { both, type Both } from '../texts'

type Provider = {
  requestId: string
  name: Both
  description: Both
  mainImage: string
  providerColor?: string
}
type Service = {
  requestId: string
  name: Both
  description: Both
  mainImage: string
  /** Identifies the service in a payment. */
  serviceName: string
  donationProviders: Provider[]
}

declare module '../state' {
  interface State {
    donations: { providers: Provider[]; services: Service[] }
  }
}

const provider = (
  name: Both,
  description: Both,
  art: string,
  providerColor?: string,
): Provider => ({
  requestId: recordId(`donation provider ${name.english}`),
  name,
  description,
  mainImage: scene('tile', 'sky', art),
  providerColor,
})

const kitchen = provider(
  both('Dafa Kitchen', 'مطبخ دفا'),
  both('Warm meals for families in need', 'وجبات ساخنة للأسر المحتاجة'),
  'soup',
  '#E3F1FF',
)
const schools = provider(
  both('A Seat for Everyone', 'مقعد للجميع'),
  both('School things and scholarships', 'لوازم مدرسية ومنح دراسية'),
  'graduation-cap',
  '#CCEADC',
)
const hospital = provider(
  both('Amal Children Hospital', 'مستشفى أمل للأطفال'),
  both('Treatment for children without insurance', 'علاج الأطفال غير المؤمّنين'),
  'heart-pulse',
  '#F9D3E8',
)
const trees = provider(
  both('Green Hills', 'تلال خضراء'),
  both('Trees for the forests of the north', 'أشجار لغابات الشمال'),
  'trees',
)

const serviceOf = (owner: Provider, art: string, serviceName: string, name: Both, about: Both) => ({
  requestId: recordId(`donation service ${serviceName}`),
  name,
  description: about,
  mainImage: icon(art),
  serviceName,
  donationProviders: [owner],
})

export default defineArea({
  seed: () => ({
    donations: {
      providers: [kitchen, schools, hospital, trees],
      services: [
        serviceOf(
          kitchen,
          'soup',
          'DAFAMEAL',
          both('A meal', 'وجبة'),
          both('2 JOD feed one person.', 'ديناران يطعمان شخصاً.'),
        ),
        serviceOf(
          kitchen,
          'shopping-basket',
          'DAFABASKET',
          both('A food basket', 'طرد غذائي'),
          both('25 JOD last a family for two weeks.', '25 ديناراً تكفي أسرة أسبوعين.'),
        ),
        serviceOf(
          kitchen,
          'hand-coins',
          'DAFAZAKAT',
          both('Zakat', 'زكاة'),
          both('Reaches those who have a right to it.', 'تصل إلى مستحقيها.'),
        ),
        serviceOf(
          schools,
          'backpack',
          'SEATBAG',
          both('A school bag', 'حقيبة مدرسية'),
          both('With books, pens and a lunch box.', 'مع الدفاتر والأقلام وعلبة الطعام.'),
        ),
        serviceOf(
          schools,
          'graduation-cap',
          'SEATGRANT',
          both('A scholarship', 'منحة دراسية'),
          both('A share in a term at university.', 'مساهمة في فصل جامعي.'),
        ),
        serviceOf(
          hospital,
          'pill',
          'AMALCARE',
          both('Medicine', 'أدوية'),
          both('For the treatments of this month.', 'لعلاجات هذا الشهر.'),
        ),
        serviceOf(
          hospital,
          'ambulance',
          'AMALRIDE',
          both('The way to the hospital', 'الطريق إلى المستشفى'),
          both('For families from far away.', 'للأسر القادمة من بعيد.'),
        ),
        serviceOf(
          trees,
          'tree-pine',
          'GREENTREE',
          both('A tree', 'شجرة'),
          both('Planted and watered for three years.', 'تُزرع وتُسقى ثلاث سنوات.'),
        ),
      ],
    },
  }),

  private: {
    RudazaDonationPayment: service(
      'TL',
      'Amount DonationServiceName Notes rcvParticipantID TrxPurpose MSGGUID {UserPIN}',
      (call) => {
        const { Amount, DonationServiceName, Notes } = call.params
        const { services } = call.state.donations
        const found = services.find(({ serviceName }) => serviceName === DonationServiceName)
        if (!found) return refuse(both('This donation is over.', 'انتهى هذا التبرع.'))
        const place = found.donationProviders[0]?.name
        const sent = pay(call, { code: '207', amount: toFils(Amount), place, note: Notes })
        return { TransactionReference: sent.reference }
      },
    ),
  },

  rest: {
    'GET DonationProviders/Get': entityList((state) => state.donations.providers),
    'GET DonationServices/Get': entityList(
      (state) => state.donations.services,
      (service, provider) => service.donationProviders.some((row) => row.requestId === provider),
    ),
  },
})
