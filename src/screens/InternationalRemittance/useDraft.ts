import { fillIRSettings, type IRSettings } from '../../store/flowForms'
import { store, useAppDispatch, useAppSelector } from '../../store/store'

/** The remittance that the holder puts together, screen by screen. */
export function useDraft() {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(({ irSettings }) => irSettings.IRSettings)
  /** Resolves when the next screen may read it. */
  const add = (changes: IRSettings) =>
    dispatch(fillIRSettings({ ...store.getState().irSettings.IRSettings, ...changes }))
  return { draft, add }
}
