import { RESTClient } from "#core/RESTClient";
import { ownAddress } from "#core/screen/ownAddress";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { premiumShopSaleOf } from "#models/events/premiumShopSale";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  placeCounter,
  premiumShop,
  saleCounter,
} from "#templates/views/premium_shop/PremiumShopView";
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { showItem } from "#ui/itemBox";
import { fillSearchInput, searchInput } from "#ui/searchBar";
import { type Tab, TabsView } from "#ui/TabsView";
import { View } from "#ui/View";
import { list, text } from "#utils/read";
import { listEssentials } from "#views/premium_shop/essentials";
import {
  PremiumShopRewardTileContainerView,
  type RewardBlock,
} from "#views/premium_shop/PremiumShopRewardTileContainerView";
import { findByCategory, findByType, search } from "#views/premium_shop/rewardLists";

interface Options {
  user: UserModel;
  /** The player's place, whose goods have a tab. */
  place: EnvironmentModel | undefined;
  /** The shopkeeper. */
  front: Shopfront | undefined;
  /** The name of the tab that opens first. */
  tab?: string;
  /** The term that is searched when the shop opens. */
  term?: string;
}

/** Words for new products, by root type. */
const NEW = Object.fromEntries(
  [
    "zavir_beanstalk_supply_ship",
    "skin_cosmic_kingbot_trap",
    "skin_dnd_dark_magic_mirror",
    "skin_princessbot_prince_bot",
    "skin_cloud_covered_floating_law_upgraded",
    "skin_chrome_bee_floating_arcane_upgraded",
  ].map(root => [root, "New!"]),
);

/** Products by their ids or types. */
const readWares = list(text);

const SEARCH = "search";
/** Milliseconds after the last key until the search begins. */
const TYPING_PAUSE = 250;

const show = (...blocks: RewardBlock[]): View => new PremiumShopRewardTileContainerView(blocks);

/** The shop for real money: a search, and below it the tabs. */
export class PremiumShopView extends View<{ premiumShopShowEnvironments: [] }> {
  protected override taps = {
    ".clearBtn": () => {
      fillSearchInput(this.element, "");
      this.search();
    },
    ".infoButton": ({ dataset }: HTMLElement) =>
      showItem(ownedItem(this.options.user, dataset.item ?? ""), {
        owned: "You own:",
        buttonText: "Ok",
      }),
    ".changeEnvironmentButton": () => this.trigger("premiumShopShowEnvironments"),
  };
  protected override inputs = { ".searchTermInput": () => this.onTyped() };
  private readonly tabs: TabsView;
  /** The name of the tab to which the player returns from a search. */
  private tab: string | undefined;
  /** The address of that tab. */
  private address: string | undefined;
  private readonly setAddress = ownAddress();
  private term: string;
  private endPause = () => {};
  /** Types of the products for the place. */
  private wares: string[] | undefined;

  constructor(private readonly options: Options) {
    super("premiumShopView");
    this.term = options.term ?? "";
    const tabs = this.makeTabs();
    // The sale whose tab was asked for may be over.
    const first = tabs.find(({ name }) => name === options.tab) ?? tabs[0];
    this.tab = first?.name;
    this.address = first?.address;
    this.tabs = this.addChild(new TabsView(tabs, this.term ? SEARCH : this.tab)).render();
    // The return key of the phone's keyboard closes the keyboard.
    this.element.addEventListener("change", () => searchInput(this.element)?.blur());
  }

  protected override content() {
    this.element.classList.toggle("searching", this.term !== "");
    return premiumShop(this.options.term, this.tabs.element);
  }

  protected override onDOM(): void {
    this.nameTab();
  }

  /** Writes the open tab's address into the page's, also when the player has come by that of a search. */
  private nameTab(): void {
    if (this.address && !this.term) this.setAddress(this.address);
  }

  private makeTabs(): Tab[] {
    const { user, place } = this.options;
    const { is_enabled, tab_name } = premiumShopSaleOf(user) ?? {};
    const tab = (name: string, title: string, view: Tab["view"], path = ""): Tab => {
      const address = `shops/premium/${name}${path}`;
      return {
        name,
        title,
        address,
        view: () => {
          this.tab = name;
          this.address = address;
          return view();
        },
      };
    };
    const featured = tab("featured", tab_name || "Featured", () =>
      show({
        banner: this.options.front && saleCounter(this.options.front, tab_name),
        donation_rewards: findByCategory("MobilePremiumFeaturedShop"),
        ribbons: NEW,
      }),
    );
    return [
      ...(is_enabled ? [featured] : []),
      ...(place
        ? [tab("environment", "Environment", () => this.showPlace(place), `/${place.get("type")}`)]
        : []),
      tab("essentials", "Essentials", () => show(...listEssentials())),
      {
        name: SEARCH,
        title: "",
        isHidden: true,
        view: () =>
          show({
            donation_rewards: search(this.term),
            empty: "Sorry, no rewards with that name were found.",
          }),
      },
    ];
  }

  private async showPlace(place: EnvironmentModel): Promise<View | undefined> {
    const path = `get/donationrewardsenvironment/${place.get("type")}/${globals.purchaseManager.appStore}/`;
    this.wares ??= await RESTClient.post(path, { read: readWares, error: () => this.explain() })
      .reply;
    if (this.wares === undefined) return undefined;
    return show({
      banner: this.options.front && placeCounter(this.options.front, place.attributes),
      donation_rewards: findByType(this.wares),
      ribbons: NEW,
    });
  }

  private explain(): void {
    if (this.isClosed) return;
    showBox("Oops!", "Temporarily unable to retrieve premium items for this environment.", {
      buttonText: "Retry",
      buttonCallback: closeThen(() => this.tabs.open("environment")),
      extraButtons: [
        {
          buttonText: "Back",
          buttonClassName: "blue medium fluid",
          buttonHref: "#/shops",
        },
      ],
    });
  }

  private onTyped(): void {
    this.endPause();
    this.endPause = this.later(TYPING_PAUSE, () => this.search());
  }

  private search(): void {
    this.endPause();
    const input = searchInput(this.element);
    // The blank behind a word stays, because another word may follow.
    if (input) input.value = input.value.toLowerCase().trimStart();
    this.term = input?.value.trim() ?? "";
    this.tabs.open(this.term ? SEARCH : this.tab);
    this.nameTab();
    this.render();
  }
}
