import { answer, requests } from "../server";

const LISTS = {
  "environment/all": [
    { environment_id: 2, type: "mountain", display_order: 2 },
    { environment_id: 1, type: "meadow", display_order: 1 },
  ],
  "mouse/all": [
    null,
    { mouse_id: 7, type: "white", name: "White" },
    { mouse_id: 8, type: "dirt", name: "Dirt" },
  ],
  "mousegroup/all": [{ type: "dirt", name: "Earth dwellers" }],
  "powertype/all": [{ type: "arcn" }],
  "title/all": [{ title_id: 3, type: "hero" }],
  "recipe/all": [{ type: "brie" }],
  "donationrewards/apple": [
    { donation_reward_type_id: 2, type: "chest", root_type: "box", display_order: 2 },
    { donation_reward_type_id: 1, type: "bag", items: null, display_order: 3 },
    {
      donation_reward_type_id: 4,
      type: "sack",
      root_type: "sack",
      items: [{ item_id: 20 }],
      externalSku: "sku.sack",
      display_order: 4,
    },
    { donation_reward_type_id: 5, type: "crate", items: [{ item_id: 20 }], display_order: 5 },
  ],
};

const ITEMS: Record<string, object[]> = {
  weapon: [{ item_id: 20, type: "swiss", name: "Weapon 20", is_tradable: 1, of_later: 1 }],
  bait: [
    { item_id: 20, type: "brie", name: "Bait 20", is_tradable: 1 },
    { item_id: 21, type: "gouda", is_tradable: "0" },
  ],
};

/** Answers the requests for a small catalogue of the store "apple". */
export function answerCatalogue(classifications: readonly string[]): void {
  for (const [path, rows] of Object.entries(LISTS)) answer(`get/${path}`, rows);
  for (const name of classifications) answer(`get/item/${name}/all`, ITEMS[name] ?? []);
}

/** The names of the lists for which the server was asked, each as often as it was asked. */
export const askedLists = (): string[] => requests.map(request => request.path).sort();
