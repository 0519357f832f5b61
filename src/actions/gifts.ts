import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { showBox, showReason } from "#core/screen/showBox";
import { tellOverScreen } from "#core/screen/tellOverScreen";
import { IN_BACKGROUND } from "#core/server/fetchPlayer";
import { runAction } from "#core/server/runAction";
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

const EXCHANGE = {
  read: readGiftAnswer,
  refused: (reason: string) =>
    showReason("Hmm.", reason, { buttonText: "", showCloseButton: true }),
  failed: explain,
};

/** The answer that was lost, after the player has got what they wanted. */
const DONE = { success: true, message: "Your gift was sent." };

/** Sends a gift to one friend. `sent` runs when the friend has it. */
export async function sendGift(
  friend: string,
  { type, giftIndex, cost }: SendableGift,
  sent = () => {},
): Promise<void> {
  if (!(await Gifts.getSent())) return;
  const before = Gifts.countSentTo(friend);
  const getGold = () => getPlayer().get("gold");
  const gold = getGold();
  const end = ({ success, message }: Pick<GiftAnswer, "success" | "message">) => {
    if (!success) {
      if (message) showBox(sentence(message), "");
      else showReason("Oops!", "");
      return;
    }
    if (Gifts.countSentTo(friend) === before) Gifts.noteSent(friend);
    const thumbnail = globals.objectFactory.getItem(type)?.get("thumbnail");
    showBox(sentence(message.replace(/\.$/, "")), giftSent(thumbnail, friend));
    sent();
  };
  await runAction(`action/sendgift/${encodeURIComponent(friend)}/${giftIndex}`, {
    ...EXCHANGE,
    message: "Sending gift...",
    success: end,
    withoutReply: () => end(DONE),
    proof: async () => {
      if (!(await Gifts.fetchSent(IN_BACKGROUND))) return undefined;
      const count = Gifts.countSentTo(friend);
      if (count > before || count === 0) return count > 0;
      // At midnight the count begins anew. Then the price tells.
      const isPaid = gold - getGold() === cost.gold_stat_item;
      return isPaid || (getGold() === gold ? false : undefined);
    },
  });
}

const claimPath = (...parts: string[]): string =>
  ["action/claimgift", getPlayer().get("sn_user_id"), ...parts].join("/");

/** Claims a gift. Resolves to whether the player has it. */
export async function claimGift(gift: UnclaimedGift): Promise<boolean> {
  const { social_gift_hash, claim_unique_hash } = gift;
  let isRefused = false;
  const isDone = await runAction(claimPath(social_gift_hash, claim_unique_hash), {
    ...EXCHANGE,
    refused: tellOverScreen(location.hash, EXCHANGE.refused),
    message: "Claiming gift...",
    success: ({ success, message }) => {
      isRefused = !success;
      if (isRefused) showReason("Oops!", message);
    },
    proof: async () => {
      const waiting = await Gifts.fetchUnclaimed(IN_BACKGROUND);
      return waiting && !waiting.includes(social_gift_hash);
    },
  });
  return isDone && !isRefused;
}

/**
 * "lost": they were claimed, but nobody knows how many. "told": the player has read why they weren't, and
 * closed the box. "elsewhere": the failure leads the player to another screen.
 */
type Trouble = "lost" | "told" | "elsewhere";

/**
 * Claims all gifts of a kind. Resolves to their number, which is 0 when there were none. `showRefusal` shows
 * why it was refused, and resolves when the player has read it.
 */
export const claimAllGifts = (
  kind: "allfree" | "allpaid",
  showRefusal: (reason: string) => Promise<void>,
): Promise<number | Trouble> =>
  new Promise(resolve => {
    let isRefused = false;
    runAction(claimPath(kind), {
      read: readGiftAnswer,
      success: ({ success, claimed_gifts }) => resolve(success ? claimed_gifts.length : 0),
      refused: reason => {
        isRefused = true;
        showRefusal(reason).then(() => resolve("told"));
      },
      failed: record => {
        resolve("elsewhere");
        return explain(record);
      },
      // The list that follows shows which gifts still wait. To claim them once more costs nothing.
      proof: () => true,
      withoutReply: () => resolve("lost"),
    }).then(isDone => {
      if (!isDone && !isRefused) resolve("told");
    });
  });
