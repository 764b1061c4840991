export const BottomSheetOverrideEnvironmentValueScreen = () => null
