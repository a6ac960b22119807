import { useEffect } from 'react'
import { t } from '../../i18n'
import { app } from '../../platform/app'
import { AppText } from '../../shared/components/content/AppText'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, layers } from '../../shared/theme'

type Props = {
  visible: boolean
  onClose: () => void
  /** The PIN. */
  data: string
  /** Runs after "Done" has closed the pop-up. */
  onButtonPress: () => void
}

/** Shows a card's PIN until the holder closes the pop-up or leaves the app. */
export function CardCvvPopUp({ visible, onClose, data, onButtonPress }: Props) {
  useEffect(
    () =>
      visible
        ? app.onStateChange((state) => {
            if (state !== 'active') onClose()
          })
        : undefined,
    [visible, onClose],
  )
  return (
    <ModalCard visible={visible} onClose={onClose} label={t('cards.YourPIN')} layer={layers.sheet}>
      <AppText size="display" textAlign="center" color={ink.strong} style={{ letterSpacing: 8 }}>
        {data}
      </AppText>
      <Notice isCard heading={t('cards.YourPIN')} text={t('cards.KeepSecure')}>
        <VQButton
          type="solid"
          width="100%"
          title={t('CorporateFlow.Done')}
          onPress={() => {
            onClose()
            onButtonPress()
          }}
        />
      </Notice>
    </ModalCard>
  )
}
