/*
 * Plays two seasonal events, each put into the state it needs through the address: the place, the
 * date, and figures given as JSON in `stats`. The first test follows a brewing queue and the
 * reagents that speed it up. The second buys snacks and records the page's requests, to tell what
 * is fetched from what is already known.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("a journey: what the witch brews is queued, taken out and finished at once; in the last days a reagent is missing", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=halloween_event_location&horn=0&hunt=catchsuccess#/tasks");
  const tier = ".brewable[data-recipe=cauldron_tier_1_recipe]";
  await phone.tap(tier);
  const queued = phone.find(".brews > :first-child li");
  // There are two hunts, and two more that wait: the tip stays until all are in.
  for (const count of [0, 1, 2]) {
    await phone.tap("[aria-label='Brew in Cauldron I']");
    // The first brew doesn't wait in the queue, so the counts are 0, 1 and 2. A count of 0 also
    // stood there before the tap, so it alone doesn't show that the tap has been dealt with.
    await expect.poll(() => queued.count()).toBe(count);
    await phone.see(".brewButton:not(.disabled)");
  }

  await phone.tap("[aria-label^='Cauldron I:']");
  await phone.tap(".removeButton[data-place='1']");
  await expect.poll(() => phone.find(".removeButton").count()).toBe(1);
  await phone.tap(".backButton");

  // Cauldron II has five hunts left, and there are four reagents.
  await phone.see(".finishButton");
  expect(await phone.find(".finishButton").count()).toBe(1);
  const { cheese, reagents } = {
    cheese: ".tier:first-child .brewable .count",
    reagents: ".reagent b",
  };
  // Read before the finish, because the check below is for a gain of exactly 10.
  const before = Number(await phone.find(cheese).first().innerText());
  await phone.tap(".finishButton");
  await phone.tap("Instant Brew");
  // Finishing takes two of the four reagents. Polling gives the figure time to change.
  await expect.poll(async () => Number(await phone.read(reagents))).toBe(2);
  expect(Number(await phone.find(cheese).first().innerText())).toBe(before + 10);
  await expect.poll(() => queued.count()).toBe(0);

  await phone.open(
    '?location=halloween_event_location&stats={"is_shutdown":true,"is_final_shutdown":true}#/tasks',
  );
  await phone.tap(".finishButton");
  await phone.see("You need 5 Reactive Reagent");
  await phone.tap("Buy Some");
  await phone.see("25 Reactive Reagent");
});

test("a journey: a crate of the birthday's factory is claimed, ten packs of snacks are opened, and the machine is known from then on", async ({
  phone,
}) => {
  await phone.hurry();
  const stats = {
    factory_atts: { current_progress: 100, can_claim: true, level: { quality_assurance_room: 2 } },
  };
  await phone.open(
    `?location=super_brie_factory&date=2023-03-10&stats=${JSON.stringify(stats)}#/tasks`,
  );
  await phone.tap("Claim the crate");
  await phone.see("(+1.5hr)");
  await phone.tap(".messageBox .button");

  await phone.tap("[data-room=mixing_room]");
  await phone.tap(".enterButton");
  await phone.see("[data-room=mixing_room].current");

  const asked: string[] = [];
  // Listens from before the machine is first opened, so that its first request is counted.
  phone.page.on("request", request => asked.push(request.url()));
  const visits = () => asked.filter(url => url.includes("vendingmachine")).length;
  await phone.tap(".rewards .tokens");
  await phone.tap("View Vending Machine");
  await phone.tap("[data-type=crunchy]");
  await phone.tap("Max");
  await phone.tap("Purchase 10");
  await phone.see("Inside 10 snack packs, I found:");
  const counts = await phone.find(".found b").allInnerTexts();
  // Chance may spread the snacks over several kinds, but ten packs hold 30 in all: 12, 11 and 7
  // would pass.
  expect(counts.reduce((sum, count) => sum + Number(count), 0)).toBe(30);
  await phone.tap("Okay");
  await phone.see("0 Vending Tokens");
  expect(visits()).toBe(1);

  await phone.tap(".backButton");
  await phone.tap(".rewards .tokens");
  await phone.tap("View Vending Machine");
  await phone.see("[data-type=crunchy].disabled");
  // Counted only after the machine is on the screen again. It shows the spent tokens, yet the
  // number of requests is still 1, so the second opening asked for nothing.
  expect(visits()).toBe(1);
});
