/*
 * Describes one edition's brand as drawings that take their colours when they are drawn. The same
 * sign serves alone, as the logo and above the name on the welcome screen.
 */
import { dayScene } from '../drawings/welcome-scenes'
import type { Brand } from './brand'

/** A speech bubble that is a cat. */
const sign = (colour: string) =>
  `<path fill="${colour}" fill-rule="evenodd" d="M12 12c0-4 4.5-6 7.5-3.4L33 20h34L80.5 8.6C83.5 6 88 8 88 12v42a26 26 0 0 1-26 26H46L28 94c-2 1.5-5 .3-5-2.5V79a26 26 0 0 1-11-21ZM36 44a5.5 5.5 0 1 0 0 11 5.5 5.5 0 0 0 0-11Zm28 0a5.5 5.5 0 1 0 0 11 5.5 5.5 0 0 0 0-11Z"/>`

/** Arimo, bold. */
const letters =
  'M21.8-19.3 16.7 0H8L-.2-31.7h7.8l4 18.8.6 2.7.6 2.7.5-2.8.6-2.8 5-18.6h8.8l4.9 18.6.5 2.2.7 3.4.6-2.8.6-2.8 4.2-18.6h7.6L38.5 0h-8.7l-5.1-19.3-.5-2.3-.9-4.2-.7 3.2q-.3 1.7-.8 3.3m55.2 5H56.7q0 4.7 1.7 7 1.7 2.4 4.8 2.4 2.2 0 3.6-1t2-2.8l7.7.7Q73.2.6 62.8.6q-7.1 0-10.9-4.2T48-16q0-7.8 3.9-12.1T63-32.3q6.8 0 10.4 4.5T77-14.5zm-20.3-5.1H69q-.2-3.9-1.8-5.8t-4.4-1.9-4.4 2-1.7 5.7M90.5-17V0h-8.3v-28.8l-.2-2.9h7.8L90-30l.2 2.6v2h.1q1.7-3.6 4.2-5.3 2.6-1.6 6-1.6 5.1 0 7.8 3.1t2.7 9.1V0h-8.2v-17.8q0-4.2-1.4-6.3t-4.3-2q-3 0-4.8 2.5-1.8 2.6-1.8 6.6m27.4-26.5h8.2V0h-8.2zm45.8 27.6q0 7.7-4.3 12.1T147.6.6t-11.7-4.4-4.2-12.1q0-7.6 4.2-12t11.8-4.4q7.8 0 11.9 4.2t4.1 12.2m-8.6 0q0-5.6-1.9-8.2t-5.4-2.5q-3.7 0-5.6 2.6-1.9 2.7-1.9 8.1t1.9 8.1 5.3 2.8q3.8 0 5.7-2.7t1.9-8.2'

/**
 * The welcome ground is `cut`, so the welcome logo keeps to `ink` and `second`: a shape in `cut`
 * would vanish on it.
 */
export const brand: Brand = {
  sign,
  logo: { viewBox: '0 0 100 100', draw: ({ cut }) => sign(cut) },
  welcomeLogo: {
    viewBox: '-40 -24 410 236',
    // The view runs from -40 to 370, so its middle is 165. The sign, 100 wide and moved by 115, is
    // centred there; the scaled letters run from about 91 to 238, which centres them too.
    draw: ({ ink, second }) =>
      `<g transform="translate(115 16)">${sign(second)}</g><path fill="${ink}" transform="translate(91 172) scale(.9)" d="${letters}"/>`,
  },
  welcomeScene: dayScene,
  welcomeGround: 'cut',
}
