/*
 * Fetches a page from the address that `answeredAddress` makes of its own.
 */
import { answeredAddress } from '../answered-address'
import { networkFetch } from '../network-fetch'

export const fetchPage = (url: string) => networkFetch(answeredAddress(url))
