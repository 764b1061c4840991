import type { Middleware } from '@reduxjs/toolkit'
import {
  animalsApiMiddleware,
  appointmentsMiddleware,
  quilmarApiMiddleware,
  userMiddleware,
} from '~/packages/service-access'
import { bookingMiddlewares } from '~/src/booking'
import { consultationMiddlewares } from '~/src/consultation'
import { identityMiddlewares } from '~/src/identity'
import { lookupMiddlewares } from '~/src/lookup'
import { videoUploadMiddleware } from '~/src/services'
import { errorMiddleware } from '../failures/error-middleware'
import { forceUpdateMiddlewares } from '../force-update/min-version-listener'

/** What the features hand to the store. The shared client stands in several lists. */
export const middlewares: Middleware[] = [
  ...animalsApiMiddleware,
  ...appointmentsMiddleware,
  ...userMiddleware,
  ...consultationMiddlewares,
  ...bookingMiddlewares,
  ...forceUpdateMiddlewares,
  ...lookupMiddlewares,
  ...identityMiddlewares,
  errorMiddleware,
  quilmarApiMiddleware,
  videoUploadMiddleware,
]
