/*
 * Gathers the lists of the game's catalogue in one object and answers lookups over them. Each kind
 * of record has its own collection, except for items, which are spread over one collection per
 * classification, so that an item lookup may have to go through several. The same collection
 * objects are reachable by field and by name in a mapping: what is put into a list through the
 * mapping is what the getters then search. Lookups of a single record give undefined when nothing
 * matches, so callers have to handle that case.
 */
import type { Key } from "#collections/CatalogueCollection";
import { DonationRewardCollection } from "#collections/DonationRewardCollection";
import { EnvironmentCollection } from "#collections/EnvironmentCollection";
import { ItemCollection } from "#collections/ItemCollection";
import { MouseCollection } from "#collections/MouseCollection";
import { MouseGroupCollection } from "#collections/MouseGroupCollection";
import { PowerTypeCollection } from "#collections/PowerTypeCollection";
import { RecipeCollection } from "#collections/RecipeCollection";
import { TitleCollection } from "#collections/TitleCollection";
import { ITEM_CLASSIFICATIONS } from "#factories/catalogueSources";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { ItemModel } from "#models/ItemModel";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import type { MouseModel } from "#models/MouseModel";
import type { PowerTypeModel } from "#models/PowerTypeModel";
import type { RecipeModel } from "#models/RecipeModel";
import type { TitleModel } from "#models/TitleModel";
import { Events } from "#utils/Events";

/** A catalogue list, as far as its loading is concerned. */
export interface List {
  isFetched: boolean;
  reset(list: string | readonly object[]): void;
  getList(): string | readonly object[];
}

interface CatalogueEvents {
  /** The whole catalogue has been loaded. */
  loaded: [];
  /**
   * The catalogue couldn't be loaded. Fields for an error page; the page has defaults for those that are
   * absent.
   */
  failed: [page: { title: string; message?: string; buttonText?: string }];
}

/** The game's catalogue: everything that there is in the game, as the server describes it. */
export class Catalogue extends Events<CatalogueEvents> {
  readonly itemClassifications = ITEM_CLASSIFICATIONS;
  readonly environmentCollection = new EnvironmentCollection();
  readonly mouseCollection = new MouseCollection();
  readonly mouseGroupCollection = new MouseGroupCollection();
  readonly powerTypeCollection = new PowerTypeCollection();
  readonly titleCollection = new TitleCollection();
  readonly donationRewardCollection: DonationRewardCollection;
  readonly recipeCollection = new RecipeCollection();
  /**
   * One collection per classification, in the order of `ITEM_CLASSIFICATIONS`. That order decides
   * which list `getItem` searches first without a hint, and how the result of `getTradableItems`
   * is ordered.
   */
  readonly itemCollections = ITEM_CLASSIFICATIONS.map(name => new ItemCollection(name));
  /** Every list by the name of its file. */
  readonly objectCollectionMapping: Readonly<Record<string, List>>;

  /**
   * `storeName` goes to the donation rewards alone, which is why that collection is created here
   * and not beside its field like the others.
   */
  constructor(storeName: string | null) {
    super();
    this.donationRewardCollection = new DonationRewardCollection(storeName);
    // The item lists are spread last, so a classification with the same name as one of the keys
    // above would take its place.
    this.objectCollectionMapping = {
      environments: this.environmentCollection,
      mice: this.mouseCollection,
      mice_groups: this.mouseGroupCollection,
      power_types: this.powerTypeCollection,
      titles: this.titleCollection,
      donation_rewards: this.donationRewardCollection,
      recipes: this.recipeCollection,
      ...Object.fromEntries(this.itemCollections.map(list => [list.classification, list])),
    };
  }

  /**
   * Reads lists ahead that the first screen needs: there is time for it while the player's record is on its
   * way.
   */
  readAhead(): void {
    // The rows themselves are dropped here; the calls are made only for the reading they cause.
    for (const list of [this.environmentCollection, ...this.itemCollections]) list.getRows();
  }

  getEnvironment(idOrType: Key): EnvironmentModel | undefined {
    return this.environmentCollection.find(idOrType);
  }
  /** Finds an item. It is faster with the classification, whose list is then searched first. */
  getItem(idOrType: Key, classification?: string): ItemModel | undefined {
    // Empty when the classification is absent or unknown; the search then simply runs through all
    // lists in their usual order.
    const likely = this.itemCollections.filter(list => list.classification === classification);
    // The classification is a hint, not a filter: with lists A, B, C and the hint B, the order is
    // B, A, B, C. An item is therefore found even if the hint is wrong, at the price of searching
    // B twice.
    for (const list of [...likely, ...this.itemCollections]) {
      const item = list.find(idOrType);
      if (item) return item;
    }
  }
  getMouse(idOrType: Key): MouseModel | undefined {
    return this.mouseCollection.find(idOrType);
  }
  getMouseByType(type: Key): MouseModel | undefined {
    return this.getMouse(type);
  }
  getMouseGroup(type: Key): MouseGroupModel | undefined {
    return this.mouseGroupCollection.find(type);
  }
  getPowerType(type: Key): PowerTypeModel | undefined {
    return this.powerTypeCollection.find(type);
  }
  getTitle(idOrType: Key): TitleModel | undefined {
    return this.titleCollection.find(idOrType);
  }
  getRecipe(type: Key): RecipeModel | undefined {
    return this.recipeCollection.find(type);
  }

  getDonationReward(idOrType: Key): DonationRewardModel | undefined {
    return this.donationRewardCollection.find(idOrType);
  }
  getDonationRewardByExternalSKU(sku: string): DonationRewardModel | undefined {
    return this.donationRewardCollection.getByExternalSKU(sku);
  }
  getDonationRewardByRootType(rootType: string): DonationRewardModel | undefined {
    return this.donationRewardCollection.filter(({ root_type }) => root_type === rootType)[0];
  }
  getDonationRewardsByRootTypes(rootTypes: readonly string[]): DonationRewardModel[] {
    // Root types without a product are left out, so the result can be shorter than the input and
    // its indexes needn't match: three root types with one unknown give two products. A repeated
    // root type gives its product again.
    return rootTypes.flatMap(rootType => this.getDonationRewardByRootType(rootType) ?? []);
  }
  /** The first product that contains the item. */
  getDonationRewardByItemID(itemId: Key): DonationRewardModel | undefined {
    // Both ids are compared as strings, because a key may come as a number or as text: 12 matches
    // "12".
    return this.donationRewardCollection.models.find(product =>
      product.getItems().some(item => String(item.item_id) === String(itemId)),
    );
  }
  getDonationRewardByItemType(itemType: string): DonationRewardModel | undefined {
    // No classification is known here, so this may search every item list before the products are
    // searched for the item's id.
    const item = this.getItem(itemType);
    return item && this.getDonationRewardByItemID(item.get("item_id"));
  }

  getTradableItems(): ItemModel[] {
    return this.itemCollections.flatMap(list => list.filterTradable());
  }

  protected lists(): List[] {
    // A new array at each call, but of the shared collections themselves: resetting one of them
    // changes what the getters find.
    return Object.values(this.objectCollectionMapping);
  }
}
