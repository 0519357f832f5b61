/*
 * Draws the market's lists of items as sections that fold open and shut, above them a hidden egg
 * and a field that leads to the search. The lists and average prices come from one reply given to
 * the constructor and aren't fetched again here. Only the open sections and the pinned items
 * change: a tap on a title or a new pin updates that state and draws the whole page again.
 */
import { html } from "lit-html";
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import type { MarketplaceHomeReply } from "#models/MarketplaceReplies";
import { marketRow } from "#templates/views/marketplace/marketRow";
import { searchInputDummy } from "#ui/searchBar";
import { View } from "#ui/View";
import { HiddenEggView } from "#views/HiddenEggView";
import { showItemInfo } from "#views/marketplace/MarketplaceItemInfoPopupView";
import "./MarketplaceHomeView.css";

/**
 * The average prices are left out because they are looked up by an item's id, while the other keys
 * used here hold lists of ids.
 */
type List = Exclude<keyof MarketplaceHomeReply, "average_prices">;

/**
 * The sections appear on the page in this order. The first word of each entry is the key in the
 * reply and also the title button's `data-list`, by which a tap finds its section.
 */
const CATEGORIES: [list: List, title: string, empty: string][] = [
  ["recommended", "Suggested For This Area", "There are currently no items"],
  ["most_volume", "Frequently Traded", "There are no items currently popular"],
  ["most_expensive", "Most Expensive", "There are currently no items"],
  ["most_demanded", "Most Demanded", "There are no items currently in demand"],
  ["pinned_item", "Pinned Items", "You have pinned no items"],
];

/** The market's first tab: interesting items, and the search for all others. */
export class MarketplaceHomeView extends View {
  private readonly open = new Set<List>(["recommended"]);
  /**
   * Starts as the reply's list and then goes its own way, so that a pin changed in the item's
   * popup shows here without another request.
   */
  private pinned: readonly number[];
  private readonly egg = this.addChild(
    new HiddenEggView({
      model: getPlayer(),
      type: "market_mogul_egg_convertible",
      story: html`<i>The Marketplace Mogul Egg is unlocked by keeping a careful eye on the hub of commerce!</i>`,
      text: "Tap to claim a hidden egg!",
    }),
  );

  protected override taps = {
    ".categoryTitle": ({ dataset }: HTMLElement) => {
      const list = dataset.list as List;
      // `delete` tells whether the list was in the set. If it was, the section is now closed; if
      // not, it is added and so opens.
      if (!this.open.delete(list)) this.open.add(list);
      this.render();
    },
    ".marketRow": ({ dataset }: HTMLElement) => this.showItem(Number(dataset.itemid)),
    ".searchBar": () => goTo("marketplaceitemlist"),
  };

  constructor(private readonly options: { model: MarketplaceHomeReply }) {
    super("screen marketplaceHomeView singleColumn");
    this.pinned = options.model.pinned_item;
  }

  protected override content() {
    const { model } = this.options;
    // Ids that the factory doesn't know yield an empty array and vanish in `flatMap`, so a section
    // with only such ids shows its text for an empty list. Closed sections keep their rows in the
    // page, and `inert` keeps these from focus and taps.
    return html`${this.egg.render().element} ${searchInputDummy("", undefined, "Tap to search for an item")}
      ${CATEGORIES.map(([list, title, empty]) => {
        const ids = list === "pinned_item" ? this.pinned : model[list];
        const rows = ids.flatMap(id => {
          const item = globals.objectFactory.getItem(id);
          return item ? marketRow(item.attributes, model.average_prices[id]) : [];
        });
        const isOpen = this.open.has(list);
        return html`<section class="card category">
          <h2><button type="button" class="categoryTitle leadsOn" data-list=${list} aria-expanded=${isOpen}>${title}</button></h2>
          <div class="rows" ?inert=${!isOpen}><div>${rows.length > 0 ? rows : html`<p class="caption">${empty}</p>`}</div></div>
        </section>`;
      })}`;
  }

  private showItem(id: number): void {
    const item = globals.objectFactory.getItem(id);
    if (!item) return;
    showItemInfo(item, {
      pinnedCallback: isPinned => {
        // With 4 and 9 pinned, taking the pin from 4 leaves 9, and pinning 4 again puts it last:
        // 9, 4. An id that is already there isn't added twice, which would draw its row twice.
        if (!isPinned) this.pinned = this.pinned.filter(each => each !== id);
        else if (!this.pinned.includes(id)) this.pinned = [...this.pinned, id];
        this.render();
      },
    });
  }
}
