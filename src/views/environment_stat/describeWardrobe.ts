import type {
  AirshipPartName,
  FloatingIslandsLocationStats,
} from "#models/locationStats/floating_islands";
import type { Airship } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import {
  type ShipTile,
  shipParts,
} from "#templates/views/environment_stat/FloatingIslandsWorkshopView";

/** The types of the airship's parts that the player has tapped. For the rest it keeps its own. */
export type ChosenParts = Partial<Record<AirshipPartName, string>>;

type Wardrobe = Pick<FloatingIslandsLocationStats, "airship" | "airship_cosmetic_data">;

/** The airship as it would look, and all that there is of one of its parts. */
export function describeWardrobe(
  { airship, airship_cosmetic_data: cosmetics }: Wardrobe,
  part: AirshipPartName,
  chosen: ChosenParts,
) {
  const equippedType = (name: AirshipPartName): string => airship[name].type || "default";
  const equipped = equippedType(part);
  const selected = chosen[part] ?? equipped;
  const { items, owned, total } = cosmetics[part];
  const tile = (type: string, name: string, image: string, canEquip = true): ShipTile => ({
    type,
    name,
    airship: { [part]: { type, image } },
    state: !canEquip ? "locked" : type === equipped ? "equipped" : "canEquip",
    isSelected: type === selected,
  });
  const preview: Airship = Object.fromEntries(
    shipParts.map(({ part: name }) => [
      name,
      chosen[name]
        ? cosmetics[name].items.find(({ type }) => type === chosen[name])
        : airship[name],
    ]),
  );
  return {
    airship: preview,
    isChanged: shipParts.some(
      ({ part: name }) => (chosen[name] ?? equippedType(name)) !== equippedType(name),
    ),
    part,
    // The part that every airship has at first counts, too.
    owned: owned + 1,
    total: total + 1,
    tiles: [
      tile("default", "", ""),
      ...[
        ...items.filter(item => item.can_equip !== undefined),
        ...items.filter(item => item.can_equip === undefined),
      ].map(item => tile(item.type, item.name, item.image, item.can_equip === true)),
    ],
  };
}
