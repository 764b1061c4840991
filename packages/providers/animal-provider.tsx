import { Activity, createContext, useContext, type ReactNode } from 'react'
import { View } from 'react-native'
import { useGetAnimalQuery, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useShowLoadFailure } from './use-show-load-failure'

export const AnimalContext = createContext<{ animal: Animal; screenName: string } | undefined>(undefined)

interface Props {
  animalId: number
  screenName: string
  /** A background class of the theme. */
  backgroundColor?: string
  children: ReactNode
}

/** Draws a screen once its pet is there. */
export const AnimalProvider = ({ animalId, screenName, backgroundColor = 'bg-main', children }: Props) => {
  // `currentData`, not `data`: for another pet, `data` still holds the one before.
  const { currentData: animal, isError, isFetching } = useGetAnimalQuery(animalId, { refetchOnReconnect: true })
  useShowLoadFailure(isError)

  if (!animal && isFetching)
    return (
      <View testID="AnimalLoader" style={tw.style('flex-1', backgroundColor)}>
        <LoadingSpinner fullScreen withFadeAnimation />
      </View>
    )
  if (!animal && isError) return <View />
  if (!animal) throw new Error(`[${screenName}] Animal is still missing!`)
  return (
    // After a failed reload the screen is hidden until the next one, with all that the owner typed.
    <Activity mode={isError ? 'hidden' : 'visible'}>
      <AnimalContext.Provider value={{ animal, screenName }}>{children}</AnimalContext.Provider>
    </Activity>
  )
}

export const useAnimalContext = () => {
  const context = useContext(AnimalContext)
  if (!context) throw new Error('[useAnimalContext] must be used within an AnimalProvider')
  return context
}
