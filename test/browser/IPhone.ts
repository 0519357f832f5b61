import { type ChildProcess, spawn } from "node:child_process";
import { createServer } from "node:net";
import type { AnyPhone, Place } from "./AnyPhone";
import { PATIENCE } from "./patience";

type Size = readonly [width: number, height: number];
type Deed = "see" | "tap" | "read" | "type";

/** As much of a small phone's page as Safari's bars leave. */
const SMALL: Size = [390, 600];
/** The letters that are told when something is missing. */
const SCREENFUL = 600;
/** Milliseconds between two looks at the page. */
const PAUSE = 50;

/** As on a phone, scroll bars take no room. Nothing moves for long, so that nobody has to wait. */
const STYLE = `
  ::-webkit-scrollbar { display: none }
  *, ::before, ::after {
    animation-duration: 1ms !important;
    animation-delay: 0s !important;
    animation-iteration-count: 1 !important;
    transition-duration: 0s !important;
    transition-delay: 0s !important;
  }`;

/**
 * An iPhone with iOS 16.0 in a player's hand: its engine, which runs without a display and speaks the WebDriver
 * protocol. The engine's window has a size of its own, so the game stands in a frame there.
 */
export class IPhone implements AnyPhone {
  /** All errors that its pages have reported, also those that they caught. A page's own come when it closes. */
  readonly errors: string[] = [];
  /** Code that runs before the page's own. */
  private readonly preparations = [call(listen, STYLE)];

  private constructor(
    private readonly server: string,
    private readonly session: string,
    private readonly driver: ChildProcess,
  ) {}

  static async take(server: string): Promise<IPhone> {
    const port = await findPort();
    const driver = spawn("WPEWebDriver", [`--port=${port}`], { stdio: "ignore" });
    const sessions = `http://127.0.0.1:${port}/session`;
    const cog = { binary: "/usr/bin/cog", args: ["--automation", "--platform=headless"] };
    const capabilities = { alwaysMatch: { "wpe:browserOptions": cog } };
    const { sessionId } = await until("start", () =>
      post(sessions, { capabilities }).catch(() => undefined),
    );
    return new IPhone(server, `${sessions}/${sessionId}`, driver);
  }

  async putAway(): Promise<void> {
    try {
      await this.closePage();
    } finally {
      // Without this the engine would outlive its driver, and play on.
      await fetch(this.session, { method: "DELETE" }).catch(() => {});
      this.driver.kill();
    }
  }

  /** Opens the game as on a phone that has never seen it. */
  async open(address: string, [width, height] = SMALL): Promise<void> {
    await this.closePage();
    await post(`${this.session}/url`, { url: `${this.server}credits.txt` });
    await this.evaluate(
      ([address, width, height, code]) => {
        localStorage.clear();
        const frame = document.createElement("iframe");
        frame.style.cssText = `position: fixed; inset: 0; width: ${width}px; height: ${height}px; border: 0`;
        // The page in the frame calls it before anything else.
        Object.assign(window, { prepare: (page: typeof globalThis) => page.eval(code) });
        frame.src = address;
        document.body.replaceChildren(frame);
      },
      [this.server + address, width, height, this.preparations.join(";")] as const,
    );
    await post(`${this.session}/frame`, { id: 0 });
  }

  private async closePage(): Promise<void> {
    const readErrors = () => (window as unknown as { errors?: string[] }).errors ?? [];
    this.errors.push(...(await this.evaluate(readErrors, undefined)));
  }

  async prepare<A>(change: (given: A) => void, given: A): Promise<void> {
    this.preparations.push(call(change, given));
  }

  evaluate<T, A>(look: (given: A) => T, given: A): Promise<T> {
    const script = `return (${look})(...arguments)`;
    return post(`${this.session}/execute/sync`, { script, args: [given ?? null] });
  }

  async see(what: string, patience?: number): Promise<void> {
    await this.reach("see", what, "", patience);
  }

  async tap(what: string): Promise<void> {
    await this.reach("tap", what);
  }

  async type(what: string, text: string): Promise<void> {
    await this.reach("type", what, text);
  }

  read(what: string): Promise<string> {
    return this.reach("read", what);
  }

  count(selector: string): Promise<number> {
    return this.evaluate(selector => document.querySelectorAll(selector).length, selector);
  }

