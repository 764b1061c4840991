import { lazy, Suspense, useState, type ComponentProps, type ComponentType, type ReactNode } from 'react'
import { LoadingSpinner } from './loading-spinner/loading-spinner'

/** A browser may lose the network for a moment. A phone has all code with it. */
const RETRIES_AFTER_MS = [500, 1500, 3000]

const fetchPatiently = async <Code,>(fetch: () => Promise<Code>) => {
  for (const pause of RETRIES_AFTER_MS) {
    try {
      return await fetch()
    } catch {
      await new Promise(resolve => setTimeout(resolve, pause))
    }
  }
  return fetch()
}

/**
 * A component whose code is fetched when it is first drawn, so that the first screen need not carry its libraries. A
 * failed fetch is tried again when the component is drawn anew.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- any component, which keeps the properties that it names
export const fetchedLater = <Component extends ComponentType<any>>(
  fetch: () => Promise<Component>,
  meanwhile: ReactNode | ((props: ComponentProps<Component>) => ReactNode) = (
    <LoadingSpinner fullScreen withFadeAnimation />
  ),
): Component => {
  let hasFailed = false
  const start = () => {
    hasFailed = false
    return lazy(async () => {
      try {
        return { default: await fetchPatiently(fetch) }
      } catch (error) {
        hasFailed = true
        throw error
      }
    })
  }
  let Fetching = start()

  const FetchedLater = (props: ComponentProps<Component>) => {
    const [Fetched] = useState(() => (hasFailed ? (Fetching = start()) : Fetching))
    return (
      <Suspense fallback={typeof meanwhile === 'function' ? meanwhile(props) : meanwhile}>
        <Fetched {...props} />
      </Suspense>
    )
  }
  return FetchedLater as Component
}
