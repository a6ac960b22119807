import UserRoundX from 'lucide/dist/esm/icons/user-round-x.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { getBlockList } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { Avatar } from '../../shared/components/content/Avatar'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Heading } from '../../shared/components/content/Heading'
import { ListItem } from '../../shared/components/lists/ListItem'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { getMobileNumber } from '../../utils/mobileNumbers'
import type { RequestStackRoutes } from './routes'
import { useContactNames } from './useContactNames'

/** The people whom the holder has blocked from requesting money. */
export function BlockList({ navigation }: ScreenProps<'BlockList', RequestStackRoutes>) {
  const answer = useAnswer(getBlockList)
  const { contactOf, nameOf } = useContactNames()
  return (
    <BaseScreen>
      <TobNavBar title={t('RequestMoney.BlockList')} />
      <AnswerList
        answer={answer}
        isRefusalEmpty
        keyOf={({ ID }) => ID}
        rowHeight={60}
        header={
          <View style={styles.words}>
            <Heading isPage>{t('RequestMoney.BlockedPeople')}</Heading>
            <AppText size="label" color={ink.soft} mt={space.s}>
              {t('RequestMoney.BlockedPeopleReason')}
            </AppText>
          </View>
        }
        empty={{ icon: UserRoundX, title: t('RequestMoney.NobodyBlocked') }}
        renderRow={(selectedData) => {
          const number = getMobileNumber(selectedData.RECEIVER_WALLET_ID)
          const name = nameOf(number)
          const image = contactOf(number)?.image
          return (
            <ListItem
              left={<Avatar name={name ?? ''} imageUri={image} />}
              title={name ?? number}
              description={name && number}
              right={
                <AppText bold size="note" color={AppColors.appBlue}>
                  {t('RequestMoney.UNBLOCK')}
                </AppText>
              }
              onPress={() => navigation.navigate('UnblockUser', { selectedData, name, image })}
              style={styles.row}
            />
          )
        }}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  words: { padding: space.xl },
  row: { marginHorizontal: space.xl },
})
