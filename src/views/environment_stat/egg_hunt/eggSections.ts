import { globals } from "#globals";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { SpringEgg, SpringEggHunt } from "#models/events/springEggHunt";
import type { UserModel } from "#models/UserModel";
import { plainText } from "#utils/markup";
import { propertyCount } from "#utils/ObjectUtil";

export interface Egg {
  type: string;
  name: string;
  thumbnail: string | undefined;
  isFound: boolean;
  quantity: number;
  /** Tells where to look for the egg. */
  hint: string;
}

/** Eggs of one place, or of one kind. */
export interface EggSection {
  key: string;
  title: string;
  place?: Partial<EnvironmentRecord>;
  /** The text that the section's button tells. */
  tip: "findable" | "recalibration" | "uniqueEggs" | "interfaceEggs";
  found: number;
  /** The number of eggs, with those that the catalogue doesn't know yet. */
  total: number;
  eggs: Egg[];
}

export interface EggSections {
  /** The section of the place where the player is. */
  current: EggSection | undefined;
  kinds: EggSection[];
  others: EggSection[];
}

/** The grounds of the event itself, which are never shown. */
const FAIR = "special_event_location";
const UNIQUE = "unique";

export function listSections(event: SpringEggHunt, user: UserModel): EggSections {
  const inventory = user.getInventory();
  const here = user.getPlaceType();
  const section = (
    about: Omit<EggSection, "found" | "total" | "eggs">,
    states: Record<string, SpringEgg>,
  ): EggSection => {
    const all = Object.entries(states);
    const eggs = all.flatMap(([type, { is_found, hint }]) => {
      const item = globals.objectFactory.getItem(type);
      if (!item) return [];
      const { name = "", thumbnail, thumbnail_gray } = item.attributes;
      return {
        type,
        name,
        thumbnail: (is_found ? thumbnail : thumbnail_gray) ?? thumbnail,
        isFound: is_found,
        quantity: inventory.getNumOfItem(item.get("item_id")),
        hint,
      };
    });
    const found = eggs.filter(egg => egg.isFound).length;
    return { ...about, found, total: all.length, eggs };
  };
  const unique = { key: UNIQUE, title: "Unique Eggs", tip: "uniqueEggs" } as const;

  const places = event.eggs.flatMap(({ type, eggs }) => {
    if (type === FAIR || propertyCount(eggs) === 0) return [];
    if (type === UNIQUE) return section(unique, eggs);
    const place = globals.objectFactory.getEnvironment(type)?.attributes;
    if (!place) return [];
    const title = plainText(place.name);
    return section({ key: type, title, place, tip: "findable" }, eggs);
  });
  // The unique eggs, which have no place, come last.
  const isLast = ({ place }: EggSection) => (place ? 0 : 1);
  places.sort((a, b) => isLast(a) - isLast(b) || a.title.localeCompare(b.title));

  return {
    current: places.find(({ key }) => key === here),
    kinds: [
      section(
        { key: "RECALIBRATION_EGGS", title: "Event Mouse Eggs", tip: "recalibration" },
        event.recalibration_eggs,
      ),
      section(unique, event.eggs_unique),
      section(
        { key: "interface", title: "Interface Eggs", tip: "interfaceEggs" },
        event.eggs_interface,
      ),
    ],
    others: places.filter(({ key }) => key !== here),
  };
}
