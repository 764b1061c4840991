export const DeveloperMenuGenerateAnimals = () => null
