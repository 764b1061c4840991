import edition from '~/editions/running'
import { device } from '~/packages/platform/device'
import { serviceOrigin } from '~/packages/platform/service-origin'
import { isSandbox } from './chosen-environment'

type BuildKey = keyof typeof edition | 'APPSTORE_BUILD_NUMBER' | 'PLAYSTORE_VERSION_CODE' | 'ENV' | 'E2E'

/** The sandbox has addresses of its own behind these keys, and never one of the other environment. */
const switched = ['BASE_URL', 'BASE_URL_USA', 'IDS_BASE_URL', 'IDS_BASE_URL_USA', 'UNIFIED_WEB_VIEW_URL'] as const
const shared = ['LOKALIZATION_OTA_URL', 'WEBAPP_BASE_URL'] as const

/** What the service answers stands behind these keys; in the browser the local service takes its place. */
const served = [
  ...switched.map(key => [key, edition[isSandbox() ? (`${key}_SANDBOX` as const) : key]] as const),
  ...shared.map(key => [key, edition[key]] as const),
]

const values: Partial<Record<BuildKey, string>> = {
  ...edition,
  ...Object.fromEntries(served.map(([key, address = '']) => [key, serviceOrigin(address)])),
  APPSTORE_BUILD_NUMBER: device.buildNumber,
  PLAYSTORE_VERSION_CODE: device.buildNumber,
  ENV: process.env.EXPO_PUBLIC_ENV as string | undefined,
  E2E: process.env.EXPO_PUBLIC_E2E as string | undefined,
}

/** The build's configuration. A key that the build doesn't set is an empty text. */
export const Config = new Proxy(values, { get: (keys, key: BuildKey) => keys[key] ?? '' }) as Readonly<
  Record<BuildKey, string>
>
