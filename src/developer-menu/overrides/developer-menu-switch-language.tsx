export const DeveloperMenuSwitchLanguage = () => null
