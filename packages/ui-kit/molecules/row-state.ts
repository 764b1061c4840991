interface RowState {
  isDisabled?: boolean
  isWarning?: boolean
}

/** Picks the look of a row's part. A row that can't be used doesn't warn either. */
export const byRowState =
  ({ isDisabled, isWarning }: RowState) =>
  <Look>(disabled: Look, warning: Look, usual: Look) =>
    isDisabled ? disabled : isWarning ? warning : usual
