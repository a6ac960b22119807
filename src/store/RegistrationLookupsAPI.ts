import { done, unknown, type NoData } from '../services/core/answer'
import {
  anything,
  nonEmptyText,
  mapped,
  record,
  rows,
  optionalText,
  type Read,
  type ReadBy,
} from '../services/core/read'
import { api, type Lookup } from './api'
import type { StoreCall } from './slices'

const texts = { txt_en: nonEmptyText, txt_ar: optionalText, value: nonEmptyText }

/** A list row with its text in both languages and its code on the server. */
const option = mapped(record(texts), (row) => ({
  name: row.txt_en,
  nameAr: row.txt_ar,
  id: row.value,
}))

/** A country also has a flag, named by its two-letter code. */
const country = mapped(record({ ...texts, ISOCode2: optionalText }), (row) => ({
  name: row.txt_en,
  nameAr: row.txt_ar || row.txt_en,
  id: row.value,
  flag: row.ISOCode2.toLowerCase(),
}))

const purpose = mapped(
  record({
    PurposeID: nonEmptyText,
    PurposeDescEn: nonEmptyText,
    PurposeDescAr: optionalText,
    PurposeCatID: optionalText,
    PurposeCatDescEn: optionalText,
    PurposeCatDescAr: optionalText,
  }),
  ({ PurposeID, PurposeDescEn, PurposeDescAr, ...category }) => ({
    name: PurposeDescEn,
    nameAr: PurposeDescAr,
    id: PurposeID,
    ...category,
  }),
)

export type LookupOption = ReadBy<typeof option> &
  Partial<ReadBy<typeof country> & ReadBy<typeof purpose>>

/** The applicant whose documents are asked for. */
type Person = { NationalityCode: string; isResident: string }

const lookup = (apiName: string, read: Read<unknown>, params?: object): Lookup => ({
  apiName,
  params,
  read,
})

export const RegistrationLookupsAPI = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => {
    const list = (
      apiName: string,
      tag: Parameters<typeof api.util.invalidateTags>[0][number],
      row: Read<LookupOption> = option,
    ) =>
      build.query<LookupOption[], void>({
        query: () => lookup(apiName, rows(row)),
        providesTags: [tag],
      })
    return {
      listNationalities: build.query<unknown, void>({
        query: () => lookup('VQ_KYC_GetNationality', anything),
        providesTags: ['Nationality'],
      }),
      listTypeIDsByNationality: build.query<LookupOption[], Person>({
        query: ({ NationalityCode, isResident }) =>
          lookup('VQ_KYC_GetIDTypeByNationality', rows(option), { NationalityCode, isResident }),
        providesTags: ['TypeIDsByNationality'],
      }),
      listAdditionalIDs: build.query<LookupOption[], Person & { iDTypeID: string }>({
        query: ({ NationalityCode, isResident, iDTypeID: IDTypeID }) =>
          lookup('VQ_KYC_GetAdditionalIDType', rows(option), {
            NationalityCode,
            isResident,
            IDTypeID,
          }),
        providesTags: ['AdditionalIDTypes'],
      }),
      listCities: list('VQ_KYC_GetCities', 'listCities'),
      listWorkNature: list('VQ_KYC_GetWorkNature', 'WorkNature'),
      listUsingPurposes: list('VQ_KYC_GetWalletpurpose', 'UsingPurposes', purpose),
      ListofPoisition: list('VQ_KYC_GetPEPLIST', 'ListofPoisitions'),
      ListofCountry: list('VQ_KYC_GetAllCountries_V2', 'ListofCountries', country),
    }
  },
})

type Query<Question, Data> = {
  initiate(question: Question, options: { forceRefetch: boolean }): unknown
  select(question: Question): (state: never) => { data?: Data }
}
type Call<Data> = Promise<{ data?: Data; error?: unknown }> & { unsubscribe(): void }

/** Wraps a query for `useAnswer`: `useAnswer(lookups.cities)`. */
function sourceOf<Question, Data>({ initiate, select }: Query<Question, Data>) {
  const ask =
    (forceRefetch: boolean) =>
    (question: Question): StoreCall<Data> =>
    async (dispatch) => {
      const call = dispatch(initiate(question, { forceRefetch }) as never) as Call<Data>
      const { data, error } = await call
      call.unsubscribe()
      if (error) return 'outcome' in (error as object) ? (error as NoData) : unknown
      return done(data as Data)
    }
  return Object.assign(ask(false), {
    refetch: ask(true),
    known: (state: unknown, question: Question) => select(question)(state as never).data,
  })
}

const { endpoints } = RegistrationLookupsAPI

/** The lists for the registration, the KYC update and card deliveries. They need no sign-in. */
export const lookups = {
  countries: sourceOf(endpoints.ListofCountry),
  idTypes: sourceOf(endpoints.listTypeIDsByNationality),
  additionalDocuments: sourceOf(endpoints.listAdditionalIDs),
  cities: sourceOf(endpoints.listCities),
  workNatures: sourceOf(endpoints.listWorkNature),
  purposes: sourceOf(endpoints.listUsingPurposes),
  politicalPositions: sourceOf(endpoints.ListofPoisition),
}
