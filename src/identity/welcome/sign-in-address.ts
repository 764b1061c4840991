import { Config } from '~/packages/constants'
import { featureConfigurations } from '~/packages/theme'

interface Visitor {
  locale: string
  countryId?: number
}

/** The hosted page where owners sign in. Editions for one market open it as it is. */
export const signInAddress = ({ locale, countryId }: Visitor, isSignUp: boolean) => {
  const page = `${Config.UNIFIED_WEB_VIEW_URL}/${locale}/?source=app.${Config.APP_SHORT_NAME}&market=${countryId}`
  if (featureConfigurations.welcomeScreen.actionButtons === 'signin-signup')
    return `${page}&partner=${Config.PARTNER_NAME}&signup=${isSignUp}`
  return featureConfigurations.countrySelectEnabled ? page : Config.UNIFIED_WEB_VIEW_URL
}
