import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { device } from '../../../platform/device'
import type { PhoneContact } from '../../../store/flowForms'
import { getMobileNumber } from '../../../utils/mobileNumbers'
import { contains } from '../../../utils/search'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { destructureContacts, toContactList } from '../../contacts'
import { AnnouncedText } from '../content/Announced'
import { AppText } from '../content/AppText'
import { CheckMark } from '../choices/CheckMark'
import { ModalCard } from '../popups/ModalCard'
import { NothingFound } from '../lists/NothingFound'
import { Notice } from '../pages/Notice'
import { RowList } from '../lists/RowList'
import { SearchField } from '../fields/SearchField'
import { TobNavBar } from '../pages/TobNavBar'
import { Touchable } from '../buttons/Touchable'
import { UserCard } from './UserCard'
import { VQButton } from '../buttons/VQButton'

type Props = {
  navigation: { canGoBack(): boolean; goBack(): void }
  /** Called on each tap on a contact. The parent adds or removes the contact, or closes the list. */
  onSubmit: (contact: PhoneContact) => void
  selectSingleContact?: boolean
  /** The selected contacts, identified by their numbers. */
  selectedContacts?: PhoneContact[]
  isShowNavbar?: boolean
  headerText?: string
}

/** A searchable list of the phone's contacts, to pick one or several. */
export function ContactPicker({
  navigation,
  onSubmit,
  selectSingleContact,
  selectedContacts = [],
  isShowNavbar = true,
  headerText,
}: Props) {
  const [contacts, setContacts] = useState<PhoneContact[]>()
  const [isRefused, setRefused] = useState(false)
  // Undefined until the first search: search results start with more rows than the full list.
  const [search, setSearch] = useState<string>()
  useEffect(() => {
    destructureContacts()
      .then((entries) => setContacts(toContactList(entries)))
      .catch(() => setRefused(true))
  }, [])
  const found = useMemo(() => {
    // Browsers have no contacts: a typed number can be chosen instead.
    const typed = contacts?.length === 0 && getMobileNumber(search)
    if (typed) return [{ name: '', number: typed }]
    return (contacts ?? []).filter(({ name, number }) => contains([name, number], search ?? ''))
  }, [contacts, search])
  const chosen = new Set(selectedContacts.map(({ number }) => number))

  return (
    <View style={styles.picker}>
      {isShowNavbar && <TobNavBar title={t('General.SelectContact')} />}
      <View style={styles.head}>
        <SearchField searchText={search ?? ''} setSearchText={setSearch} />
        {!!headerText && (
          <AppText bold={false} size="title" color="#1E1E20" role="heading" mt={24}>
            {headerText}
          </AppText>
        )}
        {!selectSingleContact && (
          <AnnouncedText size="small" color={ink.soft} mt={12}>
            {t('General.ChosenContacts', { count: selectedContacts.length })}
          </AnnouncedText>
        )}
      </View>
      <View style={styles.divider} />
      {!!contacts?.length && !found.length && <NothingFound searchText={search ?? ''} />}
      {contacts?.length === 0 && !found.length && (
        <Notice
          fills
          heading={t('General.NoContacts')}
          text={t(
            device.os === 'ios'
              ? 'General.Permissions.Contacts.selectedIos'
              : 'General.TypeMobileNumber',
          )}
        />
      )}
      <RowList
        rows={found}
        search={search}
        first={search === undefined ? 10 : 30}
        more={10}
        wait={200}
        style={styles.list}
        contentStyle={styles.rows}
        renderRow={(contact) => {
          const { name, number, image } = contact
          const isChosen = chosen.has(number)
          return (
            <Touchable
              role={selectSingleContact ? 'button' : 'checkbox'}
              aria-checked={selectSingleContact ? undefined : isChosen}
              label={`${name} ${number}`.trim()}
              onPress={() => onSubmit(contact)}
              style={styles.row}
            >
              <UserCard name={name} phoneNumber={number} imageUri={image} />
              {!selectSingleContact && <CheckMark isTicked={isChosen} />}
            </Touchable>
          )
        }}
      />
      <ModalCard visible={isRefused} label={t('General.Permissions.Contacts.alertTitle')}>
        <Notice
          heading={t('General.Permissions.Contacts.alertTitle')}
          text={t(`General.Permissions.Contacts.message${device.os === 'ios' ? 'Ios' : 'Android'}`)}
          isCard
        >
          <VQButton
            type="solid"
            title={t('General.Permissions.Contacts.dismissButton')}
            onPress={() => {
              setRefused(false)
              if (navigation.canGoBack()) navigation.goBack()
            }}
          />
        </Notice>
      </ModalCard>
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { flex: 1, backgroundColor: AppColors.white },
  head: { marginHorizontal: 22, marginTop: 10 },
  divider: { height: 1, marginTop: 15, marginBottom: 5, backgroundColor: '#EDEEF2' },
  list: { flex: 1 },
  rows: { paddingHorizontal: 22, paddingBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 13 },
})
