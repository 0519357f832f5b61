import type { Route } from "playwright-core";
import { makeChance } from "../../practice/hunting";
import { addHostileText, findHarm, HOSTILE_STYLE } from "./hostileText";
import type { Phone } from "./phone";

/**
 * The number of fields in each screen's replies. More fields find more faults: `FIELDS=50 npx vitest run …`.
 */
const NUM_FIELDS = Number(process.env.FIELDS ?? 2);
/** Paths of replies that come with a screen. The catalogue and the player come at the start. */
const PATH = /\/api\/(get\/(?!.*\ball\b|user\/me|donationrewards|settings)[^?]*)/;
const NONSENSE = /Something unexpected|\b(NaN|undefined|null)\b|\[object/;

interface Fault {
  path: string;
  /** The path of the field in the reply. */
  field: string[];
  value: unknown;
}

/** Collects the replies that screens get, and checks what happens to the screens when a field is wrong. */
export class Replies {
  private readonly heard = new Map<string, unknown>();
  private fault: Fault | undefined;
  private isHostile = false;

  constructor(private readonly phone: Phone) {}

  async listen(): Promise<void> {
    await this.phone.page.route(PATH, route => this.answer(route));
  }

  private async answer(route: Route): Promise<void> {
    const { fault, isHostile } = this;
    const path = PATH.exec(route.request().url())?.[1] ?? "";
    const response = await route.fetch();
    const json = await response.json();
    if (fault?.path === path) spoil(json, fault);
    else if (!fault && !isHostile) this.heard.set(path, json);
    await route.fulfill({ response, json: isHostile ? addHostileText(json) : json });
  }

  forget(): void {
    this.heard.clear();
  }

  /**
   * Opens the screen again: first with a hostile text behind all that one reads, then each time with one
   * field that is null or hostile, or a word in place of a number.
   */
  async spoil(address: string, wanted: string): Promise<string[]> {
    const { phone } = this;
    const chance = makeChance("spoiled", address);
    const hostility = makeChance("hostile", address);
    const faults = [...this.heard].flatMap(([path, reply]) =>
      findFields(reply).map((field): Fault => {
        const sent = read(reply, field);
        const text = typeof sent === "string" && hostility() < 0.5 ? HOSTILE_STYLE : null;
        return { path, field, value: typeof sent === "number" ? "many" : text };
      }),
    );
    const found: string[] = [];
    const reopen = async (prepare: () => void) => {
      await phone.goTo("#/camp");
      await phone.see(".campView");
      prepare();
      await phone.goTo(address.replace(/^[^#]*/, ""));
      // A list may be empty now: then the element that was waited for isn't there.
      const place = phone.find(wanted).first();
      await place.waitFor({ timeout: 1500 }).catch(() => {});
      const [nonsense = ""] = NONSENSE.exec(await phone.read("#app")) ?? [];
      const errors = [...phone.errors.splice(0), ...(await findHarm(phone))];
      if (nonsense || errors.length > 0)
        found.push(`with ${JSON.stringify(this.fault ?? "hostile texts")}: ${nonsense} ${errors}`);
    };
    if (this.heard.size > 0)
      await reopen(() => {
        this.isHostile = true;
      });
    this.isHostile = false;
    for (let left = NUM_FIELDS; left > 0 && faults.length > 0; left -= 1)
      await reopen(() => {
        [this.fault] = faults.splice(Math.floor(chance() * faults.length), 1);
      });
    this.fault = undefined;
    return found;
  }
}

/** All fields of a reply, each once: one entry stands for all of a list. */
function findFields(value: unknown, way: string[] = []): string[][] {
  if (typeof value !== "object" || value === null) return [];
  const entries = Object.entries(value).filter(([name]) => name !== "user");
  const isList = entries.every(([name]) => /^\d+$/.test(name));
  return (isList ? entries.slice(0, 1) : entries).flatMap(([name, each]) => [
    [...way, name],
    ...findFields(each, [...way, name]),
  ]);
}

const read = (reply: unknown, field: string[]): unknown =>
  field.reduce<unknown>((value, name) => Object(value)[name], reply);

function spoil(reply: unknown, { field, value }: Fault): void {
  const place = read(reply, field.slice(0, -1));
  if (typeof place === "object" && place) Reflect.set(place, field.at(-1) ?? "", value);
}
