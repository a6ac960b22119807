import ScrollText from 'lucide/dist/esm/icons/scroll-text.mjs'
import { Fragment, useEffect, useRef, useState } from 'react'
import { IconArt } from '../../assets/svg/Art'
import { localized, useTranslation } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  fetchUpdatedTermsAndCon,
  UpdateTermsForUser,
  type UpdatedTerms,
} from '../../services/accountUpdateServices'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { NoticeScreen } from '../../shared/components/NoticeScreen'
import { TermsAndConditionsSheet } from '../../shared/components/TermsAndConditionsSheet'
import { useAppSelector } from '../../store/store'

/** The holder agrees to what has changed in the terms before going on. */
export default function UpdateOnTerm({ navigation }: ScreenProps<'UpdateOnTerm'>) {
  const { t } = useTranslation()
  const walletId = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  const [terms, setTerms] = useState<UpdatedTerms[]>([])
  const [opened, setOpened] = useState<UpdatedTerms>()
  const [isReading, setReading] = useState(false)
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')
  const busy = useRef(false)

  useEffect(() => {
    fetchUpdatedTermsAndCon().then(setTerms, () => {})
  }, [])

  async function agree() {
    if (busy.current) return
    busy.current = true
    setBusy(true)
    setError('')
    const reply = await UpdateTermsForUser(walletId).catch(() => null)
    busy.current = false
    setBusy(false)
    if (reply?.succeeded) navigation.navigate('HomeScreen')
    else setError(reply?.msg || t('profile.PleaseTryAgain'))
  }

  return (
    <>
      <NoticeScreen
        art={<IconArt of={ScrollText} size={180} />}
        heading="Update terms and conditions"
        button="Continue"
        onPress={agree}
        isBusy={isBusy}
        error={error}
      >
        Please read the{' '}
        {terms.map((item, index) => (
          <Fragment key={item.screenName}>
            {index > 0 && ' and '}
            <AppText
              caption
              color={AppColors.appBlue}
              role="link"
              onPress={() => {
                setOpened(item)
                setReading(true)
              }}
            >
              {localized(item.title)}
            </AppText>
          </Fragment>
        ))}{' '}
        then click agree button.
      </NoticeScreen>
      {opened && (
        <TermsAndConditionsSheet
          key={opened.screenName}
          screenName={opened.screenName}
          screenType={opened.type}
          isModalVisible={isReading}
          toggleModal={() => setReading(false)}
        />
      )}
    </>
  )
}
