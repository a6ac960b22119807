import { useState, type ComponentType } from 'react'
import type { Navigation } from '../navigation/routes'
import { newId } from '../platform/newId'
import SearchPicker from '../screens/pickers/SearchPicker'
import VQContactPickerMulti from '../screens/pickers/VQContactPickerMulti'
import VQContactPickerSingle from '../screens/pickers/VQContactPickerSingle'
import { Sheet } from '../shared/components/popups/Sheet'

const screens = {
  SearchPicker,
  VQContactPickerMulti,
  VQContactPickerSingle,
} as unknown as Record<string, ComponentType<object>>

/** Opens the routes of the kit's components in a sheet, since the kit's page has no navigator. */
export function useKitNavigation() {
  const [open, setOpen] = useState<{ key: string; name: string; params?: object }>()
  const navigation = {
    canGoBack: () => true,
    addListener: () => () => {},
    isFocused: () => true,
    goBack: () => setOpen(undefined),
    navigate: (name: string, params?: object) => setOpen({ key: newId(), name, params }),
  } as unknown as Navigation
  const Screen = open && screens[open.name]
  const screen = (
    <Sheet
      visible={!!open}
      onClose={() => setOpen(undefined)}
      scrolls={false}
      height="90%"
      style={{ flexGrow: 1, paddingHorizontal: 0 }}
    >
      {Screen && <Screen key={open.key} {...{ navigation, route: open }} />}
    </Sheet>
  )
  return { navigation, screen }
}
