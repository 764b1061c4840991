/*
 * Placeholder for a description: five rows, each a short 24px line above a full-width 60px block.
 */
import { SkeletonLoader } from '../components/skeleton-loader'

export const CaseDescriptionLoading = () => <SkeletonLoader height={['24px', '60px']} width={['40%', '100%']} />
