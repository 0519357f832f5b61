/*
 * Visits chambers of the rift and checks the pocketwatch, the portals, the bait slots and the
 * danger panel. The chamber type in the stats chooses the rules that apply, and a portal's status
 * chooses what its box says and sends. Actions are judged by the last request, or by the text of a
 * box where none was sent.
 */
import { expect, test } from "vitest";
import type { ChamberType } from "#models/locationStats/rift_bristle_woods";
import { boxes, boxText, settled, tap, textOf, texts } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const QUARTZ = "rift_quantum_quartz_stat_item";
const KEY = "rift_portal_warmer_stat_item";
const ON = "toggle_loot_boost";
const NO_QUARTZ = "You don't own any Quantum Quartz.";
const NO_LOOT =
  "You cannot activate your Quantum Pocketwatch while there is no loot remaining in the chamber.";

// Quartz is asked for before loot. In the lucky chamber a running boost can be stopped without
// quartz, and a new one needs loot. The acolyte chamber ignores loot, but without quartz it offers
// "Activate" even when the record says the boost is on.
test.each<[ChamberType, isOn: boolean, quartz: number, loot: number, label: string, then: string]>([
  ["lucky_chamber", true, 0, 0, "Deactivate", ON],
  ["lucky_chamber", false, 0, 5, "Activate", NO_QUARTZ],
  ["lucky_chamber", false, 2, 0, "Activate", NO_LOOT],
  ["lucky_chamber", false, 2, 5, "Activate", ON],
  ["acolyte_chamber", false, 2, 0, "Activate", ON],
  ["acolyte_chamber", true, 2, 0, "Deactivate", ON],
  ["acolyte_chamber", true, 0, 0, "Activate", NO_QUARTZ],
  ["acolyte_chamber", false, 0, 0, "Activate", NO_QUARTZ],
])(
  "%s, boost on: %s, %i quartz, %i loot left: %s leads to %s",
  async (chamber_type, loot_boost, quartz, progress_remaining, label, then) => {
    answer("action/quest/rift_bristle_woods", {});
    const { page } = await visit("rift_bristle_woods", {
      stats: { chamber_type, loot_boost, progress_remaining },
      items: { [QUARTZ]: quartz },
    });
    const button = page.querySelector<HTMLElement>(".lootBoostButton");
    expect(textOf(button)).toBe(label);
    // Just the lack of quartz greys the button. With no loot left it looks usable and explains
    // itself when clicked.
    expect(button?.classList.contains("disabled")).toBe(then === NO_QUARTZ);
    button?.click();
    await settled();
    // A request wins over a box: the box text is compared only when no action was sent.
    expect(requests.at(-1)?.fields.action ?? boxText()).toBe(then);
  },
);

/**
 * The descriptions cover three cases: absent, with markup, and empty. The markup must be rendered,
 * which is why "Hot" is later expected without its tags.
 */
const portals = [
  { type: "icy_chamber", status: "disabled", name: "Alcove" },
  { type: "lucky_chamber", status: "frozen", name: "Lucky Tower" },
  { type: "magic_chamber", status: "open", name: "Laboratory", description: "<i>Hot</i>" },
  { type: "potion_chamber", status: "", name: "Kitchen", description: "" },
];

// The frozen door gives the same words with and without a key; the key only adds the request to
// unfreeze. Open doors need no key, and an empty status counts as open.
test.each<[name: string, keys: number, says: string, sent: object | undefined]>([
  ["Alcove", 1, "These portals are currently sealed. Collect loot to open the portals!", undefined],
  ["Lucky Tower", 0, "This portal is frozen!", undefined],
  ["Lucky Tower", 1, "This portal is frozen!", { action: "unfreeze" }],
  [
    "Laboratory",
    0,
    "You are about to travel to Laboratory.Hot",
    { action: "enter_portal", chamber_type: "magic_chamber" },
  ],
  [
    "Kitchen",
    0,
    "You are about to travel to Kitchen.",
    { action: "enter_portal", chamber_type: "potion_chamber" },
  ],
])("the door to %s, with %i keys: %s", async (name, keys, says, sent) => {
  answer("action/quest/rift_bristle_woods", {});
  await visit("rift_bristle_woods", {
    stats: { chamber_type: "basic_chamber", chamber_status: "open", portals },
    items: { [KEY]: keys },
  });
  tap(name);
  const box = boxes.at(-1);
  expect(boxText()?.startsWith(says)).toBe(true);
  // Skips a disabled button, so `undefined` is the expected request for a door that can't be
  // passed.
  if (!box?.buttonClassName?.includes("disabled")) box?.buttonCallback?.(() => {});
  await settled();
  expect(requests.at(-1)?.fields).toEqual(sent);
});

// Liked bait isn't limited to what the first slot holds: the runic and the pecan cheese bring no
// advice either, though that slot still says "Select". "Disarm" appears just for the cheese that
// is armed.
test.each<[bait: string, isLiked: boolean, buttons: string[]]>([
  ["brie_string_cheese", true, ["Disarm", "Shoppe"]],
  ["runic_string_cheese", true, ["Select", "Shoppe"]],
  ["glazed_pecan_pecorino_cheese", true, ["Select", "Shoppe"]],
  ["brie_cheese", false, ["Select", "Shoppe"]],
  ["", false, ["Select", "Shoppe"]],
])("mice here like %s: %s", async (bait, isLiked, buttons) => {
  const { page } = await visit("rift_bristle_woods", {
    stats: { chamber_type: "basic_chamber" },
    bait,
  });
  expect(page.querySelector(".advice") === null).toBe(isLiked);
  expect(texts(".slotButtons > *", page)).toEqual(buttons);
});

// Each chamber reads its own entry in `minigame`. For the guards, "level_3" fills the bar to 0.5,
// and "asleep" has to give 0 rather than leave the style without a number.
test.each<[ChamberType, object, seen: string, text: string]>([
  [
    "ingress_chamber",
    { ingress_chamber: { status: "two_strikes" } },
    ".strikes[aria-label='2 of 3']",
    "3 Portal Pursuer mice",
  ],
  ["guard_chamber", { guard_chamber: { status: "level_3" } }, "[style='--part: 0.5']", "alert"],
  ["guard_chamber", { guard_chamber: { status: "asleep" } }, "[style='--part: 0']", "alert"],
  ["icy_chamber", { icy_chamber: { percent: 30, temperature: -20 } }, ".thermometer", "-20°C"],
])("%s with %j shows its danger", async (chamber_type, minigame, seen, text) => {
  const { page } = await visit("rift_bristle_woods", { stats: { chamber_type, minigame } });
  const panel = page.querySelector(".hazard");
  expect(panel?.querySelector(seen)).not.toBeNull();
  expect(textOf(panel)).toContain(text);
});
