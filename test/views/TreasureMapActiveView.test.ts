/*
 * Takes a treasure map through its life: joining or declining, hunting, changing settings, handing
 * over, leaving and claiming the chest. open() sets up the catalogue and the session's player,
 * renders the map, and returns helpers to tap and read the page. Questions and messages land in
 * boxes, whose buttons press() works by their text. Many tests let an action fail or its answer
 * get lost; the page then finds out from a fresh map or user record what has really happened.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { readTreasureMap } from "#models/TreasureMapRecord";
import { TreasureMapActiveView } from "#views/TreasureMapActiveView";
import { TreasureMapChestRewardView } from "#views/TreasureMapChestRewardView";
import { boxes, boxText, settled, textOf } from "../screen";
import { answer, loseAnswer, requests } from "../server";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

const ME = "wx_me";
const QUEST = "action/quest/special_treasure_map";

/**
 * Six mice in all: two elsewhere, two in the player's area and two caught. The names contain
 * markup and an ampersand, so that a test notices when they are shown as HTML and not as text.
 */
const MAP = {
  id: 7,
  name: "<b>Al</b> & Co's Map",
  hunters: [
    { snuid: "wx_al", user_id: 12, owner: true, location_type: "harbour" },
    { snuid: ME, user_id: 11, location_type: "harbour" },
    { open_slot: true },
  ],
  clues: { wx_al: 2 },
  uncaught_mice: [
    { mouse_type: "pirate", location_types: ["harbour"] },
    { mouse_type: "granite", location_types: ["mountain"] },
  ],
  uncaught_mice_in_area: [{ mouse_type: "rolling_pin" }, { mouse_type: "dough_kneader" }],
  caught_mice: [
    { mouse_type: "mayor", snuid: "wx_al", name: "<b>Al</b> & Co" },
    { mouse_type: "no_such_mouse", snuid: "wx_al", name: "<b>Al</b> & Co" },
  ],
};

/**
 * The player is on two maps. When map 7 is left or its chest is claimed, map 8 is the next one to
 * go to.
 */
const maps = { treasure: { id: 7, hunters: ["wx_al", ME] }, event: { id: 8 } };

/**
 * The first argument overrides fields of MAP, the second gives the player's items.
 */
function open(more: object = {}, items = {}) {
  givePracticeCatalogue();
  Session.setUser(playerAt("windmill", { items, user: { sn_user_id: ME, maps } }));
  const switchCallback = vi.fn();
  const view = new TreasureMapActiveView({
    model: readTreasureMap({ ...MAP, ...more }),
    switchCallback,
  });
  const page = view.render().element;
  document.body.append(page);
  return {
    page,
    tap: (selector: string) => page.querySelector<HTMLElement>(selector)?.click(),
    has: (selector: string) => page.querySelector(selector) !== null,
    text: () => textOf(page) ?? "",
  };
}

/**
 * Works on the newest box and looks through its extra buttons before the main one. If no button
 * has this text nothing happens, which the tests with several kinds of places rely on.
 */
const press = (text: string): void => {
  const box = boxes.at(-1);
  const button = [...(box?.extraButtons ?? []), box].find(each => each?.buttonText === text);
  button?.buttonCallback?.(() => {});
};

/**
 * A list of hunters without the player, which makes them a visitor, or somebody invited once
 * pending_hunters names them.
 */
const stranger = { hunters: [{ snuid: "wx_al", owner: true }, { open_slot: true }] };
const owner = { is_owner: true, requested_hunters: { wx_bo: { name: "Bo", user_id: 3 } } };

// The expected words are keys of the buttons table below and have to stand in its order. A
// completed map offers its chest in place of dust and leaving, and a map whose owner has given up
// offers the consolation in place of leaving.
test.each<[string, object, string]>([
  ["a companion", {}, "star switch dust corkboard leave"],
  ["the owner", owner, "star switch settings dust seat corkboard requests leave"],
  ["a visitor", stranger, ""],
  ["a companion of a plain map", { is_upgradeable: 0 }, "star switch corkboard leave"],
  ["somebody invited", { ...stranger, pending_hunters: [ME] }, "accept"],
  ["a companion at the end", { is_complete: true }, "star switch claim corkboard"],
  [
    "a companion whose owner has given up",
    { consolation_mode: true },
    "star switch dust corkboard consolation",
  ],
  [
    "an owner who could give up",
    { can_activate_consolation: true },
    "star switch dust corkboard consolation leave",
  ],
])("%s finds the buttons for it", (_, more, expected) => {
  const { has } = open(more);
  const buttons = {
    accept: ".acceptButton",
    star: ".favouriteStar",
    switch: ".switchButton",
    settings: ".settingsButton",
    claim: ".claimButton",
    dust: ".upgradeButton",
    seat: ".openSeat",
    corkboard: ".corkboardButton",
    requests: ".requestsButton",
    consolation: ".consolationButton",
    leave: ".leaveButton",
  };
  // A missing button yields an empty list, which flatMap drops, so only the names of present
  // buttons remain.
  const found = Object.entries(buttons).flatMap(([name, button]) => (has(button) ? name : []));
  expect(found.join(" ")).toBe(expected);
});

