import { arm } from "#actions/arm";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import type { DesertWarpathLocationStats } from "#models/locationStats/desert_warpath";
import type { MouseModel } from "#models/MouseModel";
import { ownedItem } from "#models/ownedItem";
import {
  aboutMouse,
  type Bait,
  lastWave,
  supportMice,
} from "#templates/views/environment_stat/DesertWarpathInfoMessageBoxView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

/** Groups of the army with a charm of their own; each has a stronger one, too. */
const SUBGROUPS = ["archer", "cavalry", "mage", "scout", "warrior", "general"];
const CRAFTED = ["cavalry", "mage"];

interface Options {
  /** The mouse's id. Without one the box is about the mice that support the army. */
  mouseId?: string;
  wave?: DesertWarpathLocationStats["wave"];
}

/** Tells about a group of the army, and the charm that attracts it. */
export class DesertWarpathInfoMessageBoxView extends View {
  protected override taps = {
    ".clickToArmItem": ({ dataset }: HTMLElement) => this.arm(dataset.itemid ?? ""),
  };
  private armingId = "";

  constructor(private readonly options: Options = {}) {
    super("warpathInfo");
  }

  protected override content(): Content {
    const { mouseId, wave } = this.options;
    const { objectFactory } = globals;
    if (mouseId === undefined)
      return supportMice(
        this.portrait(objectFactory.getMouseByType("desert_general")),
        this.portrait(objectFactory.getMouseByType("desert_supply")),
        this.bait("super_brie_cheese"),
      );
    if (wave === 4)
      return lastWave(
        this.portrait(objectFactory.getMouseByType("desert_elite_gaurd")),
        this.portrait(objectFactory.getMouseByType("desert_boss")),
      );
    const mouse = objectFactory.getMouse(mouseId);
    if (!mouse) return undefined;
    const group = mouse.get("subgroup");
    const charm = `flame_march_${group}_trinket`;
    const best = mouse.getTopWeaknesses().flatMap(type => objectFactory.getPowerType(type) ?? []);
    return aboutMouse({
      ...this.portrait(mouse),
      group,
      weakness: best.length === 1 ? best[0]?.attributes : undefined,
      charms: SUBGROUPS.includes(group)
        ? [charm, `super_${charm}`].map(type => this.bait(type))
        : [],
    });
  }

  /** The mouse's picture, or only its shape if the player hasn't caught it yet. */
  private portrait(mouse: MouseModel | undefined) {
    const isCaught = getPlayer().getUserMouseCollection().hasCaughtMouse(mouse?.get("mouse_id"));
    return { name: mouse?.get("name") ?? "", image: mouse?.get(isCaught ? "image" : "silhouette") };
  }

  private bait(type: string): Bait {
    const item = ownedItem(getPlayer(), type);
    const isCrafted = CRAFTED.some(group => type.endsWith(`flame_march_${group}_trinket`));
    return { ...item, isCrafted, isArming: String(item.id) === this.armingId };
  }

  private async arm(id: string): Promise<void> {
    this.armingId = id;
    this.render();
    await arm(id, { message: undefined, refusal: "Error", refusesAll: true });
    this.armingId = "";
    this.render();
  }
}
