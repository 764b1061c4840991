import type { ReactElement } from 'react'
import { Trans as FacilityTrans, useTranslation } from 'react-i18next'
import type { TextKey, TextValues } from './text-keys'

type Props<Key extends TextKey> = {
  i18nKey: Key
  /** What each tag of the text is drawn with: `{ bold: <Strong /> }`. */
  components: Record<string, ReactElement>
} & (keyof TextValues<Key> extends never ? { values?: undefined } : { values: TextValues<Key> })

/** Draws a text in which named tags mark some of the words. */
export const Trans = <Key extends TextKey>({ i18nKey, components, values }: Props<Key>) => {
  const { t } = useTranslation()
  return <FacilityTrans t={t} i18nKey={i18nKey} components={components} values={values} />
}
