/** The folder of the cache where files lie for other applications. */
export const HANDED_OVER = 'handed-over'
