export const DeveloperMenuEditUserToken = () => null
