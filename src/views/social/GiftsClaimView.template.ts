/*
 * Draws the waiting gifts: the "Claim All" card, the sort tabs, an article for each gift and the
 * page links. waitingGifts() hands the whole page to claimAll() and the single entries to
 * waitingGift(). Both treat wrapped gifts apart from free ones, because only the free ones depend
 * on how many may still be claimed today.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { isWrapped, type UnclaimedGift } from "#models/GiftRecords";
import { given } from "#templates/views/social/GiftsView";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture, pictureOf } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { tabRow } from "#ui/tabRow";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import present from "~icons/things/gift";
import "./GiftsClaimView.css";

/**
 * The values serve both as names of the sort tabs and as a part of the page's address.
 */
export type Order = "asc" | "desc";

interface Page {
  gifts: readonly { gift: UnclaimedGift; isClaimed: boolean }[];
  numClaimable: number;
  /** There were gifts to claim when the list came. Later taps are answered by the server. */
  canClaim: boolean;
  /** The time until the next gifts can be claimed; then "Claim All" is grey. */
  countdown: HTMLElement | undefined;
  order: Order;
  page: number;
  hasNext: boolean;
}

export const waitingGifts = (list: Page): TemplateResult => {
  const { gifts, canClaim, order, page, hasNext } = list;
  const link = (text: string, to: number) =>
    aquaButton({ text, class_name: "blue medium fluid", href: `#/unclaimed_gifts/${order}/${to}` });
  // When the page has no gifts, the tabs stay, while the "Claim All" card and the page links are
  // left out.
  return html`
    ${gifts.length > 0 ? claimAll(list) : nothing}
    ${tabRow(
      [
        { name: "desc", title: "Sort by newest" },
        { name: "asc", title: "Sort by oldest" },
      ],
      order,
    )}
    ${
      gifts.length > 0
        ? html`
          <section class="card">
            <h2>Select a gift to claim</h2>
            ${gifts.map((entry, index) => waitingGift(entry, index, canClaim))}
          </section>
          <nav class="pages" aria-label="Pages">
            ${page > 1 ? link("Prev", page - 1) : nothing} ${hasNext ? link("Next", page + 1) : nothing}
          </nav>`
        : emptyPage("You have no more gifts to claim")
    }`;
};

function claimAll({ gifts, numClaimable, countdown }: Page): TemplateResult {
  // A claimed gift no longer counts. A wrapped one is enough by itself, even with numClaimable at
  // 0; a free one needs a number above 0.
  const isAnyLeft = gifts.some(
    ({ gift, isClaimed }) => !isClaimed && (isWrapped(gift) || numClaimable > 0),
  );
  // Other pages may have more, so a grey button still asks the server.
  const look = isAnyLeft ? "gold" : "disabled explains";
  // A running countdown goes before the look found above: the button is then grey even if a
  // wrapped gift is left.
  return html`
    <section class="claimAll card">
      <p>${
        countdown
          ? html`You can claim more gifts in ${countdown}`
          : html`Claim gifts, oldest first. You can claim <b>${numClaimable}</b> more free gifts today.`
      }</p>
      ${aquaButton({
        text: "Claim All",
        class_name: `claimAllButton medium ${countdown ? "disabled" : look}`,
      })}
    </section>`;
}

function waitingGift(
  { gift, isClaimed }: Page["gifts"][number],
  index: number,
  canClaim: boolean,
): Content {
  const item = globals.objectFactory.getItem(gift.item_id);
  const isPaid = isWrapped(gift);
  // The index is the gift's place in the full list. Claimed gifts keep their place there, so the
  // indexes of the others don't shift between drawings.
  const button = (text: string, className: string, colour: string) =>
    aquaButton({
      text,
      class_name: `${className} small ${isPaid || canClaim ? colour : "disabled"}`,
      data: { index },
      aria_label: isPaid ? gift.sender_name : plainText(item?.get("name")),
    });
  // A wrapped gift doesn't give its content away: picture, text and button label name only the
  // wrapping or the sender. It has no "Claim & Send" either.
  return html`
    <article class="waitingGift">
      <p class="sender">${picture(getProfilePicture(gift.sn_user_id), gift.sender_name)} <span><b>${gift.sender_name}</b> sent you:</span></p>
      ${isPaid ? drawnTile(present, "berry") : pictureOf(item?.attributes)}
      <p class="content">${isPaid ? "Wrapped Gift" : html`${markup(item?.get("name"))} (${numberFormat(gift.item_qty)})`}</p>
      <div class="claimButtons">
        ${
          isClaimed
            ? given("Claimed")
            : html`${button(isPaid ? "Unwrap" : "Claim", "claimButton", "gold")}
              ${isPaid ? nothing : button("Claim & Send", "claimAndSendButton", "green")}`
        }
      </div>
    </article>`;
}
