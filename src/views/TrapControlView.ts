/*
 * Draws the page of the armed trap and can show what has just changed on it. The constructor
 * compares the old trap with the present one a single time and stores the differences, while
 * content() reads the live models at each redraw and sets them beside that stored result. Changes
 * of the trap, the inventory and three properties of the user cause a redraw. The arming sound is
 * preloaded in the constructor, played after the delay in onDOM() and unloaded in onClose().
 */
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { showBox } from "#core/screen/showBox";
import { getActiveAuras } from "#models/getActiveAuras";
import { TrapModel, type TrapSlot } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import type { TrapRecord } from "#models/UserRecord";
import { type Part, trapControl } from "#templates/views/TrapControlView";
import { showPopup } from "#ui/showPopup";
import { explainTrap } from "#ui/trapTips";
import { View } from "#ui/View";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { ARM_TRAP } from "#vars/AudioIdentifiers";
import { MessageRenameFavoriteView } from "#views/MessageRenameFavoriteView";
import { levelToText } from "#views/TrapEffectivenessView";
import { TrapImageView } from "#views/TrapImageView";

interface Options {
  model: UserModel;
  /** The trap as it was, when the player comes here because it has changed. */
  switching?: Partial<TrapRecord>;
  /** Milliseconds until the player sees the change. */
  extraDelay?: number;
}

/**
 * The order here is the order in which content() hands the parts to the template.
 */
const SLOTS: TrapSlot[] = ["weapon", "base", "bait", "trinket", "skin"];
/**
 * The slots that also exist as layers of the picture. Trinket and skin are compared as parts but
 * have no layer to compare.
 */
const LAYERS = ["weapon", "base", "bait"] as const;

/** The trap's page: what is armed, what it is worth, and links to everything that changes it. */
export class TrapControlView extends View {
  /**
   * The trap to compare with. It is built from the record in switching, or from the present trap's
   * own attributes when nothing was switched.
   */
  private readonly before: TrapModel;
  /** Slots that have changed, with their old items. */
  private readonly outgoing: Map<TrapSlot, Part["item"]>;
  /**
   * Both pictures are made once and the same elements are handed to the template at each redraw.
   * The views behind them are children of this page and redraw themselves.
   */
  private readonly trapImage: HTMLElement;
  private readonly oldTrapImage: HTMLElement;
  /** Layers of the trap's picture that have changed. */
  private readonly changedLayers: readonly string[];

  protected override taps = {
    "[data-tip]": ({ dataset }: HTMLElement) => explainTrap(dataset.tip, this.options.model),
    ".saveButton": () => this.save(),
  };

  constructor(private readonly options: Options) {
    super("screen trapControlView");
    const { model, switching, extraDelay = 0 } = options;
    const trap = model.getTrap();
    this.before = new TrapModel(switching ?? trap.attributes);
    // Items are compared by identity, so both models must yield the same object for the same item.
    // If only the bait differs, the map holds the single key "bait" with the old bait as its
    // value.
    this.outgoing = new Map(
      SLOTS.map(slot => [slot, this.before.getPart(slot)] as const).filter(
        ([slot, item]) => item !== trap.getPart(slot),
      ),
    );

    const layers = trap.get("image_transparent");
    const oldLayers = this.before.get("image_transparent");
    // With a new base under the same weapon and bait this is ["base"]. It is not worked out again
    // later, so a further change while the page is open does not extend it.
    this.changedLayers = LAYERS.filter(layer => layers[layer] !== oldLayers[layer]);
    // Only layers that leave are drawn a second time.
    const leaving = { ...oldLayers };
    for (const layer of LAYERS) if (!this.changedLayers.includes(layer)) leaving[layer] = "";
    this.trapImage = this.place(trap);
    this.oldTrapImage = this.place(new TrapModel({ image_transparent: leaving }));

    // The style sheet gets the same delay that onDOM() uses for the sound, which keeps picture and
    // sound together.
    this.element.style.setProperty("--delay", `${extraDelay}ms`);
    preloadFX(ARM_TRAP, "audio/button_press.mp3");
    this.listenTo(trap, "change", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(model, "change:trap_favourite", this.redraw);
    this.listenTo(model, "change:golden_shield_seconds", this.redraw);
    this.listenTo(model, "change:aura", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const trap = model.getTrap();
    // A missing or zero rating counts as 1, which reads "Very Poor". At level 1 a lucky setup is
    // not announced.
    const level = trap.get("overall_rating") || 1;
    // Slot 0 is a valid favourite, hence the comparison with undefined below. A current favourite
    // without a stored setup gives an empty name, which differs from having no favourite.
    const favourite = FavouriteTrapSetups.getCurrentFavourite();
    return trapControl({
      parts: SLOTS.map(slot => this.getPart(slot)),
      trapImage: this.trapImage,
      oldTrapImage: this.oldTrapImage,
      changedLayers: this.changedLayers,
      shieldSeconds: model.getShieldSeconds(),
      favourite:
        favourite === undefined ? undefined : (FavouriteTrapSetups.get(favourite)?.name ?? ""),
      level,
      effectiveness: levelToText(level),
      isLucky: level !== 1 && trap.get("has_lucky_setup"),
      auras: getActiveAuras(model).length,
      stats: trap.attributes,
      oldStats: this.before.attributes,
    });
  }

  protected override onDOM(): void {
    const { switching, extraDelay = 0 } = this.options;
    // Without a switch the player has merely opened the page, so nothing is played.
    if (switching) this.later(extraDelay, () => play(ARM_TRAP));
  }

  protected override onClose(): void {
    unload(ARM_TRAP);
  }

  private place(model: TrapModel): HTMLElement {
    const image = new TrapImageView({ model, trapImageWidth: 172, showLimitedEdition: true });
    return this.addChild(image).render().element;
  }

  /**
   * Joins the live state of a slot with the stored comparison. hasChanged asks whether the map has
   * the slot instead of looking at the old item, because a slot that was empty before has changed
   * too, with undefined as its old item.
   */
  private getPart(slot: TrapSlot): Part {
    const { model } = this.options;
    const trap = model.getTrap();
    // A trap without a weapon counts as having no skins, which disables the skin slot.
    const hasSkins = (trap.getWeapon()?.getSkins().length ?? 0) > 0;
    // The trap may still name an item that is used up.
    const isUsedUp =
      (slot === "bait" && !model.hasBait()) || (slot === "trinket" && !model.hasTrinket());
    return {
      slot,
      item: isUsedUp ? undefined : trap.getPart(slot),
      hasWarning: trap.isUseless(slot),
      isDisabled: (slot === "trinket" && !model.hasConduit()) || (slot === "skin" && !hasSkins),
      hasChanged: this.outgoing.has(slot),
      outgoing: this.outgoing.get(slot),
    };
  }

  /**
   * The free slot is looked up before the player is asked for a name, so nobody types a name that
   * can't be stored.
   */
  private save(): void {
    const slot = FavouriteTrapSetups.findFreeSlot();
    if (slot === undefined)
      showBox(
        "No slots available!",
        "Empty out a slot in your favourite setups to make a slot available!",
        { buttonText: "View All", buttonHref: "#/trap/favourites", showCloseButton: true },
      );
    else
      showPopup(
        new MessageRenameFavoriteView({
          // The trap is fetched when the name is given, not when the button is tapped.
          callback: name =>
            FavouriteTrapSetups.add(slot, this.options.model.getTrap(), name, {
              isOnTop: true,
            }),
        }),
      );
  }
}
