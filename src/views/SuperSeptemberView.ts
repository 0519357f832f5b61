/*
 * Shows the event's challenges week by week and lets the player unfold a week, look into a
 * challenge and claim its reward. The challenges are read from the user model at each draw and
 * each tap, while the view itself keeps just the unfolded week. Taps bring a week and an index in
 * their data attributes, and find turns these back into a challenge. A claim goes through
 * runAction and does not draw the page; that happens when event_data changes on the model.
 */
import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { type SuperSeptemberChallenge, superSeptemberOf } from "#models/events/superSeptember";
import { ranksAbove } from "#models/ranksAbove";
import type { UserModel } from "#models/UserModel";
import {
  type Challenge,
  challengesPage,
  endedChallenges,
  foundIn,
  type Week,
} from "#templates/views/SuperSeptemberView";
import { keepUnderThumb } from "#ui/keepUnderThumb";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

const TITLE = "Royal Challenges";
/**
 * These numbers are the keys into the event's weeks, and their order decides which week begin
 * tries first.
 */
const WEEKS = [1, 2, 3, 4];

/** Four weeks of challenges. A player who masters one has more luck until the end. */
export class SuperSeptemberView extends View {
  protected override taps = {
    ".weekButton": ({ dataset }: HTMLElement) => this.toggleWeek(Number(dataset.week)),
    ".claimButton": ({ dataset }: HTMLElement, tap: Event) => {
      // The tap ends here, so that it cannot also count as a tap on a challenge row around the
      // button.
      tap.stopPropagation();
      // A dataset is a live view of its element. The copy keeps week and index as they were at the
      // tap, because claim looks them up again after the server's answer, when the element may
      // have been drawn anew.
      this.claim({ ...dataset });
    },
    ".challengeRow": ({ dataset }: HTMLElement) => this.showChallenge(this.find(dataset)),
    ".helpButton": () =>
      showBox(
        TITLE,
        "Each completed challenge will grant +1 Bonus Luck until the end of the event along with VEZEV|orez+, King's Credits, Gold, and more!",
      ),
  };
  /** The week that is unfolded, if any. */
  private openWeek: number | undefined;

  constructor(private readonly options: { model: UserModel }) {
    super("viewSuperSeptember screen singleColumn");
    this.listenTo(options.model, "change:event_data", this.redraw);
  }

  /**
   * Unfolds the first week with a challenge that is unclaimed and whose title the player has
   * reached. If week 1 is all claimed and week 2 has such a challenge, week 2 opens; if no week
   * has one, all stay folded.
   */
  protected override begin(): void {
    this.openWeek = WEEKS.find(week =>
      this.challengesOf(week).some(each => each.status !== "claimed" && !this.isTitleLocked(each)),
    );
  }

  protected override content() {
    const event = superSeptemberOf(this.options.model);
    if (!event) return endedChallenges;
    return challengesPage({
      luck: event.luck,
      promotion: this.findPromotion(),
      weeks: WEEKS.map(week => this.readWeek(week)),
    });
  }

  /**
   * A week that the event does not hold gives an empty list, so callers can search or count it
   * without a check.
   */
  private challengesOf(week: number): SuperSeptemberChallenge[] {
    return superSeptemberOf(this.options.model)?.weeks[week] ?? [];
  }

  /**
   * A missing or unreadable week or index becomes NaN, which matches no entry, so the result is
   * undefined instead of an error.
   */
  private find({ week, index }: DOMStringMap): SuperSeptemberChallenge | undefined {
    return this.challengesOf(Number(week))[Number(index)];
  }

  /**
   * A result below zero means that the player has not reached the title; an equal rank is enough.
   */
  private isTitleLocked({ title_type }: SuperSeptemberChallenge): boolean {
    return ranksAbove(this.options.model, title_type) < 0;
  }

