/*
 * Checks how the router turns an address into a controller's method and its arguments, and how it
 * treats the browser's history. Most tests start a router with startAt, which replaces show by a
 * recorder, so a visit ends as an entry in shown and no screen is loaded. Steps back are played by
 * rewriting the current history entry and calling onStep. The last group puts the real show back
 * and follows the opening of screens through Dispatcher events and the test server's answers.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { letAdCome } from "#core/screen/letAdCome";
import { ownAddress } from "#core/screen/ownAddress";
import { UserModel } from "#models/UserModel";
import { AppRouter } from "#routers/AppRouter";
import { routes } from "#routers/routes";
import { View } from "#ui/View";
import { setHasCompletedTutorial } from "#utils/IntroV2Util";
import { giveCatalogue } from "../catalogue";
import { answer, silence } from "../server";

// Vitest lifts these mocks above the imports, so the router gets them although they stand below
// its import.
vi.mock("#utils/SoundUtil");
vi.mock("#core/screen/letAdCome");
vi.mock("#views/GameView", () => ({ GameView: class {} }));

const player = new UserModel({ sn_user_id: "wx_1", user_id: 1, num_active_turns: 300 });
let router: AppRouter;
let shown: unknown[][];
/** Goes back or forward in the history. Only the newest router hears it. */
let onStep: () => void;

/** Starts a router at the given address. */
function startAt(address: string, user: UserModel | null = player): void {
  // Address and player must be in place before startHistory, because the start itself already
  // shows a screen: after startAt, shown holds one entry for that address.
  history.replaceState(null, "", `#${address}`);
  Session.setUser(user);
  router = new AppRouter();
  shown = [];
  vi.spyOn(router, "show").mockImplementation(async (...target) => void shown.push(target));
  // Catches the first listener that is added after this, which is the router's own, and keeps it
  // from the window. Routers of earlier tests therefore don't answer a step.
  vi.spyOn(window, "addEventListener").mockImplementationOnce((_name, run) => {
    onStep = run as () => void;
  });
  router.startHistory();
}

/**
 * Gives the latest target shown. When an address opens nothing, that is still the target of an
 * earlier visit, so tests for such addresses compare the length of shown instead.
 */
const visited = (address: string) => {
  router.navigate(address, { trigger: true });
  return shown.at(-1);
};

beforeEach(() => {
  Dispatcher.off();
  giveCatalogue({});
});

