export const DeveloperMenuCheckRemoteConfig = () => null
