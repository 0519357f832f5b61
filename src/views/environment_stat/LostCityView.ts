/*
 * Chooses between the ordinary and the cursed city by the corrupted state, and builds the page for
 * either. One table of curses drives the squares, the charm list and the box that opens on a tap,
 * so adding a curse starts there. Curse states come from the location stats, while the armed
 * charms come from the player's items.
 */
import { showBox } from "#core/screen/showBox";
import { type LostCityLocationStats, readLostCity } from "#models/locationStats/lost_city";
import { steps } from "#templates/views/environment_stat/LivingGardenBaseView";
import {
  type Curse,
  cursedCity,
  lostCity,
  squares,
  tips,
} from "#templates/views/environment_stat/LostCityView";
import { LivingGardenBaseView } from "#views/environment_stat/LivingGardenBaseView";

/**
 * Adds to the displayed name and text where the curse's state is found and which charm works
 * against it.
 */
interface CurseRule extends Pick<Curse, "name" | "text"> {
  /**
   * Limited to these three stats fields so that indexing the stats with it is checked by the
   * compiler.
   */
  field: "is_cursed_fear" | "is_cursed_mist" | "is_cursed_darkness";
  charm: string;
}

/**
 * The order here is the order of both the squares and the charms on the page.
 */
const CURSES: CurseRule[] = [
  {
    name: "Fear Curse",
    field: "is_cursed_fear",
    charm: "bravery_trinket",
    text: "Arm Bravery Charms to dispel this curse!",
  },
  {
    name: "Mist Curse",
    field: "is_cursed_mist",
    charm: "clarity_trinket",
    text: "Arm Clarity Charms to dispel this curse!",
  },
  {
    name: "Darkness Curse",
    field: "is_cursed_darkness",
    charm: "shine_trinket",
    text: "Arm Shine Charms to dispel this curse!",
  },
];

/** A city whose curses hide the mice with essences. Each curse has a charm that lifts it. */
export class LostCityView extends LivingGardenBaseView<LostCityLocationStats> {
  protected override readStats = readLostCity;
  protected override taps = {
    ".curseButton": ({ dataset }: HTMLElement) => {
      // The name comes from the data-name that the template wrote on the button. The search can
      // find nothing as far as the types go, and then no box opens.
      const curse = CURSES.find(({ name }) => name === dataset.name);
      if (curse) showBox(curse.name, curse.text, { showCloseButton: true });
    },
  };
  protected readonly tips = tips;
  protected readonly charmWarning =
    "This charm won't have any effect while the curse that it targets is not active. Disarm it to avoid wasting any!";

  protected override content() {
    return this.stats.is_corrupted ? this.cursedCity() : this.lostCity();
  }

  /**
   * The page for a city with a single curse. Inside this method the bare name lostCity is the
   * imported template, not the method itself.
   */
  private lostCity() {
    // While the curse lasts, the charm gets undefined; once it is lifted, it gets false, the value
    // that marks it as having no use now.
    const isCursed = this.stats.is_cursed;
    return this.page("arcn", {
      scene: lostCity(this.stats),
      baitWarning:
        !this.isBait("dewthief_camembert_cheese") &&
        "Check your bait - Dewthief Camembert works best here!",
      charms: [this.charm("searcher_trinket", isCursed ? undefined : false)],
      steps: [
        steps.collect(this.owned("dreamfluff_herbs_crafting_item")),
        steps.collectElsewhere(this.owned("duskshade_petal_crafting_item"), "Sand Dunes", "s"),
        this.returnTo("Living Garden"),
      ],
    });
  }

  private cursedCity() {
    // Taking field and charm out leaves only name and text in the rest object, to which the two
    // current states are added. This gives the template exactly the shape of Curse, without the
    // lookup keys.
    const curses = CURSES.map(({ field, charm, ...curse }) => ({
      ...curse,
      isActive: this.stats[field],
      isFought: this.owned(charm).isArmed,
    }));
    // The squares and the charms are both made from CURSES, so each charm stands at the same
    // position as its curse.
    return this.page("arcn", {
      scene: cursedCity(this.stats, curses),
      panel: squares(curses),
      baitWarning:
        !this.isBait("graveblossom_camembert_cheese") &&
        "You must arm Graveblossom Camembert here to avoid being thrown back to the Lost City!",
      charms: CURSES.map(({ field, charm }) =>
        this.charm(charm, this.stats[field] ? undefined : false),
      ),
      steps: [
        steps.collect(this.owned("plumepearl_herbs_crafting_item")),
        steps.collectElsewhere(this.owned("lunaria_petal_crafting_item"), "Sand Crypts", "s"),
        this.returnTo("Twisted Garden"),
      ],
    });
  }
}
