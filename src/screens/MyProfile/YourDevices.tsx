import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import dayjs from 'dayjs'
import { useContext, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { device as thisPhone } from '../../platform/device'
import { dataOf, done } from '../../services/core/answer'
import { getSecureLastOTP } from '../../services/core/deviceStorage'
import { SendSMS } from '../../services/loginServices'
import { DeleteDevice, GetDevicesByWalletId, type UserDevice } from '../../services/userDevices'
import { useSession } from '../../session/useSession'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Sheet } from '../../shared/components/popups/Sheet'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { formatEnglishDay } from '../../utils/dates'

/** Lists the phones that are registered for the wallet. */
export default function YourDevices() {
  const devices = useAnswer(GetDevicesByWalletId, holderNow().walletId ?? '', { onFocus: true })
  const [ownId, setOwnId] = useState('')
  useEffect(() => void thisPhone.id().then(setOwnId), [])
  const { confirm } = useContext(MessageContext)
  const [chosen, setChosen] = useState<UserDevice>()
  const remove = useRemoval(ownId)

  const choose = (row: UserDevice) =>
    row.deviceID === ownId
      ? confirm({
          icon: 'reject',
          title: t('profile.RemoveDevice'),
          text: `${t('profile.RemoveDeviceAttentionMessage')}\n${t('profile.RemoveDeviceLogout')}`,
          button: t('profile.Remove'),
          onPress: () => void remove(row),
        })
      : setChosen(row)
  const close = () => setChosen(undefined)

  return (
    <BaseScreen>
      <TobNavBar title={t('profile.YourDevices')} />
      <AnswerList
        answer={devices}
        header={
          <View style={styles.heading}>
            <Heading>{t('profile.WhereYoureSignedIn')}</Heading>
          </View>
        }
        keyOf={(row) => row.requestId}
        renderRow={(row) => (
          <DeviceBox
            device={row}
            isCurrent={row.deviceID === ownId}
            onMoreOptionsClick={() => choose(row)}
          />
        )}
        empty={{ icon: Smartphone, title: t('profile.YourDevices') }}
      />
      <Sheet visible={!!chosen} onClose={close} title={chosen?.deviceName}>
        <View style={styles.options}>
          <VQButton
            type="solid"
            title={t('profile.Remove')}
            onPress={() => {
              close()
              if (chosen) void remove(chosen)
            }}
          />
          <VQButton
            type="clear"
            title={t('profile.Cancel')}
            titleStyle={{ color: AppColors.errorRed }}
            onPress={close}
          />
        </View>
      </Sheet>
    </BaseScreen>
  )
}

/** Removes a phone. If the response is lost, the reloaded list tells whether it was removed. */
async function removeDevice(walletId: string, requestId: string) {
  const code = (await getSecureLastOTP().catch(() => null)) ?? ''
  const answer = await DeleteDevice(requestId, code)
  if (answer.outcome !== 'unknown') return answer
  const left = dataOf(await GetDevicesByWalletId(walletId))
  return left && !left.some((row) => row.requestId === requestId) ? done(undefined) : answer
}

/** Removes a phone from the wallet and informs the holder by SMS. Signs out if it is this phone. */
function useRemoval(ownId: string) {
  const { run } = useStep()
  const { logOut } = useSession()
  return ({ requestId, deviceName, deviceID }: UserDevice) =>
    run(async ({ ask, tell }) => {
      const walletId = holderNow().walletId ?? ''
      await ask(removeDevice(walletId, requestId), {
        // This error means that this phone's own code is not valid any more, so it must sign in again.
        onRefused: ({ message }) =>
          message === 'Error In Verification Code'
            ? void logOut(t('Errors.InvalidVozaTokenValue'))
            : tell({ icon: 'error', title: t('profile.RemoveDevice'), text: message }),
      })
      void SendSMS(walletId, 'RemoveMultiDeviceMssg', { deviceName })
      if (deviceID === ownId) await logOut()
    })
}

type BoxProps = { device: UserDevice; isCurrent: boolean; onMoreOptionsClick: () => void }

function day(date: string) {
  const read = dayjs(date || null)
  return read.isValid() ? formatEnglishDay(read) : ''
}

const DeviceBox = ({ device, isCurrent, onMoreOptionsClick }: BoxProps) => (
  <Panel style={styles.box}>
    <View style={styles.texts}>
      <AppText bold size="label">
        {device.deviceName}
      </AppText>
      <AppText size="note" color={AppColors.textColor}>
        {t('profile.ActivatedDate') + day(device.deviceActivationDate)}
      </AppText>
      <AppText size="note" color={AppColors.textColor}>
        {t('profile.LastAccessDate') + day(device.deviceLastLoginDate)}
      </AppText>
      {isCurrent && (
        <View style={styles.tag}>
          <AppText bold size="small" color={AppColors.green}>
            {t('profile.CurrentDevice')}
          </AppText>
        </View>
      )}
    </View>
    <IconButton
      of={Ellipsis}
      label={`${t('profile.RemoveDevice')}: ${device.deviceName}`}
      onPress={onMoreOptionsClick}
    />
  </Panel>
)

const styles = StyleSheet.create({
  heading: { padding: space.xl, paddingBottom: space.s },
  options: { alignItems: 'center', gap: space.s },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.xl,
    marginTop: space.m,
  },
  texts: { flex: 1, gap: 2 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: space.xs,
    paddingHorizontal: space.s,
    borderRadius: 8,
    backgroundColor: AppColors.lightGreen,
  },
})
