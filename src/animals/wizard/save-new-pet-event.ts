import { sendEventAdjust } from '~/packages/analytics'

/** Tells which campaign led to a new pet. */
export const saveNewPetEvent = () => sendEventAdjust('save_new_pet')
