import type { ReactNode } from 'react'
import { t } from '../../i18n'
import type { Answer } from '../../services/core/answer'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { toFils } from '../../utils/amounts'
import { useRequestChange } from './useRequestChange'

type Props = {
  heading: string
  note?: string
  /** Empty when the payer chooses the amount. */
  amount?: string
  /** The message after the request was sent. */
  success?: { title: string; text: string }
  send: () => Promise<Answer>
  /** The rows above the note. */
  children: ReactNode
}

/** The summary of a request, with the button that sends it. */
export function RequestSummary({ heading, note, amount, success, send, children }: Props) {
  const change = useRequestChange()
  return (
    <FormScreen
      heading={heading}
      footer={
        <VQButton
          type="solid"
          title={t('RequestMoney.Send')}
          onPress={() => change(send, success)}
        />
      }
    >
      <Panel style={{ marginBottom: space.l }}>
        {children}
        {!!note && <ValueRow label={t('RequestMoney.Message')} value={note} />}
      </Panel>
      {!!amount && (
        <Panel>
          <ValueRow isStrong label={t('RequestMoney.TotalAmount')} fils={toFils(amount)} />
        </Panel>
      )}
    </FormScreen>
  )
}
