import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { ShakeToShare } from '../../shared/components/popups/ShakeToShare'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { AddCardPopup, PrepaidCardPopup } from '../../screens/CardsFlow/AddCardPopup'
import { State } from '../State'

// The kit's page has no navigator.
const nowhere = { navigate() {} } as never

export function PopUps() {
  const [open, setOpen] = useState<
    'card' | 'page' | 'sheet' | 'long' | 'feedback' | 'link' | 'prepaid'
  >()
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
        <VQButton type="outline" title="AddCardPopup" onPress={() => setOpen('link')} />
        <VQButton type="outline" title="PrepaidCardPopup" onPress={() => setOpen('prepaid')} />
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
      <ShakeToShare visible={open === 'feedback'} onClose={close} />
      <AddCardPopup
        visible={open === 'link'}
        onClose={close}
        navigation={nowhere}
        headerTitle={t('cards.AddCard')}
      />
      <PrepaidCardPopup visible={open === 'prepaid'} onClose={close} navigation={nowhere} />
    </State>
  )
}
