/** Plays a short animation on each element, from its beginning even if it runs. */
export function replay(elements: Iterable<HTMLElement>, className: string): void {
  for (const element of elements) {
    element.classList.remove(className);
    // Reading the width makes the page notice that the class was gone.
    void element.offsetWidth;
    element.classList.add(className);
    element.addEventListener("animationend", () => element.classList.remove(className), {
      once: true,
    });
  }
}

/** Shakes a number, because there is too little for what the player wants. */
export const shake = (screen: HTMLElement, selector: string): void =>
  replay(screen.querySelectorAll<HTMLElement>(selector), "cannotAfford");
