/**
 * Changes the page so that what was tapped stays under the thumb, however much opens or closes above it.
 * `find` returns it before the change and, drawn anew, after it.
 */
export function keepUnderThumb(find: () => Element | null, change: () => void): void {
  const before = find()?.getBoundingClientRect().top ?? 0;
  change();
  const tapped = find();
  const scroller = tapped?.closest(".scroller");
  if (tapped && scroller) scroller.scrollTop += tapped.getBoundingClientRect().top - before;
}
