import { html } from "lit-html";
import { isList, type Key } from "#collections/CatalogueCollection";
import { DonationRewardCollection } from "#collections/DonationRewardCollection";
import { EnvironmentCollection } from "#collections/EnvironmentCollection";
import { ItemCollection } from "#collections/ItemCollection";
import { MouseCollection } from "#collections/MouseCollection";
import { MouseGroupCollection } from "#collections/MouseGroupCollection";
import { PowerTypeCollection } from "#collections/PowerTypeCollection";
import { RecipeCollection } from "#collections/RecipeCollection";
import { TitleCollection } from "#collections/TitleCollection";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { showStartStep } from "#core/screen/showStartStep";
import { type ServerRequest, sendRequest, xhrPool } from "#core/server/ServerRequest";
import { CatalogueCache } from "#factories/CatalogueCache";
import { catalogueSources, ITEM_CLASSIFICATIONS } from "#factories/catalogueSources";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { ItemModel } from "#models/ItemModel";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import type { MouseModel } from "#models/MouseModel";
import type { PowerTypeModel } from "#models/PowerTypeModel";
import type { RecipeModel } from "#models/RecipeModel";
import type { TitleModel } from "#models/TitleModel";
import type { FileError } from "#plugins/Files";
import { Events } from "#utils/Events";
import type { Content } from "#utils/markup";
import { hasConnection } from "#utils/NetworkUtil";

/** A catalogue list, as far as its loading is concerned. */
interface List {
  isFetched: boolean;
  reset(list: string | readonly object[]): void;
  getList(): string | readonly object[];
}

/** A run of `load`. A new run ends the last one, whose late replies are dropped. */
interface Run {
  asksServer: boolean;
}

interface ObjectFactoryEvents {
  /** The whole catalogue has been loaded. */
  loaded: [];
  /**
   * The catalogue couldn't be loaded. Fields for an error page; the page has defaults for those that are
   * absent.
   */
  failed: [page: { title: string; message?: string; buttonText?: string }];
}

const FILE_TIMEOUT = 5000;
const SECURITY_ERROR = 2;
const PERMISSION_KEY = "FilePermissionWarning";

/** The game's catalogue: everything that there is in the game, as the server describes it. */
export class ObjectFactory extends Events<ObjectFactoryEvents> {
  static readonly STATE_EMPTY = 1;
  static readonly STATE_LOADING = 2;
  static readonly STATE_LOADED = 3;
  static readonly STATE_ERROR = 4;

  state = ObjectFactory.STATE_EMPTY;
  readonly itemClassifications = ITEM_CLASSIFICATIONS;
  readonly environmentCollection = new EnvironmentCollection();
  readonly mouseCollection = new MouseCollection();
  readonly mouseGroupCollection = new MouseGroupCollection();
  readonly powerTypeCollection = new PowerTypeCollection();
  readonly titleCollection = new TitleCollection();
  readonly donationRewardCollection: DonationRewardCollection;
  readonly recipeCollection = new RecipeCollection();
  readonly itemCollections = ITEM_CLASSIFICATIONS.map(name => new ItemCollection(name));
  /** Every list by the name of its file. */
  readonly objectCollectionMapping: Readonly<Record<string, List>>;

  private run: Run | undefined;
  private shownMarkers = "";
  private isProgressDue = false;

  constructor(storeName: string | null) {
    super();
    this.donationRewardCollection = new DonationRewardCollection(storeName);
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

  /** Loads the catalogue: from the device while its copy has the server's version, else from the server. */
  load(): void {
    const run = { asksServer: false };
    this.run = run;
    for (const list of this.lists()) {
      list.reset([]);
      list.isFetched = false;
    }
    this.state = ObjectFactory.STATE_LOADING;
    this.shownMarkers = "";
    this.showProgress();
    if (CatalogueCache.isPresent) this.loadFromCache(run);
    else this.loadFromServer(run);
  }

  /** Keeps the catalogue on the device for the next start. */
  writeObjectData(): void {
    if (this.state !== ObjectFactory.STATE_LOADED) return;
    const lists = Object.entries(this.objectCollectionMapping);
    CatalogueCache.write(
      Client.getGameVersion(),
      Object.fromEntries(lists.map(([name, list]) => [name, list.getList()])),
    );
  }

  /**
   * Reads lists ahead that the first screen needs: there is time for it while the player's record is on its
   * way.
   */
  readAhead(): void {
    for (const list of [this.environmentCollection, ...this.itemCollections]) list.getRows();
  }

  getEnvironment(idOrType: Key): EnvironmentModel | undefined {
    return this.environmentCollection.find(idOrType);
  }
  /** Finds an item. It is faster with the classification, whose list is then searched first. */
  getItem(idOrType: Key, classification?: string): ItemModel | undefined {
    const likely = this.itemCollections.filter(list => list.classification === classification);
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
    return rootTypes.flatMap(rootType => this.getDonationRewardByRootType(rootType) ?? []);
  }
  /** The first product that contains the item. */
  getDonationRewardByItemID(itemId: Key): DonationRewardModel | undefined {
    return this.donationRewardCollection.models.find(product =>
      product.getItems().some(item => String(item.item_id) === String(itemId)),
    );
  }
  getDonationRewardByItemType(itemType: string): DonationRewardModel | undefined {
    const item = this.getItem(itemType);
    return item && this.getDonationRewardByItemID(item.get("item_id"));
  }

  getTradableItems(): ItemModel[] {
    return this.itemCollections.flatMap(list => list.filterTradable());
  }

  private lists(): List[] {
    return Object.values(this.objectCollectionMapping);
  }

  private async loadFromCache(run: Run): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const awaitFile = () => {
      clearTimeout(timer);
      timer = setTimeout(() => this.loadFromServer(run, "Checking storerooms..."), FILE_TIMEOUT);
    };
    const readList = async ([name, list]: [string, List]) => {
      const rows = await CatalogueCache.readList(name);
      if (run.asksServer) return;
      awaitFile();
      this.take(run, list, rows);
    };

    awaitFile();
    try {
      const version = await CatalogueCache.readVersion();
      if (run.asksServer) return;
      if (String(version) !== String(Client.getGameVersion())) this.loadFromServer(run);
      else await Promise.all(Object.entries(this.objectCollectionMapping).map(readList));
    } catch (error) {
      if (!run.asksServer && isFirstRefusal(error)) this.explainPermission(run);
      else this.loadFromServer(run);
    } finally {
      clearTimeout(timer);
    }
  }