test("the mice stand by their names, with the hunters who pursue or have caught them", () => {
  const { page, text } = open();
  const names = (state: string) =>
    [...page.querySelectorAll(`.${state} .name`)].map(name => textOf(name));
  // The names are sorted: the record gives the rolling pin first, the page shows it second.
  expect(names("here")).toEqual(["Dough Kneader", "Rolling Pin"]);
  // The hunters' records place them at the harbour, where the pirate lives; nobody is on the
  // mountain of the granite mouse.
  expect([names("pursued"), names("notPursued")]).toEqual([["Pirate"], ["Granite"]]);
  // One picture is expected although both hunters' records name the harbour; the session's player
  // is at the windmill.
  expect(page.querySelectorAll(".pursuers img")).toHaveLength(1);
  expect(text()).toContain("2/6 Mice Caught");
  expect(text()).toContain("<b>Al</b> & Co found these mice: (2) Mayor");
});

test("a mouse's name and its place lead to the mouse, as its picture does", () => {
  const { tap } = open();
  for (const part of [".mouse", ".name", ".where"]) tap(`.pursued ${part}`);
  // Three taps on three parts of the same mouse must give three popups of the same kind.
  expect(boxes.map(({ view }) => view?.element.className)).toEqual(
    Array(3).fill(expect.stringContaining("mousePopup")),
  );
});

test("a star stays where it was set, and is sent once", async () => {
  const { tap, page } = open();
  answer(QUEST, {});
  tap(".favouriteStar");
  // The second tap comes before the first is answered and must neither send a request nor turn the
  // star back. Once the answer is in, the next tap takes the star away.
  tap(".favouriteStar");
  await settled();
  expect(requests.map(({ fields }) => fields.action)).toEqual(["favourite_map"]);
  expect(page.querySelector(".favouriteStar")?.getAttribute("aria-pressed")).toBe("true");
  tap(".favouriteStar");
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("unfavourite_map");
});

test("a player who leaves gets to their next map, also if its address is the current one", async () => {
  const { tap } = open();
  const goTo = vi.fn();
  Dispatcher.on("route.navigate", goTo);
  // A count of read messages belongs to the map and must be gone after the player has left it.
  Client.localStorage.setItem("TreasureMapCorkBoard::ReadMessages::7", 3);
  const asked = vi.fn(() => true);
  vi.stubGlobal("confirm", asked);
  // The map is fetched again before the question is asked, which is why the request to discard it
  // is the second one, requests[1].
  answer("get/treasuremap/7", MAP);
  answer(QUEST, {});
  tap(".leaveButton");
  await settled();
  // The confirm dialog shows plain text, so the map's name must arrive there unescaped.
  expect(asked).toHaveBeenCalledWith(expect.stringContaining("this <b>Al</b> & Co's Map and"));
  expect(requests[1]?.fields).toMatchObject({ action: "discard", treasure_map_id: "7" });
  // Without force, a route equal to the current address would not be loaded again.
  expect(goTo).toHaveBeenLastCalledWith("treasuremap/id/8", { trigger: true, force: true });
  expect(Client.localStorage.getItem("TreasureMapCorkBoard::ReadMessages::7")).toBeNull();
});

test("nobody leaves a map that friends have completed meanwhile: its chest is there in place of the question", async () => {
  const { tap, has } = open();
  const asked = vi.fn(() => true);
  vi.stubGlobal("confirm", asked);
  // The fresh map is complete, so the attempt to leave ends with the claim button and a box for
  // the reward, and confirm is not called.
  answer("get/treasuremap/7", { ...MAP, is_complete: true });
  answer("get/user/me", { sn_user_id: ME });
  tap(".leaveButton");
  await vi.waitFor(() => expect(boxes.at(-1)?.buttonText).toBe("Claim Reward"));
  expect([has(".claimButton"), asked.mock.calls]).toEqual([true, []]);
});

