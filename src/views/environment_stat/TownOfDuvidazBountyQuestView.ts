/*
 * Runs the poster of the Town of Duvidaz: it turns the stats into the template's data and posts
 * the two actions of revealing a mouse and claiming its reward. What the poster discloses depends
 * on the server's stats and on a local reveal step together. After a successful reveal the step
 * walks through a timed list and draws the view again at each stop, and when the list is used up
 * the stats alone decide. The first visit is logged once and remembered by a flag.
 */
import { Dispatcher } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import {
  readTownOfDuvidaz,
  type TownOfDuvidazLocationStats,
} from "#models/locationStats/town_of_duvidaz";
import {
  type Reveal,
  rewardsText,
  wantedPoster,
} from "#templates/views/environment_stat/TownOfDuvidazBountyQuestView";
import { rewardsOf } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { hasOpenedTownOfDuvidazBounty, setHasOpenedTownOfDuvidazBounty } from "#utils/IntroV2Util";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageVezazaTipsPopupView } from "#views/MessageVezazaTipsPopupView";

const QUEST = "town_of_duvidaz";

/** The steps in which a wanted mouse is revealed, each with its milliseconds. */
const REVEAL: [step: Reveal, duration: number][] = [
  ["shuffling", 1400],
  ["found", 400],
  ["settling", 280],
  ["told", 200],
];

/** The King's poster of wanted mice: one after the other is revealed, hunted and paid for. */
export class TownOfDuvidazBountyQuestView extends HeadsUpDisplayView<TownOfDuvidazLocationStats> {
  protected override readStats = readTownOfDuvidaz;
  protected override taps = {
    ".revealButton": this.reveal,
    ".claimButton": this.claim,
    ".tipsButton": () =>
      showPopup(new MessageVezazaTipsPopupView({ environment_id: "town_of_duvidaz" })),
  };
  protected override readonly waitsForStory = true;
  /**
   * Exists only in this view and is undefined before a reveal and after its last step. While it is
   * set to anything but "told", content() holds back what the stats already know.
   */
  private step: Reveal | undefined;

  /**
   * The flag is tested after super(), as a derived class needs, and set right after logging, so
   * later openings return early and don't log the event again.
   */
  constructor(options: PlaceOptions) {
    super(options);
    if (hasOpenedTownOfDuvidazBounty()) return;
    WexholtEventTracker.logEvent("click_bounty_hud");
    setHasOpenedTownOfDuvidazBounty(true);
  }

  protected override content() {
    const { state, status, can_accept, bounty, bounties } = this.stats;
    const { bait_like_type, bait_love_type } = this.stats;
    const { objectFactory } = globals;
    // An environment that isn't found gives an empty list, so the hidden portrait then has no
    // suspects.
    const locals = this.model.getEnvironment()?.getMouseIds() ?? [];
    const isDone = state === "allBountiesComplete";
    // A bounty that can still be accepted counts as unknown, whatever step is playing.
    const isKnown = can_accept !== "active";
    // The step "told" is left out: the texts appear with it, not after its 200 milliseconds.
    const isRevealing = this.step !== undefined && this.step !== "told";
    const isTold = isKnown && !isRevealing;
    // The first six local mice are taken before those without a picture are dropped, so fewer than
    // six may remain. Faces stay hidden for "locked" and "active" bounties unless everything is
    // done. During a reveal the cheeses fall back to cheddar and marble, since the real ones would
    // hint at the mouse too early; the same two fill in when the stats name none.
    return wantedPoster({
      isDone,
      status,
      step: this.step,
      suspects: locals
        .slice(0, 6)
        .flatMap(id => objectFactory.getMouse(id)?.get("image_square") || []),
      wanted:
        isKnown && this.step !== "shuffling"
          ? objectFactory.getMouseByType(bounty.mouse_type)?.attributes
          : undefined,
      isTold,
      rewards: rewardsOf(Object.entries(bounty.rewards)),
      faces: bounties.map(({ type, status }) =>
        !isDone && ["locked", "active"].includes(status)
          ? undefined
          : objectFactory.getMouseByType(type)?.attributes,
      ),
      cheeses: [
        ["Like", this.owned((!isRevealing && bait_like_type) || "cheddar_cheese")],
        ["Love", this.owned((!isRevealing && bait_love_type) || "marble_cheese")],
      ],
      windmillId: objectFactory.getEnvironment("windmill")?.get("environment_id"),
    });
  }

  /**
   * The bait is read before the post for the log entry, and without one the entry carries an empty
   * object instead of an undefined id.
   */
  private reveal(): void {
    const bait_id = this.model.getBait()?.get("item_id");
    WexholtEventTracker.logEvent("click_reveal_mouse", true, bait_id ? { bait_id } : {});
    this.postActionQuest("accept_bounty", QUEST, {
      message: "Revealing Mouse...",
      proof: this.proofBy(({ status }) => status),
      success: () => {
        // On a small phone the button stands a long way below the portrait.
        Dispatcher.trigger("ui.scrollTo", { target: this.element });
        this.playReveal(REVEAL);
      },
    });
  }

  /**
   * Takes one step off the list, draws it and schedules itself with the rest. Counted from the
   * start, "shuffling" shows at 0, "found" at 1400, "settling" at 1800 and "told" at 2080
   * milliseconds; at 2280 the list is empty, so the step becomes undefined, the view is drawn a
   * last time and no timer follows. Destructuring builds new arrays, which leaves REVEAL intact
   * for the next mouse.
   */
  private playReveal([next, ...rest]: typeof REVEAL): void {
    this.step = next?.[0];
    this.render();
    if (next) this.later(next[1], () => this.playReveal(rest));
  }

  private claim(): void {
    WexholtEventTracker.logEvent("click_claim_reward");
    // Read before the request, so the box names the rewards of the bounty that was claimed even if
    // the stats have moved on when the answer arrives.
    const rewards = rewardsOf(Object.entries(this.stats.bounty.rewards));
    this.postActionQuest("claim_reward", QUEST, {
      message: "Claiming reward...",
      proof: this.proofBy(({ state, status }) => [state, status]),
      success: () => showBox("Great Work!", rewardsText(rewards), { showCloseButton: true }),
    });
  }
}
