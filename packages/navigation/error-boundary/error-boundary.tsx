import type { ComponentType, ReactNode } from 'react'
import { ErrorBoundary as ReportingBoundary } from '~/packages/monitoring'
import { FallbackComponent } from './fallback-component'

/** Keeps a part that fails while it is drawn from taking the rest of the application down. */
export const ErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ReportingBoundary fallback={({ resetError }) => <FallbackComponent resetError={resetError} />}>
    {children}
  </ReportingBoundary>
)

export const withErrorBoundary = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithBoundary(props: Props) {
    return (
      <ErrorBoundary>
        <Screen {...props} />
      </ErrorBoundary>
    )
  }
