/*
 * Draws the calibrator's lists of cheeses and gold upgrades, and its own page, and checks the
 * texts, the buttons and the requests behind them. record() builds the server's raw form,
 * readCalibrator() turns it into the model, and open() adds a player with 1,234 credits and the
 * lowest title. Tests override just the fields that matter to them. After a choice they read the
 * same page element again, so the view has to redraw itself in place.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { readCalibrator } from "#models/KingsCalibrator";
import { UserModel } from "#models/UserModel";
import { InventoryKingsCalibratorSelectView } from "#views/inventory/InventoryKingsCalibratorSelectView";
import { InventoryKingsCalibratorView } from "#views/inventory/InventoryKingsCalibratorView";
import { MessageBoxView } from "#views/MessageBoxView";
import { giveCatalogue } from "../../catalogue";
import { boxes, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";

/**
 * Type, slot and name are alike unless overridden, so a test that tells type from slot has to
 * change one of them. The gold list shows the description, hence "More gold 1" there, while
 * cheeses show their name.
 */
const reward = (name: string, more: object = {}) => ({
  category: "cheese",
  slot: name,
  cost: 50,
  type: name,
  title: "novice",
  img: "",
  name,
  desc: `More ${name}`,
  ...more,
});

const record = (more: object = {}) => ({
  selectedCheese: "Brie",
  defaultCheese: reward("Cheddar", { cost: 0 }),
  rewards: [
    reward("Gouda", { title: "hero" }),
    reward("Brie"),
    reward("Swiss", { cost: 2000 }),
    reward("gold 1", { category: "gold" }),
    reward("gold 2", { category: "gold", required_slot: "gold 1" }),
  ],
  unlocked: { Brie: true },
  unlockedGold: 0,
  unlockedSendGift: 15,
  unlockedClaimGift: 99,
  ...more,
});

function open(type: string, more?: object): HTMLElement {
  const user = new UserModel();
  const player = { title_id: 1, inventory: [{ item_id: 1, quantity: 1234 }] };
  user.set(user.parse(player));
  const { calibrator } = readCalibrator({ calibrator: record(more) });
  return new InventoryKingsCalibratorSelectView({ user, calibrator, type }).render().element;
}

const rows = (page: HTMLElement) =>
  [...page.querySelectorAll("section .pictureRow")].map(row => {
    // A disabled button has the same text as an active one, so the mark is added to make the
    // difference visible in the comparison.
    const isOff = row.querySelector(".aquaButton.disabled") ? ", off" : "";
    return `${textOf(row)}${isOff}`;
  });
/**
 * The label has to end with the name, after a colon and a space, so a name that merely contains it
 * isn't hit.
 */
const tap = (page: HTMLElement, name: string) =>
  page.querySelector<HTMLElement>(`.aquaButton [aria-label$=": ${name}"]`)?.click();
const said = () => textOf(new MessageBoxView(boxes.at(-1) ?? {}).render().element);

beforeEach(() =>
  giveCatalogue({
    stat: [{ item_id: 1, type: "prize_credit_stat_item", name: "King's Credit" }],
    titles: [
      { title_id: 1, type: "novice", name: "Novice", display_order: 1 },
      { title_id: 2, type: "hero", name: "Hero", display_order: 2 },
    ],
  }),
);

test("cheeses stand under their titles, each with its button", () => {
  const page = open("cheese");
  expect(textOf(page.querySelector(".credits"))).toContain("1,234");
  expect([...page.querySelectorAll("h2")].map(textOf)).toEqual(["Novice", "Hero"]);
  // Gouda leads the rewards but stands last, under its higher title. Swiss is off because 2,000
  // exceeds the player's 1,234 credits; Gouda would cost just 50, but needs the title Hero.
  expect(rows(page)).toEqual([
    "Cheddar Select",
    "Brie Selected",
    "Swiss 2,000, off",
    "Gouda 50, off",
  ]);
  // With nothing unlocked, Brie shows its price although it is still named as the selected cheese,
  // and Cheddar has to be unlocked for 0.
  expect(rows(open("cheese", { unlocked: null }))).toEqual([
    "Cheddar 0",
    "Brie 50",
    "Swiss 2,000, off",
    "Gouda 50, off",
  ]);
});

