/*
 * Shows the pollution of a place, who may hunt there, and what the player should do next.
 * `content` gathers titles, items, countdown and advice from the stats and the object factory, and
 * gives them to the template. Taps on items and on the advice button all end in `helpWith`, which
 * arms, opens a page or explains, depending on the item and the number owned. The refining button
 * posts a quest action instead.
 */
import { html } from "lit-html";
import { arm } from "#actions/arm";
import { Dispatcher } from "#core/Dispatcher";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type PollutionOutbreakLocationStats,
  readPollutionOutbreak,
} from "#models/locationStats/pollution_outbreak";
import type { OwnedItem } from "#models/ownedItem";
import type { TitleModel } from "#models/TitleModel";
import { pollutionOutbreak } from "#templates/views/environment_stat/PollutionOutbreakView";
import type { Advice } from "#ui/advice";
import { picture } from "#ui/art";
import { CountdownView } from "#ui/CountdownView";
import { toShortCountDown } from "#utils/DateUtil";
import { markup } from "#utils/markup";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

const POLLUTINUM = "crude_pollutinum_stat_item";
/**
 * In order of preference: `getHelp` takes the first one that the player owns, and names the first
 * of all if there is none.
 */
const BAITS = ["super_radioactive_blue_cheese", "magical_radioactive_blue_cheese"];

/** Charms that help here, each with its reason and its recipe. */
const CHARMS: [type: string, hint: string, recipe: string][] = [
  ["staling_trinket", "Attract mice that drop Soapy Suds", "rotten_charm"],
  ["super_staling_trinket", "Attract even more mice that drop Soapy Suds", "super_rotten_charm"],
  ["soap_trinket", "Boost your trap's effectiveness during a toxic spill!", "soap_trinket_recipe"],
  [
    "super_soap_trinket",
    "Boost your trap's effectiveness even more during a toxic spill!",
    "super_soap_trinket_recipe",
  ],
];

/** Classification of an item → the page of the inventory that has it. */
const SHELVES: Record<string, string> = {
  trinket: "inventory/browse/trinket",
  convertible: "inventory/browse/adventuring",
};

/** A hill with green pollution. The less there is of it, the more hunters are let in. */
export class PollutionOutbreakView extends HeadsUpDisplayView<PollutionOutbreakLocationStats> {
  protected override readStats = readPollutionOutbreak;
  /**
   * Made once and kept as a child. `content` only sets its target time anew.
   */
  private readonly countdown = this.addChild(
    new CountdownView({
      // Zero and negative seconds, which may occur once the time is over, get words instead of a
      // number.
      format: seconds => (seconds > 0 ? toShortCountDown(seconds) : "Less than a second"),
    }),
  );

  /**
   * The item's type travels in the data of the tapped element, so rows and the advice button share
   * one handler.
   */
  protected override taps = {
    ".levelHint": () => this.explainLevel(),
    ".refiningButton": () =>
      this.postActionQuest("toggle_refining", "pollution_outbreak", {
        proof: this.proofBy(({ is_refining }) => is_refining),
      }),
    ".itemHelp": ({ dataset }: HTMLElement) => this.helpWith(this.owned(dataset.type ?? "")),
  };

  protected override content() {
    const { titles, current_title, next_title_timestamp } = this.stats;
    // Titles that the factory doesn't know are dropped here, so the indexes below count known
    // titles only.
    const known = titles.flatMap(title => globals.objectFactory.getTitle(title) ?? []);
    const current = globals.objectFactory.getTitle(current_title);
    // With five known titles and the current one at index 2, those at 2, 3 and 4 are admitted. The
    // list must therefore run from the lowest rank to the highest.
    return pollutionOutbreak({
      stats: this.stats,
      // If the server's title isn't in the list, all hunters are let in.
      titles: known.map((title, index) => ({
        ...title.attributes,
        isAdmitted: index >= known.indexOf(current as TitleModel),
      })),
      current: current?.attributes,
      countdown: this.countdown.to(next_title_timestamp),
      pollutinum: this.owned(POLLUTINUM),
      charms: CHARMS.map(([type, hint]) => ({ ...this.owned(type), hint })),
      help: this.getHelp(),
    });
  }

  /** The most important thing that the player has to do first. */
  private getHelp(): Advice | undefined {
    // `map` calls `owned` without its object, so that function must not depend on being called as
    // a method.
    const baits = BAITS.map(this.owned);
    // With 0 of the first bait and 5 of the second, the second is chosen and the button says "Arm
    // it!". With none of either, the first is chosen and the button says "Buy some!".
    const bait = baits.find(({ quantity }) => quantity > 0) ?? baits[0];
    // Either bait will do, so one armed bait is enough to skip this advice. The button's class and
    // data lead its tap to `helpWith`, which does what the button's text promises.
    if (bait && !baits.some(({ isArmed }) => isArmed))
      return {
        text: html`You must arm ${markup(bait.name)} to attract mice in this area!`,
        button: bait.quantity > 0 ? "Arm it!" : "Buy some!",
        class_name: "itemHelp",
        data: { type: bait.type },
      };
    // The trap is checked only when the bait is right, so the player sees one piece of advice at a
    // time.
    if (this.model.getTrap().getPowerType() === "hdr") return undefined;
    return {
      text: "You need to arm a hydro trap if you want any chance of catching mice in this area!",
    };
  }

  private explainLevel(): void {
    const { is_rising, next_title_type } = this.stats;
    const title = globals.objectFactory.getTitle(next_title_type)?.attributes;
    showBox(
      "Contamination Level",
      html`<p class="withPictures">The contamination level is currently ${is_rising ? "rising" : "falling"}!<br><br>
        The next level will allow access to hunters with the rank of
        ${picture(title?.icon, title?.name)} ${markup(title?.name)} and higher!</p>`,
    );
  }

  /**
   * Splits on the number owned: an item in stock is put to use, a lacking one is to be obtained.
   */
  private helpWith(item: OwnedItem): void {
    const classification = globals.objectFactory.getItem(item.type)?.get("classification") ?? "";
    const isBait = BAITS.includes(item.type);
    if (item.quantity > 0) {
      // An owned item that is neither bait nor on one of the `SHELVES` does nothing when tapped.
      if (isBait) arm(item.id ?? 0, { failed: () => showBox("Error", "Could not arm") });
      else if (SHELVES[classification]) goTo(SHELVES[classification]);
      return;
    }
    // Charms have a recipe, and baits are sold in the shop. Whatever remains, such as the
    // pollutinum, gets a message that tells where to collect it.
    const recipe = CHARMS.find(([type]) => type === item.type)?.[2];
    if (recipe) goTo(`crafting/recipe/${recipe}`);
    else if (isBait) goTo("shops/bait");
    else {
      const message = html`Collect ${markup(item.name)} from the mice here!`;
      const view = new MessageCharacterBoxView({ message, buttonText: "OK" });
      Dispatcher.trigger("ui.showOverlayView", { view, overlay: true });
    }
  }
}
