import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { Heading } from '../../shared/components/content/Heading'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Panel } from '../../shared/components/content/Panel'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'

/** A voucher that was bought, with its codes. */
export default function DigitalVouchersDetails({
  navigation,
  route,
}: ScreenProps<'DigitalVouchersDetails'>) {
  const { item } = route.params
  const [isShown, setShown] = useState(false)
  return (
    <BaseScreen>
      <TobNavBar />
      <ScrollView contentContainerStyle={styles.page}>
        <View>
          <Heading isPage>{t('DigitalVoucher.VoucherDetails')}</Heading>
          <AppText size="body" color={ink.strong} mt={space.s}>
            {item.Vouher_Name}
          </AppText>
          <AppText color={ink.soft}>{item.TS}</AppText>
        </View>

        <Panel>
          <Code label={t('DigitalVoucher.SerialNumber')} code={item.Vouher_Serial} />
          <Code
            label={t('DigitalVoucher.ActivationCode')}
            code={item.Vouher_Code}
            isHidden={!isShown}
          >
            <IconButton
              of={isShown ? EyeOff : Eye}
              size={20}
              color={AppColors.outlineBlue}
              label={t(isShown ? 'DigitalVoucher.HideCode' : 'DigitalVoucher.ShowCode')}
              onPress={() => setShown(!isShown)}
            />
          </Code>
        </Panel>

        <Panel>
          <ValueRow label={t('DigitalVoucher.Recipient')} value={item.MSDIN} />
          <ValueRow label={t('DigitalVoucher.Voucher')} value={item.Vouher_Name} />
          <ValueRow label={t('DigitalVoucher.Email')} value={item.Email} />
          {!!item.Note && <ValueRow label={t('TransactionHistory.message')} value={item.Note} />}
        </Panel>

        <VQButton
          type="solid"
          title={t('DigitalVoucher.Done')}
          onPress={() => navigation.navigate('HomeScreen')}
        />
      </ScrollView>
    </BaseScreen>
  )
}

type CodeProps = { label: string; code: string; isHidden?: boolean; children?: ReactNode }

const Code = ({ label, code, isHidden, children }: CodeProps) => (
  <View style={styles.code}>
    <View style={styles.texts}>
      <AppText size="note" color={ink.soft}>
        {label}
      </AppText>
      <AppText size="heading" color={ink.strong}>
        {isHidden ? '••••••••' : code}
      </AppText>
    </View>
    {children}
    <CopyButton text={code} name={label} />
  </View>
)

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.xl, paddingBottom: space.xxl },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.s,
  },
  texts: { flex: 1 },
})
