import { Component, type ReactNode } from 'react'
import { View } from 'react-native'
import { t, useLanguage } from '../i18n'
import { AppColors } from '../shared/colors'
import { AppText } from '../shared/components/AppText'
import { VQButton } from '../shared/components/VQButton'
import { space } from '../shared/theme'

type Props = { navigation?: { canGoBack(): boolean; goBack(): void }; children: ReactNode }

/** Catches what fails in a screen. */
class Guard extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  retry = () => this.setState({ hasFailed: false })

  render() {
    const { navigation, children } = this.props
    if (!this.state.hasFailed) return children
    return (
      <View style={page}>
        <AppText header bold textAlign="center" color={AppColors.lightBlue} role="heading">
          {t('General.PageNotOpened')}
        </AppText>
        <AppText caption textAlign="center" color={AppColors.textColor} mt={space.s} mb={space.xxl}>
          {t('General.CheckConnection')}
        </AppText>
        <VQButton type="solid" title={t('General.Retry')} onPress={this.retry} />
        {navigation?.canGoBack() && (
          <VQButton type="clear" title={t('General.Back')} onPress={() => navigation.goBack()} />
        )}
      </View>
    )
  }
}

/** Stands around every screen. In another language the screen begins anew, and so asks the server anew. */
export const ScreenLayout = (props: Props) => <Guard key={useLanguage()} {...props} />

/** As navigators take it. */
export const screenLayout = (props: Props) => <ScreenLayout {...props} />

const page = { flex: 1, justifyContent: 'center', padding: space.xl } as const
