import i18n from '~/packages/localisation'
import { useUserLocale } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'

/** In place of screens that would show the keys of their texts. They come by themselves once the texts are there. */
export const MissingTexts = () => {
  const { locale } = useUserLocale()
  const [retry, isLoading] = useOneAtATime(() => i18n.changeLanguage(locale))

  if (isLoading) return <LoadingSpinner fullScreen />
  return <LoadFailed testID="MissingTextsRetry" onRetry={() => void retry()} />
}
