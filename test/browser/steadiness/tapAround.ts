import type { Route } from "playwright-core";
import { expect } from "vitest";
import { makeChance } from "../../../practice/hunting";
import { type Phone, test } from "../phone";

/** More taps find more faults: `TAPS=500 npx vitest run …`. */
const NUM_TAPS = Number(process.env.TAPS ?? 50);
/** One for each kind of screen; the last two lead nowhere. */
const ADDRESSES =
  "camp journal journal/2 journaltheme mice mice/town mice/town/mayor titles map travel trap trap/effectiveness trap/favourites shield aura tasks tasks/page/daily tasks/help inventory/categories/ inventory/browse/bait inventory/browse/weapon inventory/hint/bait inventory/item/terre_ricotta_potion inventory/item/supply_pack_convertible crafting crafting/table crafting/recipes crafting/recipe/soap_trinket_recipe crafting/hammer shops shops/bait shops/bait/cheddar_cheese/purchase kingscart shops/premium marketplace marketplace/mylist marketplace/buy/cheddar_cheese marketplace/sell/brie_cheese marketplacehistory friends friendscategory profile/me profile/wx_otto profile/airship/wx_skye settings settings/personalinfo settings/notifications login mice/nowhere/nobody inventory/item/nothing".split(
    " ",
  );

type Chance = () => number;

const pick = <Each>(list: readonly Each[], chance: Chance): Each =>
  list[Math.floor(chance() * list.length)] as Each;

/** Leaves fields out, here and there, and says of others that there is nothing. */
function withGaps(value: unknown, chance: Chance): unknown {
  if (Array.isArray(value)) return value.map(each => withGaps(each, chance));
  if (typeof value !== "object" || value === null) return value;
  const kept = Object.entries(value).filter(() => chance() > 0.1);
  return Object.fromEntries(
    kept.map(([name, each]) => [name, chance() < 0.1 ? null : withGaps(each, chance)]),
  );
}

/** What may become of a request on a bad day. */
const TROUBLES: Record<string, (route: Route, chance: Chance) => Promise<void>> = {
  refusal: route =>
    route.fulfill({ status: 400, json: { error: { code: 400, message: "The miller says no." } } }),
  "a busy server": route => route.fulfill({ status: 400, json: { error: { code: 500 } } }),
  "a lost connection": route => route.abort(),
  "a late answer": async route => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    await route.continue();
  },
  "another page": route => route.fulfill({ contentType: "text/html", body: "<h1>Welcome!</h1>" }),
  "no answer": route => route.fulfill({ json: null }),
  "an empty list": route => route.fulfill({ json: [] }),
  gaps: async (route, chance) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: withGaps(await response.json(), chance) });
  },
};

interface Control {
  x: number;
  y: number;
  name: string;
}

/** Every link, button and field that a finger reaches. */
const findControls = (phone: Phone): Promise<Control[]> =>
  phone.page.evaluate(() =>
    [...document.querySelectorAll("a[href], button, input")].flatMap(element => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const x = left + width / 2;
      const y = top + height / 2;
      const isOnTop = element.contains(document.elementFromPoint(x, y));
      return isOnTop ? { x, y, name: `${element.className} ${element.textContent.trim()}` } : [];
    }),
  );

/** Sooner or later each screen offers some. */
async function awaitControls(phone: Phone): Promise<Control[]> {
  let controls: Control[] = [];
  const look = async () => {
    controls = await findControls(phone);
    return controls.length;
  };
  await expect.poll(look, { timeout: 8000, message: "a way out" }).toBeGreaterThan(0);
  return controls;
}

/** The way of a player who only wants to get back to his camp. */
async function goHome(phone: Phone): Promise<void> {
  const ways = [/closeButton/, /loginButton/, /continueGame/, /btn camp/, /button|back|chest/i];
  for (let step = 0; step < 20; step += 1) {
    if (await phone.find("#app:not(.hasOverlay) .campView").isVisible()) return;
    if (await phone.find("#app:not(.hasOverlay) [name=password]").isVisible()) {
      await phone.type("[name=username]", "practice");
      await phone.type("[name=password]", "practice");
    }
    const controls = await awaitControls(phone);
    const way = ways.map(words => controls.find(({ name }) => words.test(name))).find(Boolean);
    if (way) await phone.page.touchscreen.tap(way.x, way.y);
    await phone.page.waitForTimeout(300);
  }
  throw new Error("No way leads back to the camp");
}

/** A tireless tapper and an unreliable server. Another seed finds other faults. */
export const tapAround = (seed: string) =>
  test("nothing breaks, and the camp is never far", async ({ phone }) => {
    const { page } = phone;
    let isBadDay = false;
    let asked: string[] = [];
    await page.route("**/api/**", async route => {
      const path = route.request().url().split("/api/")[1] ?? "";
      // A pin that is taken off again goes to the same path.
      asked.push(`${path} ${route.request().postData()}`);
      const chance = makeChance(seed, `${asked.length} ${path}`);
      // The catalogue comes in many pieces: it would never be complete.
      const isTrouble = isBadDay && chance() < (/all$|donation/.test(path) ? 0.01 : 0.5);
      const trouble = isTrouble ? TROUBLES[pick(Object.keys(TROUBLES), chance)] : undefined;
      // The page may have given the request up.
      await (trouble?.(route, chance) ?? route.continue()).catch(() => {});
    });
    await phone.open("?horn=0&event=all&location=labyrinth");
    await phone.see(".campView");
    // From now on five times as fast, so that whatever waits or gives up does so in time.
    await page.evaluate(() => {
      const { setTimeout } = window;
      const hurry = (run: () => void, time = 0, ...values: unknown[]) =>
        setTimeout(run, time / 5, ...values);
      Object.assign(window, { setTimeout: hurry });
    });

    const chance = makeChance(seed, "taps");
    for (let tap = 1; tap <= NUM_TAPS; tap += 1) {
      isBadDay = true;
      if (chance() < 0.25)
        await page.evaluate(address => location.assign(`#/${address}`), pick(ADDRESSES, chance));
      const { x, y } = pick(await awaitControls(phone), chance);
      asked = [];
      await page.touchscreen.tap(x, y);
      if (chance() < 0.3) await page.touchscreen.tap(x, y);
      await page.waitForTimeout(chance() * 200);
      const actions = asked.filter(path => /^(action|login|logout)/.test(path));
      expect(actions, "sent once").toEqual([...new Set(actions)]);
      if (tap % 25 > 0) continue;
      isBadDay = false;
      await goHome(phone);
    }
  }, 600_000);
