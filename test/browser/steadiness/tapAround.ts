import type { Route } from "playwright-core";
import { expect } from "vitest";
import { makeChance } from "../../../practice/hunting";
import { places } from "../../../practice/places";
import { type Phone, test } from "../phone";
import { Time } from "./Time";

/** More taps find more faults: `TAPS=500 npx vitest run …`. */
const NUM_TAPS = Number(process.env.TAPS ?? 50);
/** The number of taps until the player goes home, and on to another place. */
const TAPS_EACH = 25;
/** Some games and places have their time of the year. */
const DATES = ["", "2022-04-10", "2022-10-20", "2022-12-20", "2023-01-25", "2023-03-10"];
/** The parts of the requests that go wrong: on a good day the player sees more of a place. */
const DAYS = [0, 0.1, 0.5];
/** The chance that the connection is lost or comes back between two taps. */
const OUTAGE = 0.04;

/** Every place in each of its states. */
const SPOTS = Object.entries(places).flatMap(([place, rules]) =>
  [{}, ...Object.values(rules?.states ?? {})].map(stats => ({ place, stats })),
);

const HUNTER =
  "camp journal journal/2 journaltheme mice mice/town mice/town/mayor titles map travel trap trap/effectiveness trap/favourites shield aura inventory/categories/ inventory/browse/bait inventory/browse/weapon inventory/hint/bait inventory/item/terre_ricotta_potion inventory/item/supply_pack_convertible crafting crafting/table crafting/recipes crafting/recipe/soap_trinket_recipe crafting/hammer shops shops/bait shops/bait/cheddar_cheese/purchase kingscart shops/premium marketplace marketplace/mylist marketplace/buy/cheddar_cheese marketplace/sell/brie_cheese marketplacehistory settings settings/personalinfo settings/notifications login mice/nowhere/nobody inventory/item/nothing";
const OTHERS =
  "friends friendscategory findfriends friendinvites fbfriends search/friends gifts/list gifts/send unclaimed_gifts/desc/1 supply profile/me profile/wx_otto profile/corkboard/wx_otto profile/airship/wx_skye scoreboard teamandtournament team teamedit teaminvite tournament treasuremap treasuremap/invites treasuremap/communitymaps treasuremap/id/501 treasuremap/id/503 search/hunterinvite purchasetreasuremaps relichunter adventurebook adventurebook/browser news newsarchives newspost/6 help";
const PLACE =
  "tasks tasks/page/daily tasks/page/upgrades tasks/upgrades tasks/help tasks/zurerirori tasks/floatingislands/adventureboard tasks/floatingislands/workshop tasks/floatingislands/gateboard superseptember";
/** Addresses to which the player jumps: each of the three kinds as often as the others. */
const ADDRESSES = [HUNTER, OTHERS, PLACE].map(addresses => addresses.split(" "));

type Chance = () => number;

const pick = <Each>(list: readonly Each[], chance: Chance): Each =>
  list[Math.floor(chance() * list.length)] as Each;

/** Leaves some fields of a reply out, and makes others null. */
function withGaps(value: unknown, chance: Chance): unknown {
  if (Array.isArray(value)) return value.map(each => withGaps(each, chance));
  if (typeof value !== "object" || value === null) return value;
  const kept = Object.entries(value).filter(() => chance() > 0.1);
  return Object.fromEntries(
    kept.map(([name, each]) => [name, chance() < 0.1 ? null : withGaps(each, chance)]),
  );
}

/** Things that may happen to a request on a bad day. */
const TROUBLES: Record<string, (route: Route, chance: Chance, time: Time) => Promise<void>> = {
  refusal: route =>
    route.fulfill({ status: 400, json: { error: { code: 400, message: "The miller says no." } } }),
  "a busy server": route => route.fulfill({ status: 400, json: { error: { code: 500 } } }),
  "a lost connection": route => route.abort(),
  "a late answer": async (route, _, time) => {
    await time.awaitTap(route.request());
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
  /** The control belongs to the frame: the horn, the bar below. */
  isOfFrame: boolean;
}

/** Every link, button and field that a finger reaches. */
const findControls = (phone: Phone): Promise<Control[]> =>
  phone.page.evaluate(() =>
    [...document.querySelectorAll("a[href], button, input")].flatMap(element => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const x = left + width / 2;
      const y = top + height / 2;
      const isOnTop = element.contains(document.elementFromPoint(x, y));
      const name = `${element.className} ${element.textContent.trim()}`;
      const isOfFrame = element.closest(".headerView, .navigationBarView") !== null;
      return isOnTop ? { x, y, name, isOfFrame } : [];
    }),
  );

