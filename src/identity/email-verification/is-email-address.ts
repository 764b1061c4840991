const MOST_CHARACTERS = 254
const MOST_BEFORE_AT = 64
const MOST_IN_LABEL = 63

const BEFORE_AT = /^(?!`)[\w!#$%&'*+/=?^{|}~`-]+(\.[\w!#$%&'*+/=?^{|}~`-]+)*$/
/** At least two labels. Only the last two must end with a letter or a digit, and the last one begins with a letter. */
const DOMAIN = /^([a-z\d][a-z\d-]*\.)*[a-z\d]([a-z\d-]*[a-z\d])?\.[a-z](-?[a-z\d])+$/i

/** Whether a message can be sent there, as far as the form of the address tells. */
export const isEmailAddress = (text: string) => {
  const [name = '', domain = '', ...others] = text.split('@')
  return (
    others.length === 0 &&
    text.length <= MOST_CHARACTERS &&
    name.length <= MOST_BEFORE_AT &&
    domain.split('.').every(label => label.length <= MOST_IN_LABEL) &&
    BEFORE_AT.test(name) &&
    DOMAIN.test(domain)
  )
}
