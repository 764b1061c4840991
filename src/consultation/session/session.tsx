/*
 * Joins the vet's video and the owner's preview inside one video session, once the settings are
 * complete. It holds no state: handlers, properties and the session ref pass through from the
 * parent.
 */
import type { ComponentProps, RefObject } from 'react'
import {
  VetVideo,
  VideoSession,
  type OpenSession,
  type SessionEventHandlers,
  type SubscriberEventHandlers,
} from '~/packages/platform/video'
import type { VideoSettings } from '../video-meeting-api'
import { Publisher } from './publisher'

interface Props extends Pick<ComponentProps<typeof Publisher>, 'buttonPanelVisible' | 'cycleCamera'> {
  sessionRef: RefObject<OpenSession | null>
  data?: VideoSettings
  sessionEventHandlers: SessionEventHandlers
  subscriberEventHandlers: SubscriberEventHandlers
  publisherEventHandlers: ComponentProps<typeof Publisher>['eventHandlers']
  publisherProperties: ComponentProps<typeof Publisher>['properties']
}

/** The vet's video, with the owner's own on top. */
export const Session = ({
  sessionRef,
  data,
  sessionEventHandlers,
  subscriberEventHandlers,
  publisherEventHandlers,
  publisherProperties,
  buttonPanelVisible,
  cycleCamera,
}: Props) => {
  // A missing or empty field keeps the whole session unmounted, so no connection is tried with
  // partial settings. Below, the keys contain the session id: another session remounts both
  // videos, and the suffixes keep the two siblings' keys distinct.
  if (!data?.apiKey || !data.sessionId || !data.videoToken) return null
  return (
    <VideoSession settings={data} sessionRef={sessionRef} eventHandlers={sessionEventHandlers}>
      <VetVideo key={`${data.sessionId}-sub`} eventHandlers={subscriberEventHandlers} />
      <Publisher
        key={`${data.sessionId}-pub`}
        properties={publisherProperties}
        eventHandlers={publisherEventHandlers}
        buttonPanelVisible={buttonPanelVisible}
        cycleCamera={cycleCamera}
      />
    </VideoSession>
  )
}
