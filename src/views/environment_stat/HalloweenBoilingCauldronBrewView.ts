import { redirectTo } from "#core/screen/goTo";
import {
  type BoilingCauldronLocationStats,
  readBoilingCauldrons,
} from "#models/locationStats/halloween_event_location";
import {
  brewing,
  cauldronsOf,
  HUT,
  NUMERALS,
  offersOf,
  QUEST,
} from "#models/places/boilingCauldrons";
import type { UserModel } from "#models/UserModel";
import {
  brewPage,
  texts,
} from "#templates/views/environment_stat/HalloweenBoilingCauldronBrewView";
import { ask } from "#ui/ask";
import { isEqual } from "#utils/ObjectUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

interface Options {
  model: UserModel;
  /** The index of the cauldron that the player fills. */
  slot: number;
  /** "cheese" or "potion". */
  tab: string;
}

/** The page of a cauldron: what boils in it, what comes next, and all that can be put into it. */
export class HalloweenBoilingCauldronBrewView extends HeadsUpDisplayView<BoilingCauldronLocationStats> {
  protected override readStats = readBoilingCauldrons;
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => this.turnTo(this.slot, dataset.tabname),
    ".half:not(.active)": ({ dataset }: HTMLElement) => this.turnTo(Number(dataset.slot), this.tab),
    ".addButton": ({ dataset }: HTMLElement) =>
      this.postActionQuest("brew_recipe", QUEST, brewing(this.stats, this.slot, dataset.type)),
    ".removeButton": ({ dataset }: HTMLElement) => this.removeBrew(dataset.place),
    ".cancelButton": this.askToCancel,
  };
  private readonly slot: number;
  private readonly tab: string;

  constructor({ model, slot, tab }: Options) {
    super({ model, environment_type: HUT, className: "brewPage screen" });
    this.slot = slot;
    this.tab = tab;
  }

  protected override content() {
    const { model, stats, slot, tab } = this;
    return brewPage({
      cauldrons: cauldronsOf(model, stats),
      slot,
      tab,
      offers: tab === "cheese" || tab === "potion" ? offersOf(model, stats, tab) : [],
    });
  }

  /** Turns to the other cauldron or tab. Back leads to the hut, however often the player has turned. */
  private turnTo(slot: number, tab: string | undefined): void {
    if (slot === this.slot && tab === this.tab) return;
    redirectTo(`tasks/boilingcauldron/brew/${slot}/${tab}`);
  }

  private removeBrew(queue_slot: string | undefined): void {
    const { slot } = this;
    const look = () => this.stats.cauldrons[slot];
    const before = look();
    this.postActionQuest("remove_from_queue", QUEST, {
      data: { cauldron_slot: slot, queue_slot },
      proof: () => {
        const now = look();
        // A hunt lets the queue move on, too.
        return now?.brew_time === before?.brew_time
          ? !isEqual(now?.queue, before?.queue)
          : undefined;
      },
    });
  }

  private askToCancel(): void {
    const { slot } = this;
    const cauldron = cauldronsOf(this.model, this.stats)[slot];
    if (!cauldron?.isBrewing) return;
    ask(
      "Remove recipe from the cauldron?",
      texts.cancel(cauldron.name, NUMERALS[slot] ?? "", cauldron.hunts),
      { yes: "Remove" },
      () =>
        this.postActionQuest("cancel_brew", QUEST, {
          data: { slot },
          // A hunt changes the rest of a cauldron.
          proof: this.proofBy(({ cauldrons }) => {
            const { is_brewing, recipe_name, queue } = cauldrons[slot] ?? {};
            return [is_brewing, recipe_name, queue];
          }),
        }),
    );
  }
}
