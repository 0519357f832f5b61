/*
 * Checks the list of caught mice in which a player picks favourites: its order, its drawing in
 * portions, its search and the requests that a tap sends. open() makes the catalogue, the user and
 * the session agree on the same mice, then puts the view on the page and returns readers for its
 * rows. A tap marks a row as loading until the server answers, and the list in that answer decides
 * which rows are selected.
 */
import { expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { readProfile } from "#models/HunterProfile";
import { UserModel } from "#models/UserModel";
import { MessageMiceCrownsView } from "#views/social/MessageMiceCrownsView";
import { giveCatalogue } from "../../catalogue";
import { reachEnd } from "../../endOfList";
import { boxes, settled, textOf } from "../../screen";
import { answer, requests, type SentRequest } from "../../server";

const mouse = (mouse_id: number, name = `Mouse ${mouse_id}`) => ({
  mouse_id,
  type: `mouse${mouse_id}`,
  name,
});

function open(mice: { mouse_id: number; num_catches: number }[], names: string[] = []) {
  // Names are matched to mice by their place in the list, not by id. A mouse without one gets
  // "Mouse" and its id from the default.
  giveCatalogue({ mice: mice.map(({ mouse_id }, index) => mouse(mouse_id, names[index])) });
  const user = new UserModel({ sn_user_id: "me", mice: mice as never });
  Session.setUser(user);
  const extra_data = readProfile({ max_num_favorite_crowns: 12 });
  const changed = vi.fn();
  const view = new MessageMiceCrownsView({ model: { user_model: user, extra_data }, changed });
  document.body.append(view.render().element);
  // The page is entered only after its element hangs in the document.
  view.enterPage();
  const rows = () => [...view.element.querySelectorAll<HTMLElement>(".caughtMouse")];
  return {
    view,
    rows,
    changed,
    names: () => rows().map(row => textOf(row.querySelector(".name"))),
    // Gives mouse ids as strings, in the order in which the rows are shown rather than that of the
    // taps.
    marked: (className: string) =>
      rows()
        .filter(row => row.classList.contains(className))
        .map(row => row.dataset.mouse),
    numSlots: () => view.element.querySelectorAll(".favouriteSlots .selected").length,
    type(text: string) {
      const input = view.element.querySelector("input") as HTMLInputElement;
      input.value = text;
      input.dispatchEvent(new Event("input", { bubbles: true }));
    },
  };
}

const caught = (mouse_id: number, num_catches = 1) => ({ mouse_id, num_catches });

/** Answers like the server, with a list of favourites of its own. */
function keepFavourites() {
  // The list lives as long as the returned handler, so a test must keep one handler for all its
  // requests.
  const favourites: string[] = [];
  return ({ fields }: SentRequest) => {
    const type = `mouse${fields.mouse_id}`;
    if (fields.action === "favorite") favourites.push(type);
    else favourites.splice(favourites.indexOf(type), 1);
    // The whole list goes back each time, by mouse type and not by id.
    return { favorite_mice_data: favourites.map(each => ({ type: each })) };
  };
}

test("the most caught come first, and those never caught not at all", () => {
  // 90 catches lead, the two mice with 5 follow with the later one first, and the mouse with 0 is
  // dropped.
  const { names } = open([caught(1, 5), caught(2, 0), caught(3, 90), caught(4, 5)]);
  expect(names()).toEqual(["Mouse 3", "Mouse 4", "Mouse 1"]);
});

test("a hundred are drawn, and more when the end comes near", () => {
  const { rows } = open(Array.from({ length: 250 }, (_, index) => caught(index + 1)));
  const counts = [rows().length];
  // The loop ends once reachEnd() finds no further end to reach. 250 mice come as 100, 100 and the
  // remaining 50.
  while (reachEnd()) counts.push(rows().length);
  expect(counts).toEqual([100, 200, 250]);
});

test("the search waits for a pause, then shows all that fit", async () => {
  vi.useFakeTimers();
  const { names, type } = open([caught(1), caught(2), caught(3)], ["Big Bad", "Big", "Xabi"]);
  type("bi");
  await vi.advanceTimersByTimeAsync(150);
  type("big ");
  await vi.advanceTimersByTimeAsync(150);
  // 300 ms have passed since the first word but only 150 since the second, so the search hasn't
  // run. The next 50 ms complete the pause of 200.
  expect(names()).toHaveLength(3);
  await vi.advanceTimersByTimeAsync(50);
  // Case is ignored but the space at the end counts: "Big" lacks it, and "Xabi" would have fitted
  // only the earlier "bi".
  expect(names()).toEqual(["Big Bad"]);
  type("");
  await vi.advanceTimersByTimeAsync(200);
  expect(names()).toHaveLength(3);
});

test("two favourites chosen quickly are sent one after the other, and both stay", async () => {
  const keep = keepFavourites();
  answer("action/mousefavorite", async request => {
    // The first answer takes longer.
    if (requests.length === 1) await settled();
    return keep(request);
  });
  const { rows, marked, numSlots, changed } = open([caught(1), caught(2)]);
  for (const row of rows()) row.click();
  // This row is still loading, so the third tap must send nothing; the count of two requests below
  // confirms it.
  rows()[0]?.click();
  expect(marked("loading")).toEqual(["2", "1"]);
  await vi.waitFor(() => expect(marked("selected")).toEqual(["2", "1"]));
  // Two requests, two filled slots, and one call of changed for each answer.
  expect([requests.length, numSlots(), changed.mock.calls.length]).toEqual([2, 2, 2]);
  // Tapping a selected row takes the favourite away again.
  rows()[0]?.click();
  await vi.waitFor(() => expect(marked("selected")).toEqual(["1"]));
});

test("an answer without a list leaves the favourites as they are", async () => {
  answer("action/mousefavorite", keepFavourites());
  const { rows, marked } = open([caught(1), caught(2)]);
  rows()[0]?.click();
  await vi.waitFor(() => expect(marked("selected")).toEqual(["2"]));
  // Replaces the handler above, so the second tap is answered without favorite_mice_data. The row
  // stops loading, yet mouse 1 isn't selected and mouse 2 stays.
  answer("action/mousefavorite", {});
  rows()[1]?.click();
  await vi.waitFor(() => expect([requests.length, marked("loading")]).toEqual([2, []]));
  expect(marked("selected")).toEqual(["2"]);
});

test("a refusal is told, and the row can be tapped again", async () => {
  answer("action/mousefavorite", { error: { code: 400, message: "Too many." } }, { status: 400 });
  const { rows, marked } = open([caught(1)]);
  rows()[0]?.click();
  await vi.waitFor(() => expect(boxes.at(-1)?.message).toBe("Too many."));
  // The loading mark has to go after a refusal, since a loading row ignores taps and the second
  // try below would send nothing.
  expect([marked("loading"), marked("selected")]).toEqual([[], []]);
  rows()[0]?.click();
  await vi.waitFor(() => expect(requests).toHaveLength(2));
});
