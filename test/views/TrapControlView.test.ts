/*
 * Drives the trap page as a player sees it: open() builds a user, registers it with Session and
 * puts the rendered page into the document, and the tests then read labels, figures and boxes from
 * there. Later changes go through take(), which feeds a server-like record into the same user, and
 * redrawn() waits until the page has followed. Boxes are collected as plain options, so a test
 * that needs to use one renders it itself.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { MessageBoxView } from "#views/MessageBoxView";
import { TrapControlView } from "#views/TrapControlView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";
import { boxes, textOf } from "../screen";
import { answer, requests } from "../server";

const [NET, TUB, SILK, WOOD, BRIE, CHARM] = [1, 2, 3, 4, 5, 6];
/**
 * The limit for the shield's warning: open() starts 60 seconds above it, and a record with exactly
 * this many seconds makes the page say "Expires Soon".
 */
const FOUR_DAYS = 345_600;

/**
 * Filled anew by each open(), so take() may only be called after the page has been opened.
 */
let user: UserModel;

/**
 * Runs the record through parse first, as the trap, inventory and favourites come in the server's
 * form and not as model attributes.
 */
const take = (record: object) => user.set(user.parse(record));

/** Opens the page for a player with everything in order, except for what the test gives. */
function open(trap: object = {}, record: object = {}, options: object = {}): TrapControlView {
  user = new UserModel({ golden_shield_seconds: FOUR_DAYS + 60, trinket_slot_level: 1 });
  take({
    trap: {
      ...{ weapon_id: NET, base_id: WOOD, bait_id: BRIE, trinket_id: CHARM },
      ...{ weapon_skin_item_id: SILK, bait_rating: 3, setup_rating: 3, overall_rating: 3 },
      ...{ power: 1200, luck: 8, attraction_bonus: 0.29, cheese_effect: "Fresh", ...trap },
    },
    inventory: [BRIE, CHARM].map(item_id => ({ item_id, quantity: 3 })),
    ...record,
  });
  Session.setUser(user);
  // Removes the page and the popups of the test before, because find() searches the whole document
  // and would meet the old elements first.
  document.body.replaceChildren();
  const view = new TrapControlView({ model: user, ...options }).render();
  document.body.append(view.element);
  view.enterPage();
  return view;
}

const find = (selector: string) => document.querySelector<HTMLElement>(selector);
const labelOf = (slot: string) => {
  const link = find(`.${slot} > a`);
  // Label and classes are joined without a separator, which explains expectations such as "No
  // effect herewarning". Only the end is trimmed, so a class that begins with a space stays apart,
  // as in "No charm armed disabled".
  return `${link?.getAttribute("aria-label")}${link?.className.trimEnd()}`;
};

beforeEach(() => {
  // The net lists a skin and the tub has none, which decides whether the skin slot is disabled.
  // The cheese's name holds an HTML entity, so that its label shows whether the name was decoded.
  giveCatalogue({
    weapon: [
      { item_id: NET, type: "net", name: "Net", skin_list: ["silk"] },
      { item_id: TUB, type: "tub", name: "Tub", skin_list: [] },
    ],
    skin: [{ item_id: SILK, type: "silk", name: "Silk", component_type: "net" }],
    base: [{ item_id: WOOD, type: "wood", name: "Wood" }],
    bait: [{ item_id: BRIE, type: "brie", name: "Brie &amp; Co" }],
    trinket: [{ item_id: CHARM, type: "charm", name: "Power Charm" }],
  });
});

// Each row gives the name, changes to the trap, changes to the record, and the expected label for
// the slots it cares about. Without cheese the setup rating is 0 as well, yet only the bait slot
// warns; the weapon is blamed when there is cheese and the rating is still 0.
test.each<[string, object, object, Record<string, string>]>([
  [
    "everything armed",
    {},
    {},
    {
      weapon: "Weapon. Currently armed: Net",
      bait: "Cheese. Currently armed: Brie & Co",
      skin: "Skin. Currently armed: Silk",
    },
  ],
  [
    "a weapon that is no use here",
    { setup_rating: 0 },
    {},
    { weapon: "Weapon. Currently armed: Net. No effect herewarning" },
  ],
  [
    "no cheese",
    { bait_id: null, bait_rating: 0, setup_rating: 0 },
    {},
    { bait: "Cheese. No bait armedwarning", weapon: "Weapon. Currently armed: Net" },
  ],
  ["the last charm used up", {}, { inventory: [] }, { trinket: "Charm. No charm armed" }],
  [
    "no place for a charm",
    { trinket_id: null },
    { trinket_slot_level: 0 },
    { trinket: "Charm. No charm armed disabled" },
  ],
  [
    "a weapon without skins",
    { weapon_id: TUB, weapon_skin_item_id: null },
    {},
    { skin: "Skin. No skin armed disabled" },
  ],
])("%s", (_name, trap, record, expected) => {
  open(trap, record);
  for (const [slot, label] of Object.entries(expected)) expect(labelOf(slot)).toBe(label);
});

