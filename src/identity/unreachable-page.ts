/** Why a web page couldn't be loaded: a web view tells of no more than that nobody answered. */
export const unreachablePage = new TypeError('Network request failed')
