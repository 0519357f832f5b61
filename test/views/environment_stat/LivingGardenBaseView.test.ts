/*
 * Checks three places, desert_oasis, lost_city and sand_dunes, each in its plain and its corrupted
 * state. Tables feed in bait, charm, items and stats and read the advice line or the highlighted
 * charm buttons. The remaining tests follow a tap to its box, its request and the redrawn page.
 * is_corrupted switches the rules that apply within a place, so the same bait or charm can be
 * right in one state and wrong in the other.
 */
import { expect, test, vi } from "vitest";
import { findItem } from "../../../practice/catalogue";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import type { Case } from "../area_progress/cases";
import { sn_user_id, visit } from "./visit";

const adviceIn = (page: Element) => textOf(page.querySelector(".advice"));
const GARDEN = "You must arm Duskshade or Lunaria Camembert here";
const corrupted = { is_corrupted: true };

// The cheese is judged before the trap, so the trap is mentioned only once the cheese passes. In
// the corrupted garden brie fails and the cheeses are named; Lunaria Camembert passes, and the
// Hydro Trap comes next. Having no bait at all raises no complaint about cheese there.
test.each<[place: string, state: Partial<Case>, words: string]>([
  ["desert_oasis", { bait: "brie_cheese" }, "You'll need a Hydro Trap"],
  ["desert_oasis", { bait: "moon_cheese" }, "Standard bait works best in the Living Garden"],
  ["desert_oasis", { bait: "duskshade_camembert_cheese" }, "You'll need a Hydro Trap"],
  ["desert_oasis", { stats: corrupted, bait: "brie_cheese" }, GARDEN],
  ["desert_oasis", { stats: corrupted, bait: "lunaria_camembert_cheese" }, "a Hydro Trap"],
  ["desert_oasis", { stats: corrupted }, "You'll need a Hydro Trap"],
  ["lost_city", { bait: "brie_cheese" }, "Dewthief Camembert works best here!"],
  ["lost_city", { stats: corrupted, bait: "brie_cheese" }, "thrown back to the Lost City!"],
  ["sand_dunes", { stats: corrupted, bait: "brie_cheese" }, "thrown back to the Sand Dunes!"],
  ["sand_dunes", { bait: "dewthief_camembert_cheese" }, "You'll need a Shadow Trap"],
])("%s with %j warns of the first thing that is wrong", async (place, state, words) => {
  const { page } = await visit(place, state);
  expect(adviceIn(page)).toContain(words);
});

/** Charms that are highlighted, because they are wasted or missing. */
const wrongCharms = (page: Element) =>
  [...page.querySelectorAll<HTMLElement>(".armingButton.warn")].map(({ dataset }) => dataset.type);

// The list can name a charm that isn't armed: in a stampede with a sponge charm on, the highlight
// falls on the missing grubling_chow_trinket. A charm is wasted when its work is done or can't
// count, as with 20 dewdrops in the tank, while it is pouring, or with 10 yellow drops. The
// optional last column lays extra state over the visit.
test.each<[place: string, stats: object, charm: string, wrong: string[], more?: Partial<Case>]>([
  ["desert_oasis", {}, "sponge_trinket", []],
  ["desert_oasis", {}, "sponge_trinket", ["sponge_trinket"], { items: { dewdrop_stat_item: 20 } }],
  ["desert_oasis", { is_pouring: true }, "sponge_trinket", ["sponge_trinket"]],
  [
    "desert_oasis",
    corrupted,
    "yellow_sponge_trinket",
    ["yellow_sponge_trinket"],
    { items: { yellow_drop_stat_item: 10, red_drop_stat_item: 10 } },
  ],
  ["lost_city", { is_cursed: true }, "searcher_trinket", []],
  ["lost_city", { is_cursed: false }, "searcher_trinket", ["searcher_trinket"]],
  ["lost_city", { ...corrupted, is_cursed_mist: true }, "clarity_trinket", []],
  ["lost_city", { ...corrupted, is_cursed_mist: true }, "bravery_trinket", ["bravery_trinket"]],
  ["sand_dunes", { is_stampede: true }, "sponge_trinket", ["grubling_chow_trinket"]],
  ["sand_dunes", { is_stampede: true }, "grubling_chow_trinket", []],
  ["sand_dunes", { is_stampede: false }, "grubling_chow_trinket", ["grubling_chow_trinket"]],
  ["sand_dunes", corrupted, "grub_salt_trinket", []],
])("%s at %j with %s armed: wrong are %j", async (place, stats, charm, wrong, more) => {
  const { page } = await visit(place, { stats, charm, ...more });
  expect(wrongCharms(page)).toEqual(wrong);
});

