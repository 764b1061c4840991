/*
 * Builds the question whether a pet is neutered, with three answers whose values are gender codes.
 * The caller's onOptionSelect is passed on as it is.
 */
import i18n, { t } from '~/packages/localisation'
import { AnimalAllGender } from '~/packages/service-access'
import type { SelectableQuestionProps } from '../components/selectable-questions'
import { sexOf } from './gender-answers'

interface Pet {
  name: string
  /** The gender's code. */
  gender?: string
}

const { FEMALE, MALE, SPAYED, NEUTERED, UNKNOWN } = AnimalAllGender

/** Females are spayed, all others neutered: the question and what a "Yes" saves follow the pet. */
export const getSelectableQuestionsProps = (
  { name, gender }: Pet,
  onOptionSelect: SelectableQuestionProps['onOptionSelect'],
) => {
  // sexOf turns "x" into "f", so a spayed pet gets the spaying question too. A missing gender
  // counts as not female.
  const isFemale = sexOf(gender ?? '') === FEMALE
  return {
    question: i18n.t(isFemale ? 'features.animals.spayed_question' : 'features.animals.neutered_question', { name }),
    options: [
      { value: isFemale ? SPAYED : NEUTERED, label: t('global.yes') },
      { value: isFemale ? FEMALE : MALE, label: t('global.no') },
      { value: UNKNOWN, label: t('features.animals.unknown_gender') },
    ],
    onOptionSelect,
  }
}
