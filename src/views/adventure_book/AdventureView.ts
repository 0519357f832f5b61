/*
 * Runs the page of one adventure: it turns the record and the player's data into the page, claims
 * the reward and switches the current adventure. content derives everything afresh from the held
 * record, the user model and the late flag, so a change to one of these must be followed by a
 * render or redraw. A claim goes from the tap to runAction, and on success through finishClaim,
 * which updates the record, announces the claim and shows the rewards. reload replaces the held
 * record with the server's.
 */
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import type { AdventureGoal } from "#models/Adventure";
import { type AdventureRecord, readAdventure } from "#models/AdventureRecord";
import type { UserModel } from "#models/UserModel";
import {
  adventurePage,
  adventureSelected,
  powerTypes,
} from "#templates/views/adventure_book/AdventureView";
import { placeLinks } from "#ui/placeLinks";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";

/** Events that are logged for the first adventures, as far as new hunters get. */
const CLAIM_EVENTS: Record<string, string> = {
  complete_town_of_duvidaz_bounties_adv: "claim_adventure_town_of_duvidaz",
  catch_captain_croissant_adv: "claim_adventure_windmill",
  catch_granite_adv: "claim_adventure_harbour",
  catch_ninja_adv: "claim_adventure_mountain",
};

/** Milliseconds after which a player who waits for the reward may leave. */
const LONG_CLAIM = 20_000;
/**
 * Plain text for the question box; the page's own switch card carries the same promise.
 */
const NOTHING_LOST =
  "You will not lose progress in your previous adventure, and can switch back at any time.";

interface Options {
  model: UserModel;
  /**
   * Identifies the adventure in requests and in the comparison with the player's current one.
   */
  adventure_type: string;
  adventure: AdventureRecord;
}

/** An adventure: what to do, where, and what it brings. */
export class AdventureView extends View<{ claimed: [] }> {
  protected override taps = {
    ".claimButton": this.postClaimRequest,
    ".switchAdventure": this.onChangeAdventureClicked,
    ".environmentSummary": () =>
      showBox("This adventure takes place in:", placeLinks(this.getPlaces())),
    ".powerTypes": () =>
      showBox("These power types are most effective:", powerTypes(this.getPowerTypes(), true)),
    ".closeButton": () => this.close(),
  };
  /**
   * A shallow copy, so that setting the status after a claim leaves the caller's record as it was.
   * Nested lists are still shared and shouldn't be changed in place. A successful reload puts a
   * new record here.
   */
  private adventure: AdventureRecord;
  /**
   * True while a claim has run longer than LONG_CLAIM; the page then shows its close button.
   */
  private isClaimLate = false;

  constructor(private readonly options: Options) {
    super("adventureView screen");
    this.adventure = { ...options.adventure };
    // The offer to switch and the link to the next adventure both depend on the current adventure,
    // so the page is redrawn when that changes.
    this.listenTo(options.model, "change:most_relevant_adventure", this.redraw);
  }

  protected override content() {
    const { model, adventure_type } = this.options;
    const { adventure } = this;
    const { status } = adventure;
    // May be missing, hence the optional access below. Without a current adventure an available
    // one can still be switched to, but no next one is shown.
    const current = model.get("most_relevant_adventure");
    const isLocked = status === "locked";
    return adventurePage({
      adventure,
      gender: model.getGender(),
      groups: isLocked ? [this.getRequirements()] : adventure.goals,
      places: this.getPlaces(),
      powerTypes: this.getPowerTypes(),
      canSwitch: status === "available" && current?.type !== adventure_type,
      next:
        status === "claimed" && current?.type && current.status !== "claimed" ? current : undefined,
      isClaimLate: this.isClaimLate,
    });
  }

  private getPlaces() {
    // An id that the object factory doesn't know yields an empty list, which flatMap drops, so the
    // result may be shorter than the list of ids. The template picks its layout by this shorter
    // length.
    return this.adventure.environments.flatMap(
      id => globals.objectFactory.getEnvironment(id)?.attributes ?? [],
    );
  }

  private getPowerTypes() {
    return this.adventure.power_types.flatMap(
      type => globals.objectFactory.getPowerType(type)?.attributes ?? [],
    );
  }

