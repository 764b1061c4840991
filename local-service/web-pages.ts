/*
 * Answers any path under a host with one small page that names the address and greets the visitor.
 * The name comes from the token in the query, matched against the owners by uuid; without a match
 * the greeting is a plain "Welcome".
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { owners } from './owners'
import { readShortTermToken } from './tokens'

/** Stands for the shop, the account site and the other web sites that the application opens: /web/<host>/<path>. */
export const webPageRoutes = new Hono().get('/:host/*', async context => {
  const uuid = await readShortTermToken(context.req.query('stt') ?? '')
  const visitor = owners.find(({ user }) => user.uuid === uuid)
  // Only the first "/web/" is cut, so "/web/shop.example/cart" gives "shop.example/cart". The path
  // has no query, which keeps the token off the page.
  const address = context.req.path.replace('/web/', '')
  // The `html` tag escapes the texts put into it, so a name or path cannot add markup.
  return context.html(
    html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${context.req.param('host')}</title>
          <link rel="icon" href="data:," />
          <style>
            body {
              display: grid;
              place-content: center;
              min-height: 90vh;
              padding: 0 24px;
              color: #141b33;
              font:
                18px/1.5 system-ui,
                sans-serif;
              text-align: center;
              overflow-wrap: anywhere;
            }
          </style>
        </head>
        <body>
          <h1>${visitor ? `Welcome, ${visitor.user.firstName}` : 'Welcome'}</h1>
          <p>The real application opens ${address} here.</p>
        </body>
      </html>`,
  )
})
