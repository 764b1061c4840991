import { useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { fetchPage } from '~/packages/platform/fetch-page'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade, HTMLRenderer, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'

interface LegalDocument {
  title?: string
  /** HTML. */
  content?: string
}

const readDocument = async (url: string) => {
  const answer = await fetchPage(url)
  if (!answer.ok) throw new Error('No legal document')
  return (await answer.json()) as LegalDocument | null
}

/** A document that the service keeps as text, such as the terms of an owner in Canada. */
export const LegalInfoHtmlScreen = () => {
  const { url } = useRoute<ScreenRoute<'LegalInfoHtml'>>().params
  const [document, setDocument] = useState<LegalDocument | null | 'loading' | 'failed'>('loading')
  const [failure, setFailure] = useState<unknown>()

  const load = useCallback(() => {
    let isWanted = true
    const show = (found: typeof document) => isWanted && setDocument(found)
    readDocument(url).then(show, (error: unknown) => {
      setFailure(error)
      show('failed')
    })
    return () => void (isWanted = false)
  }, [url])
  useEffect(load, [load])

  const retry = () => {
    setDocument('loading')
    load()
  }

  if (document === 'loading') return <LoadingSpinner fullScreen withFadeAnimation />
  if (document === 'failed') return <LoadFailed testID="LegalInfoHtmlRetry" failure={failure} onRetry={retry} />
  return (
    <Fade style={tw`flex-1 bg-light`}>
      <ScrollView testID="LegalInfoHtml" contentContainerStyle={tw`${COLUMN} px-5 pb-8 pt-4`}>
        {!!document?.title && !!document.content && (
          <>
            <Typography type="h3" text={document.title} extraStyle="mb-4" />
            <HTMLRenderer HTML={document.content} />
          </>
        )}
      </ScrollView>
    </Fade>
  )
}
