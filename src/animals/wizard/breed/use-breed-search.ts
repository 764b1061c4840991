/*
 * Turns typed text into a list of matching breeds. A change of the text starts a timer of 150 ms
 * and then the query, whose data becomes found. clearSearch empties both the result and the field.
 */
import { useEffect, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import type { AnimalTypeKey } from '~/packages/constants'
import { useLazyFuzzySearchBreedsQuery, type AnimalBreed } from '~/packages/service-access'

const TYPING_PAUSE_MS = 150

/** Looks for breeds while the owner types. */
export const useBreedSearch = (animalType: AnimalTypeKey, chosen: AnimalBreed[]) => {
  const { control, setValue } = useForm({ defaultValues: { breed: '' } })
  const text = useWatch({ control, name: 'breed' })
  const [search, { isFetching }] = useLazyFuzzySearchBreedsQuery()
  const [found, setFound] = useState<AnimalBreed[]>()

  useEffect(() => {
    // A single letter starts no search.
    if (text.length < 2) return
    let isAskedFor = true
    const timer = setTimeout(async () => {
      const excludedBreedSlugs = chosen.map(({ slug }) => slug)
      const { data } = await search({ search: text, animalType, excludedBreedSlugs })
      if (isAskedFor) setFound(data)
    }, TYPING_PAUSE_MS)
    // Runs when the text changes or the screen closes. The timer stops, and a late answer to "be"
    // can't replace the one to "bea".
    return () => {
      isAskedFor = false
      clearTimeout(timer)
    }
  }, [text]) // eslint-disable-line react-hooks/exhaustive-deps -- a choice empties the field, and so ends the search

  const forgetResult = () => setFound(undefined)
  return {
    control,
    text,
    found,
    isSearching: isFetching && text !== '',
    forgetResult,
    clearSearch: () => {
      forgetResult()
      setValue('breed', '')
    },
  }
}
