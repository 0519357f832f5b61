import { findOut, isLost, LOOK } from "#actions/findOut";
import { Gifts } from "#core/player/Gifts";
import { getHunter } from "#core/player/getHunter";
import { showBox, showReason } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import type { ServerRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import {
  type GiftAnswer,
  readGiftAnswer,
  type SendableGift,
  type UnclaimedGift,
} from "#models/GiftRecords";
import { giftSent } from "#ui/giftSent";
import { explainRestriction } from "#ui/restriction";
import { sentence } from "#utils/markup";

const explain = explainRestriction(
  "Gifting Unavailable",
  "You are currently restricted from exchanging gifts with other hunters.",
);

/**
 * "lost": no answer came. "told": the player has read why it failed, and closed the box. "elsewhere": the
 * failure leads the player to another screen.
 */
type Trouble = "lost" | "told" | "elsewhere";

/** The answer that was lost, after the player has got what they wanted. */
const DONE: GiftAnswer = { success: true, message: "", claimed_gifts: [] };

/** Shows why something was refused. Resolves when the player has read it. */
type TellRefusal = (reason: string) => Promise<void>;

const exchange = (
  path: string,
  message?: string,
  /** After a lost answer: whether the action was done after all. */
  isDone?: (request?: ServerRequest) => Promise<boolean>,
  tellRefusal: TellRefusal = reason =>
    new Promise(resolve =>
      showReason("Hmm.", reason, { buttonText: "", showCloseButton: true, onClose: resolve }),
    ),
): Promise<GiftAnswer | Trouble> =>
  new Promise(resolve => {
    runAction(path, {
      read: readGiftAnswer,
      message,
      success: ({ requests }) => resolve(requests),
      refused: reason => tellRefusal(reason).then(() => resolve("told")),
      failed: (record, request) => {
        if (isLost(record) && isDone) isDone(request).then(was => resolve(was ? DONE : "told"));
        else if (isLost(record)) resolve("lost");
        else {
          resolve("elsewhere");
          return explain(record);
        }
        return true;
      },
    });
  });

/** Sends a gift to one friend. `sent` runs when the friend has it. */
export async function sendGift(
  friend: string,
  { type, giftIndex }: SendableGift,
  sent = () => {},
): Promise<void> {
  if (!(await Gifts.getSent())) return;
  const before = Gifts.countSentTo(friend);
  const hasArrived = async () =>
    (await Gifts.fetchSent(LOOK)) && Gifts.countSentTo(friend) > before;
  const answer = await exchange(
    `action/sendgift/${encodeURIComponent(friend)}/${giftIndex}`,
    "Sending gift...",
    request => findOut({ what: "your gift", done: "was sent" }, hasArrived, request),
  );
  if (typeof answer === "string") return;
  const { success, message } = answer;
  if (!success) {
    if (message) showBox(sentence(message), "");
    else showReason("Oops!", "");
    return;
  }
  if (Gifts.countSentTo(friend) === before) Gifts.noteSent(friend);
  const thumbnail = globals.objectFactory.getItem(type)?.get("thumbnail");
  const title = sentence(message || "Your gift was sent").replace(/\.$/, "");
  showBox(title, giftSent(thumbnail, friend));
  sent();
}

const claimPath = (...parts: string[]): string =>
  ["action/claimgift", getHunter().get("sn_user_id"), ...parts].join("/");

/** Claims a gift. Resolves to whether the player has it. */
export async function claimGift(gift: UnclaimedGift): Promise<boolean> {
  const { social_gift_hash, claim_unique_hash } = gift;
  const isGone = async () => {
    const waiting = await Gifts.fetchUnclaimed(LOOK);
    return waiting && !waiting.includes(social_gift_hash);
  };
  const answer = await exchange(
    claimPath(social_gift_hash, claim_unique_hash),
    "Claiming gift...",
    request => findOut({ what: "your gift", done: "was claimed" }, isGone, request),
  );
  if (typeof answer === "string") return false;
  if (!answer.success) showReason("Oops!", answer.message);
  return answer.success;
}

/** Claims all gifts of a kind. Resolves to their number, which is 0 when there were none. */
export async function claimAllGifts(
  kind: "allfree" | "allpaid",
  tellRefusal: TellRefusal,
): Promise<number | Trouble> {
  const answer = await exchange(claimPath(kind), undefined, undefined, tellRefusal);
  if (typeof answer === "string") return answer;
  return answer.success ? answer.claimed_gifts.length : 0;
}