test("a reward is unlocked in its turn, after a question", async () => {
  const page = open("gold");
  // This upgrade requires "gold 1", which isn't unlocked yet, so the tap brings an explanation
  // instead of a question.
  tap(page, "More gold 2");
  expect(said()).toContain("You need to unlock a previous upgrade before unlocking this");
  tap(page, "More gold 1");
  expect(said()).toBe("Unlock Unlock for 50 King's Credits? Unlock");
  answer("action/kingscalibrator", { calibrator: record({ unlocked: { "gold 1": true } }) });
  // The box is confirmed by calling its callback, which sends the request; the empty function
  // fills the callback's parameter.
  boxes.at(-1)?.buttonCallback?.(() => {});
  // Unlocking the first upgrade also frees the second, which now offers its price.
  await vi.waitFor(() => expect(rows(page)).toEqual(["More gold 1 Upgraded", "More gold 2 50"]));
  expect(requests[0]?.fields).toMatchObject({ action: "unlock", slot: "gold 1" });
});

test("a cheese is chosen by its type, whether it has a slot or not", async () => {
  // Without a slot the type is what can still name the cheese, so the request has to carry the
  // type.
  const free = reward("Cheddar", { cost: 0, slot: null });
  answer("action/kingscalibrator", { calibrator: record({ selectedCheese: "Cheddar" }) });
  const page = open("cheese", { defaultCheese: free });
  tap(page, "Cheddar");
  await vi.waitFor(() => expect(rows(page)[0]).toBe("Cheddar Selected"));
  expect(requests[0]?.fields).toMatchObject({ action: "select", type: "Cheddar" });
});

test("a cheese whose answer was lost shows as the server has it", async () => {
  answer("action/kingscalibrator", loseAnswer);
  // The choice itself gets no answer, so the page can learn of it from this second reading alone.
  answer("get/kingscalibrator/me", { calibrator: record({ selectedCheese: "Cheddar" }) });
  answer("get/user/me", {});
  const page = open("cheese");
  tap(page, "Cheddar");
  await vi.waitFor(() => expect(rows(page)[0]).toBe("Cheddar Selected"));
});

test("a refused cheese stays where it was", async () => {
  const error = { code: 400, message: "No." };
  answer("action/kingscalibrator", { error }, { status: 400 });
  answer("get/kingscalibrator/me", { calibrator: record({}) });
  const page = open("cheese");
  tap(page, "Cheddar");
  // The box asks its own question and doesn't repeat the server's "No."; the record read
  // afterwards still has Brie selected.
  await vi.waitFor(() => expect(said()).toBe("Can't Select Is this cheese already selected? OK"));
  expect(rows(page)[1]).toBe("Brie Selected");
});

// The words are the gold row's side, then the gift row's caption and side. Missing or null lists
// count as nothing unlocked, and 1 serves as well as true. The caption gives numbers in the last
// row, where 20 gifts can be sent instead of 15.
test.each<[object, string]>([
  [{}, "Upgrade No Upgrades Upgraded"],
  [{ rewards: null, defaultCheese: null, unlocked: undefined }, "Upgrade No Upgrades Upgrade"],
  [{ unlocked: null }, "Upgrade No Upgrades Upgrade"],
  [
    { unlocked: { "gold 1": 1, "gold 2": 1 }, unlockedSendGift: 20 },
    "Upgraded Able to send 20 gifts and claim 99 each day Upgraded",
  ],
])("the calibrator's own page, %j: %s", (more, words) => {
  const { calibrator } = readCalibrator({ calibrator: record(more) });
  const { element } = new InventoryKingsCalibratorView(calibrator).render();
  // The first picture row is skipped; the checks concern the second and third.
  const [, gold, gift] = element.querySelectorAll(".pictureRow");
  const parts = [
    gold?.querySelector(".side"),
    gift?.querySelector(".caption"),
    gift?.querySelector(".side"),
  ];
  expect(parts.map(textOf).join(" ")).toBe(words);
});
