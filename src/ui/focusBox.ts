/** What isn't told: buttons and fields speak for themselves. */
const UNTOLD = "button, nav, .aquaButton, input, select, textarea, [aria-hidden=true], [hidden]";
const SENTENCES = "div, p, li, h1, h2, h3, dt, dd";

/**
 * The words of an element as one would read them out, with a full stop after each sentence. `heading`: has been
 * read out as the box's name.
 */
function wordsOf(element: Element, heading?: Element | null): string {
  return [...element.childNodes]
    .map(node => {
      if (!(node instanceof Element)) return node.nodeType === Node.TEXT_NODE ? node.nodeValue : "";
      if (node === heading || node.matches(UNTOLD)) return "";
      const words = node.getAttribute("aria-label") ?? wordsOf(node, heading);
      return node.matches(SENTENCES) ? words.replace(/[^.,:!?]$/, "$&.") : words;
    })
    .join(" ")
    .replace(/\s+/g, " ")
    .replace(/(\() | (?=[.,:;!?%)])/g, "$1")
    .trim();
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
  const told = wordsOf(box, heading);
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
