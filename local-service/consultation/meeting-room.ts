/*
 * Serves a web page on which an owner joins the video consultation from a browser. A short-term
 * token in the address or the sign-in form identifies the owner; then the appointment is looked up
 * among theirs and the room is drawn. The page opens a WebSocket to the video room with a freshly
 * issued call token, and shows whatever picture the room sends.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { findAppointmentOf } from '../appointments/appointments'
import { pathNumber } from '../fields'
import { findOwnerByEmail, owners, type Owner } from '../owners'
import { notFound } from '../refusal'
import { issueCallSecret, readShortTermToken } from '../tokens'
import { vetName } from '../vets'

/**
 * `html` escapes plain strings but keeps nested `html` results as markup, so `content` should
 * itself come from `html`.
 */
const drawPage = (content: unknown) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Video consultation</title>
        <link rel="icon" href="data:," />
        <style>
          body {
            display: grid;
            place-content: center;
            height: 100vh;
            margin: 0;
            background: #141b33;
            color: white;
            font:
              18px/1.5 system-ui,
              sans-serif;
            text-align: center;
          }
          #vet {
            position: fixed;
            inset: 0;
            width: 100%;
            height: 100%;
            object-fit: contain;
          }
          #own {
            position: fixed;
            top: 20px;
            left: 20px;
            width: 96px;
            border-radius: 12px;
            transform: scaleX(-1);
          }
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`

/**
 * The form names no action, so it posts to the address it was loaded from and keeps the market and
 * the appointment.
 */
const drawSignIn = (error = '') =>
  drawPage(html`
    <h1>Sign in to join the vet</h1>
    <form method="post">
      <p><input name="email" type="email" aria-label="E-mail" placeholder="E-mail" required /></p>
      <p><input name="password" type="password" aria-label="Password" placeholder="Password" required /></p>
      <p role="alert">${error}</p>
      <button>Sign in</button>
    </form>
  `)

/**
 * The script tells the end of a consultation from a change: a message without a picture counts as
 * the end only if the vet was visible before. The first message, sent on joining with no picture,
 * therefore leaves the welcome text alone.
 */
const drawRoom = async (owner: Owner, appointmentId: number) => {
  const { id, booking } = findAppointmentOf(owner, appointmentId)
  if (!booking) throw notFound('booked consultation')
  // Issued for the same id that goes into the socket's path, because the video room compares the
  // two.
  const token = await issueCallSecret(id)
  return drawPage(html`
    <h1>Welcome, ${owner.user.firstName}</h1>
    <p id="state">${vetName(booking.vet)} will join you here.</p>
    <img id="vet" alt="The vet" hidden />
    <video id="own" autoplay muted playsinline></video>
    <script>
      const vet = document.getElementById('vet')
      const say = text => (document.getElementById('state').textContent = text)
      const room = new WebSocket('/video/${id}?token=${token}')
      room.onmessage = ({ data }) => {
        const { event, picture } = JSON.parse(data)
        if (event !== 'room') return
        if (!vet.hidden && !picture) say('The consultation is over.')
        vet.hidden = !picture
        if (picture) vet.src = picture
      }
      room.onclose = () => say('The connection was lost. Please load the page again.')
      navigator.mediaDevices.getUserMedia({ video: true, audio: true }).then(
        stream => (document.getElementById('own').srcObject = stream),
        () => say('The vet can’t see you: the browser gives no camera.'),
      )
    </script>
  `)
}

/** The web application's room, for calls that fail on the phone. */
export const meetingRoomRoutes = new Hono()
  .get('/:market/appointments/:id/meeting-room', async context => {
    // A missing `stt` is read as an empty string.
    const uuid = await readShortTermToken(context.req.query('stt') ?? '')
    const owner = owners.find(({ user }) => user.uuid === uuid)
    // `drawRoom` gives a promise, which `context.html` accepts as it is. If no owner matches, the
    // sign-in form comes instead of an error.
    return context.html(owner ? drawRoom(owner, pathNumber(context, 'id')) : drawSignIn())
  })
  .post('/:market/appointments/:id/meeting-room', async context => {
    const { email, password } = await context.req.parseBody()
    // A form field can also arrive as a file or be absent; either is looked up as an empty e-mail.
    const owner = findOwnerByEmail(typeof email === 'string' ? email : '')
    // The check for undefined matters: an owner without a password and a form without that field
    // would otherwise compare as equal.
    if (owner?.password === undefined || owner.password !== password)
      return context.html(drawSignIn('The e-mail or the password is wrong.'))
    // The room is the direct answer to the form, without a redirect.
    return context.html(drawRoom(owner, pathNumber(context, 'id')))
  })
