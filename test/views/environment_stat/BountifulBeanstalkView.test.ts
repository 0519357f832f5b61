/*
 * Checks the signs on the way through beanstalk and castle, the harp popup and the planting of a
 * vine. takeHarp opens the popup for a given noise and number of strings, and returns readers for
 * its two number fields, of which the first lowers the noise and the second raises it. One string
 * moves the noise by one. The planting test goes on from the vine view to a popup that asks for a
 * last yes, and then looks at what was posted.
 */
import { expect, test, vi } from "vitest";
import type { View } from "#ui/View";
import { BountifulBeanstalkPlantVineView } from "#views/environment_stat/bountiful_beanstalk/BountifulBeanstalkPlantVineView";
import { boxes, boxText, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

// A chase says when the giant comes, and a boss of the beanstalk takes a catch, not a hunt. A
// count of one is worded in the singular.
test.each<[object, string]>([
  [{ in_castle: true, castle: { hunts_remaining: 1 } }, "Next Room in 1 hunt"],
  [
    { in_castle: true, castle: { is_boss_chase: true, room_position: 2 } },
    "Giant clash in 2 hunts",
  ],
  [{ in_castle: true, castle: { is_boss_encounter: true } }, "Defeat the Giant!"],
  [{ beanstalk: { hunts_remaining: 5 } }, "Next Zone in 5 hunts"],
  [{ beanstalk: { hunts_remaining: 1, is_boss_encounter: true } }, "Next Zone in 1 catch"],
])("how far it is: %j", async (stats, words) => {
  const { page } = await visit("bountiful_beanstalk", { stats });
  expect(textOf(page.querySelector(".nextAreaButton b"))).toBe(words);
});

test("a box tells what is in the next room", async () => {
  const items = ["Magic Bean", "Golden Egg", "Jade"].map(name => ({ name }));
  await visit("bountiful_beanstalk", {
    stats: { in_castle: true, castle: { next_room: { name: "Vault", loot: { items } } } },
  });
  document.querySelector<HTMLElement>(".nextAreaButton")?.click();
  expect(boxText()).toBe(
    "You will be able to loot Magic Beans, Golden Eggs and Jades in the next room!",
  );
});

async function takeHarp(noise: number, strings: number, total = 3) {
  const castle = { noise_level: noise, max_noise_level: 100 };
  const stats = { in_castle: true, castle, loot_multipliers: { total } };
  await visit("bountiful_beanstalk", {
    stats,
    items: { golden_harp_string_stat_item: strings },
  });
  document.querySelector<HTMLElement>(".harpButton")?.click();
  // The view of the box is rendered and attached here, so that its elements can be tapped and
  // their events bubble up through the document.
  const view = boxes.at(-1)?.view as View;
  document.body.append(view.render().element);
  const popup = view.element;
  const find = <Kind extends HTMLElement>(selector: string) =>
    popup.querySelector<Kind>(selector) as Kind;
  return {
    popup,
    find,
    read: () => [...popup.querySelectorAll<HTMLInputElement>(".playStyleInput")].map(f => f.value),
    canPlay: () => !find(".playHarpButton").classList.contains("disabled"),
  };
}

test("above the top the noise has to fall far enough to let the giant sleep on", async () => {
  const { find, read, canPlay, popup } = await takeHarp(110, 50);
  find("[data-type=minus].volumeButton").click();
  // 110 − 13 = 97 is under the maximum of 100 and still not enough. The next tap adds three
  // strings, and 110 − 16 = 94 is.
  expect([read(), canPlay()]).toEqual([["13", ""], false]);
  expect(popup.textContent).toContain("Using 13 Golden Harp Strings is not enough");
  find("[data-type=minus].volumeButton").click();
  expect([read(), canPlay()]).toEqual([["16", ""], true]);
});

// Lowering is bounded by the smaller of strings and noise, raising by the smaller of strings and
// 100 minus noise: at noise 98, ten strings allow 10 down and 2 up.
test.each([
  [30, 10, ["/ 10", "/ 10"]],
  [5, 10, ["/ 5", "/ 10"]],
  [98, 10, ["/ 10", "/ 2"]],
  [50, 0, ["/ 0", "/ 0"]],
])("noise %i and %i strings", async (noise, strings, bounds) => {
  const { popup } = await takeHarp(noise, strings);
  expect([...popup.querySelectorAll(".playStyle span")].map(textOf)).toEqual(bounds);
});

test("a typed number counts at once for a player who taps Play at once, within its bounds", async () => {
  const { find } = await takeHarp(20, 10);
  const slider = find<HTMLInputElement>(".noiseSlider");
  slider.value = "50";
  slider.dispatchEvent(new Event("input", { bubbles: true }));
  // The slider asks for 50 − 20 = 30 strings, and the field stops at the 10 owned.
  expect(find<HTMLInputElement>("[data-type=plus].playStyleInput").value).toBe("10");
  const field = find<HTMLInputElement>("[data-type=minus].playStyleInput");
  field.value = "4";
  field.dispatchEvent(new Event("input", { bubbles: true }));
  const after = { in_castle: true, castle: { noise_level: 16 } };
  answer("action/quest/bountiful_beanstalk", { user: { sn_user_id, location_stats: after } });
  // No time passes between typing and this tap, so the 4 must count without the delay that a typed
  // number otherwise has. It takes the noise from 20 to 16, as in the reply.
  find(".playHarpButton").click();
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ quantity: "4", increase_noise: "false" });
  expect(boxText()).toBe("You softly played 4 Golden Harp Strings and decreased the noise to 16.");
});

