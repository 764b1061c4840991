import { lazy, Suspense, useState, type ComponentType, type ReactNode } from 'react'
import { LoadingSpinner } from './loading-spinner/loading-spinner'

/**
 * A component whose code is fetched when it is first drawn, so that the first screen need not carry its libraries. A
 * failed fetch is tried again when the component is drawn anew.
 */
export const fetchedLater = <Props extends object>(
  fetch: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = <LoadingSpinner fullScreen withFadeAnimation />,
) => {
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

  return function FetchedLater(props: Props) {
    const [Component] = useState(() => (hasFailed ? (Fetching = start()) : Fetching) as ComponentType<Props>)
    return (
      <Suspense fallback={meanwhile}>
        <Component {...props} />
      </Suspense>
    )
  }
}
