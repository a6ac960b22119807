import EllipsisVertical from 'lucide/dist/esm/icons/ellipsis-vertical.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import type { WalletAlias } from '../../../services/aliases'
import { AppColors } from '../../../shared/colors'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { Touchable } from '../../../shared/components/buttons/Touchable'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { VQSwitch } from '../../../shared/components/choices/VQSwitch'
import { AppText } from '../../../shared/components/content/AppText'
import { Icon } from '../../../shared/components/content/Icon'
import { Panel } from '../../../shared/components/content/Panel'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { ListItem } from '../../../shared/components/lists/ListItem'
import { LostPart } from '../../../shared/components/lists/LostPart'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { Notice } from '../../../shared/components/pages/Notice'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { ink, space } from '../../../shared/theme'
import { useAnswer } from '../../../shared/useAnswer'
import { fetchWalletAliases } from '../../../store/paymentSlices'
import { CliqOptions } from './CliqOptions'
import { CliqTermsLink } from './CliqTermsLink'

/** A name and the mobile number. */
const MOST_ALIASES = 2

/** Lists the CliQ aliases under which the wallet can receive money. */
export default function CliqManagement({ navigation }: ScreenProps<'CliqManagement'>) {
  const aliases = useAnswer(fetchWalletAliases)
  const [chosen, setChosen] = useState<WalletAlias>()
  const { data } = aliases

  return (
    <BaseScreen>
      <TobNavBar title={t('profile.Cliq')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Notice
          art={<IconArt of={Zap} size={112} />}
          heading={t('profile.CliQTransfer')}
          text={t('profile.CliqInfo')}
        />
        <ListItem
          title={t('profile.CliqDefault')}
          description={t('profile.CliqDetails')}
          right={
            <VQSwitch
              label={t('profile.CliqDefault')}
              // Always off, since the server doesn't tell which alias is the default.
              value={false}
              onChange={() => navigation.navigate('SetCliqDefault')}
            />
          }
        />
        {data && aliases.trouble && <LostPart answer={aliases} />}
        <AnswerView answer={aliases} waiting={styles.waiting}>
          {(rows) =>
            rows.map((alias) => (
              <AliasCard key={alias.Alias} alias={alias} onPress={() => setChosen(alias)} />
            ))
          }
        </AnswerView>
        <View style={styles.terms}>
          <Icon of={FileText} size={18} color={AppColors.outlineBlue} />
          <AppText>
            <CliqTermsLink navigation={navigation} />
          </AppText>
        </View>
        {!!data && data.length < MOST_ALIASES && (
          <VQButton
            type="solid"
            title={t('profile.AddAlias')}
            onPress={() => navigation.navigate('AddCliqOTP')}
          />
        )}
      </ScrollView>
      <CliqOptions data={chosen} onClose={() => setChosen(undefined)} navigation={navigation} />
    </BaseScreen>
  )
}

type CardProps = { alias: WalletAlias; onPress: () => void }

function AliasCard({ alias: { AliasType, Alias }, onPress }: CardProps) {
  const kind = t(AliasType === 'Alias' ? 'Registration.alias' : 'General.MobileNumber')
  return (
    <Touchable label={`${kind}, ${Alias}`} onPress={onPress}>
      <Panel style={styles.card}>
        <View style={styles.texts}>
          <AppText size="note" color={ink.soft}>
            {kind}
          </AppText>
          <AppText size="label" color={ink.strong}>
            {Alias}
          </AppText>
        </View>
        <Icon of={EllipsisVertical} size={20} color={ink.soft} />
      </Panel>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m, paddingHorizontal: space.xl, paddingBottom: space.xxl },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1, gap: space.xs },
  waiting: { height: 76 },
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.m,
    marginBottom: 'auto',
  },
})
