/*
 * Holds the catalogs of all languages against the British one, so that a lookup finds a text under
 * the same key and with the values that its screen passes. Each catalog is flattened into pairs of
 * dotted key and text, and each text is reduced to a string of its marks: values, tags and outer
 * blanks. The British marks are the rule for the other languages, and `differences` lists the
 * exceptions, which must match exactly too. The edition texts that `loadCatalog` lays on top are
 * not part of this.
 */
import type { AvailableLanguages } from '../languages'
import { baseCatalogs } from './catalogs'
import * as enGB from './en_GB'
import type { TextTree } from './merge-texts'

/** Texts with other values, tags or blanks at their ends than the British ones: key, languages, what they hold. */
const differences: [key: string, languages: string, marks: string][] = [
  ['components.lookup.dialog_secondary_text', 'en_CA fr_CA', ''],
  ['features.animal_health.body_condition.evaluation.healthy_weight.result.description', 'fi_FI', ''],
  ['features.animal_health.body_condition.evaluation.recommendations.record_weight_recommendation', 'de_DE', ''],
  ['features.animal_health.body_condition.home_card.description', 'fi_FI', ''],
  ['features.animal_health.body_condition.welcome.description', 'fi_FI', ''],
  ['features.animal_health.weight_tracker.home_card.description', 'da_DK', 'petName'],
  ['features.animal_health.weight_tracker.tips.step_3', 'en_CA en_US fr_CA', 'animalName'],
  ['features.animal_health.weight_tracker.title.update_weight', 'fi_FI', ''],
  ['features.animals.add_animal_name_title', 'fi_FI', ''],
  ['features.animals.animal_created_title', 'en_CA fr_CA', ''],
  ['features.animals.animal_gender_question', 'fi_FI', ''],
  ['features.animals.animal_height_question', 'fi_FI', ''],
  ['features.animals.breed_title', 'en_CA fr_CA', 'name'],
  ['features.animals.delete_dialog_message', 'en_CA fr_CA', ''],
  ['features.animals.empty_title', 'en_CA fr_CA', 'blank'],
  ['features.animals.healthy_pet_question_screen.subtitle', 'fi_FI', ''],
  ['features.animals.medical_records_title', 'de_DE', ''],
  ['features.appointments.dialogs.cancel.success.message', 'en_CA', 'blank'],
  ['features.booking.multiple_service_selection_info_area', 'en_CA', ''],
  ['features.booking.multiple_service_selection_info_area', 'fr_CA', 'blank'],
  ['features.booking.multiple_services_screen_header', 'fi_FI', ''],
  ['features.cases.appt_cancelation_success_dialog_message', 'en_CA', 'blank'],
  ['features.cases.cancellation_reasons.subtitle', 'en_CA fr_CA', ''],
  ['features.checkin_flow.more_assistance.description', 'fi_FI', ''],
  ['features.checkin_flow.more_assistance.need_extra_support.subtitle', 'fi_FI', ''],
  ['features.consultation.post_consultation_feedback.comment.success_message', 'en_CA', 'blank'],
  ['features.consultation.post_consultation_feedback.rating.hint_left', 'en_CA', 'blank'],
  ['features.consultation.post_consultation_feedback.rating.hint_right', 'en_CA', 'blank'],
  ['features.home.greeting.single_pet', 'en_CA fr_CA', ''],
  ['features.home.health_check.home_section_title', 'da_DK en_CA en_US fi_FI fr_CA nb_NO sv_SE', 'petName'],
  ['features.home.next_available_slot', 'fi_FI', '<a time vet'],
  ['features.home.product_recommendations_subtitle', 'fi_FI', 'date vet'],
  ['features.identity.edit_email_screen.errors.contact_support', 'en_CA fr_CA', ''],
  ['features.identity.welcome_preamble', 'sv_SE', 'time'],
  ['features.lookup.authenticate_bankid.failed_qr.subtitle', 'da_DK', ''],
  ['features.lookup.bank_id.info', 'sv_SE', ''],
  ['features.lookup.bank_id.other_info', 'sv_SE', ''],
  ['features.lookup.email_verification.info', 'sv_SE', ''],
  ['features.shared_animals.animal_multiple_parents.subtitle', 'da_DK de_DE fi_FI nb_NO', ''],
  ['features.shared_animals.animal_parents_title', 'fi_FI', ''],
  ['features.shared_animals.remove_parent_dialog_subtitle', 'sv_SE', 'animalName parentName'],
  ['features.shared_animals.shared_animal_parents', 'de_DE', 'count'],
  ['global.error_boundary.error_message_with_support', 'en_CA fr_CA', ''],
]

