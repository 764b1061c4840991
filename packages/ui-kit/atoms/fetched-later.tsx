import { lazy, Suspense, useState, type ComponentProps, type ComponentType, type ReactNode } from 'react'
import { LoadingSpinner } from './loading-spinner/loading-spinner'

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
        return { default: await fetch() }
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
