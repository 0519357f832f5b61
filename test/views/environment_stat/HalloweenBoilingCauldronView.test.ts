/*
 * Checks the two cauldrons of the Halloween event: finishing a brew early, brewing from a recipe's
 * tip, queueing on the brew page, the incense, the rewards and old links. Most tests visit the hut
 * with cauldrons made from the constants below and read the boxes and requests after a tap.
 * Replies replace the stats of the location as a whole, so the states used as answers repeat the
 * recipes. The brew page is built on its own, on the user that the visit returns.
 */
import { expect, test } from "vitest";
import { TasksController } from "#controllers/TasksController";
import { Dispatcher } from "#core/Dispatcher";
import { HalloweenBoilingCauldronBrewView } from "#views/environment_stat/HalloweenBoilingCauldronBrewView";
import { boxes, boxText, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const HUT = "halloween_event_location";
const PATH = "action/quest/halloween_boiling_cauldron";
const REAGENT = "cauldron_instant_finish_stat_item";
const ROOT = "cauldron_tier_1_ingredient_stat_item";

/**
 * The yield holds a null and an unknown type on purpose: the pages drawn from this cauldron have
 * to cope with both.
 */
const brewing = {
  slot: 0,
  is_brewing: true,
  recipe_name: "Shivering Cheddar",
  brew_time: 5,
  recipe_yield: [{ type: "cauldron_tier_1_cheese" }, null, { type: "nonsense" }],
  queue: [{ type: null }, { type: null }],
};
const idle = { slot: 1, is_brewing: false, can_brew_anything: false };
const recipes = {
  cheese: [
    {
      type: "cauldron_tier_1_recipe",
      name: "Shivering Cheddar",
      brew_time: 2,
      cost: [{ type: ROOT, name: "Shivering Root", quantity: 8 }],
      yield: [{ type: "cauldron_tier_1_cheese", name: "Shivering Cheddar", quantity: 10 }],
    },
  ],
};
/**
 * The server says for each cauldron by itself whether it can brew; the number at the end of a key
 * is that of the slot.
 */
const canBrew = { cauldron_tier_1_cheese: { can_brew_0: true, can_brew_1: false } };

// An instant brew takes one reagent for each hunt left: with 5 hunts to go, 4 are too few and
// there is no button at all. In the last days the button is there even with 4, and its box offers
// more of them.
test.each<[reagents: number, isFading: boolean, button: string | undefined]>([
  [4, false, undefined],
  [5, false, "Instant Brew"],
  [4, true, "Buy Some"],
])("five hunts left and %i reagents, last days: %s", async (count, is_final_shutdown, button) => {
  const stats = { cauldrons: [brewing, idle], is_final_shutdown };
  const { page } = await visit(HUT, { stats, items: { [REAGENT]: count } });
  const finish = page.querySelectorAll<HTMLElement>(".finishButton");
  expect(finish).toHaveLength(button ? 1 : 0);
  finish[0]?.click();
  expect(boxes.at(-1)?.extraButtons?.[0]?.buttonText).toBe(button);
  // A counter would stand still in the last days.
  expect(page.querySelectorAll(".cauldron .hunts")).toHaveLength(is_final_shutdown ? 0 : 1);
});

test("a brew from the tip leaves it open, and its buttons follow what is left", async () => {
  const stats = { cauldrons: [idle, idle], recipes, items: canBrew };
  const { page } = await visit(HUT, { stats, items: { [ROOT]: 9 } });
  const tier = page.querySelector<HTMLElement>("[data-recipe=cauldron_tier_1_recipe]");
  // Gives true for each button that can be used. A closed tip gives an empty list, which differs
  // from an open one whose buttons are all disabled.
  const buttons = () =>
    [...page.querySelectorAll(".brewButton")].map(each => !each.classList.contains("disabled"));
  const brew = () => page.querySelector<HTMLElement>(".brewButton")?.click();
  tier?.click();
  expect(buttons()).toEqual([true, false]);

  answer(PATH, { error: { code: 400, message: "The fire is out." } }, { status: 400 });
  brew();
  // Both buttons are dead while the request is under way, so the second call must send nothing;
  // the count of requests below confirms it.
  expect(buttons()).toEqual([false, false]);
  brew();
  await settled();
  // Lets a full turn of the event loop pass, so that work put off until after the reply is done
  // before the buttons are read.
  await new Promise(resolve => setTimeout(resolve));
  expect(boxText()).toBe("The fire is out.");
  expect(requests.filter(({ path }) => path === PATH)).toHaveLength(1);
  // After the error the first button works again, with the tip still open; otherwise the second
  // attempt couldn't be made.
  expect(buttons()).toEqual([true, false]);

  // Neither cauldron can brew any more in this state, as the items are empty, and the first one is
  // at work.
  const after = { cauldrons: [brewing, idle], recipes, items: {} };
  answer(PATH, { user: { sn_user_id, location_stats: after } });
  brew();
  await settled();
  await new Promise(resolve => setTimeout(resolve));
  expect(requests.at(-1)?.fields).toMatchObject({
    action: "brew_recipe",
    slot: "0",
    recipe_type: "cauldron_tier_1_recipe",
  });
  // Two disabled buttons, not an empty list: the tip has survived its own brew although the whole
  // state was replaced.
  expect(buttons()).toEqual([false, false]);
  expect(page.querySelector(".cauldron")?.getAttribute("aria-label")).toBe(
    "Cauldron I: Shivering Cheddar, 5 hunts left",
  );

  tier?.click();
  expect(buttons()).toEqual([]);
});

test("what a hunt has changed shows when its result is closed; any other change at once, without the tip", async () => {
  const { page, user } = await visit(HUT, { stats: { cauldrons: [brewing, idle], recipes } });
  const left = () => textOf(page.querySelector(".cauldron .hunts"));
  // Changes just the hunts left of the first cauldron, in a new object, as an update of the user
  // would.
  const tell = async (brew_time: number) => {
    user.set({ location_stats: { cauldrons: [{ ...brewing, brew_time }, idle], recipes } });
    await settled();
  };
  page.querySelector<HTMLElement>(".tier .brewable")?.click();
  expect(page.querySelector(".brewTip")).toBeTruthy();
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  await tell(4);
  // The model already holds 4; the page must keep to 5 until the result is closed.
  expect(left()).toBe("5");
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  await settled();
  expect(left()).toBe("4");
  // The tip closes with this change, unlike after a brew that was started from the tip itself.
  expect(page.querySelector(".brewTip")).toBeNull();
  await tell(3);
  expect(left()).toBe("3");
});

test("the incense can't be lit without any, nor in the last days", async () => {
  const open = async (stats: object) => {
    const { page } = await visit(HUT, { stats });
    page.querySelector<HTMLElement>(".incense")?.click();
    return boxes.at(-1);
  };
  // Without incense the box still opens and names the action, but its button is disabled. In the
  // last days there is no button at all.
  expect(await open({})).toMatchObject({
    buttonText: "Ignite",
    buttonClassName: expect.stringContaining("disabled"),
  });
  const box = await open({ is_shutdown: true });
  expect(box?.buttonText).toBeUndefined();
  expect(boxText()).toContain("Insidious Incense has been disabled.");
});

test("the rewards of a claim come in the server's order", async () => {
  await visit(HUT, { stats: { reward_track: { can_claim: true, progress: 2, goal: 2 } } });
  // The additional rewards are an object with numbers for keys, and the first is of an unknown
  // type. It has to be left out without stopping the gouda after it.
  answer(PATH, {
    result: {
      rewards: {
        main_reward: { type: "brie_cheese", quantity: 1200 },
        additional_rewards: {
          1: { type: "nonsense", quantity: 1 },
          2: { type: "gouda_cheese", quantity: 3 },
        },
      },
    },
  });
  tap("Claim Reward");
  await settled();
  // The end of the text is part of the pattern, so nothing may follow the gouda. The main reward
  // comes first, and its 1,200 has a separator.
  expect(boxText()).toMatch(/Brie.* \(1,200\)\s+Gouda.* \(3\)$/);
});

// The recipe costs 8 roots, so 8 and 7 lie on both sides of the limit. A full queue refuses even
// 99.
test.each<[string, number, object, isSent: boolean]>([
  ["enough for one", 8, {}, true],
  ["one too few", 7, {}, false],
  ["a full queue", 99, { is_queue_full: true }, false],
])("a recipe with %s", async (_, count, more, isSent) => {
  const stats = { cauldrons: [{ ...brewing, ...more }, idle], recipes };
  const { user } = await visit(HUT, { stats, items: { [ROOT]: count } });
  const page = new HalloweenBoilingCauldronBrewView({ model: user, slot: 0, tab: "cheese" });
  answer(PATH, {});
  document.body.replaceChildren(page.render().element);
  expect(page.element.querySelectorAll(".addButton.disabled")).toHaveLength(isSent ? 0 : 1);
  page.element.querySelector<HTMLElement>(".addButton")?.click();
  await settled();
  // Counts requests to the event's own path alone, so that others made along the way don't matter.
  // The click on a disabled button must send nothing.
  expect(requests.filter(({ path }) => path === PATH)).toHaveLength(isSent ? 1 : 0);
});

// The server may write an empty place as a list or as an object without fields. Both must keep
// their place, so that the queue still has three.
test("an empty place of the queue is there, whatever the server writes for it", async () => {
  const queue = [{ type: "cauldron_tier_1_recipe", name: "Shivering Cheddar" }, [], {}];
  const { user } = await visit(HUT, { stats: { cauldrons: [{ ...brewing, queue }, idle] } });
  const page = new HalloweenBoilingCauldronBrewView({ model: user, slot: 0, tab: "cheese" });
  expect(page.render().element.querySelectorAll(".queue")[0]?.children).toHaveLength(3);
});

// The links are wrapped in functions because they may be opened only after the visit has set the
// place and the cauldrons. There are two cauldrons, numbered 0 and 1, so slot 2 is the first that
// doesn't exist.
test.each([
  ["another place", "windmill", () => TasksController.showBoilingCauldronBrew("0", "cheese")],
  ["a third cauldron", HUT, () => TasksController.showBoilingCauldronBrew("2", "cheese")],
  [
    "a recipe that nobody knows",
    HUT,
    () => TasksController.showBoilingCauldronRecipeDetailed("cheese", "fondue"),
  ],
])("an old link to %s leads to what there is to do", async (_, place, open) => {
  await visit(place, { stats: { cauldrons: [brewing, idle], recipes } });
  const addresses: string[] = [];
  // Listening starts before the link is opened, so that a change of address made at once isn't
  // missed.
  Dispatcher.on("route.navigate", address => addresses.push(address));
  await open();
  expect(addresses[0]).toBe("tasks");
});
