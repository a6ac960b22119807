import { View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/Amount'
import { BalanceLine } from '../../shared/components/BalanceLine'
import { Panel } from '../../shared/components/Panel'
import { ValueRow } from '../../shared/components/ValueRow'
import { State } from '../State'

const longName = 'Abdulrahman Mohammad Abdulkareem Al-Khasawneh and Partners'

export const Money = () => (
  <>
    <State name="Amount: shown, hidden, unknown, too long for its line">
      <Amount fils={1_250_500} />
      <Amount fils={1_250_500} isHidden />
      <Amount fils={NaN} />
      <Amount fils={12_500} fontSize={20} color={AppColors.green} />
      <View style={{ width: 150 }}>
        <Amount fils={1_234_567_500} />
      </View>
    </State>
    <State name="ValueRow: long names, long amounts, a total">
      <Panel>
        <ValueRow label={t('TransferMoney.Amount')} fils={12_500} />
        <ValueRow label={t('IBAN.fullName')} value={longName} />
        <ValueRow label={longName} fils={1_234_567_500} />
        <ValueRow label="IBAN" value="JO94CBJO0010000000000131000302" />
        <ValueRow label={t('CICO.TotalAmount')} fils={12_750} isStrong />
      </Panel>
    </State>
    <State name="BalanceLine; needs a sign-in">
      <BalanceLine />
      <BalanceLine isOpen />
    </State>
  </>
)
