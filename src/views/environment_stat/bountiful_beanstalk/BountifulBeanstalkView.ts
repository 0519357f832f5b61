/*
 * Runs the beanstalk location: it turns the location stats into the data for the template and
 * answers the taps on the result. Nearly every method first asks whether the player is in the
 * castle and then reads either the castle or the stalk, but the castle object has to be there in
 * both cases, as its chase flag is read on the stalk, too. The one piece of state kept here is
 * which explanation is open; changing it redraws the view. Playing the harp goes through a popup
 * that hands back a signed number of strings, which is then posted as a quantity and a direction.
 */
import { postQuest } from "#actions/quest";
import { getPlayer } from "#core/player/getPlayer";
import { showBox } from "#core/screen/showBox";
import {
  type BountifulBeanstalkLocationStats,
  look,
  readBountifulBeanstalk,
} from "#models/locationStats/bountiful_beanstalk";
import { inStock } from "#models/places/folkloreForest";
import { castleScene } from "#templates/views/environment_stat/bountiful_beanstalk/BountifulBeanstalkCastleView";
import { climbScene } from "#templates/views/environment_stat/bountiful_beanstalk/BountifulBeanstalkClimbView";
import {
  beanstalk,
  lootText,
  noiseText,
  roomTitle,
} from "#templates/views/environment_stat/bountiful_beanstalk/BountifulBeanstalkView";
import { showPopup } from "#ui/showPopup";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import { MessageBountifulBeanstalkHarpStringView } from "#views/environment_stat/bountiful_beanstalk/MessageBountifulBeanstalkHarpStringView";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";

const QUEST = "bountiful_beanstalk";
/**
 * One type for three uses: the item on the castle's button, the stock that limits the popup, and
 * the bag entry that a tune reduces.
 */
const STRINGS = "golden_harp_string_stat_item";

/** A beanstalk that leads up into a giant's castle. A player who is too loud there has to run. */
export class BountifulBeanstalkView extends FolkloreForestView<BountifulBeanstalkLocationStats> {
  protected override readStats = readBountifulBeanstalk;
  protected override taps = {
    ".multiplierButton": (_: HTMLElement, tap: Event) => this.toggle(tap, "multiplier"),
    ".noiseMeter": (_: HTMLElement, tap: Event) => this.toggle(tap, "noise"),
    // A tap anywhere else closes the explanation.
    ".bountifulBeanstalkView": () => this.open && this.explain(undefined),
    ".nextAreaButton": () => this.showLoot(true),
    ".plinthButton": () => this.showLoot(false),
    ".embellishment": ({ dataset }: HTMLElement) => {
      // The tapped element carries only the type, so name and description are looked up in the
      // current stats. A type that isn't found there opens nothing.
      const found = this.stats.embellishments.find(({ type }) => type === dataset.type);
      if (found)
        showBox(markup(found.name), markup(found.description), {
          showCloseButton: true,
          buttonText: undefined,
        });
    },
    ".baitSettingButton": () =>
      this.askForBaitSetting(
        QUEST,
        "After leaving the castle, I want to automatically:",
        ({ bait_disarm_preference }) => bait_disarm_preference,
      ),
    ".plantVineButton": () => this.openVines(),
    ".harpButton": () => this.playHarp(),
  };
  /** The explanation that is shown. */
  private open: "multiplier" | "noise" | undefined;

  /**
   * Only the active factors are listed, while the total is taken from the stats as it is and not
   * worked out from that list.
   */
  protected override multiplier() {
    const { in_castle, castle, loot_multipliers } = this.stats;
    return {
      title: in_castle ? markup(castle.current_floor.name) : "Beanstalk",
      total: loot_multipliers.total,
      parts: loot_multipliers.math.filter(({ is_active }) => is_active),
      isOpen: this.open === "multiplier",
      isChase: castle.is_boss_chase,
    };
  }

  /**
   * Collects everything the template needs, with castle or stalk chosen value by value. The noise
   * text is made only while that explanation is open, and only the castle scene receives it. On
   * the stalk the path is empty, which hides the castle path.
   */
  protected override area() {
    const { in_castle: isInCastle, castle, beanstalk: stalk, embellishments } = this.stats;
    const portrait = getPlayer().get("thumbnail");
    return beanstalk({
      scene: isInCastle
        ? castleScene({
            look: look(this.stats),
            castle,
            noise: this.open === "noise" ? noiseText(castle) : undefined,
            embellishments: embellishments
              .filter(({ is_active }) => is_active)
              .map(({ type, name, cost }) => ({
                type,
                name,
                item: this.owned(cost[0]?.type ?? ""),
              })),
          })
        : climbScene({ look: look(this.stats), stalk, portrait }),
      isInCastle,
      isChase: castle.is_boss_chase,
      here: isInCastle ? castle.current_room : stalk.current_zone,
      next: isInCastle ? castle.next_room : stalk.next_zone,
      path: isInCastle ? castle.path : [],
      stride: castle.boss_walk_state,
      portrait,
      hunts: this.getHunts(),
      means: this.owned(isInCastle ? STRINGS : "fabled_fertilizer_stat_item"),
      baitSetting: this.stats.bait_disarm_preference,
    });
  }

