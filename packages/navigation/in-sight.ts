import { isDialog, isNotice } from './global-dialogs/dialog-type'

interface OpenRoute {
  name: string
  params?: object
}

/** The room of a vet who talks to the owner, with the dialogs that have opened above it. A sheet waits below. */
const partOfCall = <Route extends OpenRoute>(routes: readonly Route[]) => {
  const room = routes.findIndex(({ name }) => name === 'VideoRoom')
  return room < 0 ? [] : routes.slice(room).filter(({ name }) => name === 'VideoRoom' || isDialog(name))
}

/** The vet, and the notices that are still unread. */
export const whatStaysInSight = <Route extends OpenRoute>(routes: readonly Route[]) => {
  const call = partOfCall(routes)
  return routes.filter(route => call.includes(route) || isNotice(route))
}

/**
 * Whichever screen comes next opens below what stays in sight. A notice lies above all screens, so that a failure doesn't
 * pass unseen where the road goes on. A vet's room lies above both: who can't see it can't hang up.
 */
export const keepInSight = <Route extends OpenRoute>(routes: readonly Route[]): Route[] => {
  const call = partOfCall(routes)
  const others = routes.filter(route => !call.includes(route))
  const above = others.findLastIndex(({ name }) => !isDialog(name)) + 1
  const covered = others.slice(0, above)
  return [...covered.filter(route => !isNotice(route)), ...covered.filter(isNotice), ...others.slice(above), ...call]
}
