import { afterEach, beforeEach, expect, test } from "vitest";
import { Client } from "#core/Client";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { settled } from "../screen";
import { answer, requests } from "../server";

const KEY = "a:FavouriteTrapSetupUtil::data";
const OLD = {
  currentFavourite: 1,
  setups: [{ weapon_id: 1, trinket_id: null, name: "A" }, null, { weapon_id: 2, name: "C" }],
};

async function upload(): Promise<boolean> {
  FavouriteTrapSetups.removeLocalStorage();
  await settled();
  return Client.localStorage.getItem(KEY) === null;
}

beforeEach(() => {
  Session.setUser(new UserModel({ sn_user_id: "a" }));
});
afterEach(() => Session.clearUser());

test("old setups leave the device only when the server has them all", async () => {
  Client.localStorage.setItem(KEY, JSON.stringify(OLD));
  answer("action/trapfavourite", ({ fields }) => {
    if (fields.slot === "2") throw new Error("no connection");
    return {};
  });
  expect(await upload()).toBe(false);
  answer("action/trapfavourite", {});
  requests.length = 0;
  expect(await upload()).toBe(true);
  expect(requests.map(({ fields }) => [fields.slot, fields.name, fields.trinket_id])).toEqual([
    ["0", "A", ""],
    ["2", "C", ""],
  ]);
});

test("a record that can't be read stays and sends nothing", async () => {
  Client.localStorage.setItem(KEY, "{");
  expect(await upload()).toBe(false);
  expect(requests).toEqual([]);
});
