import { use, type ComponentType } from 'react'
import { app } from '../platform/app'
import { network } from '../platform/network'
import { plainStore } from '../platform/plainStore'

type Loaded<Props> = { default: ComponentType<Props> }

const failed = new Set<() => void>()

/** Lets screens that did not load be asked for again. */
export const forgetFailedLoads = () => failed.forEach((forget) => forget())

/**
 * A page that stays open through a release asks for files that are gone; a new page knows the new
 * ones. When a restart has just been tried, or the phone is offline, the failure stands.
 */
async function restartOrFail(failure: unknown): Promise<never> {
  const last = Number(await plainStore.get('RESTARTED_AT'))
  if (Date.now() - last < 60_000 || !(await network.isConnected())) throw failure
  await plainStore.set('RESTARTED_AT', String(Date.now()))
  app.restart()
  return new Promise(() => {})
}

/** A screen whose code loads when it is first opened, or when `preload` foresees that it will be. */
export function lazyScreen<Props extends object>(load: () => Promise<Loaded<Props>>) {
  let loading: Promise<Loaded<Props>> | undefined
  let opening: Promise<Loaded<Props>> | undefined
  const start = () => {
    loading ??= load()
    loading.catch(() => (loading = undefined))
    return loading
  }
  const open = () => {
    opening ??= start().catch(restartOrFail)
    opening.catch(() => failed.add(forget))
    return opening
  }
  const forget = () => {
    opening = undefined
    failed.delete(forget)
  }
  const Screen = (props: Props) => {
    const { default: Loaded } = use(open())
    return <Loaded {...props} />
  }
  return Object.assign(Screen, { preload: () => void start() })
}
