import { lostNetwork } from '~/packages/platform/network-fetch'

/** Why a web page couldn't be loaded: a web view tells of no more than that nobody answered. */
export const unreachablePage = lostNetwork()
