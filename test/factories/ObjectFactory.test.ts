import { render } from "lit-html";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { ObjectFactory } from "#factories/ObjectFactory";
import { Network } from "#plugins/Network";
import { answer, requests, silence } from "../server";
import { answerCatalogue } from "./catalogue";

let factory: ObjectFactory;
let events: unknown[];

beforeEach(() => {
  factory = new ObjectFactory("apple");
  events = [];
  factory.on("loaded", () => events.push("loaded")).on("failed", page => events.push(page));
  answerCatalogue(factory.itemClassifications);
});
afterEach(() => {
  Dispatcher.off();
  Network.connectionType = "";
});

const load = () => {
  factory.load();
  return vi.waitFor(() => expect(events).toHaveLength(1));
};
const laterReplies = () => new Promise(resolve => setTimeout(resolve, 20));

describe("the lookups", () => {
  beforeEach(load);

  test("find a record by its id, as number or text, or by its type", () => {
    expect(factory.getMouse("7")).toBe(factory.getMouse("white"));
    expect(factory.getMouse(7)?.get("name")).toBe("White");
    expect(factory.getEnvironment(2)?.get("type")).toBe("mountain");
    expect(factory.getTitle("hero")?.get("title_id")).toBe(3);
    expect(factory.getRecipe("brie")?.get("type")).toBe("brie");
    expect(factory.getPowerType("arcn")?.get("type")).toBe("arcn");
    expect(factory.getItem("brick")).toBeUndefined();
    expect(factory.getItem(undefined)).toBeUndefined();
  });

  test("keep a mouse and a group of the same type apart", () => {
    expect(factory.getMouseByType("dirt")?.get("name")).toBe("Dirt");
    expect(factory.getMouseGroup("dirt")?.get("name")).toBe("Earth dwellers");
  });

  test("give the item of the earlier classification", () => {
    expect(factory.getItem(20)?.get("name")).toBe("Weapon 20");
    expect(factory.getItem("brie")?.get("name")).toBe("Bait 20");
    expect(factory.getTradableItems().map(item => item.get("name"))).toEqual([
      "Weapon 20",
      "Bait 20",
    ]);
  });

  test("give the first product that holds an item", () => {
    const sack = factory.getDonationReward("sack");
    expect(sack?.get("donation_reward_type_id")).toBe(4);
    expect(factory.getDonationRewardByItemID("20")).toBe(sack);
    expect(factory.getDonationRewardByItemType("swiss")).toBe(sack);
    expect(factory.getDonationRewardByItemType("brick")).toBeUndefined();
    expect(factory.getDonationRewardByExternalSKU("sku.sack")).toBe(sack);
    const products = factory.getDonationRewardsByRootTypes(["sack", "barrel", "box"]);
    expect(products.map(product => product.get("type"))).toEqual(["sack", "chest"]);
  });

  test("forget the records of the load before", async () => {
    const before = factory.getMouse(7);
    answer("get/mouse/all", [{ mouse_id: 9, type: "white" }]);
    events = [];
    await load();
    expect(factory.getMouse(7)).toBeUndefined();
    expect(factory.getMouse("white")).not.toBe(before);
  });
});

test("a list may come by number, and an empty one as null", async () => {
  answer("get/mouse/all", { 3: { mouse_id: 7, type: "white", name: "White" } });
  answer("get/recipe/all", "null");
  await load();
  expect(events).toEqual(["loaded"]);
  expect(factory.getMouse("white")?.get("name")).toBe("White");
  expect(factory.getRecipe("brie")).toBeUndefined();
});

test("each circle fills when its lists are in", async () => {
  const circles: string[] = [];
  Dispatcher.on("ui.showMessageBox", ({ title }) => {
    const page = document.createElement("div");
    render(title, page);
    circles.push([...page.querySelectorAll("i")].map(circle => circle.className || "-").join(" "));
  });
  let sendMice = () => {};
  answer("get/mouse/all", () => new Promise(resolve => (sendMice = () => resolve([]))));
  factory.load();
  await vi.waitFor(() =>
    expect(circles.at(-1)).toBe("filled filled filled - filled filled filled filled"),
  );
  expect(circles[0]).toBe("- - - - - - - -");
  expect(events).toEqual([]);
  sendMice();
  await vi.waitFor(() => expect(events).toEqual(["loaded"]));
});

test("a web page asks for all lists at every start", async () => {
  Client.gameVersion = 12;
  await load();
  events = [];
  await load();
  expect(requests).toHaveLength(2 * 27);
  expect(Client.localStorage.getItem("object_data_version_v2")).toBe("12");
});

describe("a list that fails", () => {
  const title = "Failed to sync game data";

  test.each([
    { what: "refused", reply: {}, status: 500, page: { title } },
    { what: "that is no list", reply: { error: { code: 80 } }, status: 200, page: { title } },
    {
      what: "without a connection",
      reply: {},
      status: 500,
      connection: "none",
      page: {
        title,
        message: "You are not currently connected to the internet.",
        buttonText: "Try again",
      },
    },
  ])("$what ends the load for good", async ({ reply, status, connection, page }) => {
    Network.connectionType = connection ?? "";
    answer("get/donationrewards/apple", reply, { status });
    await load();
    await laterReplies();
    expect(events).toEqual([page]);
    expect(factory.state).toBe(ObjectFactory.STATE_ERROR);

    answerCatalogue(factory.itemClassifications);
    events = [];
    await load();
    expect(events).toEqual(["loaded"]);
  });

  test("because the login has expired is handled like any expired login", async () => {
    answer("get/donationrewards/apple", { error: { code: 100 } }, { status: 400 });
    RESTClient.on("api.failure", ({ code }) => events.push(code));
    await load();
    expect(events).toEqual([100]);
    RESTClient.off();
  });

  test("too slowly is told apart, and the page has the last word", async () => {
    vi.useFakeTimers();
    answer("get/mouse/all", silence);
    answer("get/ping/news", silence);
    RESTClient.on("api.failure", () => events.push("another page"));
    factory.load();
    await vi.advanceTimersByTimeAsync(44_000);
    RESTClient.post("get/ping/news");
    expect(events).toEqual([]);
    await vi.advanceTimersByTimeAsync(2000);
    const message = "The sync request timed out. Your connection may be too slow to sync.";
    expect(events).toEqual(["another page", { title, message }]);
    RESTClient.off();
  });
});

test("a new load hears nothing of the one before", async () => {
  let endOldLoad: (() => void) | undefined;
  answer(
    "get/title/all",
    () => new Promise((_, reject) => (endOldLoad = () => reject(new Error()))),
  );
  answer("get/mouse/all", [{ mouse_id: 1, type: "old" }]);
  factory.load();
  await vi.waitFor(() => expect(endOldLoad).toBeDefined());

  answerCatalogue(factory.itemClassifications);
  await load();
  endOldLoad?.();
  await laterReplies();
  expect(events).toEqual(["loaded"]);
  expect(factory.state).toBe(ObjectFactory.STATE_LOADED);
  expect(factory.getMouse("old")).toBeUndefined();
});
