/*
 * Checks views of past events: a quantity bar, the trades, loot and levels of golems, and the
 * rewards and places of ghostships. The tests share one player, who is given 100 gold and 9 snow
 * again before each of them, along with a small catalogue. Most render a view directly from plain
 * data and compare the text of its parts, so the order and wording of sections matter as much as
 * the numbers.
 */
import { beforeEach, expect, test } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { HalloweenStockpileLocationView } from "#views/past_events/HalloweenStockpileLocationView";
import { MessageHalloweenStockpile2017View } from "#views/past_events/MessageHalloweenStockpile2017View";
import { SingleQuantitySelectorBarView } from "#views/past_events/SingleQuantitySelectorBarView";
import { WinterHuntRewardPopupView } from "#views/past_events/WinterHuntRewardPopupView";
import { WinterHuntTradePopupView } from "#views/past_events/WinterHuntTradePopupView";
import { WinterHuntUpgradePopupView } from "#views/past_events/WinterHuntUpgradePopupView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

const user = new UserModel();

beforeEach(() => {
  // Coal is a part of the head but not an item of this catalogue.
  giveCatalogue({
    stat: [
      { item_id: 1, type: "head", name: "Head", parts: { snow: 2, coal: 1 } },
      { item_id: 2, type: "snow", name: "Snow" },
    ],
  });
  user.set(user.parse({ gold: 100, inventory: [{ item_id: 2, quantity: 9 }] } as never));
  Session.setUser(user);
});

const texts = (element: HTMLElement, selector: string) =>
  [...element.querySelectorAll(selector)].map(textOf);

test("the bar counts up to what is allowed, and its button tells the result", () => {
  const chosen: number[] = [];
  const { element } = new SingleQuantitySelectorBarView({
    howManyPromptAction: "smash",
    confirmButtonAction: "Collect",
    maxQuantity: 2,
    showResultQuantity: true,
    item_id: 1,
    callback: count => chosen.push(count),
  }).render();
  const tap = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();
  // One tap more than the maximum of 2 allows, so the last has to change nothing.
  for (const _ of [1, 2, 3]) tap(".plusButton");
  // One head comes apart into 2 snow and 1 coal, so 2 heads give 6. The button shows the parts
  // gained, not the heads chosen.
  expect(texts(element, ".itemPurchaseConfirm")).toEqual(["Collect 6"]);
  tap(".itemPurchaseConfirm");
  for (const _ of [1, 2]) tap(".minusButton");
  tap(".itemPurchaseConfirm");
  // The callback gets the number of heads, not the 6 parts. Two taps on minus from 2 stop at 1,
  // never at 0.
  expect(chosen).toEqual([2, 1]);
});

// With 100 gold and 9 snow, 30 gold go 3 times and 2 snow go 4 times. When both are asked, the
// scarcer one decides: 50 gold go twice. An item missing from the catalogue makes the trade
// impossible, however cheap the rest is.
test.each([
  ["gold alone", { cost: 30 }, "Buy 1", 3],
  ["items", { item_costs: { snow: 2 } }, "Buy 1", 4],
  ["both", { cost: 50, item_costs: { snow: 2 } }, "Buy 1", 2],
  ["more than they have", { item_costs: { snow: 10 } }, "Not enough to buy", 0],
  ["what nobody knows", { item_costs: { snow: 1, unicorn: 1 } }, "Not enough to buy", 0],
])("a trade for %s goes as often as the player can pay", (_, deal, button, most) => {
  const { element } = new WinterHuntTradePopupView({
    type: "head",
    shop_items: { crafting_item: { head: { item_id: 1, ...deal } } },
  }).render();
  expect(texts(element, ".itemPurchaseConfirm")).toEqual([button]);
  const plus = element.querySelector<HTMLElement>(".plusButton");
  // Eight taps are more than any of these deals allows, so the stepper ends at its upper limit.
  for (let count = 1; count < 9; count += 1) plus?.click();
  // The stepper shows 1 even when nothing can be bought. There the button's text tells the player
  // so.
  expect(Number(texts(element, ".stepper b")[0])).toBe(Math.max(1, most));
});

