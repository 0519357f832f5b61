/*
 * Shows the egg tracker for a made-up hunt and checks how eggs are grouped and counted, which
 * sections are open, and what a tap on an egg does. Each test opens the page at a place, which
 * decides the section that comes first, and then works by clicks on sections and eggs.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { EggTrackerView } from "#views/environment_stat/egg_hunt/EggTrackerView";
import { boxes, boxText, textOf } from "../../../screen";
import { answer, requests } from "../../../server";
import { givePracticeCatalogue, playerAt } from "../../area_progress/playerAt";

const FLOURY = "windmill_egg_convertible";
const BOULDER = "mountain_egg_convertible";

/**
 * The data covers the odd cases on purpose: an egg named "unlaid", a place without eggs, an empty
 * group, a null group and groups that are absent.
 */
const hunt = {
  eggs: [
    { type: "special_event_location", eggs: { [FLOURY]: { is_found: true } } },
    { type: "windmill", eggs: { [FLOURY]: { is_found: true }, unlaid: { is_found: true } } },
    { type: "mountain", eggs: { [BOULDER]: { hint: "Not <b>every</b> boulder." } } },
    { type: "harbour", eggs: {} },
    { type: "bazaar", eggs: { [BOULDER]: { is_found: true } } },
  ],
  recalibration_eggs: {},
  eggs_unique: null,
};

let page: HTMLElement;

function open(place: string): void {
  // The player has two of one egg in the basket and none of the other, so the two kinds answer a
  // tap differently.
  const model = playerAt(place, {
    items: { [FLOURY]: 2 },
    user: { event_data: { springegghunt: hunt } },
  });
  page = new EggTrackerView({ model }).render().element;
}

const tap = (selector: string): void => page.querySelector<HTMLElement>(selector)?.click();
const headings = () => [...page.querySelectorAll(".sectionTitle, .heading")].map(textOf);

beforeEach(givePracticeCatalogue);

test("eggs stand by their places, this one first; an egg that nobody knows counts, but is never found", () => {
  open("windmill");
  // The windmill has two eggs marked as found but counts 1/2, because "unlaid" raises only the
  // total. The harbour has no eggs and gets no heading, while the fixed groups are listed even at
  // 0/0.
  expect(headings()).toEqual([
    "Eggs in your current location 1/2",
    "Event Mouse Eggs 0/0",
    "Unique Eggs 0/0",
    "Interface Eggs 0/0",
    "Bazaar 1/1",
    "Mountain 0/1",
  ]);
  expect(page.querySelectorAll(".egg")).toHaveLength(1);
});

test("one more section opens at a time, and an empty one says so", () => {
  open("meadow");
  expect(page.querySelectorAll(".eggSection")).toHaveLength(0);
  // The meadow has no section of its own, so whatever is open was opened by a tap. The second tap
  // closes the mountain, and the third closes the empty section again.
  tap("[data-key=mountain]");
  tap("[data-key=RECALIBRATION_EGGS]");
  expect(page.querySelectorAll(".eggSection")).toHaveLength(1);
  expect(textOf(page.querySelector(".eggSection"))).toContain("No Eggs can be found here");
  tap("[data-key=RECALIBRATION_EGGS]");
  expect(page.querySelectorAll(".eggSection")).toHaveLength(0);
});

test("an egg tells where it is, and once it is in the basket it can be cracked", async () => {
  open("windmill");
  tap("[data-key=mountain]");
  tap(`[data-type=${BOULDER}]`);
  // The hint is written with markup, but the player reads plain text.
  expect(boxText()).toBe("Not every boulder.");

  // This egg lies in the windmill's section, which stays open beside the mountain's.
  tap(`[data-type=${FLOURY}]`);
  boxes.at(-1)?.buttonCallback?.(() => {});
  const picker = boxes.at(-1)?.view?.render().element;
  picker?.querySelector<HTMLElement>(".clickForPreSetQty")?.click();
  answer("action/useconvertible/1502/1", { rewards: [{ type: "brie_cheese", quantity: 3 }] });
  picker?.querySelector<HTMLElement>(".itemPurchaseConfirm")?.click();
  await vi.waitFor(() => expect(boxText()).toBe("Brie Cheese (3)"));
  // Only the cracking asks the server; the hint came with the hunt's data.
  expect(requests).toHaveLength(1);
});
