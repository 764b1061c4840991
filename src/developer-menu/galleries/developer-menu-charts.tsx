export const DeveloperMenuCharts = () => null
