/*
 * Uses fetch's own `cache` option, so the request's headers stay untouched.
 */
import type { unkept as ofPhones } from './unkept'

export const unkept: typeof ofPhones = () => ({ cache: 'no-store' })
