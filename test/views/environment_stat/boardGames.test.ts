/*
 * Plays the two board games as a player would, by clicks on a rendered view, against answers that
 * each test sets up. A test makes a board, stocks the one shared user, opens a view and then reads
 * the cells, the requests sent and the boxes shown. Many tests turn on timing: answers that come
 * late, out of order or not at all, and the pause before the prizes are told. Where fake timers
 * are used, time moves only as the test advances it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { SnowballShowdownView } from "#views/environment_stat/SnowballShowdownView";
import { ZurEriroriView } from "#views/environment_stat/ZurEriroriView";
import { MessageBoxView } from "#views/MessageBoxView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";

const SNOWBALL = "2014_throwable_snowball_stat_item";
const SHOVEL = "eggstreme_eggscavation_shovel_stat_item";

/**
 * A board with two rows of three cells, by the first letters of their states: available, hit, miss, complete,
 * flagged.
 */
function board(states: string, more: object = {}) {
  const names: Record<string, string> = {
    a: "available",
    h: "hit",
    m: "miss",
    c: "complete",
    f: "flagged",
  };
  // The position in the string becomes the cell's value, which the tests later use as the id to
  // tap. In "ahmcaa" the "c" is cell 3, the first of the second row.
  const cells = [...states].map((letter, value) => ({
    value,
    status: names[letter],
    num_clues: 1,
  }));
  // The extra fields are spread last, so a test can replace the rewards or the end of the game as
  // well as add fields such as is_upgraded.
  return {
    board_rows: [{ data: cells.slice(0, 3) }, { data: cells.slice(3) }],
    rewards: [{ type: "star", status: "", reward_name: "Gold", reward_qty: 9 }],
    is_complete: false,
    ...more,
  };
}

/**
 * One model serves every test and every view in them. Changing its stock while a view is open is
 * how the tests bring about a redraw.
 */
const user = new UserModel();
function have(snowballs: number, shovels = snowballs): void {
  // The ids match those in the catalogue given before each test. With one argument both stocks are
  // the same, so have(0) leaves neither snowballs nor shovels.
  const inventory = [
    { item_id: 1, quantity: snowballs },
    { item_id: 2, quantity: shovels },
  ];
  user.set(user.parse({ inventory } as never));
}

// The date is part of the set-up: the egg game stays empty when the clock says 2024. The stock
// goes back to 5 here because tests change the shared user.
beforeEach(() => {
  vi.setSystemTime("2022-12-20");
  giveCatalogue({
    stat: [
      { item_id: 1, type: SNOWBALL, name: "Snowball" },
      { item_id: 2, type: SHOVEL, name: "Shovel" },
    ],
    bait: [{ item_id: 3, type: "super_brie_cheese", name: "Cheese" }],
  });
  have(5);
  Session.setUser(user);
});

/**
 * The cells are looked up again at each call, since a redraw may have replaced the elements. A tap
 * on an id that isn't on the board, or a press on a missing button, does nothing and raises no
 * error.
 */
function open<Game extends SnowballShowdownView | ZurEriroriView>(game: Game) {
  const { element } = game.render();
  const cells = () => [...element.querySelectorAll<HTMLElement>(".cell")];
  return {
    game,
    element,
    tap: (id: number) =>
      cells()
        .find(cell => cell.dataset.id === String(id))
        ?.click(),
    /** The cells in the order in which they stand on the phone, two to a line. */
    states: () => cells().map(cell => `${cell.dataset.id}${cell.dataset.status?.charAt(0)}`),
    waiting: () =>
      cells()
        .filter(cell => cell.getAttribute("aria-busy") === "true")
        .map(cell => cell.dataset.id),
    press: (selector: string) => element.querySelector<HTMLElement>(selector)?.click(),
  };
}
const throwAt = (stats: object) => open(new SnowballShowdownView({ model: user, stats }));
const digIn = (stats: object) => open(new ZurEriroriView({ model: user, stats }));
/**
 * Reads the newest box only, by rendering it afresh, so a test that expects several boxes has to
 * read or clear them in between.
 */
