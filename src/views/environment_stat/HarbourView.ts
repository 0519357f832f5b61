import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import type { HarbourLocationStats } from "#models/locationStats/harbour";
import { harbour } from "#templates/views/environment_stat/HarbourView";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { isFilled, toList } from "#utils/ObjectUtil";
import { HarbourTravelMessageView } from "#views/environment_stat/HarbourTravelMessageView";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { showMouse } from "#views/mouse/showMouse";

const showTravelPopup = () => showPopup(new HarbourTravelMessageView());

/** A pirate gives away his ship, its crew is caught, and the booty claimed. Their map leads on. */
export class HarbourView extends HeadsUpDisplayView<HarbourLocationStats> {
  protected override taps = {
    ".beginSearchButton": () => {
      WexholtEventTracker.logEvent("harbour_click_begin_search");
      this.post("begin_search", "Preparing the ships...");
    },
    ".claimBootyButton": () => {
      WexholtEventTracker.logEvent("harbour_click_claim_booty");
      this.post("claim_booty", "Claiming Booty...", rewards => {
        if (isFilled(rewards))
          showRewards("Claimed Booty! You found the following rewards:", Object.entries(rewards));
      });
    },
    ".openMapButton": ({ classList }: HTMLElement) => {
      WexholtEventTracker.logEvent("harbour_click_open_map");
      if (classList.contains("travel")) showTravelPopup();
      else this.post("assemble_map", "Opening Map...", showTravelPopup);
    },
    ".mouse": ({ dataset }: HTMLElement) => showMouse({ mouseType: dataset.type ?? "" }),
  };

  constructor(options: PlaceOptions) {
    super(options);
    WexholtEventTracker.logEvent("click_harbour_hud");
  }

  override canRender(): boolean {
    return isFilled(this.stats);
  }

  protected override content() {
    return harbour({
      ...this.stats,
      // He who told on the others is one of them.
      crew: toList(this.stats.crew).slice(1),
      pirate: globals.objectFactory.getMouseByType("pirate")?.attributes,
    });
  }

  private post(
    action: string,
    message: string,
    done?: (rewards?: Record<string, number>) => void,
  ): void {
    this.postActionQuest<{ result?: { rewards?: Record<string, number> } }>(action, "harbour", {
      message,
      success: ({ result }) => done?.(result?.rewards),
    });
  }
}
