import { createAction } from '@reduxjs/toolkit'

/** At this the whole store forgets the owner. */
export const ownerSignedOut = createAction('ownerSignedOut')