  private explainPermission(run: Run): void {
    Client.localStorage.setItem(PERMISSION_KEY, true);
    this.shownMarkers = "";
    Dispatcher.trigger("ui.showMessageBox", {
      title: "File Permissions",
      message: "Zanderfell needs permission to save game data locally to reduce data usage",
      buttonText: "OK",
      buttonClassName: "medium fluid gold",
      overlay: true,
      buttonCallback: () => this.loadFromServer(run),
      onClose: () => this.loadFromServer(run),
    });
  }

  /** Asks the server for the catalogue, once in a run, however many files are missing. */
  private loadFromServer(run: Run, title?: string): void {
    if (run !== this.run || run.asksServer) return;
    run.asksServer = true;
    for (const list of this.lists()) list.isFetched = false;
    if (title) this.showBox(title);
    else this.showProgress();
    for (const [name, path, seconds] of catalogueSources(this.donationRewardCollection.source)) {
      const list = this.objectCollectionMapping[name] as List;
      sendRequest<string>(`${globals.callbackurl}api/get/${path}`, {
        timeout: seconds * 1000,
        isText: true,
        success: (text, _statusText, request) => {
          if (isList(text)) this.take(run, list, text);
          else this.fail(run, request);
        },
        error: request => this.fail(run, request),
      });
    }
  }

  private take(run: Run, list: List, rows: string | readonly object[]): void {
    if (run !== this.run) return;
    list.reset(rows);
    list.isFetched = true;
    // Many lists come within one frame.
    if (!this.isProgressDue) requestAnimationFrame(() => this.showProgressOf(run));
    this.isProgressDue = true;
    if (!this.lists().every(each => each.isFetched)) return;
    this.state = ObjectFactory.STATE_LOADED;
    this.trigger("loaded");
    if (run.asksServer) this.writeObjectData();
  }

  private fail(run: Run, request: ServerRequest): void {
    if (run !== this.run) return;
    this.run = undefined;
    this.state = ObjectFactory.STATE_ERROR;
    xhrPool.abortAll();
    const title = "Failed to sync game data";
    // With an expired login every new try would fail, too.
    if (RESTClient.isSessionError(RESTClient.getErrorRecord(request)))
      RESTClient.onError(request, "api.failure");
    else if (!hasConnection()) {
      const message = "You are not currently connected to the internet.";
      this.trigger("failed", { title, message, buttonText: "Try again" });
    } else if (RESTClient.isTimeoutXHR(request)) {
      const message = "The sync request timed out. Your connection may be too slow to sync.";
      this.trigger("failed", { title, message });
    } else this.trigger("failed", { title });
  }

  private showProgressOf(run: Run): void {
    this.isProgressDue = false;
    if (run === this.run && this.state === ObjectFactory.STATE_LOADING) this.showProgress();
  }

  /** Shows a circle for each kind of list, filled when that is loaded. */
  private showProgress(): void {
    const areIn = [
      [this.powerTypeCollection],
      [this.environmentCollection],
      this.itemCollections,
      [this.mouseCollection],
      [this.mouseGroupCollection],
      [this.donationRewardCollection],
      [this.titleCollection],
      [this.recipeCollection],
    ].map(lists => lists.every(list => list.isFetched));
    const markers = String(areIn);
    if (markers === this.shownMarkers) return;
    // The circles aren't characters: an old phone would search all its fonts for them.
    const circles = areIn.map(isIn => html`<i class=${isIn ? "filled" : ""}></i>`);
    const title = html`Fetching equipment...<div class="checkboxes">${circles}</div>`;
    this.showBox(title, "bootstrapLoader checkboxLoader");
    this.shownMarkers = markers;
  }

  private showBox(title: Content, extraClassName?: string): void {
    this.shownMarkers = "";
    showStartStep(title, extraClassName);
  }
}

/** Whether Android refuses access to the files for the first time, which is explained once on each device. */
const isFirstRefusal = (error: unknown): boolean =>
  Client.isAndroid() &&
  (error as FileError | null)?.code === SECURITY_ERROR &&
  !Client.localStorage.getItem(PERMISSION_KEY);
