/** A phone has no keys that press what has just come. */
export const holdPressingKeys = () => () => {}
