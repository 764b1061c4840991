/** A picture that needs no network; phones draw none from such an address. */
export const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800"><path fill="#9cc5e8" d="M0 0h1200v800H0z"/>' +
    '<path fill="#6a9c57" d="M0 560q600-160 1200 0v240H0z"/><circle cx="920" cy="190" r="80" fill="#f6e3a1"/></svg>',
)}`
