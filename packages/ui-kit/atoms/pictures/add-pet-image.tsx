import { sittingPair } from './drawings/sitting-pair'
import { FittedDrawing, type FittedProps } from './fitted-drawing'

/** Two animals that wait to be introduced: before the first pet, and above empty lists. */
export const AddPetImage = (props: FittedProps) => <FittedDrawing {...props} drawing={sittingPair} />
