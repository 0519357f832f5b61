/** Moves the focus into the box that has come up in the area, for keyboards and screen readers. */
export function focusBox(area: HTMLElement): void {
  // The last box is on top: a page below may be made of a box, too.
  const box = [...area.querySelectorAll<HTMLElement>("[role=dialog]")].at(-1);
  if (!box || box.contains(document.activeElement)) return;
  box.tabIndex = -1;
  box.focus({ preventScroll: true });
}
