/*
 * Shows a pet's data as rows that can't be edited, with a note on where changes are made. The pet
 * is loaded by the id from the route, then turned into pairs of label and value. Pairs without a
 * value are dropped, so a pet without a breed has no empty row. The note needs both an insurer and
 * a policy number and is left out otherwise.
 */
import { useRoute } from '@react-navigation/native'
import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { Config } from '~/packages/constants'
import { t, useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { getPolicyNumber, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { COLUMN, useBottomSpacing } from '~/packages/ui-kit'
import { escapeHtml, HTMLRenderer } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'

/** What is known of the pet. */
export const getListItemProps = (animal: Animal) =>
  [
    { primaryLabel: t('features.animals.name'), value: animal.name },
    { primaryLabel: t('features.animals.type'), value: animal.animalType.name },
    { primaryLabel: t('features.animals.breed'), value: animal.race },
    { primaryLabel: t('features.animals.gender'), value: animal.gender.name },
    { primaryLabel: t('features.animals.birth_date'), value: animal.birthdate },
    { primaryLabel: t('features.animals.insurance'), value: animal.insuranceCompany?.name },
    { primaryLabel: t('features.animals.policy_number'), value: getPolicyNumber(animal) },
  ].filter(({ value }) => !!value)

/** Says where the pet's details are changed: only the insurer does it. */
const PartnerInformation = ({ animal }: { animal: Animal }) => {
  // Shadows the imported function on purpose of being a component: the hook renders it again when
  // the language changes. The list of rows above is built by a plain function, which can't use a
  // hook.
  const { t } = useTranslation()
  const partner = animal.insuranceCompany?.name
  // A pet with an insurer but no policy number gets no note, although its insurer still has a row
  // below.
  if (!partner || !getPolicyNumber(animal)) return null
  // The text is rendered as HTML, so the name has to be escaped: "A & B" would otherwise be read
  // as markup. The address comes from the configuration and is passed as it is.
  const text = t('features.animals.grey_label.partner_info', {
    partner: escapeHtml(partner),
    partnerSite: Config.PARTNER_URL,
  })
  return (
    <View style={tw`mb-4`}>
      <HTMLRenderer HTML={text} customBaseStyle={tw`text-body text-black-1`} />
    </View>
  )
}

/** A pet that the insurer manages. */
export const PartnerAnimalOverviewScreen = () => {
  // The params are typed as those of "AnimalOverviewScreen"; just the id is taken from them.
  const { animalId } = useRoute<ScreenRoute<'AnimalOverviewScreen'>>().params
  const { bottomSpacing } = useBottomSpacing()
  return (
    <WhenAnimalLoaded animalId={animalId}>
      {animal => (
        <ScrollView
          testID="PartnerAnimalOverviewScreen"
          style={tw`flex-1 bg-main`}
          contentContainerStyle={[tw`${COLUMN} px-5 pt-2`, { paddingBottom: bottomSpacing }]}
        >
          <PartnerInformation animal={animal} />
          {getListItemProps(animal).map(row => (
            <Fragment key={row.primaryLabel}>
              <ListItemAction {...row} infoMode valueStyle="text-black-1" />
              <ListItemDivider extraStyle="my-0" />
            </Fragment>
          ))}
        </ScrollView>
      )}
    </WhenAnimalLoaded>
  )
}
