import ScanLine from 'lucide/dist/esm/icons/scan-line.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { NoticeScreen } from '../components/pages/NoticeScreen'

/** Says that the card could not be read in time. */
export const ScanFailed = ({ onDone }: { onDone: () => void }) => (
  <NoticeScreen
    art={<IconArt of={ScanLine} tone="red" size={160} />}
    heading={t('NewRegistration.Failed')}
    button={t('NewRegistration.Nextpop')}
    onPress={onDone}
  >
    {t('NewRegistration.Pleasetryagainlater')}
  </NoticeScreen>
)
