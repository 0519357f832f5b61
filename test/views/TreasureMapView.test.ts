/*
 * Checks which treasure map the map view opens and how a season's reward tiles are marked. Before
 * each test a player with two maps is put into the session and the server is given an answer for
 * both, so the view can load either. Opening the page again through the same helper stands for the
 * player's return.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { readSeason } from "#models/TreasureMapInfo";
import { TreasureMapSeasonRewardView } from "#views/TreasureMapSeasonRewardView";
import { TreasureMapView } from "#views/TreasureMapView";
import { boxes, tap, textOf } from "../screen";
import { answer } from "../server";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

const ME = "wx_me";
const hunters = [ME];
const maps = {
  treasure: { id: 7, name: "Long", hunters },
  event: { id: 8, name: "Short", hunters },
};

beforeEach(() => {
  givePracticeCatalogue();
  // The history entry outlives a test, so its state is cleared to keep one test from steering the
  // next.
  history.replaceState(null, "");
  const most_relevant_map = maps.treasure;
  Session.setUser(playerAt("windmill", { user: { sn_user_id: ME, maps, most_relevant_map } }));
  for (const { id, name } of Object.values(maps))
    answer(`get/treasuremap/${id}`, { id, name, hunters: [{ snuid: ME }] });
});

/**
 * Returns a function instead of the name, so that a test can read the heading again once the map
 * has changed.
 */
async function open(mapId?: string): Promise<() => string> {
  const page = new TreasureMapView({ page: "activeMap", mapId }).render().element;
  document.body.replaceChildren(page);
  await vi.waitFor(() => expect(page.querySelector(".switchButton")).toBeTruthy());
  return () => textOf(page.querySelector("h2")) ?? "";
}

test("a player who has switched to another map finds that one on the way back", async () => {
  const name = await open("7");
  expect(name()).toBe("Long");
  tap(".switchButton");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  tap("[data-id='8']", boxes[0]?.view?.render().element);
  await vi.waitFor(() => expect(name()).toBe("Short"));
  // The argument still asks for 7, but the map chosen in the box wins.
  expect((await open("7"))()).toBe("Short");
});

test("who leaves a map for another tab comes back to the most relevant one", async () => {
  const name = await open("8");
  expect(name()).toBe("Short");
  tap("[data-tabname='community']");
  await vi.waitFor(() => expect(document.querySelector(".switchButton")).toBeNull());
  expect((await open())()).toBe("Long");
});

test("a hunter who has been taken onto a map meanwhile finds it there", async () => {
  // This player has no maps, so "Short" can only come from the answer to `get/user/me`.
  Session.setUser(playerAt("windmill", { user: { sn_user_id: ME } }));
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  answer("get/user/me", { sn_user_id: ME, maps, most_relevant_map: maps.event });
  expect((await open())()).toBe("Short");
});

test("a season lists a reward that the player lacks, whatever the server writes for no", () => {
  // Of the three values only 1 counts as owned.
  const rewards = { brie_cheese: 1, cheddar_cheese: null, gouda_cheese: false };
  const { element } = new TreasureMapSeasonRewardView(readSeason({ rewards })).render();
  const marks = [...element.querySelectorAll<HTMLElement>(".reward")].map(tile => [
    tile.dataset.type,
    tile.querySelector(".done") !== null,
  ]);
  expect(marks).toEqual([
    ["brie_cheese", true],
    ["cheddar_cheese", false],
    ["gouda_cheese", false],
  ]);
});
