import { View } from 'react-native'
import type { AnimalTypeKey } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { getSpecies, getSpeciesIconProps } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { InsuredAnimalPolicy } from '../lookup-records'
import { getGenderTranslation } from './get-gender-translation'

const YEAR_MS = 365 * 24 * 60 * 60 * 1000

const yearsSince = (date: string) => Math.round((Date.now() - Date.parse(date)) / YEAR_MS)

interface Props {
  policy: InsuredAnimalPolicy
  onPress: () => void
}

/** A pet as its insurer knows it. */
export const InsuredAnimal = ({ policy, onPress }: Props) => {
  const { t } = useTranslation()
  const { uid, name, type, breed, birthDate, policyNumber } = policy
  const years = yearsSince(birthDate)
  const age = Number.isNaN(years) ? '' : `${years} ${t('features.animals.years_abbreviation')}`

  return (
    <BasicFramedList testID="CoverageContainer" yMarginActive={false} withDivider={false}>
      <View style={tw`px-4 py-2`}>
        <ListItemAction
          testID={`Animal${uid}`}
          icon={getSpeciesIconProps(getSpecies(type as AnimalTypeKey)) || undefined}
          leftIconStyle={tw`pl-0`}
          primaryLabel={name}
          secondaryLabel={`${age} ${breed}`.trim()}
          onPress={onPress}
        />
      </View>
      <ListItemDivider extraStyle="mb-1 mt-0" />
      <Fact label={t('features.animals.insurance_details.policy_number')} value={policyNumber} />
      <Fact label={t('features.animals.gender')} value={t(getGenderTranslation(policy))} />
      <View style={tw`h-1`} />
    </BasicFramedList>
  )
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={tw`flex-row flex-wrap justify-between gap-x-2 px-4 py-2`}>
    <Typography text={label} />
    <Typography text={value} extraStyle="text-black-1" />
  </View>
)
