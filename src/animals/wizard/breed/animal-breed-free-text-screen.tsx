/*
 * Lets the owner type a breed as free text and saves it as the pet's race. Each change runs
 * through check, which turns the answer of findBreedError into the form's validity and message.
 * The button and the keyboard's submit key share one submit, which hands the text to save from
 * useBreedStep. The error from that same hook goes to the dialog.
 */
import { useForm, type ResolverResult } from 'react-hook-form'
import { View } from 'react-native'
import { cutText, useTranslation } from '~/packages/localisation'
import { ANIMAL_CONFIG } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { TextField } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../../components/animal-api-error-dialog'
import { BreedButton, BreedFrame } from './breed-frame'
import { useBreedStep } from './use-breed-step'
import { findBreedError } from './validate-breed'

interface BreedForm {
  breed: string
}

export const AnimalBreedFreeTextScreen = () => {
  const { t } = useTranslation()
  const { animal, params, editMode, title, save, isSaving, error } = useBreedStep()

  const check = (form: BreedForm): ResolverResult<BreedForm> => {
    const errorKey = findBreedError(form.breed)
    // An empty field has no error key but still counts as invalid, so the button stays disabled
    // without a message. "L" gives a key and with it a message; "Lop" passes.
    if (form.breed && !errorKey) return { values: form, errors: {} }
    return { values: {}, errors: { breed: { type: 'value', message: errorKey && t(errorKey) } } }
  }
  const { control, handleSubmit, formState } = useForm<BreedForm>({
    mode: 'onChange',
    defaultValues: { breed: params.race ?? animal.race ?? '' },
    resolver: check,
  })
  // handleSubmit runs check once more, so the keyboard's submit key can't save a text for which
  // the button is disabled.
  const submit = handleSubmit(({ breed }) => save({ params: { race: breed } }))

  return (
    <>
      <BreedFrame
        isSaving={isSaving}
        footer={
          <View style={tw`px-6`}>
            <BreedButton
              editMode={editMode}
              testIDs={{ create: 'AnimalBreedFreeTextButton', edit: 'AnimalBreedFreeTextSaveButton' }}
              disabled={!formState.isValid}
              isSaving={isSaving}
              onPress={submit}
            />
          </View>
        }
      >
        <StepIntro
          title={title}
          titleTestID="AnimalBreedFreeTextTitle"
          text={t('features.animals.breed_preamble', { name: animal.name })}
        />
        <View style={tw`mt-4`}>
          <TextField
            control={control}
            name="breed"
            testID="AnimalBreedFreeTextInput"
            accessibilityLabel={title}
            autoFocus
            modifyValue={typed => cutText(typed, ANIMAL_CONFIG.RACE_CHARACTER_LIMIT)}
            onSubmitEditing={submit}
          />
        </View>
      </BreedFrame>
      <AnimalApiErrorDialog error={error} />
    </>
  )
}
