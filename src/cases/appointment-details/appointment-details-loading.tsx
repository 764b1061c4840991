import { SkeletonLoader } from '../components/skeleton-loader'

export const AppointmentDetailsLoading = () => (
  <SkeletonLoader
    height={2}
    width={['30%', '60%']}
    rowStyles="flex-row justify-between py-4"
    containerStyles="bg-light px-6"
  />
)
