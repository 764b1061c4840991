import { goBack, resetToHome, type GoBackTarget } from '../root-navigation'
import { useBackKey } from './use-back-key'

export const useHeaderBackButton = (goBackScreen?: GoBackTarget, resetToHomeOnBack?: boolean) => ({
  handleGoBack: () => (resetToHomeOnBack ? resetToHome() : goBack(goBackScreen)),
})

/** Gives Android's own back button the same effect as the arrow in the header. */
export const useHeaderBackButtonOnAndroid = (resetToHomeOnBack?: boolean) =>
  useBackKey(useHeaderBackButton(undefined, resetToHomeOnBack).handleGoBack)
