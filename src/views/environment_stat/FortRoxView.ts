/*
 * Runs the fort's page through day, night, dawn and the lair. `content` gathers the stats, the
 * player's items and some derived flags into one object for the template. Taps mostly lead to a
 * box that explains or asks, and an action is posted after consent; the tower alone is switched at
 * once. The conditions are tested again on each tap, because buttons that look disabled can still
 * be tapped.
 */
import { showBox } from "#core/screen/showBox";
import {
  type FortPart,
  type FortRoxLocationStats,
  readFortRox,
} from "#models/locationStats/fort_rox";
import type { OwnedItem } from "#models/ownedItem";
import { fortRox, texts } from "#templates/views/environment_stat/FortRoxView";
import { ask } from "#ui/ask";
import { showItem } from "#ui/itemBox";
import { type Content, markup } from "#utils/markup";
import { hasWord, pluralize } from "#utils/StringUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "fort_rox";
const PORTAL = "fort_rox_lair_key_stat_item";
const SUNRISE = "fort_rox_lair_cheese";
/**
 * Types of items as the fort's record names them; the resources' types are also the keys of
 * `texts.sources`.
 */
const RESOURCES = ["meteorite_piece_craft_item", "howlite_stat_item", "blood_stone_stat_item"];
const CHEESES = ["crescent_cheese", "moon_cheese"];
/** The number of pieces of cheese below which the player is warned. */
const SUNRISE_NEEDED = 5;

/** Stage → the next one. After the last one it is dawn. */
const STAGE_AFTER: Record<string, string> = {
  stage_one: "stage_two",
  stage_two: "stage_three",
  stage_three: "stage_four",
  stage_four: "stage_five",
};

/**
 * A fort that the player builds by day and defends by night. At dawn they may look for the meteor's heart.
 */
export class FortRoxView extends HeadsUpDisplayView<FortRoxLocationStats> {
  protected override readStats = readFortRox;
  protected override taps = {
    ".enterNightButton": () => this.askToDefend(),
    ".retreatButton": () => this.askToRetreat(),
    ".repairButton": () => this.askToRepair(),
    ".towerButton": () => this.switchTower(),
    ".towerMana": () => showBox("Mage Tower", texts.tower(this.getAbilities())),
    ".resource": ({ dataset }: HTMLElement) => this.showResource(dataset.type ?? ""),
    ".upgradeButton": () =>
      this.openPage({
        title: "Veda Rov Upgrades",
        address: "tasks/upgrades",
        navButton: QUEST,
        scrollerClassNames: ["wood"],
        // The upgrades' code is loaded when the page is opened, and its view works on the same
        // place as this one.
        view: async () => {
          const { FortRoxUpgradeView } = await import("#views/environment_stat/FortRoxUpgradeView");
          return new FortRoxUpgradeView(this.samePlace);
        },
      }),
    ".helpNightButton": () => this.explainNight(),
    ".openLairButton": () =>
      ask(
        "Heart of the Meteor",
        texts.openLair(this.owned(SUNRISE).quantity < SUNRISE_NEEDED),
        { yes: "Open" },
        () =>
          this.postActionQuest("open_portal", QUEST, {
            message: "Opening...",
            // Reads the stats anew at each call, so it turns true once they tell of the lair.
            proof: () => this.stats.current_phase === "lair",
          }),
      ),
    ".closePortalButton": () =>
      ask(
        "Close Portal",
        texts.closeLair,
        { yes: "Confirm", yesClassName: "red medium fluid" },
        () => this.retreat("Closing portal..."),
      ),
    ".helpLairButton": () => showBox("Heart of the Meteor", texts.lair, { showCloseButton: true }),
  };

  /**
   * The phase, so that day, night, dawn and lair count as different spots.
   */
  protected override get spot() {
    return this.stats.current_phase;
  }

  protected override content() {
    const { stats } = this;
    // Without a record nobody knows whether it is day or night.
    if (!this.isTold) return undefined;
    // For `isComplete` the entry named "status" is skipped, as it describes the building and not a
    // level; every other entry needs the word "complete". `needsCheese` is false as soon as one of
    // the two cheeses is armed.
    return fortRox({
      stats,
      phase: this.getPhase(),
      towerMana: this.counted("fort_rox_tower_mana_stat_item"),
      isTowerActive: hasWord(stats.tower_status, "active"),
      canSwitchTower: this.canSwitchTower(),
      resources: RESOURCES.map(type => this.counted(type)),
      isComplete: Object.values(stats.upgrades).every(levels =>
        Object.entries(levels).every(
          ([name, words]) => name === "status" || hasWord(words, "complete"),
        ),
      ),
      cheeses: CHEESES.map(type => this.counted(type)),
      sunrise: this.owned(SUNRISE),
      portal: this.owned(PORTAL),
      needsCheese: !CHEESES.some(type => this.owned(type).isArmed),
    });
  }

  /** An item with the number that the fort's record tells, which can differ from the player's. */
  private counted(type: string): OwnedItem {
    // The spread must come first so that the record's number replaces the player's. An item
    // missing from the record counts as 0.
    return { ...this.owned(type), quantity: this.stats.items[type]?.quantity ?? 0 };
  }

  /**
   * Levels come as numbers from code and as strings from the record's keys; both give a key such
   * as `level_1`.
   */
  private isBuilt(part: FortPart, level: string | number): boolean {
    return hasWord(this.stats.upgrades[part][`level_${level}`], "complete");
  }

