import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useContext, type ComponentProps, type ReactNode } from 'react'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { CheckBox } from '../../../shared/components/choices/CheckBox'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { Notice } from '../../../shared/components/pages/Notice'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'

type Props = {
  /** Props of the checkbox for the terms. */
  terms: Omit<ComponentProps<typeof CheckBox>, 'containerStyle'>
  button: string
  onAgreed: () => void
  /** Further buttons. */
  children?: ReactNode
}

/** Page that offers CliQ, with its terms. */
export function CliqOffer({ terms, button, onAgreed, children }: Props) {
  const { say } = useContext(MessageContext)
  const agree = () => {
    if (terms.value) return onAgreed()
    say({ icon: 'error', title: t('profile.PleaseTryAgain'), text: t('profile.ApproveCliqTerms') })
  }
  return (
    <BaseScreen>
      <TobNavBar />
      <Notice
        fills
        art={<IconArt of={Zap} size={160} />}
        heading={t('profile.CliqReg')}
        text={t('profile.CliqDes')}
      >
        <CheckBox {...terms} containerStyle={{ justifyContent: 'center' }} />
        <VQButton type="solid" title={button} onPress={agree} />
        {children}
      </Notice>
    </BaseScreen>
  )
}