/** British texts that are joined with another one, or shown as nothing. */
const endWithBlank = [
  'features.animals.breed_selection.no_breeds_found_text',
  'features.cases.checkin_caption',
  'features.checkin_flow.further_recommendations.articles.title',
  'features.home.checkin_status',
  'features.home.welcome_dialog_subtitle',
  'features.identity.welcome_preamble',
]

type Leaf = [key: string, text: string]

/**
 * Walks the tree depth first and carries the path with its closing dot: `{ global: { ok: 'OK' } }`
 * gives `[['global.ok', 'OK']]`. The pair sits in an array of its own because `flatMap` removes
 * one level, which would otherwise tear key and text apart.
 */
const leaves = (texts: TextTree, path = ''): Leaf[] =>
  Object.entries(texts).flatMap(([segment, text]) =>
    typeof text === 'string' ? [[path + segment, text] satisfies Leaf] : leaves(text, `${path}${segment}.`),
  )

/** The values and tags of a text, and whether it begins or ends with a blank. */
const marksOf = (text: string) => {
  // A match fills either the value or the tag, hence the `??`. "{{ petName }} <b>{{count}}</b>"
  // gives petName, <b and count: a closing tag doesn't match, as its slash is no word character.
  // What follows a comma inside the braces stays part of the mark, so a lost ", currency" shows up
  // as a difference.
  const marks = [...text.matchAll(/{{\s*(.+?)\s*}}|(<\w+)/g)].map(([, value, tag]) => value ?? tag)
  if (text !== text.trim()) marks.push('blank')
  // Repeats count once and sorting removes the word order, which differs between languages. The
  // marks in `differences` must be written in this same order, as in "<a time vet", because whole
  // strings are compared.
  return [...new Set(marks)].sort().join(' ')
}

const british = leaves(enGB)
const keys = british.map(([key]) => key)

test('a British text ends with a blank only where another one follows', () => {
  // The comparison includes the order, so `endWithBlank` has to follow the order of the British
  // catalog. A blank at the beginning of a text is caught here as well.
  expect(british.filter(([, text]) => text !== text.trim()).map(([key]) => key)).toEqual(endWithBlank)
})

// The languages come from the catalogs themselves, so a new one is tested without a change here.
// British runs too, against itself, and therefore can't have an entry in `differences`.
test.each(Object.keys(baseCatalogs) as AvailableLanguages[])('%s has the texts that screens expect', async language => {
  const texts = leaves(await baseCatalogs[language]())
  // Arrays are compared place by place: a missing key, an extra key and a key in another position
  // all fail. New texts go to the same position in each language.
  expect(texts.map(([key]) => key)).toEqual(keys)
  // `findText` treats an empty text as missing, so a screen would show the key in its place.
  expect(texts.filter(([, text]) => !text)).toEqual([])

  const expected = new Map(british.map(([key, text]) => [key, marksOf(text)]))
  // `languages` is one string of codes with blanks between them, and `includes` looks for the code
  // within it. An entry replaces the British marks: for da_DK the description of the weight
  // tracker's home card must have exactly "petName". An entry that no longer applies fails the
  // test, as does one whose key doesn't exist, since it adds a key that no catalog has.
  for (const [key, languages, marks] of differences) if (languages.includes(language)) expected.set(key, marks)
  // Compared as objects by key, so that a failure names the texts that differ.
  expect(Object.fromEntries(texts.map(([key, text]) => [key, marksOf(text)]))).toEqual(Object.fromEntries(expected))
})