test("a wasted charm says so, and can be taken off there", async () => {
  // The disarm path takes the numeric id, so the charm's type is first looked up in the catalogue.
  const id = findItem("searcher_trinket")?.item_id;
  // A trinket_id of null is how the record says that no charm is armed, which is what clears the
  // highlight at the end.
  answer(`action/disarm/${id}`, { user: { sn_user_id, trap: { trinket_id: null } } });
  const { page } = await visit("lost_city", { charm: "searcher_trinket" });
  page.querySelector<HTMLElement>(".armingButton")?.click();
  const box = boxes.at(-1);
  // Turned into text first, so the words are found even if the message is a nested structure and
  // not a plain string.
  expect(JSON.stringify(box?.message)).toContain("won't have any effect");
  expect(box?.extraButtons?.map(({ buttonText }) => buttonText)).toEqual(["Disarm"]);
  box?.extraButtons?.[0]?.buttonCallback?.(() => {});
  await settled();
  expect(wrongCharms(page)).toEqual([]);
});

test("the tank is poured out after a question, and never twice", async () => {
  // A no comes first, so the first tap must send nothing; the second tap gets a yes and pours.
  const confirm = vi.fn(() => true).mockReturnValueOnce(false);
  vi.stubGlobal("confirm", confirm);
  const poured = { is_pouring: true, turns_remaining: 1 };
  // The garden's pour is sent to the quest path of lost_city, not to one named after the place on
  // show.
  answer("action/quest/lost_city", { user: { sn_user_id, location_stats: poured } });
  const { page } = await visit("desert_oasis", { items: { dewdrop_stat_item: 1 } });
  tap("Pour");
  expect(requests).toHaveLength(0);
  tap("Pour");
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("pour");
  expect(textOf(page.querySelector(".pourButton"))).toBe("1 hunt left");
  // While the tank pours, the same button shows the hunts left. Tapping it must not even ask, so
  // confirm stays at its 2 calls.
  tap("1 hunt left");
  expect(confirm).toHaveBeenCalledTimes(2);
});

test("a hunt that the server ran by itself shows, too", async () => {
  const { user, page } = await visit("sand_dunes", { stats: { is_stampede: false } });
  // The record is set directly, with no tap or request, so the page has to redraw from the change
  // in the user alone.
  user.set({ location_stats: { is_stampede: true, stampede_turns_remaining: 3 } });
  await settled();
  expect(textOf(page.querySelector(".news"))).toContain("Stampede for 3 more hunts!");
});

// The city is corrupted in the second row only, and the same kind of tap then opens a box about
// the other set of curses.
test.each<[words: string, stats: object, title: string]>([
  ["Curse lifted!", {}, "The Curse of the Lost City"],
  [
    "Arm the correct charms to lift the 3 curses!",
    { ...corrupted, is_cursed_fear: true },
    "Cursed City",
  ],
])("a tap on %j tells more", async (words, stats, title) => {
  await visit("lost_city", { stats });
  tap(words);
  expect(boxes.at(-1)?.title).toBe(title);
});

test("the salt gauge turns against the clock, and the king shows his colours to a charm", async () => {
  const king = (page: Element) => page.querySelector(".pictureRow img")?.getAttribute("src");
  const stats = { is_corrupted: true, charms_used: 25 };
  const { page } = await visit("sand_dunes", { stats });
  expect(page.querySelector<HTMLElement>(".gauge")?.style.getPropertyValue("--needle")).toBe(
    "5deg",
  );
  expect(king(page)).toContain("gray");
  // The stats are those of the first visit, so the charm alone accounts for the change of picture.
  // It is read from the second page, since the first was drawn without the charm.
  const lured = await visit("sand_dunes", { stats, charm: "grub_scent_trinket" });
  expect(king(lured.page)).not.toContain("gray");
});
