import { leaveBlankPage, openScreen, openWholePage } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { redirectTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { readFloatingIslands } from "#models/locationStats/floating_islands";
import { findOffer, HUT, NUMERALS } from "#models/places/boilingCauldrons";
import type { View } from "#ui/View";
import { anything, record } from "#utils/read";
import { isOnPad } from "#views/environment_stat/FloatingIslandsUtil";
import type { PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

const SKY = "floating_islands";

/**
 * Opens a page of one place. A player who comes to it from elsewhere, by Back or by an old link, finds the
 * tasks of the present place.
 */
function openPageOf(
  place: string,
  screen: { title: string; backHref?: string },
  make: (options: PlaceOptions) => Promise<View | undefined>,
): Promise<void> {
  return openScreen({
    ...screen,
    back: true,
    isLocal: true,
    view: async () => {
      const model = getPlayer();
      const isHere = model.getPlaceType() === place;
      const view = isHere ? await make({ model, environment_type: place }) : undefined;
      if (!view) TasksController.showPlace();
      return view;
    },
  });
}

/** Whether the airship is at home: while it is out among the islands, no other one can be chosen. */
const isAirshipHome = (): boolean =>
  isOnPad(getPlayer().read("location_stats", readFloatingIslands));

const readGame = record({ egg_sweeper: anything });

/** The screens about what there is to do in the player's place. */
export const TasksController = {
  /** `page`: the name of a tab; `subtab`: the name of a tab inside that one. */
  showTasks(page?: string, subtab?: string): Promise<void> {
    return openScreen({
      title: "Tasks",
      back: true,
      message: page === "treasure" ? "Unrolling list..." : undefined,
      view: async () => {
        const { TasksView } = await import("#views/tasks/TasksView");
        return new TasksView({ model: getPlayer(), page, subtab });
      },
    });
  },

  /** Shows the place at an address that isn't the place's own. */
  showPlace(): void {
    redirectTo("tasks");
  },

  showTasksHelp(): Promise<void> {
    return openScreen({
      title: "Area Help",
      back: true,
      message: "Looking up stats...",
      view: async () => {
        const { findSlideShow } = await import("#views/environment_help/findSlideShow");
        const place = getPlayer().getPlaceType();
        const slideShow = await findSlideShow(place);
        if (!slideShow) return redirectTo("camp");
        const { SlideShowView } = await import("#views/SlideShowView");
        return new SlideShowView(slideShow, place);
      },
    });
  },

  showFloatingIslandsAdventureBoard(): Promise<void> {
    return openPageOf(SKY, { title: "Sky Map" }, async options => {
      if (!isAirshipHome()) return undefined;
      const { FloatingIslandsAdventureBoardView: BoardView } = await import(
        "#views/environment_stat/FloatingIslandsAdventureBoardView"
      );
      return new BoardView(options);
    });
  },

  /** `tab`: "upgrades" or "customize". `isHighlighted`: "true" shows the way to the rocket boosters. */
  showFloatingIslandsWorkshop(tab?: string, isHighlighted?: string): Promise<void> {
    return openPageOf(SKY, { title: "Workshop" }, async options => {
      const { FloatingIslandsWorkshopView: WorkshopView } = await import(
        "#views/environment_stat/FloatingIslandsWorkshopView"
      );
      return new WorkshopView({
        ...options,
        selected_tab: tab,
        is_highlight_rocket_booster: isHighlighted === "true",
      });
    });
  },

  showFloatingIslandsGateBoard(): Promise<void> {
    return openPageOf(SKY, { title: "Launch Console" }, async options => {
      if (!isAirshipHome()) return undefined;
      const { FloatingIslandsGateBoardView: GateBoardView } = await import(
        "#views/environment_stat/FloatingIslandsGateBoardView"
      );
      return new GateBoardView(options);
    });
  },

  /** `slot`: "0" or "1". `category`: the list that is open. */
  showBoilingCauldronBrew(slot: string, category: string): Promise<void> {
    const numeral = NUMERALS[Number(slot)];
    const screen = { title: `Brew Cauldron ${numeral ?? ""}`, backHref: "#/tasks" };
    return openPageOf(HUT, screen, async ({ model }) => {
      if (!numeral) return undefined;
      const { HalloweenBoilingCauldronBrewView } = await import(
        "#views/environment_stat/HalloweenBoilingCauldronBrewView"
      );
      return new HalloweenBoilingCauldronBrewView({ model, slot: Number(slot), tab: category });
    });
  },

  /** `category`: "cheese" for what is brewed, "potion" for what is bought. */
  showBoilingCauldronRecipeDetailed(category: string, type: string): Promise<void> {
    return openPageOf(HUT, { title: "View Item" }, async ({ model }) => {
      if (!findOffer(model, category, type)) return undefined;
      const { HalloweenBoilingCauldronRecipeDetailedView } = await import(
        "#views/environment_stat/HalloweenBoilingCauldronRecipeDetailedView"
      );
      return new HalloweenBoilingCauldronRecipeDetailedView({ model, category, type });
    });
  },

  showZurerirori(): Promise<void> {
    const showClosed = () =>
      showBox("Zurerirori Unavailable", "Zurerirori is currently unavailable", {
        onClose: leaveBlankPage,
      });
    return openWholePage({
      message: "Loading...",
      request: {
        path: "get/zurerirori",
        read: readGame,
        error: showClosed,
      },
      view: async ({ egg_sweeper }) => {
        if (!egg_sweeper) {
          showClosed();
          return undefined;
        }
        const { ZurEriroriView } = await import("#views/environment_stat/ZurEriroriView");
        return new ZurEriroriView({ model: getPlayer(), stats: egg_sweeper, back: true });
      },
    });
  },
};
