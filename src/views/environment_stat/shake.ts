/** Plays a short animation on each, from its beginning even if it runs. */
export function replay(elements: Iterable<HTMLElement>, className: string): void {
  for (const element of elements) {
    element.classList.remove(className);
    // Otherwise the page wouldn't notice that it was gone.
    void element.offsetWidth;
    element.classList.add(className);
    element.addEventListener("animationend", () => element.classList.remove(className), {
      once: true,
    });
  }
}

/** There is too little of it for what the player wants. */
export const shake = (screen: HTMLElement, selector: string): void =>
  replay(screen.querySelectorAll<HTMLElement>(selector), "cannotAfford");