test("a number that is typed and left alone is taken in after a moment", async () => {
  const { find } = await takeHarp(20, 10);
  // The clock is faked after the popup has opened, so opening it runs in real time. Then 200 ms
  // are enough for the typed 50 to be cut to the 10 owned.
  vi.useFakeTimers();
  const field = find<HTMLInputElement>("[data-type=plus].playStyleInput");
  field.value = "50";
  field.dispatchEvent(new Event("input", { bubbles: true }));
  await vi.advanceTimersByTimeAsync(200);
  expect(field.value).toBe("10");
  vi.useRealTimers();
});

test("another vine, other embellishments; they are posted in the order of choice", async () => {
  const vine = (type: string, floor: string) => ({
    type,
    name: type,
    destination_name: `${floor} Floor`,
    destination_type: floor,
    max_noise_level: 60,
    can_plant: true,
    cost: [{ type: "fabled_fertilizer_stat_item", quantity: 5 }],
    rooms: [],
  });
  const extra = (type: string, floor_requirement = "") => ({
    type,
    name: type,
    description: "",
    can_activate: true,
    floor_requirement,
    cost: [{ type: "", name: "Key", cost_quantity: 1, user_quantity: 1, image_url: "" }],
  });
  const stats = {
    vines: [vine("short_vine", "dungeon"), vine("medium_vine", "ballroom")],
    embellishments: [extra("a"), extra("b"), extra("ruby_remover", "ballroom")],
  };
  const { user } = await visit("bountiful_beanstalk", {
    stats,
    items: { fabled_fertilizer_stat_item: 9 },
  });
  const place = { model: user, environment_type: "bountiful_beanstalk" };
  const { element } = new BountifulBeanstalkPlantVineView(place).render();
  document.body.replaceChildren(element);
  const choose = (...types: string[]) => {
    for (const type of types) element.querySelector<HTMLElement>(`[data-type=${type}]`)?.click();
  };
  const chosen = () =>
    [...element.querySelectorAll<HTMLElement>(".active[data-type]")].map(e => e.dataset.type);
  // No vine is chosen yet, so an embellishment can't be either.
  choose("a");
  expect(chosen()).toEqual([]);
  // The remover needs the ballroom and the short vine leads to the dungeon, so the last of these
  // taps is ignored. Going over to the medium vine then drops "a" as well.
  choose("short_vine", "a", "ruby_remover");
  expect(chosen()).toEqual(["short_vine", "a"]);
  choose("medium_vine");
  expect(chosen()).toEqual(["medium_vine"]);
  // b is chosen, dropped and chosen again, which puts it behind the other two: a, ruby_remover, b.
  choose("b", "a", "ruby_remover", "b", "b");

  answer("action/quest/bountiful_beanstalk", {});
  tap("Plant");
  const popup = boxes.at(-1)?.view as View;
  document.body.append(popup.render().element);
  tap("I'm ready!");
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({
    action: "plant_vine",
    type: "medium_vine",
    embellishments: ["a", "ruby_remover", "b"],
  });
});
