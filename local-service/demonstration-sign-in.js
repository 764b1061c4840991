const email = 'robin@example.com'
const password = 'goodboy1'

/** How the demonstration owner signs in: `npm start` names it. */
module.exports = { email, password }
