import { useTranslation } from '~/packages/localisation'
import { useStartNavigationChain } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { BasicFramedList } from '~/packages/ui-kit'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { CaseDetailsChain, CasesOverviewChain } from '~/src/cases'

/** Opens the pet's only case, or the list of them. */
export const useOpenCases = ({ id: animalId, name, cases = [] }: Pick<Animal, 'id' | 'name' | 'cases'>) => {
  const { startChain } = useStartNavigationChain()
  const [first, ...others] = cases
  return () =>
    first && others.length === 0
      ? startChain(CaseDetailsChain({ type: 'animal-case', caseId: first.id }), 'push')
      : startChain(CasesOverviewChain({ animalId, name }))
}

interface Props {
  numberOfCases: number
  onPress: () => void
}

export const CaseInformation = ({ numberOfCases, onPress }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  return (
    <BasicFramedList withDivider={false}>
      <ListItemAction
        testID="CaseInformation"
        primaryLabel={t('case_info_title')}
        value={t('case_info_count', { count: numberOfCases })}
        onPress={onPress}
      />
    </BasicFramedList>
  )
}
