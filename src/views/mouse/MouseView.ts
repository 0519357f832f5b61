/*
 * Gathers what the page of one mouse needs and draws it again whenever something changes. Two
 * fields decide what is shown, the current mouse and the open tab, and `content` reads both afresh
 * at each render. A tap on a tab changes the tab, the end of a slider's move changes the mouse
 * through `show`, and an update of the player's mice redraws the page with new counts. The slider
 * is built and rendered once, in the constructor, and its element is handed to each new page.
 */
import { ownAddress } from "#core/screen/ownAddress";
import { globals } from "#globals";
import type { MouseModel } from "#models/MouseModel";
import type { UserModel } from "#models/UserModel";
import { UserMouseModel } from "#models/UserMouseModel";
import { mousePage, type TabName } from "#templates/views/mouse/MouseView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { MessageFullImageView } from "#views/MessageFullImageView";
import { MouseThumbnailScrollerView } from "#views/mouse/MouseThumbnailScrollerView";

/** Groups whose names have no article. */
const NAMES = ["balack", "zzlibrary", "iceberg"];

/** The page of a mouse: its picture, its loot, the player's hunts for it, and the power types against it. */
export class MouseView extends View {
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => {
      this.tab = dataset.tabname as TabName;
      this.render();
    },
    ".portrait": () =>
      showPopup(
        new MessageFullImageView({ model: this.mouse, force_silhouette: !this.isCaught() }),
      ),
  };
  private mouse: MouseModel;
  private tab: TabName = "description";
  private readonly slider: MouseThumbnailScrollerView;
  private readonly setAddress = ownAddress();

  constructor(private readonly options: { user: UserModel; model: MouseModel }) {
    super("viewMouse");
    const { user, model } = options;
    this.mouse = model;
    // A mouse without a group gives an empty list, and the slider then gets an empty collection.
    const ids = model.getGroup()?.getMouseIds() ?? [];
    // Returning an empty array for an unknown id makes `flatMap` drop it, so the slider gets mice
    // only.
    const collection = ids.flatMap(id => globals.objectFactory.getMouse(id) ?? []);
    this.slider = this.addChild(
      new MouseThumbnailScrollerView({ collection, user, selected: model }),
    );
    this.slider.render();
    this.listenTo(this.slider, "moveEnd", (_index, mouse) => this.show(mouse));
    this.listenTo(user.getUserMouseCollection(), "update", this.redraw);
  }

  protected override content() {
    const { mouse } = this;
    const { mouse_id, group } = mouse.attributes;
    // Power type → level. A type that isn't listed counts as 0 below, and the list is then sorted
    // from the highest level down.
    const levels = new Map(mouse.getWeaknesses());
    // Undefined if the player has no record of this mouse. The counts then fall back to 0 and the
    // badge to "none".
    const record = this.options.user.getUserMouseCollection().get(mouse_id);
    const numCatches = record?.getNumCatches() ?? 0;
    const { powerTypeCollection, environmentCollection } = globals.objectFactory;
    return mousePage({
      ...mouse.attributes,
      groupName: nameGroup(group, mouse.getGroup()?.get("name")),
      portrait: this.isCaught() ? mouse.get("image") : mouse.get("silhouette"),
      tab: this.tab,
      numCatches,
      numMisses: record?.get("num_misses") ?? 0,
      badge: record?.getBadgeType() ?? "none",
      crowns: UserMouseModel.BADGE_TYPES,
      effects: powerTypeCollection.models
        .map(({ attributes }) => ({ ...attributes, level: levels.get(attributes.type ?? "") ?? 0 }))
        .sort((one, other) => other.level - one.level),
      places: environmentCollection.models
        .filter(place => place.getMouseIds().some(id => String(id) === String(mouse_id)))
        .map(place => place.attributes),
      slider: this.slider.element,
    });
  }

  /**
   * Decides between picture and silhouette, both on the page and in the enlarged view, so that the
   * two agree.
   */
  private isCaught(): boolean {
    return this.options.user.getUserMouseCollection().hasCaughtMouse(this.mouse.get("mouse_id"));
  }

  /**
   * Shows another mouse of the group, and its address, so that Back leads out of the group and not through
   * it.
   */
  private show(mouse: MouseModel): void {
    // The slider can come to rest on the mouse that is already shown. Nothing is drawn then, and
    // the address stays.
    if (mouse === this.mouse) return;
    this.mouse = mouse;
    this.render();
    const { group, type } = mouse.attributes;
    this.setAddress(`mice/${group}/${type}`);
  }
}

/**
 * Puts an article before a group's name: "Forest Mice" becomes "The Forest Mice", while a name
 * that starts with "The" or whose type is in `NAMES` stays as it is. A missing name is passed on,
 * and the page then leaves out the line.
 */
const nameGroup = (type = "", name?: string | null): string | null | undefined =>
  !name || name.startsWith("The") || NAMES.includes(type) ? name : `The ${name}`;
