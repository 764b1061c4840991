const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** For names and other values that are put into a text with markup: they show as they are and mark nothing up. */
export const escapeHtml = (value: string) => value.replace(/[&<>"']/g, character => entities[character] ?? '')
