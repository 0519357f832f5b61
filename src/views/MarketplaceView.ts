import { type Tab, TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";

export type MarketplaceTab = "home" | "mylist" | "buy" | "sell";

interface Options {
  tabName: string | undefined;
  /** Asks the server and makes the tab's view; undefined when it can't be had. */
  load: (tab: MarketplaceTab, rotate: (tab: string) => void) => Promise<View | undefined>;
}

/** The market's tabs. The order forms have none of their own: an item leads to them. */
export class MarketplaceView extends TabsView {
  constructor({ tabName, load }: Options) {
    const tab = (name: MarketplaceTab, title = ""): Tab => ({
      name,
      title,
      isHidden: !title,
      address: title && `marketplace/${name}`,
      view: () => load(name, next => this.goTo(next)),
    });
    super([tab("home", "Home"), tab("mylist", "My List"), tab("buy"), tab("sell")], tabName);
  }
}
