/*
 * Renders the card of the latest hunt and checks its sentence, picture, link and age. `show` turns
 * a `last_activity` into a user model, renders the view and returns the parts that the tests
 * compare. The clock stands at `NOW`, so an age is simply the difference between that and the
 * activity's timestamp.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { UserModel } from "#models/UserModel";
import { HuntResultView } from "#views/HuntResultView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";
import { textOf } from "../screen";

/**
 * In seconds, like the timestamps of the activities; the fake clock needs milliseconds, hence the
 * factor 1000.
 */
const NOW = 1_671_537_600;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 });
  giveCatalogue({
    mice: [
      { mouse_id: 7, type: "elder", name: "elder Mouse", thumbnail_grey: "grey.png" },
      { mouse_id: 8, type: "grey", name: "Grey Mouse" },
    ],
  });
});

/**
 * A `showLink` left out is passed on as undefined and gives the view's default, which is a card
 * with a link.
 */
function show(last_activity: object, showLink?: boolean) {
  const model = new UserModel({ trap: { last_activity: last_activity as never } });
  const { element } = new HuntResultView({ model, showLink }).render();
  return {
    text: textOf(element),
    picture: element.querySelector("img")?.getAttribute("src"),
    href: element.querySelector("a")?.getAttribute("href"),
    element,
  };
}

/**
 * The name, article and picture differ from the catalogue's, so that the text betrays its source:
 * "an elder Mouse" is the catalogue's name, "A Own name" the server's.
 */
const caught = {
  class_name: "active catchsuccess",
  mouse_id: 7,
  mouse: "Own name",
  article: "A",
  gold: 150,
  thumbnail: "own.png",
  timestamp: NOW,
};
const missed = { ...caught, class_name: "linked catchfailuredamage", gold: 0 };
/**
 * Without `is_bonus_hunt_success` the second mouse counts as missed; the cases that catch it add
 * the flag.
 */
const bonus = { is_bonus_hunt: true, bonus_mouse_name: "Otter" };

// A catch shows the activity's own picture. A miss shows the catalogue's grey one, or none if the
// catalogue lacks the mouse. An unknown word reads like a miss but keeps the activity's picture.
test.each<[string, object, string, string | undefined]>([
  ["a catch", caught, "You caught an elder Mouse", "own.png"],
  ["one that brings no gold", { ...caught, gold: 0 }, "You caught an elder Mouse", "own.png"],
  ["one the catalogue lacks", { ...caught, mouse_id: 99 }, "You caught A Own name", "own.png"],
  ["a miss", missed, "You failed to catch an elder Mouse.", "grey.png"],
  [
    "a miss without the server's own name for the mouse",
    { ...missed, mouse: undefined },
    "You failed to catch an elder Mouse.",
    "grey.png",
  ],
  [
    "a miss that the catalogue lacks",
    { ...missed, mouse_id: 99 },
    "You failed to catch a Own name.",
    undefined,
  ],
  [
    "an outcome without a known word",
    { ...caught, class_name: "active lured", gold: 0, mouse_id: 8 },
    "You failed to catch a Grey Mouse.",
    "own.png",
  ],
  [
    "no mouse",
    { class_name: "passive attractionfailurestale", mouse: null, timestamp: NOW },
    "You failed to attract a mouse.",
    undefined,
  ],
  [
    "a catch and a second one",
    { ...caught, ...bonus, is_bonus_hunt_success: true },
    "You caught an elder Mouse and an Otter!",
    "own.png",
  ],
  [
    "a catch and a miss",
    { ...caught, ...bonus },
    "You caught an elder Mouse but missed an Otter!",
    "own.png",
  ],
  [
    "a miss and a catch",
    { ...missed, ...bonus, is_bonus_hunt_success: true },
    "You failed to catch an elder Mouse. but caught an Otter!",
    "grey.png",
  ],
  [
    "two misses, without a word for the horn",
    { ...missed, ...bonus, class_name: "catchfailure" },
    "You failed to catch an elder Mouse. and missed an Otter!",
    "grey.png",
  ],
])("%s", (_name, activity, story, picture) => {
  const card = show(activity);
  // Each activity here happened at `NOW`, so its age is 0 and the sentence ends in "Just now".
  expect(card.text).toBe(`${story} Just now`);
  expect(card.picture).toBe(picture);
});

test("before the first hunt the card always leads to the journal", () => {
  expect(show({}, false)).toMatchObject({
    text: "I ruffled through my journal but found no hunting results.",
    href: "#/journal",
  });
  expect(show(caught).href).toBe("#/journal");
  expect(show(caught, false).href).toBeUndefined();
});

// The pairs sit on the limits. Units are rounded down: 119 s is still 1 minute, and 604,799 s, one
// short of 7 × 86,400, is 6 days. A timestamp in the future, as with a clock that is slow, counts
// as now.
test.each([
  [-5, "Just now"],
  [9, "Just now"],
  [10, "10 secs ago"],
  [119, "1 min ago"],
  [120, "2 mins ago"],
  [3600, "1 hr ago"],
  [86_400, "1 day ago"],
  [604_799, "6 days ago"],
  [604_800, "Over a week ago"],
])("after %i seconds: %s", (seconds, text) => {
  // The space before the text makes sure that the number is complete: "1 min ago" would also be
  // found in "11 min ago".
  expect(show({ ...caught, timestamp: NOW - seconds }).text).toContain(` ${text}`);
});

test("the time goes on while the card is there", async () => {
  const { element } = show(caught);
  // This moves the clock without firing any timers, so the event below has to tell the card that
  // time has passed. The drawing follows later, hence the wait.
  vi.setSystemTime((NOW + 30) * 1000);
  Dispatcher.trigger("ui.timePassed");
  await redrawn();
  expect(element.querySelector(".js-timestamp")?.textContent).toBe("30 secs ago");
});
