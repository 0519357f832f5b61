/*
 * Draws the page on which a friend is chosen for a gift: the gift with its price, a row for each
 * friend, and the links to other pages. recipients() builds the page and hands the same list on to
 * buttons() for the links. A Send button carries only the friend's index, so the view has to look
 * it up in a list of the same order.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { SearchableFriend } from "#models/HunterRecords";
import type { ItemModel } from "#models/ItemModel";
import { noFriends } from "#templates/views/social/FriendsListView";
import { giftRow, given, sendCost } from "#templates/views/social/GiftsView";
import { aquaButton } from "#ui/aqua_button";
import { hunterRow } from "#ui/hunter";
import { searchInputDummy } from "#ui/searchBar";
import { numberFormat } from "#utils/MathUtil";

interface Recipients {
  item: ItemModel | undefined;
  quantity: number;
  /** The price of a paid gift, in gold. */
  cost: number | undefined;
  gold: number;
  friends: readonly { friend: SearchableFriend; isServed: boolean }[];
  /** The page of the list. Absent: the friends to whom the player has sent gifts last. */
  page: number | undefined;
  lastPage: number;
  hasRecent: boolean;
}

export const recipients = (list: Recipients): TemplateResult => {
  const { item, quantity, cost, gold, friends, page } = list;
  // Without friends the whole page is replaced, the gift's row and the links included.
  if (friends.length === 0) return noFriends();
  // A free gift has no cost and can always be paid. Gold that just suffices is enough: 500 gold
  // for a cost of 500 keeps the button gold.
  const canPay = cost === undefined || gold >= cost;
  return html`
    <section class="card">
      ${giftRow(item, quantity, { text: cost === undefined ? undefined : sendCost(cost) })}
      ${cost ? html`<p>You have <b>${numberFormat(gold)}</b> gold</p>` : nothing}
      ${aquaButton({ text: "Select a different gift", class_name: "brown small fluid", href: "#/gifts/list" })}
    </section>
    <section class="card">
      <h2>${page === undefined ? "Recently Selected Friends" : "All Friends"}</h2>
      <p class="caption below">Select a friend to send this gift</p>
      ${searchInputDummy("searchFriend")}
      ${friends.map(({ friend, isServed }, index) =>
        hunterRow(
          { sn_user_id: friend.snuid, name: friend.name },
          {
            href: undefined,
            side: isServed
              ? given("Sent")
              : aquaButton({
                  text: "Send",
                  class_name: `sendButton small ${canPay ? "gold" : "disabled"}`,
                  data: { index },
                  aria_label: friend.name,
                }),
          },
        ),
      )}
    </section>
    ${buttons(list)}`;
};

const buttons = ({ page, lastPage, hasRecent }: Recipients): TemplateResult => {
  // Numbered pages start at 1. The address with 0 is used for the recently selected friends.
  const link = (text: string, to: number, class_name = "blue") =>
    aquaButton({ text, class_name: `${class_name} medium fluid`, href: `#/gifts/send/${to}` });
  // The recent friends have no pages, so one link is enough. In the full list, page 1 of 3 has no
  // "Prev" and a "Next" that leads to 2.
  if (page === undefined) return link("Show all friends", 1);
  return html`
    <nav class="pages" aria-label="Pages">
      ${page > 1 ? link("Prev", page - 1) : nothing}
      ${page < lastPage ? link("Next", page + 1) : nothing}
    </nav>
    ${hasRecent ? link("Show recently selected friends", 0, "brown") : nothing}`;
};
