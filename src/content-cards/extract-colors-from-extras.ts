import type { ContentCard } from './content-card'

/** The classes of a card's colours: those that were set on it, or the usual ones. */
export const extractColorsFromExtras = ({ extras }: Pick<ContentCard, 'extras'>) => {
  const color = (kind: 'bg' | 'text', name: string, usual: string) =>
    extras?.[name] ? `${kind}-[${extras[name]}]` : usual
  return {
    twBackgroundColor: color('bg', 'background-color', 'bg-green-supporting'),
    twTitleColor: color('text', 'title-color', 'text-white-1'),
    twBodyColor: color('text', 'body-color', 'text-white-2'),
  }
}
