/*
 * Arms traps and checks what follows from it: power, ratings by place, advice, saved setups, and
 * items that are opened or poured. `getUser` with settings puts the player at a place or gives
 * them a title, and later requests in the test build on that. Parts are named by type in the
 * arming path, while records hold ids, so `idOf` translates between the two.
 */
import { expect, test } from "vitest";
import type { Fields } from "#core/server/form";
import { findItem } from "../../practice/catalogue";
import { ask, getUser, type User } from "./player";

const idOf = (type: string) => findItem(type)?.item_id;
const countOf = ({ inventory }: User, type: string) =>
  inventory.find(({ item_id }) => item_id === idOf(type))?.quantity ?? 0;
const favourite = (fields: Fields) => ask("action/trapfavourite/", fields);

test("several parts are armed together or not at all, and a skin leaves with its weapon", async () => {
  const before = await getUser("title=fabled");
  // Two bases can't be armed at once, so the whole list is refused. The first one isn't put on
  // either, as the unchanged trap shows.
  expect((await ask("action/arm/stone_base,red_velvet_cake_base")).error?.code).toBe(400);
  expect((await getUser()).trap).toEqual(before.trap);

  // One part of each kind can go together. The new weapon takes the old one's skin off, which is
  // why the skin is expected to be null although nothing asked for it.
  const { user } = await ask("action/arm/wyrms_molar_weapon,stone_base,cheddar_cheese");
  expect(user.trap).toMatchObject({
    weapon_id: idOf("wyrms_molar_weapon"),
    base_id: idOf("stone_base"),
    bait_id: idOf("cheddar_cheese"),
    weapon_skin_item_id: null,
  });
  expect(user.trap.power).toBeGreaterThan(before.trap.power);
  // A skin belongs to a certain weapon, so arming one that is meant for another is refused.
  expect((await ask("action/arm/garden_gate_skin")).error?.message).toContain("doesn't fit");
  const bare = await ask("action/disarmclassification/bait,trinket");
  expect(bare.user.trap).toMatchObject({ bait_id: null, trinket_id: null, bait_rating: 0 });
});

test("the place decides what a trap is worth", async () => {
  const breakdown = async () =>
    (await ask("get/trapeffectiveness/me")) as unknown as { breakdown: Record<string, number[]> };
  // The chance to catch something with a trap. Below the water fishy cheese is useless, and a spring catches
  // nothing that needs magic.
  const rate = async (settings: string, parts: string) => {
    // The place has to be set before the parts are armed, because the reply to arming already
    // holds the ratings for it.
    await getUser(`title=fabled&${settings}`);
    const { trap } = (await ask(`action/arm/${parts}`)).user;
    const names = Object.keys((await breakdown()).breakdown);
    return [trap.bait_rating > 0, trap.setup_rating > 0, names];
  };
  const spring = "high_tension_spring_weapon";
  // Useless bait lures nothing: both ratings are 0 and there is no mouse left to grade.
  expect(
    await rate('location=sunken_city&stats={"is_diving":true}', "fishy_fromage_cheese"),
  ).toEqual([false, false, []]);
  // The bait works here but the weapon doesn't, so the mice are still listed, with no chance of a
  // catch. The same parts on the meadow below give an easy one.
  expect(await rate("location=great_gnarled_tree", `brie_cheese,${spring}`)).toEqual([
    true,
    false,
    ["Impossible"],
  ]);
  expect(await rate("location=meadow", `brie_cheese,${spring}`)).toEqual([true, true, ["Easy"]]);
});

test("without cheese there is still advice for the rest of the trap", async () => {
  await ask("action/disarmclassification/bait");
  const hints = (await ask("get/hint/bait,base,weapon,trinket")) as unknown as object;
  // Each kind that the reply names must come with at least one suggestion, even with no bait
  // armed.
  for (const ids of Object.values(hints)) expect(ids).not.toHaveLength(0);
  expect(hints).toHaveProperty("trinket");
});

