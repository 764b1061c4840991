/*
 * Placeholder for a case: three rows, each a narrow 24px line above two full-width 80px blocks.
 */
import { SkeletonLoader } from '../components/skeleton-loader'

export const CaseDetailsLoading = () => (
  <SkeletonLoader
    rows={3}
    placeholdersPerRow={3}
    height={['24px', '80px', '80px']}
    width={['40%', '100%', '100%']}
    containerStyles="bg-main px-5 pt-2"
  />
)
