import { BareList, defineArea, endpoint, reply } from '../define'

declare module '../state' {
  interface State {
    configuration: Record<string, { valueOfConfiguration: boolean; stringKey: string }>
    /** Clients report each call of the maps service. Newest first. */
    mapHits: unknown[]
  }
}

const MAX_HITS = 200
const on = { valueOfConfiguration: true, stringKey: '' }

export default defineArea({
  seed: () => ({
    configuration: {
      DailyLogin: on,
      ApplePay: on,
      Aggriculture: on,
      EnableTokenRegistration: on,
      GoogleMapKey: { valueOfConfiguration: true, stringKey: 'sandbox-maps-key' },
    },
    mapHits: [],
  }),

  rest: {
    // This endpoint returns its record without an envelope.
    'GET Configuration': endpoint('TypeOfConfiguration', ({ state, params }) =>
      reply(state.configuration[params.TypeOfConfiguration] ?? {}),
    ),

    'GET Cards/GetConfigurationCard/v2': endpoint(
      '',
      ({ state }) =>
        new BareList(
          Object.entries(state.configuration).map(([name, { valueOfConfiguration }]) => ({
            typeOfConfiguration: name,
            valueOfConfiguration,
          })),
        ),
    ),

    'POST GoogleServiceHits/Create': endpoint(
      'ip screen action request response walletID',
      ({ state, params }) => {
        state.mapHits.unshift(params)
        state.mapHits.length = Math.min(state.mapHits.length, MAX_HITS)
      },
    ),
  },
})
