import Motorbike from 'lucide/dist/esm/icons/motorbike.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import Sprout from 'lucide/dist/esm/icons/sprout.mjs'
import Star from 'lucide/dist/esm/icons/star.mjs'
import Wifi from 'lucide/dist/esm/icons/wifi.mjs'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { GetConfigurationCardsV2 } from '../../services/Configuration'
import { AppColors } from '../../shared/colors'
import { loadBillers } from '../../shared/billers'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { ListItem } from '../../shared/components/lists/ListItem'
import { PressAbleSearchField } from '../../shared/components/fields/PressAbleSearchField'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useAppDispatch } from '../../store/store'
import type { BillStackRoutes } from './routes'
import { useResetAddBill } from './useResetAddBill'

/** The menu of all kinds of bills. */
export function BillsMenu({ navigation }: ScreenProps<'Menu', BillStackRoutes>) {
  const dispatch = useAppDispatch()
  useResetAddBill(navigation)
  useEffect(() => void loadBillers(dispatch), [dispatch])
  const { data: switches } = useAnswer(GetConfigurationCardsV2)
  const hasEngineers = switches?.find(
    ({ typeOfConfiguration }) => typeOfConfiguration === 'Aggriculture',
  )?.valueOfConfiguration

  return (
    <View style={styles.page}>
      <TobNavBar
        title={t('Bills.MyBills')}
        icon={<Icon of={Star} size={22} color={AppColors.outlineBlue} />}
        iconLabel={t('Bills.FavoriteBills')}
        onRightPress={() => navigation.navigate('Favorite')}
      />
      <FormScreen isPart>
        <PressAbleSearchField onPress={() => navigation.navigate('BillersSearch')} />
        <View style={styles.tiles}>
          <ListItem
            icon={ReceiptText}
            title={t('Bills.efawateercom')}
            description={t('Bills.Efawateercom')}
            onPress={() => navigation.navigate('BillersCategories')}
          />
          <ListItem
            icon={Smartphone}
            title={t('Bills.voza')}
            description={t('Bills.vozaBills')}
            onPress={() => navigation.navigate('VozaBills', { vozaBills: true })}
          />
          <ListItem
            icon={Wifi}
            title={t('Bills.Mada')}
            description={t('Bills.MadaBills')}
            onPress={() => navigation.navigate('VozaBills', { madaBills: true })}
          />
          <ListItem
            icon={Motorbike}
            title={t('Bills.Talabat')}
            description={t('Bills.TalabatBills')}
            onPress={() => navigation.navigate('TalabatBills')}
          />
          {hasEngineers && (
            <ListItem
              icon={Sprout}
              title={t('Bills.AgriculturalEngineersassociation')}
              description={t('Bills.AgriculturalEngineersassociationBills')}
              onPress={() => navigation.navigate('AgEngAssociationBills')}
            />
          )}
        </View>
      </FormScreen>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  tiles: { marginTop: space.l, gap: space.s },
})
