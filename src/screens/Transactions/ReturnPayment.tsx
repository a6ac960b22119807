import { useState } from 'react'
import { t } from '../../i18n'
import { GetReasonReturnPay } from '../../services/spending'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { LoadingMark } from '../../shared/components/motion/LoadingMark'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Notice } from '../../shared/components/pages/Notice'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useAnswer } from '../../shared/useAnswer'

type Props = {
  visible: boolean
  onClose: () => void
  /** Called with the chosen reason after the sheet has closed. */
  onButtonPress: (code: string, description: string) => void
}

/** Asks for the reason of a return. Closing the sheet keeps the choice. */
export function ReturnPayment({ visible, onClose, onButtonPress }: Props) {
  const answer = useAnswer(GetReasonReturnPay)
  const [code, setCode] = useState<string>()
  const reason = answer.data?.find(({ Code }) => Code === code)
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t('ReturnPayment.ReturnPaymentReason')}
      footer={
        !!answer.data?.length && (
          <VQButton
            type="solid"
            title={t('ReturnPayment.Next')}
            disabled={!reason}
            onPress={() => {
              if (!reason) return
              onClose()
              onButtonPress(reason.Code, reason.Description)
            }}
          />
        )
      }
    >
      <AnswerView answer={answer} waiting={<Notice art={<LoadingMark />} />}>
        {(reasons) => (
          <ChoiceField
            options={reasons.map(({ Code, Description }) => ({ value: Code, text: Description }))}
            value={code}
            onChange={setCode}
          />
        )}
      </AnswerView>
    </Sheet>
  )
}