describe("an address opens its screen", () => {
  // Each row holds an address, then the method's name and its arguments. Close neighbours show
  // which pattern wins: "shops/map_piece/harbour" is a cartographer, "shops/map_piece/8001" an
  // item. "constructor" must stay plain text, though every object has a property of that name. In
  // the search, %20 becomes a space but %21 stays, since encodeURIComponent leaves "!" alone and
  // so never writes %21.
  test.each<[string, ...unknown[]]>([
    ["journal", "journalController.showJournalList"],
    ["#/journal/2", "journalController.showJournalList", "2"],
    ["settings/account/", "settingsController.showAccountSetting"],
    ["mice/event/grey", "miceController.showMouse", "grey"],
    ["mice/event", "miceController.showGroup", "event"],
    ["map/12", "travelController.showMap", { locationId: "12" }],
    ["inventory/hint/bait,trinket", "inventoryController.showSuggestions", ["bait", "trinket"]],
    [
      "tasks/floatingislands/workshop/customize",
      "tasksController.showFloatingIslandsWorkshop",
      "customize",
    ],
    [
      "tasks/floatingislands/workshop/true",
      "tasksController.showFloatingIslandsWorkshop",
      "upgrades",
      "true",
    ],
    ["tasks/page/daily", "tasksController.showTasks", "daily"],
    [
      "shops/premium/search/Throwable%20Snowball%21",
      "shopController.showPremiumShopSearch",
      "Throwable Snowball%21",
    ],
    ["shops/premium/search/constructor", "shopController.showPremiumShopSearch", "constructor"],
    ["shops/premium/featured", "shopController.showPremiumShop", "featured"],
    ["shops/premium/15sb/buy", "shopController.showPremiumItemConfirm", "15sb"],
    ["shops/kingsgiveaway", "shopController.showKingsGiveAwayShop"],
    ["shops/map_piece/harbour", "shopController.showCartographer", "harbour"],
    ["shops/map_piece/8001", "shopController.showItem", "8001"],
    ["shops/map_piece", "shopController.showCategory", "map_piece"],
    ["shops/bait/114/purchase", "shopController.showItemConfirm", "114", "purchase"],
    ["shops/premiumskins", "shopController.showPremiumShop"],
    ["kingscart/bait", "shopController.showShop", "bait", true],
    ["gifts/send", "friendsController.showFriendsListForGifting", "0"],
    ["unclaimed_gifts/asc/3", "giftsController.showClaimGiftsList", { order: "asc", page: "3" }],
    ["scoreboard/friends", "scoreboardController.showScoreboard", { scope: "friends" }],
    ["treasuremap/invites", "treasureMapController.showTreasureMapInvites"],
    ["treasuremap/2", "treasureMapController.showTreasureMaps", "2"],
    [
      "supply/9/null/constructor/null/%23/friendscategory",
      "supplyController.showSupply",
      "9",
      "null",
      "constructor",
      "null",
      "#",
      "friendscategory",
    ],
  ])("%s", (address, ...target) => {
    startAt("camp");
    // Parts that an address leaves out arrive as undefined; without them a row needs to list only
    // what is given.
    expect(visited(address)?.filter(each => each !== undefined)).toEqual(target);
  });

  test("no pattern hides another one", () => {
    startAt("camp");
    const names: string[] = [];
    router.on("route", name => names.push(name));
    for (const [name, patterns] of routes)
      for (const pattern of patterns) {
        // Each parameter is filled with its own name and "-1", so ":page" becomes "page-1", a
        // value unlikely to equal a fixed word of another pattern. The force lets a pattern open
        // even if its address is the current one.
        router.navigate(pattern.replace(/:(\w+)/g, "$1-1"), { trigger: true, force: true });
        // The list is emptied at each round, so a pattern that opens nothing gives undefined here.
        // The pattern stands in the comparison to be named when it fails.
        expect([pattern, names.pop()]).toEqual([pattern, name]);
      }
  });

  test("an address without its closing slash, or with an empty part, has none", () => {
    startAt("camp");
    const before = shown.length;
    // "settings/account/" opens in the table above, so the slash alone makes the difference.
    // "shops/constructor" must not be taken for a category by way of an inherited property.
    for (const address of ["settings/account", "mice//grey", "nowhere", "shops/constructor"])
      visited(address);
    expect(shown).toHaveLength(before);
  });
});

test("without a player only open addresses open; the others lead to the opening scene", () => {
  startAt("trap", null);
  expect(shown).toEqual([["introV2Controller.showIntroSequence"]]);
  // The premium shop is one of the open addresses, so it keeps its own target without a player.
  expect(visited("shops/premium/featured")).toEqual(["shopController.showPremiumShop", "featured"]);
  expect(visited("trap")).toEqual(["introV2Controller.showIntroSequence"]);
  expect(location.hash).toBe("#intro");
});

test("the way back to the login leads a player home, also in the tutorial", () => {
  startAt("journal");
  expect(visited("login")).toEqual(["campController.showCamp"]);
  // Few turns and an unfinished tutorial together make this player a beginner; the first one has
  // 300 turns and gets the ordinary camp.
  startAt("trap", new UserModel({ sn_user_id: "wx_2", user_id: 2, num_active_turns: 4 }));
  setHasCompletedTutorial(false);
  expect(visited("login")).toEqual(["introV2Controller.showIntroCamp"]);
  // The lessons know the camp by its address.
  expect(location.hash).toBe("#camp");
});

