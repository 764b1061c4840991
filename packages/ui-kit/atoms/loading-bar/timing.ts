/** One run from left to right while loading. */
export const RUN_MS = 4000

/** From wherever the line stands to the right end, once everything is loaded. */
export const COMPLETION_MS = 200
