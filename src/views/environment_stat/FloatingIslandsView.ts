/*
 * Draws the floating islands and answers the taps on them. Each draw picks the launch pad or the
 * island from the stats and puts the satchel of items below it. What the stats don't hold, namely
 * the selected mod panel, the open strip and the last title, lives in private fields, and the
 * methods that change the panel or the strip draw again only when the value differs. Actions such
 * as retreating, switching the wind or reading the flight log go through `postActionQuest`.
 */
import { goTo } from "#core/screen/goTo";
import { nameScreen } from "#core/screen/nameScreen";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type FloatingIslandsHuntingSiteAtts,
  type FloatingIslandsLocationStats,
  readFlightLog,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { islandFace } from "#templates/views/environment_stat/FloatingIslandsIslandFace";
import { launchPadFace } from "#templates/views/environment_stat/FloatingIslandsLaunchPad";
import { satchel } from "#templates/views/environment_stat/FloatingIslandsView";
import { showPopup } from "#ui/showPopup";
import { markup } from "#utils/markup";
import { record } from "#utils/read";
import { craftSkyCheese } from "#views/environment_stat/craftSkyCheese";
import { FloatingIslandsCheeseFrameView } from "#views/environment_stat/FloatingIslandsCheeseFrameView";
import { ITEMS, isOnPad, PALACE_KNOWN, QUEST } from "#views/environment_stat/FloatingIslandsUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { leaveIsland } from "#views/environment_stat/leaveIsland";
import { MessageFloatingIslandsLootSummaryView } from "#views/environment_stat/MessageFloatingIslandsLootSummaryView";
import { MessageFloatingIslandsTrapPresetView } from "#views/environment_stat/MessageFloatingIslandsTrapPresetView";
import { shake } from "#views/environment_stat/shake";
import { showBottledWind } from "#views/environment_stat/showBottledWind";
import { MessageVezazaTipsPopupView } from "#views/MessageVezazaTipsPopupView";
import { showMouse } from "#views/mouse/showMouse";

/**
 * Describes the part of the answer that `showFlightLog` needs, so that its `success` gets a typed
 * `result.flight_log`.
 */
const readLastFlight = record({ result: { flight_log: readFlightLog } });

/**
 * The floating islands. At home the player prepares the next flight; on an island they look for loot until
 * its warden comes.
 */
export class FloatingIslandsView extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected override taps = {
    ".trapLibraryButton": () => showPopup(new MessageFloatingIslandsTrapPresetView(this.samePlace)),
    ".windButton": () => showBottledWind(this.owned(ITEMS.wind)),

    ".tipsButton": () =>
      showPopup(new MessageVezazaTipsPopupView({ environment_id: this.type }), {
        showCloseButton: false,
      }),
    ".craftButton": ({ dataset }: HTMLElement, tap: Event) => {
      // Keeps the tap from also counting as one on `.floatingIslandsView`, whose handler would
      // close the strip again.
      tap.stopPropagation();
      // The button of type "strip" opens or closes the strip. Any other craft button closes it and
      // then crafts what its `data-type` names.
      this.openStrip(dataset.type === "strip" && !this.isStripOpen);
      if (dataset.type !== "strip") craftSkyCheese(dataset.type ?? "", this.stats, this.redraw);
    },
    ".flightLogButton": () => this.showFlightLog(),
    ".palaceButton": () => this.goToPalace(),

