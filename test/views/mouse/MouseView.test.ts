/*
 * Checks a mouse's page: its caption, places, hunting totals, crowns, weaknesses and portrait, and
 * the strip that leads to its neighbours in the group. The setup gives three mice in two groups
 * and a player with 500 catches of the first, and open then appends a page to the document, where
 * the tests read it and switch its tabs.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { MouseView } from "#views/mouse/MouseView";
import { giveCatalogue } from "../../catalogue";
import { redrawn } from "../../redrawn";
import { texts } from "../../screen";

let user: UserModel;

const caught = (mouse_id: number, num_catches: number) => ({
  mouse_id,
  num_catches,
  num_misses: 4,
  total_weight: 0,
  heaviest_catch: 0,
});

function open(type: string): void {
  const model = globals.objectFactory.getMouse(type);
  // A wrong type in a test fails here with its name instead of somewhere inside the view.
  if (!model) throw new Error(type);
  document.body.append(new MouseView({ user, model }).render().element);
}

const tapTab = (name: string) =>
  document.querySelector<HTMLElement>(`[data-tabname=${name}]`)?.click();

beforeEach(() => {
  const mouse = (mouse_id: number, type: string, group: string) => ({
    mouse_id,
    type,
    name: type,
    group,
    image: `${type}.png`,
    silhouette: "shape.png",
    weaknesses: { arcn: 1, hdr: 3, law: 1 },
  });
  giveCatalogue({
    mice: [
      mouse(1, "baker", "millers"),
      mouse(2, "miller", "millers"),
      mouse(3, "read", "zzlibrary"),
    ],
    mice_groups: [
      { type: "millers", name: "Bakers", mouse_ids: { 2: 1, 3: 2 } },
      { type: "zzlibrary", name: "Librarians", mouse_ids: { 2: 3 } },
    ],
    power_types: ["arcn", "hdr", "law", "phscl"].map(type => ({ type, name: type })),
    environments: [
      { environment_id: 5, type: "windmill", name: "Windmill", mouse_ids: ["1"] },
      { environment_id: 6, type: "harbour", name: "Harbour", mouse_ids: [3] },
    ],
  });
  // Mouse 3 has a record with no catches, which must count the same as never caught. Mouse 2 has
  // no record at all.
  user = new UserModel({ mice: [caught(1, 500), caught(3, 0)] });
});

test("a mouse's page tells the player's hunts for it, where it lives and what it fears", () => {
  open("baker");
  // The caption takes the group's name, not its type, and puts an article before Bakers but none
  // before Librarians.
  expect(texts("header .caption")).toEqual(["of The Bakers"]);
  expect(texts(".placeLinks a")).toEqual(["Windmill"]);
  tapTab("statistics");
  expect(texts(".totals dd")).toEqual(["500", "4"]);
  expect(texts(".completed b")).toEqual(["Bronze Crown", "Silver Crown", "Gold Crown"]);
  tapTab("guide");
  // The strongest effect comes first: hdr with 3, then arcn and law with 1 each. Last is phscl,
  // for which the mouse has no value.
  expect(texts(".effects li")).toEqual(["hdr", "arcn", "law", "phscl"]);
});

test("a mouse that was never caught is a mere shape, until it is caught", async () => {
  open("read");
  const portrait = () => document.querySelector(".portrait img")?.getAttribute("src");
  expect([texts("header .caption"), portrait()]).toEqual([["of Librarians"], "shape.png"]);
  // One catch turns the silhouette into the real image without opening the page again.
  user.getUserMouseCollection().set([caught(3, 1)]);
  await redrawn();
  expect(portrait()).toBe("read.png");
});

test("the next mouse of the strip keeps the tab, and the way back doesn't lead through it", () => {
  const went: unknown[] = [];
  const note = (...visit: unknown[]) => went.push(visit);
  Dispatcher.on("route.navigate", note);
  // Faked before the page opens, so that the timers started by scrolling run on the test's clock.
  vi.useFakeTimers();
  open("baker");
  tapTab("statistics");
  const strip = document.querySelector(".viewMouseThumbnailScroller");
  // Without a layout nothing has a size, and a mouse counts as one pixel wide.
  if (strip) strip.scrollLeft = 1;
  strip?.dispatchEvent(new Event("scroll"));
  // The strip acts on a scroll only after a delay, which this lets pass.
  vi.advanceTimersByTime(200);
  // The miller has no record, so zeros show that the statistics tab stayed open and now tells of
  // the new mouse.
  expect([texts("h2"), texts(".totals dd")]).toEqual([["miller"], ["0", "0"]]);
  // With replace, the visit takes the place of the current one in the history.
  expect(went).toEqual([["mice/millers/miller", { replace: true }]]);
  Dispatcher.off("route.navigate", note);
});
