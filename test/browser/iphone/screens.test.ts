/*
 * Opens screens at the size of a phone or a tablet, brings each into the state in question by
 * taps, and looks for misshapen pieces once it has settled.
 */
import { expect } from "vitest";
import { test } from "../phone";
import { findMisshapen } from "./findMisshapen";

const PHONE = [390, 600] as const;
const TABLET = [820, 1180] as const;

test("an old iPhone and an old iPad keep boxes, boards and pictures in shape", async ({
  iphone,
}) => {
  const faults: string[] = [];
  // Each row holds the size, the address, what must be seen in the end, and then the taps that
  // lead there. The community maps need no tap, so their list of taps is empty.
  for (const [size, address, wanted, ...taps] of [
    [PHONE, "?location=floating_islands#/tasks", ".setup", "Trap library"],
    [PHONE, '?location=rift_valour&stats={"can_claim":true,"floor":3}#/tasks', ".loot", "Claim"],
    [
      PHONE,
      "?event=kings_giveaway_active&date=2022-12-05#/camp",
      ".prizePack",
      ".kingsGiveawayContainer",
    ],
    [
      PHONE,
      "?event=snowball_showdown&date=2022-12-20#/camp",
      ".gameField",
      ".snowballShowdownPlayButton",
    ],
    [
      PHONE,
      "?event=springegghunt:last&date=2022-04-05#/tasks/zurerirori",
      ".helpField",
      ".helpButton",
    ],
    [PHONE, "#/treasuremap/communitymaps", ".cancelButton"],
    [TABLET, "?location=desert_city#/tasks", ".rebuildButton", "Cheese Shoppe"],
  ] as const) {
    await iphone.open(address, size);
    for (const tap of taps) await iphone.tap(tap);
    await iphone.see(wanted);
    await iphone.settle();
    // Faults are gathered with their address, so one run tells of all screens and doesn't stop at
    // the first bad one.
    for (const fault of await findMisshapen(iphone)) faults.push(`${address}: ${fault}`);
  }
  expect(faults).toEqual([]);
});
