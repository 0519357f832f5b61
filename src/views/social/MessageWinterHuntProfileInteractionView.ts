/*
 * Shows the winter tree of a hunter and handles what the player does there. For another hunter it
 * offers a link to the supply page. For the player's own tree it shows wrapped or opened presents,
 * depending on can_open and num_gifts. Taps change the shaken present or start the opening, and
 * each change is followed by a render; a change of the user's event_data redraws the popup as
 * well.
 */
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { readWinterTree, type WrappedPresent, winterTreeOf } from "#models/events/winterTree";
import type { HunterProfile } from "#models/HunterProfile";
import {
  openedPresents,
  sendPresent,
  wrappedPresents,
} from "#templates/views/social/MessageWinterHuntProfileInteractionView";
import { View } from "#ui/View";
import { supplyHref } from "#utils/HunterLinks";

interface Options {
  model: HunterProfile;
  isOwn: boolean;
}

/** The people of the kingdom, who give something to every hunter. */
const KINGDOM: readonly WrappedPresent[] = ["Rezuv the Friendly Knight", "The King", "Zavir"].map(
  from => ({ from, sender_thumb: "" }),
);

/** Sounds of the presents, by their places. */
const SHAKES = [
  ["Shake shake shake...", "Sounds like it has lots of parts!"],
  ["Shake shake shake...", "No idea what that sounds like."],
  ["Thump thump thump...", "Whoah, it's pretty heavy."],
  ["Shake shake crash!", "...Uh-oh.", "It'll probably be okay."],
  ["Shake shake shake...", "Maybe if I smell it...", "Sniff sniff sniff...", "Hm, no odour."],
  ["Shake shake shake...", "Absolutely mystifying."],
  ["Squish squish squish...", "Wait, what?"],
];
/** Milliseconds for which a present shakes. */
const SHAKE_LENGTH = 4000;

/**
 * The presents under a hunter's winter tree. The player shakes and opens their own, and brings some to
 * others.
 */
export class MessageWinterHuntProfileInteractionView extends View {
  /**
   * The presents lie within receivedPresents, so a tap beside them silences the shaken one.
   */
  protected override taps = {
    ".present": this.onOpenPresentClicked,
    ".receivedPresents": () => this.hush(),
    ".openAllButton": () => this.openAll(),
    ".doneButton": () => this.close(),
  };

  /**
   * The present whose bubble is shown, with the bubble's place. Undefined while none is shaken.
   */
  private shaken: { index: number; lines: string[]; left: number; top: number } | undefined;
  private endShake = () => {};
  private isOpening = false;

  constructor(private readonly options: Options) {
    super("messageWinterHuntProfileInteractionView");
    this.listenTo(options.model.user_model, "change:event_data", this.redraw);
  }

  protected override content() {
    const { user_model } = this.options.model;
    const tree = this.getTree();
    const name = user_model.get("name");
    const sn_user_id = user_model.get("sn_user_id");
    if (!this.options.isOwn)
      return sendPresent({
        tree,
        hunter: { name, thumbnail: user_model.get("thumbnail") },
        href: supplyHref({
          snuid: sn_user_id,
          name,
          caller: "winterhunt",
          back: ["profile", sn_user_id],
        }),
      });
    const { can_open: canOpen, num_gifts } = tree;
    // The opened presents appear only when opening is allowed and no wrapped one is left. Before
    // the ceremony a tree with no gifts still gets the wrapped form, with an empty list.
    if (canOpen && num_gifts <= 0) return openedPresents(tree);
    return wrappedPresents({
      tree,
      presents: num_gifts > 0 ? this.getWrapped() : [],
      shaken: this.shaken,
      isOpening: this.isOpening,
    });
  }

  private getTree() {
    // A user without a winter tree gets one read from an empty record, so the callers needn't
    // handle its absence.
    return winterTreeOf(this.options.model.user_model) ?? readWinterTree({});
  }

  /** The wrapped presents, those of the kingdom's people first. */
  private getWrapped(): WrappedPresent[] {
    const { can_see_npc_gifts, received_gifts } = this.getTree();
    return [...(can_see_npc_gifts ? KINGDOM : []), ...received_gifts];
  }

  private onOpenPresentClicked(present: HTMLElement, tap: Event): void {
    // Without this the tap would also reach receivedPresents, whose handler would hush the present
    // at once.
    tap.stopPropagation();
    const index = Number(present.dataset.index);
    const from = this.getWrapped()[index]?.from;
    // An index for which there is no present is ignored.
    if (!from) return;
    // Ends the timer of the present shaken before. Otherwise it would run out early and silence
    // the new one.
    this.endShake();
    const { offsetLeft, offsetTop, offsetWidth } = present;
    // The sounds repeat after seven presents: index 8 gets those at 8 % 7 = 1. They are copied
    // into a new array, so the shared list doesn't grow by the giver's line.
    const lines = [...(SHAKES[index % SHAKES.length] ?? []), "", `From: ${from}`];
    // The bubble is placed at the middle of the present's upper edge: an offset of 120 and a width
    // of 80 give a left of 160.
    this.shaken = { index, lines, left: offsetLeft + offsetWidth / 2, top: offsetTop };
    this.endShake = this.later(SHAKE_LENGTH, () => this.hush());
    this.render();
  }

  private hush(): void {
    // A tap can come before the time is up, so the timer is ended here too.
    this.endShake();
    this.shaken = undefined;
    this.render();
  }

  private openAll(): void {
    // A second tap during the request does nothing.
    if (this.isOpening) return;
    this.isOpening = true;
    this.render();
    runAction("action/quest/winter_hunt_profile_tree", {
      data: { action: "open_all_gifts" },
      isOnTop: true,
      failed: record => {
        if (!RESTClient.isUserAccessError(record)) return false;
        showBox("Its not time yet!", "Don't be naughty, wait till its christmas!", {
          buttonText: "Darn.",
          isOnTop: true,
        });
        return undefined;
      },
      ended: () => {
        this.isOpening = false;
        this.render();
      },
      is_recoverable: true,
      // The opening counts as done when the player's tree has no wrapped gifts left.
      proof: () => this.getTree().num_gifts <= 0,
    });
  }
}
