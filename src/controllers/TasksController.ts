import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { getHunter } from "#core/getHunter";
import { showBox } from "#core/showBox";

/** What there is to do where the player is. */
export const TasksController = {
  /** `page`: the name of a tab; `subtab`: of one that it has itself. */
  showTasks(page?: string, subtab?: string): Promise<void> {
    return openScreen({
      title: "Tasks",
      back: true,
      view: async () => {
        const { TasksView } = await import("#views/tasks/TasksView");
        return new TasksView({ model: getHunter(), page, subtab });
      },
    });
  },

  /** Of an address that isn't the place's own. */
  showPlace(): void {
    Dispatcher.trigger("route.navigate", "tasks", { trigger: true, replace: true });
  },

  showTasksHelp(): Promise<void> {
    return openScreen({
      title: "Area Help",
      back: true,
      message: "Looking up stats...",
      view: async () => {
        const { slideShows } = await import("#views/environment_help/slideShows");
        const place = getHunter().getEnvironment()?.get("type") ?? "";
        const slideShow = slideShows[place];
        if (!slideShow) {
          Dispatcher.trigger("route.navigate", "camp", { trigger: true, replace: true });
          return undefined;
        }
        const { SlideShowView } = await import("#views/SlideShowView");
        return new SlideShowView(slideShow, place);
      },
    });
  },

  showZurerirori(): Promise<void> {
    return openScreen({
      title: "Zanderfell",
      back: true,
      request: {
        path: "get/zurerirori",
        error: () => showBox("Zurerirori Unavailable", "Zurerirori is currently unavailable"),
      },
      view: async () => new (await import("#views/ClosedRegionView")).ClosedRegionView(),
    });
  },
};
