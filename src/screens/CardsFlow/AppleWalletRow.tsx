import WalletCards from 'lucide/dist/esm/icons/wallet-cards.mjs'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { addToAppleWallet, findInAppleWallet } from '../../services/appleWallet'
import { keyOf, type CardRecord } from '../../services/cards'
import { done } from '../../services/core/answer'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { Panel } from '../../shared/components/content/Panel'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'

/** Adds a card to Apple Wallet, or says that it was added. Draws nothing on phones without it. */
export function AppleWalletRow({ card }: { card: CardRecord }) {
  const key = keyOf(card)
  const { run } = useStep()
  const { data: place, reload } = useAnswer(
    async (card: typeof key) => done(await findInAppleWallet(card)),
    key,
    { onFocus: true },
  )
  if (!place || place === 'impossible') return null

  const add = () =>
    run(async ({ wait, tell }) => {
      const result = await wait(addToAppleWallet(key))
      if (result !== 'failed') void reload()
      if (result === 'left') return
      const ending = t('AppleWallet.YourCardEnding').replace('****', `****${key.Las4Digit}`)
      const messages: Record<typeof result, PopupMessage> = {
        new: { icon: 'success', title: ending, text: t('AppleWallet.CardAddedMessage') },
        old: {
          icon: 'success',
          title: t('General.done'),
          text: t('AppleWallet.CardAlreadyAdded'),
        },
        failed: {
          icon: 'error',
          title: t('AppleWallet.OperationError'),
          text: t('AppleWallet.Pleasetryagainlater'),
        },
      }
      tell(messages[result])
    })

  const icon = (color: string) => <Icon of={WalletCards} size={20} color={color} />
  return place === 'missing' ? (
    <VQButton
      type="solid"
      width="100%"
      title={t('AppleWallet.AddAppleWallet')}
      icon={icon(AppColors.white)}
      style={{ backgroundColor: AppColors.black }}
      onPress={() => void add()}
    />
  ) : (
    <Panel style={styles.added}>
      {icon(AppColors.green)}
      <AppText size="label" color={ink.strong}>
        {t('AppleWallet.AddedAppleWallet')}
      </AppText>
    </Panel>
  )
}

const styles = StyleSheet.create({
  added: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
})
