import ScrollText from 'lucide/dist/esm/icons/scroll-text.mjs'
import { Fragment, useState } from 'react'
import { IconArt } from '../../assets/svg/Art'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  fetchUpdatedTermsAndCon,
  UpdateTermsForUser,
  type UpdatedTerms,
} from '../../services/accountUpdateServices'
import { logOut } from '../../session/logOut'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { noAnswerText, reasonOf } from '../../shared/messages'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'

/** Shows changed terms, which the holder must accept to continue. */
export default function UpdateOnTerm({ navigation }: ScreenProps<'UpdateOnTerm'>) {
  const walletId = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  const { data: terms = [], trouble, reload } = useAnswer(fetchUpdatedTermsAndCon)
  const [opened, setOpened] = useState<UpdatedTerms>()
  const [isReading, setReading] = useState(false)
  const [error, setError] = useState('')
  const { isBusy, run } = useStep()

  const agree = () =>
    run(
      async ({ wait }) => {
        setError('')
        const answer = await wait(UpdateTermsForUser(walletId))
        if (answer.outcome === 'done') return () => navigation.navigate('HomeScreen')
        const reason = answer.outcome === 'refused' ? answer.message : noAnswerText()
        setError(reason || t('General.PleaseTryAgain'))
      },
      { isQuiet: true },
    )

  return (
    <>
      <NoticeScreen
        art={<IconArt of={ScrollText} size={180} />}
        heading={t('Login.UpdatedTerms')}
        button={t('Login.Continue')}
        onPress={agree}
        isBusy={isBusy}
        error={error}
        onClose={() => void logOut()}
      >
        {trouble && (
          <>
            {`${reasonOf(trouble)} `}
            <TextLink onPress={() => void reload()}>{t('General.Retry')}</TextLink>
          </>
        )}
        {terms.length > 0 && t('Login.ReadTheTerms')}
        {terms.map((item, index) => (
          <Fragment key={item.screenName}>
            {index > 0 && t('Login.ReadTheTermsAnd')}
            <TextLink
              size="body"
              onPress={() => {
                setOpened(item)
                setReading(true)
              }}
            >
              {localized(item.title)}
            </TextLink>
          </Fragment>
        ))}
        {terms.length > 0 && t('Login.ReadTheTermsThen')}
      </NoticeScreen>
      {opened && (
        <TermsAndConditionsSheet
          key={opened.screenName}
          screenName={opened.screenName}
          screenType={opened.type}
          visible={isReading}
          onClose={() => setReading(false)}
        />
      )}
    </>
  )
}
