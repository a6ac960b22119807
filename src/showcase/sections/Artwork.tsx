import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Contact from 'lucide/dist/esm/icons/contact-round.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { Mark, Wordmark } from '../../assets/svg/Logo'
import { messageArt } from '../../assets/svg/messageArt'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BlueHeader } from '../../shared/components/pages/BlueHeader'
import { BackIcon, ForwardIcon, Icon } from '../../shared/components/content/Icon'
import { LoadingMark } from '../../shared/components/motion/LoadingMark'
import { space } from '../../shared/theme'
import { State } from '../State'

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.l } as const

export const Artwork = () => (
  <>
    <State name="Mark, Wordmark, LoadingMark">
      <View style={row}>
        <Mark size={72} />
        <Mark />
        <Wordmark height={32} />
        <LoadingMark />
      </View>
    </State>
    <State name="messageArt, at its own size">
      <View style={row}>
        {Object.entries(messageArt).map(([name, Picture]) => (
          <View key={name} style={{ alignItems: 'center' }}>
            <Picture />
            <AppText size="small">{name}</AppText>
          </View>
        ))}
      </View>
    </State>
    <State name="IconArt: for empty lists, permissions, services">
      <View style={row}>
        <IconArt of={ReceiptText} />
        <IconArt of={Contact} />
        <IconArt of={Bell} tone="green" />
      </View>
    </State>
    <State name="Icon, BackIcon, ForwardIcon">
      <View style={row}>
        <Icon of={Bell} />
        <BackIcon />
        <ForwardIcon />
      </View>
    </State>
    <State name="BlueHeader">
      <View style={{ height: 300 }}>
        <BlueHeader />
        <AppText size="title" color={AppColors.white} p={space.xl}>
          Rudaza
        </AppText>
      </View>
    </State>
  </>
)