  /**
   * Words the countdown on the button of the next area. On the stalk a boss encounter is counted
   * in catches, with the fixed word "catch"; otherwise the unit follows the number, as in "Next
   * Zone in 5 hunts".
   */
  private getHunts(): string {
    const { in_castle, castle, beanstalk: stalk } = this.stats;
    const { hunts_remaining } = in_castle ? castle : stalk;
    if (!in_castle) {
      const unit = stalk.is_boss_encounter ? "catch" : pluralize("hunt", hunts_remaining);
      return `Next Zone in ${hunts_remaining} ${unit}`;
    }
    // Comes before the chase, so a castle with both flags set shows this text and no countdown.
    if (castle.is_boss_encounter) return "Defeat the Giant!";
    const { room_position } = castle;
    // A chase counts by room_position, not by hunts_remaining: at position 3 the button reads
    // "Giant clash in 3 hunts".
    return castle.is_boss_chase
      ? `Giant clash in ${room_position} ${pluralize("hunt", room_position)}`
      : `Next Room in ${hunts_remaining} ${pluralize("hunt", hunts_remaining)}`;
  }

  private toggle(tap: Event, what: "multiplier" | "noise"): void {
    // Without this the tap would go on to the handler of the whole view, which closes the
    // explanation that was just opened.
    tap.stopPropagation();
    // A second tap on the same thing closes it, and a tap on the other one switches over, so the
    // two are never open together.
    this.explain(this.open === what ? undefined : what);
  }

  private explain(what: "multiplier" | "noise" | undefined): void {
    this.open = what;
    this.render();
  }

  /**
   * Shows what can be looted here or in the next area. Rooms list their own loot items, while a
   * zone of the stalk always names Magic Beans.
   */
  private showLoot(isNext: boolean): void {
    const { in_castle, castle, beanstalk: stalk } = this.stats;
    const room = isNext ? castle.next_room : castle.current_room;
    const area = in_castle ? room : isNext ? stalk.next_zone : stalk.current_zone;
    // An area without a name, such as a missing next one, gets no box.
    if (!area.name) return;
    const loot = in_castle ? room.loot.items.map(({ name }) => name) : ["Magic Bean"];
    showBox(roomTitle(area), lootText(loot, isNext, in_castle), {
      showCloseButton: true,
      buttonText: undefined,
    });
  }

  private openVines(): void {
    this.openPage({
      title: "Plant a Vine",
      address: "tasks/plant",
      navButton: "folklore_forest",
      scrollerClassNames: ["wood"],
      // The module of the vine page is loaded when the page asks for its view, not together with
      // this one.
      view: async () => {
        const { BountifulBeanstalkPlantVineView } = await import(
          "#views/environment_stat/bountiful_beanstalk/BountifulBeanstalkPlantVineView"
        );
        return new BountifulBeanstalkPlantVineView(this.samePlace);
      },
    });
  }

  private playHarp(): void {
    // The harp button stays tappable during a chase, so the refusal has to happen here, before the
    // popup is made.
    if (this.stats.castle.is_boss_chase) {
      showBox(
        "You can't play right now.",
        "You can't play any Golden Harp Strings while you're being chased.",
      );
      return;
    }
    const strings = inStock(this.owned(STRINGS), this.stats);
    // The popup calls back only for an allowed choice that isn't 0, and after closing itself. The
    // sign holds the direction: above 0 is loud, below 0 soft.
    showPopup(
      new MessageBountifulBeanstalkHarpStringView(this.stats, strings, difference => {
        // Splits the signed number: -15 becomes a quantity of 15 with increase_noise false. The
        // bag loses 15 strings either way.
        const quantity = Math.abs(difference);
        const isLoud = difference > 0;
        postQuest("use_harp_strings", QUEST, {
          data: { quantity, increase_noise: isLoud },
          bag: { [STRINGS]: -quantity },
          message: "Playing harp strings...",
          // Reads the noise level from the stats when the callback runs, not when the popup was
          // opened, so the text gives the level that the view holds by then.
          success: () =>
            showBox(
              "That sounded great!",
              `You ${isLoud ? "loudly" : "softly"} played ${quantity} ${pluralize("Golden Harp String", quantity)} and ${isLoud ? "increased" : "decreased"} the noise to ${this.stats.castle.noise_level}.`,
            ),
        });
      }),
    );
  }
}
