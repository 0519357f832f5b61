/*
 * Drives the gift claiming view against scripted server answers and checks its claim buttons, its
 * dialog boxes and its request for a refresh. open() renders a view for a given number of free
 * claims and hands back a spy on wantRefresh and a way to tap elements. Claiming all sends one
 * request for the free gifts and one for the paid ones, and the tests vary which is answered
 * first, refused or held back. Boxes are closed by calling their onClose by hand, since the
 * refresh hangs on that.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { enterScreen } from "#core/screen/currentScreen";
import { UserModel } from "#models/UserModel";
import { GiftsClaimView } from "#views/social/GiftsClaimView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer } from "../../server";

/**
 * Both paths contain the id of the user whom beforeEach puts into the session, so the two must
 * change together.
 */
const FREE = "action/claimgift/wx_me/allfree";
const PAID = "action/claimgift/wx_me/allpaid";

/**
 * One id serves as both hashes, which is why claiming gift "a" alone goes to a path that ends in
 * a/a.
 */
const waiting = (id: string, channel = "gift") => ({
  social_gift_hash: id,
  claim_unique_hash: id,
  channel,
  sn_user_id: "wx_otto",
  sender_name: "Otto <b>",
  item_id: 3,
  item_qty: 2,
});

const GIFTS = [waiting("a"), waiting("b"), waiting("c", "paidgift")];

function open(numGiftsClaimable: number, gifts = GIFTS) {
  const refresh = vi.fn();
  const view = new GiftsClaimView({
    gifts,
    numGiftsClaimable,
    order: "desc",
    page: 1,
    hasNext: false,
  }).on("wantRefresh", refresh);
  view.render();
  const tap = (selector: string) => view.element.querySelector<HTMLElement>(selector)?.click();
  return { view, refresh, tap };
}

beforeEach(() => {
  giveCatalogue({ bait: [{ item_id: 3, type: "brie_cheese", name: "Brie" }] });
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
});

test("the last free gift of the day: what is left waits until midnight", async () => {
  // Without fake timers this replaces the date alone, so promises and timeouts still run. Thirty
  // seconds are left until midnight UTC, hence the "30s" below.
  vi.setSystemTime("2023-03-01T23:59:30Z");
  answer("action/claimgift/wx_me/a/a", { requests: { success: 1 } });
  const { view, tap } = open(1);
  tap(".claimButton");
  await settled();
  expect(textOf(view.element.querySelector(".claimAll"))).toBe(
    "You can claim more gifts in 30s Claim All",
  );
  expect(view.element.querySelector(".claimAllButton")?.className).toContain("disabled");
  expect(textOf(view.element.querySelector(".waitingGift"))).toContain("Claimed");
  // Just after midnight, a wait counted to the following midnight would read 23h. Rendering again
  // must not show that.
  vi.setSystemTime("2023-03-02T00:00:01Z");
  expect(textOf(view.render().element.querySelector(".claimAll"))).not.toMatch(/23h/);
  view.close();
  vi.useRealTimers();
});

// Free claims limit only free gifts: with none left, a paid gift still keeps the button gold. The
// look is matched as one piece of the class name, so "disabled explains" needs both classes side
// by side in this order.
test.each([
  ["gift", 1, "gold"],
  ["gift", 0, "disabled explains"],
  ["paidgift", 0, "gold"],
])("with a %s and %i free claims left, all can be claimed: %s", (channel, numLeft, look) => {
  const { view } = open(numLeft, [waiting("a", channel)]);
  expect(view.element.querySelector(".claimAllButton")?.className).toContain(look);
});

test.each([
  ["free ones first", FREE, PAID],
  ["wrapped ones first", PAID, FREE],
])("claiming all, %s: two boxes, then one refresh", async (_, quick, slow) => {
  // Does nothing until the slow request is made. Then the promise puts its resolve here, and the
  // test decides when that answer arrives.
  let arrive = (_: object) => {};
  answer(quick, { requests: { success: 1, claimed_gifts: ["a"] } });
  answer(slow, () => new Promise(resolve => (arrive = resolve)));
  const { refresh, tap } = open(5);
  tap(".claimAllButton");
  // The first box must come while the other request is still open; only then is the slow answer
  // let go.
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  arrive({ requests: { success: 1, claimed_gifts: ["b", "c"] } });
  await vi.waitFor(() => expect(boxes).toHaveLength(2));
  // Whichever half answers first, its box replaces what is open and the later one doesn't.
  expect(boxes.map(({ replace }) => replace)).toEqual([true, false]);
  boxes[0]?.onClose?.();
  await settled();
  expect(refresh).not.toHaveBeenCalled();
  boxes[1]?.onClose?.();
  await settled();
  expect(refresh).toHaveBeenCalledOnce();
});

// The free half is refused in both rows. The last column is the status of the paid half, so the
// second row has nothing claimed at all and still expects one refresh.
test.each([
  ["one half", { requests: { success: 1, claimed_gifts: ["c"] } }, 200],
  ["all", { error: { code: 400, message: "Nor now" } }, 400],
])(
  "%s of claiming all is refused: each box waits for its turn, then the list comes anew",
  async (_, paid, status) => {
    answer(FREE, { error: { code: 400, message: "Not now" } }, { status: 400 });
    answer(PAID, paid, { status });
    const { refresh, tap } = open(5);
    tap(".claimAllButton");
    await vi.waitFor(() => expect(boxes).toHaveLength(2));
    expect(boxes.map(({ replace }) => replace)).toEqual([true, false]);
    for (const box of boxes) box.onClose?.();
    await settled();
    expect(refresh).toHaveBeenCalledOnce();
  },
);

test("who has gone back meanwhile isn't brought to the gifts again", async () => {
  let arrive = (_: object) => {};
  answer(FREE, { requests: { success: 1, claimed_gifts: ["a"] } });
  answer(PAID, () => new Promise(resolve => (arrive = resolve)));
  const { refresh, tap } = open(5);
  tap(".claimAllButton");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  // Another screen becomes the current one while the paid half is unanswered. The late answer and
  // the closed box must then not ask for a refresh.
  enterScreen({});
  arrive({ requests: { success: 1, claimed_gifts: [] } });
  boxes[0]?.onClose?.();
  await settled();
  expect(refresh).not.toHaveBeenCalled();
});

test("a player who may not exchange gifts reads why, and no other box comes", async () => {
  for (const path of [FREE, PAID])
    answer(path, { error: { code: 102, message: "" } }, { status: 400 });
  const { refresh, tap } = open(5);
  tap(".claimAllButton");
  await settled();
  // A second round gives a further box or a refresh time to turn up before their absence is
  // checked.
  await settled();
  expect(boxes.at(-1)?.title).toBe("Gifting Unavailable");
  expect(refresh).not.toHaveBeenCalled();
});
