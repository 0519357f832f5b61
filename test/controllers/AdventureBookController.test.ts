/*
 * The adventure book is driven through its controller as a player would: a page is opened,
 * elements are clicked, and the tests read the document, the message boxes and the requests sent.
 * beforeEach sets up a catalogue, a player and the server's answers, and a test replaces an answer
 * when the server is to say something else from then on. The order matters, since an answer set
 * after a page has opened only affects later requests.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { AdventureBookController } from "#controllers/AdventureBookController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes, settled, showScreens, texts } from "../screen";
import { answer, requests } from "../server";

// An empty class takes the place of the real view, so importing the controller doesn't bring that
// view in.
vi.mock("#views/GameView", () => ({ GameView: class {} }));

showScreens();

const CURRENT = { type: "bread", name: "Bread Before Battle", status: "available" };
const grey = { category: "mouse", type: "grey" } as const;
/**
 * A list of types means that one of them is enough; the requirements below rely on it.
 */
const brie = { category: "item", type: ["gouda", "brie"] } as const;

const adventure = (more: object) => ({
  name: "A Taste",
  status: "available",
  header_image: "",
  description: "",
  requirements: [],
  goals: [
    {
      name: "First",
      goals: [
        { ...grey, status: "" },
        { ...brie, type: ["gouda"] },
      ],
    },
  ],
  rewards: [
    { type: "brie", qty: 1500 },
    { type: "gone", qty: 2 },
  ],
  power_types: null,
  environments: {},
  ...more,
});
/**
 * The state of the single adventure decides what the heading of the group counts: "claimed" gives
 * 1/1, "available" and "locked" give 0/1.
 */
const group = (type: string, display_order: number, state: string) => ({
  type,
  name: `${type}s`,
  icon: "",
  display_order,
  adventures: [{ type: "taste", name: "A Taste", header_image: "", state }],
});

let user: UserModel;
/**
 * Clicks the first match and waits for what follows. Without a match it does nothing and raises no
 * error, so the expectation after it has to notice.
 */
const tap = async (selector: string) => {
  document.querySelector<HTMLElement>(selector)?.click();
  await settled();
};
async function open(mode: "adventure" | "browser", type?: string): Promise<void> {
  await AdventureBookController.showAdventureBook(mode, type);
  // The content below the tabs may arrive after the controller's promise has resolved, so this
  // waits until there is a second child.
  await vi.waitFor(() => expect(document.querySelector(".tabsView > :nth-child(2)")).toBeTruthy());
}

beforeEach(() => {
  giveCatalogue({
    titles: [
      { title_id: 1, type: "novice", display_order: 1 },
      { title_id: 2, type: "hero", display_order: 2, name: "Hero" },
    ],
    mice: [{ mouse_id: 7, type: "grey", name: "Grey", group: "common" }],
    bait: [
      { item_id: 3, type: "brie", name: "Brie" },
      { item_id: 4, type: "gouda", name: "Gouda" },
    ],
  });
  // The player has the title "hero", 5 brie, no gouda and 2 catches of the grey mouse; the
  // requirements test below counts with these numbers.
  user = new UserModel({
    title_id: 2,
    most_relevant_adventure: CURRENT,
    inventory: [{ item_id: 3, quantity: 5 }],
    mice: [{ mouse_id: 7, num_catches: 2 }],
  } as never);
  Session.setUser(user);
  Dispatcher.trigger("session.starting");
  answer("get/adventure/me/all", [
    group("novice", 1, "claimed"),
    group("hero", 2, "available"),
    group("king", 3, "locked"),
  ]);
  answer("get/adventure/me/bread", adventure({ name: "Bread Before Battle" }));
  answer("get/adventure/me/taste", adventure({}));
});

test.each([
  ["one's own", "adventure", undefined, CURRENT, "Current"],
  ["another one", "adventure", "taste", CURRENT, "All Adventures"],
  ["the list", "browser", undefined, CURRENT, "All Adventures"],
  ["the list, without an adventure", "adventure", undefined, null, "All Adventures"],
] as const)("the book opens at %s", async (name, mode, type, current, tab) => {
  user.set({ most_relevant_adventure: current } as never);
  await open(mode, type);
  expect(texts(".clickableTab.active")).toEqual([tab]);
  // The name of the case decides what is expected: those starting with "the list" must show the
  // list, so renaming a case can change its meaning.
  expect(document.querySelector(".adventureListView") !== null).toBe(name.startsWith("the list"));
  // Only the case that opens "taste" shows an adventure other than the current one, and so offers
  // to switch to it.
  expect(document.querySelector(".switchAdventure") !== null).toBe(type === "taste");
});

