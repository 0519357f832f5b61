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
 * Calls the box that has come up in the area by its heading, and has it tell the rest. Returns the box, and
 * whether it has another heading than before.
 */
export function nameBox(area: HTMLElement): { box: HTMLElement; isNews: boolean } | undefined {
  // The last box is on top: a page below may be made of a box, too.
  const box = [...area.querySelectorAll<HTMLElement>("[role=dialog]")].at(-1);
  if (!box) return undefined;
  const heading = box.querySelector("h1, h2");
  const title = heading && wordsOf(heading);
  const told = wordsOf(box, heading);
  const name = title || told;
  const isNews = heading !== null && name !== box.getAttribute("aria-label");
  box.setAttribute("aria-label", name);
  box.setAttribute("aria-description", title ? told : "");
  return { box, isNews };
}

/** Moves the focus into that box, for keyboards and screen readers, as soon as no animation hides it any more. */
export function focusBox(area: HTMLElement): void {
  const { box, isNews } = nameBox(area) ?? {};
  const { activeElement } = document;
  // Only the newest box may still wait.
  document.onanimationend = null;
  if (!box || (box.contains(activeElement) && !(isNews && activeElement === box))) return;
  box.tabIndex = -1;
  // Only what gets the focus is read out.
  box.blur();
  box.focus({ preventScroll: true });
  if (document.activeElement !== box)
    document.onanimationend = () => box.isConnected && focusBox(area);
}
