/*
 * Turns the stats of the ancient city into the data of its page and answers the taps on it. The
 * constant tables tie each boss, special item and plant to a district code, and both the page and
 * the boxes are derived from them. `content` compares these codes with the present district and
 * hands the result to the template. Taps come back with a mouse or item type in the element's
 * data, which is looked up in the same tables to choose a box. Leaving the city and switching the
 * thief base go out as quest actions.
 */
import { arm } from "#actions/arm";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type AncientCityLocationStats,
  LAIR,
  readAncientCity,
} from "#models/locationStats/ancient_city";
import {
  ancientCity,
  type Boss,
  type Find,
  texts,
} from "#templates/views/environment_stat/AncientCityView";
import { showItem } from "#ui/itemBox";
import { type Content, markup, plainText } from "#utils/markup";
import { confirmAction } from "#utils/NativeUIUtil";
import { forgottenTrapAdvice } from "#views/environment_stat/forgottenTrap";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "ancient_city";
/**
 * In a district of this type all the items of `FINDS` are available, whatever their own district.
 */
const TREASURE = "t";
const THIEF_BASE = "thief_base";

/** The boss of each district, and the item that only this boss carries. */
const BOSSES = [
  { mouse: "manaforge_weapon_master", item: "infused_plate_crafting_item", district: "y" },
  { mouse: "manaforge_smith", item: "powercore_hammer_crafting_item", district: "h" },
  { mouse: "soul_binder", item: "sacred_scroll_crafting_item", district: "s" },
];
/**
 * Item type and the code of the district that yields it. The codes must be among those that
 * `texts.district` has words for.
 */
const FINDS: Record<string, string> = {
  plate_of_fealty_crafting_item: "y",
  tech_power_core_crafting_item: "h",
  ancient_scholar_scroll_crafting_item: "s",
};
/**
 * Available in districts of type "f" only, and explained by the farming text.
 */
const PLANTS = ["cave_nightshade_crafting_item", "cavern_fungus_crafting_item"];

/** The ancient city, where every hunt makes noise until the player is found out. */
export class AncientCityView extends HeadsUpDisplayView<AncientCityLocationStats> {
  /**
   * Supplies the typed stats that the rest of the class reads through `this.stats`.
   */
  protected override readStats = readAncientCity;
  protected override taps = {
    ".bossContainer": ({ dataset }: HTMLElement) =>
      this.showBoss(BOSSES.find(({ mouse }) => mouse === dataset.mousetype)),
    ".itemContainer": ({ dataset }: HTMLElement) => this.showFind(dataset.itemtype ?? ""),
    ".alertLevelButton": () => this.explainAlert(),
    ".helpButton": () => showBox(this.cityName, texts.help),
    ".thiefBaseButton": () => this.useThiefBase(),
    ".retreatButton": () =>
      confirmAction({
        title: "Confirm",
        message: `Are you sure you want to return to the Labyrinth? You'll have to go through the Labyrinth from the beginning to reach ${this.cityName} again.`,
        confirm_btn_text: "Leave",
        // Nothing is sent until the player confirms, since leaving means going through the
        // Labyrinth again.
        callback: () =>
          this.postActionQuest("leave", QUEST, {
            // Having left shows in the place itself: the player is no longer in the ancient city.
            proof: () => this.model.getPlaceType() !== "ancient_city",
          }),
      }),
  };

  /**
   * The three groups of finds follow three rules. District items need their own district or a
   * treasure one, plants need a farming district, and a boss's item needs that boss to be on the
   * scene. In a "t" district, for example, the first group is available and the plants are not.
   */
  protected override content() {
    const thiefBase = this.owned(THIEF_BASE);
    const { district_type } = this.stats;
    return ancientCity({
      stats: this.stats,
      advice: forgottenTrapAdvice(this.model.getTrap()),
      bosses: BOSSES.map(boss => this.getBoss(boss)),
      finds: [
        Object.entries(FINDS).map(([type, district]) =>
          this.getFind(type, [district, TREASURE].includes(district_type)),
        ),
        PLANTS.map(type => this.getFind(type, district_type === "f")),
        BOSSES.map(({ item, district }) => this.getFind(item, this.isBossThere(district))),
      ],
      thiefBase: thiefBase.quantity > 0 && district_type !== LAIR ? thiefBase : undefined,
    });
  }

  /**
   * The name from the game's data as plain text, because it is put into titles and into the
   * confirmation message.
   */
  private get cityName(): string {
    return plainText(globals.objectFactory.getEnvironment("ancient_city")?.get("name"));
  }

