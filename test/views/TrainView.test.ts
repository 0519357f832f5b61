/*
 * Plays a player in front of a train, which is a tournament record read by readTournament and
 * drawn by TrainView. The tests cover boarding that is refused, leaving, and inviting a team
 * member. The invitation runs from the page through the "ui.pickFriend" event to a friends list,
 * which comes back as "ui.gameContent", and from a tapped row through a box to the server.
 */
import { expect, test } from "vitest";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { Dispatcher } from "#core/Dispatcher";
import { readTournament, type TournamentRecord } from "#models/TournamentRecord";
import { UserModel } from "#models/UserModel";
import type { CurrentTournament } from "#models/UserRecord";
import { TrainView } from "#views/TrainView";
import { boxes, settled, textOf } from "../screen";
import { answer, requests } from "../server";

// The view only announces that a friend is to be picked; without this listener no list would open
// in the invitation test.
Dispatcher.on("ui.pickFriend", showSearchableFriendsList);

const { tournaments: TRAIN } = readTournament({
  tournaments: {
    tournament_id: 7,
    name: "The Slow Coach",
    status: "pending",
    can_join: false,
    reason: { 0: "All seats are taken." },
    members: { wx_me: { name: "Me" } },
  },
}) as { tournaments: TournamentRecord };

const open = (user: ConstructorParameters<typeof UserModel>[0]) => {
  const model = new UserModel(user);
  const { element } = new TrainView({ model, data: TRAIN }).render();
  document.body.append(element);
  return element;
};

test("a player who can't board reads why, and their tap sends nothing", () => {
  // The record gives an empty array here in place of an object keyed by tournament id; the cast
  // lets the test pass it in.
  const page = open({ tournament_id: [] as never });
  page.querySelector<HTMLElement>(".boardButton")?.click();
  expect(textOf(page)).toContain("All seats are taken.");
  expect(requests).toEqual([]);
});

test("a player who has boarded can leave, also if the answer was lost", async () => {
  const model = new UserModel({ tournament_id: {} });
  const { element } = new TrainView({ model, data: TRAIN }).render();
  // The membership arrives through the user model alone, with no answer to a boarding request, and
  // the page has to redraw itself from that.
  model.set({ tournament_id: { 7: true } });
  await settled();
  expect(element.querySelector(".leaveButton")).not.toBeNull();
});

test("the team is invited to this train, not to the tournament that is the player's next", async () => {
  answer("get/team/me", {
    team: { members: { wx_me: { snuid: "wx_me" }, wx_bo: { snuid: "wx_bo", name: "Bo" } } },
  });
  answer("action/tournament", {});
  // The listener has to be in place before the button is tapped, since it catches a single event.
  // It taps the first row and hands back the texts of all rows, which show that the player's own
  // entry, wx_me, is left out.
  const picked = new Promise<string[]>(resolve => {
    Dispatcher.once("ui.gameContent", list => {
      const rows = [...list.render().element.querySelectorAll<HTMLElement>(".inventorySearchRow")];
      rows[0]?.click();
      resolve(rows.map(row => textOf(row) ?? ""));
    });
  });
  const page = open({
    tournament_id: { 7: true, 8: true },
    current_tournament: { tournament_id: 8 } as CurrentTournament,
  });
  page.querySelector<HTMLElement>(".inviteTeam")?.click();
  expect(await picked).toEqual(["Bo"]);
  // Tapping the row has only raised a question; the request goes out when its button is pressed.
  boxes[0]?.buttonCallback?.(() => {});
  expect(requests.at(-1)?.fields).toMatchObject({
    action: "send_team_invite",
    tournament_id: "7",
    tournament_name: "The Slow Coach",
    snuid: "wx_bo",
    is_train: "true",
  });
});
