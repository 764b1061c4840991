export const DeveloperMenuCheckDesignIcons = () => null
