export const DeveloperMenuAddBrazeContentCards = () => null
