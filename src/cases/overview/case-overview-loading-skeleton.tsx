/*
 * Fills the cases overview with two rows of placeholder shapes while it loads.
 */
import { SkeletonLoader } from '../components/skeleton-loader'

export const CaseOverviewLoadingSkeleton = () => (
  <SkeletonLoader
    rows={2}
    placeholdersPerRow={3}
    height={['24px', '120px', '120px']}
    width={['40%', '100%', '100%']}
    containerStyles="bg-main px-5 pt-2"
  />
)