    ".modPanel": ({ dataset }: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      const index = Number(dataset.index);
      // A second tap on the same panel closes it: with panel 2 selected, tapping 2 gives
      // undefined, tapping 3 gives 3.
      this.selectPanel(index === this.selectedPanel ? undefined : index);
    },
    ".fuelButton": () => this.switchFuel(),
    ".wardenIcon": () => this.showEnemy(),
    ".retreatButton": () =>
      leaveIsland(this.site, () =>
        this.postActionQuest("retreat", QUEST, { proof: () => isOnPad(this.stats) }),
      ),
    ".floatingIslandsView": () => {
      // A tap elsewhere closes both the mod panel and the strip. Each call returns early if there
      // is nothing to close.
      this.selectPanel(undefined);
      this.openStrip(false);
    },
  };
  /**
   * Index of the mod panel that is open; undefined when none is.
   */
  private selectedPanel: number | undefined;
  private isStripOpen = false;
  private title = "";
  /**
   * Created in `begin`. Until then `drawIsland` passes undefined instead of an element.
   */
  private cheeses: FloatingIslandsCheeseFrameView | undefined;

  private get site(): FloatingIslandsHuntingSiteAtts {
    return this.stats.hunting_site_atts;
  }

  protected override begin(): void {
    super.begin();
    this.cheeses = this.addChild(
      new FloatingIslandsCheeseFrameView({ ...this.samePlace, canArm: true }),
    );
  }

  /**
   * Changes its value when a flight starts or ends; the same test chooses the face in `content`.
   */
  protected override get spot() {
    return isOnPad(this.stats);
  }

  protected override content() {
    const isHome = isOnPad(this.stats);
    this.announce(isHome ? "Launch Pad" : this.site.island_name);
    const { item_types, sky_palace_item_types } = this.stats.hud_bag;
    // Until the player owns the adventure, the items of the Sky Palace count as secrets, and the
    // satchel shows a question mark for each of them.
    const secrets = this.owned(PALACE_KNOWN).quantity > 0 ? [] : sky_palace_item_types;
    return [
      isHome ? this.drawPad() : this.drawIsland(),
      satchel(item_types.map(this.owned), secrets),
    ];
  }

  /** Shows the airship's place in the title bar. */
  private announce(title: string): void {
    // `content` calls this on every draw, so an unchanged title must not be set again.
    if (title === this.title) return;
    this.title = title;
    nameScreen({ back: false, title: markup(title) });
  }

  private drawPad() {
    const { airship, sky_gate_data: gate } = this.stats;
    const { owned } = this;
    // Without boosters the palace looks disabled, however much fuel there is. With them the fuel
    // decides: if the gate asks for 10, owning 10 gives "enoughFuel" and owning 9 gives no special
    // look.
    const hasBoosters = airship.has_sky_vault_upgrade;
    return launchPadFace({
      stats: this.stats,
      owned,
      isStripOpen: this.isStripOpen,
      isPalaceKnown: owned(PALACE_KNOWN).quantity > 0,
      palaceLook: !hasBoosters
        ? "disabled"
        : owned(ITEMS.fuel).quantity >= gate.min_num_rocket_fuel
          ? "enoughFuel"
          : "",
      canImprove: airship.can_upgrade_oculus || (!hasBoosters && gate.booster.can_purchase),
    });
  }

  private drawIsland() {
    // Bait and power type are read from the trap at each draw rather than kept here. A trap
    // without bait gives undefined.
    const trap = this.model.getTrap();
    return islandFace({
      stats: this.stats,
      selectedPanel: this.selectedPanel,
      owned: this.owned,
      cheeses: this.cheeses?.render().element,
      bait: trap.getBait()?.get("type"),
      powerType: trap.getPowerType() ?? "",
    });
  }

  private selectPanel(index: number | undefined): void {
    if (index === this.selectedPanel) return;
    // Must be set before the render, because `drawIsland` reads it.
    this.selectedPanel = index;
    this.render();
    // Comes after the render, so that the tip of the newly selected panel is found. When a panel
    // was closed and no tip is left, nothing scrolls.
    this.element.querySelector(".modTip")?.scrollIntoView({ block: "nearest", behavior: "smooth" });
  }

  private openStrip(isOpen: boolean): void {
    if (isOpen === this.isStripOpen) return;
    this.isStripOpen = isOpen;
    this.render();
  }

  private showFlightLog(): void {
    this.postActionQuest("get_flight_log", QUEST, {
      read: readLastFlight,
      refusal: "Flight Log Unavailable",
      refusalText: "The Flight Log is currently unavailable",
      // Runs with the answer as `readLastFlight` has read it; the popup needs the model besides
      // the log.
      success: ({ result }) =>
        showPopup(
          new MessageFloatingIslandsLootSummaryView({
            model: this.model,
            flight_log: result.flight_log,
          }),
        ),
    });
  }

  /**
   * The order of the cases matters: boosters alone open the way to the palace, the license is
   * looked at only without them, and a player with neither is sent to the Cartographer first.
   */
  private goToPalace(): void {
    if (this.stats.airship.has_sky_vault_upgrade) goTo("tasks/floatingislands/gateboard");
    else if (this.owned(ITEMS.license).quantity > 0)
      showBox(
        "Upgrade needed.",
        "Visit the Workshop to upgrade your airship with Rocket Boosters.",
        {
          showCloseButton: true,
          buttonText: "Visit Workshop",
          buttonHref: "#/tasks/floatingislands/workshop/true",
        },
      );
    else
      showBox(
        "License needed.",
        "Visit the Cartographer to acquire a High Altitude Flight License.",
        {
          showCloseButton: true,
          buttonText: "Visit Cartographer",
          buttonHref: "#/shops/map_piece",
        },
      );
  }

  /**
   * Switches the wind on or off. Without any wind even switching off isn't possible: the player learns where
   * to get more.
   */
  private switchFuel(): void {
    const wind = this.owned(ITEMS.wind);
    if (wind.quantity > 0)
      this.postActionQuest("toggle_fuel", QUEST, {
        proof: this.proofBy(({ hunting_site_atts }) => hunting_site_atts.is_fuel_enabled),
      });
    else {
      // Draws the eye to the count that has run out before the popup explains it.
      shake(this.element, ".fuelButton .count");
      showBottledWind(wind);
    }
  }

  private showEnemy(): void {
    const mouse = globals.objectFactory.getMouse(this.site.enemy?.type);
    // The stats may name no enemy, or one for which no mouse is found. The tap then does nothing.
    if (!mouse) return;
    const mouseType = mouse.get("type");
    const hasCaughtMouse = this.hasCaught(mouseType);
    showMouse({ mouseType, mouseGroup: mouse.get("group"), hasCaughtMouse });
  }
}