const said = () => textOf(boxes.at(-1) && new MessageBoxView(boxes.at(-1) ?? {}).render().element);

/** Answers each move only when the test says so. */
function holdAnswers(path: string) {
  // Open requests are kept by cell id, or by action for a move without a cell, such as start_game.
  // A second request under the same key would take the place of the first, which could then no
  // longer be answered.
  const waiting = new Map<string, (reply: object) => void>();
  answer(
    path,
    ({ fields }) =>
      new Promise(resolve => waiting.set(String(fields.id ?? fields.action), resolve)),
  );
  return async (id: string | number, reply: object) => {
    // The request may not have gone out yet when the test wants to answer it, so this waits for it
    // first. Without that the reply would be dropped silently by the optional call below.
    await vi.waitFor(() => expect(waiting.has(String(id))).toBe(true));
    waiting.get(String(id))?.(reply);
    await settled();
    await settled();
  };
}

test("shovels and snowballs are counted anew when more come", async () => {
  // Both views are open before the stock changes from 5 to 17, so the new number can only appear
  // if they follow the user.
  const games = [digIn(board("aaaaaa")), throwAt(board("aaaaaa"))];
  have(17);
  await settled();
  for (const { element } of games) expect(textOf(element)).toContain("17");
});

test("a row of the board is a column on the phone", () => {
  // The rows are 0 1 2 and 3 4 5. Read across the phone, two to a line, that gives 0 3, then 1 4,
  // then 2 5.
  expect(throwAt(board("ahmcaa")).states()).toEqual(["0a", "3c", "1h", "4a", "2m", "5a"]);
});

test("each cell is asked for once, waits through redraws, and an older board takes nothing back", async () => {
  const reply = holdAnswers("action/snowballshowdown");
  const { tap, waiting, states } = throwAt(board("aaaaaa"));
  tap(0);
  tap(0);
  tap(1);
  // A new stock redraws the view while two moves are under way; the busy marks have to survive it.
  have(4);
  await settled();
  expect(waiting()).toEqual(["0", "1"]);
  expect(requests).toHaveLength(2);
  // The second move is answered first. Its board already shows cell 0 as a miss, yet cell 0 stays
  // busy until its own answer comes.
  await reply(1, { stats: board("mmaaaa") });
  expect(waiting()).toEqual(["0"]);
  // This board is from before the move on cell 1 and still has it as available. The cell must stay
  // a miss, as the newer board said.
  await reply(0, { stats: board("maaaaa") });
  expect(states()).toEqual(["0m", "3a", "1m", "4a", "2a", "5a"]);
});

test("the server has the last word on what is uncovered", async () => {
  answer("action/snowballshowdown", { stats: board("amaaaa") });
  // The view begins with cells 2 to 5 uncovered, and the answer to its own move covers them again.
  // The view has to follow it and not merely add new misses.
  const { tap, states } = throwAt(board("aammmm"));
  tap(1);
  await vi.waitFor(() => expect(states()).toEqual(["0a", "3a", "1m", "4a", "2a", "5a"]));
});

test("without a snowball the counter shakes, and the server says why", async () => {
  have(0);
  answer(
    "action/snowballshowdown",
    { error: { code: 400, message: "None left." } },
    { status: 400 },
  );
  const { tap, element, waiting } = throwAt(board("maaaaa"));
  // Cell 0 is already uncovered, so this tap shakes the counter and sends nothing.
  tap(0);
  expect(element.querySelector(".snowballContainer.shake")).not.toBeNull();
  expect(requests).toEqual([]);
  // Cell 1 is still available, so the request goes out even with a stock of 0, and the refusal
  // shown is the server's own text.
  tap(1);
  await vi.waitFor(() => expect(said()).toBe("Dezerevu Rizazede None left. OK"));
  await settled();
  expect(waiting()).toEqual([]);
});

