export { TestEnvironmentDialog } from './test-environment-dialog'
export { TestEnvironmentOverlay } from './test-environment-overlay'
export { useTestEnvironment } from './use-test-environment'
