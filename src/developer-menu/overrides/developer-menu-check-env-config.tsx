export const DeveloperMenuCheckEnvConfig = () => null
