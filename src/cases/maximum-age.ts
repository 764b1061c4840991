/** An appointment or a journal that another open screen has loaded within these seconds is shown again as it is. */
export const MAXIMUM_AGE_SECONDS = 30
