/*
 * Checks how a snapshot and the present player tell whether something was done: true if the change
 * proves it, false if there is none, undefined if the record leaves it open. The first two tables
 * build small records by hand, with a hunt or a friend in between. The last test goes through the
 * practice server's places and their states, lets time pass, sends a gift and then tries the
 * quests' actions. It gathers faults and results in lists, so that one run shows them together.
 */
import { expect, test } from "vitest";
import { hasChanged } from "#core/player/compareSnapshots";
import { takeSnapshot } from "#core/player/takeSnapshot";
import { Session } from "#core/Session";
import type { Fields } from "#core/server/form";
import { UserModel } from "#models/UserModel";
import { items } from "../../../practice/catalogue/items";
import type { Place } from "../../../practice/place";
import { places } from "../../../practice/places";
import { giveCatalogue } from "../../catalogue";
import { ask, getUser, type User, wait } from "../../practice/player";
import { givePracticeCatalogue } from "../../views/area_progress/playerAt";

/** What the actions of all places ask for besides their name. */
const FIELDS: Fields = {
  cannon_type: "snow",
  category: "w",
  cauldron_slot: 0,
  chamber_type: "magic_chamber",
  cork_type: "cork_basic",
  door_key: "exit_y",
  environment: "bountiful_beanstalk",
  index: 1,
  island_type: "arcane_island",
  level: 2,
  light: true,
  maker_type: "head",
  plant_type: "ordinary_farm_plant",
  power_type: "phscl",
  quantity: 1,
  quest_type: "overdue_books_assignment",
  queue_slot: 0,
  queue_slot_num: 0,
  recipe_type: "cauldron_tier_1_recipe",
  selected_cheese_type: "gouda_cheese",
  ship_types: { balloon: "airship_balloon_winter" },
  slot: 0,
  slot_num: 0,
  snack_pack_quantity: 1,
  snack_pack_type: "crunchy",
  stat_item: "desert_city_cheese_shoppe_stat_item",
  upgrade_type: "hire_farmhands",
  wheel_index: 0,
};
/** Quest → what its actions call "type". */
const TYPES: Record<string, string> = {
  bountiful_beanstalk: "short_vine",
  super_brie_factory: "mixing_room",
};

/**
 * These bring things and take nothing, as a friend's gift does. So the record can't tell, and the views that post
 * them name a `proof`.
 */
const BRINGING = [
  "foreword_farm cancel_current_plant",
  "foreword_farm claim_harvest",
  "foreword_farm remove_from_queue",
  "halloween_boiling_cauldron claim_reward",
  "halloween_boiling_cauldron remove_from_queue",
  "harbour claim_booty",
  "mountain claim",
  "queso_geyser claim",
  "rift_furoma leave",
  "rift_valour claim",
  "super_brie_factory claim",
  "table_of_contents cancel_book",
  "town_of_duvidaz claim_reward",
];

/** These only read, or arm what the test has armed already. */
const WITHOUT_TRACE = /^get_|^arm_saved_setup$/;

/**
 * Merges a reply into the session's user, which is what the next snapshot or comparison looks at.
 * Without a user the optional call skips parse as well.
 */
const takeIn = (record: User) => {
  const user = Session.getUser();
  user?.set(user.parse(record as object));
};

/**
 * The bait in the trap. A hunt may eat it, so the rows below that ask about it all end as
 * undefined.
 */
const BAIT = 5;
const FLOUR = 7;
const BREAD = 9;

// The second column is what the action should add to or take from the bag, the third what the
// record holds after the hunt. Flour starts at 10 and gold at 100: 14 flour with 80 gold proves
// the purchase, but with 120 gold the hunt may have brought the flour.
test.each([
  ["bought", { [FLOUR]: 4 }, { [FLOUR]: 14, gold: 80 }, true],
  ["bought, or found", { [FLOUR]: 4 }, { [FLOUR]: 14, gold: 120 }, undefined],
  ["not bought", { [FLOUR]: 4 }, { gold: 120 }, false],
  ["made", { [FLOUR]: -5, [BREAD]: 1 }, { [FLOUR]: 5, [BREAD]: 1 }, true],
  ["bought, or not, and eaten", { [BAIT]: 1 }, { [BAIT]: 10 }, undefined],
  ["sold", { [FLOUR]: -2 }, { [FLOUR]: 8 }, true],
  ["sent in gold", { gold_stat_item: -30 }, { gold: 70 }, true],
  ["not sold", { [FLOUR]: -2 }, { [FLOUR]: 13 }, undefined],
  ["sold, or not, and found", { [FLOUR]: -2 }, {}, undefined],
  ["bought, or not, and eaten at once", { [BAIT]: 1 }, {}, undefined],
  ["sold, or eaten", { [BAIT]: -1 }, { [BAIT]: 9 }, undefined],
])("with a hunt in between the bag tells what was %s", (_, bag, has, isDone) => {
  giveCatalogue({});
  // Gold is a field of the record and no item, so it is split off before the rest becomes the
  // inventory. A row that doesn't name it keeps 100.
  const tell = (num_linked_turns: number, { gold = 100, ...items }: Record<string, number>) => ({
    num_linked_turns,
    gold,
    trap: { bait_id: BAIT },
    inventory: Object.entries(items).map(([item_id, quantity]) => ({ item_id, quantity })),
  });
  const user = new UserModel(tell(1, { [BAIT]: 10, [FLOUR]: 10 }));
  Session.setUser(user);
  const before = takeSnapshot();
  // The turn count rises from 1 to 2, which is the hunt in between. Later keys win, so a row's
  // quantities replace the 10 of each, and an empty row leaves the bag as it was.
  user.set(user.parse(tell(2, { [BAIT]: 10, [FLOUR]: 10, ...has })));
  expect(hasChanged(before, bag)).toBe(isDone);
});

