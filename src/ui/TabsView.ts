import { html } from "lit-html";
import { ownAddress } from "#core/screen/ownAddress";
import { showFault } from "#core/screen/showFault";
import { showWait } from "#core/screen/showLoader";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { type TabLabel, tabRow } from "#ui/tabRow";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

export interface Tab extends TabLabel {
  /** The page's address while the tab is open. */
  address?: string;
  /** What the loader says, if the view takes long. */
  message?: string;
  /** The tab isn't in the row: an address or a button leads to it. */
  isHidden?: boolean;
  /**
   * Makes the view, anew each time the tab opens. It may load its module and ask the server first. Without a
   * view the player stays at the old tab; if there is none yet, they can try again.
   */
  view: () => View | undefined | Promise<View | undefined>;
}

const nothingCame = emptyPage("No data to show", {
  button: aquaButton({ text: "Try again", class_name: "openAgain gold medium" }),
});

/** A row of tabs, and below it the view of the one that is open. */
export class TabsView extends View {
  protected override taps = {
    ".clickableTab": this.onTabClicked,
    ".openAgain": this.onAgainClicked,
  };
  /** The tab that the player has chosen last, and the tab whose view is shown. */
  protected active: Tab | undefined;
  private shown: { tab: Tab; view: View } | undefined;
  private readonly setAddress = ownAddress();
  /** The first tab, if its view couldn't be loaded. */
  private missing: Tab | undefined;
  private firstOpened: Promise<void> | undefined;

  /**
   * `first`: the name of the tab that opens first. If there is no such tab, the first of all opens, and none
   * is marked.
   */
  constructor(
    protected tabs: readonly Tab[],
    private readonly first?: string,
  ) {
    super("tabsView");
  }

  protected override begin(): void {
    this.firstOpened = this.open(this.first);
  }

  override async getReady(): Promise<void> {
    this.render();
    await this.firstOpened;
  }

  protected override content(): Content {
    const labels = this.tabs.filter(tab => !tab.isHidden);
    const page = this.shown?.view.element ?? (this.missing && nothingCame);
    return html`${tabRow(labels, this.active?.name)} ${page}`;
  }

  /** Opens a tab, or the same one anew. */
  async open(name?: string): Promise<void> {
    const chosen = this.tabs.find(each => each.name === name) ?? this.tabs[0];
    if (!chosen) return;
    // A copy: the same tab may be opened again before this view has come.
    const tab = { ...chosen, name: name ?? chosen.name };
    this.active = tab;
    this.missing = undefined;
    this.render();
    const view = await this.load(tab);
    if (this.isClosed || this.active !== tab) {
      view?.close();
      return;
    }
    if (view) {
      this.shown?.view.close();
      this.shown = { tab, view: this.addChild(view).render() };
    } else {
      this.active = this.shown?.tab;
      if (!this.shown) this.missing = tab;
    }
    this.render();
  }

  private async load(tab: Tab): Promise<View | undefined> {
    try {
      // Whoever brings this view into the page says until then what is awaited.
      const isWanted = () => this.element.isConnected && this.active === tab;
      const make = async () => {
        const view = await tab.view();
        await view?.getReady();
        return view;
      };
      return await showWait(tab.message ?? "Loading...", make, isWanted);
    } catch (error) {
      showFault(error);
      return undefined;
    }
  }

  private onTabClicked({ dataset }: HTMLElement, tap: Event): void {
    // The event stops here, because this view may stand in the tab of another row.
    tap.stopPropagation();
    if (dataset.tabname === this.active?.name) return;
    this.goTo(dataset.tabname);
  }

  private onAgainClicked(_: HTMLElement, tap: Event): void {
    tap.stopPropagation();
    this.open(this.missing?.name);
  }

  /** Opens a tab and writes its address into the page's. */
  protected async goTo(name?: string): Promise<void> {
    await this.open(name);
    const address = this.shown?.tab.address;
    if (address) this.setAddress(address);
  }
}
