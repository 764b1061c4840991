/** What lies dark over the video: a white text on it can be read in a bright room too. */
export const OVER_VIDEO = 'bg-dark/97'
