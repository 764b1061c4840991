/*
 * The library's storage already has the shape of AsyncStore.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { AsyncStore } from './types'

export type { AsyncStore } from './types'

export const asyncStore: AsyncStore = AsyncStorage
