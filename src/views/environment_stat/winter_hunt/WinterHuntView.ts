/*
 * Runs a winter hunt place: it gathers the data for the template and turns taps into popups, pages
 * and requests. `stats` follows the current record, while `game` is a snapshot that moves on in
 * `showGame` alone. After a hunt `showNews` waits before it calls `showGame`, and a redraw in
 * between still shows the old scene. A machine's switch passes through `busy`, which the template
 * shows. A golem sent out elsewhere is handed over in the shared `departure`, which is read as the
 * view is made and cleared once it is in the document.
 */
import { Dispatcher } from "#core/Dispatcher";
import { nameScreen } from "#core/screen/nameScreen";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type Golem,
  readGolemRewards,
  readWinterHunt,
  type WinterHuntLocationStats,
} from "#models/locationStats/winter_hunt";
import { golemRewards } from "#templates/views/environment_stat/winter_hunt/golemRewards";
import {
  type Game,
  newYear,
  winterHunt,
} from "#templates/views/environment_stat/winter_hunt/WinterHuntView";
import { showPopup } from "#ui/showPopup";
import { record } from "#utils/read";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import {
  PECORINI,
  showWinterItem,
  winterItem,
} from "#views/environment_stat/winter_hunt/showWinterItem";
import { WinterHuntGolemRecycleView } from "#views/environment_stat/winter_hunt/WinterHuntGolemRecycleView";
import { WinterHuntTravelView } from "#views/environment_stat/winter_hunt/WinterHuntTravelView";
import {
  BELL,
  departure,
  golemsOf,
  PARTS,
  QUEST,
  SNOW,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";

/**
 * All of these are offered; those whose status in the record is "disabled" are passed to
 * `offerToArm` as a list of their own.
 */
const STANDARD_BAIT = ["swiss_cheese", "brie_cheese", "gouda_cheese", "super_brie_cheese"];
/** Milliseconds from the end of the hunt's story to the animation. */
const SCENE_DELAY = 300;
/** Pixels above the golems when the place opens with them. */
const GOLEM_MARGIN = 60;
const BELLS_FOR_SALE = "#/shops/premium/search/Festive%20Jingle%20Bell";

/**
 * Picks the golem's rewards out of the reply, and so decides what `success` receives in `claim`.
 */
const readLoot = record({ result: { golem_rewards: readGolemRewards } });

/**
 * The winter hunt's places: the hill, the workshop and the fortress. Golems are made here, sent out and
 * welcomed back.
 */
export class WinterHuntView extends HeadsUpDisplayView<WinterHuntLocationStats> {
  protected override readStats = readWinterHunt;
  /**
   * The keys are selectors for the classes that the template writes. Values from `dataset` are
   * strings or undefined, so slots pass through `Number`.
   */
  protected override taps = {
    ".travelButton": () => showPopup(new WinterHuntTravelView(this.type)),
    ".newYearsButton": () =>
      showBox("Happy New Year, hunters!", newYear(), {
        showCloseButton: true,
        buttonText: "Visit the Shoppes",
        buttonHref: "#/shops",
      }),
    ".makerButton": ({ dataset }: HTMLElement) => this.switchMaker(dataset.type ?? ""),
    ".recyclerButton": () => showPopup(new WinterHuntGolemRecycleView(this.model)),
    ".winterItem": ({ dataset }: HTMLElement) => showWinterItem(this.model, dataset.type ?? ""),
    ".standardBait": () =>
      this.offerToArm(
        "Choose a Standard Bait",
        STANDARD_BAIT,
        {},
        STANDARD_BAIT.filter(type => this.stats.items[type]?.status === "disabled"),
      ),
    ".golemHeader": ({ dataset }: HTMLElement) =>
      this.openPage({
        title: "Upgrade",
        address: "tasks/upgrade",
        // The page's module is imported when it is opened, which keeps it out of the first load of
        // this place.
        view: async () => {
          const { WinterHuntGolemUpgradeView } = await import(
            "#views/environment_stat/winter_hunt/WinterHuntGolemUpgradeView"
          );
          return new WinterHuntGolemUpgradeView(this.samePlace, Number(dataset.slot));
        },
      }),
    ".buildButton": ({ dataset }: HTMLElement) =>
      this.openPage({
        title: "Construct & Launch",
        address: "tasks/launch",
        view: async () => {
          const { WinterHuntGolemLauncherView } = await import(
            "#views/environment_stat/winter_hunt/WinterHuntGolemLauncherView"
          );
          return new WinterHuntGolemLauncherView(this.samePlace, { slot: Number(dataset.slot) });
        },
      }),
    ".claimButton": ({ dataset }: HTMLElement) => this.claim(this.getGolem(dataset.slot)),
    ".returnButton": ({ dataset }: HTMLElement) => this.askToReturn(this.getGolem(dataset.slot)),
  };
  /** The events in the scene, as the player has last seen them. */
  private game: Game = this.stats;
  /** The record that they come from. */
  private shown: unknown = this.model.get("location_stats");
  /** Forges and cannons that wait for the reply to their switch. */
  private readonly busy = new Set<string>();
  /**
   * Copied while the view is made, because `onDOM` empties `departure`. Later drawings thus still
   * mark the same golem.
   */
  private readonly departed = departure.slot;

  protected override begin(): void {
    super.begin();
    const title = globals.objectFactory.getEnvironment(this.type)?.get("name");
    // An unknown place leaves the screen's title as it is.
    if (title) nameScreen({ back: false, title });
  }

  /** Shows the golem that the player has just sent out: it stands far below the picture. */
  protected override onDOM(): void {
    // Cleared at once, or the next opening of a place would scroll to the same golem again.
    departure.slot = undefined;
    const target = this.element.querySelector<HTMLElement>(".departs");
    if (target) Dispatcher.trigger("ui.scrollTo", { target, offsetY: -GOLEM_MARGIN });
  }

  /**
   * Passes both the current `stats` and the older `game`: numbers in the stocks are up to date at
   * once, the scene waits for `showGame`.
   */
  protected override content() {
    const { stats, model } = this;
    const item = (type: string) => winterItem(model, type);
    const choice = stats.standard_bait_choice;
    return winterHunt({
      area: this.type,
      stats,
      game: this.game,
      busy: this.busy,
      boss: globals.objectFactory.getMouseByType("winter_boss_2022")?.get("image_large"),
      golems: golemsOf(stats),
      departed: this.departed,
      item,
      parts: [...Object.keys(PARTS), SNOW].map(item),
      standardBait: choice ? item(choice) : undefined,
      pecorini: PECORINI.map(item),
    });
  }

  /**
   * A slot from `dataset` is text: "1" becomes 1. A missing one becomes NaN and finds no golem;
   * `claim` and `askToReturn` then do nothing.
   */
  private getGolem(slot: string | number | undefined): Golem | undefined {
    return golemsOf(this.stats)[Number(slot)];
  }

  protected override showNews(): void {
    this.later(SCENE_DELAY, () => this.showGame());
  }

  /** Takes the events of a new record, once, so that the next drawing doesn't cut the animation short. */
  private showGame(): void {
    const record = this.model.get("location_stats");
    // Compares the record objects themselves. Taking the same record twice would lose the change:
    // if the shield falls from 80 to 65, the first call keeps 80 as `shieldBefore`, and a second
    // would replace it with 65.
    if (record !== this.shown)
      this.game = { ...this.stats, shieldBefore: this.game.shield.percent };
    this.shown = record;
    // Draws even if the record is the same, since `switchMaker` relies on it to take the busy mark
    // away.
    this.render();
  }

  /**
   * Lets one request at a time through for a machine; the others can still be switched meanwhile.
   */
  private async switchMaker(type: string): Promise<void> {
    if (this.busy.has(type)) return;
    this.busy.add(type);
    this.render();
    // The forges and the cannons have different actions, quests and parameter names, so the place
    // decides all of them.
    const isForge = this.type === "winter_hunt_workshop";
    // The proof looks at this one machine's `is_active`. The casts to "head" and "snow" just
    // satisfy the compiler; the real type comes from the button.
    await this.postActionQuest(
      isForge ? "toggle_maker" : "toggle_cannon",
      isForge ? "winter_hunt_golem_workshop" : "winter_hunt_ice_fortress",
      {
        message: undefined,
        data: { [isForge ? "maker_type" : "cannon_type"]: type },
        proof: this.proofBy(({ workshop, cannons }) =>
          isForge
            ? workshop[type as "head"].is_active
            : cannons[`${type as "snow"}_cannon`].is_active,
        ),
      },
    );
    // Must come before `showGame`, whose drawing would otherwise still show the machine as busy.
    this.busy.delete(type);
    this.showGame();
  }

  private claim(golem: Golem | undefined): void {
    if (!golem) return;
    // Taken before the request, because the reply may bring a record in which this slot has
    // changed; the box must name the golem that returned.
    const { slot, level, environment } = golem;
    this.postActionQuest("claim_reward", QUEST, {
      message: "Claiming...",
      read: readLoot,
      data: { slot },
      proof: this.proofBy(stats => golemsOf(stats)[slot]?.state),
      success: ({ result }) => {
        // If the place is unknown, the banner is undefined and the rewards appear without a
        // picture.
        const place = globals.objectFactory.getEnvironment(environment?.type);
        showBox(
          `The Level ${level} Snow Golem returned with:`,
          golemRewards(result.golem_rewards, place?.get("mobile_header_large")),
          { showCloseButton: true },
        );
      },
    });
  }

  private askToReturn(golem: Golem | undefined): void {
    if (!golem) return;
    const { slot, hunts_remaining, can_return } = golem;
    const title = "Call Golem back?";
    // Without the means to call the golem back the box just offers the shop, and no request can be
    // sent from it.
    if (!can_return) {
      showBox(title, "Use Festive Jingle Bells to instantly return this golem", {
        showCloseButton: true,
        buttonText: "Buy",
        buttonHref: BELLS_FOR_SALE,
      });
      return;
    }
    // Names one bell for each hunt left: 7 hunts ask for 7 bells. The request goes out from the
    // button, not from the opening of the box.
    showBox(title, `Use ${hunts_remaining} Festive Jingle Bells to instantly return this golem`, {
      showCloseButton: true,
      buttonText: `Use ${hunts_remaining}  Bells`,
      buttonClassName: "green small fluid",
      buttonCallback: closeThen(() => {
        this.postActionQuest("instant_return", QUEST, {
          message: "Returning Golem...",
          data: { slot },
          // A friend's horn makes it cheaper.
          bag: { [BELL]: -1 },
        });
      }),
      extraButtons: [
        {
          buttonText: "Buy more",
          buttonClassName: "gold small fluid",
          buttonHref: BELLS_FOR_SALE,
        },
      ],
    });
  }
}
