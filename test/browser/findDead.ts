import type { Page } from "playwright-core";

/** Selectors whose handlers only keep a tap from the row that the button stands in. */
const STOPPERS = [".preventDefault", ".pictureRow > :is(.side, .below)"];

/**
 * Buttons that can be tapped, but whose taps no view handles. Each is tapped while no selector matches: so
 * nothing happens, and one sees which selectors were tried.
 */
export const findDead = (page: Page): Promise<string[]> =>
  page.evaluate(stoppers => {
    const { matches } = Element.prototype;
    let isAlive = false;
    Element.prototype.matches = function (this: Element, selector: string) {
      isAlive ||= matches.call(this, selector) && !stoppers.includes(selector);
      return false;
    } as typeof matches;
    const dead: string[] = [];
    for (const button of document.querySelectorAll("button:not(:disabled), a:not([href])")) {
      if (button.ariaDisabled === "true") continue;
      isAlive = false;
      button.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
      if (isAlive) continue;
      const place = button.closest("section[id]")?.id ?? "";
      const [tag] = button.outerHTML.split(">");
      dead.push(`${place} does nothing when tapped: ${tag}> ${button.textContent?.trim()}`);
    }
    Element.prototype.matches = matches;
    return dead;
  }, STOPPERS);
