/*
 * Checks a cork board on which players write and delete notes, above all that nothing is sent
 * twice and that a lost answer is cleared up. open() sets the session's user, renders the board
 * for treasure map 7 and returns readers for its notes, its field and its busy text. Every answer
 * to a note brings the whole board, which the view compares with what it shows. When no answer
 * comes, it fetches the user and the map to learn whether the note arrived.
 */
import { expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { readCorkboard } from "#models/CorkboardMessage";
import { UserModel } from "#models/UserModel";
import { type CorkboardOptions, MessageCorkboardView } from "#views/tasks/MessageCorkboardView";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";

const PATH = "action/corkboard/treasuremap";

/**
 * Notes by wx_1, the session's user, are the ones that can be deleted. The name of the others
 * contains markup to show that it is displayed as plain text.
 */
const note = (message_id: number | string, sn_user_id = "wx_2", body = `Note ${message_id}`) => ({
  message_id: String(message_id),
  sn_user_id,
  name: sn_user_id === "wx_1" ? "Me" : "<b>Al</b> & Co",
  create_date_formatted: "Monday",
  body,
  can_delete: sn_user_id === "wx_1",
});

/**
 * The model lists the newest note first, while the page shows the oldest first. Further options
 * override the defaults, and bans go to the session's user.
 */
function open(model = [note(2), note(1)], more: Partial<CorkboardOptions> = {}, bans = {}) {
  Session.setUser(new UserModel({ sn_user_id: "wx_1", bans }));
  const board = new MessageCorkboardView({
    model: readCorkboard(model),
    type: "treasuremap",
    treasure_map_id: 7,
    ...more,
  });
  const page = board.render().element;
  document.body.append(page);
  board.enterPage();
  return {
    board,
    page,
    field: () => page.querySelector("input"),
    // A deleted note stays in the document with the class gone, so it is left out here.
    notes: () => [...page.querySelectorAll("li:not(.gone) .body")].map(textOf),
    busy: () => textOf(page.querySelector(".busy")),
    tap: (selector: string) => page.querySelector<HTMLElement>(selector)?.click(),
    // Sets the value without an input event, so the view has to read the field at the moment of
    // sending.
    write(text: string) {
      const field = page.querySelector("input");
      if (field) field.value = text;
      page.querySelector<HTMLElement>(".sendButton")?.click();
    },
  };
}

test("a note is sent once, and comes up with what others have written meanwhile", async () => {
  const { board, write, notes, busy, field } = open();
  const told: unknown[] = [];
  board.on("send", ({ corkboard }) => told.push(corkboard.length));
  // One of the old notes is gone: their number says nothing about new ones.
  answer(PATH, { corkboard_messages: [note(4, "wx_1", "Hello"), note(3), note(2)] });
  write("Hello");
  // Tapped while the first note is being sent, so one request is expected.
  write("Hello");
  expect(busy()).toBe("Sending...");
  await settled();
  expect(requests.map(({ fields }) => fields)).toMatchObject([
    { action: "send", body: "Hello", treasure_map_id: "7" },
  ]);
  expect(requests[0]?.fields).not.toHaveProperty("sn_user_id");
  // Note 1 is missing from the answer and goes; notes 3 and 4 are new and come at the end.
  expect(notes()).toEqual(["Note 2", "Note 3", "Hello"]);
  expect([busy(), field()?.value, told]).toEqual([undefined, "", [3]]);
});

test("a refused note stays in its field, an empty one isn't sent", async () => {
  const { write, field, busy } = open();
  write("");
  // The attribute is read where the DOM doesn't offer ariaInvalid as a property.
  expect([requests.length, field()?.ariaInvalid ?? field()?.getAttribute("aria-invalid")]).toEqual([
    0,
    "true",
  ]);
  answer(PATH, { error: { code: 400, message: "Too rude." } }, { status: 400 });
  write("Mice!");
  await settled();
  expect(boxes.map(({ title }) => title)).toEqual(["Cork Board"]);
  // The text is kept for another try, and the mark left by the empty note is gone.
  expect([field()?.value, field()?.hasAttribute("aria-invalid"), busy()]).toEqual([
    "Mice!",
    false,
    undefined,
  ]);
});

test("an own note is taken off once, and falls from where it was", async () => {
  // The ids are letters out of order, so the places can come only from the list. Shown from the
  // oldest, it reads a, c, b.
  const model = [note("b"), note("c", "wx_1"), note("a")];
  const { tap, notes, page, write } = open(model, { sn_user_id: "wx_2" });
  answer(PATH, { corkboard_messages: [note("b"), note("a")] });
  tap(".editButton");
  expect(page.querySelectorAll(".deleteButton")).toHaveLength(1);
  tap(".deleteButton");
  // The second tap on the same note must not send a second request.
  tap(".deleteButton");
  await settled();
  expect(requests.map(({ fields }) => fields)).toMatchObject([
    { action: "delete", message_id: "c", sn_user_id: "wx_2" },
  ]);
  expect(notes()).toEqual(["Note a", "Note b"]);
  // Counting the gone note too, c still stands between a and b, where it was before.
  expect([...page.querySelectorAll("li .body")].map(textOf)).toEqual([
    "Note a",
    "Note c",
    "Note b",
  ]);
  // No own note is left, so there is nothing to edit. The button returns below once the player has
  // written a new one.
  expect(page.querySelector(".editButton")).toBeNull();

  answer(PATH, { corkboard_messages: [note("d", "wx_1"), note("b"), note("a")] });
  write("Note d");
  await settled();
  expect(textOf(page.querySelector(".editButton"))).toBe("Edit");
});

test.each([
  ["hangs there already", true, ["Hello"]],
  ["has not arrived", false, ["Hello", "Hello"]],
])("a note whose answer was lost %s: the board shows it once", async (_, hasArrived, sent) => {
  const { write, notes, field } = open([note(1)]);
  const board = [note(5, "wx_1", "Hello"), note(4), note(1)];
  answer(PATH, () => {
    throw new Error("No connection");
  });
  answer("get/user/me", {});
  // Without its first entry the board lacks the new note. Note 4 is in both versions, so seeing it
  // proves that the board was fetched.
  answer("get/treasuremap/7", { corkboard: hasArrived ? board : board.slice(1) });
  vi.useFakeTimers();
  write("Hello");
  await vi.advanceTimersByTimeAsync(15_000);
  expect(notes()).toContain("Note 4");
  vi.useRealTimers();
  // Only a note that didn't arrive is reported as lost. Its text is still in the field, and the
  // player sends it again.
  if (!hasArrived) {
    expect(boxText()).toContain("lost before it was done");
    answer(PATH, { corkboard_messages: board });
    write(field()?.value ?? "");
    await settled();
  }
  const bodies = requests.flatMap(({ path, fields }) => (path === PATH ? fields.body : []));
  // One request suffices if the note had arrived, two are made if not; either way the board ends
  // up the same and the field empty.
  expect([bodies, notes(), field()?.value]).toEqual([sent, ["Note 1", "Note 4", "Hello"], ""]);
});

test("while it isn't known whether a note hangs there, it isn't sent again", async () => {
  const { write } = open([note(1)]);
  const lose = () => {
    throw new Error("No connection");
  };
  answer(PATH, lose);
  // Asking about the note fails as well, so its fate stays open and the second tap must not send
  // it again.
  answer("get/user/me", lose);
  vi.useFakeTimers();
  write("Hello");
  await vi.advanceTimersByTimeAsync(15_000);
  write("Hello");
  await vi.advanceTimersByTimeAsync(15_000);
  expect(requests.filter(({ path }) => path === PATH)).toHaveLength(1);
  // Once the server answers again and the map shows no such note, the player is told that it was
  // lost.
  answer("get/user/me", {});
  // A map on which nobody has written comes without a board.
  answer("get/treasuremap/7", {});
  await vi.advanceTimersByTimeAsync(30_000);
  expect(boxText()).toContain("lost before it was done");
});

test("names and notes are plain text, and a restricted player can only read", () => {
  // The ban takes away the field, while the notes can still be read.
  const { page, field } = open([note(1, "wx_2", "<i>Hi</i>")], {}, { communication: "Cork Board" });
  expect(textOf(page.querySelector("li"))).toContain("<b>Al</b> & Co Monday <i>Hi</i>");
  expect(field()).toBeNull();
  expect(textOf(page)).toContain("restricted from posting");
});
