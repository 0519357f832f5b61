/*
 * Opening the camp may show hints as overlays, depending on where the player is and which title
 * they have. A listener stands in for the player: it notes the start of each hint and, if told so,
 * presses its button. openCamp empties the notes, shows the camp and returns what was noted.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { CampController } from "#controllers/CampController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

const TOWN = 1;
const ELSEWHERE = 2;
const APPRENTICE = 3;

let said: (string | undefined)[];
let isRead: boolean;
Dispatcher.on("ui.showOverlayView", ({ view }) => {
  said.push(view.render().element.querySelector(".text")?.textContent?.trim().slice(0, 15));
  // Noted before the click, since reading one hint can bring the next, and the notes have to keep
  // that order.
  if (isRead) view.element.querySelector<HTMLElement>(".button")?.click();
});

async function openCamp(reads = true): Promise<typeof said> {
  said = [];
  isRead = reads;
  await CampController.showCamp();
  return said;
}

beforeEach(() => {
  giveCatalogue({
    environments: [{ environment_id: TOWN, type: "town_of_duvidaz" }],
    titles: [{ title_id: APPRENTICE, type: "apprentice" }],
  });
});

test("the first town's two hints come one visit after the other, each until it is read", async () => {
  const user = new UserModel({ sn_user_id: "wx_1", user_id: 1, environment_id: ELSEWHERE });
  Session.setUser(user);
  expect(await openCamp()).toEqual([]);
  user.set({ environment_id: TOWN });
  expect(await openCamp(false)).toEqual(["Welcome to the "]);
  // The first hint was left unread on the last visit, so it comes again; reading it brings the
  // second within the same visit.
  expect(await openCamp()).toEqual(["Welcome to the ", "Need a little g"]);
  expect(await openCamp()).toEqual([]);
  // The new title brings a hint of its own, even though the two earlier ones have been read.
  user.set({ title_id: APPRENTICE });
  expect(await openCamp()).toEqual(["You're ready to"]);
  expect(await openCamp()).toEqual([]);
});