/** Waits for controls, which each screen offers sooner or later. */
async function awaitControls(phone: Phone, time: Time): Promise<Control[]> {
  let controls: Control[] = [];
  const look = async () => {
    controls = await findControls(phone);
    return controls.length > 0;
  };
  await time.passUntil(look, "a way out");
  return controls;
}

/** Chooses a control, mostly one of the screen itself. */
function choose(controls: Control[], chance: Chance): Control {
  const own = controls.filter(({ isOfFrame }) => !isOfFrame);
  return pick(own.length > 0 && chance() < 0.8 ? own : controls, chance);
}

/** Goes back to the camp as a player would. */
async function goHome(phone: Phone, time: Time): Promise<void> {
  const ways = [/closeButton/, /loginButton/, /continueGame/, /btn camp/, /button|back|chest/i];
  for (let step = 0; step < 20; step += 1) {
    if (await phone.find("#app:not(.hasOverlay) .campView").isVisible()) return;
    if (await phone.find("#app:not(.hasOverlay) [name=password]").isVisible()) {
      // The form is filled in at once, because a game that was on its way can take its place.
      await phone.page.evaluate(() => {
        for (const field of document.querySelectorAll<HTMLInputElement>(".loginView input"))
          field.value = "practice";
      });
    }
    const controls = await awaitControls(phone, time);
    const way = ways.map(words => controls.find(({ name }) => words.test(name))).find(Boolean);
    if (way) await phone.page.touchscreen.tap(way.x, way.y);
    await time.pass(1500);
  }
  throw new Error("No way leads back to the camp");
}

/** Taps around without a rest, with an unreliable server. Another seed finds other faults. */
export const tapAround = (seed: string) =>
  test(`tapping around breaks nothing, and always finds back to the camp (${seed})`, async ({
    phone,
  }) => {
    const { page } = phone;
    let trouble = 0;
    let isOffline = false;
    let asked: string[] = [];
    let tap = 0;
    const time = new Time(phone);
    await time.stop();
    await page.emulateMedia({ reducedMotion: "reduce" });
    await page.route("**/api/**", async route => {
      const path = route.request().url().split("/api/")[1] ?? "";
      // The fields count, too: a pin that is taken off again goes to the same path.
      asked.push(`${path} ${route.request().postData()}`);
      const chance = makeChance(
        seed,
        `${tap} ${asked.filter(each => each.startsWith(path)).length} ${path}`,
      );
      // The catalogue comes in many pieces: with more trouble it would never be complete.
      const isTrouble = chance() < (/all$|donation/.test(path) ? trouble / 50 : trouble);
      const answer = isTrouble ? TROUBLES[pick(Object.keys(TROUBLES), chance)] : undefined;
      // The page may have cancelled the request.
      await (answer?.(route, chance, time) ?? route.continue()).catch(() => {});
    });
    const setOut = async ({ place, stats }: (typeof SPOTS)[number], date: string) => {
      const spot = { location: place, stats: JSON.stringify(stats), ...(date && { date }) };
      const settings = new URLSearchParams({
        horn: "0",
        seed,
        event: "all",
        title: "fabled",
        ...spot,
      });
      await phone.open(`?${settings}#/camp`);
      await time.passUntil(() => phone.find(".campView").isVisible(), "a camp");
      await phone.goTo("#/tasks");
      await time.passUntil(() => phone.find(".tasksView").isVisible(), "a place");
    };
    // In a page behind another one the game would answer each tap two seconds late.
    page.context().on("page", other => void other.close());
    const setLine = async (isCut: boolean) => {
      isOffline = isCut;
      await page.context().setOffline(isCut);
    };
    for (; tap < NUM_TAPS; tap += 1) {
      const chance = makeChance(seed, `tap ${tap}`);
      if (tap % TAPS_EACH === 0) {
        await setOut(pick(SPOTS, chance), pick(DATES, chance));
        trouble = pick(DAYS, chance);
      }
      if (chance() < OUTAGE) await setLine(!isOffline);
      if (chance() < 0.25)
        await page.evaluate(
          address => location.assign(`#/${address}`),
          pick(pick(ADDRESSES, chance), chance),
        );
      await time.pass(0);
      const { x, y } = choose(await awaitControls(phone, time), chance);
      asked = [];
      time.endWaits();
      await page.touchscreen.tap(x, y);
      if (chance() < 0.3) await page.touchscreen.tap(x, y);
      await time.pass(chance() * 1000);
      const actions = asked.filter(path => /^(action|login|logout)/.test(path));
      expect(actions, "sent once").toEqual([...new Set(actions)]);
      if ((tap + 1) % TAPS_EACH > 0) continue;
      trouble = 0;
      await setLine(false);
      await goHome(phone, time);
    }
  });
