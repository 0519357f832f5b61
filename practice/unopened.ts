/*
 * Builds views of past events, several of them with sample data, and opens one of them by its
 * name. Each entry of the table holds an async maker for its view, and may hold settings for the
 * page's address. `openOnceReady` looks the name up and reloads the page if the address lacks one
 * of those settings. Otherwise it waits for the first `ui.gameContent` and hands the current
 * player to the maker. An entry with `show` displays the view itself; the others open as a page.
 */
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { showPopup } from "#ui/showPopup";
import type { View } from "#ui/View";

interface Unopened {
  /** Settings of the page, without which there would be nothing to see. */
  settings?: string;
  /**
   * Read only for an entry without `show`, where it goes to `ui.openPage`.
   */
  title: string;
  /**
   * Called with `getPlayer()` after `ui.gameContent`, so a maker runs in a game that has opened.
   * Makers that need no player leave the parameter out.
   */
  view: (user: UserModel) => Promise<View>;
  /** Shows a popup in place of a screen: `show: showPopup`. */
  show?: (view: View) => void;
}

/**
 * The title of such an entry goes unread, because `show` is set and `openOnceReady` then skips the
 * branch that opens a page.
 */
const popup = (settings: string, view: Unopened["view"]): Unopened => ({
  settings,
  title: "",
  view,
  show: view => showPopup(view),
});

/**
 * The views of `src/views/past_events/`, whose events are over: nothing in the game opens them any more.
 * "/?view=MontereyView" does, and so does the page of pieces.
 */