test("a player who leaves the premium shop may see one more offer", () => {
  startAt("shops/premium");
  // Starting in the premium shop may already have asked for an ad, which is not counted here.
  vi.mocked(letAdCome).mockClear();
  // Takes the recorded calls out as it reads them, so each check sees just the ads since the one
  // before.
  const ads = () => vi.mocked(letAdCome).mock.calls.splice(0).flat();
  // An item of the premium shop still belongs to it, so this is no exit.
  visited("shops/premium/15sb");
  expect(ads()).toEqual([]);
  visited("shops/bait/114");
  expect(ads()).toEqual(["premium_shop_exit"]);
  visited("shops/bait");
  expect(ads()).toEqual(["navigate_bait_shop"]);
  visited("shops/premium");
  expect(ads()).toEqual(["navigate_premium_shop"]);
  // This is the second way out of the premium shop, and it brings no second exit ad.
  visited("shops/map_piece/harbour");
  expect(ads()).toEqual([]);
});

test("the current address does nothing again, unless forced", () => {
  startAt("journal");
  // The one entry comes from the start.
  expect(shown).toHaveLength(1);
  router.navigate("journal", { trigger: true });
  expect(shown).toHaveLength(1);
  router.navigate("journal", { trigger: true, force: true });
  expect(shown).toHaveLength(2);
});

test("a screen that stayed because the next one didn't come counts as one step on the way back", () => {
  const back = vi.spyOn(history, "back").mockImplementation(() => {});
  // Plays the browser's arrival at an entry. The state has to be the one the router stored there,
  // because two entries with the same address differ in nothing else.
  const comeTo = (address: string, entry: unknown) => {
    history.replaceState(entry, "", `#${address}`);
    onStep();
  };
  startAt("camp");
  visited("shops");
  const first = history.state;
  visited("journal");
  // The journal didn't come, so its entry is rewritten to the shops. The history now reads camp,
  // shops (first), shops (second), titles. Without trigger nothing is shown.
  router.navigate("shops", { replace: true });
  const second = history.state;
  visited("titles");
  // Back from the titles, the router meets the second shops entry and goes one further by itself
  // instead of showing the shops twice. Only the arrival at the first entry shows them.
  comeTo("shops", second);
  expect(back).toHaveBeenCalledTimes(1);
  comeTo("shops", first);
  expect(shown.slice(1)).toEqual([
    ["shopController.showCategories"],
    ["journalController.showJournalList"],
    ["titlesController.showTitles"],
    ["shopController.showCategories"],
  ]);

  // The same again, but now the step starts on the rewritten entry. The shops are already on the
  // screen, so arriving at the first entry must lead on once more, which makes two calls in all.
  visited("journal");
  router.navigate("shops", { replace: true });
  comeTo("shops", first);
  expect(back).toHaveBeenCalledTimes(2);
});

test("the way back from an error page leads to the screen whose place it has taken", async () => {
  startAt("camp");
  const first = history.state;
  const camp = new View();
  // The router needs a real open view here, because it matters whether the camp is still there
  // when the step comes.
  await openScreen({ title: "Camp", view: async () => camp });
  const comeBack = () => {
    visited("journal");
    router.navigate("camp", { replace: true });
    history.replaceState(first, "", "#camp");
    onStep();
    return shown.at(-1);
  };
  // With the camp still open, the step shows nothing new, so the latest target is still the
  // journal.
  expect(comeBack()).toEqual(["journalController.showJournalList"]);
  // Closing stands for an error page that has taken the camp's place. The same step must now open
  // the camp again.
  camp.close();
  expect(comeBack()).toEqual(["campController.showCamp"]);
});

test("an unknown address at the start leads to the camp", () => {
  startAt("nowhere");
  expect(shown).toEqual([["campController.showCamp"]]);
  expect(location.hash).toBe("#camp");
});

