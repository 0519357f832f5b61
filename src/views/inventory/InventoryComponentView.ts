/*
 * Lists the given items with a search field and a button for filtering or sorting. The player's
 * choices decide what find() puts into "found", and content() draws the first numDrawn items of
 * that. A change of the choices goes through narrow(), which renews "found" before the list starts
 * anew. Changes of the trap or the inventory only redraw, and leave "found" as it is.
 */
import { armTaps } from "#actions/armAndShow";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { trapComponent } from "#models/trapComponent";
import type { UserModel } from "#models/UserModel";
import { componentList } from "#templates/views/inventory/InventoryComponentView";
import { LongListView } from "#ui/LongListView";
import { fillSearchInput } from "#ui/searchBar";
import { showPopup } from "#ui/showPopup";
import type { Stat } from "#ui/statBar";
import { plainText } from "#utils/markup";
import {
  type Choices,
  MessageInventoryComponentFilterView,
} from "#views/inventory/MessageInventoryComponentFilterView";

interface Options {
  user: UserModel;
  /** "weapon", "base" or "trinket". */
  category: string;
  /** The items by their names. */
  collection: readonly ItemModel[];
}

/**
 * The term has to be lower case because find() compares it with lower-cased names.
 */
interface Narrowing extends Choices {
  /** What the player looks for, in lower case. */
  term: string;
}

/** The words for a cheese effect, from the freshest on. Any other word comes last. */
const FRESHNESS = [
  "Uber Fresh",
  "Ultimately Fresh",
  "Insanely Fresh",
  "Extremely Fresh",
  "Very Fresh",
  "Fresh",
  "No Effect",
  "Stale",
  "Very Stale",
  "Extremely Stale",
  "Insanely Stale",
  "Ultimately Stale",
  "Uber Stale",
].reverse();

/** Weapons, bases or charms with all their numbers, to compare and to arm them. */
export class InventoryComponentView extends LongListView<Narrowing> {
  protected override taps = {
    ".filterBtn": this.chooseFilter,
    ".clearBtn": () => {
      fillSearchInput(this.element, "");
      this.narrow({ term: "" });
    },
    ...armTaps({ extraDelay: 600, isLesson: false, refusal: "Hmm." }),
  };
  protected override inputs = {
    ".searchTermInput": (input: HTMLElement) =>
      this.narrow({ term: (input as HTMLInputElement).value.trim().toLowerCase() }),
  };
  /**
   * The items that match the current choices, in the order shown. It must be renewed whenever the
   * choices change, since both the row count and the drawing read it.
   */
  private found: readonly ItemModel[];

  constructor(private readonly options: Options) {
    // These values let everything through: each name includes the empty term, and an empty list of
    // power types isn't used as a filter.
    const nothingChosen = { term: "", powerTypes: [], sortStat: undefined };
    super("inventoryComponentView", nothingChosen, ".componentRow", 5);
    // Has to come after super(), because find() reads the options, which are assigned only once
    // super() has returned.
    this.found = this.find();
    this.listenTo(options.user.getTrap(), "change", this.redraw);
    this.listenTo(options.user.getInventory(), "update", this.redraw);
  }

  protected override getNumRows(): number {
    return this.found.length;
  }

  protected override content() {
    const { user, category } = this.options;
    const { term, powerTypes, sortStat } = this.choices;
    // trapComponent is called just for the rows that are drawn, not for the whole list.
    return componentList({
      term,
      button: category === "weapon" ? "Filter" : "Sort",
      isNarrowed: powerTypes.length > 0 || sortStat !== undefined,
      rows: this.found.slice(0, this.numDrawn).map(item => trapComponent(user, item)),
    });
  }

  /**
   * Merges the given choices into the present ones, so a new search term keeps the chosen power
   * types and the sorting.
   */
  private narrow(choices: Partial<Narrowing>): void {
    this.choices = { ...this.choices, ...choices };
    this.found = this.find();
    this.startAnew();
  }

  private find(): readonly ItemModel[] {
    const { term, powerTypes, sortStat } = this.choices;
    const found = this.options.collection.filter(item => {
      const { name = "", power_type } = item.attributes;
      // An item without a power type counts as "", so it drops out unless that is among the chosen
      // types.
      return (
        plainText(name).toLowerCase().includes(term) &&
        (powerTypes.length === 0 || powerTypes.includes(power_type ?? ""))
      );
    });
    // The sort runs upwards and is then reversed, so the highest rank comes first. Equal ranks end
    // up in the reverse of their earlier order: A 10, B 20, C 10 becomes B, C, A. Sorting in place
    // doesn't disturb the collection, since filter() has made a new array.
    return sortStat
      ? found.sort((a, b) => rankOf(a, sortStat) - rankOf(b, sortStat)).reverse()
      : found;
  }

  private chooseFilter(): void {
    const { powerTypeCollection } = globals.objectFactory;
    showPopup(
      new MessageInventoryComponentFilterView({
        powerTypes: this.options.category === "weapon" ? powerTypeCollection.models : [],
        chosen: this.choices,
        callback: choices => this.narrow(choices),
      }),
    );
  }
}

/**
 * FRESHNESS is stored reversed, so "Uber Stale" ranks 0, "No Effect" 6 and "Uber Fresh" 12. An
 * unknown word gives -1 and comes last once find() has reversed the order.
 */
const rankOf = (item: ItemModel, stat: Stat): number =>
  stat === "cheese_effect" ? FRESHNESS.indexOf(item.get("cheese_effect")) : item.getStat(stat);
