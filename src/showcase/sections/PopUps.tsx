import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { ShakeToShare } from '../../shared/components/popups/ShakeToShare'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { State } from '../State'

export function PopUps() {
  const [open, setOpen] = useState<'card' | 'page' | 'sheet' | 'long' | 'feedback'>()
  const close = () => setOpen(undefined)
  const text = (
    <AppText textAlign="center" color={ink.soft} mv={space.l}>
      {t('General.NetworkIssueBody')}
    </AppText>
  )
  const done = <VQButton type="solid" title={t('General.done')} onPress={close} />
  return (
    <State name="ModalCard, Sheet">
      <View style={{ gap: space.m }}>
        <VQButton type="outline" title="Card" onPress={() => setOpen('card')} />
        <VQButton type="outline" title="Page" onPress={() => setOpen('page')} />
        <VQButton type="outline" title="Sheet" onPress={() => setOpen('sheet')} />
        <VQButton type="outline" title="Long sheet" onPress={() => setOpen('long')} />
        <VQButton type="outline" title="Feedback" onPress={() => setOpen('feedback')} />
      </View>
      <ModalCard visible={open === 'card'} onClose={close} hasCross label="Card">
        {text}
        {done}
      </ModalCard>
      <ModalCard full visible={open === 'page'} onClose={close} hasCross label="Page">
        <View style={{ margin: 'auto', padding: space.xl }}>
          {text}
          {done}
        </View>
      </ModalCard>
      <Sheet visible={open === 'sheet'} onClose={close} title={t('General.MyAccountMsg')}>
        {text}
        {done}
      </Sheet>
      <Sheet
        visible={open === 'long'}
        onClose={close}
        title={t('General.MyAccountMsg')}
        footer={done}
      >
        {Array.from({ length: 12 }, (_, index) => (
          <View key={index}>{text}</View>
        ))}
      </Sheet>
      <ShakeToShare isModalVisible={open === 'feedback'} toggleModal={close} />
    </State>
  )
}
