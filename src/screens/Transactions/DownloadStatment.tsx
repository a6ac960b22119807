import Download from 'lucide/dist/esm/icons/download.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Notice } from '../../shared/components/pages/Notice'
import { Panel } from '../../shared/components/content/Panel'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { fileNotOpened } from '../../shared/messages'
import { ink, space } from '../../shared/theme'
import { contentAddress } from '../../utils/addresses'

/** The address of a statement's file, to open, copy or share it. */
export function DownloadStatment({ route }: ScreenProps<'DownloadStatment'>) {
  const address = links.absolute(contentAddress(route.params.SOALink))
  const domain = address.replace(/^\w+:\/\/|\/.*$/g, '')
  const { say } = useContext(MessageContext)
  return (
    <BaseScreen>
      <TobNavBar title={t('TransactionHistory.SOA')} />
      <Notice
        fills
        art={<IconArt of={FileText} size={160} />}
        text={t('TransactionHistory.download').trim()}
      >
        <Panel style={styles.link}>
          <AppText size="label" numberOfLines={1} color={ink.soft} style={styles.domain}>
            {domain}
          </AppText>
          <CopyButton
            text={address}
            name={domain}
            words={{
              copy: t('TransactionHistory.copy'),
              copied: t('TransactionHistory.LinkCopied'),
            }}
          />
        </Panel>
        <VQButton
          type="outline"
          title={t('TransactionHistory.statement').trim()}
          icon={<Icon of={Download} size={20} color={AppColors.outlineBlue} />}
          onPress={() => void links.open(address).catch(() => say(fileNotOpened()))}
        />
      </Notice>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  domain: { flex: 1 },
})
