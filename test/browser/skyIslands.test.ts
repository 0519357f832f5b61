/*
 * Plays the floating islands on a practice game: a whole trip with a return, the lock game of the
 * palace, and the building of an airship. The tests tap as a player would and read the outcome
 * from labels, counts and pictures. In the first, the setup saved on the island is what the second
 * launch finds, so its steps can't change places.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** Makes one hunt after the other, until the island shows an element. */
async function huntUntil(phone: Phone, wanted: string): Promise<void> {
  // The hunt comes before the look, so at least one hunt is made even if the element is there
  // already.
  for (let hunts = 0; hunts < 12; hunts += 1) {
    const left = await phone.read(".huntsLeft b");
    await phone.page.keyboard.press("h");
    // The count of hunts left must have changed before the look, or the look would still judge the
    // island as it was before the hunt.
    await expect.poll(() => phone.read(".huntsLeft b")).not.toBe(left);
    if (await phone.find(wanted).isVisible()) return;
  }
  throw new Error(`After 12 hunts there is no ${wanted}`);
}

test("from the launch pad to an island and home, and again with the trap that was saved for the island", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=floating_islands&title=fabled&hunt=catchsuccess&dev=1#/tasks");
  // The short way to the launch, used for the second trip. The first goes step by step, since it
  // also cycles the board.
  const chooseIsland = async () => {
    await phone.tap("[aria-label='Start adventure sky map']");
    await phone.tap("[aria-label='Physical column']");
    await phone.tap(".readyButton");
  };
  await phone.tap("[aria-label='Start adventure sky map']");
  await phone.tap(".cycleButton");
  // One cycle leaves 13, and this label tells that it was counted.
  await phone.see("[aria-label='13 Sky Scrambler']");
  // No line can be chosen while the old board disappears.
  await phone.see(".cells:not(.spinOut)");
  await phone.tap("[aria-label='Physical column']");
  await phone.tap(".readyButton");
  await phone.see("No Setup Found");
  await phone.tap(".launchButton");

  await phone.see("25 Hunts Remaining");
  // An old link to the map is of no use among the islands.
  await phone.page.evaluate(() => location.assign("#/tasks/floatingislands/adventureboard"));
  // Polls, because the game needs a moment to lead the address back to the tasks.
  await expect.poll(() => phone.page.url()).toMatch(/tasks$/);
  await phone.tap("Trap library");
  const lines = phone.find(".trapLibrary > *");
  // Measures the space above each line but the first.
  const gaps = await lines.evaluateAll(lines =>
    lines.slice(1).map((line, index) => {
      // `slice(1)` moves the index by one, so `lines[index]` is the line above: the second line
      // has index 0 and is measured against the first. If that ends at 100 and this one starts at
      // 112, the gap is 12.
      const above = lines[index]?.getBoundingClientRect().bottom ?? 0;
      return line.getBoundingClientRect().top - above;
    }),
  );
  // The smallest gap decides, so a single pair of lines that is too close fails the test.
  expect(Math.min(...gaps)).toBeGreaterThan(8);
  await phone.tap("Save Current Setup");
  await phone.see("✓ Armed");
  await phone.tap("[aria-label='Close message box']");
  await phone.tap(".retreatButton");
  // The first try to leave is refused, which shows that the Warden is what opens the way home.
  await phone.see("You cannot leave this island until the Warden has been encountered.");
  await phone.tap("OK");
  // The Warden has to appear first; the reward is looked for only in the hunts after that.
  await huntUntil(phone, ".warden.visible");
  await huntUntil(phone, ".oneTimeReward");
  await phone.tap(".retreatButton");
  await phone.see("You have defeated the Warden!");
  await phone.tap(".messageBox .button");

  await phone.see("2/4");
  await phone.tap("Flight Log");
  await phone.see("Warden caught!");
  await phone.tap("Continue");
  // Arms a cheese at home that the saved setup lacks. The launch must take it off again, as the
  // last check of this test shows.
  await phone.find(".armButton").first().tap();
  await phone.see("Disarm");
  await chooseIsland();
  await phone.see("[aria-label='Use saved setup'][aria-checked='true']");
  await phone.tap(".launchButton");
  await phone.see("25 Hunts Remaining");
  // The cheese that was armed at home has made room for the saved one.
  expect(await phone.find(".armButton.armed").count()).toBe(0);
});

test("the palace: right wheels are locked, the others spin on, and five locks open the way", async ({
  phone,
}) => {
  await phone.hurry();
  const boosters = 'stats={"airship":{"has_sky_vault_upgrade":true}}';
  await phone.open(`?location=floating_islands&${boosters}#/tasks`);
  await phone.tap("[aria-label='Start adventure sky palace']");
  // `left` is the number of scramblers after the spin, so the calls count down: 13, then 12.
  const spin = async (left: number) => {
    await phone.tap("[aria-label='Cycle']");
    await phone.see(`[aria-label='${left} Sky Scrambler']`);
    // A wheel can't be judged or locked while it still turns.
    await phone.seeNoMore(".shuffleAnimation");
  };
  const lock = async (...wheels: number[]) => {
    // One tap after the other, since each wheel has its own lock. The numbers run from 0 to 4.
    for (const wheel of wheels) await phone.tap(`[data-wheel='${wheel}'].above`);
  };
  // Reads the labels of what the locked wheels show, so that two readings can be compared.
  const locked = () =>
    phone.find(".locked .real.active").evaluateAll(items => items.map(item => item.ariaLabel));
  await spin(13);
  await lock(0, 3);
  // Polls until both locks have taken hold; read too early, `kept` could hold fewer than two
  // labels.
  await expect.poll(locked).toHaveLength(2);
  const kept = await locked();
  await spin(12);
  // The spin may change the other wheels, but these two must show the same as before.
  expect(await locked()).toEqual(kept);
  // Two locks of five are not enough for the button.
  await phone.see("[aria-label='Ready button disabled']");
  // Together with 0 and 3 these make all five wheels.
  await lock(1, 2, 4);
  await phone.tap("[aria-label='Ready button active']");
  await phone.tap(".launchButton");
  await phone.see(".island.skyPalace");
});

test("an airship put together part by part shows here, in the hangar and to friends", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=floating_islands#/tasks/floatingislands/workshop/customize");
  for (const part of ["balloon", "hull", "sail"]) {
    await phone.tap(`[data-part=${part}]`);
    await phone.tap("Frosty Flyer");
  }
  await phone.tap("Apply");
  // The disabled button tells that the choice is applied, before the page is left.
  await phone.see(".dirigibleApplyButton.disabled");
  // The last address opens the game as another player, who sees the ship on the profile of
  // `wx_practice`.
  for (const address of [
    "#/tasks",
    "#/profile/airship/me",
    "?player=juniper#/profile/wx_practice",
  ]) {
    await phone.open(address);
    const ship = phone.find(".floatingIslands-dirigibleContainer").first();
    // Polls, as the pictures come after the page. Only file names are compared, one for each of
    // the three parts, so the folder doesn't matter.
    await expect
      .poll(() =>
        ship
          .locator("img")
          .evaluateAll(parts => parts.map(part => part.getAttribute("src")?.split("/").pop())),
      )
      .toEqual(["winter.svg", "winter.svg", "winter.svg"]);
  }
});
