/*
 * Plays a visit to the factory: a test gives the server's data, taps an element, waits with
 * settled, and compares what boxes and requests have gathered with what it expects. A reply is set
 * with answer before the tap that needs it. The clock is put in 2023 before each test, because the
 * factory shows nothing once that year is over. The room popup and the vending machine are built
 * directly, with the user that a visit returns.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { RESTClient } from "#core/RESTClient";
import type { FactoryRoom, SnackPack } from "#models/locationStats/super_brie_factory";
import { ownedItem } from "#models/ownedItem";
import { MessageBirthdayRoomView } from "#views/environment_stat/MessageBirthdayRoomView";
import { SuperBrieFactoryVendingMachineView } from "#views/environment_stat/SuperBrieFactoryVendingMachineView";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const identifier = "super_brie_factory";
const PATH = `action/quest/${identifier}`;
const COLBY = "coggy_colby_cheese";

/**
 * Months count from zero, so this is 10 March. Only Date is faked: timers go on running, and the
 * waits in these tests can end.
 */
const setYear = (year: number) =>
  vi.useFakeTimers({ now: new Date(year, 2, 10), toFake: ["Date"] });
beforeEach(() => {
  setYear(2023);
});

/**
 * The costs come out as 0, 5 and 10 brie, the aura as 1, 1.5 and 2 hours. Level 2 is the one
 * reached, so its 5400 seconds give the "+1.5hr" of a claimed crate, and 10 brie is the price of
 * the next level.
 */
const tasters: FactoryRoom = {
  type: "quality_assurance_room",
  name: "Quality Assurance Room",
  description: "",
  factory_item: "birthday_factory_quality_assurance_room_stat_item",
  level: 2,
  can_upgrade: false,
  levels: [3600, 5400, 7200].map((seconds, index) => ({
    effect_name: "Aura, a stamp, and cake",
    cost: { brie_cheese: index * 5 },
    effects: { qa_aura_extension: seconds },
  })),
};

/**
 * The attributes of a test are spread last, so they can replace the defaults; the second argument
 * goes to visit beside the stats.
 */
const open = (atts: object, more: object = {}) => {
  const stats = {
    identifier,
    factory_atts: { current_room: "none", room_data: [tasters], ...atts },
  };
  return visit(identifier, { stats, ...more });
};
const click = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();

test.each<[object, state: string]>([
  [{ can_claim: true, hunts_remaining: 0 }, "claim"],
  [{ can_claim: false, hunts_remaining: -1 }, "boss"],
  [{ hunts_remaining: 3 }, "hunting"],
])("the end of the pipe at %j", async (atts, state) => {
  const { page } = await open(atts);
  expect(page.querySelector(".pipeState")?.classList).toContain(state);
});

test("the pipe tells how much has gone through it in all", async () => {
  await open({
    hunts_remaining: 3,
    current_claims: 3,
    max_pipe_progress: 100,
    current_progress: 25,
  });
  click(".pipeState");
  // Three full pipes of 100 and the 25 in the present one: 3 × 100 + 25 = 325.
  expect(boxText()).toContain("Total Cheese Pumped: 325");
});

test.each<[object | null, text: string | undefined]>([
  [{ reward: [{ item: "brie_cheese", qty: 3 }] }, "Brie Cheese (3) Anniversary Aura (+1.5hr)"],
  [{}, undefined],
  [null, undefined],
])("a crate is claimed: %j", async (result, text) => {
  await open({ can_claim: true });
  answer(PATH, { result });
  click(".pipeState");
  await settled();
  expect(boxes).toHaveLength(text ? 1 : 0);
  if (text) expect(boxText()).toBe(text);
});

test.each<[code: number, box: string | undefined]>([
  [400, "Error"],
  [500, "Error"],
  [100, undefined],
])("a crate can't be claimed, for the reason %i", async (code, title) => {
  await open({ can_claim: true });
  answer(PATH, { error: { code, message: "No." } }, { status: 400 });
  const failures: unknown[] = [];
  // Codes 400 and 500 get a box; 100 gets none and is passed on as a general failure. The HTTP
  // status is 400 in each row, so the code in the body decides.
  RESTClient.once("api.failure", record => failures.push(record.code));
  click(".pipeState");
  await settled();
  expect(boxes.at(-1)?.title).toBe(title);
  expect(failures).toEqual(title ? [] : [code]);
});

test.each<[owned: number, bait: string, path: string | undefined]>([
  [0, "", undefined],
  [5, "", "arm"],
  [5, COLBY, "disarm"],
])("a tap on Coggy Colby: %i owned, armed: %s", async (owned, bait, path) => {
  const { user } = await open({}, { items: { [COLBY]: owned }, ...(bait && { bait }) });
  const { id } = ownedItem(user, COLBY);
  if (path) answer(`action/${path}/${id}`, {});
  click(`[data-type=${COLBY}]`);
  await settled();
  expect(requests).toHaveLength(path ? 1 : 0);
  // With none owned the tap offers to buy and sends nothing; otherwise it arms the cheese, or
  // disarms it if it is already on the trap.
  expect(boxes.at(-1)?.buttonText).toBe(path ? undefined : "Buy");
});

test("a room shows what is still missing, and can't be entered twice", async () => {
  const { user } = await open(
    { current_room: tasters.type, level: { [tasters.type]: 2 } },
    { items: { brie_cheese: 9 } },
  );
  const popup = new MessageBirthdayRoomView({ model: user, room: tasters, mice: [] }).render();
  const rows = [...popup.element.querySelectorAll(".levels li")];
  expect(rows.map(row => row.className.replace("panel ", "").trim())).toEqual([
    "unlocked",
    "unlocked expanded",
    "locked",
  ]);
  // Nine brie don't reach the ten of level 3, so that one cost is marked.
  expect(rows[2]?.querySelectorAll(".missing")).toHaveLength(1);
  // Only the first comma of an effect ends its line.
  expect(textOf(rows[0])).toMatch(/^Level 1 Aura ?a stamp, and cake$/);
  for (const button of popup.element.querySelectorAll<HTMLElement>(".aquaButton")) button.click();
  await settled();
  expect([boxes, requests]).toEqual([[], []]);
});

test("after 2023 the factory asks for a newer game, and shows nothing", async () => {
  setYear(2024);
  const codes: unknown[] = [];
  RESTClient.once("api.failure", ({ code }) => codes.push(code));
  const { page } = await open({});
  expect(codes).toEqual([70]);
  expect(page.children).toHaveLength(0);
});

test.each([
  [7, "", "You can afford 2."],
  [2, "disabled", "You can afford 0."],
])("%i tokens, and a pack of snacks for three", async (tokens, state, words) => {
  const { user } = await visit("windmill", { items: { vending_machine_token_stat_item: tokens } });
  const pack: SnackPack = {
    type: "nuts",
    name: "Nuts",
    description: "",
    large_image: "",
    price: 3,
    num_slots: 2,
    contents: [],
  };
  const machine = new SuperBrieFactoryVendingMachineView(user, [pack]).render().element;
  const tile = machine.querySelector<HTMLElement>(".snackPack");
  // 7 tokens buy two packs at 3, with one left over. 2 tokens buy none: the tile is marked
  // disabled, but still opens its popup.
  expect(tile?.className.replace("snackPack", "").trim()).toBe(state);
  tile?.click();
  const popup = boxes.at(-1)?.view?.render().element;
  expect(textOf(popup)).toContain(words);
});
