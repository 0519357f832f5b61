/** The size of 1 px on a page that is 320 px wide, in px of this page: a tenth of a rem. */
export const pixelSize = (): number =>
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 10;
