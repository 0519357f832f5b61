import { fetchMap } from "#actions/treasureMap";
import { getHunter } from "#core/player/getHunter";
import { TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";

/** The player's treasure maps, those of others, and where maps come from. */
export class TreasureMapView extends TabsView {
  /** The map that opens next. Without one it is the player's most relevant. */
  private mapId: string | undefined;
  private readonly page: string | undefined;

  /** `page`: the tab that opens first. */
  constructor({ page, mapId }: { page?: string; mapId?: string }) {
    super([], page);
    this.page = page;
    this.element.classList.add("treasureMapView", "screen");
    this.mapId = findShown() ?? mapId;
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

  /** An address with a tab that doesn't exist opens none. */
  protected override begin(): void {
    if (!this.page || this.tabs.some(({ name }) => name === this.page)) super.begin();
  }

  private async openMap(): Promise<View | undefined> {
    const id = this.mapId ?? getHunter().get("most_relevant_map")?.id;
    history.replaceState({ ...history.state, map: id }, "");
    if (!id) return new (await import("#views/TreasureMapMenus")).TreasureMapStartView();
    const [model, { TreasureMapActiveView }] = await Promise.all([
      fetchMap(id, true),
      import("#views/TreasureMapActiveView"),
    ]);
    if (!model) return undefined;
    // Whoever comes back to the tab finds the map that matters most.
    this.mapId = undefined;
    return new TreasureMapActiveView({
      model,
      switchCallback: other => {
        this.mapId = other;
        this.open("activeMap");
      },
    });
  }
}

/** Whoever comes back, from the chest or a list of hunters, finds the map that he has left here. */
function findShown(): string | undefined {
  const { map } = (history.state ?? {}) as { map?: string | number };
  const shown = toList(getHunter().get("maps")).find(({ id }) => String(id) === String(map));
  return shown && String(shown.id);
}
