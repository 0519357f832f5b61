/*
 * Draws tournaments from records that readSchedule has turned into a schedule and reads the text
 * of the page. One test shifts the clock to see which figure the remaining time comes from, the
 * other joins a pending tournament and looks at its row afterwards.
 */
import { expect, test, vi } from "vitest";
import { readSchedule } from "#models/TournamentRecord";
import { UserModel } from "#models/UserModel";
import { TournamentView } from "#views/TournamentView";
import { settled, tap, textOf } from "../screen";
import { answer } from "../server";

const NOW = 1_700_000_000;
const HOUR = 3600;
const cup = { tournament_id: 1, tournament_type: "basic", name: "Cup", start_time: NOW - HOUR };

test.each([0, -86_400, 86_400])(
  "a tournament ends when the server says, with the clock %i seconds ahead",
  ahead => {
    // With the clock a day ahead, end_time lies 19 hours in the past (5h - 24h), so "5h" can only
    // come from seconds_remaining.
    vi.useFakeTimers({ now: (NOW + ahead) * 1000 });
    const active = [
      { ...cup, status: "active", end_time: NOW + 5 * HOUR, seconds_remaining: 5 * HOUR },
    ];
    const { tournaments: schedule } = readSchedule({ tournaments: { active } });
    const { element } = new TournamentView({ model: new UserModel(), schedule }).render();
    expect(textOf(element)).toContain("Ends in: 5h");
  },
);

test.each([
  ["the times are told again", {}, "Teams: 6"],
  ["the server tells no times", { start_time: undefined, end_time: undefined }, "Teams: 5"],
])("whoever joins sees when it begins, and with how many teams: %s", async (_, told, teams) => {
  // The 30 spare seconds keep the time left above a full hour while the test runs; without them it
  // could read as less than "1h".
  const start_time = Date.now() / 1000 + HOUR + 30;
  const pending = { ...cup, status: "pending", start_time, num_teams: 5 };
  const model = new UserModel({ has_hunting_team: true });
  answer("action/tournament", () => {
    model.set({ tournament_id: { 1: true } });
    // When told blanks out the times, the row keeps its old data, so 5 teams stay although the
    // answer says 6.
    return { tournaments: { ...pending, num_teams: 6, ...told } };
  });
  const { tournaments: schedule } = readSchedule({ tournaments: { pending: [pending] } });
  const { element } = new TournamentView({ model, schedule }).render();
  tap("Join", element);
  await settled();
  expect(textOf(element)).toContain(`Begins in: 1hLength: 0h ${teams} Leave`);
});
