/*
 * Shows the event's eggs by section and answers the taps on them. The only state of its own is the
 * key of the open section; the rest is read from the models at each drawing, and changes of event
 * data, inventory or trap draw it again. The template puts keys, types and hints into data
 * attributes, and the tap handlers read them back from there. Tapping an egg shows its hint or the
 * egg itself, and for an owned one the way leads on through a choice of quantity to opening it and
 * showing the rewards.
 */
import { armOrDisarm } from "#actions/arm";
import { openItem } from "#actions/openItem";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { springEggHuntOf } from "#models/events/springEggHunt";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { eggTips, eggTracker } from "#templates/views/environment_stat/egg_hunt/EggTrackerView";
import { showItem } from "#ui/itemBox";
import { keepUnderThumb } from "#ui/keepUnderThumb";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { SHOVEL } from "#vars/gameItems";
import { listSections } from "#views/environment_stat/egg_hunt/eggSections";
import { showItemPopup } from "#views/MessageItemPopupView";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

const CHARMS = ["eggstra_trinket", "eggstra_charge_trinket"];
/** The egg whose name in the catalogue doesn't tell where it comes from. */
const ZURERIRORI_EGG = "novice_journeyman_zurerirori_convertible";

/** The list of the event's eggs by the places where they are found, with what helps to find them. */
export class EggTrackerView extends View {
  protected override taps = {
    ".sectionTitle": ({ dataset }: HTMLElement) => this.toggle(dataset.key),
    ".egg": ({ dataset }: HTMLElement) => this.showEgg(dataset.type, dataset.hint),
    ".tipButton": ({ dataset }: HTMLElement) => {
      // An unknown or missing tip name finds no entry, and then no box opens. An entry is a pair
      // of title and message, spread into the first two arguments.
      const tip = eggTips[dataset.tiptype ?? ""];
      if (tip) showBox(...tip, { showCloseButton: true });
    },
    ".charm": ({ dataset }: HTMLElement) => showItemPopup(this.options.model, dataset.type ?? ""),
    ".armButton": armOrDisarm,
  };
  /** The section that is open besides that of the place where the player is. */
  private expanded: string | undefined;

  constructor(private readonly options: { model: UserModel }) {
    super("eggTrackerView");
    const { model } = options;
    this.listenTo(model, "change:event_data", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(model.getTrap(), "change", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const event = springEggHuntOf(model);
    // Without an event the falsy value itself is returned, and listSections, which needs an event,
    // isn't called.
    return (
      event &&
      eggTracker({
        ...listSections(event, model),
        expanded: this.expanded,
        charms: CHARMS.map(type => ownedItem(model, type)),
        shovel: ownedItem(model, SHOVEL),
      })
    );
  }

  private toggle(key: string | undefined): void {
    // Tapping the open section closes it, and tapping another replaces it. With "interface" open,
    // a tap on "interface" gives undefined, and a tap on "unique" gives "unique".
    this.expanded = this.expanded === key ? undefined : key;
    // The button is passed as a function and not as an element, because open and closed sections
    // come from different templates: drawing puts a new button in place of the tapped one. The key
    // must be set before this call, since render reads it.
    keepUnderThumb(
      () => this.element.querySelector(`[data-key="${key}"]`),
      () => this.render(),
    );
  }

  /**
   * Three outcomes: an egg not yet found shows its hint, a found one of which none is left shows
   * the item without a button, and an owned one can be cracked open.
   */
  private showEgg(type = "", hint = ""): void {
    const egg = ownedItem(this.options.model, type);
    // Without an id there is nothing to show or to open, so the tap has no effect.
    if (egg.id === undefined) return;
    const title = type === ZURERIRORI_EGG ? "Zurerirori Egg" : markup(egg.name);
    // The hint doubles as the sign of being found. The template leaves it out for a found egg and
    // fills in a standard sentence where an unfound egg has none, so both sides must change
    // together.
    const isFound = hint === "";
    if (!isFound) showBox(title, markup(hint), { buttonText: undefined, showCloseButton: true });
    else if (egg.quantity === 0) showItem(egg, { buttonText: undefined });
    else
      showItem(egg, {
        title,
        extraClassName: "eggBox",
        buttonText: "Crack Open",
        buttonCallback: () => chooseHowMany(egg),
      });
  }
}

/**
 * The quantity owned is the upper bound of the choice. The default id only satisfies the type, as
 * showEgg has already turned away eggs without one.
 */
function chooseHowMany({ id = 0, quantity }: OwnedItem): void {
  showPopup(
    new MessageQuantitySelectView({
      itemID: id,
      shortMode: true,
      howManyPromptAction: "crack open",
      confirmButtonAction: "Crack open",
      preSetButtonNumbers: [1, 5, 10, 15],
      showMaxButton: true,
      maxQuantity: quantity,
      callback: count => crack(id, count),
    }),
  );
}

const crack = (id: number, quantity: number): void => {
  openItem(globals.objectFactory.getItem(id), quantity, {
    success: ({ rewards }) => {
      // The inner quantity is that of a reward and hides the outer one, the number of eggs opened.
      const found = rewards.map(({ type, quantity }) => [type, quantity] as const);
      // Opening can succeed without any rewards; then a plain message replaces the list.
      if (found.length > 0) showRewards("You crack open this egg and find:", found);
      else showBox("Success!", undefined);
    },
  });
};