  /**
   * The adventure's requirements. Those that the server hasn't judged are read from the player's own record.
   */
  private getRequirements() {
    // A status from the server wins. A goal without one is checked by isMet and, if met, copied
    // with the status "complete", which the template draws as done. The copy keeps the held record
    // unchanged.
    const goals = this.adventure.requirements.map(goal =>
      goal.status || !isMet(goal, this.options.model) ? goal : { ...goal, status: "complete" },
    );
    return { name: "To unlock this adventure, you'll need to:", goals, status: "" };
  }

  private postClaimRequest(): void {
    const { adventure_type } = this.options;
    // Starts the wait before the request goes out. The function returned here is called in ended,
    // before the late flag is reset.
    const endPatience = this.later(LONG_CLAIM, () => this.offerWayOut(true));
    runAction("action/claimadventurerewards/", {
      data: { adventure_type },
      message: "Claiming...",
      refusal: "Oops!",
      success: () => this.finishClaim(),
      ended: () => {
        endPatience();
        this.offerWayOut(false);
      },
      // Settles whether the claim took effect by asking for the record again. The answer is
      // undefined if no record could be read, and false if its status isn't "claimed".
      proof: async () => {
        const adventure = await this.reload();
        return adventure && adventure.status === "claimed";
      },
      reload: () => this.reload(),
    });
  }

  private finishClaim(): void {
    // Adventures that aren't in CLAIM_EVENTS log nothing.
    const event = CLAIM_EVENTS[this.options.adventure_type];
    if (event) WexholtEventTracker.logEvent(event);
    // The status is set before the render, so the claim button is gone and the goals are ticked by
    // the time listeners hear "claimed" and the rewards box opens.
    this.adventure.status = "claimed";
    this.render();
    this.trigger("claimed");
    const found = this.adventure.rewards.map(({ type, qty }) => [type, qty] as const);
    showRewards("You've completed an adventure!", found, { buttonText: "Ok" });
  }

  private async reload(): Promise<AdventureRecord | undefined> {
    const path = `get/adventure/me/${encodeURIComponent(this.options.adventure_type)}`;
    // The empty error handler leaves a failed read without a message of its own. The old record
    // then stays, the page is still rendered, and the caller gets undefined.
    const adventure = await RESTClient.post(path, { read: readAdventure, error: () => {} }).reply;
    if (adventure) this.adventure = adventure;
    this.render();
    return adventure;
  }

  private offerWayOut(isClaimLate: boolean): void {
    this.isClaimLate = isClaimLate;
    this.redraw();
  }

  private onChangeAdventureClicked(): void {
    const { adventure_type } = this.options;
    // The box hands over its close function, which is called only on success, before the
    // confirmation opens.
    const select = (close: () => void) =>
      runAction(`action/adventure/changefavourite/${encodeURIComponent(adventure_type)}`, {
        success: () => {
          close();
          showBox("Adventure Selected", adventureSelected(this.adventure.name), {
            quickClose: true,
          });
        },
        // After a failure the question stays, and can be asked again.
        failed: () => {},
        // The switch counts as done once the user model names this adventure as the current one.
        proof: () => this.options.model.get("most_relevant_adventure")?.type === adventure_type,
      });
    showBox("Select This Adventure", NOTHING_LOST, {
      showCloseButton: true,
      buttonText: "Cancel",
      buttonClassName: "blue small",
      extraButtons: [
        { buttonText: "Make it so", buttonClassName: "gold small", buttonCallback: select },
      ],
    });
  }

  protected override onClose(): void {
    Dispatcher.trigger("ui.hideToaster");
  }
}

/**
 * Judges a requirement from the player's own data. Items and mice compare a count with qty, so
 * exactly qty is enough. Any other category is treated as a title, where qty plays no part.
 */
function isMet({ category, type, qty }: AdventureGoal, user: UserModel): boolean {
  const { objectFactory } = globals;
  // A goal may name one type or a list; both become a list. For items and mice one type that
  // reaches qty by itself is enough: with a qty of 5, holding 3 of one and 2 of another doesn't
  // count.
  const types = [type].flat();
  if (category === "item")
    return types.some(each => user.getInventory().getNumOfItemByType(each) >= qty);
  if (category === "mouse")
    return types.some(each => {
      const id = objectFactory.getMouseByType(each)?.get("mouse_id");
      return user.getUserMouseCollection().getNumCatches(id) >= qty;
    });
  // Titles are compared by rank, so a higher title also meets the requirement. Only the first type
  // is looked at, and an unknown title on either side means not met.
  const [wanted, own] = [objectFactory.getTitle(types[0]), user.getTitle()];
  return wanted !== undefined && own !== undefined && own.getRank() >= wanted.getRank();
}