test("a claimed chest is opened on the player's next map", async () => {
  const reward_type = "errand_treasure_chest_convertible";
  const { tap } = open({ is_complete: true, reward_type, short_message: "Yours!" });
  const goTo = vi.fn();
  Dispatcher.on("route.navigate", goTo);
  answer(QUEST, {});
  tap(".claimButton");
  await settled();
  expect([boxes.at(-1)?.title, boxes.at(-1)?.message]).toEqual(["Treasure Found", "Yours!"]);
  const { globals } = await import("#globals");
  // The item's id is looked up after open(), because the catalogue is filled there.
  const chest = globals.objectFactory.getItem(reward_type)?.get("item_id");
  answer(`action/useconvertible/${chest}/1`, { rewards: [{ type: "brie_cheese", quantity: 3 }] });
  press("Open Now");
  expect(goTo).toHaveBeenCalledExactlyOnceWith(
    "treasuremap/id/8",
    expect.objectContaining({ trigger: true, force: true }),
  );
  // The chest is opened only when the next map is there. Navigation is a mock in this test, so the
  // test itself calls the function that was handed over with the route.
  goTo.mock.calls[0]?.[1]?.opened?.();
  await settled();
  expect(boxes.at(-1)?.title).toBe("You open this item and find:");
});

test("a map that has another owner is left, also after a lost answer", async () => {
  // The player owns the map at first. The MAP that the server gives later names wx_al as the
  // owner, which proves that the handover took place.
  const seats = [
    { snuid: ME, owner: true },
    { snuid: "wx_al", user_id: 12 },
  ];
  const { tap } = open({ is_owner: true, hunters: seats });
  answer(
    "get/user/wx_al/first_name,middle_name,last_name,gender,environment_id,title_id,inventory",
    {
      first_name: "Al",
    },
  );
  const goesTo = vi.fn();
  Dispatcher.on("route.navigate", goesTo);
  tap(".hunter:nth-of-type(2)");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  const card = boxes[0]?.view?.render().element;
  card?.querySelector<HTMLElement>(".transferButton")?.click();
  // The action throws in place of answering, so its success can only be learned from the records
  // fetched afterwards.
  answer(QUEST, () => {
    throw new Error("No connection");
  });
  // The refreshed user is only announced as an event; this listener passes it on to the session,
  // as the views read the player from there.
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  answer("get/user/me", { sn_user_id: ME });
  answer("get/treasuremap/7", MAP);
  press("Yes");
  // Reaching the navigation means that both steps, the handover and the leaving, were taken as
  // done.
  await vi.waitFor(() => expect(goesTo).toHaveBeenCalledWith("", expect.anything()));
});

test("an invitation that the map has no room for can only be declined", async () => {
  const { tap, text, has } = open({
    ...stranger,
    pending_hunters: [ME],
    can_join: false,
    join_error: "Full.",
  });
  expect(text()).toContain("Full.");
  tap(".acceptButton");
  // The accept button is there but leads nowhere, so no question may open; declining still works.
  expect(boxes).toHaveLength(0);
  tap(".declineButton");
  answer(QUEST, {});
  press("Decline");
  await settled();
  // The invitation is deleted under the map's own id, 7, and its panel goes once the answer has
  // come.
  expect(requests[0]?.fields).toMatchObject({ action: "delete", message_id: "7" });
  expect(has(".invitation")).toBe(false);
});

test("a hunter's name takes no place of the button that accepts an invitation", () => {
  // The reason contains a link dressed up with the class of the real button. It has to be shown
  // letter by letter, which leaves exactly one element with that class.
  const join_error = '<a href="#" class="acceptButton" style="position: fixed">Otto</a> is on it.';
  const { page, text } = open({ ...stranger, pending_hunters: [ME], can_join: false, join_error });
  expect(text()).toContain(join_error);
  expect(page.querySelectorAll(".acceptButton")).toHaveLength(1);
});

test("an invitation that is refused because it was accepted before leads onto the map", async () => {
  const { tap, has } = open({ ...stranger, pending_hunters: [ME] });
  answer(QUEST, { error: { code: 400, message: "" } }, { status: 400 });
  // The refusal alone doesn't tell why. The fresh map lists the player among its hunters, so the
  // invitation must have been accepted before, and the page turns into that of a companion.
  answer("get/treasuremap/7", MAP);
  tap(".acceptButton");
  press("Accept");
  await settled();
  expect(boxText()).toBe("You have already accepted this invite.");
  expect([has(".invitation"), has(".leaveButton")]).toEqual([false, true]);
});

