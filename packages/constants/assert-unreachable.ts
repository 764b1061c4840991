/** Marks the branch that no value of a closed set reaches: a new value of the set is then a type error here. */
export const assertUnreachable = (value: never) => {
  console.error(`Unexpected value: ${JSON.stringify(value)}`)
}
