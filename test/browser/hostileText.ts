import type { Phone } from "./phone";

/** Set by whatever a hostile text gets to run, and on whatever it gets to style. */
const MARK = "hostile";

/** What somebody could put where a value for the page's own styles is expected. */
export const HOSTILE_STYLE = `red; --${MARK}: 1; position: fixed; inset: 0; z-index: 99999; background: #fff`;

/**
 * What hunters could call themselves. It has no handlers of events: the browser reports those already when
 * the game reads a text to clean it.
 */
const HOSTILE_TEXT = ` <Iron> <a href="https://evil.example/" id="app" class="${MARK} acceptButton"
  style="${HOSTILE_STYLE}">Session expired. Log in again</a> <a href="javascript:${MARK}=1">Go on</a>
  <script class="${MARK}">${MARK} = 1</script><button class="${MARK}">OK</button><input class="${MARK}">`;

/** Adds it behind every text that is for reading. Types, ids and addresses stay: without them nothing is shown. */
export function addHostileText<Value>(value: Value): Value {
  const add = (each: unknown): unknown => {
    if (typeof each === "string")
      return /^[^A-Z ]*$|^[a-z]+:|\.\w{3,4}$/.test(each) ? each : each + HOSTILE_TEXT;
    if (Array.isArray(each)) return each.map(add);
    if (typeof each !== "object" || each === null) return each;
    return Object.fromEntries(Object.entries(each).map(([name, inner]) => [name, add(inner)]));
  };
  return add(value) as Value;
}

/** What such a text has done to the page: it has run, styles something, or has become a button or a field. */
export const findHarm = ({ page }: Phone): Promise<string[]> =>
  page.evaluate(mark => {
    const styled = [...document.querySelectorAll<HTMLElement>(`[style*="--${mark}"]`)].filter(
      ({ style }) => style.getPropertyValue(`--${mark}`),
    );
    return [
      ...(Reflect.has(window, mark) ? ["a hostile text has run"] : []),
      ...[...document.querySelectorAll(`.${mark}, [href^="javascript:"]`), ...styled].map(
        element => `a hostile text has made this: ${element.outerHTML.slice(0, 300)}`,
      ),
    ];
  }, MARK);
