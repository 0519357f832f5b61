const OPEN = "toolTip-active";

export function closeNames(screen: HTMLElement): void {
  for (const named of screen.querySelectorAll(`.${OPEN}`)) named.classList.remove(OPEN);
}

/** Shows for a moment the name in what was tapped, and no other. A second tap hides it. */
export function toggleName(screen: HTMLElement, named: HTMLElement): void {
  const isOpen = named.classList.contains(OPEN);
  closeNames(screen);
  if (isOpen) return;
  named.classList.add(OPEN);
  const hide = ({ animationName }: AnimationEvent) => {
    if (!animationName.startsWith("nameTip")) return;
    named.classList.remove(OPEN);
    named.removeEventListener("animationend", hide);
  };
  named.addEventListener("animationend", hide);
}

/** Plays a short animation on each, from its beginning even if it runs. */
export function replay(elements: Iterable<HTMLElement>, className: string): void {
  for (const element of elements) {
    element.classList.remove(className);
    // Otherwise the page wouldn't notice that it was gone.
    void element.offsetWidth;
    element.classList.add(className);
  }
}

/** There is too little of it for what the player wants. */
export const shake = (screen: HTMLElement, selector: string): void =>
  replay(screen.querySelectorAll<HTMLElement>(selector), "cannotAfford");
