/** A version 4 UUID. */
export type RandomUuid = () => string

/** Gives code that looks for `crypto.getRandomValues` a secure one. Called first of all. */
export type InstallRandomValues = () => void
