export const isWebAddress = (link: string) => /^https?:/i.test(link)
