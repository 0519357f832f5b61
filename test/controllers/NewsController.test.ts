/*
 * Checks the news pages by their text: the list, the archive and a single post. The player's news
 * record comes from a replaced Session.getUser, while archives and single posts come from stubbed
 * replies, so each test sets both before it calls the controller. Opening the list also reports
 * the newest post as read, which is why the requests are compared too.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { NewsController } from "#controllers/NewsController";
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { showScreens, textOf, texts } from "../screen";
import { answer, requests } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));
/**
 * vi.mock is moved above the rest of the module, so the function its factory uses must be created
 * by vi.hoisted; an ordinary constant wouldn't be initialised yet.
 */
const showPremiumItem = vi.hoisted(() => vi.fn());
vi.mock("#views/MessagePremiumItemView", () => ({ showPremiumItem }));

showScreens();

/**
 * The poster's name carries markup on purpose: it has to appear as written, not as italics.
 */
const post = (id: number, more: object = {}) => ({
  id: String(id),
  category: "gdn",
  title: `Title ${id}`,
  subtitle: "",
  description: "",
  body: "",
  date: `Day ${id}`,
  poster_name: "<i>Otto</i>",
  poster_snuid: "wx_otto",
  ...more,
});

/**
 * Called without news it gives a player whose record has none, which the pages must bear.
 */
function play(news?: object): void {
  vi.spyOn(Session, "getUser").mockReturnValue(new UserModel({ news } as never));
}

beforeEach(() => answer("action/newsposts", {}));

test("the news: the latest on top, the others beside one another, and all of it read", async () => {
  // A group may be an object with numbered keys or a list, and both are read in order. Post 8 is
  // in both groups: it appears among the recent posts and once more as a row under its date.
  play({ gdn: { 0: post(9), 1: post(8, { category: "ptc" }), 2: post(7) }, ptc: [post(8)] });
  await NewsController.showNewsPostList();
  expect(texts(".currentPost h3, .recentPosts h3")).toEqual(["Title 9", "Title 8", "Title 7"]);
  expect(texts(".linkRow")).toEqual(["Day 8"]);
  // One report with the id of the top post, 9, covers the older ones; the exact comparison rules
  // out a request per post.
  expect(requests).toEqual([
    { path: "action/newsposts", fields: expect.objectContaining({ id: "9" }) },
  ]);
});

// Patch notes alone are still something to show, so the empty message stays away, but they don't
// become the current post. In neither case is anything reported as read.
test.each([
  ["without a record", undefined, true],
  ["with patch notes alone", { gdn: null, ptc: [post(8)] }, false],
])("%s nothing is called current", async (_name, news, isEmpty) => {
  play(news);
  await NewsController.showNewsPostList();
  expect(texts(".currentPost")).toEqual([]);
  expect(textOf(document.body)?.includes("There are no recent news posts to show.")).toBe(isEmpty);
  expect(requests).toEqual([]);
});

test("a post without a title goes by its date; one that is gone leads to the news", async () => {
  play({ gdn: [post(9)] });
  answer("get/newsposts", { archived: [post(3, { category: "ptc", title: "" }), post(2)] });
  await NewsController.showNewsPostArchivesList();
  expect(texts(".pictureRow .name, .state")).toEqual(["Day 3", "PATCH", "Title 2", "NEWS"]);
  answer("get/newspost/3", post(3, { title: "" }));
  await NewsController.showNewsPost("3");
  expect(texts("h1, footer")).toEqual(["Day 3", "Posted Day 3 by <i>Otto</i>"]);
  // Four ways in which a reply can hold no post. Each must end at the news list with post 9 on
  // top, not at an empty page.
  for (const nothing of [[], {}, "null", '""']) {
    answer("get/newspost/4", nothing);
    await NewsController.showNewsPost("4");
    expect(texts(".currentPost h3")).toEqual(["Title 9"]);
  }
});

test("a post shows places, and its button the product of this phone's store", async () => {
  play();
  giveCatalogue({});
  globals.objectFactory.donationRewardCollection.reset([
    { externalSku: "basket_ios" },
    { externalSku: "basket_google" },
  ] as never);
  answer(
    "get/newspost/5",
    post(5, {
      body: `<div class="environmentImage fort_rox"></div><div class="environmentImage moon"></div>
        <a href="#" class="donationButton" data-type-ios="basket_ios" data-type-android="basket_google">Buy</a>`,
    }),
  );
  await NewsController.showNewsPost("5");
  const images = [...document.querySelectorAll<HTMLElement>(".environmentImage")];
  expect(images.map(({ style }) => style.backgroundImage)).toEqual([
    expect.stringContaining("images/environments/fort_rox.jpg"),
    "",
  ]);
  const button = document.querySelector<HTMLElement>(".donationButton");
  button?.click();
  // The platform changes between two clicks on the same button, so the product has to be chosen at
  // the click and not when the post is drawn.
  vi.spyOn(Client, "isNative").mockReturnValue(true);
  vi.spyOn(Client, "isAndroid").mockReturnValue(true);
  button?.click();
  expect(showPremiumItem.mock.calls.map(([product]) => product.get("externalSku"))).toEqual([
    "basket_ios",
    "basket_google",
  ]);
});