test.each(["50% more / less!", "Élan & <b>", "%21"])(
  "%s reaches the screen as it is, also after a step back",
  name => {
    startAt("camp");
    // "%21" is written as "%2521" and must be decoded exactly once: not at all would give "%2521",
    // twice would give "!".
    const here = `profile/${encodeURIComponent(name)}`;
    const target = ["friendsController.showProfile", name];
    expect(visited(here)).toEqual(target);
    visited("journal");
    // The entry has no state, so the name must be read from the address alone.
    history.replaceState(null, "", `#${here}`);
    onStep();
    expect(shown.at(-1)).toEqual(target);
  },
);

describe("on the way to a screen", () => {
  /** Opens the real screens from now on. The first one is there. */
  async function startIn(address: string): Promise<void> {
    startAt(address);
    // The start itself ran against the recorder, so the controller of the first address was not
    // called. From here on navigation opens real screens, and the empty view below is the one they
    // replace.
    vi.mocked(router.show).mockRestore();
    await openScreen({ title: "Here", view: async () => new View() });
  }

  test("the old one, which is still there, leaves the address alone", async () => {
    await startIn("mice/event/grey");
    const setAddress = ownAddress();
    setAddress("mice/event/white");
    expect(location.hash).toBe("#mice/event/white");
    // Listens before navigating, so that the event can't be missed. It is awaited at the end to
    // let the settings come before the test is over.
    const shown = new Promise(resolve => Dispatcher.once("ui.gameContent", resolve));
    router.navigate("settings", { trigger: true });
    // The settings are still on their way and the old view is open, yet its setter has lost its
    // hold on the address.
    setAddress("mice/event/black");
    expect(location.hash).toBe("#settings");
    await shown;
  });

  test("what was to be told on one that leads on is told on the next, once", async () => {
    await startIn("camp");
    answer("get/giftclaimed/me", { claim_limit: 10, claim_count: 0 });
    answer("get/unclaimedgifts/me/social_gift_hash", [{ social_gift_hash: "a" }]);
    answer("get/unclaimedgifts/me", []);
    const told: string[] = [];
    // Notes the address at the moment of the call, so telling too early would leave
    // "#unclaimed_gifts/asc/2" in the list.
    const opened = () => told.push(location.hash);
    router.navigate("unclaimed_gifts/asc/2", { trigger: true, opened });
    await vi.waitFor(() => expect(told).toEqual(["#unclaimed_gifts/asc/1"]));
  });

  test.each([
    ["adventurebook/adventure/moles", "Reading..."],
    ["adventurebook/browser", "Loading Adventures..."],
    ["treasuremap", "Unrolling list..."],
    ["treasuremap/id/501", "Unrolling list..."],
    ["tasks/page/treasure", "Unrolling list..."],
  ])("at %s the loader says %s", async (address, words) => {
    await startIn("camp");
    // These replies never come, so the loader stays at its first words. A path without an answer
    // would also fail the test in the shared afterEach.
    for (const path of ["adventure/me/moles", "adventure/me/all", "user/me", "treasuremap/501"])
      answer(`get/${path}`, silence);
    const said: unknown[] = [];
    Dispatcher.on("ui.showLoader", ({ message }) => said.push(message));
    router.navigate(address, { trigger: true });
    // The whole list is compared, so a different message before the expected one fails.
    await vi.waitFor(() => expect(said).toEqual([words]));
  });

  test("a page of a place opens anew when the player is in another one", async () => {
    await startIn("camp");
    const user = new UserModel({ sn_user_id: "wx_1", environment_id: 1 });
    Session.setUser(user);
    const shown = new Promise(resolve => Dispatcher.once("ui.gameContent", resolve));
    const page = { title: "Upgrades", address: "tasks/upgrades", view: async () => new View() };
    Dispatcher.trigger("ui.openPage", page);
    await shown;
    // Runs the waiting step at once, as if nothing covered the page.
    Dispatcher.on("ui.whenUncovered", step => step());
    // Replaced only now, because the page above had to open first. The change of environment from
    // 1 to 2 is what calls it.
    const show = vi.spyOn(router, "show").mockResolvedValue();
    user.set({ environment_id: 2 });
    expect(show).toHaveBeenCalledWith("tasksController.showPlace");
  });
});
