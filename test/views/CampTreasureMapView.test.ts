/*
 * Reduces the rendered treasure map panel to its heading, its places and its warning, and compares
 * that summary for different maps. Without a map, or with the panel switched off, the summary has
 * to be that of an empty element.
 */
import { expect, test } from "vitest";
import { Client } from "#core/Client";
import { UserModel } from "#models/UserModel";
import { CampTreasureMapView } from "#views/CampTreasureMapView";

/**
 * The tags in the name must show up as plain text. 12 - 7 leaves 5 remaining, and two hunters of
 * five leave three free places.
 */
const MAP = {
  id: 5,
  name: "<b>Al</b> & Co",
  num_found: 7,
  num_total: 12,
  hunters: ["wx_a", "wx_b"],
  max_hunters: 5,
};

function open(map: object | null) {
  const { element } = new CampTreasureMapView({
    model: new UserModel({ most_relevant_map: map }),
  }).render();
  const count = (selector: string) => element.querySelectorAll(selector).length;
  return {
    text: element.querySelector("h2")?.textContent,
    places: [count(".hunters img"), count(".hunters .free")],
    hasWarning: count(".warning") > 0,
  };
}

const NOTHING = { text: undefined, places: [0, 0], hasWarning: false };

test.each([
  [{}, "<b>Al</b> & Co (5 Remaining)", false],
  [{ show_environment_warning: true }, "<b>Al</b> & Co (5 Remaining)", true],
  [{ num_found: 12 }, "<b>Al</b> & Co (Claim Reward!)", false],
  [
    { num_found: 12, is_complete: true, is_consolation_mode: true },
    "<b>Al</b> & Co (Claim Reward!)",
    false,
  ],
])("a map with %o", (more, text, hasWarning) => {
  expect(open({ ...MAP, ...more })).toEqual({ text, places: [2, 3], hasWarning });
});

test("without a map, or when it is switched off, there is no panel", () => {
  // An empty array has to count as no map too.
  expect([open(null), open([] as never)]).toEqual([NOTHING, NOTHING]);
  // Stored last, because it hides the panel for whatever is opened afterwards.
  Client.localStorage.setItem("UserSettings::isTreasureMapHUDEnabled", false);
  expect(open(MAP)).toEqual(NOTHING);
});
