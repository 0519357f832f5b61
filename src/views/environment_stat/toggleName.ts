import { keepInside } from "#ui/keepInside";

/** The class of an element that shows its name. */
const OPEN = "toolTip-active";

export function closeNames(screen: HTMLElement): void {
  for (const named of screen.querySelectorAll(`.${OPEN}`)) named.classList.remove(OPEN);
}

/** Shows the name of the tapped element for a moment, and no other. A second tap hides it. */
export function toggleName(screen: HTMLElement, named: HTMLElement): void {
  const isOpen = named.classList.contains(OPEN);
  closeNames(screen);
  if (isOpen) return;
  named.classList.add(OPEN);
  keepInside(named.querySelector(".nameTip"), screen);
  const hide = ({ animationName }: AnimationEvent) => {
    if (!animationName.startsWith("nameTip")) return;
    named.classList.remove(OPEN);
    named.removeEventListener("animationend", hide);
  };
  named.addEventListener("animationend", hide);
}
