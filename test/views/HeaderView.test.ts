/*
 * Renders the header for a signed-in user and checks that it follows the user's record, the
 * frame's settings and the Dispatcher's events. The shared helpers open it, read and tap its
 * parts, and let fake time pass; overlays and navigation are caught by listeners and collected in
 * two lists. Tests about promotions and poverty rely on local storage and on the clock, because
 * what was already shown decides what is shown next. Opening doesn't enter the page: tests that
 * need this call enterPage themselves.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { configureFrame } from "#core/screen/frameParts";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { View } from "#ui/View";
import { HeaderView } from "#views/HeaderView";
import { checkStrickenWithPovertyLesson } from "#views/intro_v2/checkStrickenWithPovertyLesson";
import "#views/LevelUpView";
import { OverlayStack } from "#views/OverlayStack";
import { giveCatalogue } from "../catalogue";
import { boxes, textOf } from "../screen";
import { answer, requests } from "../server";

/**
 * Ids are the position plus one, so the windmill is environment 1 and the title fabled is 3.
 */
const PLACES = ["windmill", "seasonal_garden", "lost_city", "rift_furoma"];
const TITLES = ["recruit", "apprentice", "fabled"];
/**
 * Holds the title the player has seen last. The key begins with the sn_user_id that open sets.
 */
const TITLE_KEY = "wx_1:AppView:titleId";
/**
 * Enough gold to keep the poverty lesson away from tests that aren't about it.
 */
const RICH = { gold: 5000, num_active_turns: 100, gender: "female" };

let user: UserModel;
let header: HeaderView;
/** Overlays over the screen, as the player reads them. */
let overlays: string[];
let wentTo: string[];

function open(record: Partial<UserRecord> = {}): void {
  user = new UserModel({
    sn_user_id: "wx_1",
    user_id: 1,
    environment_id: 1,
    title_id: 1,
    ...RICH,
    ...record,
  });
  // HeaderView is given no model, so the user must be in the Session before it is made.
  Session.setUser(user);
  header = new HeaderView().render();
  document.body.append(header.element);
}

const find = (selector: string) => header.element.querySelector<HTMLElement>(selector);
const text = (selector: string) => textOf(find(selector));
const tap = (selector: string) => find(selector)?.click();
const banner = () => find(".location")?.getAttribute("style");
async function pass(milliseconds: number): Promise<void> {
  // Dynamic imports don't run on the fake clock, so they are awaited first; otherwise timers set
  // by the loaded code would come too late for the advance.
  await vi.dynamicImportSettled();
  await vi.advanceTimersByTimeAsync(milliseconds);
}

beforeEach(() => {
  vi.useFakeTimers();
  overlays = [];
  wentTo = [];
  giveCatalogue({
    environments: PLACES.map((type, index) => ({
      environment_id: index + 1,
      type,
      name: `The ${type}`,
      mobile_header: `/${type}.png`,
      mobile_header_large: `/${type}@2.png`,
    })),
    titles: TITLES.map((type, index) => ({
      title_id: index + 1,
      type,
      name: type,
      name_female: `Ms ${type}`,
      display_order: index + 1,
    })),
  });
  Dispatcher.on("ui.showOverlayView", ({ view, replace }) => {
    // Records only requests that explicitly refuse to replace an open overlay; all others are
    // ignored here.
    if (replace !== false) return;
    overlays.push(view.render().element.textContent ?? "");
    document.body.append(view.element);
  });
  Dispatcher.on("route.navigate", fragment => wentTo.push(fragment));
});

afterEach(() => {
  // Globals, listeners, the user and devMode are shared between tests, so a value left behind
  // would change the next one.
  vi.unstubAllGlobals();
  header.close();
  Dispatcher.off();
  Session.clearUser();
  Client.devMode = false;
});

