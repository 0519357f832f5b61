const SIDES = ["top", "right", "bottom", "left"] as const;

/** Distances from the sides of the page, in pixels of a 320 wide one: 50 or "50px". */
export type Spot = { readonly [Side in (typeof SIDES)[number]]?: number | string };

/** Moves the element to a spot. Returns whether the spot names any side. */
export function placeAt(element: HTMLElement, place: Spot): boolean {
  const given = SIDES.filter(side => place[side] !== undefined);
  for (const side of given)
    element.style[side] = `${Number.parseInt(String(place[side]), 10) / 10}rem`;
  return given.length > 0;
}
