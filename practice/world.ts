import { createHash } from "node:crypto";
import { join } from "node:path";
import type { MouseRecord } from "#models/MouseModel";
import { type Catalogue, catalogue, largeCatalogue } from "./catalogue";
import { finder } from "./catalogue/find";
import { features } from "./features";
import { makePlayer } from "./makePlayer";
import { places } from "./places";
import { Players } from "./players";

/** A catalogue with its players. */
export class World {
  /**
   * The version of the lists. It changes with every record: phones keep their copy as long as it stays the
   * same.
   */
  readonly version: string;
  /** The rules of each place, by its type. */
  readonly places = places;
  readonly features = features;
  /** Hunter → the place where they were last seen. */
  readonly whereabouts = new Map<string, number>();
  private readonly fieldsOfPlayers = new Map<string, [string[], string[]]>();
  readonly findItem;
  readonly findMouse;
  readonly findEnvironment;

  constructor(
    readonly catalogue: Catalogue,
    private readonly directory: string,
  ) {
    const { items, mice, environments } = catalogue;
    this.findItem = finder(Object.values(items).flat(), item => item.item_id);
    this.findMouse = finder(mice, mouse => mouse.mouse_id);
    this.findEnvironment = finder(environments, place => place.environment_id);
    this.version = createHash("sha256").update(JSON.stringify(catalogue)).digest("hex").slice(0, 8);
  }

  /** The id of an item by its type. 0 if there is none: nobody has any of it. */
  readonly idOf = (type: string): number => this.findItem(type)?.item_id ?? 0;

  findMiceOf(environmentId: number): MouseRecord[] {
    const place = this.findEnvironment(environmentId);
    return place?.mouse_ids.flatMap(id => this.findMouse(id) ?? []) ?? [];
  }

  /** `clock`: seconds by which the page's clock is ahead. */
  getPlayers(clock: number): Players {
    const make = (id: string, now: number) => makePlayer(this, id, now);
    return new Players(this.directory, make, clock, this.fieldsOfPlayers);
  }
}

/**
 * Returns a function that opens the world by the name of its catalogue: "large", or anything else for the
 * usual one.
 */
export function openWorlds(directory: string): (name: string) => World {
  let usual: World | undefined;
  let large: World | undefined;
  return name => {
    if (name !== "large") return (usual ??= new World(catalogue, directory));
    return (large ??= new World(largeCatalogue(), join(directory, "large")));
  };
}
