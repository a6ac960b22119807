import { renew } from '../session/useSession'
import { useAppSelector } from '../store/store'
import { useStep } from './useStep'

/**
 * For pages that show settings from the holder's record: while these are older than a change, an answer for
 * `LostPart` or `LostAnswer`, which reads them again.
 */
export function useLostRecord() {
  const { run } = useStep()
  const isOutdated = useAppSelector(({ userSettings }) => userSettings.UserSettings.isOutdated)
  const reload = async () => void (await run(async ({ wait }) => void (await wait(renew()))))
  return isOutdated ? { data: undefined, trouble: undefined, reload } : undefined
}