  /** The promotion's product. A web page shows that of the first store. */
  private findPromotion() {
    const { donation_reward_ios, donation_reward_google } =
      superSeptemberOf(this.options.model) ?? {};
    const type = Client.isAndroid() ? donation_reward_google : donation_reward_ios;
    return globals.objectFactory.getDonationReward(type)?.attributes;
  }

  private readWeek(week: number): Week {
    const event = superSeptemberOf(this.options.model);
    const challenges = this.challengesOf(week);
    const { objectFactory } = globals;
    const gender = this.options.model.get("gender");
    // A week not yet revealed and a revealed but empty one both give an empty list, hence the
    // separate isKnown.
    return {
      week,
      isKnown: event?.weeks[week] !== undefined,
      isOpen: this.openWeek === week,
      completed: challenges.filter(({ status }) => status === "claimed").length,
      challenges: challenges.map((challenge, index): Challenge => {
        // The event's own "locked" goes before the title lock. A "claimed" challenge whose title
        // is out of reach is shown as "titleLocked", yet still counts in completed, which reads
        // the original status.
        const isLocked = challenge.status !== "locked" && this.isTitleLocked(challenge);
        return {
          ...challenge,
          index,
          status: isLocked ? "titleLocked" : challenge.status,
          picture: objectFactory.getMouseByType(challenge.mouse_type)?.get("image_square"),
          title: objectFactory.getTitle(challenge.title_type)?.getTitle(gender),
        };
      }),
    };
  }

  private toggleWeek(week: number): void {
    const isKnown = superSeptemberOf(this.options.model)?.weeks[week] !== undefined;
    if (!isKnown) {
      showBox(TITLE, "These challenges have not yet been revealed. Check back later!");
      return;
    }
    // With week 2 open, a tap on 2 folds it, and a tap on 3 leaves just 3 open.
    this.openWeek = this.openWeek === week ? undefined : week;
    // Folding one week can move the others on the page. The week's element is passed as a lookup,
    // so that it can be found both before and after the render.
    keepUnderThumb(
      () => this.element.querySelector(`[data-week="${week}"]`),
      () => this.render(),
    );
  }

  private showChallenge(challenge: SuperSeptemberChallenge | undefined): void {
    // Title-locked challenges do not respond to a tap, nor do those without a mouse_type.
    if (!challenge?.mouse_type || this.isTitleLocked(challenge)) return;
    if (challenge.status === "claimed") {
      showChallengeRewards(challenge);
      return;
    }
    // An environment that the factory does not know yields an empty list, which flatMap drops.
    const places = challenge.environments.flatMap(
      type => globals.objectFactory.getEnvironment(type)?.attributes ?? [],
    );
    showBox(markup(challenge.name), foundIn(places), { showCloseButton: true });
  }

  private claim(place: DOMStringMap): void {
    const challenge = this.find(place);
    if (!challenge?.mouse_type) return;
    const refused = () => showBox("Claim Reward", "Could not claim reward, try again later");
    const { mouse_type } = challenge;
    runAction("action/superseptember/", {
      message: "Claiming...",
      data: { action: "claim", mouse_type },
      // The challenge is looked up anew, since the one captured above still has the status from
      // before the claim.
      proof: () => this.find(place)?.status === "claimed",
      // The challenge is shown as it stood before the claim.
      success: () => showChallengeRewards({ ...challenge, status: "complete" }),
      refused,
      // An unavailable feature gets the same box as a refusal. For other failures, false goes back
      // to runAction.
      failed: record => (RESTClient.isFeatureUnavailable(record) ? refused() : false),
    });
  }
}

/**
 * The status picks the heading, and the rewards are passed on as pairs of key and value.
 */
const showChallengeRewards = ({ name, status, rewards }: SuperSeptemberChallenge): void =>
  showRewards(
    status === "claimed"
      ? "You already claimed this reward"
      : markup(`${name}<br />Great hunting!`),
    Object.entries(rewards),
  );
