import { findOut, isLost, LOOK } from "#actions/findOut";
import { Gifts } from "#core/player/Gifts";
import { getHunter } from "#core/player/getHunter";
import { showBox, showReason } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import type { ServerRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import type { SendableGift, UnclaimedGift } from "#models/GiftRecords";
import { type Flag, isYes } from "#models/Model";
import { giftSent } from "#ui/giftSent";
import { explainRestriction } from "#ui/restriction";
import { sentence } from "#utils/markup";
import { type List, toList } from "#utils/ObjectUtil";

interface Answer {
  success?: Flag;
  message?: string;
  claimed_gifts?: List<unknown>;
}

const explain = explainRestriction(
  "Gifting Unavailable",
  "You are currently restricted from exchanging gifts with other hunters.",
);

/**
 * "lost": no answer came. "told": the player has read why it failed, and closed the box. "elsewhere": the
 * failure leads the player to another screen.
 */
type Trouble = "lost" | "told" | "elsewhere";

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
): Promise<Answer | Trouble> =>
  new Promise(resolve => {
    runAction<{ requests?: Answer }>(path, {
      message,
      success: ({ requests }) => resolve(requests ?? {}),
      refused: reason => tellRefusal(reason).then(() => resolve("told")),
      failed: (record, request) => {
        if (isLost(record) && isDone)
          isDone(request).then(was => resolve(was ? { success: true } : "told"));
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
  if (!isYes(success)) {
    if (message) showBox(sentence(message), "");
    else showReason("Oops!", "");
    return;
  }
  if (Gifts.countSentTo(friend) === before) Gifts.noteSent(friend);
  const thumbnail = globals.objectFactory.getItem(type)?.get("thumbnail");
  const title = sentence(message ?? "Your gift was sent").replace(/\.$/, "");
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
  if (!isYes(answer.success)) showReason("Oops!", answer.message);
  return isYes(answer.success);
}

/** Claims all gifts of a kind. Resolves to their number, which is 0 when there were none. */
export async function claimAllGifts(
  kind: "allfree" | "allpaid",
  tellRefusal: TellRefusal,
): Promise<number | Trouble> {
  const answer = await exchange(claimPath(kind), undefined, undefined, tellRefusal);
  if (typeof answer === "string") return answer;
  return isYes(answer.success) ? toList(answer.claimed_gifts).length : 0;
}
