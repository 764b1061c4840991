/*
 * Collects optional pet properties and posts them to the service's developer endpoint. The fields
 * share one object, which starts empty and is sent under the key animal. Success marks the cached
 * pet data as stale; a refusal and a thrown error both end in an alert.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Config } from '~/packages/constants'
import { networkFetch } from '~/packages/platform/network-fetch'
import { showAlert } from '~/packages/platform/system-alert'
import { animalsApi } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { authorization } from '../authorization'
import { DeveloperScreen } from '../developer-screen'
import { CustomFields, type CustomValues } from './custom-fields'

/**
 * Each name is label, test ID and JSON key at once, so rewording one changes the request.
 */
const fieldNames = ['user_id', 'name', 'type_id', 'birthdate', 'animal_uuid', 'partner_id']

/**
 * Resolves to false for every status but 200, while a failed request throws, so the caller has two
 * kinds of failure to handle.
 */
const generateAnimal = async (animal: CustomValues) => {
  const { status } = await networkFetch(`${Config.BASE_URL}/api/v2/developer/generate-animal`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(await authorization()) },
    body: JSON.stringify({ animal }),
  })
  return status === 200
}

/** Gives the owner a pet, or another user. */
export const DeveloperMenuGenerateAnimals = () => {
  const dispatch = useDispatch()
  // An untouched field has no key here, but one that was typed into and cleared stays as an empty
  // string and is sent that way.
  const [custom, setCustom] = useState<CustomValues>({})

  const [generate, isGenerating] = useOneAtATime(async () => {
    try {
      // The early return keeps the tags as they are, so a refusal causes no needless reload of the
      // lists.
      if (!(await generateAnimal(custom))) return showAlert('Error', 'Failed to generate animal')
      dispatch(animalsApi.util.invalidateTags(['Animals'])) // the lists on other screens show it too
      showAlert('Animal generated')
    } catch (error) {
      showAlert('Error', `Failed to generate animal: ${(error as Error).message}`)
    }
  })

  return (
    <DeveloperScreen contentStyle="gap-3 pt-2">
      <View>
        <Typography type="h3" text="Custom properties used for animal generation" />
        <Typography text="If not provided, random values will be used" />
      </View>
      <CustomFields names={fieldNames} values={custom} onChange={setCustom} />
      <Button testID="GenerateAnimal" text="Generate Animal" isLoading={isGenerating} onPress={() => void generate()} />
    </DeveloperScreen>
  )
}
