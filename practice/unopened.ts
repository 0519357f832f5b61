import { Dispatcher } from "#core/Dispatcher";
import { getHunter } from "#core/getHunter";
import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";

interface Unopened {
  /** What else the page's address has to set, so that there is something to see. */
  settings?: string;
  title: string;
  view: (user: UserModel) => Promise<View>;
  /** How a popup comes up, in place of a screen: `show: showPopup`. */
  show?: (view: View) => void;
}

/**
 * The views of events that have had their time: no way in the game leads to them any more. "/?view=MontereyView"
 * does, and so does the page of pieces.
 */
export const unopened: Record<string, Unopened> = {
  MontereyView: {
    settings: "title=journeyman",
    title: "Spring Hunt",
    view: async user => {
      const { MontereyView } = await import("#views/environment_stat/MontereyView");
      const places = {
        windmill: "apprentice",
        harbour: "apprentice",
        mountain: "initiate",
        laboratory: "journeyman",
        dojo: "master",
        catacombs: "grandmaster",
        iceberg: "lord_lady",
      };
      const monterey_locations = Object.entries(places).map(
        ([environment_type, title_requirement]) => ({ environment_type, title_requirement }),
      );
      return new MontereyView({ user, model: { monterey_locations } });
    },
  },
  LunarNewYearCruiseView: {
    settings: "location=special_event_location",
    title: "Tasks",
    view: async model => {
      const { LunarNewYearCruiseView } = await import("#views/environment_stat/LunarNewYearView");
      return new LunarNewYearCruiseView({ model, environment_type: "special_event_location" });
    },
  },
  BirthdayNewspaperView: {
    settings: "location=special_event_location",
    title: "Birthday",
    view: async model => {
      const { BirthdayNewspaperView } = await import(
        "#views/environment_stat/BirthdayNewspaperView"
      );
      return new BirthdayNewspaperView({ model });
    },
  },
};

/** The game opens as always, and then the view. */
export function openOnceReady(name: string): void {
  const found = unopened[name];
  if (!found) return;
  const { title, view, show } = found;
  Dispatcher.once("ui.gameContent", () =>
    setTimeout(async () => {
      if (show) show(await view(getHunter()));
      else
        Dispatcher.trigger("ui.openPage", {
          title,
          back: true,
          address: "tasks",
          view: async () => {
            const made = await view(getHunter());
            made.element.classList.add("screen");
            return made;
          },
        });
    }),
  );
}
