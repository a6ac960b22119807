import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { ink } from '../../theme'
import { Notice } from '../pages/Notice'
import { Sheet } from './Sheet'
import { VQButton } from '../buttons/VQButton'

type Props = {
  isModalVisible: boolean
  Massage?: string
  isVisitConfirmBTN?: boolean
  confirmBtnTitle?: string
  Confirm?: () => void
  isVisitCencelBTN?: boolean
  cancelBtnTitle?: string
  /** Also taken by whatever else closes a sheet. */
  Cancel?: () => void
}

/** Asks a question from the bottom of the screen. Its owner hides it. */
export const GeneralConfirmPopUp = ({
  isModalVisible,
  Massage,
  isVisitConfirmBTN,
  confirmBtnTitle,
  Confirm,
  isVisitCencelBTN,
  cancelBtnTitle,
  Cancel,
}: Props) => (
  <Sheet visible={isModalVisible} onClose={Cancel} label={Massage}>
    <Notice art={<IconArt of={CircleQuestionMark} />} heading={Massage} isCard>
      {isVisitConfirmBTN && (
        <VQButton type="solid" width="100%" title={confirmBtnTitle} onPress={Confirm} />
      )}
      {isVisitCencelBTN && (
        <VQButton
          width="100%"
          title={cancelBtnTitle}
          onPress={Cancel}
          style={{ backgroundColor: ink.tint }}
        />
      )}
    </Notice>
  </Sheet>
)
