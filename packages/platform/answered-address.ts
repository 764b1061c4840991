import { localService } from './local-service'

/** These endings are reserved: the web has nobody who answers there. */
const nobodysHost = /^https?:\/\/([\w.-]+\.(example|test))(?=[/?#]|$)/i

/** In the browser the local service also stands in for the firm's web sites: the shop, legal texts, advice. */
export const answeredAddress = (address: string) => address.replace(nobodysHost, `${localService}/web/$1`)
