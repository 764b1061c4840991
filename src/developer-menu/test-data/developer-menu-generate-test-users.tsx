export const DeveloperMenuGenerateTestUsers = () => null
