import { tw } from '~/packages/theme'
import { Column } from '~/packages/ui-kit'
import { SkeletonLoader } from '../components/skeleton-loader'

export const CaseJournalLoading = () => (
  <Column style={tw`px-5 pt-2`}>
    <SkeletonLoader rows={4} height={['32px', '80px']} width={['40%', '100%']} />
  </Column>
)
