const { flavours } = require('../editions/flavour')

/** @typedef {(typeof flavours)[number]} EditionId */

// Ports of their own, so that the journeys can run beside `npm start`, and beside others that set PORT.
const firstPort = Number(process.env.PORT || 8180)

/** The application's page; its local service listens ten ports above. @param {EditionId} edition */
const appPortOf = edition => firstPort + 20 * flavours.indexOf(edition)

/** @param {EditionId} edition */
const servicePortOf = edition => appPortOf(edition) + 10

module.exports = { firstPort, appPortOf, servicePortOf }
