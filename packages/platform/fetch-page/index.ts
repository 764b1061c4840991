import { networkFetch } from '../network-fetch'

/** Reads a page of the firm's web sites. */
export const fetchPage = (url: string) => networkFetch(url)
