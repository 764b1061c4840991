import { lazy, Suspense } from 'react'
import { isDevelopment } from '~/packages/constants'

const nothing = { ToastList: () => null }

const ToastList = lazy(async () => {
  const { ToastList } = await import('./toast-list').catch(() => nothing)
  return { default: ToastList }
})

/** Shows developers what the application tracks. Other builds never fetch the code. */
export const ToastAlertsOverlay = () =>
  isDevelopment() && (
    <Suspense>
      <ToastList />
    </Suspense>
  )
