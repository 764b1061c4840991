/*
 * Lets the owner search for up to three breeds and saves their slugs. The chosen breeds live in
 * this screen's state, while useBreedSearch holds the typed text and what was found for it. As
 * long as there is a result, it takes the place of both the chosen breeds and the footer; a choice
 * clears the search and brings them back. The button saves the listed breeds, or calls keep when
 * the chosen breed stands in no list.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { Animal, AnimalBreed } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LookupResultsList, StepIntro } from '~/packages/ui-kit'
import { Button, LookupField } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../../components/animal-api-error-dialog'
import { BreedButton, BreedFrame } from './breed-frame'
import { NoBreedsFound } from './no-breeds-found'
import { SelectedBreedsList } from './selected-breeds-list'
import { useBreedSearch } from './use-breed-search'
import { useBreedStep } from './use-breed-step'

const MOST_BREEDS = 3

/** The breed of some pets is a text that stands in no list. It can be kept, but no other one added to it. */
const isListed = ({ slug }: AnimalBreed) => slug !== ''

/**
 * The race text counts only when the pet has no breeds: a pet with the breed Beagle and the race
 * "Beagle" shows one pill, not two. With neither, nothing is chosen yet.
 */
const knownBreeds = ({ breeds, race }: Animal): AnimalBreed[] =>
  breeds.length === 0 && race ? [{ name: race, slug: '' }] : breeds

export const AnimalBreedFuzzySearchScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals.breed_selection' })
  const { animal, params, editMode, title, save, keep, isSaving, error } = useBreedStep()
  // Breeds in the route's params go before those of the pet, but an empty list there falls back to
  // the pet's. This is the starting value only; later changes go through setChosen.
  const [chosen, setChosen] = useState(params.selectedBreeds?.length ? params.selectedBreeds : knownBreeds(animal))
  const listed = chosen.filter(isListed)
  // The search gets the listed breeds alone, because it sends their slugs along to be excluded.
  const { control, text, found, isSearching, forgetResult, clearSearch } = useBreedSearch(animal.animalType.key, listed)
  const isFull = chosen.length >= MOST_BREEDS

  // Starts from listed, not from chosen, so a breed that stands in no list gives way to the new
  // one. A slug that is already there isn't added twice. The limit isn't checked here: with three
  // breeds the search field is gone.
  const choose = ({ name, slug }: AnimalBreed) => {
    clearSearch()
    setChosen(listed.some(breed => breed.slug === slug) ? listed : [...listed, { name, slug }])
  }
  // "Unknown" has a slug and so counts as listed: it takes up one of the three places and goes
  // through save, not keep.
  const chooseUnknown = () => choose({ name: t('unknown_breed'), slug: 'unknown' })
  const remove = (slug: string) => setChosen(breeds => breeds.filter(breed => breed.slug !== slug))

  const footer = (
    <View style={tw`gap-2 px-6`}>
      {chosen.length === 0 && (
        <Button
          type="tertiary"
          testID="AnimalBreedFuzzySearchUnknownButton"
          text={t('unknown_breed_cta')}
          onPress={chooseUnknown}
        />
      )}
      <BreedButton
        editMode={editMode}
        testIDs={{ create: 'AnimalBreedFuzzySearchContinueButton', edit: 'AnimalBreedFuzzySearchSaveButton' }}
        disabled={chosen.length === 0}
        isSaving={isSaving}
        onPress={() => (listed.length > 0 ? save({ body: { breeds: listed.map(({ slug }) => slug) } }) : keep())}
      />
    </View>
  )

  return (
    <>
      <BreedFrame isSaving={isSaving} footer={found ? undefined : footer}>
        <StepIntro
          title={title}
          titleTestID="AnimalBreedFuzzySearchTitle"
          text={isFull ? t('max_options') : t('preamble', { petName: animal.name })}
          textTestID="AnimalBreedFuzzySearchPreamble"
        />
        {!isFull && (
          <View style={tw`mt-4`}>
            <LookupField
              control={control}
              name="breed"
              testID="AnimalBreedFuzzySearchInput"
              accessibilityLabel={title}
              placeholder={t('lookup_placeholder')}
              autoFocus
              autoCorrect={false}
              isLoading={isSearching}
              enableCancel={text !== ''}
              onCancelPress={clearSearch}
              onChangeText={forgetResult}
            />
          </View>
        )}
        {found ? (
          <LookupResultsList
            testID="BreedsSearchResult"
            lookupResults={found.map(({ name, slug }) => ({ key: slug, text: name }))}
            noResultsComponent={<NoBreedsFound onUnknownCTAPress={chooseUnknown} />}
            resultsContainerStyle="mt-2 rounded-small border border-black-5 bg-light px-2 py-1"
            onResultPress={({ key, text: name }) => choose({ name, slug: key })}
          />
        ) : (
          <SelectedBreedsList selectedBreeds={chosen} onBreedRemove={remove} containerStyle="mt-4" />
        )}
      </BreedFrame>
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
