/*
 * Finds a region by name regardless of accents, case and outer blanks.
 */
import type { CountryRegion } from '~/packages/constants'

/**
 * NFD splits "é" into "e" and a separate accent, which the replacement can then drop: " Québec"
 * becomes "quebec".
 */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toLowerCase()

/** "Québec" finds "Quebec". */
export const findRegionByName = (regions: CountryRegion[], name: string) =>
  regions.find(region => plain(region.name) === plain(name))
