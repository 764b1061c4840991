export const DeveloperMenuCheckFeatureConfig = () => null