describe("the player's numbers", () => {
  test("follow every reply", () => {
    // Percentages are cut, not rounded: 99.9 reads 99% and 0.5 reads 0%, so the bar never looks
    // full too early.
    open({ gold: 12480, points: 0, title_percentage: 99.9 });
    expect([text(".gold"), text(".titleName")]).toEqual(["Gold: 12,480", "Ms recruit"]);
    expect([text(".titlePercentage"), find(".bar")?.getAttribute("style")]).toEqual([
      "99%",
      "--part: 0.99",
    ]);
    const shield = { has_golden_shield: true, golden_shield_seconds: 60 };
    user.set({ gold: 12630, points: 1220, title_percentage: 0.5, ...shield });
    expect([text(".gold"), text(".points")]).toEqual(["Gold: 12,630", "Points: 1,220"]);
    expect([text(".titlePercentage"), find(".bar")?.getAttribute("style")]).toEqual([
      "0%",
      "--part: 0",
    ]);
    const hasShield = () => header.element.classList.contains("gold2");
    expect(hasShield()).toBe(true);
    // Puts the clock a minute ahead without running the time between, so it is the event below
    // that makes the header look at the shield again.
    vi.useFakeTimers({ now: Date.now() + 60_000 });
    Dispatcher.trigger("ui.timePassed");
    expect(hasShield()).toBe(false);
  });

  test("the last title has no way to go", () => {
    // Title 3 is the highest in the catalogue, so there is nothing to measure progress towards.
    open({ title_id: 3, title_percentage: 50 });
    expect([text(".maxTitle"), find(".titlePercentage"), find(".bar")]).toEqual([
      "max title",
      null,
      null,
    ]);
  });

  test("a lesson switches some of them off and on", () => {
    open();
    configureFrame({ showGold: false, showWisdom: false });
    // Settings add up: gold returns, while wisdom stays hidden because this call doesn't mention
    // it.
    configureFrame({ showGold: true, showHorn: true });
    expect(header.element.className).toBe("headerView hideWisdom");
  });
});

describe("the location", () => {
  // An empty season falls back to the place's own picture, and in_pagoda counts both as true and
  // as 1.
  test.each([
    [1, undefined, "/windmill"],
    [2, { season: "wr" }, "garden_winter"],
    [2, { season: "" }, "/seasonal_garden"],
    [4, { in_pagoda: true }, "pagoda"],
    [4, { in_pagoda: 1 }, "pagoda"],
    [4, { in_pagoda: false }, "/rift_furoma"],
  ])("%i with %o shows its banner", (environment_id, location_stats, address) => {
    open({ environment_id, location_stats });
    expect(banner()).toContain(address);
  });

  test("a desert place changes its face at once, a garden when the player comes back", () => {
    open({ environment_id: 2, location_stats: { season: "sg" } });
    // The player stays in the garden, so the spring banner remains although the season has
    // changed. The corrupted city below switches name and banner without any travel.
    user.set({ location_stats: { season: "sr" }, gold: 6000 });
    expect(banner()).toContain("spring");
    user.set({ environment_id: 3, location_stats: { is_corrupted: false } });
    expect([text(".locationName"), banner()]).toEqual([
      "The lost_city",
      expect.stringContaining("/lost_city@2"),
    ]);
    user.set({ location_stats: { is_corrupted: true } });
    expect([text(".locationName"), banner()]).toEqual([
      "Cursed City",
      expect.stringContaining("lost_city_corrupted"),
    ]);
  });

  test("night falls over the banner, and ends", () => {
    open({ location_stats: { current_phase: "day" } });
    const day = banner();
    user.set({ location_stats: { current_phase: "night" } });
    // The gradient must come first, since CSS paints the first background layer on top.
    expect(banner()).toMatch(/gradient.*windmill/);
    user.set({ location_stats: { current_phase: "day" } });
    expect(banner()).toBe(day);
  });

  test("another screen density takes the banner made for it", () => {
    const isRetina = vi.spyOn(Client, "isRetina").mockReturnValue(true);
    open();
    expect(banner()).toContain("/windmill@2.png");
    isRetina.mockReturnValue(false);
    Dispatcher.trigger("ui.displayChange", { retina: false });
    expect(banner()).toContain("/windmill.png");
    isRetina.mockRestore();
  });

  test("the map opens from two seconds after the first screen", async () => {
    open();
    header.enterPage();
    // At 1.9 seconds the tap is ignored, at 2.1 it works, hence a single entry in wentTo.
    await pass(1900);
    tap(".mapButton");
    await pass(200);
    tap(".mapButton");
    expect(wentTo).toEqual(["map/1"]);
  });
});