  /** The name of the present phase, and how long it lasts. */
  private getPhase(): { title: Content; text: Content } {
    const { current_phase, current_night_stage, night_stages } = this.stats;
    if (current_phase === "day") return { title: "Phase: Day", text: "" };
    if (current_phase === "dawn")
      return { title: "Phase: Dawn", text: "Catch the Monster of the Meteor!" };
    const stage = night_stages[current_night_stage];
    // An unknown stage still gets a title, just without a countdown.
    if (!stage) return { title: "Phase: Night", text: "" };
    const title = markup(`Phase: ${stage.name || "Night"}`);
    if (!stage.next) return { title, text: "" };
    // The last stage has no successor, so `next` is undefined and the text below says "Dawn".
    const next = night_stages[STAGE_AFTER[current_night_stage] ?? ""];
    const { max_hunts_until_dawn, hunts_until_dawn } = this.stats;
    // The field can hold the word "Dawn", which can't be used in the sum below.
    const left = hunts_until_dawn === "Dawn" ? 0 : hunts_until_dawn;
    // The hunts already made are the maximum less those left. With 100 in all, 85 left and a stage
    // that ends at 20, 15 are made and 5 remain.
    const hunts = stage.next - (max_hunts_until_dawn - left);
    return {
      title,
      text: markup(`${hunts} ${pluralize("hunt", hunts)} until ${next?.name || "Dawn"}`),
    };
  }

  private askToDefend(): void {
    const { hp, max_hp } = this.stats;
    // No health has two causes, a wall that fell or one never built, and the first level's status
    // tells them apart.
    if (hp <= 0)
      showBox(
        "Defend Fort",
        this.isBuilt("w", 1)
          ? "You must repair your wall in order to defend your fort!"
          : "You must build a wall in order to defend your fort!",
      );
    else
      ask(
        "Defend Fort",
        hp < max_hp ? texts.damaged(hp, max_hp) : texts.ready,
        { yes: "I'm ready to defend!" },
        () =>
          this.postActionQuest("enter_night", QUEST, {
            data: { quantity: 0 },
            message: "Preparing to fight...",
            proof: this.proofBy(({ current_phase }) => current_phase),
          }),
      );
  }

  private askToRetreat(): void {
    // Dawn is refused before the question is asked, though the button is shown then too.
    if (this.stats.current_phase === "dawn") showBox("Retreat", "Can't retreat during Dawn");
    else ask("Retreat", texts.retreat, { yes: "Retreat" }, () => this.retreat("Retreating..."));
  }

  private retreat(message: string): void {
    // Closing the portal uses this as well: both post the same action and are proved by the return
    // of day.
    const proof = () => this.stats.current_phase === "day";
    this.postActionQuest("retreat", QUEST, { message, proof });
  }

  /** Why the wall can't be repaired now; undefined if it can. */
  private getRepairProblem(): string | undefined {
    const { current_phase, hp, max_hp, max_possible_repair_cost } = this.stats;
    // Must come before the comparison of hp with max_hp: without a wall both can be 0, and the
    // player would be told that the wall is fully repaired.
    if (max_hp === 0) return "Upgrade your fort to build your first wall!";
    if (current_phase !== "day")
      return `It's too dangerous to repair your wall at ${current_phase}!`;
    if (hp === max_hp) return "You wall is already fully repaired!";
    // A damaged wall with a possible cost of 0 means that the player has no pieces to spend.
    if (max_possible_repair_cost === 0) return "You need Meteorite Pieces to repair your wall!";
    return undefined;
  }

  private askToRepair(): void {
    // The amount posted is the highest possible one, the same that the question shows.
    const { max_possible_repair_cost: cost } = this.stats;
    const problem = this.getRepairProblem();
    if (problem) showBox("Can't repair wall", problem);
    else
      ask("Repair Wall", texts.repair(cost), { yes: "Repair" }, () =>
        this.postActionQuest("repair_wall", QUEST, {
          data: { quantity: cost },
          message: "Repairing...",
          proof: this.proofBy(({ hp }) => hp),
        }),
      );
  }

  private canSwitchTower(): boolean {
    const { tower_status, fort } = this.stats;
    // Needs a tower that is built and a status without the word "disabled".
    return !hasWord(tower_status, "disabled") && fort.t.level > 0;
  }

  private switchTower(): void {
    // The level tells which of the two conditions failed: at 0 there is no tower, otherwise mana
    // is lacking.
    if (!this.canSwitchTower())
      showBox(
        "Mage Tower",
        this.stats.fort.t.level === 0
          ? "Upgrade your fort to build and use the Mage Tower!"
          : "You need Tower Mana to activate the Mage Tower.",
      );
    else {
      // Used twice: on the present stats to choose the action, and in the proof to watch the same
      // fact.
      const isActive = ({ tower_status }: FortRoxLocationStats) => hasWord(tower_status, "active");
      const [action, message] = isActive(this.stats)
        ? ["disable_tower", "Deactivating..."]
        : ["enable_tower", "Activating..."];
      this.postActionQuest(action, QUEST, { message, proof: this.proofBy(isActive) });
    }
  }

  /** The abilities of the tower at its present level. */
  private getAbilities(): string[] {
    // The keys of the upgrades are levels, which isBuilt checks one by one; a level not yet
    // complete adds nothing to the list.
    return Object.entries(this.stats.upgrade_data.t).flatMap(([level, upgrade]) =>
      this.isBuilt("t", level) ? upgrade.name : [],
    );
  }

  private showResource(type: string): void {
    // Shows the record's quantity. A type without a known source gives undefined for `more`.
    showItem(this.counted(type), { more: texts.sources[type] });
  }

  private explainNight(): void {
    // One help button serves night and dawn, so the phase picks the text.
    const { current_phase, max_hunts_until_dawn } = this.stats;
    if (current_phase === "dawn") showBox("The Final Stand", texts.dawn, { showCloseButton: true });
    else
      showBox("Defending Veda Rov", texts.night(max_hunts_until_dawn), { showCloseButton: true });
  }
}
