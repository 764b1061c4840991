/** How a price looks that is still to come. */
export const SHIMMER_PLACEHOLDER_BASE_STYLE = 'rounded-[4px] opacity-60'
