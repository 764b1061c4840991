import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { COUNTRY_DETAILS } from '~/packages/constants'
import { setCountry } from '~/packages/service-access'
import { createMockAnimal, createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { pendingHealthAssessmentReducer } from './pending-health-assessment-slice'
import { pendingHealthAssessmentsApi } from './pending-health-assessments-api'
import { usePendingHealthAssessments } from './use-pending-health-assessments'

const never = { lastPerformedAt: null, expiresAt: null }
const used = { lastPerformedAt: '2026-03-01T09:00:00Z', expiresAt: null }
const expired = { ...used, expiresAt: '2026-03-02T09:00:00Z' }

test('the badge counts what is due until it was seen, the list goes on telling it, and a deleted pet is forgotten', async () => {
  const due = [
    { animalId: 12, tools: { body_condition: never, weight_tracker: expired, dental_assessment_dog: used } },
    { animalId: 112, tools: { body_condition: never, heartworm: never } },
  ]
  const answers: Parameters<typeof fakeService>[0] = {
    'GET /api/v2/animals': { data: [createMockAnimal({ id: 12, birthdate: null })] },
    'GET /api/v2/animal-health/tools': due,
  }
  fakeService(answers)
  const store = createServiceStore(pendingHealthAssessmentReducer)
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(usePendingHealthAssessments, { wrapper })
  const count = () => result.current.unseenNotifications
  const isIncomplete = 1
  await waitFor(() => expect(count()).toBe(3 + isIncomplete))

  act(() => result.current.markNotificationAsSeen([12]))
  expect(count()).toBe(1)
  act(() => result.current.markNotificationAsSeen([112]))
  expect(count()).toBe(0)
  expect([12, 112, 7].map(result.current.getPendingAssessmentStatus)).toEqual([2, 1, 0])
  void act(() => result.current.removeNotificationKey(12))
  expect(count()).toBe(2 + isIncomplete)

  void act(() => void store.dispatch(setCountry(COUNTRY_DETAILS.US)))
  expect([12, 112].map(result.current.getPendingAssessmentStatus)).toEqual([1, 1]) // no weight tracker there

  answers['GET /api/v2/animal-health/tools'] = 422
  void act(() => void store.dispatch(pendingHealthAssessmentsApi.util.invalidateTags(['PendingHealthAssessments'])))
  await waitFor(() => expect(result.current.getPendingAssessmentStatus(12)).toBe(0))
})
