/*
 * Opens the whole camp for a player whose trap is in order and checks what changes when something
 * is missing, used up, armed or late. openCamp builds the shared user and puts the view into the
 * document; take then changes that user as a reply does, and the camp redraws after a short wait.
 * The loading of one part is held back by a mock, so that a test can decide in which order the
 * late cards learn that it is there.
 */
import { render } from "lit-html";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { ownedItem } from "#models/ownedItem";
import { UserModel } from "#models/UserModel";
import { armButton } from "#ui/armButton";
import { CampView } from "#views/CampView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";
import { settled, textOf } from "../screen";
import { answer, requests } from "../server";

/** Each is called when what the camp tells of places has come, for one of those who have asked for it. */
const waiting: (() => void)[] = [];
vi.mock("#views/AreaProgressView", async load => ({
  ...(await load<object>()),
  loadFaces: () => new Promise<void>(resolve => waiting.push(resolve)),
}));

const BRIE = 1;
const CHARM = 2;
const WEAPON = 3;
/**
 * 4 * 86,400 seconds. Exactly this much already counts as running out, so the default of openCamp
 * lies a minute above it.
 */
const FOUR_DAYS = 345_600;

let user: UserModel;

/** Opens the camp of a player with everything in order, except for what the test gives. */
function openCamp(trap: object = {}, record: object = {}): CampView {
  // What is given for the trap is merged into the default trap, but a key in the record replaces
  // the default value as a whole, the inventory for example.
  user = new UserModel({
    golden_shield_seconds: FOUR_DAYS + 60,
    trinket_slot_level: 1,
    trap: { bait_id: BRIE, trinket_id: CHARM, bait_rating: 3, setup_rating: 3, ...trap },
    inventory: [
      { item_id: BRIE, quantity: 1001 },
      { item_id: CHARM, quantity: 36 },
    ],
    ...record,
  });
  const view = new CampView({ model: user }).render();
  document.body.append(view.element);
  return view;
}

const take = (record: object): boolean => user.set(user.parse(record));

const read = (selector: string) => textOf(document.querySelector(selector));

beforeEach(() => {
  giveCatalogue({
    bait: [{ item_id: BRIE, type: "brie_cheese", name: "Brie &amp; Co", classification: "bait" }],
    weapon: [{ item_id: WEAPON, type: "net", name: "Net" }],
    trinket: [{ item_id: CHARM, type: "power_trinket", name: "Power Charm" }],
  });
});

describe("the trap", () => {
  // The last object maps selectors to the text expected there; undefined means that no such
  // element exists. A rating of 0 can mean that nothing is armed or that it is no use here, so the
  // rows pair it with and without an item.
  test.each<[string, object, object, Record<string, string | undefined>]>([
    [
      "complete",
      {},
      {},
      {
        ".bait": "Cheese 1,001 Brie & Co",
        ".trinket": "Charms 36 Power Charm",
        ".state": undefined,
        ".goldenShieldLink .gold:not(.low)": "Golden Shield Active",
      },
    ],
    [
      "without bait",
      { bait_id: null, bait_rating: 0, setup_rating: 0 },
      {},
      { ".bait.warning": "Cheese 0 No bait", ".goldWrapper.warning": undefined },
    ],
    [
      "with a bait that draws nobody here",
      { bait_rating: 0 },
      {},
      { ".bait.warning": "Cheese 1,001 No effect here" },
    ],
    ["without a weapon", { setup_rating: 0 }, {}, { ".goldWrapper.warning .state": "No weapon" }],
    [
      "with a weapon that is no use here",
      { weapon_id: WEAPON, setup_rating: 0 },
      {},
      { ".goldWrapper.warning .state": "No effect here" },
    ],
    ["without a charm", { trinket_id: null }, {}, { ".trinket": "Charms 0 None armed" }],
    ["without a place for one", {}, { trinket_slot_level: 0 }, { ".trinket": undefined }],
    [
      "with four days of shield",
      {},
      { golden_shield_seconds: FOUR_DAYS },
      { ".goldenShieldLink .gold.low": "Expires Soon" },
    ],
    [
      "without a shield",
      {},
      { golden_shield_seconds: 0 },
      { ".goldenShieldLink .gold": undefined, ".goldenShieldLink": "Golden Shield Inactive" },
    ],
  ])("%s", (_name, trap, record, expected) => {
    openCamp(trap, record);
    for (const [selector, text] of Object.entries(expected)) expect(read(selector)).toBe(text);
  });

  test("follows the items that a hunt uses up, to the last piece", async () => {
    openCamp();
    take({ inventory: [{ item_id: BRIE, quantity: 1000 }] });
    // Drawing follows a change with a delay, so the page is read after the redraw.
    await redrawn();
    expect(read(".bait")).toContain("1,000");
    // The last piece drops out of the inventory in the same reply that empties the trap, and both
    // have to be taken in together.
    take({ inventory: [], trap: { bait_id: null, bait_rating: 0 } });
    await redrawn();
    expect(read(".bait")).toBe("Cheese 0 No bait");
  });
});

