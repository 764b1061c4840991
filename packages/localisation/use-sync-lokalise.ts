import { useEffect } from 'react'
import { Platform } from 'react-native'
import { Config } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { networkFetch } from '~/packages/platform/network-fetch'
import { asyncStore } from '~/packages/storage'
import { Flavour } from '~/packages/theme'
import i18n from './i18n'
import type { AvailableLanguages } from './languages'
import type { TextTree } from './texts/merge-texts'

const SYNC_INTERVAL_MS = 600_000

type TextStorage = Pick<typeof asyncStore, 'getItem' | 'setItem'>
type TextTarget = Pick<typeof i18n, 'addTexts' | 'changeLanguage'>

interface StoredTranslations {
  translations: TextTree
  lastFetch: string
  version: string
}

/** What the text files are named after the language. */
const fileCode = (language: AvailableLanguages) => (language === 'en_GB' ? 'en_UK' : language)

const storageKey = (language: AvailableLanguages) => `NEW_TRANSLATIONS_${fileCode(language)}` as const

const editionsWithOwnFiles: string[] = [Flavour.GRELLAND, Flavour.ROZOZEDOZ, Flavour.WENLO]
const filePrefix = editionsWithOwnFiles.includes(Config.FLAVOUR) ? Config.FLAVOUR : Flavour.QUILMAR

const isTextTree = (value: unknown): value is TextTree =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.values(value).every(text => typeof text === 'string' || isTextTree(text))

/** Texts that can't be had keep nobody waiting: the failure is reported and handed back. */
const report = (failure: unknown) => {
  Sentry.captureException(failure)
  return failure instanceof Error ? failure : new Error(String(failure))
}

const download = async (language: AvailableLanguages, storage: TextStorage) => {
  try {
    const file = `${Config.LOKALIZATION_OTA_URL}${filePrefix}_${fileCode(language)}.json`
    const response = await networkFetch(file, { cache: 'default' }) // it seldom changes
    const translations: unknown = response.ok && (await response.json())
    if (!isTextTree(translations)) throw new Error(`No text file for ${language}: status ${response.status}`)
    const record: StoredTranslations = {
      translations,
      lastFetch: new Date().toISOString().slice(0, 10),
      version: Platform.OS === 'ios' ? Config.APPSTORE_VERSION_NAME : Config.PLAYSTORE_VERSION_NAME,
    }
    await storage.setItem(storageKey(language), JSON.stringify(record))
  } catch (error) {
    return report(error) // the texts of the last good file stay
  }
}

const load = async (language: AvailableLanguages, storage: TextStorage, target: TextTarget, isWanted = () => true) => {
  try {
    const record = await storage.getItem(storageKey(language))
    if (!record || !isWanted()) return
    target.addTexts(language, (JSON.parse(record) as StoredTranslations).translations)
    await target.changeLanguage(language)
  } catch (error) {
    return report(error)
  }
}

/**
 * Texts can be corrected without a new version of the application: their files are fetched at start and every ten
 * minutes, kept, and laid over the catalog.
 */
export const useSyncLokalise = (
  language: AvailableLanguages,
  storage: TextStorage = asyncStore,
  target: TextTarget = i18n,
) => {
  useEffect(() => {
    let isWanted = true
    const sync = async () => {
      await load(language, storage, target, () => isWanted)
      await download(language, storage)
      await load(language, storage, target, () => isWanted)
    }
    void sync()
    const timer = setInterval(() => void sync(), SYNC_INTERVAL_MS)
    return () => {
      isWanted = false // a file that is still on its way must not bring the former language back
      clearInterval(timer)
    }
  }, [language, storage, target])

  return {
    fetchFromLokalise: () => download(language, storage),
    loadStoredTranslations: () => load(language, storage, target),
  }
}
