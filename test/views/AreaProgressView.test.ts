/*
 * Checks the progress panel for each place by what it says and how it looks. `playerAt` makes a
 * player from a place and a case, `open` renders the view, and `says` joins its lines and marks
 * into one text to compare. The same cases then run with the data in other forms, with fields
 * missing and with no record at all, so a case added to the table is tested in all these ways.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { AreaProgressView, loadFaces } from "#views/AreaProgressView";
import { faces } from "#views/area_progress/faces";
import { inOtherWords } from "../inOtherWords";
import { redrawn } from "../redrawn";
import { textOf } from "../screen";
import { type Case, cases } from "./area_progress/cases";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

const DEFAULT = "Hunter's Tasks";

beforeAll(givePracticeCatalogue);
// The tests read a view right after rendering it, so the faces have to be loaded beforehand.
beforeAll(loadFaces);

const open = (model: UserModel) => new AreaProgressView({ model }).render();
const faceOf = (place: string, player: Partial<Case>) => says(open(playerAt(place, player)));

const all = <Found>(
  { element }: AreaProgressView,
  selector: string,
  read: (found: Element) => Found,
) => [...element.querySelectorAll(selector)].map(read);

const says = (view: AreaProgressView) =>
  all(view, ".line, .mark", textOf).filter(Boolean).join(" | ");

/** The classes that the face adds to those of every button or mark. */
const looksOf = ({ classList }: Element) => [...classList].slice(1).join(" ");

test("every place that has a face has cases here", () => {
  // Compared both ways: a face without cases fails, and so do cases for a face that is gone.
  expect(Object.keys(cases).sort()).toEqual(Object.keys(faces).sort());
});

describe.each(Object.entries(cases))("%s", (place, list) => {
  test.each(list)("$says", each => {
    const view = open(playerAt(place, each));
    expect(says(view)).toBe(each.says);
    // `looksOf` drops the first class, so `areaProgress` is the second one on the element and the
    // look follows it.
    expect(all(view, ".areaProgress", looksOf)).toEqual([`areaProgress ${each.look ?? ""}`.trim()]);
  });

  test("the server's other words say the same", () => {
    for (const { stats = {}, user = {}, ...each } of list) {
      const other = { ...each, stats: inOtherWords(stats), user: inOtherWords(user) };
      // Both sides are rendered and compared with each other; the test above has already checked
      // the wording.
      expect(faceOf(place, other)).toBe(faceOf(place, { ...each, stats, user }));
    }
  });

  test("any field may be missing", () => {
    for (const each of list)
      for (const stats of damaged(each.stats))
        expect(faceOf(place, { ...each, stats })).not.toMatch(/undefined|null|NaN|object/);
  });
});

/** The record without one of its fields, and with a null in its place, for every field at any depth. */
function damaged(record: unknown): object[] {
  if (!record || typeof record !== "object") return [];
  // For { a: { b: 1 } } this gives {}, { a: null }, { a: {} } and { a: { b: null } }. The copies
  // are new at the changed levels, so the shared cases stay as they are.
  return Object.entries(record).flatMap(([name, value]) => {
    const { [name]: _, ...rest } = record as Record<string, unknown>;
    const withField = (field: unknown) =>
      Array.isArray(record) ? record.with(Number(name), field) : { ...record, [name]: field };
    // An item of an array is not taken out, just replaced by null, which keeps the others at their
    // positions.
    const here = Array.isArray(record) ? [] : [rest];
    // The damaged forms of the value are put back into this record, so each result is a whole
    // record with one flaw.
    return [...here, withField(null), ...damaged(value).map(withField)];
  });
}

/** Places that tell something without a record: from the inventory, the bait or the team. */
const WITHOUT_RECORD: Record<string, string> = {
  balacks_cove: "Raisins: 0 | Bottles: 0 | Pinches: 0",
  forbidden_grove: "Runes Collected: 0",
  laboratory: "Radioactive Blue Potion: 0",
  desert_city: "0/5 Shops Rebuilt",
  fungal_cavern: "Arm some bait and start hunting!",
  queso_plains: "Equip Queso!",
  queso_quarry: "Nachore: 0",
  train_station: "Join a Team to Board a Train!",
  rift_duvidaz: "Check your setup!",
};

test.each(Object.keys(cases))("%s without a record", place => {
  const expected = WITHOUT_RECORD[place] ?? DEFAULT;
  expect(faceOf(place, { stats: {} })).toBe(expected);
  // An empty record and none at all read the same, except in `fort_rox`, which says nothing
  // without one.
  expect(faceOf(place, {})).toBe(place === "fort_rox" ? "" : expected);
});

test("a place without a face, and one that the catalogue lacks", () => {
  expect(faceOf("mountain", {})).toBe(DEFAULT);
  // Not in the catalogue, so there is no environment to find either.
  expect(faceOf("atlantis", {})).toBe(DEFAULT);
});

test.each([
  ["winter_hunt_grove", 0, "golemThumbnail", ["", "cannotBuild", ""]],
  [
    "foreword_farm",
    0,
    "forewordFarmProgressThumb",
    ["ordinary_farm_plant", "", "legendary_farm_plant"],
  ],
  ["bountiful_beanstalk", 0, "zoneQuality", ["super"]],
  ["bountiful_beanstalk", 2, "roomQuality", ["extreme"]],
])("%s, case %i, has small pictures of the kind %s", (place, index, kind, expected) => {
  const view = open(playerAt(place, cases[place]?.[index] ?? {}));
  // The kind is itself among the classes that remain, so it is removed to leave the state. An
  // empty text is a picture without a special state.
  expect(all(view, `.${kind}`, mark => looksOf(mark).replace(kind, "").trim())).toEqual(expected);
});

test("the picture shows the item or mouse that the face is about, else the place", () => {
  const pictureOf = (status: string, mouse_type?: string) => {
    const view = open(playerAt("town_of_duvidaz", { stats: { status, mouse_type } }));
    return view.element.querySelector("img")?.getAttribute("src");
  };
  const { objectFactory } = globals;
  expect(pictureOf("accepted", "pickpocket")).toBe(
    objectFactory.getMouse("pickpocket")?.get("thumbnail"),
  );
  // Without a mouse type, the picture falls back to that of the place.
  expect(pictureOf("claimable")).toBe(
    objectFactory.getEnvironment("town_of_duvidaz")?.get("thumbnail"),
  );
});

test("the face follows the player, and a place whose event has no record keeps it", async () => {
  const { user = {}, says: golems } = cases.winter_hunt_grove?.[0] ?? {};
  const model = playerAt("windmill", { stats: { has_quest_data: false } });
  const view = open(model);
  const environment_id = playerAt("winter_hunt_grove", {}).get("environment_id");
  // The player travels while the view stays open. No event data has come yet, so the default face
  // is expected first.
  model.set({ environment_id, location_stats: {} });
  await redrawn();
  expect(says(view)).toBe(DEFAULT);
  model.set({ event_data: user.event_data });
  await redrawn();
  expect(says(view)).toBe(golems);
  // Emptied again, the event data leaves the last face standing. Before the first record came, the
  // same lack gave the default.
  model.set({ event_data: {} });
  await redrawn();
  expect(says(view)).toBe(golems);
});
