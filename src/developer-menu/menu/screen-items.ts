/*
 * Defines the menu rows whose press does nothing but navigate. They are plain constants outside
 * any component, so they use the shared `navigate` and `navigationRef` instead of navigation
 * hooks, and they ignore the store they are handed. The route names must match registered screens,
 * and the titles must differ, since the menu uses them as keys.
 */
import { navigate, navigationRef } from '~/packages/navigation'
import type { DeveloperMenuItem } from './developer-menu-item'

// Rows that open a screen

export const editUserToken: DeveloperMenuItem = {
  title: '📝 Edit user token',
  onPress: () => navigate('DeveloperMenuEditUserToken'),
}

export const forceSwitchLanguage: DeveloperMenuItem = {
  title: '💬 Force switch language',
  onPress: () => navigate('DeveloperMenuSwitchLanguage'),
}

/** Whether somebody is signed in, the menu was told when it was opened. */
export const generateTestUsers: DeveloperMenuItem = {
  title: '🙋 Generate test users',
  testID: 'DeveloperMenuGenerateTestUsers',
  // The parameters are read at the press, while the menu is still the current route; after
  // `navigate` they would be those of the new screen. The cast is not checked at run time. If the
  // menu was opened without parameters, `isLoggedIn` is passed on as `undefined`.
  onPress: () => {
    const params = navigationRef.getCurrentRoute()?.params as ReactNavigation.RootParamList['DeveloperMenu']
    navigate('DeveloperMenuGenerateTestUsers', { isLoggedIn: params?.isLoggedIn })
  },
}

export const generateAnimals: DeveloperMenuItem = {
  title: '🐢 Generate animals',
  onPress: () => navigate('DeveloperMenuGenerateAnimals'),
}

export const checkEnvConfig: DeveloperMenuItem = {
  title: '⚙️ Check environment configuration',
  testID: 'CheckEnvConfig',
  onPress: () => navigate('DeveloperMenuCheckEnvConfig'),
}

export const checkFeatureConfig: DeveloperMenuItem = {
  title: '⚙️ Check feature configuration',
  testID: 'CheckFeatureConfig',
  onPress: () => navigate('DeveloperMenuCheckFeatureConfig'),
}

export const checkRemoteConfig: DeveloperMenuItem = {
  title: '⚙️ Check firebase remote configuration',
  onPress: () => navigate('DeveloperMenuCheckRemoteConfig'),
}

export const addBrazeContentCards: DeveloperMenuItem = {
  title: '🎴 Braze Content Cards',
  testID: 'DeveloperMenuAddBrazeContentCards',
  onPress: () => navigate('DeveloperMenuAddBrazeContentCards'),
}

/**
 * Goes straight to the screen; the stored flag that says it was already shown is not looked at
 * here, so it need not be reset first.
 */
export const checkEnableBiometricsScreen: DeveloperMenuItem = {
  title: '🔓 Check Enable Biometrics Screen',
  testID: 'CheckEnableBiometricsScreen',
  onPress: () => navigate('EnableBiometricsScreen'),
}

export const checkCharts: DeveloperMenuItem = {
  title: '📈 Check Charts',
  testID: 'DeveloperMenuCharts',
  onPress: () => navigate('DeveloperMenuCharts'),
}

export const checkDesignTokens: DeveloperMenuItem = {
  title: '🎨 Check Design Tokens',
  testID: 'DeveloperMenuCheckDesignTokens',
  onPress: () => navigate('DeveloperMenuCheckDesignTokens'),
}

export const checkDesignIcons: DeveloperMenuItem = {
  title: '🖼️ Check Design Icons',
  testID: 'DeveloperMenuCheckDesignIcons',
  onPress: () => navigate('DeveloperMenuCheckDesignIcons'),
}
