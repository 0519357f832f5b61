/*
 * Checks the pages of the folklore forest through the prologue pond: trap warnings, arming a
 * cheese, the delay of changes during a hunt, and the crafting boxes. Elements are looked up in
 * the whole document after a visit, and results are read from the page, the user model, the
 * recorded boxes and the recorded requests. The model carries the state: a server reply or a
 * direct set changes it, and the page follows. Waiting until all is settled separates each change
 * from the check of it.
 */
import { expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const find = (selector: string): HTMLElement | null => document.querySelector(selector);
const idOf = (type: string) => globals.objectFactory.getItem(type)?.get("item_id");

const bait = { message: "No bait!" };
const misc = [{ message: "Something else." }, { message: "And more." }];
const power = (...valid_types: string[]) => ({ valid_types, message: "Wrong trap!" });

// Power comes before bait, and bait before the rest, of which the first alone is told. The trap
// has a physical weapon and no bait. A type may be given by its short or its full name, so both
// phscl and Physical accept the weapon. The second and third rows expect no advice even with a
// bait warning present: a fitting power type ends the search, while a null one is passed over.
test.each<[object, shown: string | undefined]>([
  [{ power_type: power("hdr"), bait, misc }, "Wrong trap!"],
  [{ power_type: power("hdr", "phscl"), bait, misc }, undefined],
  [{ power_type: power("Hydro", "Physical"), bait, misc }, undefined],
  [{ power_type: null, bait, misc }, "No bait!"],
  [{ misc }, "Something else."],
  [{}, undefined],
])("only the most important fault of the trap is told: %j", async (trap_warnings, shown) => {
  const { page } = await visit("prologue_pond", {
    stats: { trap_warnings },
    user: { trap: { weapon_id: 10_001, bait_id: null } },
  });
  // The catalogue's first weapon is a physical one, whichever it is.
  expect(globals.objectFactory.getItem(10_001)?.get("power_type")).toBe("phscl");
  expect(textOf(page.querySelector(".advice"))).toBe(shown);
});

test("a cheese is armed by its picture; without any its count shakes, and the rest waits meanwhile", async () => {
  const { user } = await visit("prologue_pond", {
    items: { grubbeen_cheese: 5, clamembert_cheese: 2 },
    stats: { standard_bait_choice: "gouda_cheese" },
  });
  // Neither this cheese nor the gouda tapped next is among the items given, so no request may
  // result from either tap.
  find("[data-type=stormy_clamembert_cheese].cheeseButton")?.click();
  expect(find(".notEnoughCheese")?.textContent).toBe("0");
  find("[data-type=gouda_cheese].cheeseButton")?.click();
  expect(requests).toEqual([]);

  const path = `action/arm/${idOf("grubbeen_cheese")}`;
  answer(path, { error: { code: 400, message: "Not today." } }, { status: 400 });
  find("[data-type=grubbeen_cheese].cheeseButton")?.click();
  // Tapped while the first request is still under way, so it must be ignored. The list below
  // proves it: one attempt to arm, then the user fetched again after the error, and nothing for
  // the second cheese.
  find("[data-type=clamembert_cheese].cheeseButton")?.click();
  await settled();
  expect(requests.map(({ path }) => path)).toEqual([path, "get/user/me"]);
  expect(boxText()).toBe("Not today.");
  // The busy mark has to go after a failure too, or the second attempt below would be ignored like
  // the tap on the other cheese.
  expect(find(".cheeses")?.className).not.toContain("busy");

  // Answers the same path anew, now with a user whose trap holds the cheese. The armed look comes
  // from this reply, as the model is checked first and the picture after it.
  answer(path, { user: { sn_user_id, trap: { bait_id: idOf("grubbeen_cheese") } } });
  find("[data-type=grubbeen_cheese].cheeseButton")?.click();
  await settled();
  expect(user.getTrap().getBait()?.get("type")).toBe("grubbeen_cheese");
  expect(find(".forestCheese.armed")?.textContent).toContain("Grubbeen");
});

test("the changes of a hunt show together when its story has been told", async () => {
  const first = {
    current_loot_range: { type: "ingenuity_grub_stat_item", min: 2, max: 4 },
  };
  const { page, user } = await visit("prologue_pond", { stats: first });
  const loot = () => textOf(page.querySelector(".sceneSign"));
  // Builds a new stats object for each call instead of changing the old one, so that the model
  // sees a different value. The upper end is always 9, which tells these ranges from the first
  // one, 2-4.
  const set = (min: number) =>
    user.set({
      location_stats: { current_loot_range: { ...first.current_loot_range, min, max: 9 } },
    });
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  set(5);
  // Gives the page its chance to redraw before the check; without the wait, the old range would
  // prove nothing about the change being held back.
  await settled();
  expect(loot()).toContain("2-4");
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  await settled();
  expect(loot()).toContain("5-9");
  // No result is open any more, so this change must show without another event. It would fail if
  // the page went on holding changes back after the first hunt.
  set(6);
  await settled();
  expect(loot()).toContain("6-9");
});

test("with a pack of it there are two ways to craft a cheese, and one for chum", async () => {
  const price = { cost: 100, item_costs: { ingenuity_grub_stat_item: 5 } };
  await visit("prologue_pond", {
    stats: {
      shop: {
        bait: { grubbeen_cheese: price, grubbeen_pack_small_convertible: price },
        crafting_item: { brainstorm_chum_stat_item: price },
      },
    },
  });
  // Puts the label of the main button first and the extra ones after it. The default list covers a
  // box that has no extra buttons, as with chum.
  const ways = () => {
    const { buttonText, extraButtons = [] } = boxes.at(-1) ?? {};
    return [buttonText, ...extraButtons.map(button => button.buttonText)];
  };
  find(".craftButton[data-type=grubbeen_cheese]")?.click();
  // The pack takes the main button and the single cheese the extra one. Chum has no pack in this
  // shop, so its single way moves to the main button.
  expect(ways()).toEqual(["Craft+", "Craft"]);
  find(".craftButton[data-type=brainstorm_chum_stat_item]")?.click();
  expect(ways()).toEqual(["Craft"]);
  // The shop has no such cheese.
  expect(find(".craftButton[data-type=clamembert_cheese]")).toBeNull();
});
