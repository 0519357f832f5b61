/*
 * Follows the landscape behind a trap while the user moves on or the phase of a place changes.
 * open() renders the view for a user at the fort, and picture() reads the current source of its
 * image, which is undefined while there is none. Pictures arrive asynchronously, hence the waiting
 * after most changes.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { UserModel } from "#models/UserModel";
import { TrapLandView } from "#views/TrapLandView";
import { giveCatalogue } from "../catalogue";

const PLACES = ["fort_rox", "harbour", "nowhere"];
const [FORT, HARBOUR, NOWHERE] = [1, 2, 3];

beforeEach(() => {
  // Decoding succeeds at once, so the tests don't depend on real image data.
  HTMLImageElement.prototype.decode = async () => {};
  // The ids are the positions in PLACES plus one and have to match FORT, HARBOUR and NOWHERE.
  giveCatalogue({
    environments: PLACES.map((type, index) => ({ environment_id: index + 1, type, name: type })),
  });
});

function open(record: object) {
  const user = new UserModel({ environment_id: FORT, ...record });
  const { element } = new TrapLandView(user).render();
  const picture = () => element.querySelector("img")?.src;
  return { user, picture };
}

test("the trap stands in the place as it is now, and the next camp has the picture at once", async () => {
  const { user, picture } = open({ location_stats: { current_phase: "day" } });
  await vi.waitFor(() => expect(picture()).toBeDefined());
  const day = picture();
  user.set(user.parse({ location_stats: { current_phase: "night" } }));
  await vi.waitFor(() => expect(picture()).not.toBe(day));
  const night = picture();
  // There is no waiting here on purpose: a second view must show the night picture, already loaded
  // by the first, right after it is rendered.
  expect(open({ location_stats: { current_phase: "night" } }).picture()).toBe(night);
});

test("on the way to another place the old picture goes; a place without one has none", async () => {
  const { user, picture } = open({ location_stats: { current_phase: "day" } });
  await vi.waitFor(() => expect(picture()).toBeDefined());
  const fort = picture();
  user.set(user.parse({ environment_id: HARBOUR }));
  // The fort's picture has to vanish before the harbour's comes, so the two waits must stay in
  // this order.
  await vi.waitFor(() => expect(picture()).toBeUndefined());
  await vi.waitFor(() => expect(picture()).toBeDefined());
  expect(picture()).not.toBe(fort);
  user.set(user.parse({ environment_id: NOWHERE }));
  await vi.waitFor(() => expect(picture()).toBeUndefined());
});
