import { lazy, Suspense, useState, type ReactNode } from 'react'
import { messageArt } from '../../../assets/svg/messageArt'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { AppText } from '../content/AppText'
import type { PopupMessage } from './MessageProvider'
import { ModalCard } from './ModalCard'
import { Notice } from '../pages/Notice'
import { TextLink } from '../buttons/TextLink'
import { VQButton } from '../buttons/VQButton'

const TermsSheet = lazy(async () => {
  const { TermsAndConditionsSheet } = await import('./TermsAndConditionsSheet')
  return { default: TermsAndConditionsSheet }
})

export type MessagePopupProps = Omit<
  PopupMessage,
  'show' | 'messageHeader' | 'messageDescription'
> & {
  isModalVisible?: boolean
  headerTitle?: string
  description?: string
  cancelButtonTitle?: string
  /** Hides the pop-up. */
  toggleModal: () => void
  /** "CliqReq", "TransferMoney" and "TapToPayTerms" differ; all others are the plain pop-up. */
  typepopupTaptopay?: string
  /** Taken by the X and a tap beside the card in the kinds "CliqReq" and "TapToPayTerms". */
  togglemodalxClose?: () => void
  /** True: only a button leaves the pop-up. False: a tap beside it acts as the X does. */
  isForce?: boolean
  layer?: number
}

/** Tells the result of an operation and offers up to three ways on. */
export function MessagePopup({
  isModalVisible = false,
  iconType,
  headerTitle = '',
  description = '',
  hasButton,
  buttonTitle = t('General.done'),
  onButtonPress,
  hasCancel,
  cancelButtonTitle = t('General.Cancel'),
  hasCustom,
  customButtonTitle = t('General.Cancel'),
  onCustomPress,
  customButtonType = 'solid',
  customeButtonTitleStyle,
  isPressButtonOnToggle,
  isViewXButton,
  toggleModal,
  typepopupTaptopay: kind = '',
  togglemodalxClose = toggleModal,
  isForce,
  layer = layers.sheet,
}: MessagePopupProps) {
  const Picture = messageArt[iconType ?? 'success']
  const hasOwnClose = kind === 'CliqReq' || kind === 'TapToPayTerms'
  // Leaving a message that is no question does what its button does.
  const actionOnLeaving =
    isPressButtonOnToggle || iconType === 'success' ? onButtonPress : undefined

  const pressX = hasOwnClose ? togglemodalxClose : (actionOnLeaving ?? toggleModal)

  const pressBeside = () => {
    if (isViewXButton && hasOwnClose) togglemodalxClose()
    else if (isForce === false) actionOnLeaving?.()
    else if (!isForce && !hasButton && !hasCancel && !hasCustom && !isViewXButton) {
      toggleModal()
      actionOnLeaving?.()
    }
  }

  const pressBack = () => {
    const onlyCloses = hasCancel || (hasButton && !onButtonPress && !hasCustom)
    if (isViewXButton) pressX()
    else if (onlyCloses) toggleModal()
    else pressBeside()
  }

  return (
    <ModalCard
      visible={isModalVisible}
      label={headerTitle || description}
      layer={layer}
      onClose={pressBack}
      hasCross={isViewXButton}
      onCloseIconPress={pressX}
      onBackdropPress={pressBeside}
    >
      <Notice
        art={<Picture />}
        heading={headerTitle}
        text={texts[kind]?.(description) ?? description}
        isCard
      >
        {hasButton && (
          <VQButton
            type="solid"
            title={kind === 'TapToPayTerms' ? t('TapToPay.Enable') : buttonTitle}
            onPress={() => {
              onButtonPress?.()
              toggleModal()
            }}
          />
        )}
        {hasCancel && <VQButton type="outline" title={cancelButtonTitle} onPress={toggleModal} />}
        {hasCustom && (
          <VQButton
            type={customButtonType}
            title={customButtonTitle}
            style={customeButtonTitleStyle}
            onPress={() => {
              onCustomPress?.()
              toggleModal()
            }}
          />
        )}
      </Notice>
    </ModalCard>
  )
}

/** The kinds whose text differs from the description. */
const texts: Record<string, (description: string) => ReactNode> = {
  TransferMoney: () => (
    <>
      {t('cliqBeforeandafter.ActiveAccountcliq')}{' '}
      <AppText bold fontSize={14}>
        {t('cliqBeforeandafter.Sep15')}
      </AppText>{' '}
      {t('cliqBeforeandafter.continuesta')}
    </>
  ),
  TapToPayTerms: (description) => (
    <>
      {description}
      {'\n\n'}
      <TapToPayTerms />
    </>
  ),
}

function TapToPayTerms() {
  const [isReading, setReading] = useState(false)
  return (
    <>
      {t('TapToPay.ByClickingontheEnablebuttonyouacceptour')}{' '}
      <TextLink fontSize={14} onPress={() => setReading(true)}>
        {t('TapToPay.TermsandConditions')}
      </TextLink>
      {isReading && (
        <Suspense>
          <TermsSheet
            screenName="TapToPayTermsAndConditions"
            screenType="1=>TermsAndConditions"
            isModalVisible
            toggleModal={() => setReading(false)}
            layer={layers.message}
          />
        </Suspense>
      )}
    </>
  )
}
