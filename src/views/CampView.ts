/*
 * Puts the camp together from child views, made once in the constructor, and a trap summary that
 * content() computes for each drawing. The children's elements go into every drawing as they are,
 * so a redraw doesn't make them anew. The land, the news and the events come through lazy views,
 * and the modules of the land and the events stay in module variables for the next camp.
 */
import { armOrDisarm } from "#actions/arm";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { type CampParts, type Component, camp } from "#templates/views/CampView";
import { LazyView } from "#ui/LazyView";
import { View } from "#ui/View";
import { AreaProgressView, loadFaces } from "#views/AreaProgressView";
import { CampAdventureView } from "#views/CampAdventureView";
import { HuntResultView } from "#views/HuntResultView";
import { TrapImageView } from "#views/TrapImageView";

/** Both are loaded with the first camp. The next ones are whole from the first picture on. */
let land: typeof import("#views/TrapLandView") | undefined;
let events: typeof import("#views/campEvents") | undefined;

const NO_EFFECT = "No effect here";

/** The camp: the player's trap, the last hunt, and what there is to do next. */
export class CampView extends View {
  protected override taps = { ".armButton": armOrDisarm };
  /** Child views, which redraw when the player's record changes. */
  private readonly parts: CampParts;

  constructor(private readonly options: { model: UserModel }) {
    super("screen campView");
    const { model } = options;
    const trap = model.getTrap();
    // Ties the child to this view, draws it and returns its element, which is what the template
    // places.
    const place = (view: View) => this.addChild(view).render().element;
    const loadLand = async () => {
      land ??= await import("#views/TrapLandView");
      return [new land.TrapLandView(model)];
    };
    // The place's own card grows as soon as its words are there.
    const loadNews = async () => {
      // The hunt result and the adventure card wait for this, and neither is made if it fails.
      await loadFaces();
      return [new HuntResultView({ model }), new CampAdventureView({ model })];
    };
    const loadEvents = async () => {
      // Assigned only when the import succeeds, so after a failure the next call imports again.
      events ??= await import("#views/campEvents");
      return events.makeEvents({ model });
    };
    // content() passes these to the template, so they have to exist before the first drawing.
    this.parts = {
      land: place(new LazyView(loadLand)),
      trapImage: place(
        new TrapImageView({ model: trap, trapImageWidth: 169, showLimitedEdition: true }),
      ),
      areaProgress: place(new AreaProgressView({ model })),
      news: place(new LazyView(loadNews, loadEvents)),
    };

    // content() takes the armed items and warnings from the trap and the quantities from the
    // inventory, so both need a listener.
    this.listenTo(trap, "change", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(model, "change:golden_shield_seconds", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const trap = model.getTrap();
    // Useless covers an empty slot as well as an item without effect. The warnings below tell them
    // apart: armed bait gives "No effect here", none gives "No bait".
    const isBaitUseless = trap.isUseless("bait");
    const isWeaponUseless = trap.isUseless("weapon");
    // Without an item the spread adds nothing, so name stays undefined and the template writes
    // "None armed". The quantity comes last, so the inventory's count wins over an attribute of
    // that name.
    const component = (item: ItemModel | undefined): Component => ({
      ...item?.attributes,
      quantity: model.getInventory().getNumOfItem(item?.get("item_id")),
    });
    return camp({
      parts: this.parts,
      shieldSeconds: model.getShieldSeconds(),
      trapWarning: isWeaponUseless ? (trap.getWeapon() ? NO_EFFECT : "No weapon") : undefined,
      baitWarning: isBaitUseless ? (trap.getBait() ? NO_EFFECT : "No bait") : undefined,
      bait: component(trap.getBait()),
      charm: component(trap.getTrinket()),
      hasCharmSlot: model.hasConduit(),
    });
  }
}
