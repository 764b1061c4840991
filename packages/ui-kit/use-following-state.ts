import { useState } from 'react'

/** State that starts with a prop and follows it whenever the prop itself changes. */
export const useFollowingState = <Value>(prop: Value) => {
  const [followed, setFollowed] = useState(prop)
  const [value, setValue] = useState(prop)
  if (prop !== followed) {
    setFollowed(prop)
    setValue(prop)
  }
  return [value, setValue] as const
}
