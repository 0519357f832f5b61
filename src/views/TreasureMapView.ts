import { fetchMap } from "#actions/treasureMap";
import { getHunter } from "#core/getHunter";
import { type Tab, TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";

/** The map that opens next. Without one it is the player's most relevant. */
interface Wanted {
  mapId?: string | number | undefined;
  switchTo?: (mapId: string | number) => void;
}

/** The player's treasure maps, those of others, and where maps come from. */
export class TreasureMapView extends TabsView {
  /** `page`: the tab that opens first. */
  constructor({ page, mapId }: { page?: string; mapId?: string }) {
    const wanted: Wanted = { mapId };
    super(tabsOf(wanted), page);
    this.element.classList.add("treasureMapView", "screen");
    wanted.switchTo = id => {
      wanted.mapId = id;
      this.open("activeMap");
    };
  }
}

const tabsOf = (wanted: Wanted): Tab[] => [
  {
    name: "activeMap",
    title: "Maps",
    address: "treasuremap/activeMap",
    view: () => openMap(wanted),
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
    view: async () => new (await import("#views/TreasureMapMenus")).TreasureMapScrollCategoryView(),
  },
];

async function openMap(wanted: Wanted): Promise<View | undefined> {
  const id = wanted.mapId ?? getHunter().get("most_relevant_map")?.id;
  // Whoever comes back to the tab finds the map that matters most.
  wanted.mapId = undefined;
  if (!id) return new (await import("#views/TreasureMapMenus")).TreasureMapStartView();
  const loading = import("#views/TreasureMapActiveView");
  const model = await fetchMap(id, true);
  if (!model) return undefined;
  const { TreasureMapActiveView } = await loading;
  return new TreasureMapActiveView({ model, switchCallback: other => wanted.switchTo?.(other) });
}
