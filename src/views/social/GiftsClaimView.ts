/*
 * Lets the player claim waiting gifts one by one or all together. A single claim is noted in this
 * view, in claimed and numClaimable, and the list is drawn again from that. "Claim All" changes
 * neither of them but asks, through wantRefresh, for a new list. Once no free gifts can be
 * claimed, a countdown to midnight appears, and its end asks for a new list too. Fetching and
 * sending back are left to those who listen to the events.
 */
import { claimAllGifts, claimGift } from "#actions/gifts";
import { markScreen } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { isWrapped, type UnclaimedGift } from "#models/GiftRecords";
import { type Order, waitingGifts } from "#templates/views/social/GiftsClaimView";
import { CountdownView } from "#ui/CountdownView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { DAY, time } from "#utils/DateUtil";

interface Options {
  gifts: readonly UnclaimedGift[];
  /** The number of free gifts that the player may still claim today. */
  numGiftsClaimable: number;
  order: Order;
  page: number;
  hasNext: boolean;
}

interface Events {
  wantSendback: [gift: UnclaimedGift];
  /** The list should be fetched again. */
  wantRefresh: [];
}

/** Gifts that friends have sent. */
export class GiftsClaimView extends View<Events> {
  protected override taps = {
    ".claimButton": (button: HTMLElement) => this.claim(button, false),
    ".claimAndSendButton": (button: HTMLElement) => this.claim(button, true),
    ".claimAllButton": () => this.claimAll(),
    ".clickableTab": ({ dataset }: HTMLElement) =>
      redirectTo(`unclaimed_gifts/${dataset.tabname}/1`),
  };

  /**
   * Goes down with each free gift claimed here. The number in the options stays as it came, and
   * canClaim is derived from that one.
   */
  private numClaimable: number;
  /**
   * Holds the gift objects themselves, so a gift is found again only as the same object from the
   * options.
   */
  private readonly claimed = new Set<UnclaimedGift>();
  /** When the next free gifts can be claimed, once today's are. */
  private midnight: number | undefined;
  private isClaimingAll = false;
  private readonly countdown = this.addChild(
    new CountdownView({ ended: () => this.trigger("wantRefresh") }),
  );

  constructor(private readonly options: Options) {
    super("giftsClaimView screen singleColumn");
    this.numClaimable = options.numGiftsClaimable;
  }

  protected override content() {
    const { gifts, numGiftsClaimable, order, page, hasNext } = this.options;
    return waitingGifts({
      gifts: gifts.map(gift => ({ gift, isClaimed: this.claimed.has(gift) })),
      numClaimable: this.numClaimable,
      canClaim: numGiftsClaimable !== 0,
      countdown: this.midnight ? this.countdown.to(this.midnight) : undefined,
      order,
      page,
      hasNext,
    });
  }

  private async claim({ dataset }: HTMLElement, sendsBack: boolean): Promise<void> {
    const gift = this.options.gifts[Number(dataset.index)];
    if (!gift) return;
    const isPaid = isWrapped(gift);
    if (await claimGift(gift)) {
      this.claimed.add(gift);
      // Wrapped gifts don't use up today's number.
      if (!isPaid) this.numClaimable -= 1;
      if (isPaid) showRewards("You received something special!", [[gift.item_id, gift.item_qty]]);
      else if (sendsBack) this.trigger("wantSendback", gift);
    }
    // Also reached after a claim that failed or a wrapped gift, so a list that came with 0 gets
    // its countdown at the first try. A midnight once set is kept.
    if (this.numClaimable <= 0) this.midnight ??= nextMidnight();
    this.render();
  }

  /**
   * Claims free and wrapped gifts, in two requests. The list is fetched again when both are done and all
   * boxes closed.
   */
  private async claimAll(): Promise<void> {
    // A second tap does nothing until both requests are done and their boxes closed.
    if (this.isClaimingAll) return;
    this.isClaimingAll = true;
    const isStillHere = markScreen();
    let endLoader = showLoader("Claiming gifts...");
    let numOpen = 0;
    /** The first box takes the loader's place, the second one waits behind it. */
    const showUntilClosed = (title: string, message = "", show: typeof showReason = showBox) =>
      new Promise<void>(resolve => {
        endLoader();
        show(title, message, {
          replace: numOpen === 0,
          // With two boxes open, closing the first takes numOpen from 2 to 1 and shows no loader.
          // Closing the last one makes it 0, and the loader returns, as the other request may
          // still be running.
          onClose: () => {
            numOpen -= 1;
            if (numOpen === 0 && isStillHere())
              endLoader = showLoader("Checking for more gifts...");
            resolve();
          },
        });
        // Raised only after show() has been given replace, so that the first box sees 0 and the
        // second one 1.
        numOpen += 1;
      });
    const showRefusal = (reason: string) => showUntilClosed("Hmm.", reason, showReason);
    const results = [
      claimAllGifts("allfree", showRefusal).then(async count => {
        // Has to be tested before the typeof, since "lost" is a string too and would be returned
        // without a box.
        if (count === "lost") await showUntilClosed("Hmm.", LOST);
        else if (typeof count === "string") return count;
        else if (count > 0)
          await showUntilClosed("Yippee!", `You claimed ${count} of your free gifts!`);
        else await showUntilClosed("You don't have any more free gifts that you can claim today");
        return count;
      }),
      claimAllGifts("allpaid", showRefusal).then(async count => {
        // Unlike with the free gifts, a count of 0 is passed over in silence, so the player
        // doesn't get a second box about nothing.
        if (count === "lost") await showUntilClosed("Hmm.", LOST);
        else if (typeof count === "number" && count > 0)
          await showUntilClosed("Yes!", `You unwrapped ${count} Wrapped Gifts!`);
        return count;
      }),
    ];
    // Waits for the boxes as well, because each result is returned only after its box is closed.
    // One "elsewhere" among the two is enough to skip the refresh.
    const hasLeft = (await Promise.all(results)).includes("elsewhere");
    endLoader();
    this.isClaimingAll = false;
    if (!hasLeft && isStillHere()) this.trigger("wantRefresh");
  }
}

const LOST = "The connection was lost. The list will show which gifts still wait for you.";

/** The next midnight in UTC. */
const nextMidnight = (): number => (Math.floor(time() / DAY) + 1) * DAY;
