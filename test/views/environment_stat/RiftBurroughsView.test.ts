/*
 * Sets the mist level, the misting switch, the bait and the canisters, and reads the machine's
 * lamps and its button. The level drives the gauge and the danger lamp, while the regulator also
 * depends on the switch. The last test changes the inventory under an open page, which has to
 * react without a new visit.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import type { RiftBurroughsLocationStats } from "#models/locationStats/rift_burroughs";
import { findItem } from "../../../practice/catalogue";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

/**
 * The base is found by type in the practice catalogue, so its id stays in step with it.
 */
const base = { trap: { base_id: findItem("mist_meter_regulator_base")?.item_id } };

// The regulator is lit only while misting: yellow at 3, green at 6 and 18. From 19 on it goes off
// and the danger lamp turns red instead. Level 6 with misting off shows that the level alone
// doesn't light it.
test.each<[level: number, isOn: boolean, regulator: string, danger: string, lit: number]>([
  [0, false, "off", "off", 0],
  [3, true, "yellow", "off", 3],
  [6, true, "green", "off", 6],
  [6, false, "off", "off", 6],
  [18, true, "green", "off", 18],
  [19, true, "off", "red", 19],
  [20, true, "off", "red", 20],
])(
  "at level %i, misting: %s, the regulator is %s and danger %s",
  async (mist_level, mist_on, regulator, danger, lit) => {
    const stats: RiftBurroughsLocationStats = { mist_level, mist_on };
    const { page } = await visit("rift_burroughs", { stats, user: base });
    const lights = [...page.querySelectorAll(".lamp")].map(lamp => lamp.getAttribute("aria-label"));
    expect(lights).toContain(`REGULATING: ${regulator}`);
    expect(lights).toContain(`DANGER: ${danger}`);
    expect(page.querySelectorAll(".mistGauge .lit")).toHaveLength(lit);
  },
);

// Being a rift cheese isn't enough: it must be in stock, and the terre ricotta also needs some
// mist, red at level 0 and green at 1. Plain brie stays red at any tested level.
test.each([
  ["terre_ricotta_cheese", 1, 0, "red"],
  ["terre_ricotta_cheese", 1, 1, "green"],
  ["brie_string_cheese", 1, 0, "green"],
  ["brie_string_cheese", 0, 7, "red"],
  ["brie_cheese", 1, 7, "red"],
])("%s, %i of it, at level %i: the lamp is %s", async (bait, count, mist_level, light) => {
  const { page } = await visit("rift_burroughs", {
    stats: { mist_level },
    bait,
    items: { [bait]: count },
  });
  const lamp = [...page.querySelectorAll(".lamp")].find(
    ({ textContent }) => textContent === "BAIT",
  );
  expect(lamp?.classList.contains(light)).toBe(true);
  // The row shows only machines that work.
  expect(page.querySelectorAll(".covered")).toHaveLength(light === "green" ? 1 : 0);
});

test("the first canister brings the machine to life; it runs on when the last one is gone", async () => {
  answer("action/quest/rift_burroughs", {});
  await visit("rift_burroughs", { stats: { mist_level: 0, mist_on: false } });
  tap("Start Misting");
  // With no canister the tap ends in a box, and no request may go out.
  expect([boxes.at(-1)?.title, requests.length]).toEqual(["Oops!", 0]);
  const item_id = findItem("mist_canister_stat_item")?.item_id ?? 0;
  // Updates the player while the page is open; the next tap must see the canister that came with
  // it.
  Session.updateUser({ sn_user_id, inventory: [{ item_id, quantity: 1 }] });
  await settled();
  tap("Start Misting");
  await settled();
  expect(requests.at(-1)?.fields).toEqual({ action: "toggle" });
  document.body.replaceChildren();
  // Misting is on and no canister is listed, yet the button has to offer "Stop Misting".
  const { page } = await visit("rift_burroughs", { stats: { mist_level: 9, mist_on: true } });
  expect(textOf(page.querySelector(".mistControlButton.red"))).toBe("Stop Misting");
});
