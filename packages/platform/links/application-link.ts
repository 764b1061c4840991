/** They run code or read files, and open no application. */
const innerSchemes = ['about', 'blob', 'content', 'data', 'file', 'javascript']

/**
 * The link that starts another application, or nothing when it starts none. Pages write Android's as
 * `intent://pay?id=1#Intent;scheme=bank;package=…;end`.
 */
export const applicationLink = (link: string) => {
  const [, address, details] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? []
  const scheme = details && /(?:^|;)scheme=([^;]+)/.exec(details)?.[1]
  const target = scheme ? `${scheme}:${address}` : link
  const [, targetScheme] = /^([a-z][a-z\d+.-]*):/i.exec(target) ?? []
  return targetScheme && ![...innerSchemes, 'intent'].includes(targetScheme.toLowerCase()) ? target : undefined
}
