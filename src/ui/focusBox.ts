/** What isn't told: the heading is the box's name, and buttons and fields speak for themselves. */
const UNTOLD =
  "h1, h2, button, nav, .aquaButton, input, select, textarea, [aria-hidden=true], [hidden]";
const SENTENCES = "div, p, li, h3, dt, dd";

/** The words of an element as one would read them out, with a full stop after each sentence. */
function wordsOf(element: Element): string {
  const words = [...element.childNodes]
    .map(node => {
      if (!(node instanceof Element)) return node.nodeType === Node.TEXT_NODE ? node.nodeValue : "";
      return node.matches(UNTOLD) ? "" : (node.getAttribute("aria-label") ?? wordsOf(node));
    })
    .join(" ")
    .replace(/\s+/g, " ")
    .replace(/(\() | (?=[.,:;!?%)])/g, "$1")
    .trim();
  return element.matches(SENTENCES) ? words.replace(/[^.,:!?]$/, "$&.") : words;
}

/**
 * Moves the focus into the box that has come up in the area, for keyboards and screen readers. They begin with
 * the box's heading, and then say what it tells.
 */
export function focusBox(area: HTMLElement): void {
  // The last box is on top: a page below may be made of a box, too.
  const box = [...area.querySelectorAll<HTMLElement>("[role=dialog]")].at(-1);
  if (!box) return;
  const heading = box.querySelector("h1, h2");
  const title = heading && wordsOf(heading);
  const told = wordsOf(box);
  const name = title || told;
  const isNews = heading !== null && name !== box.getAttribute("aria-label");
  box.setAttribute("aria-label", name);
  box.setAttribute("aria-description", title ? told : "");
  const { activeElement } = document;
  if (box.contains(activeElement) && !(isNews && activeElement === box)) return;
  box.tabIndex = -1;
  // Only what gets the focus is read out.
  box.blur();
  box.focus({ preventScroll: true });
}
