import { Component } from 'react'
import { record } from '../development-record'
import type { ErrorBoundaryProps, ErrorReport, ErrorReporting, ErrorReportingSettings } from './types'

let settings: ErrorReportingSettings | undefined
let user: ErrorReport['user']

/** Goes the way of a real report, the last look included, but ends in the console and the developer's record. */
const report = (log: typeof console.error, error: unknown, context: ErrorReport = {}) => {
  const message = error instanceof Error ? error.message : String(error)
  const sent: ErrorReport = { ...context, message, user }
  const passed = settings ? settings.beforeSend(sent) : sent
  if (!passed) return
  record('errorReports', passed)
  log(error, ...(passed.extra ? [passed.extra] : []))
}

class ErrorBoundary extends Component<ErrorBoundaryProps, { failure?: { error: unknown } }> {
  state: { failure?: { error: unknown } } = {}
  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } })
  componentDidCatch = (error: unknown) => errorReporting.captureException(error)
  resetError = () => this.setState({ failure: undefined })

  render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    return this.props.fallback({ error: failure.error, resetError: this.resetError })
  }
}

export const errorReporting: ErrorReporting = {
  start: given => {
    settings = given
  },
  captureException: (error, context) => report(console.error, error, context),
  captureMessage: (message, context) => report(console.warn, message, context),
  setUser: given => {
    user = given ?? undefined
  },
  addBreadcrumb: () => {},
  wrap: root => root,
  registerNavigationContainer: () => {},
  createStoreEnhancer: () => createStore => createStore,
  ErrorBoundary,
}
