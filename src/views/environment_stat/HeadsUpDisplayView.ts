import { armOrDisarm } from "#actions/arm";
import { postQuest } from "#actions/quest";
import { Dispatcher, type PageRequest } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
import type { Action } from "#core/server/runAction";
import { globals } from "#globals";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { TrapSlot } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import { showItem } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { isEqual, isFilled } from "#utils/ObjectUtil";
import { MessageArmItemPopup } from "#views/MessageArmItemPopup";
import "#models/locationStats";
import "./HeadsUpDisplayView.css";

export interface PlaceOptions {
  model: UserModel;
  environment_type: string;
  /** A class for the css of a page, or of places that share a view. */
  className?: string;
}

export interface Tip {
  /** Default: "Tips". */
  title?: Content;
  message: Content;
  /** The address to which a button of the box leads. */
  button?: { buttonText: Content; buttonHref: string };
}

/** The changes after which a place can be redrawn: */
export type Change =
  /** the place's record, */
  | "record"
  /** anything about the player, */
  | "player"
  /** the player's items, the first piece of an item and the last one included, */
  | "bag"
  | "trap"
  | "bait";

/** The reader of a place that tells all by the player's things, and has no record. */
export const noRecord = (): object => ({});

/**
 * Base class of the places: what there is to do where the player is. A place fills its template in `content`,
 * from its own record, the `stats`, and from the player; its css stands inside ".place.harbour".
 */
export abstract class HeadsUpDisplayView<Stats extends object = object> extends View {
  /** The changes that redraw the place. Besides them, only the player's own actions here do. */
  protected readonly follows: readonly Change[] = ["record", "bag", "trap"];
  /** The reader of the place's record. */
  protected abstract readonly readStats: (sent: never) => Stats;
  /** Keeps the place as it is while a hunt lies over the screen: the player first reads how it went. */
  protected readonly waitsForStory: boolean = false;
  private isHunting = false;
  private hasNews = false;
  protected readonly model: UserModel;
  /** The location's type. Several locations may share one view. */
  protected readonly type: string;
  private readonly expectedEnvironmentId: unknown;

  constructor({ model, environment_type, className = "" }: PlaceOptions) {
    super(`place ${environment_type} ${className}`);
    this.model = model;
    this.type = environment_type;
    this.expectedEnvironmentId = model.get("environment_id");
    this.addTaps({
      ".armButton": (button, tap) => armOrDisarm(button, tap, { ended: this.redraw }),
      // A tap on a button in a row is not a tap on the row.
      ".pictureRow > :is(.side, .below)": (part, tap) => {
        const button = (tap.target as Element).closest("a, button");
        if (button && part.contains(button)) tap.stopPropagation();
      },
      ".itemInfo": ({ dataset }) => showItem(this.owned(dataset.type ?? "")),
      ".tipButton": ({ dataset }) => this.showTip(this.getTip(dataset.tiptype ?? "")),
    });
  }

  protected override begin(): void {
    const { model, redraw } = this;
    const follow: Record<Change, () => void> = {
      record: () => this.listenTo(model, "change:location_stats", redraw),
      player: () => this.listenTo(model, "change", redraw),
      bag: () => this.listenTo(model.getInventory(), "update", redraw),
      trap: () => this.listenTo(model.getTrap(), "change", redraw),
      bait: () => this.listenTo(model.getTrap(), "change:bait_id", redraw),
    };
    for (const change of this.follows) follow[change]();
    this.listenTo(Dispatcher, "ui.hornResultOverlayOpened", () => {
      this.isHunting = true;
    });
    this.listenTo(Dispatcher, "ui.hornResultOverlayClosed", () => {
      this.isHunting = false;
      if (this.waitsForStory) redraw();
      this.showNewsIfRead();
    });
    this.listenTo(model, "change:location_stats", () => {
      this.hasNews = true;
      this.showNewsIfRead();
    });
  }

  private showNewsIfRead(): void {
    if (!this.hasNews || this.isHunting) return;
    this.hasNews = false;
    this.showNews();
  }

  /**
   * Lets the player watch what has changed in the place's record. A hunt's changes wait until the player has
   * read how it went; if its answer comes later, or without a story, they don't wait.
   */
  protected showNews(): void {}

  /** Whether the place can show the record. If not, the player gets hunting tips instead. */
  canRender(): boolean {
    return true;
  }

  /** Draws the place, but never with the record of another one: the player may have moved on. */
  override render(): this {
    const isHere = this.model.get("environment_id") === this.expectedEnvironmentId;
    return isHere && !(this.isHunting && this.waitsForStory) ? super.render() : this;
  }

  /** The place's record. */
  protected get stats(): Stats {
    return this.model.read("location_stats", this.readStats);
  }

  /** Whether the place's record has come. */
  protected get isTold(): boolean {
    return isFilled(this.model.get("location_stats"));
  }

  /** The spot within the place where the player is. When it changes, the player sees where they have come. */
  protected get spot(): unknown {
    return undefined;
  }

  protected readonly owned = (itemIdOrType: string | number): OwnedItem =>
    ownedItem(this.model, itemIdOrType);

  protected hasCaught(mouseType: string): boolean {
    const mouse = globals.objectFactory.getMouseByType(mouseType);
    return this.model.getUserMouseCollection().hasCaughtMouse(mouse?.get("mouse_id"));
  }

  protected armed(slot: TrapSlot): OwnedItem | undefined {
    const type = this.model.getTrap().getPart(slot)?.get("type");
    return type === undefined ? undefined : this.owned(type);
  }

  /** The text for a tap on a ".tipButton", by its `data-tiptype`. */
  protected getTip(_name: string): Tip | undefined {
    return undefined;
  }

  protected showTip(tip: Tip | undefined): void {
    if (tip) showBox(tip.title || "Tips", tip.message, { showCloseButton: true, ...tip.button });
  }

  /**
   * Offers to arm one of a few items. `about`: item type → a text below the item. `shut`: the types that the
   * server has shut.
   */
  protected offerToArm(
    title: string,
    items: readonly string[],
    about: Record<string, string> = {},
    shut: readonly string[] = [],
  ): void {
    const extraData = Object.fromEntries(
      Object.entries(about).map(([type, description]) => [type, { description }]),
    );
    const { model, redraw } = this;
    showPopup(new MessageArmItemPopup({ model, title, items, extraData, shut, callback: redraw }));
  }

  /** The options for another page or popup of this place. */
  protected get samePlace(): PlaceOptions {
    return { model: this.model, environment_type: this.type };
  }

  /** Opens a page of its own, from which Back leads here. */
  protected openPage(page: PageRequest): void {
    const view = async () => {
      const made = await page.view();
      made.element.classList.add("screen");
      return made;
    };
    Dispatcher.trigger("ui.openPage", { ...page, view });
  }

  /**
   * The proof of an action by a part of the place's record, which the action changes and neither a hunt nor a
   * friend's gift.
   */
  protected proofBy(part: (stats: Stats) => unknown): () => boolean {
    const before = part(this.stats);
    return () => !isEqual(part(this.stats), before);
  }

  /** Posts an action of this place, and draws the place as it is then. */
  protected async postActionQuest<Reply>(
    action: string,
    quest: string,
    answers?: Omit<Action<Reply>, "ended">,
  ): Promise<boolean> {
    const before = this.spot;
    const isDone = await postQuest(action, quest, { ...answers, ended: this.redraw });
    this.redraw();
    const target = this.element.closest<HTMLElement>(".tasksView");
    if (target && this.spot !== before) Dispatcher.trigger("ui.scrollTo", { target });
    return isDone;
  }
}
