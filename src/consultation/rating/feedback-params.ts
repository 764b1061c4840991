/** What the rating's screens hand on to each other. */
export interface PostConsultationFeedbackParams {
  appointmentId: number
  petType: string
  insurancePartner?: string
  serviceType: string
  /** 1 to 5, once a star is chosen. */
  csatScore: number | null
}
