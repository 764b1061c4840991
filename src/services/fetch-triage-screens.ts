/** The screens of a journey come together: the next question must not wait for its code. */
export const fetchTriageScreens = () => import('./triage-screens')
