/*
 * Covers the team page, the card of a member and the list of activities, mainly for what differs
 * between owner, member and visitor. All start from one TEAM with two members and room for a
 * third; a test overrides single fields to make the team open, full or empty. The activity list is
 * tested apart, with its end reached by a helper.
 */
import { expect, test } from "vitest";
import { readTeam, readTeamActivities, type TeamRecord } from "#models/TeamRecord";
import { UserModel } from "#models/UserModel";
import { TeamActivityView } from "#views/TeamActivityView";
import { TeamMemberPopupView } from "#views/TeamMemberPopupView";
import { TeamView } from "#views/TeamView";
import { reachEnd } from "../endOfList";
import { settled, textOf } from "../screen";
import { answer, requests } from "../server";
import { givePracticeCatalogue } from "./area_progress/playerAt";

const member = (snuid: string) => ({
  snuid,
  name: snuid,
  environment: "Windmill",
  tournament: "",
  is_online: true,
  title: { thumbnail: "", name: "Hero" },
});

const { team: TEAM } = readTeam({
  team: {
    teamId: 7,
    name: "Brie <3 Me",
    member_limit: 3,
    members: { wx_al: member("wx_al"), 12: member("12") },
    owner_snuid: "wx_al",
    trophies: { tournament_trophy_gold_collectible: null },
  },
}) as { team: TeamRecord };

const activity = (tournament_id: number) => ({
  tournament_id,
  name: `Cup ${tournament_id}`,
  status: "complete",
  seconds_remaining: 0,
  rank: 0,
  duration: 1,
  num_starting_teams: 4,
  tournament_type: "basic",
});

function open(sn_user_id: string, more: Partial<TeamRecord> = {}) {
  givePracticeCatalogue();
  // Clears the state of the history entry, so that nothing left there by an earlier page carries
  // over into this one.
  history.replaceState(null, "");
  const model = new UserModel({ sn_user_id });
  return new TeamView({ model, team: { ...TEAM, ...more } }).render().element;
}

const BUTTONS = ["edit", "join", "leave", "corkboard", "invite"];
/**
 * Filters the fixed list, so the names come out in that order wherever the buttons stand on the
 * page.
 */
const find = (page: HTMLElement) =>
  BUTTONS.filter(name => page.querySelector(`.${name}Button`)).join(" ");

// The last two columns are the buttons on the first tab and on the members tab. Two members under
// a limit of 3 leave room, so the owner can invite; with a limit of 2 the team is full and the
// button is gone. An empty corkboard still counts as one, a missing one doesn't.
test.each<[string, string, Partial<TeamRecord>, string, string]>([
  ["the owner", "wx_al", { opened: true, corkboard: [] }, "edit corkboard", "invite"],
  ["the owner of a full team", "wx_al", { member_limit: 2 }, "edit", ""],
  ["a member whose id is a number", "12", { opened: true }, "leave", ""],
  ["a visitor", "wx_bo", {}, "", ""],
  ["a visitor of an open team", "wx_bo", { opened: true }, "join", ""],
  ["a visitor of a team without members", "wx_bo", { members: {} }, "", ""],
])("%s finds the buttons for it", (_, me, more, onTeam, onMembers) => {
  const page = open(me, more);
  const first = find(page);
  page.querySelector<HTMLElement>("[data-tabname=members]")?.click();
  expect([first, find(page)]).toEqual([onTeam, onMembers]);
});

test("a trophy that the team doesn't have counts as none, and its name is short", () => {
  // The team's record has null for this trophy, which must read as 0.
  const [gold] = open("wx_bo").querySelectorAll("figcaption");
  expect(textOf(gold)).toBe("Golden Trophy(0)");
});

// The kick button needs two things: the viewer owns the team, and the card isn't the owner's own.
test.each([
  ["wx_al", "12", true],
  ["wx_al", "wx_al", false],
  ["12", "wx_al", false],
])("for %s the card of %s has buttons: %s", (me, other, expected) => {
  const popup = new TeamMemberPopupView({
    model: member(other),
    isViewingUserOwner: me === TEAM.owner_snuid,
    teamOwnerSnuid: TEAM.owner_snuid,
  });
  expect(popup.render().element.querySelector(".kickButton") !== null).toBe(expected);
});

// One's own team starts with ten activities and gets three more, 13 in all, through one request
// with offset "1". For another team nothing is requested and the ten remain.
test.each([
  [true, 13, ["1"]],
  [false, 10, []],
])("earlier activities come for one's own team: %s", async (isOwn, length, pages) => {
  answer("get/teamactivity", [11, 12, 13].map(activity));
  const activities = readTeamActivities(
    Array.from({ length: 10 }, (_, index) => activity(index + 1)),
  );
  const view = new TeamActivityView({ activities, isOwn });
  document.body.append(view.render().element);
  // The page is entered before the end is reached, so that the view is active when the signal to
  // load more comes.
  view.enterPage();
  reachEnd();
  await settled();
  expect(view.element.querySelectorAll(".activity")).toHaveLength(length);
  expect(requests.map(({ fields }) => fields.offset)).toEqual(pages);
  // The activities have rank 0, which is shown as no rank at all.
  expect(textOf(view.element)).toContain("Place: Unranked");
});
