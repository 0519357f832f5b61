/*
 * Renders the promotion view for titles and places that each test puts into the catalogue. The
 * user in the session decides which title is celebrated, so the catalogue and the session have to
 * be ready before the view is rendered. The tests check the badges and the lands, and follow the
 * button to the message box or overlays that it asks for through the dispatcher.
 */
import { describe, expect, test, vi } from "vitest";
import { Dispatcher, type MessageBoxOptions, type OverlayRequest } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { AppRouter } from "#routers/AppRouter";
import { Events } from "#utils/Events";
import { LevelUpView } from "#views/LevelUpView";
import { giveCatalogue } from "../catalogue";

test.each([
  ["the badge of the next lower rank gives way", "hero", ["/recruit.svg", "/hero.svg"]],
  ["the lowest rank follows none", "novice", ["/novice.svg"]],
])("%s", (_, type, badges) => {
  // The keys are not in order of rank. Below the hero (30) comes the recruit (20), although the
  // novice (10) is the hero's neighbour in the list, so `display_order` has to decide.
  const RANKS = { hero: 30, novice: 10, recruit: 20, sage: 40 };
  giveCatalogue({
    titles: Object.entries(RANKS).map(([name, display_order], index) => ({
      title_id: index + 1,
      type: name,
      name,
      icon_border: `/${name}.svg`,
      display_order,
    })),
  });
  // Ids count from 1 in the order of the keys: "hero" is at index 0 and gets 1, "novice" gets 2.
  Session.setUser(new UserModel({ title_id: Object.keys(RANKS).indexOf(type) + 1 }));
  const { element } = new LevelUpView().render();
  expect(
    [...element.querySelectorAll(".crest img")].map(image => image.getAttribute("src")),
  ).toEqual(badges);
});

describe("what a promotion opens", () => {
  // Gives the user the title and clicks the view's button. `place` is the type of the user's
  // environment, which matters to a recruit. As the user is female, the title reads "Lady" and not
  // "Lord/Lady".
  const promote = (type: string, place = "meadow") => {
    giveCatalogue({
      environments: [{ environment_id: 1, type: place }],
      titles: [
        {
          title_id: 1,
          type,
          name: "Lord/Lady",
          name_female: "Lady",
          description: "Set foot on the <b>Iceberg</b>.",
        },
      ],
    });
    Session.setUser(new UserModel({ title_id: 1, environment_id: 1, gender: "female" }));
    const view = new LevelUpView().render();
    view.element.querySelector<HTMLElement>(".button")?.click();
  };

  test("is told in a box", () => {
    const boxes: MessageBoxOptions[] = [];
    Dispatcher.once("ui.showMessageBox", box => boxes.push(box));
    promote("lord_lady");
    expect(boxes).toMatchObject([{ title: "As a Lady, you can now:", replace: false }]);
  });

  test("is shown to a recruit by the instructor, once to the map", async () => {
    const router = new Events<{ route: [name: string, parameters: string[]] }>();
    globals.router = router as AppRouter;
    const logEvent = vi.spyOn(WexholtEventTracker, "logEvent").mockImplementation(() => {});
    const shown: OverlayRequest[] = [];
    // Kept under a name so that exactly this handler can be removed below.
    const note = (request: OverlayRequest) => shown.push(request);
    Dispatcher.on("ui.showOverlayView", note);
    promote("recruit");
    // The first overlay doesn't come within the click itself, so the test has to wait for it
    // before it can press the button inside.
    await vi.waitFor(() => expect(shown).toHaveLength(1));
    shown[0]?.view.render().element.querySelector<HTMLElement>(".button")?.click();
    expect(shown[1]?.view.render().element.textContent).toContain("Open the map to travel.");
    Dispatcher.off("ui.showOverlayView", note);

    // Three changes of route, two of them to do with the map, must log `click_map_promotion` just
    // once.
    for (const route of ["navigateMice", "navigateMapLocation", "navigateMap"])
      router.trigger("route", route, []);
    expect(logEvent.mock.calls.map(([event]) => event)).toEqual([
      "meadow_intro_click_next_congrat_recruit",
      "click_map_promotion",
    ]);
  });

  test("is no news to a recruit who is there", async () => {
    const said: (string | null)[] = [];
    // Notes the text and presses the button straight away, so an overlay that this click opened
    // would be noted too. For a recruit already in the town the congratulation is all there is.
    Dispatcher.on("ui.showOverlayView", ({ view }) => {
      said.push(view.render().element.textContent);
      view.element.querySelector<HTMLElement>(".button")?.click();
    });
    promote("recruit", "town_of_duvidaz");
    await vi.waitFor(() => expect(said).toEqual([expect.stringContaining("Congratulations!")]));
  });
});

test("the first places that a title opens are shown, and none that is closed", () => {
  // Five places belong to title 2. The locked one drops out, and of the remaining four the view
  // shows three. Title 1 opens the meadow alone.
  const place = (type: string, title_id: number, status = "active") => ({ type, title_id, status });
  giveCatalogue({
    titles: [{ title_id: 1 }, { title_id: 2 }],
    environments: [
      place("meadow", 1),
      place("iceberg", 2, "locked"),
      ...["harbour", "windmill", "mountain", "laboratory"].map(type => place(type, 2)),
    ].map((each, index) => ({ ...each, environment_id: index + 1, name: each.type })),
  });
  Session.setUser(new UserModel({ title_id: 2 }));
  const { element } = new LevelUpView().render();
  expect(element.querySelectorAll(".lands .scene")).toHaveLength(3);
  Session.setUser(new UserModel({ title_id: 1 }));
  expect(new LevelUpView().render().element.querySelectorAll(".lands .scene")).toHaveLength(1);
});
