import { goTo } from "#core/screen/goTo";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { readWindmill, type WindmillLocationStats } from "#models/locationStats/windmill";
import { windmill } from "#templates/views/environment_stat/WindmillView";
import { hasOpenedWindmillHUD, setHasOpenedWindmillHUD } from "#utils/IntroV2Util";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

const BOSS = "captain_croissant";

/** A mill that mice have brought to a stand. The faster it turns again, the more flour they drop. */
export class WindmillView extends HeadsUpDisplayView<WindmillLocationStats> {
  protected override readStats = readWindmill;
  protected override taps = {
    // The button of the armed cheese leads to the other cheeses: the boss's cheese isn't just taken off.
    ".armButton[data-action=disarm]": (_: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      goTo("inventory/hint/bait");
    },
  };

  constructor(options: PlaceOptions) {
    super(options);
    if (hasOpenedWindmillHUD()) return;
    WexholtEventTracker.logEvent("click_windmill_hud");
    setHasOpenedWindmillHUD(true);
  }

  protected override content() {
    const { objectFactory } = globals;
    const boss = objectFactory.getMouseByType(BOSS);
    const cheese = this.owned("grilled_cheese");
    const hasCaughtBoss = this.hasCaught(BOSS);
    return windmill({
      speed: this.stats.speed,
      flour: this.owned("flour_stat_item"),
      flourLimit: objectFactory.getItem("flour_stat_item")?.get("max_inventory_quantity") ?? 0,
      cheese,
      packId: objectFactory.getItem("grilled_cheese_pack_convertible")?.get("item_id"),
      boss: boss?.attributes,
      hasCaughtBoss,
      isBossKnown: cheese.isArmed || hasCaughtBoss,
    });
  }
}
