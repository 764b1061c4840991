import { html } from 'hono/html'
import type { Visit } from './visit'

/** Only this stand-in has it, so it stands apart, and in English in every language. */
export const demonstrationButton = (visit: Visit) => html`
  <aside lang="en">
    <form method="post" action="${visit.linkTo('/u/demonstration')}">
      <button class="button second" data-testid="DemonstrationButton">Sign in as the demonstration owner</button>
    </form>
  </aside>
`
