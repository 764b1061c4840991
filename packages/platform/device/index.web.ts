import { buildManifest } from '../build-manifest'
import type { Device } from './types'

// A browser knows no build numbers.
export const device: Device = { appId: buildManifest.extra.appId, version: buildManifest.version, buildNumber: '1' }
