/*
 * Drives the travel map through the document: pointers, the location list, the detail sheet, and
 * journeys with their refusals and arrivals. The setup gives a catalogue of seven places and a
 * fresh player, and open then mounts a MapView, optionally with one location's sheet showing. What
 * a place looks like follows from its entry in stats together with the player's title, position
 * and discovered environments. Message boxes are gathered in a shared array, and server replies
 * must be queued with answer before the click that asks for them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher, type MessageBoxOptions, type NavigateOptions } from "#core/Dispatcher";
import { enterScreen } from "#core/screen/currentScreen";
import type { EnvironmentStats } from "#models/EnvironmentStats";
import { UserModel } from "#models/UserModel";
import { hasCompletedIntro, setHasCompletedTutorial } from "#utils/IntroV2Util";
import { MapView } from "#views/map/MapView";
import { giveCatalogue } from "../../catalogue";
import { redrawn } from "../../redrawn";
import { texts } from "../../screen";
import { answer, requests } from "../../server";

const PLACES = ["meadow", "harbour", "tower", "acolyte_realm", "castle", "festival", "forgotten"];
/**
 * Ids start at 1, in line with environment_id in the setup: meadow is 1, harbour 2, tower 3.
 */
const idOf = (type: string): number => PLACES.indexOf(type) + 1;

let user: UserModel;
let view: MapView;
let boxes: MessageBoxOptions[];

// Registered once for all tests. The callback reads the variable when a box is shown, so it fills
// the new array that the setup assigns before each test.
Dispatcher.on("ui.showMessageBox", box => boxes.push(box));

const entry = (status: string, title_required = 1) => ({
  status,
  title_required,
  num_users: undefined,
  description: "",
});
/**
 * Forgotten has no entry here at all and festival is inactive: two ways for a place not to be
 * there today. Tower asks for title 2, while the player starts with title 1.
 */
const stats: EnvironmentStats = {
  [idOf("meadow")]: entry("active"),
  [idOf("harbour")]: entry("active"),
  [idOf("tower")]: entry("active", 2),
  [idOf("acolyte_realm")]: entry("locked"),
  [idOf("castle")]: entry("active"),
  [idOf("festival")]: entry("inactive"),
};

function open(locationId?: string): void {
  view = new MapView({ user, stats, locationId }).render();
  // Elements can take the focus only while they are in the document, and the helpers below search
  // the document too, so the view is attached before the page is entered.
  document.body.append(view.element);
  view.enterPage();
}
const find = (selector: string) => document.querySelector<HTMLElement>(selector);
const pointer = (type: string) =>
  find(`.mapLocationPointerView[data-environment_id="${idOf(type)}"]`);

beforeEach(() => {
  vi.useFakeTimers();
  boxes = [];
  // Closes the view left by the test before. On the first run there is none yet.
  view?.close();
  giveCatalogue({
    environments: PLACES.map((type, index) => ({
      environment_id: index + 1,
      type,
      name: type,
      display_order: index,
      mobile_header: "view.png",
    })),
    titles: [
      { title_id: 1, type: "novice", name: "Novice", display_order: 1 },
      { title_id: 2, type: "knight", name: "Knight", display_order: 2 },
    ],
  });
  // Castle is missing from these environments although its entry in stats is active, which makes
  // it the undiscovered place of the tests.
  user = new UserModel({
    environment_id: idOf("meadow"),
    title_id: 1,
    gold: 100,
    environments: ["meadow", "harbour", "tower", "acolyte_realm", "festival"].map(type => ({
      environment_id: idOf(type),
      travel_cost: 100,
    })),
    friend_counts: { [idOf("harbour")]: 3 },
  });
});

