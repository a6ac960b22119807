import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { ink } from '../../theme'
import { Notice } from '../pages/Notice'
import { Sheet } from './Sheet'
import { VQButton } from '../buttons/VQButton'

type Props = {
  visible: boolean
  title?: string
  Massage?: string
  isVisitConfirmBTN?: boolean
  confirmBtnTitle?: string
  Confirm?: () => void
  isVisitCencelBTN?: boolean
  cancelBtnTitle?: string
  /** Called by the cancel button, the backdrop, a swipe down and the back button. */
  onClose?: () => void
}

/** Asks a question from the bottom of the screen. The parent hides it. */
export const GeneralConfirmPopUp = ({
  visible,
  title,
  Massage,
  isVisitConfirmBTN,
  confirmBtnTitle,
  Confirm,
  isVisitCencelBTN,
  cancelBtnTitle,
  onClose,
}: Props) => (
  <Sheet visible={visible} onClose={onClose} label={title ?? Massage}>
    <Notice
      art={<IconArt of={CircleQuestionMark} />}
      heading={title ?? Massage}
      text={title && Massage}
      isCard
    >
      {isVisitConfirmBTN && (
        <VQButton type="solid" width="100%" title={confirmBtnTitle} onPress={Confirm} />
      )}
      {isVisitCencelBTN && (
        <VQButton
          width="100%"
          title={cancelBtnTitle}
          onPress={onClose}
          style={{ backgroundColor: ink.tint }}
        />
      )}
    </Notice>
  </Sheet>
)
