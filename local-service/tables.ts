type Forget = (ownerId: number) => void

const leaving: Forget[] = []

/** For what an owner who deletes the account leaves behind, where that isn't simply thrown away. */
export const whenOwnerLeaves = (forget: Forget) => void leaving.push(forget)

/** Records that each belong to an owner, in memory: ending the program forgets them. They go with the account. */
export const createTable = <Row extends { ownerId: number }>() => {
  const rows: Row[] = []
  whenOwnerLeaves(ownerId => {
    const kept = rows.filter(row => row.ownerId !== ownerId)
    rows.splice(0, rows.length, ...kept)
  })
  return rows
}

export const forgetOwner: Forget = ownerId => leaving.forEach(forget => forget(ownerId))

let lastId = 0

/** One count for all tables, so that an id of the wrong kind finds nothing. */
export const nextId = () => ++lastId
