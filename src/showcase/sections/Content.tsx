import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import LinkIcon from 'lucide/dist/esm/icons/link.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import { View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { ItemContainers } from '../../shared/components/lists/ItemContainers'
import { t } from '../../i18n'
import { Amount } from '../../shared/components/content/Amount'
import { Icon } from '../../shared/components/content/Icon'
import { AppText } from '../../shared/components/content/AppText'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Notice } from '../../shared/components/pages/Notice'
import { Panel } from '../../shared/components/content/Panel'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { RowEnd } from '../../shared/components/lists/RowEnd'
import { UserCard } from '../../shared/components/people/UserCard'
import { UserCardHorizontal } from '../../shared/components/people/UserCardHorizontal'
import { State } from '../State'

const ADDRESS = 'https://www.example.com/offers/winter/termsandconditionsofparticipation'

export const Content = () => (
  <>
    <State name="Notice">
      <Panel>
        <Notice
          art={<IconArt of={CreditCard} />}
          heading={t('General.NetworkIssueHeader')}
          text={t('General.NetworkIssueBody')}
        >
          <VQButton type="solid" title={t('General.Retry')} />
        </Notice>
      </Panel>
    </State>
    <State name="UserCard, UserCardHorizontal">
      <UserCard name="Leila Haddad" phoneNumber="0790000001" />
      <UserCardHorizontal name="Leila Haddad" phoneNumber="0790000001" />
    </State>
    <State name="Panel: urgent">
      <Panel isUrgent>
        <AppText>{t('General.NetworkIssueBody')}</AppText>
      </Panel>
    </State>
    <State name="Panel with ListItem: opens something, shows a value">
      <Panel>
        <ListItem
          icon={CreditCard}
          title={t('TapToPay.TermsandConditions')}
          description={t('General.MyAccountMsg')}
          onPress={() => {}}
        />
        <ListItem
          icon={Smartphone}
          title="+962 79 012 3456"
          right={<Amount fils={3250} size="body" />}
        />
        <ListItem
          icon={LinkIcon}
          title="0790000002"
          right={<RowEnd value="3.250 JOD" text={t('General.Success')} />}
          onPress={() => {}}
        />
      </Panel>
    </State>
    <State name="ValueRow and ListItem with a text that has no blanks">
      <Panel>
        <ValueRow
          label={t('CorporateFlow.Amount')}
          value={
            <View style={{ flexDirection: 'row' }}>
              <AppText style={{ flexShrink: 1 }}>{ADDRESS}</AppText>
              <CopyButton text={ADDRESS} />
            </View>
          }
        />
        <ListItem
          icon={LinkIcon}
          title={ADDRESS}
          right={<RowEnd value="-1,250.750 JOD" text={t('General.Success')} />}
        />
      </Panel>
    </State>
    <State name="ItemContainers: passed, current, ahead">
      {([2, 1, 0] as const).map((filled, index) => (
        <ItemContainers
          key={filled}
          icon={<Icon of={CreditCard} size={20} />}
          title={t('TapToPay.TermsandConditions')}
          description={t('General.MyAccountMsg')}
          order={index + 1}
          filled={filled}
        />
      ))}
    </State>
  </>
)
