/*
 * Connects the state of the desert warpath with its page and its actions. The stats decide in
 * content which mice and items are shown, the template draws them, and taps on the result come
 * back through the selectors in taps. A tap on a mouse opens an information box, whereas the two
 * actions that cost an item go through offer, which checks the stock and asks before anything is
 * posted.
 */
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type DesertWarpathLocationStats,
  readDesertWarpath,
} from "#models/locationStats/desert_warpath";
import { desertWarpath, type Soldier } from "#templates/views/environment_stat/DesertWarpathView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { plainText } from "#utils/markup";
import { DesertWarpathInfoMessageBoxView } from "#views/environment_stat/DesertWarpathInfoMessageBoxView";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "desert_warpath";
/**
 * Item types that are used twice each: to look up what the player owns for the page, and again in
 * the offer when the button is tapped.
 */
const STRIKE = "artillery_strike_stat_item";
const PROJECTOR = "warpath_portal_projector_stat_item";

/** The mice of each wave, in the order in which they are shown. */
const WAVES: Record<string, readonly string[]> = {
  1: ["desert_warrior_weak", "desert_scout_weak", "desert_archer_weak"],
  2: ["desert_warrior", "desert_scout", "desert_archer", "desert_cavalry", "desert_mage"],
  3: [
    "desert_warrior_epic",
    "desert_scout_epic",
    "desert_archer_epic",
    "desert_cavalry_strong",
    "desert_mage_strong",
    "desert_artillery",
  ],
  4: ["desert_elite_gaurd", "desert_boss"],
  portal: ["desert_elite_gaurd", "desert_artillery_commander"],
};

/** An army in four waves, and the tent of its commander. */
export class DesertWarpathView extends HeadsUpDisplayView<DesertWarpathLocationStats> {
  protected override readStats = readDesertWarpath;
  /**
   * The keys are class names from the template. "mouseContainer" stands on the army's cells as
   * well as on the streak's button, so both open the same box, and the current wave goes along
   * because the box shows other content in wave 4.
   */
  protected override taps = {
    ".mouseContainer": ({ dataset }: HTMLElement) =>
      showPopup(
        new DesertWarpathInfoMessageBoxView({ mouseId: dataset.mouseid, wave: this.stats.wave }),
        { replace: false },
      ),
    ".supportMice": () => showPopup(new DesertWarpathInfoMessageBoxView()),
    ".portalProjectorContainer": () =>
      this.offer(PROJECTOR, "Enter the Command Tent", "to enter", "Enter", () =>
        this.postActionQuest("open_portal", QUEST, {
          message: "Entering...",
          bag: { [PROJECTOR]: -1 },
        }),
      ),
    ".artilleryStrikeThumbnail": () =>
      this.offer(STRIKE, "Clear the Wave", "to clear the wave", "Clear", () =>
        this.postActionQuest("clear_wave", QUEST, {
          message: "Clearing Wave...",
          proof: this.proofBy(({ wave }) => wave),
        }),
      ),
  };

  /**
   * The flag show_portal governs both actions. With it set, waves 1 to 3 offer the strike, wave 4
   * offers the projector, and the tent itself offers neither.
   */
  protected override content() {
    const { stats } = this;
    const { wave, wave_population, streak_mouse_type, show_portal } = stats;
    // Finds a mouse by type or id and joins it with its count, which the stats keep by mouse id
    // and not by type. An unknown mouse gives undefined, which the flatMap calls below drop from
    // the lists instead of leaving a gap.
    const soldier = (type: string | number): Soldier | undefined => {
      const mouse = globals.objectFactory.getMouse(type);
      if (!mouse) return undefined;
      const { mouse_id, name, thumbnail } = mouse.attributes;
      return { id: mouse_id, name, thumbnail, quantity: wave_population[mouse_id ?? ""] };
    };
    const isLast = wave === 4;
    return desertWarpath({
      stats,
      streak: streak_mouse_type ? soldier(streak_mouse_type) : undefined,
      army: (WAVES[wave] ?? []).flatMap(type => soldier(type) ?? []),
      support: ["desert_general", "desert_supply"].flatMap(type => soldier(type) ?? []),
      victories: this.owned("desert_warpath_victory_stat_item"),
      strike: show_portal && !isLast && wave !== "portal" ? this.owned(STRIKE) : undefined,
      projector: show_portal && isLast ? this.owned(PROJECTOR) : undefined,
    });
  }

  /** Offers an action that uses up an item. */
  private offer(type: string, title: string, aim: string, verb: string, run: () => void): void {
    // The stock is read at the moment of the tap. With 0 left the player only gets a message, such
    // as "You need a ... to enter.", and run is not handed on; otherwise ask receives it together
    // with the question.
    const { name = "", quantity } = this.owned(type);
    const item = plainText(name);
    if (quantity === 0) showBox(title, `You need a ${item} ${aim}.`, { showCloseButton: true });
    else
      ask(title, `This will consume 1 ${item}. You have ${quantity} ${item}.`, { yes: verb }, run);
  }
}
