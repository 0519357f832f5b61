import { expect, test, vi } from "vitest";
import { readSchedule } from "#models/TournamentRecord";
import { UserModel } from "#models/UserModel";
import { TournamentView } from "#views/TournamentView";
import { textOf } from "../screen";

const NOW = 1_700_000_000;
const HOUR = 3600;
const cup = { tournament_id: 1, tournament_type: "basic", name: "Cup", start_time: NOW - HOUR };

test.each([0, -86_400, 86_400])(
  "a tournament ends when the server says, with the clock %i seconds ahead",
  ahead => {
    vi.useFakeTimers({ now: (NOW + ahead) * 1000 });
    const active = [
      { ...cup, status: "active", end_time: NOW + 5 * HOUR, seconds_remaining: 5 * HOUR },
    ];
    const { tournaments: schedule } = readSchedule({ tournaments: { active } });
    const { element } = new TournamentView({ model: new UserModel(), schedule }).render();
    expect(textOf(element)).toContain("Ends in: 5h");
  },
);