test.each([
  [false, "Cheese (5) Gold (9)"],
  [true, "Cheese (50) Gold (9)"],
])(
  "after the last snowball there is a pause of a second, then all prizes are told (upgraded: %s)",
  async (is_upgraded, prizes) => {
    const found = [{ type: "star", status: "complete", reward_name: "Gold", reward_qty: 9 }];
    const done = board("cccccc", { rewards: found, is_complete: true });
    answer("action/snowballshowdown", { stats: done, game_is_complete: true });
    const { tap, element, states } = throwAt(board("caaccc", { is_upgraded }));
    tap(1);
    await vi.waitFor(() => expect(element.querySelector(".latestPrize")).not.toBeNull());
    expect(states()).toContain("1c");
    expect(element.querySelector(".startPanel")).toBeNull();
    // The game is over but the prizes aren't told yet. Cell 2 was still open before the last
    // throw, and a tap on it now must not send a second request.
    tap(2);
    expect(requests).toHaveLength(1);
    expect(boxes).toEqual([]);
    // The box comes after a second, which is as long as waitFor tries by default, so it gets 3000
    // milliseconds.
    await vi.waitFor(() => expect(said()).toContain(prizes), 3000);
    expect(element.querySelector(".startPanel")).not.toBeNull();
  },
);

test("the last snowball counts, also if its answer was lost and the phone is back later", async () => {
  let isOnline = false;
  // The flag is read at each request and not when the answer is set up, so the same answers fail
  // at first and work once the phone is online.
  const connect = (reply: object) => () => {
    if (!isOnline) loseAnswer();
    return reply;
  };
  const done = board("cccccc", { is_complete: true });
  // The move itself gives back an empty object even when online. The finished board can therefore
  // only come from the later question about the state of the game.
  answer("action/snowballshowdown", connect({}));
  answer("get/snowballshowdown", connect({ snowball_showdown: done }));
  answer("get/user/me", connect({}));
  const { tap, element } = throwAt(board("caaccc"));
  vi.useFakeTimers();
  tap(1);
  await vi.advanceTimersByTimeAsync(5000);
  isOnline = true;
  await vi.advanceTimersByTimeAsync(20_000);
  expect(said()).toContain("You've completed a");
  expect(element.querySelector(".startPanel")).not.toBeNull();
});

test("a board that began without an answer is there as soon as the server can tell", async () => {
  answer("action/zurerirori", loseAnswer);
  answer("get/user/me", {});
  answer("get/zurerirori", {}, { status: 502 });
  // A finished board is needed here, because the button that starts a new one is pressed next.
  const { press, states } = digIn(board("aaaaaa", { is_complete: true }));
  vi.useFakeTimers();
  press(".startGameButton");
  await vi.advanceTimersByTimeAsync(5000);
  // Until now both the start and the question about the board have failed. From here the board can
  // be fetched, and it must appear without any error box along the way.
  answer("get/zurerirori", { egg_sweeper: board("aaaaaa") });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(states()).toHaveLength(6);
  expect(boxes).toEqual([]);
});

test("a player who leaves in that second finds no box elsewhere", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const stats = board("cccccc", { is_complete: true });
  answer("action/snowballshowdown", { stats, game_is_complete: true });
  const { tap, game } = throwAt(board("caaccc"));
  tap(1);
  await vi.advanceTimersByTimeAsync(500);
  // Half a second is inside the pause, so the box is still to come when the view closes. The two
  // seconds after that go well past the moment when it would have opened.
  game.close();
  await vi.advanceTimersByTimeAsync(2000);
  expect(boxes).toEqual([]);
});

