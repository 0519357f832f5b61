/*
 * Lets the player arm, clear or save the trap setup of one island type. A tap on an action button
 * goes through `send`, which posts the action as a quest action and renders before and after it.
 * `isSending` is shared by `send` and `content`, so the popup shows that a request is under way.
 */
import {
  type FloatingIslandsLocationStats,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { trapLibrary } from "#templates/views/environment_stat/MessageFloatingIslandsTrapPresetView";
import { QUEST } from "#views/environment_stat/FloatingIslandsUtil";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { closeNames, toggleName } from "#views/environment_stat/toggleName";

/** The trap that is saved for the player's present place. */
export class MessageFloatingIslandsTrapPresetView extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected override taps = {
    ".floating-islands-trapSetupButton": ({ dataset }: HTMLElement) =>
      this.send(dataset.action ?? ""),
    ".named": (named: HTMLElement, tap: Event) => {
      // The slots lie inside `.trapLibrary`, whose own tap closes the names, so the event must not
      // travel further up.
      tap.stopPropagation();
      toggleName(this.element, named);
    },
    ".trapLibrary": () => closeNames(this.element),
  };
  private readonly islandType: string | undefined;
  private isSending = false;

  /** `island_type`: another site than the player's own. */
  constructor({ island_type, ...options }: PlaceOptions & { island_type?: string }) {
    super({ ...options, className: "trapLibrary" });
    this.islandType = island_type;
  }

  protected override content() {
    return trapLibrary(
      this.stats.saved_trap_setup,
      type => this.owned(type).quantity > 0,
      this.isSending,
    );
  }

  private async send(action: string): Promise<void> {
    // A tap during a running request is dropped.
    if (this.isSending) return;
    this.isSending = true;
    this.render();
    // A given island type wins; without one, the player's present site decides.
    const island_type = this.islandType ?? this.stats.hunting_site_atts.island_type;
    await this.postActionQuest(action, QUEST, {
      data: { island_type },
      message: undefined,
      isOnTop: true,
    });
    this.isSending = false;
    this.render();
  }
}
