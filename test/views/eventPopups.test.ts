/*
 * Renders popups and pages of events for practice players and compares their words, buttons and
 * rows with tables of expected ones. Each test builds its own player or model, and the shared
 * setup gives the catalogue before any of them. The cases sit at the edges where the wording
 * changes: time that has run out, a title too low, a thief not yet caught.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { readJetStream } from "#models/events/jetStream";
import { ZavirInfoPopupView } from "#views/environment_stat/zavir/ZavirInfoPopupView";
import { MessageJetStreamHelpPopupView } from "#views/MessageJetStreamHelpPopupView";
import { BirthdayNewspaperView } from "#views/past_events/BirthdayNewspaperView";
import { MontereyView } from "#views/past_events/MontereyView";
import { boxText, textOf } from "../screen";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

beforeEach(givePracticeCatalogue);

// From noon on the 12th to 17:10 on the 14th are 53 hours and 10 minutes: 2d 5h, as the minutes
// drop out once there are days. A past date and an empty one both give zero, not a negative time.
test.each([
  ["2022-09-14T17:10:00Z", "2d 5h"],
  ["2022-09-12T15:20:00Z", "3h 20m"],
  ["2022-09-11T12:00:00Z", "0h 0m"],
  ["", "0h 0m"],
])("a jet stream until %j ends in %s", (js_formatted_date, timeLeft) => {
  vi.useFakeTimers({ now: new Date("2022-09-12T12:00:00Z") });
  const popup = new MessageJetStreamHelpPopupView({
    model: readJetStream({ js_formatted_date }),
  }).render();
  expect(textOf(popup.element.querySelector(".boards b"))).toBe(timeLeft);
});

test.each([
  ["windmill", "complete", "You have 1 Voucher and 12 bits remaining.", "Travel to Shop"],
  ["ronzas_traveling_shoppe", "collect", "until April 25.", "Visit Shop"],
])("in the %s, with the chrome to %s, Zavir says what to do", (place, state, words, button) => {
  const event = { state, shutdown_date: "April 25", event_end_date: "May 2" };
  const model = playerAt(place, {
    items: { chrome_bucket_zavir_2019_stat_item: 1, chrome_bit_stat_item: 12 },
    user: { event_data: { zavir_chrome_bit: event } },
  });
  const { element } = new ZavirInfoPopupView({ model }).render();
  expect(textOf(element)).toContain(words);
  expect(textOf(element.querySelector(".aquaButton"))).toBe(button);
});

test("a player with too low a title for a place reads so, and can't go there", () => {
  const user = playerAt("windmill", { user: { title_id: 11, gender: "female" } });
  // Three places go in and two rows come out: "nowhere" gets none. Title 11 is enough for the
  // first and too low for the dojo, and the gender picks "Lady" out of "lord_lady".
  const requirements = { harbour: "lord_lady", nowhere: "novice", dojo: "baron_baroness" };
  const monterey_locations = Object.entries(requirements).map(
    ([environment_type, title_requirement]) => ({ environment_type, title_requirement }),
  );
  const { element } = new MontereyView({ user, model: { monterey_locations } }).render();
  const rows = [...element.querySelectorAll(".pictureRow")];
  expect(rows.map(row => [textOf(row), row.querySelector("a") !== null])).toEqual([
    ["Harbour Requires Lady", true],
    ["Dojo Requires Baroness", false],
  ]);
});

/**
 * The locked year 2010 must not show up among the papers.
 */
const years = {
  2008: { is_unlocked: true, needs_repair: true },
  2009: { is_unlocked: true, needs_repair: false },
  2010: { is_unlocked: false },
};

// With 2017 as the furthest year, "available" leaves that paper in need of repair; "caught" mends
// it and puts 2018 in front.
test.each<[string, object, papers: string[]]>([
  ["the newest first", { years }, ["2009 fixed", "2008 needsRepair"]],
  [
    "the last one wrong until the thief is caught",
    { years: { 2017: { is_unlocked: true } }, furthest_year: 2017, boss_status: "available" },
    ["2017 needsRepair"],
  ],
  [
    "and a true one after that",
    { years: { 2017: { is_unlocked: true } }, furthest_year: 2017, boss_status: "caught" },
    ["2018", "2017 fixed"],
  ],
])("newspapers: %s", (_, stats, papers) => {
  const model = playerAt("special_event_location", { stats });
  const { element } = new BirthdayNewspaperView({ model }).render();
  const shown = [...element.querySelectorAll<HTMLElement>(".newspaper")];
  // "newspaper year2009 fixed" becomes "2009 fixed", and a paper without a further class leaves
  // the bare year.
  expect(shown.map(paper => paper.className.replace("newspaper year", "").trim())).toEqual(papers);
  shown[0]?.click();
  // A box must open in each case: without one the left side is undefined, which equals neither
  // true nor false.
  expect(boxText()?.includes("fading")).toBe(papers[0]?.endsWith("fixed"));
});
