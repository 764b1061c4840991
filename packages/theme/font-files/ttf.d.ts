declare module '*.ttf' {
  /** An address in the browser, a number on phones. */
  const file: string | number
  export default file
}
