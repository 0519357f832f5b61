/*
 * Checks a hunter's profile page: suspension, cork board, winter tree, favourite mice, activity,
 * counters and the hint to fill in an empty profile. The helper joins a user record with the
 * server's profile reply, decides whether the page is the player's own, and waits for the cork
 * board before it returns ways to read the page. Most of the cases differ by who is looking, as an
 * own page shows and offers other things than a friend's or a stranger's.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { WINTER_TREE } from "#models/EventData";
import { type ProfileReply, readProfile } from "#models/HunterProfile";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { time } from "#utils/DateUtil";
import { FriendProfileView } from "#views/social/FriendProfileView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer } from "../../server";

beforeEach(() => giveCatalogue({}));

/**
 * The body holds markup on purpose: the tests look for the tags in the visible text, so a note
 * must be shown as written and not turned into HTML.
 */
const note = (message_id: number) => ({ message_id, name: "Bo", body: `<i>${message_id}</i>` });

interface Given {
  user?: Partial<UserRecord>;
  reply?: Partial<ProfileReply>;
  notes?: number;
  isOwn?: boolean;
}

async function open({ user, reply = {}, notes = 0, isOwn = false }: Given) {
  answer("get/corkboard/profile", {
    corkboard_messages: Array.from({ length: notes }, (_, index) => note(index)),
  });
  const user_model = new UserModel({ sn_user_id: "wx_1", name: "Ann", ...user });
  // On an own page the shown hunter and the session's user are one and the same object, which lets
  // a later update of the session reach the page.
  Session.setUser(isOwn ? user_model : new UserModel({ sn_user_id: "me" }));
  const view = new FriendProfileView({ user_model, extra_data: readProfile(reply) }).render();
  document.body.append(view.element);
  // The cork board is fetched once the page is there; without this wait its notes would be
  // missing.
  await settled();
  const find = (selector: string) => view.element.querySelector<HTMLElement>(selector);
  return {
    view,
    find,
    text: (selector: string) => textOf(find(selector)),
    links: () =>
      [...view.element.querySelectorAll("a")].map(link => link.getAttribute("href") ?? ""),
  };
}

test("a suspended hunter has no trap to show, and can be unfriended; on their own page they see everything", async () => {
  const user = { is_friend: true, banned_features: ["account"], bans: { account: "Hunting" } };
  const reply = { is_banished_or_banned: true };
  const { find, text } = await open({ user, reply });
  expect([text(".exile"), text(".restrictions li")]).toEqual(["Banishment", "Hunting"]);
  expect([find(".trapBlock"), find(".friendActionsView"), find(".stamp")]).toEqual([
    null,
    null,
    null,
  ]);
  answer("action/friends", { is_friend: false });
  // Even with the other friend actions gone, this button remains, and it disappears once the
  // server confirms.
  find(".unfriendButton")?.click();
  boxes.at(-1)?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(find(".unfriendButton")).toBe(null));

  // The same record and reply, seen by the player themselves: neither the banishment nor the
  // restrictions are shown, and the trap is back.
  const own = await open({ user, reply, isOwn: true });
  expect([own.find(".exile"), own.find(".restrictions")]).toEqual([null, null]);
  expect(own.find(".trapBlock")).not.toBe(null);
});

// The board shows three notes: of four, one is left for the "more" line, while of three the last,
// numbered 2, is still shown. The link to the board itself is there for a friend or for staff, not
// for a stranger.
test.each<[given: Given, words: string[], canOpen: boolean]>([
  [{}, ["No messages on this cork board."], false],
  [{ user: { is_friend: true } }, ["Be the first to write on this cork board!"], true],
  [{ notes: 4 }, ["<i>0</i>", "1 more messages..."], false],
  [{ notes: 3, reply: { is_wx_staff: true } }, ["<i>2</i>"], true],
])("cork board %#", async (given, words, canOpen) => {
  const { text, links } = await open(given);
  for (const word of words) expect(text(".corkBoard")).toContain(word);
  expect(links().includes("#/profile/corkboard/wx_1")).toBe(canOpen);
});

const WRAPPED = { can_open: false, num_gifts: 1 };

