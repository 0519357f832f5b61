/*
 * Draws the rift_whisker_woods page through visit with chosen rage levels, bait and charm, and
 * reads the resulting HTML. Most checks look at a page as it was opened. The last test keeps one
 * page open, feeds new stats through Session and opens and closes the hunt's story through
 * Dispatcher, because the order of these two decides when a column pulses.
 */
import { expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { boxes, settled, textOf } from "../../screen";
import { sn_user_id, visit } from "./visit";

const rage = (clearing: number, tree: number, lagoon: number) => ({
  rage_levels: { clearing, tree, lagoon },
});

/**
 * Reduces each column to one word per child, in document order. Only the first matching class name
 * counts, and a child without any drops out.
 */
const sections = (page: HTMLElement): string[] =>
  [...page.querySelectorAll(".column")].map(column =>
    [...column.children]
      .flatMap(({ className }) => /completed|locked|tipButton|section|ribbon/.exec(className) ?? [])
      .join(" "),
  );

test("a column shows more mice with more rage", async () => {
  const { page } = await visit("rift_whisker_woods", { stats: rage(24, 25, 50) });
  // The steps lie at 25 and 50: with 24 two parts are locked, with 25 one, with 50 none.
  expect(sections(page)).toEqual([
    "locked locked section ribbon",
    "locked section completed ribbon",
    "section completed completed ribbon",
  ]);
  const bars = [...page.querySelectorAll<HTMLElement>(".rage")].map(bar =>
    bar.style.getPropertyValue("--part"),
  );
  // A bar shows the way through the current step: 24 of 25 is 96%, 25 begins the next step at 0%,
  // and 50 is full.
  expect(bars).toEqual(["96%", "0%", "100%"]);
  expect(page.querySelector<HTMLAnchorElement>(".boss")?.hash).toBe("#/mice/rift/rift_hydra");
});

test("a calming charm keeps the boss away, and a tap on the empty place says why", async () => {
  const { page } = await visit("rift_whisker_woods", {
    stats: rage(50, 10, 10),
    charm: "calming_trinket",
  });
  expect(page.querySelector(".boss")).toBeNull();
  page.querySelector<HTMLElement>("button.section")?.click();
  expect(textOf(document.querySelector(".rare"))).toContain("Goldleaf");
  expect(boxes).toHaveLength(1);
});

test("the widow comes to her cheese when all three are angry, and then no other mouse does", async () => {
  const bait = "lactrodectus_lancashire_cheese";
  // One point short in the clearing is enough to keep the widow away.
  const early = await visit("rift_whisker_woods", { stats: rage(24, 25, 50), bait });
  expect(textOf(early.page.querySelector(".advice"))).toContain("won't have any affect here");
  expect(early.page.querySelector(".rare.widow")).toBeNull();
  const { page } = await visit("rift_whisker_woods", { stats: rage(25, 25, 50), bait });
  expect(textOf(page.querySelector(".advice"))).toContain("Rift type trap");
  expect(textOf(page.querySelector(".rare.widow"))).toContain("Black Widow");
  expect(page.querySelectorAll(".mice a, .boss")).toHaveLength(0);
});

test("the columns whose rage rose pulse when the player has read how the hunt went", async () => {
  const { page } = await visit("rift_whisker_woods", { stats: rage(10, 10, 10) });
  const pulsing = () =>
    [...page.querySelectorAll(".pulseOnce")].map(column => column.getAttribute("aria-label"));
  const hunt = async (levels: object) => {
    Session.updateUser({ sn_user_id, location_stats: levels as Record<string, unknown> });
    await settled();
  };
  const readOn = () => Dispatcher.trigger("ui.hornResultOverlayClosed");
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  // The rise from 10 to 12 arrives while the story is open, so the pulse has to wait for its end.
  await hunt(rage(10, 12, 10));
  expect(pulsing()).toEqual([]);
  readOn();
  expect(pulsing()).toEqual(["Tree"]);
  // The player had closed the story before the answer came.
  await hunt(rage(12, 0, 14));
  // The tree fell from 12 to 0, and a fall doesn't pulse.
  expect(pulsing()).toEqual(["Clearing", "Lagoon"]);
  // Stats without rage levels have to clear the old pulses, not break the page.
  await hunt({});
  expect(pulsing()).toEqual([]);
});
