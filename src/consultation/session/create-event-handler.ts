type Handler = (event?: never) => unknown

const isHandler = (handler: unknown): handler is Handler => typeof handler === 'function'

/** Joins two maps of event handlers. Where both handle an event, the own one comes first. */
export const createEventHandler = <Handlers extends object>(own: Handlers, extra: Partial<Handlers> = {}): Handlers => {
  const joined = { ...own } as Record<string, unknown>
  for (const [event, handler] of Object.entries(extra)) {
    const handlers = [joined[event], handler].filter(isHandler)
    joined[event] = (value?: never) => handlers.forEach(handle => handle(value))
  }
  return joined as Handlers
}
