import { createContext } from 'react'

/** Says a picture's place on the scale, such as "4/5". */
export const RatingPosition = createContext<string | undefined>(undefined)
