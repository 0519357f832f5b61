/*
 * Plays adventures through the same requests that a player sends and reads back what is left to
 * do. The first test follows one adventure in order: open goals, a refused claim, hunts, the paid
 * claim, and a second claim that fails. Each step relies on the state the step before it left with
 * the practice player. The second test only looks up a goal.
 */
import { expect, test } from "vitest";
import { ask, getUser } from "./player";

const goalsLeft = async (type: string): Promise<string[]> => {
  const { goals } = (await ask(`get/adventure/me/${type}`)) as unknown as {
    goals: { goals: { type: string; status: string }[] }[];
  };
  // A goal counts as open while its status is falsy; the groups are flattened, so their borders
  // are lost.
  return goals.flatMap(group => group.goals.filter(goal => !goal.status).map(({ type }) => type));
};

test("hunts tick an adventure's goals off; its reward is paid once, and the next one begins", async () => {
  const type = "catch_captain_croissant_adv";
  const claim = () => ask("action/claimadventurerewards/", { adventure_type: type });
  expect(await goalsLeft(type)).toContain("captain_croissant");
  expect((await claim()).error?.code).toBe(400);
  const hunt = () => ask("action/forceturn/60", {}, "hunt=catchsuccess&seed=3");
  await hunt();
  // One goal is left, since this mouse needs the other cheese bought below.
  expect(await goalsLeft(type)).toEqual(["captain_croissant"]);
  expect((await getUser()).most_relevant_adventure?.goal?.type).toBe("captain_croissant");
  // This mouse comes for one cheese alone, which is traded for flour.
  const pack = "grilled_cheese_pack_convertible";
  await ask(`action/purchase/${pack}/2`);
  await ask(`action/useconvertible/${pack}/2`);
  await ask("action/arm/grilled_cheese");
  await hunt();
  const before = await getUser();
  expect(before.most_relevant_adventure).toMatchObject({ type, status: "completed", goal: null });
  const { user } = await claim();
  // Gold is compared with the state just before the claim, so purchases and hunts don't count.
  expect(user.gold - before.gold).toBe(2500);
  expect(user.most_relevant_adventure).toMatchObject({
    type: "a_taste_of_the_sea_adventure",
    status: "available",
  });
  expect((await claim()).error?.code).toBe(400);
});

test("the birthday has an adventure, to which its factory leads", async () => {
  expect(await goalsLeft("complete_birthday_2023_adv")).toContain("vincent_the_magnificent");
});