test("each pointer tells how its place stands; what isn't there today has none", async () => {
  open();
  const look = (type: string) =>
    pointer(type)?.className.replace("mapLocationPointerView", "").trim();
  // Tower is locked by its title and acolyte_realm by its status, yet both look the same. Castle
  // is unknown, and the last two yield undefined because they have no pointer.
  expect(PLACES.map(look)).toEqual([
    "currentLocation",
    "",
    "locked",
    "locked",
    "unknown",
    undefined,
    undefined,
  ]);
  // Three friends are in the harbour, and a place without a friend count gets no pip.
  expect(texts(".pip")).toEqual(["3"]);
  const isHere = (type: string) => pointer(type)?.querySelector("[aria-current=location]") != null;
  expect(PLACES.filter(isHere)).toEqual(["meadow"]);
  expect(pointer("tower")?.querySelector("[aria-label='Locked:']")).not.toBeNull();

  // The open map has to follow the player: the mark moves from meadow to harbour, and title 2
  // unlocks the tower.
  user.set({ environment_id: idOf("harbour"), title_id: 2 });
  await redrawn();
  expect(["meadow", "harbour", "tower"].map(look)).toEqual(["", "currentLocation", ""]);
});

test("the list finds what the player has discovered", () => {
  open();
  find("#travelMapLocationListButton")?.click();
  // Castle is absent because it is undiscovered, and festival because it is inactive, though the
  // player has discovered it.
  expect(texts(".locationRow")).toEqual([
    "meadow You are here",
    "harbour",
    "tower",
    "acolyte_realm",
  ]);
  const input = find(".searchTermInput") as HTMLInputElement;
  // Capitals on purpose: the search ignores case and looks inside the names, so it finds meadOW
  // and tOWer.
  input.value = "OW";
  input.dispatchEvent(new Event("input", { bubbles: true }));
  expect(texts(".locationRow")).toEqual(["meadow You are here", "tower"]);
  // The index counts the filtered rows, so 1 is the tower and no longer the harbour.
  document.querySelectorAll<HTMLElement>(".locationRow")[1]?.click();
  expect(texts(".mapLocationDetailedView h2")).toEqual(["tower"]);
  expect(find("#mapLocationListView")?.className).toContain("hide");
});

test("the focus returns to the location whose sheet has closed", () => {
  open(String(idOf("harbour")));
  // Pending timers have to run both after opening and after closing, before the sheet is gone and
  // the focus has moved.
  vi.runAllTimers();
  find(".mapLocationDetailedView .closeButton")?.click();
  vi.runAllTimers();
  expect(find(".mapLocationDetailedView")).toBeNull();
  // The focus lands on an element directly inside the pointer, not on the pointer itself.
  expect(document.activeElement?.parentElement).toBe(pointer("harbour"));
});

test("a pointer with a question mark opens nothing, its address does", () => {
  open();
  pointer("castle")?.querySelector("button")?.click();
  expect(find(".mapLocationDetailedView")).toBeNull();
  // An address naming a place that isn't there today is ignored, whether its entry is inactive or
  // missing.
  for (const type of ["festival", "forgotten"]) open(String(idOf(type)));
  expect(find(".mapLocationDetailedView")).toBeNull();
  open(String(idOf("castle")));
  expect(texts(".mapLocationDetailedView h2")).toEqual(["castle"]);
});

// Harbour costs 100, so 99 gold is one short. The other two have gold enough and are refused for
// the place itself: castle has no entry among the player's environments, and acolyte_realm has a
// message of its own.
test.each<[place: string, gold: number, title: string, message: string]>([
  ["harbour", 99, "Check your wallet!", "You don't have enough gold to travel here."],
  ["castle", 100, "Hmm.", "You cannot travel here at the moment."],
  [
    "acolyte_realm",
    100,
    "Hmm.",
    "There is no path to the Acolyte Realm. You'll have to find another way in.",
  ],
])(
  "the way to the %s is closed to a hunter with %i gold, who is told at once",
  (place, gold, title, message) => {
    user.set({ gold });
    open(String(idOf(place)));
    find(".travelButton")?.click();
    expect(boxes).toMatchObject([{ title, message }]);
    // These refusals are decided on the client, so the server is never asked.
    expect(requests).toEqual([]);
  },
);

test("there is no way to the present place, unless it has been closed behind the player", () => {
  open(String(idOf("meadow")));
  find(".mapLocationDetailedView .mapPin")?.click();
  expect(requests).toEqual([]);
  // The player now stands in the tower, which title 1 does not open. Being there already no longer
  // rules out the journey, so the request goes out.
  user.set({ environment_id: idOf("tower") });
  answer(`action/travel/${idOf("tower")}`, {});
  open(String(idOf("tower")));
  find(".travelButton")?.click();
  expect(requests).toMatchObject([{ path: `action/travel/${idOf("tower")}` }]);
});