test.each([
  ["page", ".claimButton"],
  ["chest", ".dustButton"],
])("the %s of a map that has ended elsewhere tells the reason, and stays", async (_, button) => {
  // One piece of dust lets the chest's dust button be used; the row for the page doesn't need it.
  const { page } = open({ is_complete: true }, { rare_map_dust_stat_item: 1 });
  const chest = new TreasureMapChestRewardView({ model: readTreasureMap(MAP) }).render().element;
  const error = { code: 300, message: "" };
  answer(QUEST, { error: { code: 400, message: "" } }, { status: 400 });
  answer("get/treasuremap/7", { error }, { status: 400 });
  answer("get/user/me", { sn_user_id: ME });
  const failed = vi.fn();
  // These events are watched to show that the failed reload is handled in place and isn't reported
  // to the rest of the program as well.
  for (const event of ["api.error", "api.failure"] as const) RESTClient.on(event, failed);
  for (const place of [page, chest]) place.querySelector<HTMLElement>(button)?.click();
  // Only the dust button asks a question with this answer; in the other row no such button is
  // found and the call does nothing.
  press("Upgrade");
  await settled();
  await settled();
  expect(requests.map(({ path }) => path)).toContain("get/treasuremap/7");
  expect([boxes.at(-1)?.title, failed.mock.calls]).toEqual(["Oops!", []]);
  // Takes the listeners off again, so that they don't count the errors of later tests.
  RESTClient.off();
});

test("whoever has accepted an invitation reads why the map doesn't come", async () => {
  const { tap } = open({ ...stranger, pending_hunters: [ME] });
  answer(QUEST, {});
  answer("get/treasuremap/7", loseAnswer);
  // The listener must stand before the taps. The test has no other check: it passes when the
  // timeout is reported and hangs until its own time limit when it is swallowed.
  const told = new Promise<void>(resolve => RESTClient.once("api.timeout", resolve));
  tap(".acceptButton");
  press("Accept");
  await told;
});

test("a chest whose claim was done, but not answered, is there all the same", async () => {
  const { tap } = open({ is_complete: true, short_message: "Yours!" });
  answer(QUEST, () => {
    throw new Error("No connection");
  });
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  // The user's record has no treasure map any more, only the event map, which shows that the claim
  // went through although its answer was lost.
  answer("get/user/me", { sn_user_id: ME, maps: { event: { id: 8 } } });
  tap(".claimButton");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Treasure Found"));
});

test("after a hunt the map is unrolled anew", async () => {
  const { text } = open();
  // Without the two mice elsewhere, two in the area and two caught remain, so the count changes
  // from 2/6 to 2/4.
  answer("get/treasuremap/7", { ...MAP, uncaught_mice: [] });
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  // The notice has to be there right after the event, before the new map has been answered.
  expect(text()).toContain("Updating...");
  await settled();
  expect([text().includes("Updating..."), text().includes("2/4 Mice")]).toEqual([false, true]);
});

test("settings that are chosen while the map is unrolled anew stand on it afterwards", async () => {
  const invite_mode_names = { open: "Open to all", friends: "Friends only" };
  const modes = { invite_mode: "open", invite_modes: ["open", "friends"], invite_mode_names };
  const { tap, text } = open({ ...owner, ...modes });
  // The order matters here: the settings open first, then the map is replaced by a new record, and
  // only then is the choice saved. The box was opened with the older map, yet the page must show
  // the new mode.
  tap(".settingsButton");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  answer("get/treasuremap/7", { ...MAP, ...owner, ...modes });
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  await settled();
  const settings = boxes[0]?.view?.render().element;
  answer(QUEST, {});
  for (const button of ["[data-mode=friends]", ".saveButton"])
    settings?.querySelector<HTMLElement>(button)?.click();
  await settled();
  expect(text()).toContain("Friends only");
});

test("a hunter whom the server doesn't show takes nobody's map away", async () => {
  const facts = "first_name,middle_name,last_name,gender,environment_id,title_id,inventory";
  const error = { code: 400, message: "Not today." };
  answer(`get/user/wx_al/${facts}`, { error }, { status: 400 });
  // After an "api.failure" an error page would stand in place of the map.
  const told = new Promise(resolve => RESTClient.once("api.error", resolve));
  // The reason must arrive as an "api.error" with its code and message; the listener is set before
  // the tap so that it can't be missed.
  open().tap("[data-snuid=wx_al]");
  expect(await told).toEqual(error);
});
