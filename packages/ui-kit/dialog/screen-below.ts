import { createContext } from 'react'

/** Whether another screen lies over the one in which this is drawn. A dialog goes with its screen. */
export const CoveredContext = createContext(false)
