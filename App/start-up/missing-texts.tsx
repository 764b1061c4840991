import { useState } from 'react'
import i18n from '~/packages/localisation'
import { useUserLocale } from '~/packages/service-access'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'

/** In place of screens that would show the keys of their texts. They come by themselves once the texts are there. */
export const MissingTexts = () => {
  const { locale } = useUserLocale()
  const [isLoading, setIsLoading] = useState(false)

  const retry = () => {
    setIsLoading(true)
    void i18n.changeLanguage(locale).finally(() => setIsLoading(false))
  }

  return isLoading ? <LoadingSpinner fullScreen /> : <LoadFailed testID="MissingTextsRetry" onRetry={retry} />
}