  /** All in one step: its clock doesn't stand still, and a box that moves would bring something else there. */
  tapWhere<A>(find: (given: A) => Place | undefined, given: A): Promise<boolean> {
    const script = `
      const place = (${find})(...arguments);
      if (place) document.elementFromPoint(place.x, place.y)
        ?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
      return Boolean(place);`;
    return post(`${this.session}/execute/sync`, { script, args: [given] });
  }

  /** Its clock can't be set: the game takes its own time. */
  async pass(): Promise<void> {
    await new Promise(resolve => setTimeout(resolve, PAUSE));
  }

  /** Waits until the page stands: after the first frame cards find their columns, and pictures their size. */
  async settle(): Promise<void> {
    const script = `
      const [done] = arguments;
      requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done, ${PAUSE})));`;
    await post(`${this.session}/execute/async`, { script, args: [] });
  }

  private async reach(deed: Deed, what: string, text = "", patience?: number): Promise<string> {
    const look = () => this.evaluate(reach, [deed, what, text] as const);
    try {
      return await until(`${deed} "${what}"`, look, patience);
    } catch (error) {
      const words = await this.evaluate(() => document.body.textContent, undefined);
      throw new Error(`${error}\nOne reads: ${words.replace(/\s+/g, " ").slice(0, SCREENFUL)}`);
    }
  }
}

const call = <A>(change: (given: A) => void, given: A): string =>
  `(${change})(${JSON.stringify(given) ?? ""})`;

/** Runs in the page. Keeps its errors. */
function listen(style: string): void {
  const errors: string[] = [];
  Object.assign(window, { errors });
  addEventListener("error", ({ message, error }) => {
    // Without one, cards have only found their columns in two steps.
    if (error) errors.push(`${message}\n${error.stack}`);
  });
  console.error = (...words: unknown[]) => errors.push(words.join(" "));
  addEventListener("DOMContentLoaded", () => {
    document.head.appendChild(document.createElement("style")).textContent = style;
  });
}

/**
 * Runs in the page. Does something with the first element that a player would point at by its words or label, or
 * that a selector names. Returns what one reads there, and nothing while it is missing or covered.
 */
function reach([deed, what, text]: readonly [Deed, string, string]): string | undefined {
  const { errors } = window as unknown as { errors: string[] };
  // Nobody has to wait for what will never come.
  if (errors.length > 0) throw new Error(errors.join("\n"));
  const isSelector = /^[.#[]/.test(what);
  const has = (words: string | null) =>
    words?.replace(/\s+/g, " ").toLowerCase().includes(what.toLowerCase());
  const isMeant = (element: Element) =>
    isSelector ||
    has(element.ariaLabel) ||
    (has(element.textContent) && ![...element.children].some(child => has(child.textContent)));
  const found = [...document.querySelectorAll(isSelector ? what : "body *")].find(
    element =>
      isMeant(element) &&
      element.getClientRects().length > 0 &&
      getComputedStyle(element).visibility === "visible",
  );
  if (!found) return;
  if (deed === "tap") {
    found.scrollIntoView({ block: "center" });
    const { x, y, width, height } = found.getBoundingClientRect();
    const hit = document.elementFromPoint(x + width / 2, y + height / 2);
    if (!found.contains(hit)) return;
    hit?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
  }
  if (deed === "type") {
    (found as HTMLInputElement).value = text;
    found.dispatchEvent(new Event("input", { bubbles: true }));
  }
  return found.textContent;
}

async function until<T>(
  deed: string,
  look: () => Promise<T | null | undefined>,
  patience = PATIENCE,
): Promise<T> {
  const end = performance.now() + patience;
  while (performance.now() < end) {
    const found = await look();
    if (found != null) return found;
    await new Promise(resolve => setTimeout(resolve, PAUSE));
  }
  throw new Error(`Couldn't ${deed}`);
}

async function post(address: string, body: object) {
  const reply = await fetch(address, { method: "POST", body: JSON.stringify(body) });
  const { value } = await reply.json();
  if (!reply.ok) throw new Error(`${value.error}: ${value.message}`);
  return value;
}

const findPort = (): Promise<number> =>
  new Promise(resolve => {
    const server = createServer().listen(0, "127.0.0.1", () => {
      const address = server.address();
      server.close(() => resolve(typeof address === "object" ? (address?.port ?? 0) : 0));
    });
  });
