/*
 * Follows a team through a change of owner, a new founding and an invitation, and then a
 * tournament from joining to its prize. The second test moves the game's date forward by opening
 * it anew, so what is claimed at the end rests on the cup joined and the hunt made before.
 */
import { expect } from "vitest";
import { joinCup } from "./joinCup";
import { test } from "./phone";

test("a team is handed over, a new one founded, and a friend invited", async ({ phone }) => {
  const { page } = phone;
  await phone.open("#/team");
  await phone.tap("[data-tabname=members]");
  await phone.tap("Sabine O'Dell");
  await phone.tap("Transfer Ownership");
  await phone.tap("[data-tabname=team]");
  await phone.tap("Leave Team");
  await phone.tap("Confirm");
  await phone.tap("Create Team");

  await phone.type("[name=name]", "The <b>Brie</b>fcase");
  await phone.tap("[data-tabname=sigil]");
  await phone.tap("fox head");
  await phone.tap("Next colour");
  await phone.tap("Save");
  // The tags have to show as typed; read as markup they would vanish from the text.
  await phone.see("The <b>Brie</b>fcase");
  await phone.see("1/8");
  const emblem = await page.locator(".teamSigil img").last().getAttribute("src");
  expect(emblem).toContain("sigil/fox_head/_1.png");

  await phone.tap("[data-tabname=members]");
  await phone.tap("Invite Friends");
  await phone.type(".searchTermInput", "kofi");
  await phone.tap("Kofi Mensah");
  await phone.tap(".inviteButton");
  await phone.see("Successfully invited Kofi Mensah");
  await phone.tap("OK");
  await page.goBack();
  // This member is in the list again.
  await phone.see("Kofi Mensah");
});

test("a tournament is joined, hunted for, and its prize claimed", async ({ phone }) => {
  const { page } = phone;
  // Gives a moment counted from now: `at(5)` lies 300,000 milliseconds ahead.
  const at = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  await joinCup(phone);

  await phone.open(`?dev=1&hunt=catchsuccess&date=${at(5)}#/camp`);
  await phone.tap(".forceHuntButton");
  await phone.tap(".campTournamentView .panel:first-child");
  const leader = await page.locator(".leaders .name").first().innerText();
  expect(leader).toBe("The Night Shift");

  await phone.open(`?date=${at(90)}#/team`);
  await phone.tap("[data-tabname=activity]");
  await phone.see("Place: 1");
  const claim = phone.find("Claim");
  // `count` does not wait, so the place has to be seen before the claims are counted.
  expect(await claim.count()).toBe(2);
  await claim.first().tap();
  // The claim taken disappears only after a while, hence the poll from 2 down to 1.
  await expect.poll(() => claim.count()).toBe(1);
});
