import { html } from "lit-html";
import { isList } from "#collections/CatalogueCollection";
import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { showStartStep } from "#core/screen/showStartStep";
import { type ServerRequest, sendRequest, xhrPool } from "#core/server/ServerRequest";
import { Catalogue, type List } from "#factories/Catalogue";
import { CatalogueCache } from "#factories/CatalogueCache";
import { catalogueSources } from "#factories/catalogueSources";
import { globals } from "#globals";
import type { FileError } from "#plugins/Files";
import { hasConnection } from "#utils/NetworkUtil";

/** A run of `load`. A new run ends the last one, whose late replies are dropped. */
interface Run {
  asksServer: boolean;
}

const FILE_TIMEOUT = 5000;
const SECURITY_ERROR = 2;
const PERMISSION_KEY = "FilePermissionWarning";

/** The game's catalogue, and how it gets here: from the device or from the server. */
export class ObjectFactory extends Catalogue {
  static readonly STATE_EMPTY = 1;
  static readonly STATE_LOADING = 2;
  static readonly STATE_LOADED = 3;
  static readonly STATE_ERROR = 4;

  state = ObjectFactory.STATE_EMPTY;
  private run: Run | undefined;
  private shownMarkers = "";
  private isProgressDue = false;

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
    showBox(
      "File Permissions",
      "Zanderfell needs permission to save game data locally to reduce data usage",
      {
        showCloseButton: true,
        buttonCallback: () => this.loadFromServer(run),
        onClose: () => this.loadFromServer(run),
      },
    );
  }

  /** Asks the server for the catalogue, once in a run, however many files are missing. */
  private loadFromServer(run: Run, title?: string): void {
    if (run !== this.run || run.asksServer) return;
    run.asksServer = true;
    for (const list of this.lists()) list.isFetched = false;
    if (title) {
      this.shownMarkers = "";
      showStartStep(title);
    } else this.showProgress();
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
    showStartStep(title, "bootstrapLoader checkboxLoader");
    this.shownMarkers = markers;
  }
}

/** Whether Android refuses access to the files for the first time, which is explained once on each device. */
const isFirstRefusal = (error: unknown): boolean =>
  Client.isAndroid() &&
  (error as FileError | null)?.code === SECURITY_ERROR &&
  !Client.localStorage.getItem(PERMISSION_KEY);
