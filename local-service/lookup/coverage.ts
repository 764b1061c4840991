import type { Context } from 'hono'
import type { Animal } from '../animals/records'
import { requestLanguage } from '../languages'
import { servicesFor } from '../services/records'
import { showService } from '../services/show-service'

/** The first service is unlimited, the others are paid for a few times a year. */
export const showCoverage = ({ type }: Animal, countryId: number, context: Context) =>
  Object.fromEntries(
    servicesFor(countryId, type === 'dog' || type === 'cat').map((service, index) => {
      const { name: title } = showService(service, requestLanguage(context))
      return [service.key, index === 0 ? { title, unlimited: true } : { title, unlimited: false, maxUsage: 5 - index }]
    }),
  )
