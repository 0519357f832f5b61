/*
 * Visits the area with different weather, fire and fuel, and checks the picture, the torch button
 * and the way to buy cheese. The weather tests compare image addresses with each other, so they
 * name no particular picture. The torch and shop tests follow a click through to the recorded
 * request or to a stubbed purchase manager.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { globals } from "#globals";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { boxes, boxText, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const FUEL = "tiki_fuel_stat_item";
/**
 * Throwing is what keeps `vi.waitFor` trying: it calls its function again after an error, until
 * the image has an address or the time runs out.
 */
const fail = (): never => {
  throw new Error("There is no picture yet");
};
const weather = (wind: string, rain: string) => ({
  elements: { wind: { level: wind }, rain: { level: rain } },
});

test("without a record there are hunting tips", async () => {
  expect((await visit("moussu_picchu", { stats: {} })).view).not.toBeInstanceOf(HeadsUpDisplayView);
});

test("both words for the top of the weather show the same storm", async () => {
  const picture = async (word: string) => {
    const { page } = await visit("moussu_picchu", { stats: weather(word, "high") });
    return vi.waitFor(() => page.querySelector(".scene image")?.getAttribute("href") ?? fail());
  };
  const isSame = async (one: string, other: string) =>
    (await picture(one)) === (await picture(other));
  // The second pair has to differ, or the first would also pass if the same picture were shown in
  // any weather.
  expect([await isSame("maxed", "max"), await isSame("max", "medium")]).toEqual([true, false]);
});

// A burning fire can be put out without fuel, but lighting it takes some; so 0 fuel disables the
// button just while the fire is out.
test.each([
  [false, 0, "Light disabled", "You need Torch Fuel to light the Fire Bowl."],
  [false, 2, "Light gold", "You have: 2"],
  [true, 0, "Extinguish blue", "You need Torch Fuel to light the Fire Bowl."],
])("lit: %s, with %i fuel: %s", async (is_torch_active, fuel, look, words) => {
  answer("action/quest/moussu_picchu", {});
  const { page } = await visit("moussu_picchu", {
    stats: { ...weather("low", "low"), is_torch_active },
    items: { [FUEL]: fuel },
  });
  const button = page.querySelector(".tikiTorchButton");
  expect(`${textOf(button)} ${/gold|blue|disabled/.exec(button?.className ?? "")}`).toBe(look);
  tap("Torch Fuel");
  expect(boxText()).toContain(words);
  // Drops the fuel box, so that the later check for an empty list concerns the torch button alone.
  boxes.length = 0;
  tap(textOf(button) ?? "");
  await settled();
  expect(boxes).toEqual([]);
  expect(requests.map(({ fields }) => fields.action)).toEqual(
    look.includes("disabled") ? [] : ["toggle_torch"],
  );
});

test("a phone's store sells gruyere, also when the catalogue has no such product", async () => {
  // Reads the newest box at each call, since every click on the cheese opens another one.
  const buy = () => boxes.at(-1)?.extraButtons?.[0]?.buttonCallback;
  const { page } = await visit("moussu_picchu", { stats: weather("low", "low") });
  const gruyere = page.querySelector<HTMLElement>("[data-type='glowing_gruyere_cheese']");
  gruyere?.click();
  // Outside the phone app the box offers no purchase. The same element is clicked again after the
  // mock, so the platform has to be looked up at the click.
  expect(buy()).toBeUndefined();
  vi.spyOn(Client, "isiOS").mockReturnValue(true);
  const purchase = vi.fn();
  globals.purchaseManager = { purchase } as unknown as typeof globals.purchaseManager;
  gruyere?.click();
  buy()?.(() => {});
  expect(purchase.mock.lastCall?.[0].externalSku).toBe("100glowing_gruyere_ios");
});
