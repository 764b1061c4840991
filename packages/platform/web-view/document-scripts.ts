/** Runs before a page of ours has loaded, which then leaves out its own header and footer. */
export const BEFORE_DOCUMENT = 'window.isNativeApp = true; true'

/** Lets a page's texts follow the system's text size, as those of the application do. */
export const afterDocument = (fontScale: number) => `
  const style = document.createElement('style');
  style.textContent = 'p, li { font-size: ${16 * fontScale}px !important } h1 { font-size: ${30 * fontScale}px !important }';
  document.head.appendChild(style);
  true`