describe("arming", () => {
  const boxes: unknown[] = [];
  const loaders: unknown[] = [];
  // Registered once while the tests are collected. The listeners keep hold of these two arrays, so
  // beforeEach empties them in place.
  Dispatcher.on("ui.showMessageBox", ({ title, message }) => boxes.push([title, message]));
  Dispatcher.on("ui.showLoader", ({ message }) => loaders.push(message));

  /** Taps an arm button as a banner of an event has it. */
  function tapArmButton(view: CampView, quantity = 1): void {
    const banner = document.createElement("div");
    view.element.append(banner);
    render(armButton({ ...ownedItem(user, "power_trinket"), quantity }), banner);
    banner.querySelector<HTMLElement>(".armButton")?.click();
  }

  beforeEach(() => {
    boxes.length = loaders.length = 0;
  });

  test("asks the server to arm, or to disarm what is armed", async () => {
    answer(`action/arm/${CHARM}`, {});
    answer(`action/disarm/${CHARM}`, {});
    // None left and not armed: this tap must send nothing. The next one, with a piece at hand,
    // arms the charm, and the third disarms it even at quantity 0, because it is armed. That makes
    // two requests from three taps.
    tapArmButton(openCamp({ trinket_id: null }), 0);
    tapArmButton(openCamp({ trinket_id: null }));
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    await settled();
    tapArmButton(openCamp(), 0);
    await vi.waitFor(() => expect(requests).toHaveLength(2));
    await settled();
    expect(requests.map(({ path }) => path)).toEqual(["action/arm/2", "action/disarm/2"]);
    expect(loaders).toEqual(["Arming...", "Disarming..."]);
  });

  test("shows the server's refusal", async () => {
    const error = { code: 400, message: "Not here." };
    answer(`action/disarm/${CHARM}`, { error }, { status: 400 });
    tapArmButton(openCamp());
    await vi.waitFor(() => expect(boxes).toEqual([["Hmm.", "Not here."]]));
  });
});

test("a closed camp neither redraws nor asks, whatever reply comes", () => {
  vi.useFakeTimers();
  const view = openCamp();
  view.close();
  const before = view.element.textContent;
  // Touches the shield, the inventory, the trap, the last hunt and the tournament at once, so that
  // anything still listening would show itself.
  take({
    golden_shield_seconds: 0,
    inventory: [{ item_id: BRIE, quantity: 5 }],
    trap: { bait_id: null, bait_rating: 0, last_activity: { mouse: null } },
    current_tournament: { status: "active", seconds_remaining: 0 },
  });
  // Even a direct call must leave a closed camp as it was.
  view.render();
  vi.advanceTimersByTime(200_000);
  expect(view.element.textContent).toBe(before);
  expect(requests).toEqual([]);
});

test("late cards come in the order in which they stand, whichever is there first", async () => {
  openCamp();
  const cards = () =>
    [...document.querySelectorAll(".news > * > *")].map(({ className }) => className);
  await vi.waitFor(() => expect(waiting).not.toEqual([]));
  // Loads the events beforehand, so that the order depends on the held-back promises and not on
  // how long this import takes.
  await import("#views/campEvents");
  await settled();
  // Whoever has asked last hears first.
  for (const hear of waiting.splice(0).reverse()) {
    hear();
    await settled();
    expect(cards()).toContain("huntResultView");
  }
  // indexOf gives -1 for a missing card. The hunt result was found in the loop, so its index is at
  // least 0, and a greater one also proves that the map card is there.
  expect(cards().indexOf("campTreasureMapView")).toBeGreaterThan(cards().indexOf("huntResultView"));
});
