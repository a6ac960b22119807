import { counted, t } from '../../i18n'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { VQTextField } from '../../shared/components/fields/VQTextField'

/** Shows how many members a group has, and opens their list. */
export const MembersField = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <VQTextField
    title={t('RequestMoney.Members')}
    value={counted('RequestMoney.MemberCount', count)}
    onPress={onPress}
    rightIcon={<ForwardIcon />}
  />
)
