import { getGate } from "#models/locationStats/forbidden_grove";
import { forbiddenGrove } from "#templates/views/environment_stat/ForbiddenGroveView";
import { CountdownView } from "#ui/CountdownView";
import { time } from "#utils/DateUtil";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

/**
 * A gate that opens and shuts by the clock. A player who is inside when it shuts ends up in another realm.
 */
export class ForbiddenGroveView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  private readonly countdown = this.addChild(new CountdownView({ ended: this.redraw }));

  protected override content() {
    const { isOpen, changesAt } = getGate(time());
    return forbiddenGrove({
      isOpen,
      countdown: this.countdown.to(changesAt),
      items: [this.owned("rune_craft_item"), this.owned("ancient_cheese")],
    });
  }
}
