/*
 * Plays the harbour from the search for the pirate to the claimed booty and the opened map. A test
 * mounts the place with a set of stats, registers what the server will say, taps a button by its
 * label and then reads the page, the boxes or the sent requests. The stats build on each other by
 * spreading: scraps lie within search, and a test lays its own fields over them.
 */
import { expect, test, vi } from "vitest";
import { globals } from "#globals";
import { boxes, boxText, tap, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const QUEST = "action/quest/harbour";
const scraps = { can_assemble_map: "disabled", num_scraps: 2 };
const member = (type: string, status = "") => ({ type, name: type, thumb: "", status });
const crew = [member("pirate", "caught"), member("cook", "caught"), member("swabber")];
const search = { ...scraps, status: "searchStarted", boat_name: "Leaking Ladle", crew };

test("the pirate gives away the crew, which is hunted for its booty", async () => {
  const { page } = await visit("harbour", { stats: { ...scraps, status: "canBeginSearch" } });
  answer(QUEST, { user: { sn_user_id, location_stats: search } });
  tap("Begin Search");
  await vi.waitFor(() => expect(textOf(page)).toContain("Defeat the crew of The Leaking Ladle"));
  // The informer isn't hunted again.
  const faces = [...page.querySelectorAll("figure")].map(each => [textOf(each), each.className]);
  expect(faces).toEqual([
    ["cook", "caught"],
    ["swabber", ""],
  ]);
  // By ear, too, one knows who has been caught.
  const tiles = [...page.querySelectorAll("figure [aria-label]:not(.cornerMark)")];
  expect(tiles.map(tile => tile.getAttribute("aria-label"))).toEqual(["cook, done", "swabber"]);
  tap("Claim Booty");
  // The one request is that of Begin Search. These stats carry no can_claim, so the tap on Claim
  // Booty has to stay without a request.
  expect(requests).toHaveLength(1);
});

test("a player whose answer was lost reads what the booty was", async () => {
  await visit("harbour", { stats: { ...search, can_claim: true } });
  const item_id = globals.objectFactory.getItem("brie_cheese")?.get("item_id");
  // With the quest's answer lost, the cheese is named only in the player's record under
  // get/user/me, so the list of finds has to be drawn from there.
  answer(QUEST, loseAnswer);
  const inventory = [{ item_id, quantity: 15 }];
  answer("get/user/me", { sn_user_id, location_stats: search, inventory });
  tap("Claim Booty");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("You found the following:"));
  expect(boxText()).toContain("Brie Cheese");
});

// A map the player has outweighs a disabled can_assemble_map, so both whole maps open the travel
// message with 0 requests. An active one has to be assembled first, which costs 1.
test.each<[state: string, map: object, sent: number]>([
  ["whole", { can_assemble_map: "selected" }, 0],
  ["whole, though scraps are missing", { can_assemble_map: "disabled", has_map: true }, 0],
  ["to be put together first", { can_assemble_map: "active" }, 1],
])("a map that is %s leads on", async (_state, map, sent) => {
  await visit("harbour", { stats: { ...search, ...map } });
  answer(QUEST, { user: { sn_user_id } });
  tap("Open Map");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  expect(requests).toHaveLength(sent);
  expect(boxes[0]?.view?.element.className).toBe("harbourTravelMessageView");
});

test("without a record of the harbour there are hunting tips", async () => {
  const { page } = await visit("harbour", { stats: {} });
  expect(textOf(page)).toContain("Hunting Tips");
});
