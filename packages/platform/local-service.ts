/**
 * In the browser the local service answers. It listens ten ports above the page, so several pairs can run at once.
 */
export const localService = `http://${location.hostname}:${Number(location.port) + 10}`
