import { createContext, useContext, type ReactNode } from 'react'
import { useGetAnimalQuery, type Animal } from '~/packages/service-access'
import { WhenLoaded } from './when-loaded'

export const AnimalContext = createContext<{ animal: Animal; screenName: string } | undefined>(undefined)

interface Props {
  animalId: number
  screenName: string
  /** A background class of the theme. */
  backgroundColor?: string
  children: ReactNode
}

/** Draws a screen once its pet is there. */
export const AnimalProvider = ({ animalId, screenName, backgroundColor, children }: Props) => (
  <WhenLoaded<Animal>
    name="Animal"
    screenName={screenName}
    request={useGetAnimalQuery(animalId)}
    backgroundColor={backgroundColor}
  >
    {animal => <AnimalContext.Provider value={{ animal, screenName }}>{children}</AnimalContext.Provider>}
  </WhenLoaded>
)

export const useAnimalContext = () => {
  const context = useContext(AnimalContext)
  if (!context) throw new Error('[useAnimalContext] must be used within an AnimalProvider')
  return context
}
