/*
 * Runs the page of the birthday factory: it gathers the data for the template and handles the
 * taps. Nearly everything is derived from `factory_atts` in the stats, which is read anew at each
 * use, so the page and the boxes agree with the latest stats. The state of the pipe links the two
 * halves, since it decides both what is drawn and what a tap on the pipe does. Claiming, arming
 * and buying are the actions that change something, and the latter two ask for a redraw when they
 * are done. The only state kept here is the running countdown.
 */
import { arm, disarm } from "#actions/arm";
import { FACTORY, TOKEN } from "#actions/superBrieFactory";
import { buyProduct } from "#actions/trade";
import { goTo } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";
import { needsUpdate } from "#core/server/eventYear";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import {
  type Factory,
  type FactoryRoom,
  look,
  readCrate,
  readSuperBrieFactory,
  type SuperBrieFactoryLocationStats,
} from "#models/locationStats/super_brie_factory";
import type { OwnedItem } from "#models/ownedItem";
import {
  birthdayFactory,
  type PipeState,
  type Reward,
  ROOMS,
  texts,
} from "#templates/views/environment_stat/BirthdayView";
import { showItem } from "#ui/itemBox";
import { itemRewards } from "#ui/itemRewards";
import { rewardsOf } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import type { View } from "#ui/View";
import { HOUR } from "#utils/DateUtil";
import { markup } from "#utils/markup";
import { DateCountdownMiniView } from "#views/DateCountdownMiniView";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageBirthdayInfoView } from "#views/environment_stat/MessageBirthdayInfoView";
import { MessageBirthdayRoomView } from "#views/environment_stat/MessageBirthdayRoomView";

/**
 * Shown beside the cheeses but missing from `CHEESES`, so it has no store product and is always
 * bought through the shop.
 */
const CHARM = "birthday_factory_trinket";
/** Cheese → the name under which the phones' stores sell it. */
const CHEESES: Record<string, string> = {
  coggy_colby_cheese: "15_coggy_colby",
  speed_coggy_colby_cheese: "15_speedy_coggy_colby",
};
/**
 * Shown with the materials, although no room is linked to it here.
 */
const TICKET = "birthday_factory_golden_ticket_stat_item";
const BOSS = "vincent_the_magnificent";
const AURA_PICTURE = "images/views/environment_stat/birthday/anniversary_aura.svg";

/**
 * The birthday's factory: mice press cheese through a pipe into a crate. Each of four rooms brings its own
 * parts, with which the factory is upgraded.
 */
export class BirthdayView extends HeadsUpDisplayView<SuperBrieFactoryLocationStats> {
  protected override readStats = readSuperBrieFactory;
  /**
   * The keys are the class names of the template. "tokens" occurs there twice, on the token item
   * and on the vending machine.
   */
  protected override taps = {
    ".room": ({ dataset }: HTMLElement) => this.showRoom(dataset.room ?? ""),
    ".pipeState": () => this.onPipeTapped(),
    ".eventItem": ({ dataset }: HTMLElement) => this.use(this.owned(dataset.type ?? "")),
    ".tokens": () => this.showTokens(),
    ".aboutButton": () => showPopup(new MessageBirthdayInfoView(this.model)),
  };
  /**
   * Kept so that the next drawing can close it before it makes a new one.
   */
  private countdown: View | undefined;

  /**
   * The page makes sense only while the stats are those of the factory. Other stats wouldn't have
   * to carry the fields that `content` reads.
   */
  override canRender(): boolean {
    return this.stats.identifier === FACTORY;
  }

  /**
   * While an update is needed nothing is drawn and the element stays as it was. The view itself is
   * still returned, so that calls can be chained.
   */
  override render(): this {
    return needsUpdate() ? this : super.render();
  }

  /**
   * Rooms come in the order of `ROOMS`, and one that is missing from the stats is dropped by
   * `flatMap` instead of leaving a gap. If no room has been entered, `room` is undefined and no
   * material is marked as active.
   */
  protected override content() {
    const { factory } = this;
    const room = this.getRoom(factory.current_room);
    return birthdayFactory({
      look: look(this.stats),
      factory,
      state: this.getPipeState(),
      isSpeedy: this.stats.has_speed_boost,
      boss: globals.objectFactory.getMouseByType(BOSS)?.get("image_square"),
      rooms: ROOMS.flatMap(type => this.getRoom(type) ?? []),
      eventItems: [...Object.keys(CHEESES), CHARM].map(this.owned),
      materials: ROOMS.map(type => this.owned(`birthday_factory_${type}_stat_item`)),
      activeMaterial: room?.factory_item,
      tokens: this.owned(TOKEN),
      ticket: this.owned(TICKET),
      rewards: this.getRewards(),
      countdown: this.drawCountdown(),
    });
  }

  /**
   * Read through a getter and not stored, so that it can't fall behind when the stats are
   * replaced.
   */
  private get factory(): Factory {
    return this.stats.factory_atts;
  }

  /**
   * Gives undefined for an unknown type. That includes "none", the value of `current_room` before
   * a room is entered.
   */
  private getRoom(type: string): FactoryRoom | undefined {
    return this.factory.room_data.find(room => room.type === type);
  }

  /**
   * A crate that can be claimed comes first, even when no hunts remain. Otherwise 0 hunts left
   * means that the boss is due, and 1 or more that the hunt goes on.
   */
  private getPipeState(): PipeState {
    const { can_claim, hunts_remaining } = this.factory;
    return can_claim ? "claim" : hunts_remaining <= 0 ? "boss" : "hunting";
  }

