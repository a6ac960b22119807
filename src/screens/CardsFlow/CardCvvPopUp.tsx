import { useEffect } from 'react'
import { t } from '../../i18n'
import { app } from '../../platform/app'
import { AppText } from '../../shared/components/content/AppText'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, layers } from '../../shared/theme'

type Props = {
  isModalVisible: boolean
  toggleModal: () => void
  /** The PIN. */
  data: string
  /** Runs after "Done" has closed the pop-up. */
  onButtonPress: () => void
}

/** Shows a card's PIN until the holder closes the pop-up or leaves the app. */
export function CardCvvPopUp({ isModalVisible, toggleModal, data, onButtonPress }: Props) {
  useEffect(
    () =>
      isModalVisible
        ? app.onStateChange((state) => {
            if (state !== 'active') toggleModal()
          })
        : undefined,
    [isModalVisible, toggleModal],
  )
  return (
    <ModalCard
      visible={isModalVisible}
      onClose={toggleModal}
      label={t('cards.YourPIN')}
      layer={layers.sheet}
    >
      <AppText size="display" textAlign="center" color={ink.strong} style={{ letterSpacing: 8 }}>
        {data}
      </AppText>
      <Notice isCard heading={t('cards.YourPIN')} text={t('cards.KeepSecure')}>
        <VQButton
          type="solid"
          width="100%"
          title={t('CorporateFlow.Done')}
          onPress={() => {
            toggleModal()
            onButtonPress()
          }}
        />
      </Notice>
    </ModalCard>
  )
}
