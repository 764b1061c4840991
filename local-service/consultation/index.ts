/*
 * Joins the routes and clinic sections of video consultations into one feature. The meeting room
 * is mounted at the root because its own paths begin with the market, while the other routes get
 * their prefix here.
 */
import { Hono } from 'hono'
import type { Feature } from '../feature'
import { callEventRoutes } from './call-events'
import { callsSection } from './calls-section'
import { meetingRoomRoutes } from './meeting-room'
import { ratingRoutes } from './ratings'
import { roomsSection } from './rooms-section'
import { videoRoomRoutes } from './video-rooms'
import { videoSettingsRoutes } from './video-settings'

export const consultation: Feature = {
  routes: new Hono()
    .route('/api/appointments', callEventRoutes)
    .route('/api/v2/appointments', ratingRoutes)
    .route('/api/v2/appointments', videoSettingsRoutes)
    .route('/video', videoRoomRoutes)
    .route('/', meetingRoomRoutes),
  clinic: [callsSection, roomsSection],
}
