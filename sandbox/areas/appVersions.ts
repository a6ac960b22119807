import { defineArea, entityList } from '../define'

type AppVersion = { os: string; versionNumber: string; isForceUpdate: boolean; created: string }

declare module '../state' {
  interface State {
    appVersions: AppVersion[]
  }
}

export default defineArea({
  seed: () => ({
    appVersions: ['android', 'ios', 'huawei'].map((os) => ({
      os,
      versionNumber: '1.0.0',
      isForceUpdate: false,
      created: '2026-01-15T08:00:00Z',
    })),
  }),
  rest: {
    'GET AppVersions/Get': entityList(
      (state) => state.appVersions,
      (version, os) => version.os === os,
    ),
  },
})