// On an own page the words depend on whether presents can be opened and how many there are, and a
// tap always opens a box. On another hunter's page a present can be sent until the tree can be
// opened; after that only the greeting is left and a tap does nothing.
test.each<[isOwn: boolean, tree: object, words: string, takesTap: boolean]>([
  [true, WRAPPED, "You have 1 present under your tree. Tap for details!", true],
  [true, { can_open: true, num_gifts: 2 }, "It's time to open your presents!", true],
  [true, { can_open: true, num_gifts: 0 }, "Happy Doded Azoriv Ariving!", true],
  [false, WRAPPED, "Send a Present", true],
  [false, { can_open: true, num_gifts: 2 }, "Happy Doded Azoriv Ariving!", false],
])("winter tree %#", async (isOwn, tree, words, takesTap) => {
  const { find, text } = await open({ isOwn, user: { event_data: { [WINTER_TREE]: tree } } });
  expect(text(".winterTreeBox")).toBe(words);
  find(".winterTreeBox")?.click();
  expect(boxes).toHaveLength(takesTap ? 1 : 0);
});

test("favourites: as many places as the server says; a hunter without any shows none", async () => {
  const mice = ["grey", "white", "brown"].map(type => ({ type, group: "common", name: type }));
  // Two places for three mice, so the brown one drops out. The single entry in favorite_mice_types
  // doesn't limit the number, but an empty list hides the block, even though the mice's data are
  // there.
  const reply = {
    max_num_favorite_crowns: 2,
    favorite_mice_types: ["grey"],
    favorite_mice_data: mice as never,
  };
  const { links } = await open({ reply });
  expect(links().filter(link => link.startsWith("#/mice/"))).toEqual([
    "#/mice/common/grey",
    "#/mice/common/white",
  ]);
  expect(
    (await open({ reply: { ...reply, favorite_mice_types: [] } })).find(".favouriteMice"),
  ).toBe(null);
});

test("an hour after the last horn, a hunter is no longer online", async () => {
  const isOnline = async (seconds: number) =>
    (await open({ user: { last_active_timestamp: time() - seconds } })).find(".activity.online") !==
    null;
  // 3,590 leaves ten seconds for the page to open before the hour is full. At exactly 3,600 the
  // hunter already counts as offline.
  expect([await isOnline(3590), await isOnline(3600)]).toEqual([true, false]);
  // The time isn't known.
  expect((await open({})).text(".activity")).toBe("Never");
});

test("breeds that are only a prize don't count; a place and a title nobody knows leave theirs empty", async () => {
  // Of the two event mice, the one in the prize subgroup is left out, hence 0/1 event breeds and
  // 1/1 others.
  giveCatalogue({
    mice: [
      { mouse_id: 1, type: "a", group: "common" },
      { mouse_id: 2, type: "b", group: "event" },
      { mouse_id: 3, type: "c", group: "event", subgroup: "prize" },
    ],
  });
  const { text } = await open({
    user: { title_id: 99, signup_date: "2014-03-05 23:30:00" },
    reply: { num_breeds_caught: 1, environment_type: "nowhere", treasure_map_rank: 0 },
  });
  expect(text(".counters")).toContain("1/1 BREEDS CAUGHT 0/1 EVENT BREEDS CAUGHT");
  expect(text(".years")).toContain("Mar 5, 2014");
  expect(text(".achievements")).toContain("Not currently on a map 0 Clues Found Not Ranked");
});

test("the player's own numbers go on with a hunt on this page", async () => {
  giveCatalogue({ mice: [{ mouse_id: 1, type: "a", group: "common" }] });
  const { text } = await open({
    isOwn: true,
    user: { num_active_turns: 30, title_percentage: 20, mice: [{ mouse_id: 1, num_catches: 7 }] },
    reply: { total_mice_caught: 1007, num_horn_calls: 30, title_percentage: 20 },
  });
  Session.updateUser({
    sn_user_id: "wx_1",
    num_active_turns: 31,
    title_percentage: 21.5,
    mice: [{ mouse_id: 1, num_catches: 8 }],
  });
  await settled();
  expect(text(".counters")).toContain("1,008 TOTAL MICE CAUGHT");
  expect(text(".years")).toContain("31");
  expect(text(".title")).toContain("(21.5%)");
});

test("a player whose profile is empty is asked to fill it in, unless they don't want that", async () => {
  // A gender alone makes the profile count as filled in. Together with the opt-out and another
  // hunter's page, these are the three cases that must stay silent, so the boxes are checked
  // before the case that does ask.
  (await open({ isOwn: true, user: { gender: "male" } })).view.showHint();
  (await open({ isOwn: true, user: { has_opted_out_profile_hint: true } })).view.showHint();
  (await open({})).view.showHint();
  expect(boxes).toEqual([]);
  (await open({ isOwn: true })).view.showHint();
  expect(boxes.at(-1)?.title).toBe("Complete your Profile");
});
