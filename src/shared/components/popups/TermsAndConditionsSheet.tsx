import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { localized, t } from '../../../i18n'
import { HtmlView } from '../../../platform/htmlView'
import { dataOf } from '../../../services/core/answer'
import type { TermsEntry } from '../../../services/terms'
import { fetchTermsAndConditions } from '../../../store/contentSlices'
import { useAppDispatch } from '../../../store/store'
import { layers } from '../../theme'
import { AppText } from '../content/AppText'
import { Spinner } from '../motion/Spinner'
import { Sheet } from './Sheet'
import { VQButton } from '../buttons/VQButton'

type Props = {
  /** The server's name of the terms, such as "Cliq". */
  screenName: string
  /** A coded value, such as "1=>TermsAndConditions". */
  screenType: string
  isModalVisible: boolean
  toggleModal: () => void
  layer?: number
}

/**
 * Shows the terms of one screen. It fetches them when it is created, so that they are there when it
 * opens, and shows no others: people agree to what they read here.
 */
export function TermsAndConditionsSheet({
  screenName,
  screenType,
  isModalVisible,
  toggleModal,
  layer = layers.sheet,
}: Props) {
  const { terms, retry } = useTerms(screenName, screenType)
  const title = localized(terms?.title) || t('Promotion.Terms')
  return (
    <Sheet
      visible={isModalVisible}
      onClose={toggleModal}
      title={title}
      height="80%"
      scrolls={false}
      layer={layer}
      style={{ flex: 1, paddingHorizontal: 0 }}
    >
      {terms ? (
        <HtmlView html={localized(terms.description)} title={title} style={{ flex: 1 }} />
      ) : (
        <View style={{ margin: 'auto', padding: 40 }}>
          {retry ? (
            <>
              <AppText textAlign="center" mb={20}>
                {t('TapToPay.Somethingwentwrong,Pleasetryagainlater')}
              </AppText>
              <VQButton type="solid" title={t('General.Retry')} onPress={retry} />
            </>
          ) : (
            <Spinner size="large" />
          )}
        </View>
      )}
    </Sheet>
  )
}

/** The name by which the newer screens know the sheet. */
export const CSPDTermsAndConditions = TermsAndConditionsSheet

function useTerms(screenName: string, screenType: string) {
  const dispatch = useAppDispatch()
  const [answer, setAnswer] = useState<{ screenName: string; terms?: TermsEntry }>()
  const [tries, setTries] = useState(0)
  useEffect(() => {
    let isAsked = true
    void dispatch(fetchTermsAndConditions({ screenName, screenType })).then((answer) => {
      if (isAsked) setAnswer({ screenName, terms: dataOf(answer)?.[0] })
    })
    return () => void (isAsked = false)
  }, [dispatch, screenName, screenType, tries])

  if (answer?.screenName !== screenName) return {}
  const retry = () => {
    setAnswer(undefined)
    setTries(tries + 1)
  }
  return answer.terms ? { terms: answer.terms } : { retry }
}
