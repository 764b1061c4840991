import type { StoreEnhancer } from '@reduxjs/toolkit'
import type { ComponentType, ReactElement, ReactNode } from 'react'

export interface Breadcrumb {
  category?: string
  message?: string
  data?: Record<string, unknown>
}

export interface ErrorReport {
  message?: string
  level?: string
  extra?: Record<string, unknown>
  exception?: { values?: { value?: string }[] }
  user?: { id?: string | number; email?: string }
  breadcrumbs?: Breadcrumb[]
}

export interface ErrorReportingSettings {
  /** Without it nothing leaves the device. */
  dsn: string
  environment: string
  /** Sees each report before it is sent; null drops it. */
  beforeSend: <Report extends ErrorReport>(report: Report) => Report | null
  /** Sees each step that later reports will tell of. A crash sends them without `beforeSend`. */
  beforeBreadcrumb: <Crumb extends Breadcrumb>(breadcrumb: Crumb) => Crumb
}

export interface ErrorBoundaryProps {
  children?: ReactNode
  fallback: (failure: { error: unknown; resetError: () => void }) => ReactElement
}

/** No operation ever fails towards its caller. */
export interface ErrorReporting {
  start(settings: ErrorReportingSettings): void
  captureException(error: unknown, context?: { extra?: Record<string, unknown> }): void
  captureMessage(message: string, context?: { level?: 'error'; extra?: Record<string, unknown> }): void
  setUser(user: { id: string; email?: string } | null): void
  addBreadcrumb(breadcrumb: { category: string; message: string; level: 'info' | 'warning' | 'error' }): void
  /** Puts the root component under watch. */
  wrap<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>
  /** Called once, when the navigation container is ready. */
  registerNavigationContainer(container: unknown): void
  /** Adds the trail of actions to later reports: their types alone, never what they carry nor the state. */
  createStoreEnhancer(): StoreEnhancer
  /** Reports what fails while it draws, and shows `fallback` in its place. */
  ErrorBoundary: ComponentType<ErrorBoundaryProps>
}