  /**
   * Adds the availability to a fresh object, so the owned item itself stays unchanged.
   */
  private getFind(type: string, isAvailable: boolean): Find {
    return { ...this.owned(type), isAvailable };
  }

  /** Whether the district has a boss. Only the best ones do. */
  private hasBoss(district: string): boolean {
    // Both conditions must hold: a "y" district of tier 2 has no boss, while one of tier 3 has the
    // Weapon Master.
    const { district_type, district_tier } = this.stats;
    return district_tier === 3 && district_type === district;
  }

  /**
   * The boss is on the scene from the moment the progress reaches the requirement until it is
   * caught. With 20 catches required, a progress of 19 is too little and 20 is enough.
   */
  private isBossThere(district: string): boolean {
    const { progress, catches_required, has_caught_boss } = this.stats;
    return this.hasBoss(district) && progress >= catches_required && !has_caught_boss;
  }

  /**
   * Prepares one boss cell. A boss that isn't here gets the grey thumbnail. "cleared" also asks
   * for `isHere`, because `has_caught_boss` belongs to the present district and would otherwise
   * mark all three bosses as caught.
   */
  private getBoss({ mouse: type, district }: (typeof BOSSES)[number]): Boss {
    const { progress, catches_required, has_caught_boss } = this.stats;
    const mouse = globals.objectFactory.getMouseByType(type);
    const isHere = this.hasBoss(district);
    return {
      type,
      name: type === "manaforge_weapon_master" ? "Weapon Master" : mouse?.get("name"),
      thumbnail: mouse?.get(isHere ? "thumbnail" : "thumbnail_grey"),
      isHere,
      state:
        isHere && has_caught_boss ? "cleared" : this.isBossThere(district) ? "active" : "inactive",
      catchesLeft: catches_required - progress,
    };
  }

  /**
   * Accepts undefined because its callers look the boss up by a type from the page, which may
   * match nothing. Then, or if the mouse isn't known, no box opens.
   */
  private showBoss(boss: (typeof BOSSES)[number] | undefined): void {
    const mouse = globals.objectFactory.getMouseByType(boss?.mouse);
    if (!boss || !mouse) return;
    const names = { mouse: mouse.get("name"), item: this.owned(boss.item).name ?? "" };
    showBox(markup(names.mouse), this.describeBoss(boss, names));
  }

  /**
   * Goes from the most general case to the most specific. The capture is tested before the
   * progress, because a progress that meets the requirement would otherwise still announce the
   * boss as waiting.
   */
  private describeBoss(
    { district }: (typeof BOSSES)[number],
    names: { mouse: string; item: string },
  ): Content {
    const { district_type, progress, catches_required, has_caught_boss } = this.stats;
    if (district_type !== district) return texts.bossElsewhere(names, district);
    if (has_caught_boss) return texts.bossCaught(names);
    if (progress >= catches_required) return texts.bossThere(names);
    return texts.bossToCome(names, catches_required);
  }

  /**
   * An item that a boss carries opens the same box as a tap on the boss, since catching that boss
   * is the way to get it. Other items open the item box with a line on where to find them.
   */
  private showFind(type: string): void {
    const boss = BOSSES.find(({ item }) => item === type);
    if (boss) {
      this.showBoss(boss);
      return;
    }
    const more = PLANTS.includes(type) ? texts.farming : texts.district(FINDS[type] ?? "");
    showItem(this.owned(type), { more });
  }

  /**
   * Serves both signs of the scene, the Minotaur's strength in the lair and the alert level
   * elsewhere.
   */
  private explainAlert(): void {
    const { district_type, district_tier } = this.stats;
    if (district_type === LAIR) showBox("Retired Minotaur", texts.lair);
    else showBox(`Alert Level ${district_tier}`, texts.alert(district_tier, this.cityName));
  }

  /**
   * One button with two meanings: an armed base switches between its modes, an unarmed one gets
   * armed. Without an id there is nothing to arm, and the tap does nothing.
   */
  private useThiefBase(): void {
    const { id } = this.owned(THIEF_BASE);
    // The toggle is proved by `is_heist_mode`, the flag that tells the two modes apart.
    if (this.stats.is_thief_base_armed)
      this.postActionQuest("toggle_thief_base", QUEST, {
        proof: this.proofBy(({ is_heist_mode }) => is_heist_mode),
      });
    else if (id !== undefined) arm(id, { ended: this.redraw });
  }
}
