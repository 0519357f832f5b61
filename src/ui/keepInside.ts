/** Moves a name that has come up over a tile inwards where it would stick out of its screen. */
export function keepInside(name: HTMLElement | null, screen: Element | null): void {
  if (!name || !screen) return;
  name.style.marginLeft = "";
  const { left, right } = name.getBoundingClientRect();
  const box = screen.getBoundingClientRect();
  const shift = Math.max(0, box.left - left) + Math.min(0, box.right - right);
  name.style.marginLeft = `${shift}px`;
}