test("the list opens at the player's title, and is asked for once until a reward is claimed", async () => {
  await open("browser");
  expect(texts(".titleHead span:not(.tile)")).toEqual([
    "novices1/1 adventures complete.",
    "heros0/1 adventures complete.",
    "kings0/1 adventures complete.",
  ]);
  expect(document.querySelectorAll(".ahead, [aria-expanded=true]")).toHaveLength(2);
  await tap(".titleHead");
  // The first heading, "novices", is opened by the tap while the group that was open stays open,
  // hence two adventures.
  expect(texts(".titleGroup .name")).toEqual(["A Taste", "A Taste"]);
  await tap("[data-tabname=current]");
  await vi.waitFor(() => expect(document.querySelector(".adventureView")).toBeTruthy());
  await tap("[data-tabname=browser]");
  // After a visit to the other tab the list is back to one open group, so the player's tap isn't
  // remembered.
  await vi.waitFor(() => expect(texts(".titleGroup .name")).toEqual(["A Taste"]));
  await open("browser");
  expect(requests.filter(({ path }) => path.endsWith("all"))).toHaveLength(1);

  answer("get/adventure/me/taste", adventure({ status: "completed" }));
  answer("action/claimadventurerewards", {});
  await open("adventure", "taste");
  await tap(".claimButton");
  expect(boxes.at(-1)).toMatchObject({ title: "You've completed an adventure!", buttonText: "Ok" });
  // The goals are sent without a finished status and the player has no gouda, yet both read
  // "(done)", because the adventure as a whole is completed.
  expect(texts(".completedAdventure, .doneWord")).toEqual([
    "You've completed this adventure! Your new adventure is Bread Before Battle.",
    "(done)",
    "(done)",
  ]);
  // Emptying the log leaves only what is sent after the claim. The list is now asked for again,
  // although it was kept before.
  requests.length = 0;
  await open("browser");
  expect(requests.map(({ path }) => path)).toEqual(["get/adventure/me/all"]);
});

// With 502 the claim may have reached the server, so the player is told of the success; with 400
// the refusal is shown. In both cases the adventure is read again.
test.each([
  ["wasn't answered", 502, "You've completed an adventure!"],
  ["was done before", 400, "Oops!"],
])("a reward whose claim %s isn't offered again", async (_, status, title) => {
  answer("get/adventure/me/taste", adventure({ status: "completed" }));
  await open("adventure", "taste");
  // Set only after the page has opened with its button, so that the next reading says "claimed"
  // and the button goes.
  answer("get/adventure/me/taste", adventure({ status: "claimed" }));
  answer("get/user/me", {});
  const refusal = { error: { code: 400, message: "You have it already." } };
  answer("action/claimadventurerewards", status === 400 ? refusal : "", { status });
  await tap(".claimButton");
  await vi.waitFor(() => expect(document.querySelector(".claimButton")).toBeNull());
  expect(boxes.map(box => box.title)).toContain(title);
});

test("what is locked tells what is missing, judged by the player's own things", async () => {
  // With 2 catches, a quantity of 2 is met and 3 is not. The 5 brie satisfy "gouda or brie", and
  // the title "hero" is reached. The last row needs 1 catch and the player has 2, but its own
  // status "open" wins, so it counts as unfinished.
  const requirements = [
    { ...grey, qty: 2 },
    { ...grey, qty: 3 },
    { ...brie, qty: 5 },
    { category: "min_title", type: "hero" },
    { ...grey, qty: 1, status: "open" },
  ];
  answer("get/adventure/me/taste", {
    ...adventure({ status: "locked" }),
    requirements,
  });
  await open("adventure", "taste");
  expect(texts(".goals h2")).toEqual(["To unlock this adventure, you'll need to:"]);
  expect(
    [...document.querySelectorAll(".goals .pictureRow")].map(row => row.matches(".complete")),
  ).toEqual([true, false, true, true, false]);
  expect(texts(".goals .name")[2]).toBe("Get Gouda OR Brie (done)");
});

test("another adventure is chosen with one request; a refusal leaves the question", async () => {
  const path = "action/adventure/changefavourite/taste";
  answer(path, { error: { code: 400, message: "No." } }, { status: 400 });
  await open("adventure", "taste");
  await tap(".switchAdventure");
  const close = vi.fn();
  // The question is the first box, and its extra button makes the choice. The button gets close as
  // a callback, so the test can tell whether the question was closed.
  const choose = () => boxes[0]?.extraButtons?.[0]?.buttonCallback?.(close);
  choose();
  // The second choice comes while the first request is still under way and must not send another.
  choose();
  await settled();
  expect(requests.filter(request => request.path === path)).toHaveLength(1);
  // After the refusal close hasn't been called and no second box has come, so the player can
  // choose again at once.
  expect([close.mock.calls.length, boxes.length]).toEqual([0, 1]);
  answer(path, {});
  choose();
  await settled();
  expect([close.mock.calls.length, boxes.at(-1)?.title]).toEqual([1, "Adventure Selected"]);
});
