/*
 * Checks how a winter tree shows its presents, closed or opened, and how its owner's name is put
 * into the heading. open() stores the given tree in the user's event data, renders the view and
 * returns ways to list the presents and to tap the button that opens them all. The tree's own
 * fields decide what is drawn, so each test passes only those it needs.
 */
import { expect, test, vi } from "vitest";
import { WINTER_TREE } from "#models/EventData";
import { readProfile } from "#models/HunterProfile";
import { UserModel } from "#models/UserModel";
import { MessageWinterHuntProfileInteractionView } from "#views/social/MessageWinterHuntProfileInteractionView";
import { boxes, textOf } from "../../screen";
import { answer, requests } from "../../server";

function open(tree: object, { isOwn = true, name = "Ann" } = {}) {
  const user_model = new UserModel({
    sn_user_id: "wx_1",
    name,
    event_data: { [WINTER_TREE]: tree },
  });
  const model = { user_model, extra_data: readProfile({}) };
  const { element } = new MessageWinterHuntProfileInteractionView({ model, isOwn }).render();
  document.body.append(element);
  return {
    element,
    presents: () => [...element.querySelectorAll<HTMLElement>(".present")],
    openAll: () => element.querySelector<HTMLElement>(".openAllButton")?.click(),
  };
}

/**
 * Ids and names count from 0, so the fifth present comes from "Hunter 4".
 */
const received = (count: number) =>
  Array.from({ length: count }, (_, id) => ({
    social_gift_id: id,
    from: `Hunter ${id}`,
    sender_thumb: "a.png",
  }));

test("the kingdom's presents come first, and each sounds by its place", () => {
  const { element, presents } = open({
    num_gifts: 5,
    received_gifts: received(5),
    can_see_npc_gifts: true,
  });
  const senders = presents().map(present => present.querySelector(".tile") !== null);
  // Only presents from hunters have a tile. Three from the kingdom stand before the five received,
  // which makes index 7 the last one, from Hunter 4.
  expect(senders).toEqual([false, false, false, true, true, true, true, true]);
  presents()[7]?.click();
  const bubble = () => textOf(element.querySelector(".bubble"));
  expect(bubble()).toBe("Shake shake shake... Sounds like it has lots of parts! From: Hunter 4");
  // A tap beside the presents closes the bubble; textOf gives undefined for an element that isn't
  // there.
  element.querySelector<HTMLElement>(".receivedPresents")?.click();
  expect(bubble()).toBe(undefined);
});

test("opening too early is refused with a word, and can be tried again", async () => {
  const path = "action/quest/winter_hunt_profile_tree";
  answer(path, { error: { code: 102, message: "No." } }, { status: 400 });
  const { openAll } = open({ num_gifts: 1, received_gifts: received(1) });
  openAll();
  // The second tap comes before the first is answered and must not send another request. After the
  // refusal the button works again.
  openAll();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Its not time yet!"));
  expect(requests).toHaveLength(1);
  openAll();
  await vi.waitFor(() => expect(requests).toHaveLength(2));
});

test("opened presents tell what came from whom", () => {
  const { element } = open({
    can_open: true,
    num_gifts: 0,
    claimed_gifts: [
      { thumb: "", item: "Brie", total: 3, senders: [{ name: "Bo" }, { name: "Cy" }] },
    ],
  });
  expect(textOf(element.querySelector(".openedPresents"))).toBe("3 Brie From: Bo From: Cy");
});

// A small s at the end changes the ending, while "BOSS" in capitals is treated like any other
// name.
test.each([
  ["Bob", "Bob's"],
  ["Chris", "Chrises'"],
  ["BOSS", "BOSS's"],
])("%s has a tree", (name, owner) => {
  const { element } = open({}, { isOwn: false, name });
  expect(textOf(element.querySelector("h2"))).toBe(`Place a Present Under ${owner} Winter Tree`);
});
