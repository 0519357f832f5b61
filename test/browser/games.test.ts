/*
 * Plays three event games to their end, each from an address that sets the event, a date within it
 * and a seed, so that the same board comes each time. Snowballs and eggs are finished by playOut,
 * which ends at the first message box; a box still open from before would stop it at once. The
 * cards need a memory, so that test notes the pictures and finds the pairs itself.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** Uncovers one cell after another until the game shows a message. It is quicker than any finger. */
const playOut = ({ page }: Phone): Promise<void> =>
  page.evaluate(async () => {
    while (!document.querySelector(".messageBox")) {
      // While a cell is busy nothing is clicked, so one move is over before the next begins. With
      // no cell left to click the loop just waits for the message.
      if (!document.querySelector('.cell[aria-busy="true"]'))
        document.querySelector<HTMLElement>(".cell.available")?.click();
      // Gives the page a frame to draw and to handle answers. Without this pause the loop would
      // hold the page up, and the message could never come.
      await new Promise(requestAnimationFrame);
    }
  });

test("snowballs: a board left and taken up again, its prizes, and an upgraded one", async ({
  phone,
}) => {
  const countOpen = () => phone.find(".cell:not(.available)").count();
  await phone.hurry();
  await phone.open("?event=snowball_showdown&date=2022-12-20&seed=3#/camp");
  await phone.tap("Play Dezerevu Rizazede");
  await phone.tap("Normal Game");
  for (const id of [0, 12, 24]) await phone.tap(`.cell[data-id="${id}"]`);
  await expect.poll(countOpen).toBe(3);
  await phone.tap("Back");
  await phone.tap("Play Dezerevu Rizazede");
  await phone.see(".cell");
  // Counted without polling: the three cells must be open as soon as the board is back.
  expect(await countOpen()).toBe(3);
  await playOut(phone);
  await phone.see("You've completed a Dezerevu Rizazede board!");
  expect(await phone.find(".genericItemRewardViewContainer li").allInnerTexts()).toHaveLength(5);
  await phone.see("VEZEV|orez+ (5)");
  await phone.tap("OK");
  await phone.tap("Upgraded Game");
  await phone.see(".upgraded .cell");
  await playOut(phone);
  await phone.see("VEZEV|orez+ (50)");
  await phone.tap("OK");
  await phone.tap("Leave the game");
  await phone.see("Tap to edit trap");
});

test("eggs: a field is flagged, dug over and fertilized", async ({ phone }) => {
  await phone.hurry();
  await phone.open("?event=springegghunt&date=2022-04-05&seed=2#/tasks/zurerirori");
  await phone.tap("Normal Field");
  await phone.tap("Set flags");
  await phone.tap('.cell[data-id="5"]');
  await phone.see(".cell.flagged");
  await phone.tap("Clear all flags");
  await phone.tap(".messageBox .extraButton");
  await phone.seeNoMore(".cell.flagged");
  // A tap on a cell has set a flag above, so the shovel is taken up before playOut clicks the
  // cells.
  await phone.tap(".shovelButton");
  await playOut(phone);
  await phone.see("Yay! You've found all the eggs.");
  await phone.see("10/10");
  await phone.tap("OK");
  await phone.tap(".startGameButtonPlus");
  await phone.see(".upgraded .cell");
  await phone.see("0/10");
});

test("cards: a player who remembers them finds every pair, and begins a better game", async ({
  phone,
}) => {
  const card = (index: number) => phone.find(`.cardButton[data-index="${index}"]`);
  // The tap waits until the card is untouched, so a card that is still turning back isn't tapped
  // too early.
  const turn = (index: number) => card(index).and(phone.find(".untouched")).tap();
  await phone.hurry();
  await phone.open("?event=spooky_shuffle&date=2022-10-20&seed=5#/camp");
  await phone.tap(".spookyShufflePlayButton");
  await phone.tap("New Basic Game");
  const faces: string[] = [];
  // The first round turns the 18 cards in neighbouring pairs, 0 and 1, then 2 and 3, and notes
  // each picture under the card's index.
  for (let index = 0; index < 18; index += 2) {
    for (const each of [index, index + 1]) {
      await turn(each);
      // The picture stays on a card that turns back.
      faces.push((await card(each).locator("img").getAttribute("src")) ?? "");
    }
    // Two different cards lie open for a while. The next pair has to wait until they are turned
    // back.
    if (faces[index] !== faces[index + 1]) await phone.seeNoMore(".mismatch");
  }
  for (const [index, face] of faces.entries()) {
    const twin = faces.indexOf(face, index + 1);
    // Neighbours such as 2 and 3 were turned together in the first round and are found already.
    // Cards 3 and 4 may be twins too, but were turned in different pairs, so they are still to be
    // found. The second card of a pair has no twin behind it, gets -1 and is skipped.
    const isFound = twin === index + 1 && index % 2 === 0;
    if (twin < 0 || isFound) continue;
    for (const each of [index, twin]) {
      await turn(each);
      await card(each).and(phone.find(".faceUp")).waitFor();
    }
  }
  await phone.see("You found all matches!");
  expect(await phone.find(".bonus .front").allInnerTexts()).toEqual(["5", "5"]);
  await phone.tap("Done");
  await phone.tap("New Upgraded Game");
  await phone.tap("Upgrade");
  await phone.see(".upgraded .untouched");
});
