/*
 * Shows the pet's health tools as a framed list, with a header row that leads to the screen of all
 * tools and one row for each tool on offer. Two hooks supply the tools and the owner's measurement
 * system. getHealthToolInfo turns each record into the value and pill that are spread onto its
 * row, and a press hands the record and the pet's id to onHealthToolPress.
 */
import { useTranslation } from '~/packages/localisation'
import { useWeightMeasurementUnit } from '~/packages/measurements'
import { navigate } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { BasicFramedList } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { getHealthToolInfo } from './get-health-tool-info'
import { onHealthToolPress } from './on-health-tool-press'
import { TOOL_ICONS } from './tool-icons'
import { useOfferedHealthTools } from './use-offered-health-tools'

/** The pet's health tools on its profile, each with how it stands. */
export const AnimalHealthAssessmentsSection = ({ animal }: { animal: Animal }) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.animal_health_assessments_section' })
  const { measurementSystem } = useWeightMeasurementUnit()
  const { healthTools } = useOfferedHealthTools(animal.id, animal.animalType.key)

  // This return must stay below the hooks, because React needs them called in the same order on
  // each render. It drops the header too, so no title stands over an empty list.
  if (healthTools.length === 0) return null
  return (
    <Fade testID="AnimalHealthAssessmentsSectionContainer">
      <BasicFramedList>
        <ListItemAction
          testID="AnimalHealthAssessmentsSectionHeader"
          primaryLabel={t('section_title')}
          onPress={() => navigate('SeeAllHealthToolsScreen', { animalId: animal.id })}
        />
        {healthTools.map(record => (
          <ListItemAction
            key={record.tool}
            testID={`HealthToolRow-${record.tool}`}
            secondaryLabel={record.title}
            icon={TOOL_ICONS[record.tool]}
            {...getHealthToolInfo(record, measurementSystem, animal)}
            valueStyle="text-black-1"
            infoMode
            onPress={() => onHealthToolPress(record, animal.id)}
          />
        ))}
      </BasicFramedList>
    </Fade>
  )
}
