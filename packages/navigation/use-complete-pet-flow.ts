type StartScreen = 'OnboardingFlow'

let startScreen: StartScreen | undefined

/** Where the owner came from to add a pet. Home forgets it. */
export const useCompletePetFlow = () => ({
  startScreen,
  setStartScreen: (value: StartScreen) => (startScreen = value),
  resetStartScreen: () => {
    startScreen = undefined
  },
})