test("saved setups: kept in their slots, marked while they are armed, and more for the King's Credit", async () => {
  const { trap } = await getUser();
  // The form calls the skin `skin_id`, whereas the trap's record has it under another name, so it
  // is copied over. The other parts are spread in under the names they have.
  const setup = { ...trap, skin_id: trap.weapon_skin_item_id, name: "<b>Mine</b>" };
  const saved = await favourite({ action: "set", slot: 1, ...setup, is_current_favourite: true });
  const tell = ({ user }: { user: User }) => user.trap_favourite;
  expect(tell(saved)).toMatchObject({
    current_favourite: 1,
    favourite_traps: { 1: { name: "<b>Mine</b>", trinket_id: trap.trinket_id }, 2: null },
  });
  const renamed = { action: "set", slot: 1, ...setup, name: "", is_current_favourite: false };
  // The form says that this isn't the current setup, yet it stays marked, because its parts are
  // still the armed ones. Arming another cheese breaks the match and clears the mark.
  expect(tell(await favourite(renamed)).current_favourite).toBe(1);
  expect(tell(await ask("action/arm/cheddar_cheese")).current_favourite).toBe(null);
  // A deleted setup leaves its slot behind as null, so the other slots keep their numbers.
  expect(tell(await favourite({ action: "delete", slot: 1 })).favourite_traps).toHaveProperty(
    "1",
    null,
  );
  // Slots count from 0. With three of them the last is number 2, so 3 is one too many until
  // another is bought.
  expect((await favourite({ action: "set", slot: 3, ...setup })).error?.code).toBe(400);
  // Three purchases lead from three slots to six, and a fourth is refused.
  for (const slots of [4, 5, 6])
    expect(tell(await favourite({ action: "buy" })).max_trap_favourite_slots).toBe(slots);
  expect((await favourite({ action: "buy" })).error?.code).toBe(400);
});

test("an opened item is used up, and its contents are told and in the bag", async () => {
  const pack = "grubbeen_pack_small_convertible";
  const before = await getUser();
  const { rewards, user } = (await ask(`action/useconvertible/${idOf(pack)}/3`)) as unknown as {
    rewards: object[];
    user: User;
  };
  // Three packs hold five pieces each, and the reply tells them as one sum of 15.
  expect(rewards).toEqual([{ type: "grubbeen_cheese", quantity: 15 }]);
  expect(countOf(user, pack)).toBe(countOf(before, pack) - 3);
  expect(countOf(user, "grubbeen_cheese")).toBe(countOf(before, "grubbeen_cheese") + 15);
  // Nothing, less than nothing and more than the player owns are all refused, so a count can't add
  // packs or take more than there are.
  for (const count of [0, -1, 9999])
    expect((await ask(`action/useconvertible/${idOf(pack)}/${count}`)).error?.code).toBe(400);
});

test("a potion offers what the player's title knows, for goods and gold", async () => {
  // Pours two potions by the recipe's position in the list. `uh` goes into the path, and a value
  // other than the player's own is refused.
  const pour = (recipe: number, uh = "wx_practice") =>
    ask(`action/usepotion/${uh}/radioactive_blue_cheese_potion/2/${recipe}`);
  await getUser("location=laboratory");
  await ask("action/forceturn/20", {}, "hunt=catchsuccess&seed=1");
  // Read after the hunts, so that their gold and loot don't mix with the cost of the potion.
  const before = await getUser("title=master");
  const { product, user } = (await pour(0)) as unknown as { product: object[]; user: User };
  // Two potions turn 12 brie and 360 gold into 12 of the new cheese, which is 6 pieces and 180
  // gold for one.
  expect(product).toEqual([{ type: "radioactive_blue_cheese", quantity: 12 }]);
  expect(countOf(user, "brie_cheese")).toBe(countOf(before, "brie_cheese") - 12);
  expect(user.gold).toBe(before.gold - 360);
  expect((await pour(0, "somebody_else")).error?.code).toBe(400);
  expect((await pour(3)).error?.code).toBe(400);
});
