import { getTide, look } from "#models/locationStats/balacks_cove";
import { balacksCove } from "#templates/views/environment_stat/BalacksCoveView";
import { CountdownView } from "#ui/CountdownView";
import { time } from "#utils/DateUtil";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

const ITEMS = [
  "pinch_of_annoyance_crafting_item",
  "raisins_of_wrath",
  "bottled_up_rage_crafting_item",
  "vanilla_bean_crafting_item",
  "vanilla_stilton_cheese",
  "vengeful_vanilla_stilton_cheese",
];

/** A cove with a tide that goes by the clock. While the sand is covered, a catch can wash the hunter away. */
export class BalacksCoveView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  private readonly countdown = this.addChild(new CountdownView({ ended: this.redraw }));

  protected override content() {
    const { level, turn, changesAt } = getTide(time());
    return balacksCove({
      level,
      turn,
      look: look(),
      countdown: this.countdown.to(changesAt),
      items: ITEMS.map(this.owned),
    });
  }
}
