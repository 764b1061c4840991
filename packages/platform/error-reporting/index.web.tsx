/*
 * Passes errors and messages in the browser to `logReport`. `start` and `setUser` store what they
 * are given in this module, and each report reads both anew, so a change counts from the next
 * report on. What fails while drawing takes the same way, through `ErrorBoundary`.
 */
import { Component } from 'react'
import { logReport } from './log-report'
import type { ErrorBoundaryProps, ErrorReport, ErrorReporting, ErrorReportingSettings } from './types'

export type { Breadcrumb, ErrorReport } from './types'

/**
 * Empty until `start`, so an earlier report meets no `beforeSend`.
 */
let settings: Partial<ErrorReportingSettings> = {}
let user: ErrorReport['user']

class ErrorBoundary extends Component<ErrorBoundaryProps, { failure?: { error: unknown } }> {
  state: { failure?: { error: unknown } } = {}
  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } })
  componentDidCatch = (error: unknown) => errorReporting.captureException(error)
  resetError = () => this.setState({ failure: undefined })

  render() {
    const { failure } = this.state
    // The error is wrapped in an object, so even a thrown null or `undefined` counts as a failure.
    if (!failure) return this.props.children
    return this.props.fallback({ error: failure.error, resetError: this.resetError })
  }
}

export const errorReporting: ErrorReporting = {
  start: given => {
    settings = given
  },
  captureException: (error, context) => logReport('error', error, { ...context, user }, settings),
  captureMessage: (message, context) => logReport('warn', message, { ...context, user }, settings),
  setUser: given => {
    user = given ?? undefined
  },
  addBreadcrumb: () => {},
  wrap: root => root,
  registerNavigationContainer: () => {},
  createStoreEnhancer: () => createStore => createStore,
  ErrorBoundary,
}
