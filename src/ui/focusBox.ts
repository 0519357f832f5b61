/** A keyboard and a screen reader go on in the box that has come up in the area. */
export function focusBox(area: HTMLElement): void {
  const box = area.querySelector<HTMLElement>("[role=dialog]");
  if (!box || box.contains(document.activeElement)) return;
  box.tabIndex = -1;
  box.focus({ preventScroll: true });
}
