import { look, RESONATOR, RIFTIAGO } from "#models/locationStats/rift_duvidaz";
import { isStringCheese, MAGICAL_STRING } from "#models/places/stringCheeses";
import { riftDuvidaz } from "#templates/views/environment_stat/RiftDuvidazView";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

/** A rift for which the player makes one cheese from another, up to the one that brings its crystals. */
export class RiftDuvidazView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  protected override content() {
    const bait = this.armed("bait");
    const type = bait?.type;
    const isString = isStringCheese(type);
    return riftDuvidaz({
      lured: look(this.stats, this.model).bait,
      string: isString ? bait : undefined,
      isPlainString: isString && type !== MAGICAL_STRING,
      riftiago: this.owned(RIFTIAGO),
      potion: this.owned("riftiago_potion"),
      resonator: this.owned(RESONATOR),
      crystal: this.owned("raw_rift_crystal_stat_item"),
      tower: this.owned("crystal_tower_weapon"),
      bags: this.owned("bag_of_living_essences_convertible"),
    });
  }
}
