/*
 * Finds the front of a shop by its key and imports the module at the first call. Later calls get
 * the same module, so its keeper isn't drawn again.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";

const cheesemonger = async () => (await import("#views/shopfronts/cheesemonger")).cheesemonger;
/**
 * Four shops share this front, so a change to the smith shows in all of them.
 */
const smith = async () => (await import("#views/shopfronts/smith")).smith;

/** The fronts of the shops, with their keepers and shelves. Each loads when the player comes in. */
const FRONTS: Record<string, (() => Promise<Shopfront>) | undefined> = {
  bait: cheesemonger,
  trapsmith: smith,
  weapon: smith,
  base: smith,
  skin: smith,
  trinket: async () => (await import("#views/shopfronts/charmMaker")).charmMaker,
  general: async () => (await import("#views/shopfronts/storekeeper")).storekeeper,
  map_piece: async () => (await import("#views/shopfronts/cartographer")).cartographer,
  premium: async () => (await import("#views/shopfronts/treasurer")).treasurer,
  kingsCart: async () => (await import("#views/shopfronts/carter")).carter,
};

/**
 * An unknown shop gives undefined, but an import that fails rejects.
 */
export const loadShopfront = async (shop: string): Promise<Shopfront | undefined> =>
  FRONTS[shop]?.();
