/*
 * Fills the cruise's page from the location's stats and the player's items. The base class
 * supplies the stats, the armed charm and the owned items; this class says how to read the stats,
 * when the page applies and which tips it has. Position and speed are both worked out at each
 * render, from the progress and from the charm in the trinket slot.
 */
import { buyProduct } from "#actions/trade";
import { showBox } from "#core/screen/showBox";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import {
  readSpecialEvent,
  type SpecialEventLocationStats,
} from "#models/locationStats/special_event_location";
import { findPosition, getSpeed } from "#models/places/cruise";
import { cruise, tips } from "#templates/views/past_events/LunarNewYearCruiseView";
import {
  HeadsUpDisplayView,
  type PlaceOptions,
  type Tip,
} from "#views/environment_stat/HeadsUpDisplayView";

const TROUSERS = "captains_trousers_collectible";
const CURRENCY = "cruise_bux_stat_item";
/**
 * The middle part of the items' types is missing here: "iceberg" becomes
 * "iceberg_miniature_collectible". Those without an id are left out, so the page may show fewer
 * than the list has.
 */
const MINIATURES = [
  "harbour",
  "vurazedu_shoreline",
  "digby_lab",
  "iceberg",
  "acolyte_realm",
  "ss_huntington_iii",
  "tribal_isles",
  "zugzwang_island",
  "sunken_city",
  "hollow_heights",
  "vurazedu_express",
];

/**
 * A cruise round the kingdom, past eleven places. It is the faster, the more mice are caught and fireworks
 * lit.
 */
export class LunarNewYearCruiseView extends HeadsUpDisplayView<SpecialEventLocationStats> {
  protected override readStats = readSpecialEvent;
  protected override taps = {
    ".buyButton": ({ dataset }: HTMLElement) => buy(dataset.product ?? ""),
  };

  constructor(options: PlaceOptions) {
    super({ ...options, className: "lunarNewYear2015View" });
  }

  /**
   * Other events use the same kind of stats, so the identifier tells whether they belong to the
   * cruise.
   */
  override canRender(): boolean {
    return this.stats.identifier === "lunarnewyear2016";
  }

  protected override content() {
    const { progress } = this.stats;
    // `findPosition` supplies the zone, the next zone and the distance between the ship and it.
    return cruise({
      progress,
      ...findPosition(progress),
      speed: getSpeed(this.armed("trinket")?.type),
      trousers: this.owned(TROUSERS),
      bux: this.owned(CURRENCY),
      charms: [
        { charm: this.owned("firecracker_trinket"), product: "15firecrackers" },
        {
          charm: this.owned("cny_nitropop_trinket"),
          potion: this.owned("cny_nitropop_potion"),
        },
        { charm: this.owned("monkey_fling_trinket"), potion: this.owned("monkey_fling_potion") },
      ],
      miniatures: MINIATURES.map(name => this.owned(`${name}_miniature_collectible`)).filter(
        ({ id }) => id !== undefined,
      ),
    });
  }

  /**
   * Undefined for a name that has no tip.
   */
  protected override getTip(name: string): Tip | undefined {
    // Gives an empty name for an unknown item, so that a tip's title can still be built.
    const nameOf = (type: string) => globals.objectFactory.getItem(type)?.get("name") ?? "";
    return tips(nameOf)[name];
  }
}

/** Sells a product. A web page shows that of the second store. */
function buy(name: string): void {
  // The store may not have the product. A box then points to the shop instead of starting a
  // purchase.
  const product = storeProduct(name, "google");
  if (product) buyProduct(product);
  else
    showBox("Coming Soon!", "This item will be available soon.", {
      buttonText: "Premium Shoppe",
      buttonHref: "#/shops/premium",
      showCloseButton: true,
    });
}
