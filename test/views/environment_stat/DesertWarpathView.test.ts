/*
 * Checks what the desert offers in its waves and in the portal, and what its popups say and send.
 * open loads the place with the given stats; show taps something on the page and puts the view of
 * the last box into the document. Mice and charms are looked up by type in the catalogue, and
 * their ids then serve in stats, selectors and request paths.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { findItem, findMouse } from "../../../practice/catalogue/find";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const idOf = (type: string): number => findMouse(type)?.mouse_id ?? 0;

const open = (stats: object, items = {}) => visit("desert_warpath", { stats, items });

/** Taps a mouse or a button, and returns the popup. */
function show(page: HTMLElement, selector: string): HTMLElement {
  page.querySelector<HTMLElement>(selector)?.click();
  const popup = boxes.at(-1)?.view?.render().element;
  // Without this, a wrong selector would only show as a puzzling null further on.
  if (!popup) throw new Error(`${selector} opens nothing`);
  document.body.append(popup);
  return popup;
}

test.each<[object, offered: string[]]>([
  [{ wave: 2, show_portal: true }, ["artilleryStrikeThumbnail"]],
  [{ wave: 4, show_portal: true }, ["portalProjectorContainer"]],
  [{ wave: "portal", show_portal: true }, []],
  [{ wave: 2, show_portal: false, support_available: true }, ["supportMice"]],
])("%j offers %j", async (stats, offered) => {
  const { page } = await open(stats);
  const kinds = ["artilleryStrikeThumbnail", "portalProjectorContainer", "supportMice"];
  // Filtering keeps the order of the list, so a row says exactly which of the three are there. The
  // projector appears in wave 4; inside the portal none of them does, even with show_portal set.
  expect(kinds.filter(kind => page.querySelector(`.${kind}`))).toEqual(offered);
});

test("the mice that are left of a wave; the beaten ones have a mark", async () => {
  // A count of 0 means beaten and gets the mark; 4 are left of the other. The third mouse isn't in
  // the record, which differs from 0: it has neither count nor mark.
  const wave_population = { [idOf("desert_warrior_weak")]: 0, [idOf("desert_scout_weak")]: 4 };
  const { page } = await open({ wave: 1, wave_population });
  const cells = [...page.querySelectorAll(".itemCells .mouseContainer")];
  expect(cells.map(cell => cell.querySelector(".count")?.textContent)).toEqual([
    "0",
    "4",
    undefined,
  ]);
  expect(cells.map(cell => cell.querySelector(".cornerMark") !== null)).toEqual([
    true,
    false,
    false,
  ]);
});

test.each<[object, words: string]>([
  [{ wave: 3, streak_mouse_type: 0, streak_count: 2 }, "No streak yet Streak: 0"],
  [{ wave: 4, streak_mouse_type: 0 }, "Streaks unavailable for this wave."],
  [{ wave: 2, streak_mouse_type: idOf("desert_scout"), streak_count: 3 }, "Dune Scout Streak: 3"],
])("the streak of %j", async (stats, words) => {
  // Mouse type 0 stands for no streak, so the count of 2 that comes with it is shown as 0.
  expect(textOf((await open(stats)).page)).toContain(words);
});

test.each<[object, mouse: string, title: string]>([
  [{ wave: 4 }, "desert_elite_gaurd", "Wave 4"],
  [{ wave: 4 }, "desert_boss", "Wave 4"],
  [{ wave: "portal" }, "desert_elite_gaurd", "Theurgy Warden"],
])("%j: %s leads to %s", async (stats, mouse, title) => {
  const { page } = await open(stats);
  const popup = show(page, `[data-mouseid="${idOf(mouse)}"]`);
  // The title depends on the wave and not just on the mouse: the same one belongs to wave 4 or,
  // inside the portal, to the Theurgy Warden.
  expect(textOf(popup.querySelector(".title"))).toBe(title);
  expect(popup.querySelector(".charms")).toBeNull();
});

test("a charm of its kind attracts a mouse: it is armed in the popup, crafted or bought", async () => {
  const charm = findItem("flame_march_mage_trinket")?.item_id ?? 0;
  const { page } = await open({ wave: 2 }, { flame_march_mage_trinket: 2 });
  const popup = show(page, `[data-mouseid="${idOf("desert_mage")}"]`);
  const buttons = () => [...popup.querySelectorAll(".charms .aquaButton")].map(textOf);
  expect(textOf(popup.querySelector(".weakness"))).toBe("Weak against: Physical Power Type");
  expect(buttons()).toEqual(["Arm", "Craft"]);
  // The reply carries the trap with the charm on it. The tap alone brings the button to
  // "Arming..."; "Armed" comes after the reply.
  answer(`action/arm/${charm}`, { user: { sn_user_id, trap: { trinket_id: charm } } });
  popup.querySelector<HTMLElement>(".clickToArmItem")?.click();
  expect(buttons()).toEqual(["Arming...", "Craft"]);
  await settled();
  expect(Session.getUser()?.getTrap().isArmedItem(charm)).toBe(true);
  expect(buttons()).toEqual(["Armed", "Craft"]);
});

test.each<[number, words: string, button: string]>([
  [0, "You need a Portal Projector to enter.", "OK"],
  [3, "This will consume 1 Portal Projector. You have 3 Portal Projector.", "Enter"],
])("with %i projectors", async (count, words, button) => {
  answer("action/quest/desert_warpath", {});
  const { page } = await open(
    { wave: 4, show_portal: true },
    { warpath_portal_projector_stat_item: count },
  );
  page.querySelector<HTMLElement>(".portalProjectorContainer")?.click();
  // Counted after the tap and before the callback, so the slice holds what the button of the box
  // sends, and nothing from the visit.
  const sent = requests.length;
  const { buttonText = "OK", buttonCallback } = boxes.at(-1) ?? {};
  expect([boxText(), buttonText]).toEqual([words, button]);
  buttonCallback?.(() => {});
  await settled();
  expect(requests.slice(sent).map(({ fields }) => fields.action)).toEqual(
    count ? ["open_portal"] : [],
  );
});
