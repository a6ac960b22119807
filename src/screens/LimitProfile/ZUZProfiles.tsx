import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  GetLimitProfilesAllAmountCount,
  GetLimitProfilesConfig,
} from '../../services/limitProfiles'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { ink, space } from '../../shared/theme'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { figure } from '../../utils/amounts'
import { Gauge } from './Gauge'
import { getFormattedDateRange, getPercentage } from './monthUse'
import { ProfileCards } from './ProfileCards'

/** The holder's spending this month, and the limits of the next profile. */
export default function ZUZProfiles({ navigation }: ScreenProps<'ZUZProfiles'>) {
  const usage = useAnswer(GetLimitProfilesAllAmountCount)
  const profiles = useAnswer(GetLimitProfilesConfig)
  const parts = [usage, profiles]
  // Each part has its own error and retry. If both failed, one error with one retry replaces them.
  const isLost = parts.every(({ data, isLoading }) => data === undefined && !isLoading)
  const page: Answered<true> = {
    ...usage,
    data: isLost ? undefined : true,
    reload: async () => void (await Promise.all(parts.map((part) => part.reload()))),
  }
  return (
    <FormScreen
      title={t('ZUZLimitProfile.UpgradeProfileLimitTitle')}
      heading={t('ZUZLimitProfile.UpgradeProfileLimitTitle')}
      footer={
        <VQButton
          type="solid"
          title={t('General.Next')}
          onPress={() => navigation.navigate('UpgradeLimitProfile')}
        />
      }
    >
      <AnswerView answer={page}>
        {() => (
          <>
            <Panel style={{ marginBottom: space.l }}>
              <AnswerView answer={usage} waiting={{ height: 270 }}>
                {({ Dailycount, Monthlyamount }) => (
                  <>
                    <Gauge percentage={getPercentage(Monthlyamount)} />
                    <AppText
                      size="note"
                      textAlign="center"
                      color={ink.soft}
                      mt={space.s}
                      mb={space.s}
                    >
                      {figure(getFormattedDateRange())}
                    </AppText>
                    <ValueRow
                      label={t('ZUZLimitProfile.DebitTransactionsCount')}
                      value={String(Dailycount)}
                    />
                    <ValueRow
                      label={t('ZUZLimitProfile.DebitTransactionsAmount')}
                      fils={Monthlyamount}
                    />
                  </>
                )}
              </AnswerView>
            </Panel>
            <ProfileCards profiles={profiles} />
          </>
        )}
      </AnswerView>
    </FormScreen>
  )
}
