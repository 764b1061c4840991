export const DeveloperMenuCheckDesignTokens = () => null