// The slot's name decides where a reward goes. One in the hat slot fills the Magical Hat and
// raises the aura from 5 to 10 hours, while one in the crust slot gets a section without a
// heading. Empty groups still appear, as None.
test.each([
  [[], ["Magical Hat None", "Lucky Golden Shield None", "Aura Winter Aura +5 Hours"]],
  [
    ["quality_level_hat_slot_1", "quality_level_crust_slot_1"],
    [
      "Magical Hat Snow (3)",
      "Snow (3)",
      "Lucky Golden Shield None",
      "Aura (Magical Hat) Winter Aura +10 Hours",
    ],
  ],
])("a golem's loot of %j is told by its quality", (slots, groups) => {
  const rewards = slots.map(slot => ({ slot, type: "snow", qty: 3 }));
  const { element } = new WinterHuntRewardPopupView({ rewards }).render();
  expect(texts(element, "section")).toEqual(groups);
});

// At least 10 levels are listed, and a golem beyond that sees one more than it has reached: level
// 12 gives 13.
test.each([
  [3, 10, 10],
  [12, 13, 13],
])("a golem of level %i sees %i levels", (level, count, last) => {
  const { element } = new WinterHuntUpgradePopupView({
    golem: { slot: 1, level, can_upgrade: false, next_slot_requirement: 5 },
    reward_levels: { 1: "common", 2: "common", 3: "valuable", 4: "valuable", 5: "exceptional" },
    bonus_rewards: {},
  }).render();
  expect(texts(element, "li")).toHaveLength(count);
  // The qualities are given up to level 5 only, and higher levels go on with the last of them.
  expect(texts(element, ".last")).toEqual([`Level ${last} Exceptional`]);
  expect(texts(element, ".completed")).toHaveLength(level);
});

test("rewards of the ghostship stand along their bar, and only what is due can be claimed", () => {
  const reward_data = ["claimed", "active", "locked", "locked"].map((status, index) => ({
    name: `Prize ${index}`,
    cost: 10,
    status,
  }));
  const open = (has_reward: boolean) => {
    const event = { has_reward, total_user_supplies: 300, total_supply_costs: 100, reward_data };
    user.set({ event_data: { halloween: event } });
    return new HalloweenStockpileLocationView({ model: user }).render().element;
  };
  const page = open(true);
  const rows = [...page.querySelectorAll<HTMLElement>(".trackReward")];
  // A cost of 10 is a tenth of the total of 100, so the rewards stand 10% apart.
  expect(rows.map(({ style }) => style.top)).toEqual(["20.5%", "30.5%", "40.5%", "50.5%"]);
  // 300 supplies against a cost of 100 would make 300%, so the bar is capped at its full height.
  expect(page.querySelector<HTMLElement>(".supplyBar i")?.style.height).toBe("100%");
  // Of the four, only the active reward gets a button, and even that one loses it when has_reward
  // is false.
  expect(rows.filter(row => row.querySelector(".halloweenClaimButton"))).toEqual([rows[1]]);
  expect(open(false).querySelector(".halloweenClaimButton")).toBeNull();
});

test("haunted places and those of ghostships are told apart", () => {
  giveCatalogue({
    environments: [
      { environment_id: 3, type: "harbour", name: "Harbour" },
      { environment_id: 4, type: "windmill", name: "Windmill" },
    ],
  });
  // True marks a haunted place and null an ordinary one. Id 99 is not in the catalogue and is left
  // out of the text.
  const home = {
    name: "Home",
    description: "Foggy.",
    environments: { 3: true, 4: null, 99: null },
    aura_extension: 10_800,
  };
  const model = new UserModel({ event_data: { halloween: { stockpile_locations: { home } } } });
  const { element } = new MessageHalloweenStockpile2017View({ model }).render();
  // The aura's 10,800 are seconds, shown as 3 hours.
  expect(textOf(element)).toContain(
    "Haunted Ghostship Locations Harbour Ghostship Locations Windmill You earn 3h of Spooky Aura",
  );
});