test("the back button leads where the screen says, or one step back", () => {
  // Replaced so that the page running the tests doesn't really go back.
  const back = vi.spyOn(history, "back").mockImplementation(() => {});
  open();
  expect(find(".backButton")).toBeNull();
  Dispatcher.trigger("navigate", { back: true, backHref: "#/camp" });
  expect(find(".backButton.fauxLink")?.getAttribute("href")).toBe("#/camp");
  tap(".backButton");
  expect(back).not.toHaveBeenCalled();
  Dispatcher.trigger("navigate", { back: true });
  // A step above 0 in the history state means the game has an earlier screen to return to.
  history.replaceState({ step: 1 }, "");
  tap(".backButton");
  expect(back).toHaveBeenCalledOnce();
  // The game was opened at this address: a step back would lead out of it.
  history.replaceState({ step: 0 }, "");
  tap(".backButton");
  expect(back).toHaveBeenCalledOnce();
  expect(wentTo).toEqual(["camp"]);
  Dispatcher.trigger("navigate", {});
  expect(find(".backButton")).toBeNull();
});

describe("a promotion", () => {
  const seenTitle = () => Client.localStorage.getItem(TITLE_KEY);

  // Closes the celebration if there is one and tells whether there was. The title counts as seen
  // only after that tap.
  const celebrate = async () => {
    await pass(100);
    const [celebration] = document.querySelectorAll<HTMLElement>(".levelUpView .button");
    celebration?.click();
    return celebration !== undefined;
  };

  test("is celebrated when it comes, a demotion isn't", async () => {
    open();
    header.enterPage();
    // With nothing stored yet, title 1 is noted without a celebration.
    expect([await celebrate(), seenTitle()]).toEqual([false, "1"]);
    // The demotion is stored silently, so reaching title 2 again is celebrated a second time.
    for (const [title_id, isCelebrated] of [
      [2, true],
      [1, false],
      [2, true],
    ] as const) {
      user.set({ title_id });
      expect([await celebrate(), seenTitle()]).toEqual([isCelebrated, String(title_id)]);
    }
  });

  test("is celebrated until the player has closed that, once at a time", async () => {
    Client.localStorage.setItem(TITLE_KEY, 1);
    open({ title_id: 2, gold: 5 });
    // The celebration stays open through both rounds. A second header must not add another one,
    // nor mark the title as seen.
    for (const _ of ["the first screen", "a frame that is made anew"]) {
      header.close();
      header = new HeaderView().render();
      header.enterPage();
      await pass(100);
    }
    // The poverty lesson fills the first two overlays, and the promotion comes after it.
    expect([seenTitle(), overlays]).toEqual([
      "1",
      [/poverty/, /50 gold/, /Ms apprentice/].map(words => expect.stringMatching(words)),
    ]);
    expect([await celebrate(), seenTitle()]).toEqual([true, "2"]);
  });

  test("is no missing title", async () => {
    open({ title_id: undefined });
    header.enterPage();
    expect([await celebrate(), seenTitle()]).toEqual([false, null]);
    user.set({ title_id: 2 });
    expect([await celebrate(), seenTitle()]).toEqual([true, "2"]);
    // JSON.parse returns any, which lets a null past the type of title_id. The stored title must
    // survive it.
    user.set(JSON.parse('{ "title_id": null }'));
    expect([await celebrate(), seenTitle()]).toEqual([false, "2"]);
  });
});