test("a journey ends in the camp with the server's words, and the tutorial with it", async () => {
  vi.useRealTimers();
  setHasCompletedTutorial(false);
  const visits: [string, NavigateOptions?][] = [];
  const note = (address: string, options?: NavigateOptions) => visits.push([address, options]);
  // Listens in place of a router, so the test can look at the address and call the options itself.
  Dispatcher.on("route.navigate", note);
  answer(`action/travel/${idOf("harbour")}`, { result: "You <b>sailed</b>." });
  open(String(idOf("harbour")));
  find(".travelButton")?.click();
  // The second tap comes while the first journey is still under way and must not send another
  // request.
  find(".travelButton")?.click();
  await vi.waitFor(() => expect(visits).toHaveLength(1));
  Dispatcher.off("route.navigate", note);
  expect(requests).toHaveLength(1);
  expect(visits[0]?.[0]).toBe("camp");
  expect(hasCompletedIntro()).toBe(true);

  // The listener has to be in place before opened is called below, since that call raises the
  // toaster.
  Dispatcher.once("ui.showToaster", ({ view: toaster }) =>
    document.body.append(toaster?.render().element ?? ""),
  );
  // No screen is really opened here, so the test plays that part and calls the callback by hand.
  visits[0]?.[1]?.opened?.();
  await vi.waitFor(() =>
    expect(texts(".campTravelToasterView .text")).toEqual(["Travel Successful!You sailed."]),
  );
});

test("a player who has opened another screen during a journey stays there, and is told of the arrival", async () => {
  vi.useRealTimers();
  const visits: string[] = [];
  const note = (address: string) => visits.push(address);
  Dispatcher.on("route.navigate", note);
  // Subscribed before the journey starts, so the toaster can't be missed.
  const toaster = new Promise(resolve => Dispatcher.once("ui.showToaster", resolve));
  answer(`action/travel/${idOf("harbour")}`, {});
  open(String(idOf("harbour")));
  find(".travelButton")?.click();
  // Runs right after the tap, before the reply can be handled, so the arrival finds another screen
  // in front and must not navigate.
  enterScreen({});
  await toaster;
  Dispatcher.off("route.navigate", note);
  expect(visits).toEqual([]);
});

test("a title that is too low shows in the sheet, and the server has the last word", async () => {
  vi.useRealTimers();
  open(String(idOf("tower")));
  expect(find(".mapLocationDetailedView")?.classList.contains("titleRequired")).toBe(true);
  const error = { code: 400, message: "Come back as a Knight." };
  answer(`action/travel/${idOf("tower")}`, { error }, { status: 400 });
  // Unlike a lack of gold, a low title doesn't stop the request. The server refuses it, and its
  // message is shown unchanged.
  find(".travelButton")?.click();
  await vi.waitFor(() =>
    expect(boxes).toMatchObject([{ title: "Unable to travel", message: error.message }]),
  );
});

/**
 * The name holds tags and the id a slash, so both show whether they are escaped where they are
 * used.
 */
const otto = { name: "<b>Otto</b>", sn_user_id: "a/b", title_id: 1, env_caught: 2 };

// The reply may be a list with null in it or one bare friend, and both have to give the same
// single row.
test.each<[kind: string, reply: object]>([
  ["a list with a gap", [null, otto]],
  ["a single friend without a list", otto],
])(
  "%s: friends go by the names they typed, and their ids are safe in addresses",
  async (_, reply) => {
    vi.useRealTimers();
    answer("get/friends/me/name,sn_user_id,title_id,environment_id,env_caught", reply);
    open(String(idOf("harbour")));
    find("[data-tabname=friends]")?.click();
    await vi.waitFor(() => expect(texts(".sheetContent h3")).toEqual(["All friends in this area"]));
    // The tags appear as typed because the name is set as text. In the link the slash becomes %2F,
    // or it would split the address into one more segment.
    expect(texts(".pictureRow .about")).toEqual(["<b>Otto</b> NoviceArea mice caught: 2 / 0"]);
    expect(find(".pictureRow .name")?.getAttribute("href")).toBe("#/profile/a%2Fb");
  },
);
