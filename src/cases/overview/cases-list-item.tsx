/*
 * Draws one case as a pressable card and reports a press to analytics before passing the case id
 * on. Two thin exports fix which name heads the card, the pet's or the case's, and hand their
 * props to one shared component. Pill, date and labels are derived from the case on each drawing,
 * and no state is kept.
 */
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { findKey, formatToStringDate, t as textOf, useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import type { AnimalCase } from '../case'

interface Props {
  item: AnimalCase
  /** The place in the list. */
  index?: number
  onPress: (caseId: number) => void
}

/**
 * A case without a service or an animal type is tracked all the same, with those properties
 * undefined.
 */
const trackPress = ({ id, displayName, firstService, animal }: AnimalCase) =>
  handleEventTracker('case_details_click', {
    case_id: id,
    case_type: displayName,
    service_type: firstService?.name,
    service_type_key: firstService?.key,
    pet_type: animal.animalType?.key,
  })

/**
 * An action for which `findKey` yields nothing gives no pill, just as a missing action does.
 */
const getPill = ({ latestAction }: AnimalCase) => {
  const key = latestAction && findKey(`features.cases.action_pill.${latestAction}`)
  return key
    ? ({ testID: 'CaseListItemPill', text: textOf(key), size: 'small', variant: 'active' } as const)
    : undefined
}

const CasesListItemComponent = ({ item, index = 0, onPress, isMulti }: Props & { isMulti: boolean }) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  // A case without a latest event is dated by its creation.
  const date = formatToStringDate(item.latestEventTime ?? item.createdAt, undefined, undefined, false)
  // Card and row both get this handler, so a press on either is tracked and opens the same case.
  const press = () => {
    trackPress(item)
    onPress(item.id)
  }
  return (
    <View style={tw`px-5 pb-3`}>
      <CardWrapper animated index={index} onPress={press} holdsButton additionalStyles="p-4">
        <ListItemAction
          testID="CaseListItem"
          listItemParentResponsibleForYPadding
          childrenPosition="middle"
          primaryLabel={isMulti ? item.animalName : item.displayName}
          numberOfLinesOverride={{ primaryLabel: 2 }}
          pill={getPill(item)}
          accessibilityLabel={`View case details for ${item.animalName}`}
          onPress={press}
        >
          {isMulti && <Typography text={item.displayName} />}
          <Typography text={item.status === 'resolved' ? t('case_resolved_at', { date }) : date} />
        </ListItemAction>
      </CardWrapper>
    </View>
  )
}

/** Names the case. */
export const CasesListItemComponentSingleAnimal = (props: Props) => (
  <CasesListItemComponent {...props} isMulti={false} />
)

/** Names the pet, and the case below. */
export const CasesListItemComponentMultiAnimal = (props: Props) => <CasesListItemComponent {...props} isMulti />