test("a promotion that waits behind a hunt outlives the way to another screen", async () => {
  const page = document.createElement("div");
  const stack = new OverlayStack(page, () => {});
  Dispatcher.on("ui.showOverlayView", request => stack.show(request));
  Client.localStorage.setItem(TITLE_KEY, 1);
  open();
  // Occupies the stack, so the promotion has to wait its turn.
  stack.show({ view: new View() });
  user.set({ title_id: 2 });
  await pass(0);
  // The loader of the screen appears, and ends.
  stack.show({ view: new View() });
  // Takes the later overlay away; the waiting promotion must still be there to appear.
  stack.remove();
  expect(page.textContent).toContain("Ms apprentice");
});

describe("an empty purse", () => {
  const POOR = [expect.stringContaining("poverty"), expect.stringContaining("50 gold per hour")];

  // The limit belongs to the poor: 100 gold brings the lesson, 101 doesn't.
  test.each([
    [100, POOR],
    [101, []],
  ])("%i gold", async (gold, lesson) => {
    open({ gold });
    header.enterPage();
    await pass(100);
    expect(overlays).toEqual(lesson);
  });

  test("is none while the server hasn't told the gold", async () => {
    // Unknown gold must not be taken for 0.
    await checkStrickenWithPovertyLesson(new UserModel({ sn_user_id: "wx_1" }));
    expect(overlays).toEqual([]);
  });

  test("is explained again after two days", async () => {
    open();
    user.set({ gold: 10, points: 5 });
    await pass(100);
    expect(overlays).toEqual(POOR);
    // Two days are 172,800 seconds, so this stops two short and the lesson stays away. The 2000 ms
    // passed further down lead over the limit. Each set uses a new amount of gold, so it is a real
    // change.
    vi.setSystemTime(Date.now() + 172_798_000);
    user.set({ gold: 11 });
    await pass(100);
    expect(overlays.length).toBe(2);
    await pass(2000);
    user.set({ gold: 12 });
    await pass(100);
    expect(overlays).toEqual([...POOR, ...POOR]);
  });
});

describe("forced hunts", () => {
  /** Opens the header and waits for its buttons, which come later. */
  const openWithButtons = async () => {
    open();
    await pass(1000);
    // Settles imports that the timers of the first pass may have started.
    await pass(0);
  };
  const label = () => text(".forceHuntButton");

  test("are for developers only", () => {
    open();
    document.dispatchEvent(new KeyboardEvent("keyup", { key: "h" }));
    expect([label(), requests.length]).toEqual([undefined, 0]);
  });

  test("run by button and by key, and the screens hear of them", async () => {
    Client.devMode = true;
    // The button asks for 25 hunts, the h key for one, and each answer is announced once.
    answer("action/forceturn/25", {});
    answer("action/forceturn/1", {});
    const announced = vi.fn();
    Dispatcher.on("ui.hornResultOverlayClosed", announced);
    await openWithButtons();
    expect(label()).toBe("Force 25 Hunts");
    tap(".forceHuntButton");
    // Read before any time passes, while the request is still on its way.
    expect(label()).toBe("Hunting...");
    await pass(1);
    expect(label()).toBe("Force 25 Hunts");
    document.dispatchEvent(new KeyboardEvent("keyup", { key: "h" }));
    await pass(1);
    expect(announced).toHaveBeenCalledTimes(2);
  });

  test("a refusal shows the server's words", async () => {
    Client.devMode = true;
    const refusal = { error: { code: 400, message: "You have no bait." } };
    answer("action/forceturn/25", refusal, { status: 400 });
    await openWithButtons();
    tap(".forceHuntButton");
    await pass(1);
    expect(boxes).toMatchObject([{ title: "Hmm.", message: "You have no bait." }]);
    // After a refusal the button must return to its usual label, so the player can try again.
    expect(label()).toBe("Force 25 Hunts");
  });
});
