import { isDialog, isNotice, liesAbove } from './global-dialogs/dialog-type'

interface OpenRoute {
  name: string
  params?: object
}

const isRoom = ({ name }: OpenRoute) => name === 'VideoRoom'

/** A vet who talks to the owner, with what has opened above the room, or else the notices that are still unread. */
export const whatStaysInSight = <Route extends OpenRoute>(routes: readonly Route[]) => {
  const room = routes.findIndex(isRoom)
  return routes.filter((route, position) =>
    room < 0 || position < room ? isNotice(route) : position === room || liesAbove(route.name),
  )
}

/**
 * Whichever screen comes next opens below what stays in sight. A notice lies above all screens, so that a failure doesn't
 * pass unseen where the road goes on. A vet's room lies above both: who can't see it can't hang up.
 */
export const keepInSight = <Route extends OpenRoute>(routes: readonly Route[]): Route[] => {
  const room = routes.findIndex(isRoom)
  if (room >= 0) {
    const kept = routes.slice(room).filter(route => isRoom(route) || liesAbove(route.name))
    return [...keepInSight(routes.filter(route => !kept.includes(route))), ...kept]
  }
  const above = routes.findLastIndex(({ name }) => !isDialog(name)) + 1
  const covered = routes.slice(0, above)
  return [...covered.filter(route => !isNotice(route)), ...covered.filter(isNotice), ...routes.slice(above)]
}
