import { illustration } from '../icon/illustration'
import { treatmentCard } from './drawings/treatment-card'

/** A patient's card, for the first question after a call. No icon of the registry: it is asked for by itself. */
export const TreatmentCardIcon = illustration(treatmentCard, 40)
