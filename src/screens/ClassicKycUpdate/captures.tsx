import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { wayOf } from '../../shared/draftPages'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { useDraft } from '../../shared/useDraft'
import { useDraftPage } from '../../shared/useDraftPage'
import { fillUpdateKYC, type UpdateKYCForm } from '../../store/classicForms'
import { classicCard } from '../../shared/capture/card/cardKinds'
import { CardScan } from '../../shared/capture/card/CardScan'
import { faultOfOwner } from '../../shared/capture/card/faultOfOwner'
import { DocumentPictures } from '../../shared/capture/documents/DocumentPictures'
import { repeatedLiveness } from '../../shared/capture/face/livenessKinds'
import { LivenessCheck } from '../../shared/capture/face/LivenessCheck'
import { PreparationPage } from '../../shared/capture/PreparationPage'
import { SendStep } from '../../shared/capture/SendStep'
import { sendParts } from '../../shared/capture/sendParts'
import { hasNationalId, sidesOf } from '../ClassicRegistration/asked/papers'
import {
  heldSelfie,
  isFaceSent,
  isVideoMissing,
  notUploaded,
  partsOf,
  uploadedTo,
  withSelfie,
} from '../ClassicRegistration/attachments'
import { faultOfCard } from '../ClassicRegistration/faultOfCard'
import { recordingSelfie } from '../ClassicRegistration/RecordingSelfie'
import { useCardReading } from '../ClassicRegistration/useCardReading'
import { classicUpdate, fieldOf, needsPapers } from './pages'
import type { ClassicUpdateStackRoutes } from './routes'
import { useWayBack } from './useWayBack'

type Props<Name extends keyof ClassicUpdateStackRoutes> = ScreenProps<
  Name,
  ClassicUpdateStackRoutes
>

const notConfirmed = (): PopupMessage => ({
  icon: 'error',
  title: t('UpdateKYC.NotConfirmed'),
  text: t('UpdateKYC.NotConfirmedText'),
})

/** Scans the holder's ID card. */
export function UKCardProcessing({ navigation }: Props<'UKCardProcessing'>) {
  const goBack = useWayBack()
  const page = useDraftPage(classicUpdate, 'UKCardProcessing', {
    // Back must not return to the scanner of a card that was read.
    open: (name) => navigation.replace(name),
  })
  const read = useCardReading(page, navigation.isFocused, {
    faultOf: (front, back) =>
      faultOfCard(front, back) ??
      faultOfOwner(fieldOf(page.values, 'NationalNumber')?.Value, back.NationalNumber),
    refusal: notConfirmed,
  })
  return (
    <CardScan
      kind={classicCard}
      name={t('NewRegistration.NationalID')}
      onRead={read}
      onGiveUp={goBack}
      onLeave={goBack}
    />
  )
}

/** Takes the photos of all other documents. */
export function UKDocumentImages() {
  const goBack = useWayBack()
  const { values, change, next } = useDraftPage(classicUpdate, 'UKDocumentImages')
  return (
    <DocumentPictures
      title={t('UpdateKYC.Title')}
      heading={t('Registration.UploadImage')}
      sides={sidesOf(values)}
      photos={values}
      onChange={(side, photo) => change({ [side]: photo, ...notUploaded })}
      onContinue={next}
      onBack={goBack}
    />
  )
}

export const UKConfirmLivenessCheck = ({ navigation }: Props<'UKConfirmLivenessCheck'>) => (
  <PreparationPage
    for="classicFace"
    onNext={() => navigation.navigate('UKLivenessCheck')}
    onBack={useWayBack()}
  />
)

/** Goes on after the face, and removes the camera's screens from the stack, so that Back skips them. */
function leaveCamera(
  navigation: Props<'UKLivenessCheck' | 'UKProcessing'>['navigation'],
  update: UpdateKYCForm,
) {
  const before = wayOf(classicUpdate, update)
    .way.map(({ name }) => name)
    .findLast((name) => name === 'UKPersonalInformation' || name === 'UKDocumentImages')
  if (before) navigation.navigate(before)
  else navigation.popToTop()
  navigation.navigate('UKAdditionalInformation')
}

export function UKLivenessCheck({ navigation }: Props<'UKLivenessCheck'>) {
  const { now, change } = useDraft(fillUpdateKYC)
  const [held] = useState(() => heldSelfie(now()))
  return (
    <LivenessCheck
      kind={repeatedLiveness}
      held={held}
      onPassed={(selfie) => {
        change(withSelfie(selfie))
        if (isVideoMissing(now())) navigation.navigate('UKRecordingSelfie')
        else if (isFaceSent(now())) leaveCamera(navigation, now())
        else navigation.navigate('UKProcessing')
      }}
      onLeave={navigation.goBack}
    />
  )
}

export const UKRecordingSelfie = recordingSelfie(fillUpdateKYC, 'UKProcessing')

/** Uploads what was captured. After a refusal the documents or the face are captured again. */
export function UKProcessing({ navigation }: Props<'UKProcessing'>) {
  const { now, change } = useDraft(fillUpdateKYC)
  const send = () => {
    const parts = partsOf(now()).filter(
      // Documents that are still valid were not photographed.
      ({ name }) => needsPapers(now()) || name === '_selfieLive' || name === '_selfieVideo',
    )
    return sendParts(parts, 'UpdateKYC', now().wallet_number)
  }
  const leave = (outcome?: 'refused' | 'unknown') => {
    // After a lost response the video can be sent again.
    if (outcome !== 'unknown') change({ RecordingVideo: undefined })
    navigation.goBack()
  }
  return (
    <SendStep
      send={send}
      onSent={(paths) => {
        change(uploadedTo(paths))
        leaveCamera(navigation, now())
      }}
      onLeave={leave}
      onRetake={() => {
        if (!needsPapers(now())) return leave()
        change({ refusedVideo: now().RecordingVideo })
        const name = hasNationalId(now()) ? 'UKCardProcessing' : 'UKDocumentImages'
        navigation.reset({ index: 0, routes: [{ name }] })
      }}
      trouble={t('UpdateKYC.IssueInOperation')}
    />
  )
}
