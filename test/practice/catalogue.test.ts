/*
 * Checks the practice catalogue as data and the pictures drawn for it. The block at the top runs
 * once for the ordinary and once for the large catalogue, looking for repeated keys and for
 * references to records that don't exist. The later tests collect picture addresses from the
 * records and draw them. Most checks build a list of offenders and expect it to be empty, so a
 * failure names them.
 */
import { describe, expect, test } from "vitest";
import { type Catalogue, catalogue, findItem, largeCatalogue } from "../../practice/catalogue";
import { shelves, sources } from "../../practice/catalogue/items/groups";
import { drawPicture } from "../../practice/pictures";
import { WORDS } from "../../practice/pictures/drawings";
import { findOutline } from "../../tools/drawings/icons";

/**
 * A key is kept when an equal one stands earlier, so the first occurrence is left out: a, b, a
 * gives only a.
 */
const repeated = (keys: unknown[]): unknown[] =>
  keys.filter((key, index) => keys.indexOf(key) !== index);

/** All addresses of pictures in the records. */
function pictures(value: unknown): string[] {
  // Only strings that begin with /images/ count as addresses; other text is dropped.
  if (typeof value === "string") return value.startsWith("/images/") ? [value] : [];
  // Arrays and objects are walked alike, and null ends the walk because it is falsy.
  return value && typeof value === "object" ? Object.values(value).flatMap(pictures) : [];
}

describe.each<[string, Catalogue]>([
  ["the catalogue", catalogue],
  ["the large catalogue", largeCatalogue()],
])("%s", (_, { items, mice, mouseGroups, environments, titles, ...others }) => {
  const allItems = Object.values(items).flat();

  test("has one record for every id and type that is looked up", () => {
    // Each entry pairs rows, whose types must be unique, with ids that must be unique among
    // themselves. An empty id list means that only the types are checked.
    const lists: [{ type: string }[], ids: number[]][] = [
      [allItems, allItems.map(item => item.item_id)],
      [mice, mice.map(mouse => mouse.mouse_id)],
      [environments, environments.map(place => place.environment_id)],
      [titles, titles.map(title => title.title_id)],
      // Each store has a list of its own.
      ...["apple", "google"].map((store): (typeof lists)[number] => {
        // The same type or id may therefore appear once in each store, but not twice in one.
        const rewards = others.donationRewards.filter(reward => reward.store === store);
        return [rewards, rewards.map(reward => reward.donation_reward_type_id)];
      }),
      [mouseGroups, []],
      [others.powerTypes, []],
      [others.recipes, []],
    ];
    for (const [rows, ids] of lists) {
      expect(repeated(rows.map(row => row.type))).toEqual([]);
      expect(repeated(ids)).toEqual([]);
    }
  });

  test("refers only to what it holds", () => {
    const mouseIds = new Set(mice.map(mouse => mouse.mouse_id));
    const types = new Set(allItems.map(item => item.type));
    const ranks = new Set(titles.map(({ type }) => type));
    const powerTypes = new Set(others.powerTypes.map(({ type }) => type));
    // Gathers every dangling name in one list: mice, items, shelves, titles and power types. A
    // place or group without mice adds a sentence of its own, since an empty list would otherwise
    // pass unnoticed.
    const missing = [
      ...[...environments, ...mouseGroups].flatMap(({ type, mouse_ids }) =>
        mouse_ids.length
          ? mouse_ids.filter(id => !mouseIds.has(id)).map(String)
          : [`no mice in ${type}`],
      ),
      ...allItems
        .flatMap(item => [
          ...item.skin_list,
          ...Object.keys(item.parts),
          item.component_type,
          ...(item.recipe_list ?? []).flatMap(recipe => [
            recipe.consumed_item_type,
            recipe.produced_item_type,
          ]),
        ])
        .concat(
          others.recipes.flatMap(recipe => [recipe.result_type, ...Object.keys(recipe.parts)]),
        )
        .concat([...sources.keys()])
        .filter(type => type && !types.has(type)),
      ...[...shelves.keys()].filter(
        type => !types.has(`${type}_crafting_item`) && !types.has(`${type}_craft_item`),
      ),
      ...allItems.flatMap(item => item.min_title ?? []).filter(title => !ranks.has(title)),
      ...allItems.map(item => item.power_type).filter(type => type && !powerTypes.has(type)),
    ];
    expect(missing).toEqual([]);
  });
});

test("every picture of a record can be drawn", async () => {
  const addresses = [...new Set(pictures(catalogue))];
  // Without this lower bound the check below would also pass if the walk found no addresses at
  // all.
  expect(addresses.length).toBeGreaterThan(1000);
  const drawn = await Promise.all(addresses.map(drawPicture));
  // An address without a drawing gives undefined here, which the negation counts as a failure too.
  expect(addresses.filter((_, index) => !drawn[index]?.startsWith("<svg"))).toEqual([]);
});

test("no two cheeses look alike, no two charms, and no two things to craft with", async () => {
  for (const kind of ["bait", "trinket", "crafting_item"] as const) {
    const drawn = catalogue.items[kind].map(({ type }) => drawPicture(`/images/item/${type}.svg`));
    // A set keeps equal drawings once, so its size falls below the number of items as soon as two
    // match.
    expect(new Set(await Promise.all(drawn)).size).toBe(catalogue.items[kind].length);
  }
});

test("every word of the picture table names a drawing that exists", () => {
  expect(Object.keys(WORDS).filter(drawing => !findOutline(drawing))).toEqual([]);
});

test.each([
  ["/images/item/a_cheese_of_tomorrow_cheese.svg", "<svg"],
  ["/images/environments/seasonal_garden_winter_large.svg", "<svg"],
  [
    `/images/trapimage.php?base=${findItem("wooden_base")?.item_id}&weapon=${findItem("hot_tub_weapon")?.item_id}`,
    "<svg",
  ],
  ["/images/nothing/here.svg", undefined],
])("%s", async (path, start) => {
  // Four characters are enough for "<svg"; an unknown path stays undefined through the optional
  // chaining.
  expect((await drawPicture(path))?.slice(0, 4)).toBe(start);
});