test("tells what the trap is worth, and follows every change", async () => {
  open({ has_lucky_setup: true });
  // A function and not a list, since the figures are read once before and once after the page is
  // redrawn.
  const shown = () =>
    [...document.querySelectorAll(".stat .value")].map(value => value.textContent?.trim());
  expect(shown()).toEqual(["1,200", "8", "29%", "Fresh"]);
  expect(textOf(find(".effectiveness"))).toBe("Trap Effectiveness: Medium Lucky!");
  expect(find(".auras")).toBeNull();
  // Two of the four auras count: one is over and one is null, and neither may disturb the sum. The
  // new trap record no longer mentions the lucky setup, so "Lucky!" has to go too.
  take({
    trap: { power: 900, overall_rating: 1 },
    golden_shield_seconds: FOUR_DAYS,
    aura: { a: { status: "active" }, b: { status: "active" }, c: { status: "over" }, d: null },
  });
  await redrawn();
  expect(shown()[0]).toBe("900");
  expect(textOf(find(".effectiveness"))).toBe("Trap Effectiveness: Very Poor");
  expect(textOf(find(".auras"))).toBe("You have 2 active aura");
  expect(textOf(find(".shieldStatus"))).toBe("Expires Soon");
});

describe("a change", () => {
  // An outgoing picture sits inside its slot, whose second class is the slot's name; the result is
  // in page order.
  const leaving = () =>
    [...document.querySelectorAll(".outgoing")].map(old => old.parentElement?.classList[1]);

  test("shows what leaves each place, once", async () => {
    // Compared with the trap that open() sets up, the weapon changes from tub to net, the bait
    // from none to Brie, and the skin from none to silk. Base and charm are the same and must not
    // move.
    const before = {
      weapon_id: TUB,
      base_id: WOOD,
      bait_id: null,
      trinket_id: CHARM,
      power: "900",
    };
    // Both powers are texts. As text "900" would sort after "1200", so the gain is only seen when
    // they are compared as numbers.
    open({ power: "1200" }, {}, { switching: before });
    expect(leaving()).toEqual(["weapon", "bait", "skin"]);
    expect(find(".stat.better")?.dataset.tip).toBe("power");
    // The charm goes while the page is already open. The redraw must not add it to the outgoing
    // pictures, which belong to the change the page was opened with.
    take({ trap: { trinket_id: null } });
    await redrawn();
    expect(leaving()).toEqual(["weapon", "bait", "skin"]);
  });

  test("is not shown to a player who opens the page by a link", () => {
    open();
    expect(leaving()).toEqual([]);
  });
});

describe("saving", () => {
  // Turns the options of the first box into a real element, so that its input and buttons can be
  // used.
  const popup = () => {
    const box = new MessageBoxView(boxes[0] ?? {}).render();
    document.body.append(box.element);
    return box.element;
  };

  test("a name is text wherever it stands", async () => {
    answer("action/trapfavourite", {});
    open();
    find(".saveButton")?.click();
    const box = popup();
    Object.assign(box.querySelector("input") ?? {}, { value: "<b>A</b>" });
    box.querySelector<HTMLElement>(".nameButton")?.click();
    await vi.waitFor(() => expect(box.textContent).toContain("Your current trap setup is saved!"));
    const { slot, name, bait_id } = requests[0]?.fields ?? {};
    // The player has no saved setups, so the first slot, 0, is taken. The markup in the name is
    // sent as it was typed.
    expect([slot, name, bait_id]).toEqual(["0", "<b>A</b>", String(BRIE)]);

    // Slot 0 is the current favourite here. It counts as chosen although 0 is falsy, and the
    // button must be lit.
    take({ trap_favourite: { favourite_traps: { 0: { name } }, current_favourite: 0 } });
    await redrawn();
    expect(textOf(find(".setupName"))).toBe("<b>A</b>");
    expect(find(".saveButton.lit")).not.toBeNull();
  });

  test("a name that the server refuses can be sent again", async () => {
    answer("action/trapfavourite", { error: { code: 400, message: "No." } }, { status: 400 });
    open();
    find(".saveButton")?.click();
    const box = popup();
    const input = box.querySelector("input");
    Object.assign(input ?? {}, { value: "Storm" });
    const save = () => box.querySelector<HTMLElement>(".nameButton")?.click();
    save();
    // The refusal appears in a second box above the first, which has to stay with its input for
    // another try.
    await vi.waitFor(() =>
      expect(boxes.at(-1)).toMatchObject({ title: "Not saved", isOnTop: true }),
    );
    // The same input element must still be there; a box drawn anew would have lost the typed name.
    expect(box.contains(input)).toBe(true);
    answer("action/trapfavourite", {});
    save();
    await vi.waitFor(() => expect(box.textContent).toContain("Your current trap setup is saved!"));
    expect(requests.map(({ fields }) => fields.name)).toEqual(["Storm", "Storm"]);
  });

  test("needs a free slot", () => {
    // One setup is saved and one slot is allowed, so nothing is free and the box leads to the
    // favourites. The list is an array here, where another test gives an object keyed by slot.
    open({}, { trap_favourite: { favourite_traps: [{ name: "A" }], max_trap_favourite_slots: 1 } });
    find(".saveButton")?.click();
    expect(boxes[0]).toMatchObject({
      title: "No slots available!",
      buttonHref: "#/trap/favourites",
    });
  });
});

// open() gives a running shield, which leaves the shop out of the tip; with 0 seconds left the tip
// mentions it.
test.each([
  [{}, "Trap Luck", false],
  [{ golden_shield_seconds: 0 }, "Trap Luck", true],
])("with %j the tip about luck speaks of the shop: %s", (record, title, isOffered) => {
  open({}, record);
  find("[data-tip=luck]")?.click();
  const text = new MessageBoxView(boxes[0] ?? {}).render().element.textContent;
  expect(text).toContain(title);
  expect(text?.includes("premium store")).toBe(isOffered);
});
