/*
 * Shows the egg hunt as tabs, or a claim card as long as the player doesn't own the detector item.
 * Ownership is read from the model at every drawing, so an inventory update is enough to replace
 * the card with the tabs. Whether the hunt is on decides if the eggs tab can be used, and the shop
 * takes its place when it can't.
 */
import { postEggHunt } from "#actions/eggHunt";
import { ownAddress } from "#core/screen/ownAddress";
import { globals } from "#globals";
import { springEggHuntOf } from "#models/events/springEggHunt";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { claimDetector, labels } from "#templates/views/environment_stat/SpringEggHuntView";
import { type Tab, TabsView } from "#ui/TabsView";

const DETECTOR = "egg_detector_message_item";
const EGGS = "eggHunt";
const SHOP = "chocolateShop";

interface Options {
  model: UserModel;
  /** The name of the tab that opens first. */
  selected_tab?: string | undefined;
}

/** The spring egg hunt: its eggs, its shop and its story, for players who have the Dovivezodad. */
export class SpringEggHuntView extends TabsView {
  private readonly model: UserModel;
  private readonly addAddress = ownAddress({ replace: false });

  constructor({ model, selected_tab }: Options) {
    // An empty name counts as no name, so both ask for the eggs tab.
    const wanted = selected_tab || EGGS;
    // The model is passed as an argument because this can't be used before super returns. Outside
    // the hunt the eggs tab is disabled, so a wish for it becomes the shop; other names pass
    // unchanged.
    super(tabsOf(model), wanted === EGGS && !isHunting(model) ? SHOP : wanted);
    this.model = model;
    this.element.classList.add("springEggHuntView");
    this.addTaps({
      ".claimButton": () =>
        postEggHunt("buy", {
          message: "Purchasing...",
          refusal: "Dovivezodad",
          refusalText: "Cannot purchase Dovivezodad.",
          proof: () => this.hasDetector(),
        }),
    });
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(model, "change:event_data", () => {
      // The disabled state is fixed when a tab list is built, so the list is built anew before
      // anything is drawn from it.
      this.tabs = tabsOf(model);
      // When the hunt ends while its tab is open, the player is moved to the shop instead of
      // staying on a disabled tab.
      if (this.active?.name === EGGS && !isHunting(model)) this.open(SHOP);
      else this.redraw();
    });
  }

  protected override content() {
    if (this.hasDetector()) return super.content();
    return claimDetector({
      mouse: globals.objectFactory.getMouseByType("dovivezodad")?.get("image_square"),
      detector: globals.objectFactory.getItem(DETECTOR)?.get("thumbnail_gray"),
    });
  }

  private hasDetector(): boolean {
    return ownedItem(this.model, DETECTOR).quantity > 0;
  }

  /** Opens a tab so that Back leads to the one before. */
  protected override async goTo(name?: string): Promise<void> {
    await this.open(name);
    // The view may have been closed while the tab was loading; without this test a closed view
    // would still add its address.
    if (!this.isClosed) this.addAddress(`tasks/page/dovivezodad/${name}`);
  }
}

const isHunting = (model: UserModel): boolean => Boolean(springEggHuntOf(model)?.is_easter);

const tabsOf = (model: UserModel): Tab[] => [
  {
    name: EGGS,
    title: labels.eggHunt,
    isDisabled: !isHunting(model),
    // The import runs when the tab's view is asked for, so the code of an unopened tab isn't
    // loaded by this list.
    view: async () => {
      const { EggTrackerView } = await import("#views/environment_stat/egg_hunt/EggTrackerView");
      return new EggTrackerView({ model });
    },
  },
  {
    name: SHOP,
    title: labels.chocolateShop,
    view: async () => {
      const { ChocolateShopView } = await import(
        "#views/environment_stat/egg_hunt/ChocolateShopView"
      );
      return new ChocolateShopView({ model });
    },
  },
  {
    name: "rezuvSpringTips",
    title: labels.rezuvSpringTips,
    label: "Rezuv's tips",
    view: async () => {
      const { SpringTipsView } = await import("#views/environment_stat/egg_hunt/SpringTipsView");
      return new SpringTipsView({ model });
    },
  },
];
