import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CircleProgress } from '../../shared/components/camera/CircleProgress'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { CameraOptions } from '../../shared/components/popups/CameraOptions'
import { DashedCircle } from '../../shared/components/camera/DashedCircle'
import { MaskView } from '../../shared/components/camera/MaskView'
import { PermissionPopup } from '../../shared/components/popups/PermissionPopup'
import { PermissionPlaceHolder } from '../../shared/components/pages/PermissionPlaceHolder'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { permissionType } from '../../shared/permissions'
import { State } from '../State'

const circle = {
  width: 220,
  height: 220,
  borderRadius: 110,
  marginTop: 10,
  alignSelf: 'center',
} as const

export function CameraParts() {
  const [isOpen, setOpen] = useState(false)
  const [file, setFile] = useState('')
  const [fill, setFill] = useState(10)
  const [isAsking, setAsking] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <State name="CameraOptions">
        <VQButton type="outline" title="DataWithDocument" onPress={() => setOpen(true)} />
        <AppText mt={10}>{file}</AppText>
        <CameraOptions
          visible={isOpen}
          onClose={close}
          type="DataWithDocument"
          onButtonPress={({ name, type }) => setFile(`${name}, ${type}`)}
        />
      </State>
      <State name="MaskView, DashedCircle: a tap on the button lights more">
        <View style={{ width: 240, alignSelf: 'center', marginBottom: 20 }}>
          <MaskView mask={<View style={circle} />} style={{ height: 240 }}>
            <View style={{ height: 240, backgroundColor: AppColors.secondaryBlack }} />
          </MaskView>
          <View style={StyleSheet.absoluteFill}>
            <DashedCircle width={240} numberOfCircles={50} fill={fill} />
          </View>
        </View>
        <VQButton type="outline" title={String(fill)} onPress={() => setFill((fill + 20) % 60)} />
      </State>
      <State name="CircleProgress">
        <View style={{ backgroundColor: ink.strong, alignItems: 'center' }}>
          <CircleProgress onDone={() => {}} />
        </View>
      </State>
      <State name="PermissionPlaceHolder">
        <PermissionPlaceHolder
          permissionTypeValue={permissionType.CAMERA}
          onRefresh={() => {}}
          onDismiss={() => {}}
        />
      </State>
      <State name="PermissionPopup">
        <VQButton type="outline" title="CONTACTS" onPress={() => setAsking(true)} />
        <PermissionPopup
          visible={isAsking}
          permissionTypeValue={permissionType.CONTACTS}
          onRefresh={(isGranted) => isGranted && setAsking(false)}
          onDismiss={() => setAsking(false)}
        />
      </State>
    </>
  )
}
