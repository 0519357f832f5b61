/*
 * Connects the harbour's template with the server: it reads the place's record, adds the pirate
 * mouse, and turns taps into quest actions. The three actions go through `postActionQuest`, which
 * redraws the place when it has ended, so no handler changes the drawing itself. Each action
 * carries a proof, a value of the record taken before posting and compared with the later one.
 */
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { type HarbourLocationStats, readHarbour } from "#models/locationStats/harbour";
import { harbour } from "#templates/views/environment_stat/HarbourView";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { byKey, number, record } from "#utils/read";
import { HarbourTravelMessageView } from "#views/environment_stat/HarbourTravelMessageView";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { showMouse } from "#views/mouse/showMouse";

const QUEST = "harbour";

/**
 * Reads the answer to "claim_booty"; the `success` handler below relies on `result.rewards` having
 * this form.
 */
const readBooty = record({
  /** Item type → how many. */
  result: { rewards: byKey(number) },
});

const showTravelPopup = () => showPopup(new HarbourTravelMessageView());

/**
 * A harbour with a pirate ship: an informer gives the ship away, the player catches its crew and claims the
 * booty. The pirates' map leads on.
 */
export class HarbourView extends HeadsUpDisplayView<HarbourLocationStats> {
  protected override readStats = readHarbour;
  /**
   * The keys are selectors for classes that the template sets, so a class renamed there must be
   * renamed here too.
   */
  protected override taps = {
    ".beginSearchButton": () => {
      WexholtEventTracker.logEvent("harbour_click_begin_search");
      // `proofBy` takes the present `status` when it is called, so it has to be called at the tap
      // and not earlier.
      this.postActionQuest("begin_search", QUEST, {
        message: "Preparing the ships...",
        proof: this.proofBy(({ status }) => status),
      });
    },
    ".claimBootyButton": () => {
      WexholtEventTracker.logEvent("harbour_click_claim_booty");
      this.postActionQuest("claim_booty", QUEST, {
        read: readBooty,
        message: "Claiming Booty...",
        proof: this.proofBy(({ can_claim }) => can_claim),
        success: ({ result }) => {
          const rewards = Object.entries(result.rewards);
          // A claim without rewards opens no popup; the redraw alone then shows the change.
          if (rewards.length > 0)
            showRewards("Claimed Booty! You found the following rewards:", rewards);
        },
      });
    },
    ".openMapButton": ({ classList }: HTMLElement) => {
      WexholtEventTracker.logEvent("harbour_click_open_map");
      // The template sets "travel" once the map is whole. Without it the map is assembled first,
      // and the same popup follows on success.
      if (classList.contains("travel")) showTravelPopup();
      else
        this.postActionQuest("assemble_map", QUEST, {
          message: "Opening Map...",
          proof: this.proofBy(({ can_assemble_map, has_map }) => [can_assemble_map, has_map]),
          success: showTravelPopup,
        });
    },
    ".mouse": ({ dataset }: HTMLElement) => showMouse({ mouseType: dataset.type ?? "" }),
  };

  constructor(options: PlaceOptions) {
    super(options);
    WexholtEventTracker.logEvent("click_harbour_hud");
  }

  /**
   * Until the record has come, there is nothing from which to draw ships or crew.
   */
  override canRender(): boolean {
    return this.isTold;
  }

  protected override content() {
    // The stats are spread first so that the shortened `crew` replaces the full one. `slice` makes
    // a new array: a crew of four gives three to draw, an empty one stays empty, and the record
    // keeps its own list.
    return harbour({
      ...this.stats,
      // The first crew member is the informer: skip them.
      crew: this.stats.crew.slice(1),
      pirate: globals.objectFactory.getMouseByType("pirate")?.attributes,
    });
  }
}
