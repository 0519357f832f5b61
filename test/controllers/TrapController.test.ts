/*
 * Checks two trap pages: the effectiveness list, which must follow changes to the trap, and the
 * trap control, which points out a skin for sale. Views and overlays announced through the
 * Dispatcher are collected in arrays, so that a test can close a page or count the hints. Changes
 * reach the pages through the user model in the Session, which take updates as a server record
 * would.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { TrapController } from "#controllers/TrapController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { hasLearnedTrapSkins } from "#utils/IntroV2Util";
import { giveCatalogue } from "../catalogue";
import { boxes } from "../screen";
import { answer, requests } from "../server";

const PATH = "get/trapeffectiveness/me";
const screens: View[] = [];
const speakers: View[] = [];
Dispatcher.on("ui.gameContent", view => {
  screens.push(view);
  document.body.replaceChildren(view.render().element);
});
Dispatcher.on("ui.showOverlayView", ({ view }) => speakers.push(view));

let user: UserModel;
/**
 * Runs the record through parse before set, so that the model raises its change events and open
 * pages can react.
 */
const take = (record: object) => user.set(user.parse(record));

beforeEach(() => {
  // Emptied in place, since the Dispatcher handlers go on pushing into these same arrays.
  screens.length = speakers.length = 0;
  giveCatalogue({
    weapon: [{ item_id: 1, type: "net", power_type: "hdr", skin_list: ["silk", "wool"] }],
    skin: [
      { item_id: 2, type: "silk" },
      { item_id: 3, type: "wool" },
    ],
    power_types: [{ type: "hdr", name: "Hydro" }],
    mice: [
      {
        mouse_id: 7,
        type: "grey",
        group: "field",
        name: "Grey",
        thumbnail: "a",
        thumbnail_grey: "b",
      },
      {
        mouse_id: 8,
        type: "ghost",
        group: "night",
        name: "Ghost",
        thumbnail: "c",
        thumbnail_grey: "d",
      },
    ],
  });
  user = new UserModel({ num_active_turns: 100 });
  // Mouse 7 has been caught once and mouse 8 never, which decides between the coloured and the
  // grey picture.
  take({ trap: { weapon_id: 1, overall_rating: 5 }, mice: [{ mouse_id: 7, num_catches: 1 }] });
  Session.setUser(user);
});

/**
 * Gives one list per difficulty: its heading, then the link and picture of each mouse in it.
 */
const look = () =>
  [...document.querySelectorAll(".difficulty")].map(row => [
    row.querySelector("h2")?.textContent,
    ...[...row.querySelectorAll<HTMLAnchorElement>(".mice a")].map(
      mouse => `${mouse.getAttribute("href")} ${mouse.querySelector("img")?.getAttribute("src")}`,
    ),
  ]);

test("the effectiveness follows the trap for as long as its page is open", async () => {
  // The groups come as a list, as null or as an object with gaps. Null leaves a heading without
  // mice, and 99 is dropped because the catalogue doesn't have it. The ghost gets its grey picture
  // "d", as it was never caught.
  answer(PATH, { breakdown: { Easy: [7], Hard: null, Impossible: { 1: 8, 4: 99 } } });
  await TrapController.showTrapEffectiveness();
  expect(look()).toEqual([
    ["Easy", "#/mice/field/grey a"],
    ["Hard"],
    ["Impossible", "#/mice/night/ghost d"],
  ]);
  document.querySelector<HTMLElement>(".impossible .powerType")?.click();
  expect(boxes[0]?.title).toBe("Impossible to catch!");

  // Set before the trap changes, because the change itself sets off the second request.
  answer(PATH, { breakdown: {} });
  take({ trap: { bait_id: 5, overall_rating: 1 } });
  await vi.waitFor(() => expect(look()).toEqual([]));
  expect(document.body.textContent).toContain("Check your bait!");
  expect(requests).toHaveLength(2);

  // Once closed, the page must have stopped listening: another change of bait leaves the count at
  // two.
  screens[0]?.close();
  take({ trap: { bait_id: 6 } });
  expect(requests).toHaveLength(2);
});

test("a skin that the shop has is pointed out once", async () => {
  await TrapController.showTrapControl();
  // While the shop has no skin for this weapon there is nothing to point out, and the hint must
  // not be used up.
  expect(hasLearnedTrapSkins()).toBe(false);
  giveCatalogue({
    weapon: [{ item_id: 1, type: "net", skin_list: ["silk", "wool"] }],
    skin: [
      { item_id: 2, type: "silk" },
      { item_id: 3, type: "wool" },
    ],
    donation_rewards: [{ type: "wool", items: [{ item_id: 3 }] }],
  });
  await TrapController.showTrapControl();
  // The overlay may come after the page itself, hence the wait. Once it has been shown the lesson
  // counts as learned, and opening the page again adds no second one.
  await vi.waitFor(() => expect(speakers).toHaveLength(1));
  expect(hasLearnedTrapSkins()).toBe(true);
  await TrapController.showTrapControl();
  expect(speakers).toHaveLength(1);
});
