/** What the browser does at a press on its back button: it leaves the entry that stands above the page's own. */
export const pressBackButton = () => {
  history.replaceState(null, '')
  dispatchEvent(new PopStateEvent('popstate'))
}
