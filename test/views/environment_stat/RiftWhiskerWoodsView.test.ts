import { expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { boxes, settled, textOf } from "../../screen";
import { sn_user_id, visit } from "./visit";

const rage = (clearing: number, tree: number, lagoon: number) => ({
  rage_levels: { clearing, tree, lagoon },
});

test("a tribe shows larger mice with more rage, and its boss at last", async () => {
  const { page } = await visit("rift_whisker_woods", { stats: rage(24, 25, 50) });
  const columns = [...page.querySelectorAll(".column")].map(column =>
    [...column.querySelectorAll("a")].map(({ hash }) => hash.replace("#/mice/rift/rift_", "")),
  );
  expect(columns).toEqual([
    ["moosker", "wiggler", "sylvan"],
    ["bear", "tiger", "nomad"],
    ["hydra"],
  ]);
  const bars = [...page.querySelectorAll<HTMLElement>(".rage")].map(
    bar => `${textOf(bar)} ${bar.style.getPropertyValue("--part")}`,
  );
  expect(bars).toEqual(["24/50 0.48", "25/50 0.5", "50/50 1"]);
});

test("a calming charm keeps the boss away, and a tap on the empty place says why", async () => {
  const { page } = await visit("rift_whisker_woods", {
    stats: rage(50, 10, 10),
    charm: "calming_trinket",
  });
  expect(page.querySelector(".boss")).toBeNull();
  page.querySelector<HTMLElement>(".column > .tipButton")?.click();
  expect(textOf(document.querySelector(".rare"))).toContain("Goldleaf");
  expect(boxes).toHaveLength(1);
});

test("the widow comes to her cheese when all three are angry, and then no other mouse does", async () => {
  const bait = "lactrodectus_lancashire_cheese";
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
  await hunt(rage(10, 12, 10));
  expect(pulsing()).toEqual([]);
  readOn();
  expect(pulsing()).toEqual(["Tree"]);
  // The player had closed the story before the answer came.
  await hunt(rage(12, 0, 14));
  expect(pulsing()).toEqual(["Clearing", "Lagoon"]);
  await hunt({});
  expect(pulsing()).toEqual([]);
});