export const unopened: Record<string, Unopened> = {
  MontereyView: {
    settings: "title=journeyman",
    title: "Spring Hunt",
    // The import stands inside the maker, so this table doesn't load the view's module itself:
    // that waits until the maker runs. The makers below do the same.
    view: async user => {
      const { MontereyView } = await import("#views/past_events/MontereyView");
      const places = {
        windmill: "apprentice",
        harbour: "apprentice",
        mountain: "initiate",
        laboratory: "journeyman",
        dojo: "master",
        catacombs: "grandmaster",
        iceberg: "lord_lady",
      };
      // Turns each pair into a record, in the order written above: the first is `{
      // environment_type: "windmill", title_requirement: "apprentice" }`.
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
      const { LunarNewYearCruiseView } = await import("#views/past_events/LunarNewYearCruiseView");
      return new LunarNewYearCruiseView({ model, environment_type: "special_event_location" });
    },
  },
  BirthdayNewspaperView: {
    settings: "location=special_event_location",
    title: "Birthday",
    view: async model => {
      const { BirthdayNewspaperView } = await import("#views/past_events/BirthdayNewspaperView");
      return new BirthdayNewspaperView({ model });
    },
  },
  HalloweenStockpileLocationView: {
    settings: "event=halloween,spooky_shuffle",
    title: "Ghostship",
    view: async model => {
      const { HalloweenStockpileLocationView: StockpileView } = await import(
        "#views/past_events/HalloweenStockpileLocationView"
      );
      return new StockpileView({ model });
    },
  },
  MessageHalloween2017View: popup("event=halloween", async model => {
    const { MessageHalloween2017View } = await import(
      "#views/past_events/MessageHalloween2017View"
    );
    return new MessageHalloween2017View({ model });
  }),
  MessageHalloweenStockpile2017View: popup("event=halloween:regions", async model => {
    const { MessageHalloweenStockpile2017View: RegionsView } = await import(
      "#views/past_events/MessageHalloweenStockpile2017View"
    );
    return new RegionsView({ model });
  }),
  MessageHalloweenRewardView: popup("event=halloween", async model => {
    const { MessageHalloweenRewardView } = await import(
      "#views/past_events/MessageHalloweenRewardView"
    );
    // The picture's path follows from the type: `brie_cheese` gives
    // `/images/item/brie_cheese.svg`.
    const treat = (name: string, type: string, quantity: number) => ({
      name,
      thumb: `/images/item/${type}.svg`,
      quantity,
    });
    // One neighborhood has a mouse with items of its own, the other leaves `mice` out, so the view
    // meets both shapes.
    return new MessageHalloweenRewardView({
      model,
      rewards: {
        neighborhoods: [
          {
            name: "The Home Shores",
            mice: [
              {
                name: "Grey",
                thumb: "/images/mouse/grey.svg",
                items: [treat("Brie Cheese", "brie_cheese", 12)],
              },
            ],
            items: [treat("Gold", "gold_stat_item", 2500)],
          },
          { name: "The Deep Woods", items: [treat("Power Charm", "power_trinket", 2)] },
        ],
      },
    });
  }),
  MessageHalloweenView: popup("event=halloween,spooky_shuffle", async model => {
    const { MessageHalloweenView } = await import("#views/past_events/MessageHalloweenView");
    return new MessageHalloweenView({ model });
  }),
  WinterHuntRewardPopupView: popup("", async () => {
    const { WinterHuntRewardPopupView } = await import(
      "#views/past_events/WinterHuntRewardPopupView"
    );
    return new WinterHuntRewardPopupView({
      rewards: [
        { slot: "quality_level_common_slot_1", type: "brie_cheese", qty: 20 },
        { slot: "quality_level_common_slot_2", type: "gold_stat_item", qty: 4000 },
        { slot: "quality_level_exceptional_slot_1", type: "rare_map_dust_stat_item", qty: 1 },
        { slot: "quality_level_hat_slot_1", type: "super_brie_cheese", qty: 3 },
      ],
    });
  }),
  WinterHuntSmashPopupView: popup("", async () => {
    const { WinterHuntSmashPopupView } = await import(
      "#views/past_events/WinterHuntSmashPopupView"
    );
    return new WinterHuntSmashPopupView({ type: "golem_part_head_stat_item" });
  }),
  WinterHuntTradePopupView: popup("", async () => {
    const { WinterHuntTradePopupView } = await import(
      "#views/past_events/WinterHuntTradePopupView"
    );
    const type = "cheddar_cheese";
    // Asked for when the popup is made, not when the table is. A type that the factory doesn't
    // know gets the id 0.
    const item_id = globals.objectFactory.getItem(type)?.get("item_id") ?? 0;
    return new WinterHuntTradePopupView({
      type,
      shop_items: { crafting_item: { [type]: { item_id, cost: 10 } } },
    });
  }),
  WinterHuntUpgradePopupView: popup("", async () => {
    const { WinterHuntUpgradePopupView } = await import(
      "#views/past_events/WinterHuntUpgradePopupView"
    );
    const golem = { slot: 1, level: 3, can_upgrade: true, next_slot_requirement: 5 };
    return new WinterHuntUpgradePopupView({
      golem,
      reward_levels: { 1: "common", 2: "common", 3: "valuable", 4: "valuable", 5: "exceptional" },
      bonus_rewards: { 3: [["pecan_pecorino_cheese"]], 5: [["super_brie_cheese"]] },
      // Raises the level in the very object that the view was given: 3 becomes 4 at the first call
      // and 5 at the second.
      callback: () => {
        golem.level += 1;
      },
    });
  }),
};

/** Opens a view as soon as the game has opened as usual. The page's address first gets what the view needs. */
export function openOnceReady(name: string): void {
  const found = unopened[name];
  if (!found) return;
  const { settings, title, view, show } = found;
  const address = new URLSearchParams(location.search);
  // Only the names are compared, so a value that the address already has wins. For `MontereyView`,
  // an address without `title` yields `[["title", "journeyman"]]`, while `title=fabled` yields
  // nothing and stays. An entry without settings has nothing missing.
  const missing = [...new URLSearchParams(settings)].filter(([setting]) => !address.has(setting));
  if (missing.length > 0) {
    for (const [setting, value] of missing) address.set(setting, value);
    // This loads the page anew, so nothing is opened now. The new address has every setting, so
    // the next call with this name gets past this branch instead of reloading for ever.
    location.search = address.toString();
    return;
  }
  // `once` keeps later screens from opening the view again. The timeout lets the code that is
  // running at the event finish first.
  Dispatcher.once("ui.gameContent", () =>
    setTimeout(async () => {
      if (show) show(await view(getPlayer()));
      else
        Dispatcher.trigger("ui.openPage", {
          title,
          back: true,
          address: "tasks",
          // The page asks for its view through this function, so the player is read at that
          // moment. The class is added here because the makers don't set it, and popups go without
          // it.
          view: async () => {
            const made = await view(getPlayer());
            made.element.classList.add("screen");
            return made;
          },
        });
    }),
  );
}
