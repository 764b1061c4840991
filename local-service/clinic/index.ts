import { readFileSync } from 'node:fs'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { runningEdition } from '../editions'
import { confirmByEmail } from '../verification'
import { failureRoutes } from './failures'
import { listMessages } from './outbox'
import { clinicOwnerRoutes } from './owners'
import { clinicPushRoutes } from './push'
import { remoteConfigRoutes } from './remote-config'

/** Read anew each time: who works on the page only reloads it. */
const readPage = () => readFileSync(`${__dirname}/page.html`, 'utf8').replaceAll('{scheme}', runningEdition.APP_SCHEME)

/** Where a person, or a journey, plays the other side. */
export const clinicRoutes = new Hono()
  .get('/', context => context.html(readPage()))
  .get('/:file{page\\.(css|js)}', serveStatic({ root: 'local-service' }))
  .get('/messages', context => context.json(listMessages(context.req.query('to'))))
  // Follows the link of an email.
  .post('/messages/confirm', async context => context.json(await confirmByEmail(context)))
  .route('/failures', failureRoutes)
  .route('/owners', clinicOwnerRoutes)
  .route('/remote-config', remoteConfigRoutes)
  .route('/', clinicPushRoutes)
