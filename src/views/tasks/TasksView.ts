/*
 * Puts the tasks screen together from tabs and rebuilds them when the player travels. `tabsOf`
 * describes the tabs for the state that the model has at that moment, and `TabsView` shows them.
 * Each `view` is a function, so a tab's view is made, and for the tabs after the first its module
 * imported, only when it is called.
 */
import { Dispatcher } from "#core/Dispatcher";
import { nameScreen } from "#core/screen/nameScreen";
import { needsUpdate } from "#core/server/eventYear";
import { eventsOf, SPRING_EGG_HUNT } from "#models/EventData";
import { readCrystalLibraryProgress } from "#models/locationStats/zugzwang_library";
import type { UserModel } from "#models/UserModel";
import { labels } from "#templates/views/tasks/TasksView";
import { type Tab, TabsView } from "#ui/TabsView";
import { propertyCount } from "#utils/ObjectUtil";
import { openPlace } from "#views/environment_stat/openPlace";

/** The tasks: the player's place, and the other tabs that are open at the time. */
export class TasksView extends TabsView {
  /** `page`: the name of the tab that opens first; `subtab`: that of the tab inside it. */
  constructor({ model, page, subtab }: { model: UserModel; page?: string; subtab?: string }) {
    // `subtab` counts for this first list only; the list made after a journey has none.
    super(tabsOf(model, subtab), page);
    this.element.classList.add("tasksView", "screen");
    this.listenTo(model, "change:environment_id", () => this.showNewPlace(model));
  }

  /** Opens a tab. Some places have a title of their own, which disappears with them. */
  override open(name?: string): Promise<void> {
    // The title is set before the tab opens, so that a place can still put its own over it.
    nameScreen({ back: true, title: "Tasks" });
    return super.open(name);
  }

  private async showNewPlace(model: UserModel): Promise<void> {
    // `isHidden` is a plain value from the time when the list was made, so the list is made anew
    // before the tab opens. Scrolling waits until `goTo` has finished.
    this.tabs = tabsOf(model);
    await this.goTo("hud");
    Dispatcher.trigger("ui.scrollTo", { target: this.element });
  }
}

const tabsOf = (model: UserModel, subtab?: string): Tab[] => [
  {
    name: "hud",
    title: labels.hud,
    address: "tasks/page/hud",
    view: () => openPlace(model),
  },
  {
    name: "treasure",
    title: labels.treasure,
    address: "tasks/page/treasure",
    message: "Unrolling list...",
    view: async () => new (await import("#views/TreasureMapView")).TreasureMapView({}),
  },
  {
    name: "daily",
    title: labels.daily,
    address: "tasks/page/daily",
    isHidden: !model.get("can_see_daily"),
    view: async () => {
      const { DailyRewardView } = await import("#views/tasks/DailyRewardView");
      return new DailyRewardView({ model });
    },
  },
  {
    name: "dovivezodad",
    title: labels.dovivezodad,
    address: "tasks/page/dovivezodad/eggHunt",
    isHidden: !eventsOf(model)[SPRING_EGG_HUNT],
    // The event is looked up again, because it may have ended since the list was made; the
    // player's place then opens instead. `needsUpdate` is asked after the import, and if it says
    // yes there is no view at all.
    view: async () => {
      if (!eventsOf(model)[SPRING_EGG_HUNT]) return openPlace(model);
      const { SpringEggHuntView } = await import("#views/environment_stat/SpringEggHuntView");
      return needsUpdate() ? undefined : new SpringEggHuntView({ model, selected_tab: subtab });
    },
  },
  {
    name: "crystalLibrary",
    title: labels.crystalLibrary,
    address: "tasks/page/crystalLibrary",
    isHidden:
      propertyCount(model.read("crystal_library_progress", readCrystalLibraryProgress)) === 0,
    view: async () => {
      const { CrystalLibraryProgressView } = await import(
        "#views/environment_stat/CrystalLibraryProgressView"
      );
      return new CrystalLibraryProgressView(model);
    },
  },
];