test("two taps begin one board", async () => {
  const reply = holdAnswers("action/snowballshowdown");
  const { press, element } = throwAt({ is_complete: true });
  // The first press leaves a request open. Neither the same button nor the other one may start a
  // second board until it is answered.
  press(".startGameButton");
  press(".startGameButton");
  press(".startGameButtonPlus");
  await reply("start_game", { stats: board("aaaaaa") });
  expect(requests).toHaveLength(1);
  expect(element.querySelectorAll(".cell")).toHaveLength(6);
});

test("with no shovel any tile offers to buy one", () => {
  have(0);
  const { tap } = digIn(board("maaaaa"));
  for (const tile of [0, 1]) {
    // Emptied for each tile, so that the text read below comes from this tap. Tile 0 is dug up and
    // tile 1 is not, and both must offer the shop.
    boxes.length = 0;
    tap(tile);
    expect(said()).toBe("Zurerirori You have run out of shovels! Buy");
  }
  expect(requests).toEqual([]);
});

test("a tile whose dig failed takes the next tap", async () => {
  answer("action/zurerirori", { error: { code: 400, message: "A stone." } }, { status: 400 });
  const { tap } = digIn(board("aaaaaa"));
  tap(2);
  await vi.waitFor(() => expect(said()).toContain("A stone."));
  // The box can show before the failed dig has quite ended. The next tap has to wait until the
  // tile is free again.
  await settled();
  answer("action/zurerirori", { stats: board("aamaaa") });
  tap(2);
  await vi.waitFor(() => expect(requests).toHaveLength(2));
});

test("flags go on every tile that isn't dug up, and all of them come off at once", async () => {
  answer("action/zurerirori", { stats: board("mcfaaa", { flags: [2] }) });
  const { tap, press } = digIn(board("mcfaaa"));
  // No flag is known to the view yet, so there is nothing to clear and no question is asked.
  press(".clearFlagButton");
  expect(boxes).toEqual([]);
  press(".flagButton");
  // Tiles 0 and 1 are a miss and a complete one, so only 2 and 3 send a request. Tile 2 already
  // has a flag and sends the same action as tile 3.
  for (const tile of [0, 1, 2, 3]) tap(tile);
  await settled();
  expect(requests.map(({ fields }) => `${fields.action} ${fields.id}`)).toEqual([
    "flag 2",
    "flag 3",
  ]);
  // The press is repeated inside the wait because the question only comes once the view has taken
  // in the flags from the answer.
  await vi.waitFor(() => {
    press(".clearFlagButton");
    expect(said()).toContain("Are you sure you want to clear all flags?");
  });
  boxes.at(-1)?.extraButtons?.[0]?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(requests.at(-1)?.fields.action).toBe("clear_flag"));
});

test("the eggs of later years need a newer app", async () => {
  vi.setSystemTime("2024-01-01T12:00:00Z");
  const told = vi.fn();
  RESTClient.on("api.failure", told);
  const { element } = digIn(board("aaaaaa"));
  await settled();
  expect(element.textContent).toBe("");
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ code: 70 }));
  // The listener is on the shared client and would otherwise go on hearing failures in later
  // tests.
  RESTClient.off("api.failure", told);
});

test("the way out is the camp, or one step back", () => {
  const addresses: string[] = [];
  const keep = (address: string) => void addresses.push(address);
  Dispatcher.on("route.navigate", keep);
  throwAt(board("aaaaaa")).press(".leaveButton");
  expect(addresses).toEqual(["camp"]);
  // Replaced so that the test page doesn't really move; only the call matters. That the list of
  // addresses stays at one shows that going back doesn't also lead to the camp.
  const back = vi.spyOn(history, "back").mockImplementation(() => {});
  history.replaceState({ step: 1 }, "");
  const stats = board("aaaaaa");
  open(new SnowballShowdownView({ model: user, stats, back: true })).press(".leaveButton");
  expect(back).toHaveBeenCalled();
  expect(addresses).toHaveLength(1);
  Dispatcher.off("route.navigate", keep);
});
