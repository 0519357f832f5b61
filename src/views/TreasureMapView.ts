import { fetchMap } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { pageNotes } from "#core/screen/pageNotes";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { currentMapOf, findMap } from "#models/TreasureMapSummary";
import { TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";

/** The tabs for the player's treasure maps, for those of others, and for where maps come from. */
export class TreasureMapView extends TabsView {
  /** The id of the map that opens next. Undefined: the player's most relevant one. */
  private mapId: string | number | undefined;
  private readonly page: string | undefined;

  /** `page`: the tab that opens first. */
  constructor({ page, mapId }: { page?: string; mapId?: string }) {
    super([], page);
    this.page = page;
    this.element.classList.add("treasureMapView", "screen");
    // On the way back from the map's chest, or from a list of hunters, the same map opens.
    const { map: shown } = pageNotes.get();
    this.mapId = findMap(getPlayer(), shown) ? shown : mapId;
    this.tabs = [
      {
        name: "activeMap",
        title: "Maps",
        address: "treasuremap/activeMap",
        message: "Unrolling list...",
        view: () => this.openMap(),
      },
      {
        name: "community",
        title: "Community",
        address: "treasuremap/community",
        view: async () =>
          new (await import("#views/TreasureMapMenus")).TreasureMapCommunityCategoryView(),
      },
      {
        name: "scrolls",
        title: "Scrolls",
        address: "treasuremap/scrolls",
        view: async () =>
          new (await import("#views/TreasureMapMenus")).TreasureMapScrollCategoryView(),
      },
    ];
  }

  /** Opens the first tab. An address with a tab that doesn't exist opens none. */
  protected override begin(): void {
    if (!this.page || this.tabs.some(({ name }) => name === this.page)) super.begin();
  }

  private async openMap(): Promise<View | undefined> {
    // Somebody may have taken the player onto their map meanwhile, and only the record tells.
    if (!this.mapId && !currentMapOf(getPlayer())?.id) await fetchPlayer();
    const id = this.mapId ?? currentMapOf(getPlayer())?.id;
    pageNotes.keep({ map: id });
    if (!id) return new (await import("#views/TreasureMapMenus")).TreasureMapStartView();
    const [model, { TreasureMapActiveView }] = await Promise.all([
      // With the map comes the player's record: they may be on one more map by now.
      fetchMap(id, { data: { return_user: true }, is_recoverable: true }),
      import("#views/TreasureMapActiveView"),
    ]);
    if (!model) return undefined;
    // When the player comes back to the tab, the most relevant map opens.
    this.mapId = undefined;
    return new TreasureMapActiveView({
      model,
      switchCallback: other => {
        this.mapId = other;
        this.open("activeMap");
      },
    }).on("close", () => {
      // Who comes back from another tab sees the most relevant map again.
      if (pageNotes.get().map === id) pageNotes.keep({ map: undefined });
    });
  }
}
