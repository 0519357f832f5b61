/*
 * Builds the page of one location that shows one of two faces, chosen from `is_corrupted` in the
 * stats whenever `content` runs. Both faces go through the inherited `page` with the same first
 * argument and differ in scene, bait, charms and steps. Counts and the armed state of items come
 * from the inherited `owned`.
 */
import { globals } from "#globals";
import { readSandDunes, type SandDunesLocationStats } from "#models/locationStats/sand_dunes";
import { steps } from "#templates/views/environment_stat/LivingGardenBaseView";
import {
  kingGrub,
  sandCrypts,
  sandDunes,
  tips,
} from "#templates/views/environment_stat/SandDunesView";
import { LivingGardenBaseView } from "#views/environment_stat/LivingGardenBaseView";

const SCENT = "grub_scent_trinket";

/**
 * Dunes where hungry mice come in herds. In the crypts below, their king waits for a player with enough salt.
 */
export class SandDunesView extends LivingGardenBaseView<SandDunesLocationStats> {
  protected override readStats = readSandDunes;
  protected readonly tips = tips;
  protected readonly charmWarning =
    "Make sure you have this charm armed during a stampede, and disarmed otherwise. You don't want to waste any!";

  protected override content() {
    return this.stats.is_corrupted ? this.crypts() : this.dunes();
  }

  /**
   * The bait warning is `false` while Dewthief Camembert is the bait, and the text otherwise. The
   * stampede flag goes to the chow charm, the one charm here that depends on it.
   */
  private dunes() {
    return this.page("shdw", {
      scene: sandDunes(this.stats),
      baitWarning:
        !this.isBait("dewthief_camembert_cheese") &&
        "Check your bait - Dewthief Camembert works best here!",
      charms: [this.charm("grubling_chow_trinket", this.stats.is_stampede)],
      steps: [
        steps.collect(this.owned("duskshade_petal_crafting_item"), "s"),
        steps.collectElsewhere(this.owned("dreamfluff_herbs_crafting_item"), "Lost City"),
        this.returnTo("Living Garden"),
      ],
    });
  }

  private crypts() {
    // The king may not be found. `king &&` below then passes the empty value on as the panel, and
    // the rest of the page is still built.
    const king = globals.objectFactory.getMouseByType("king_grub");
    return this.page("shdw", {
      scene: sandCrypts(this.stats),
      panel: king && kingGrub(king, this.owned(SCENT).isArmed),
      baitWarning:
        !this.isBait("graveblossom_camembert_cheese") &&
        "You must arm Graveblossom Camembert here to avoid being thrown back to the Sand Dunes!",
      charms: [this.charm("grub_salt_trinket"), this.charm(SCENT)],
      steps: [
        steps.collect(this.owned("lunaria_petal_crafting_item"), "s"),
        steps.collectElsewhere(this.owned("plumepearl_herbs_crafting_item"), "Cursed City"),
        this.returnTo("Twisted Garden"),
      ],
    });
  }
}
