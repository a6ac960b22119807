import { renew } from '../session/useSession'
import { useAppSelector } from '../store/store'
import { useStep } from './useStep'

/**
 * For pages that show settings from the holder's record: while these are older than a change, the answer that they
 * wait for or that got lost.
 */
export function useLostRecord() {
  const { run } = useStep()
  const isOutdated = useAppSelector(({ userSettings }) => userSettings.UserSettings.isOutdated)
  const reload = async () => void (await run(async ({ wait }) => void (await wait(renew()))))
  if (!isOutdated) return undefined
  return { data: undefined, trouble: undefined, isLoading: isOutdated === 'loading', reload }
}
