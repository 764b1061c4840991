/*
 * Shows the text components, from plain styles to text that carries markup. Typography runs
 * through one list of types twice, on the normal and on the dark ground, and then shows its
 * special states. The other examples pass emphasis as nested elements, links as anchors in a
 * string, and a whole document as HTML.
 */
import { HTMLRenderer, Strong, Typography, TypographyWithLinks } from '~/packages/ui-kit/atoms'
import { Example } from './example'

/**
 * Both grounds draw from this list, so a type added here appears on each. The const assertion lets
 * every entry pass as a type prop.
 */
const types = ['h1', 'h2', 'h3', 'body', 'primary', 'secondary', 'tertiary'] as const
/**
 * A single word without spaces. As h1 it tries the width, and twice in one text it makes the limit
 * to one line visible.
 */
const longWord = 'Hundekrankenversicherungsbescheinigung'

export const TypographyExamples = () => (
  <>
    <Example>
      {types.map(type => (
        <Typography key={type} type={type} text={`${type}: your dog feels better`} />
      ))}
    </Example>
    <Example on="dark">
      {types.map(type => (
        <Typography key={type} type={type} inverted text={`${type}: your dog feels better`} />
      ))}
    </Example>
    <Example>
      <Typography type="h1" text={longWord} />
      <Typography type="primary" warning text="Something is missing here" />
      <Typography text="A text that can be pressed" onPress={() => undefined} />
      <Typography numberOfLines={1} text={`One line only, whatever comes: ${longWord} ${longWord}`} />
    </Example>
    <Example isDisabled>
      <Typography type="primary" disabled text="Not to be used now" />
    </Example>
  </>
)

/**
 * The text prop gets a fragment here, not a string, which lets a bold part stand in the middle of
 * a sentence.
 */
export const StrongExamples = () => (
  <Example>
    <Typography
      text={
        <>
          You can cancel until <Strong>30 minutes</Strong> before the call.
        </>
      }
    />
  </Example>
)

export const TypographyWithLinksExamples = () => (
  <Example>
    <TypographyWithLinks text="Write to <a href='mailto:support@quilmar.example'>our support</a> or read <a href='https://quilmar.example/help'>what others asked</a>." />
  </Example>
)

/**
 * Mixes headings, inline marks, both kinds of lists and a quote with two things that should have
 * no effect: a link with a javascript: address and a script. The script would change the
 * document's title, so running it would leave a visible trace.
 */
const treatment = `
  <h1>After the call</h1>
  <h2>Treatment</h2>
  <p>Give <b>Milo</b> half a tablet <em>twice</em> a day.<br>More in <a href="https://quilmar.example/help">our guide</a>,
  and nothing behind <a href="javascript:alert(1)">this</a>.</p>
  <h3>Food</h3>
  <ul><li>Boiled rice, in small portions</li><li>Plenty of water</li></ul>
  <ol><li>Day one: rest</li><li>Day two: short walks, and only where the ground is even and dry</li></ol>
  <blockquote>Call again if it doesn’t get better.</blockquote>
  <script>document.title = 'Scripts must not run'</script>`

export const HTMLRendererExamples = () => (
  <Example>
    <HTMLRenderer HTML={treatment} />
  </Example>
)
