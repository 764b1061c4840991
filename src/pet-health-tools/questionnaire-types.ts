/** How the service asks. `icon` names one in snake case: "heavy_plaque_cat". */
export interface HealthToolOption {
  slug: string
  title: string
  icon?: string | null
}

export interface HealthToolQuestion {
  slug: string
  title: string
  description?: string | null
  /** Others may come, and are shown without choices. */
  type: 'single_choice' | 'multiple_choice' | 'information_screen' | (string & {})
  /** An information screen lists its points here. */
  options: HealthToolOption[]
}

export interface HealthToolDefinition {
  questions?: HealthToolQuestion[]
}

export interface AnsweredQuestion {
  question: HealthToolQuestion
  /** In the order in which they were chosen. */
  answers: HealthToolOption[]
}

/** What the service makes of the answers. */
export interface ToolEvaluation {
  result: string
}
