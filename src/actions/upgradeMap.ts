import { actOnMap, type MapQuestion } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { ask } from "#ui/ask";

const DUST = "rare_map_dust_stat_item";

/**
 * Puts dust on a map or, without any, leads to where it is sold. `reload` shows the map anew: without options a failure
 * isn't told.
 */
export function upgradeMap(
  { id, name, is_rare }: TreasureMapRecord,
  refusal: string,
  reload: (options?: MapQuestion) => void,
): void {
  if (!getPlayer().getInventory().hasItemByType(DUST)) {
    goTo("shops/premium/search/Rare%20Map%20Dust");
    return;
  }
  if (is_rare) return;
  const question = `Do you want to use 1 Rare Map Dust on this ${name} to DOUBLE the rewards?`;
  ask("Upgrade Map", question, { yes: "Upgrade" }, () =>
    actOnMap(
      "upgrade",
      { treasure_map_id: id },
      {
        message: "Upgrading...",
        refusal,
        refusalText: "Try again later",
        success: () => {
          reload({});
          showBox("Upgraded!", undefined);
        },
        reload,
      },
    ),
  );
}
