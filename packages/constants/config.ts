import edition from '~/editions/running'
import { serviceOrigin } from '~/packages/platform/service-origin'

type BuildKey = keyof typeof edition | 'ENV' | 'E2E'

/** What the service answers stands behind these keys; in the browser the local service takes its place. */
const served = ['BASE_URL', 'IDS_BASE_URL', 'UNIFIED_WEB_VIEW_URL', 'LOKALIZATION_OTA_URL', 'WEBAPP_BASE_URL'] as const

const values: Partial<Record<BuildKey, string>> = {
  ...edition,
  ...Object.fromEntries(served.map(key => [key, serviceOrigin(edition[key])])),
  ENV: process.env.EXPO_PUBLIC_ENV as string | undefined,
  E2E: process.env.EXPO_PUBLIC_E2E as string | undefined,
}

/** The build's configuration. A key that the build doesn't set is an empty text. */
export const Config = new Proxy(values, { get: (keys, key: BuildKey) => keys[key] ?? '' }) as Readonly<
  Record<BuildKey, string>
>