// The flour stays at 3 in both rows although using it should have taken one. Only the doors
// differ: another door means that it may have been used and replaced, the same door means that it
// wasn't used.
test.each([
  ["has changed, it may have been used", ["exit_y"], undefined],
  ["hasn't, it wasn't used", ["exit_x"], false],
])("a friend may have sent what was used: if the place %s", (_, doors, isDone) => {
  giveCatalogue({});
  const tell = (location_stats: object) => ({
    location_stats,
    inventory: [{ item_id: FLOUR, quantity: 3 }],
  });
  const user = new UserModel(tell({ doors: ["exit_x"] }));
  Session.setUser(user);
  const before = takeSnapshot();
  user.set(user.parse(tell({ doors })));
  expect(hasChanged(before, { [FLOUR]: -1 })).toBe(isDone);
});

/** What an action has changed in all the places that allow it: undefined once it only brought things. */
type Done = Map<string, boolean | undefined>;

/** Does what the place lets the player do now. */
async function tryActions(quests: Place["quests"], done: Done): Promise<void> {
  for (const [quest, actions] of Object.entries(quests ?? {}))
    for (const action of Object.keys(actions)) {
      const name = `${quest} ${action}`;
      if (WITHOUT_TRACE.test(action)) continue;
      // Taken anew for each action, so that what the one before has changed isn't credited to this
      // one.
      const before = takeSnapshot();
      const fields = { ...FIELDS, type: TYPES[quest] ?? "", action };
      // One set of fields serves all the actions, only the type depends on the quest.
      const { error, user } = await ask(`action/quest/${quest}`, fields);
      // A state that doesn't allow the action answers with an error. That leaves no entry, so the
      // results speak only of actions that went through.
      if (error) continue;
      takeIn(user);
      // The first result is stored as it is. Later ones replace it unless they are false or
      // undefined is stored already: true, false, undefined, true ends as undefined, and false,
      // true ends as true.
      const isNoticed = hasChanged(before);
      // In some states there is nothing left to do, and no harm in it.
      if (!done.has(name) || (done.get(name) !== undefined && isNoticed !== false))
        done.set(name, isNoticed);
    }
}

const EVERYTHING = Object.values(items)
  .flat()
  .map(({ type }) => `${type}:100`);

test("in no place does time or a friend's gift count as something done, and each quest's action does", async () => {
  givePracticeCatalogue();
  const faults: string[] = [];
  const done: Done = new Map();
  let opened = 0;
  for (const [place, rules] of Object.entries(places))
    for (const [state, stats] of Object.entries({ "": {}, ...rules?.states })) {
      // The address used for the gift lacks the stats, so this number is what tells two states of
      // one place apart.
      opened += 1;
      const page = `location=${place}&title=fabled&opened=${opened}`;
      const first = await getUser(`${page}&stats=${encodeURIComponent(JSON.stringify(stats))}`);
      Session.setUser(new UserModel(first as object));
      const before = takeSnapshot();
      wait(7);
      takeIn(await getUser());
      // False and undefined both pass here. Only the claim that something was done is a fault.
      if (hasChanged(before)) faults.push(`${place} ${state}: time`);
      takeIn((await ask("action/passiveturn", {}, `${page}&gift=${EVERYTHING}`)).user);
      // A gift must leave the matter open: false would be as wrong as true, since things did come
      // into the bag.
      if (hasChanged(before) !== undefined) faults.push(`${place} ${state}: a gift`);
      // Runs last, because the two checks above compare with the snapshot taken before any action.
      await tryActions({ ...rules?.quests, ...rules?.questsAnywhere }, done);
    }
  expect(faults).toEqual([]);
  const namesOf = (wanted: boolean | undefined) =>
    [...done].filter(([, isNoticed]) => isNoticed === wanted).map(([name]) => name);
  // A name left at false went through and yet showed no change in any state that allowed it.
  expect(namesOf(false)).toEqual([]);
  // The map keeps the order in which the actions were first done, while BRINGING is alphabetical.
  expect(namesOf(undefined).sort()).toEqual(BRINGING);
});
