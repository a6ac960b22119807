import { localized, t } from '../../../i18n'
import { layers } from '../../theme'
import { ServerDocument, useDocument } from '../content/ServerDocument'
import { Sheet } from './Sheet'

type Props = {
  /** The server's name of the terms, such as "Cliq". */
  screenName: string
  /** A coded value, such as "1=>TermsAndConditions". */
  screenType: string
  visible: boolean
  onClose: () => void
  layer?: number
}

/**
 * Shows the terms of one screen. It fetches them when it is created, so that they are there when it
 * opens, and shows no others: people agree to what they read here.
 */
export function TermsAndConditionsSheet({
  screenName,
  screenType,
  visible,
  onClose,
  layer = layers.sheet,
}: Props) {
  const document = useDocument({ screenName, screenType })
  const title = localized(document.data?.title) || t('Promotion.Terms')
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={title}
      height="80%"
      scrolls={false}
      layer={layer}
      style={{ flex: 1, paddingHorizontal: 0 }}
    >
      <ServerDocument of={document} title={title} />
    </Sheet>
  )
}

/** The name by which the newer screens know the sheet. */
export const CSPDTermsAndConditions = TermsAndConditionsSheet
