/*
 * Loads the state of the giveaway, shows it and opens packs with the player's keys. A tap goes to
 * `open`, which sends the action; the outcome fills `opened`, `found` and `stats`, and `content`
 * turns these into the template's data. The Ok button clears `opened`, which brings the packs
 * back.
 */
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { runAction } from "#core/server/runAction";
import type { Found } from "#models/OpenedItem";
import { ownedItem } from "#models/ownedItem";
import { type PrizePacks, packsOf, readOpenedPack, readPrizePacks } from "#models/Prizes";
import { prizePacks } from "#templates/views/MessagePrizePackView";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";

const ITEM_PRIZE_KEY = "kings_prize_key_stat_item";
const MINI_PACK = -1;
/** Milliseconds. */
const WARNING = 1000;

const ask = (message?: string) =>
  askHere("get/kingsgiveawaystats/me/", { read: readPrizePacks, message });

/** Asks for the packs, and shows them when they are there. */
export async function makePrizePacks(): Promise<View | undefined> {
  const stats = await ask("Checking...");
  // Without an answer no view is made, and the caller gets undefined.
  return stats && new MessagePrizePackView(stats);
}

/** Ten prize packs of the King, and small ones for players who have opened them all. */
class MessagePrizePackView extends View {
  protected override taps = {
    ".prizePack": ({ dataset }: HTMLElement) => this.open(Number(dataset.index)),
    ".okButton": () => {
      this.opened = undefined;
      this.render();
    },
  };
  private readonly user = getPlayer();
  /** The index of the pack that is being opened, or has just been. */
  private opening: number | undefined;
  /**
   * Index of the pack whose contents are shown, -1 for a mini one; undefined shows the packs.
   */
  private opened: number | undefined;
  private found: readonly Found[] = [];
  private isWarning = false;

  constructor(private stats: PrizePacks) {
    super("prizePacks");
    this.listenTo(this.user.getInventory(), "update", this.redraw);
  }

  private async load(): Promise<void> {
    // If no answer comes, the packs that are known stay.
    this.stats = (await ask()) ?? this.stats;
    this.render();
  }

  protected override content() {
    const { stats } = this;
    return prizePacks({
      opening: this.opening,
      result:
        this.opened === undefined
          ? undefined
          : {
              isMini: this.opened === MINI_PACK,
              items: rewardsOf(this.found),
            },
      key: ownedItem(this.user, ITEM_PRIZE_KEY),
      isWarning: this.isWarning,
      packs: packsOf(stats).map(pack =>
        pack ? { ...ownedItem(this.user, pack.item_type), quantity: pack.item_qty } : null,
      ),
      isActive: stats.active === 1,
      end: stats.end_string,
    });
  }

  private open(index: number): void {
    // One pack at a time: a second tap would otherwise send another action while the first is
    // still running.
    if (this.opening !== undefined) return;
    if (ownedItem(this.user, ITEM_PRIZE_KEY).quantity < 1) {
      this.warn();
      return;
    }
    this.opening = index;
    this.render();
    runAction("action/kingsgiveaway", {
      read: readOpenedPack,
      data: { action: "open", index },
      success: ({ stats }) => {
        this.opened = index;
        this.found = stats.open_result.items.map(({ type, quantity }) => [type, quantity]);
        this.stats = stats;
      },
      // Here the gains are known but the new state of the packs is not, so it is asked for
      // separately.
      withoutReply: gains => {
        this.opened = index;
        this.found = gains;
        this.load();
      },
      bag: { [ITEM_PRIZE_KEY]: -1 },
      reload: () => this.load(),
      refusal: "Oops!",
      isOnTop: true,
      // Until `opening` is cleared, the template goes on showing the pack being opened, even with
      // `opened` set.
      ended: () => {
        this.opening = undefined;
        this.redraw();
      },
    }).then(this.redraw);
  }

  private warn(): void {
    // Taps during a warning are ignored; otherwise the first timer would end a later warning too
    // early.
    if (this.isWarning) return;
    const set = (isWarning: boolean) => {
      this.isWarning = isWarning;
      this.render();
    };
    set(true);
    this.later(WARNING, () => set(false));
  }
}
