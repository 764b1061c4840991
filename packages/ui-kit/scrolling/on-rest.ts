const STILL_MS = 120

/** Calls back whenever the element has come to rest after scrolling. */
export const onRest = (element: HTMLElement, callback: () => void) => {
  if ('onscrollend' in element) {
    element.addEventListener('scrollend', callback)
    return () => element.removeEventListener('scrollend', callback)
  }

  let still: ReturnType<typeof setTimeout>
  const wait = () => {
    clearTimeout(still)
    still = setTimeout(callback, STILL_MS)
  }
  const older: HTMLElement = element
  older.addEventListener('scroll', wait)
  return () => {
    clearTimeout(still)
    older.removeEventListener('scroll', wait)
  }
}
