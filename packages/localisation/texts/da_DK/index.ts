export * as features from './features'
export * from './shared'
