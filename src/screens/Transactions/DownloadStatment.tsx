import Copy from 'lucide/dist/esm/icons/copy.mjs'
import Download from 'lucide/dist/esm/icons/download.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import { useContext, useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { clipboard } from '../../platform/clipboard'
import { links } from '../../platform/links'
import { APIUrl } from '../../services/core/httpClient'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BaseScreen } from '../../shared/components/BaseScreen'
import { Icon } from '../../shared/components/Icon'
import { MessageContext } from '../../shared/components/MessageProvider'
import { Notice } from '../../shared/components/Notice'
import { Panel } from '../../shared/components/Panel'
import { TobNavBar } from '../../shared/components/TobNavBar'
import { Touchable } from '../../shared/components/Touchable'
import { VQButton } from '../../shared/components/VQButton'
import { brokenStep } from '../../shared/messages'
import { space } from '../../shared/theme'

/** Where a statement lies: to be opened, or copied and shared. */
export function DownloadStatment({ route }: ScreenProps<'DownloadStatment'>) {
  const address = links.whole(APIUrl + route.params.SOALink)
  const domain = address.replace(/^\w+:\/\/|\/.*$/g, '')
  const { setMessage } = useContext(MessageContext)
  const [isCopied, setCopied] = useState(false)
  const fail = () => setMessage(brokenStep())
  const copy = () =>
    clipboard.copy(address).then(
      () => setCopied(true),
      () => fail(),
    )
  return (
    <BaseScreen>
      <TobNavBar title={t('TransactionHistory.SOA')} />
      <Notice
        fills
        art={<IconArt of={FileText} size={160} />}
        text={t('TransactionHistory.download').trim()}
      >
        <Panel style={styles.link}>
          <AppText
            fontSize={15}
            lineHeight={22}
            numberOfLines={1}
            color={AppColors.textColor}
            style={styles.domain}
          >
            {domain}
          </AppText>
          {isCopied ? (
            <AppText bold role="status" color={AppColors.green}>
              {t('TransactionHistory.LinkCopied')}
            </AppText>
          ) : (
            <Touchable onPress={() => void copy()} style={styles.copy}>
              <Icon of={Copy} size={18} color={AppColors.outlineBlue} />
              <AppText bold color={AppColors.outlineBlue}>
                {t('TransactionHistory.copy')}
              </AppText>
            </Touchable>
          )}
        </Panel>
        <VQButton
          type="outline"
          title={t('TransactionHistory.statement').trim()}
          icon={<Icon of={Download} size={20} color={AppColors.outlineBlue} />}
          onPress={() => void links.open(address).catch(fail)}
        />
      </Notice>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  domain: { flex: 1 },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: space.xs },
})
