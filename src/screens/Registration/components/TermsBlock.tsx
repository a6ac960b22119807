import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t, type TextKey } from '../../../i18n'
import { TextLink } from '../../../shared/components/buttons/TextLink'
import { CheckBox } from '../../../shared/components/choices/CheckBox'
import { TermsAndConditionsSheet } from '../../../shared/components/popups/TermsAndConditionsSheet'
import { space } from '../../../shared/theme'

/** The server's names of the terms, with the texts of their links. */
const terms = {
  CSPDTermsAndConditions: 'NewRegistration.terms&conditions',
  Cliq: 'NewRegistration.CliQTerms&Condition',
} as const satisfies Record<string, TextKey>
type Terms = keyof typeof terms
const names = Object.keys(terms) as Terms[]

export function useAgreement() {
  const [agreed, setAgreed] = useState<Terms[]>([])
  return {
    agreed,
    isComplete: agreed.length === names.length,
    agree: (name: Terms, isAgreed: boolean) =>
      setAgreed((before) => [
        ...before.filter((other) => other !== name),
        ...(isAgreed ? [name] : []),
      ]),
    agreeToAll: (isAgreed: boolean) => setAgreed(isAgreed ? names : []),
  }
}

/** A check box for each of the terms, and one for all. Opening the terms ticks no box. */
export function TermsBlock({ agreement }: { agreement: ReturnType<typeof useAgreement> }) {
  const { agreed, isComplete, agree, agreeToAll } = agreement
  const [open, setOpen] = useState<Terms>()
  return (
    <View style={styles.terms}>
      <CheckBox
        title={t('NewRegistration.agreewithallterms&conditions.')}
        value={isComplete}
        onChange={agreeToAll}
      />
      {names.map((name) => (
        <CheckBox
          key={name}
          label={t('NewRegistration.agree') + t(terms[name])}
          title={
            <>
              {t('NewRegistration.agree')}
              <TextLink onPress={() => setOpen(name)}>{t(terms[name])}</TextLink>
            </>
          }
          value={agreed.includes(name)}
          onChange={(isAgreed) => agree(name, isAgreed)}
        />
      ))}
      {names.map((name) => (
        <TermsAndConditionsSheet
          key={name}
          screenName={name}
          screenType="1=>TermsAndConditions"
          visible={open === name}
          onClose={() => setOpen(undefined)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ terms: { marginTop: space.l } })