  /** The rewards of the event, and where the player reads about them. */
  private getRewards(): Reward[] {
    const journal = this.owned("birthday_fifteen_journal_theme_collectible");
    // The empty object keeps the destructuring from failing when the item isn't known. `item_id`
    // is then undefined and the reward goes without an address.
    const { classification, item_id } =
      globals.objectFactory.getItem(journal.type)?.attributes ?? {};
    return [
      {
        item: this.owned("red_velvet_cake_base"),
        href: "#/adventurebook/adventure/complete_birthday_2023_adv",
      },
      { item: journal, href: item_id ? `#/shops/${classification}/${item_id}` : undefined },
    ];
  }

  /** The countdown to the event's end. It shows the time at which it was made. */
  private drawCountdown(): HTMLElement | undefined {
    // Each drawing makes a new child view, so the one before has to be closed first, or the old
    // countdowns would pile up with every redraw.
    this.countdown?.close();
    const { start_date, end_date, is_shutdown: is_shutdown_enabled } = this.stats;
    if (!start_date || !end_date) return undefined;
    this.countdown = this.addChild(
      new DateCountdownMiniView({ start_date, end_date, is_shutdown_enabled }),
    );
    return this.countdown.render().element;
  }

  /**
   * A tap on a room that the stats don't contain does nothing. A room without a list of mice opens
   * with an empty one.
   */
  private showRoom(type: string): void {
    const room = this.getRoom(type);
    if (room)
      showPopup(
        new MessageBirthdayRoomView({
          model: this.model,
          room,
          mice: this.stats.mice[type] ?? [],
        }),
      );
  }

  /**
   * Asks for the state again at the moment of the tap, by the same rule that chose the drawing.
   * While the hunt goes on, the tap only explains the pipe.
   */
  private onPipeTapped(): void {
    const state = this.getPipeState();
    if (state === "claim") this.claim();
    else if (state === "boss")
      showBox(
        "Fill the Crate!",
        "Catch Zorudev, Ezi Devuzazuvid and finish pumping cheese into that crate!",
      );
    else showBox(texts.factory, texts.pipe(this.factory));
  }

  /**
   * Claims the crate and lists what was in it. The number of claims is the proof, since it is what
   * a successful claim changes.
   */
  private claim(): void {
    this.postActionQuest("claim", FACTORY, {
      message: "Claiming...",
      read: readCrate,
      proof: this.proofBy(({ factory_atts }) => factory_atts.current_claims),
      refusal: "Error",
      refusesAll: true,
      success: ({ result }) => {
        // Without a reward in the answer there is nothing to list, so no box opens.
        if (!result.reward) return;
        const found = result.reward.map(({ item, qty }) => [item, qty] as const);
        // The aura isn't among the rewards of the answer. It is added as a made-up entry at the
        // end of the list, with the hours in place of a quantity.
        const aura = {
          thumbnail: AURA_PICTURE,
          name: "Anniversary Aura",
          quantity: `+${this.getAuraHours()}hr`,
        };
        showBox(
          "Claimed cheese crate reward! You found:",
          itemRewards([...rewardsOf(found), aura]),
        );
      },
    });
  }

  /** The hours that a crate adds to the aura. They depend on the level of the quality assurance room. */
  private getAuraHours(): number {
    // Levels count from 1 but the list from 0, so level 3 reads `levels[2]`. An extension of two
    // `HOUR`s gives 2. If the room, the level or the effect is missing, the result is 0.
    const room = this.getRoom("quality_assurance_room");
    return (room?.levels[room.level - 1]?.effects.qa_aura_extension ?? 0) / HOUR;
  }

  /** Arms a cheese, or takes it off. Without any of it the player is led to buy it. */
  private use(item: OwnedItem): void {
    // An item without an id can be neither armed nor bought from here. With some in stock the tap
    // switches between armed and not armed, and with none it opens the item's box with a button to
    // buy.
    const { id, type, quantity, isArmed } = item;
    if (id === undefined) return;
    if (quantity > 0) (isArmed ? disarm : arm)(id, { ended: this.redraw });
    else
      showItem(item, {
        buttonText: "Buy",
        buttonCallback: closeThen(() => this.buy(type)),
      });
  }

  /** Sells a cheese. A web page has no store, so there the shop opens. */
  private buy(type: string): void {
    // For the charm the lookup gives undefined, so the store isn't even asked. A missing product
    // leads to the same branch.
    const product = CHEESES[type] && storeProduct(CHEESES[type]);
    if (!product) {
      // The search word for the shop. Both cheeses share one search, and encoding turns the space
      // in "Coggy Colby" into %20.
      const name = type === CHARM ? "Factory" : "Coggy Colby";
      const address = `shops/premium/search/${encodeURIComponent(name)}`;
      goTo(address);
      return;
    }
    // The redraw after a purchase brings the new quantity onto the page, where the next tap arms
    // the cheese instead of offering it.
    buyProduct(product, { success: this.redraw });
  }

  /**
   * Takes the count afresh from the owned items and leads on to the vending machine's own page,
   * where the tokens are spent.
   */
  private showTokens(): void {
    const { name, quantity } = this.owned(TOKEN);
    showBox(markup(name), texts.tokens(quantity), {
      showCloseButton: true,
      buttonText: "View Vending Machine",
      buttonHref: "#/superbriefactoryvendingmachine",
    });
  }
}
