/*
 * Lists of friends are opened through the controller and read from the rows they draw. open
 * catches the view that the controller announces, and openList first sets the answer with the
 * friends' ids. Details of the hunters are asked for in portions as the end of the list is
 * reached, and tell makes a server answer out of the ids in the request. The remaining tests cover
 * the searchable lists, whose names are kept between visits.
 */
import { expect, test, vi } from "vitest";
import { FriendsController } from "#controllers/FriendsController";
import { Dispatcher } from "#core/Dispatcher";
import { Hunters } from "#core/player/Hunters";
import type { View } from "#ui/View";
import { giveCatalogue } from "../catalogue";
import { reachEnd } from "../endOfList";
import { settled, textOf } from "../screen";
import { answer, requests, type SentRequest } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

async function open(show: () => unknown): Promise<View> {
  // Listening starts before show is called, otherwise a view announced at once would be missed and
  // the promise would never resolve.
  const shown = new Promise<View>(resolve => Dispatcher.once("ui.gameContent", resolve));
  show();
  const view = (await shown).render();
  document.body.append(view.element);
  view.enterPage();
  return view;
}

const openList = (...ids: string[]) => {
  answer(
    "get/friends/me/sn_user_id",
    ids.map(sn_user_id => ({ sn_user_id })),
  );
  return open(FriendsController.showFriendList);
};

const LATER =
  "get/userdata/user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date";
/**
 * The first portion also asks for the thumbnail, so its path differs from that of later ones, and
 * tests can answer the two differently.
 */
const FIRST = `${LATER},thumbnail`;

/**
 * Replies only for the ids in the request; those that isKnown turns down are left out, as when the
 * server doesn't know a hunter.
 */
const tell =
  (isKnown = (_: string) => true) =>
  ({ fields }: SentRequest) =>
    Object.fromEntries(
      (fields.sn_user_ids as string[])
        .filter(isKnown)
        .map(id => [id, { user_id: 42, firstname: `Hunter ${id}`, middlename: "", lastname: "" }]),
    );

const numbered = (count: number) => Array.from({ length: count }, (_, index) => String(index));
const rowsOf = (view: View) => view.element.querySelectorAll(".hunterRow").length;
/**
 * The first request fetched the friends' ids and has no portion to compare, so it is skipped.
 */
const askedFor = () => requests.slice(1).map(({ fields }) => fields.sn_user_ids);

test("friends come ten at a time", async () => {
  giveCatalogue({});
  answer(FIRST, tell());
  answer(LATER, tell());
  const ids = numbered(25);
  const view = await openList(...ids);
  expect(rowsOf(view)).toBe(10);
  for (let time = 0; time < 2; time += 1) {
    reachEnd();
    await settled();
  }
  expect(rowsOf(view)).toBe(25);
  // 25 friends make portions of 10, 10 and 5, in the order of the friend list.
  expect(askedFor()).toEqual([ids.slice(0, 10), ids.slice(10, 20), ids.slice(20)]);
});

test("ten hunters whom the server doesn't know are passed over", async () => {
  answer(FIRST, tell());
  answer(
    LATER,
    tell(id => Number(id) > 119),
  );
  const ids = numbered(25).map(id => String(100 + Number(id)));
  const view = await openList(...ids);
  reachEnd();
  await settled();
  // The second portion, 110 to 119, gives no rows, but the list must not take that for its end:
  // the next step brings 120 to 124, which makes 15.
  expect(rowsOf(view)).toBe(10);
  reachEnd();
  await settled();
  expect([rowsOf(view), reachEnd()]).toEqual([15, false]);
});

test("a row tells who the friend is and where they hunt", async () => {
  giveCatalogue({ environments: [{ environment_id: 3, type: "harbour", name: "Bill&#39;s Bay" }] });
  // JavaScript lists the key 8 before "7%", so the rows have to follow the order of the friends
  // and not that of the answer. The place is given as the text "3" and still found, while 99 is
  // unknown and leaves nothing in the row.
  answer(FIRST, {
    "7%": { user_id: 4242, firstname: "Shrouded", lastname: "Figure", environment_id: "3" },
    8: { firstname: "Tom", middlename: "<b>", lastname: "Marsh", environment_id: 99, title_id: 99 },
  });
  // "nobody" has no entry in the answer and so gets no row.
  const { element } = await openList("7%", "8", "nobody");
  const rows = [...element.querySelectorAll(".hunterRow")];
  expect(rows.map(textOf)).toEqual([
    "Shrouded Figure #4242 Bill's Bay Last active: Never",
    "Tom <b> Marsh Last active: Never",
  ]);
  // The id contains a percent sign, which has to be encoded as %25 to survive in the address.
  expect(rows[0]?.querySelector("a")?.getAttribute("href")).toBe("#/profile/7%25");
});

test("without friends the way leads to finding some", async () => {
  const { element } = await openList();
  expect(element.querySelector("a")?.getAttribute("href")).toBe("#/findfriends");
});

test("the names for the search are asked for once, and again when the friend list has changed", async () => {
  // A single friend is sent as a bare object with a numeric id, and it still has to become a row
  // with a link.
  answer("get/friends/me/sn_user_id,name", { snuid: 5, name: "Ann" });
  for (let time = 0; time < 2; time += 1)
    await open(FriendsController.prepareAndShowSearchableFriendsList);
  expect(requests).toHaveLength(1);
  Hunters.forgetFriends();
  const { element } = await open(FriendsController.prepareAndShowSearchableFriendsList);
  expect(requests).toHaveLength(2);
  expect(element.querySelector(".inventorySearchRow")?.getAttribute("href")).toBe("#/profile/5");
});

test("the network's friends that can't be named now can be searched with the next tap", async () => {
  location.hash = "#fbfriends";
  await openList();
  location.hash = "#search/fbfriends";
  answer("get/fbfriends", {}, { status: 500 });
  const lead = vi.fn();
  Dispatcher.on("route.navigate", lead);
  // Awaited directly and not through open: the failed request leads to another address and shows
  // no view, so open would wait forever.
  await FriendsController.showSearchableFBFriendLists();
  expect(lead.mock.lastCall?.[0]).toBe("#fbfriends");
  // The failure must not be kept, so the next attempt asks again; even an empty list then shows
  // the search field.
  answer("get/fbfriends", { sn_user_ids: [] });
  const { element } = await open(FriendsController.showSearchableFBFriendLists);
  expect(element.querySelector(".searchTermInput")).not.toBeNull();
});
