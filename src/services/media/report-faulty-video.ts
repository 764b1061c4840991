import { Sentry } from '~/packages/monitoring'

/** What follows the path lets anybody see the video. */
const withoutSignature = (url: string) => url.replace(/[?#].*$/s, '')

export const reportFaultyVideo = (message: string, url: string) =>
  Sentry.captureMessage('A video can’t be played', {
    level: 'error',
    extra: { error: `${message} - [Faulty URL: ${withoutSignature(url)}]` },
  })
