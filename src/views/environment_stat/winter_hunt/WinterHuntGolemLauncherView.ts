/*
 * Runs the launch page on two sources: the stats from the server, and a local plan with the chosen
 * slot, looks, clothing and destination. Each change replaces the plan and renders again; nothing
 * is sent before the launch. Both drawing and launching pass the golem through the same dressing
 * step, so that what is sent matches what is seen. Choosing a destination opens a search list in
 * place of the page, and the choice then opens a new launcher that carries the plan on.
 */
import { ifStillHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  type Destination,
  type Golem,
  type GolemLook,
  readWinterHunt,
  type WinterHuntLocationStats,
} from "#models/locationStats/winter_hunt";
import { golemLauncher } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemLauncherView";
import { showPopup } from "#ui/showPopup";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { showWinterItem, winterItem } from "#views/environment_stat/winter_hunt/showWinterItem";
import { WinterHuntGolemRecycleView } from "#views/environment_stat/winter_hunt/WinterHuntGolemRecycleView";
import {
  departure,
  golemsOf,
  HAT,
  PARTS,
  QUEST,
  SCARF,
  SNOW,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";
import { GenericSearchView } from "#views/GenericSearchView";

/** The player's choices. They outlive the list of destinations, and no reply changes them. */
interface Plan {
  /**
   * Used both as an index into the list from golemsOf and for comparison with a golem's own slot,
   * so that list has to stay in the order of the slots.
   */
  slot: number;
  /** Slot → the look that the player has chosen for the golem. */
  looks?: Record<number, GolemLook>;
  /**
   * Hat and scarf belong to the chosen golem alone, unlike the looks, which are kept per slot.
   */
  hasHat?: boolean;
  hasScarf?: boolean;
  destination?: Destination;
}

/**
 * Shared by the list of destinations and the launcher that follows it, so that both go by the same
 * title and address.
 */
const PAGE = { title: "Construct & Launch", address: "tasks/launch" };

/**
 * A whole number from 0 to count - 1: a count of 3 gives 0, 1 or 2.
 */
const anyOf = (count: number): number => Math.floor(Math.random() * count);

/** The page where the player builds a golem and sends it somewhere. */
export class WinterHuntGolemLauncherView extends HeadsUpDisplayView<WinterHuntLocationStats> {
  protected override readStats = readWinterHunt;
  protected override taps = {
    ".golemTile": ({ dataset }: HTMLElement) => this.choose(Number(dataset.slot)),
    ".destinationButton": () => this.openDestinations(),
    ".recyclerButton": () => showPopup(new WinterHuntGolemRecycleView(this.model)),
    ".randomizeButton": () => this.randomize(),
    ".winterItem": ({ dataset }: HTMLElement) => showWinterItem(this.model, dataset.type ?? ""),
    ".hatSwitch": () => this.change({ hasHat: !this.plan.hasHat }),
    ".scarfSwitch": () => this.change({ hasScarf: !this.plan.hasScarf }),
    ".launchButton": () => this.launch(),
  };

  /**
   * The options are kept, besides being passed on, because the launcher that is opened after the
   * choice of a destination is built from them again.
   */
  constructor(
    private readonly options: PlaceOptions,
    private plan: Plan,
  ) {
    super({ ...options, className: "golemLauncher" });
  }

  /**
   * Undefined when the plan's slot has no golem. The destination falls back in steps: the player's
   * choice, where the golem is now, where it was last.
   */
  protected override content() {
    const golems = golemsOf(this.stats).map(golem => this.dress(golem));
    const golem = golems[this.plan.slot];
    if (!golem) return undefined;
    const isHome = golem.can_build && !golem.environment;
    // Clothing needs a golem that is at home and buildable. An item that the stats don't list
    // counts as wearable, since only the status "disabled" rules it out.
    const canWear = (type: string) => isHome && this.stats.items[type]?.status !== "disabled";
    return golemLauncher({
      golems,
      golem,
      isHome,
      destination: this.plan.destination ?? golem.environment ?? golem.last_environment,
      parts: Object.entries(PARTS).map(([type, needed]) => ({
        ...winterItem(this.model, type),
        needed,
      })),
      snow: winterItem(this.model, SNOW),
      hat: { ...winterItem(this.model, HAT), canWear: canWear(HAT) },
      scarf: { ...winterItem(this.model, SCARF), canWear: canWear(SCARF) },
    });
  }

  /** Gives a golem that is at home the look that the player has chosen. */
  private dress(golem: Golem): Golem {
    // A golem that is out keeps the look and clothing from the server, whatever the plan says.
    if (golem.environment) return golem;
    const { slot, looks, hasHat = false, hasScarf = false } = this.plan;
    // Golems at home that aren't chosen are drawn without hat and scarf, as the plan's two flags
    // speak for the chosen one.
    const isChosen = golem.slot === slot;
    return {
      ...golem,
      paperdoll: looks?.[golem.slot] ?? golem.paperdoll,
      has_hat: isChosen && hasHat,
      has_scarf: isChosen && hasScarf,
    };
  }

  /**
   * Makes a new plan instead of writing into the old one, so a copy held by an open list of
   * destinations isn't altered.
   */
  private change(change: Partial<Plan>): void {
    this.plan = { ...this.plan, ...change };
    this.render();
  }

  /**
   * A tap on the golem already chosen must not wipe the plan. Another golem starts without
   * destination and clothing, but looks rolled earlier stay, for they are stored by slot.
   */
  private choose(slot: number): void {
    if (slot === this.plan.slot) return;
    this.change({ slot, destination: undefined, hasHat: false, hasScarf: false });
  }

  private randomize(): void {
    const { head, arms, torso, legs } = this.stats.max_golem_ids;
    const look = { head: anyOf(head), arms: anyOf(arms), torso: anyOf(torso), legs: anyOf(legs) };
    // The other slots' looks are copied along, so that rolling golem 1 leaves the look of golem 0
    // alone.
    this.change({ looks: { ...this.plan.looks, [this.plan.slot]: look } });
  }

  /** Opens the list of destinations in this page's place. It comes back with the choice. */
  private openDestinations(): void {
    const { options } = this;
    // The plan is copied when the list opens, without hat and scarf. Slot and looks thus reach the
    // next launcher, while the clothing has to be switched on again.
    const plan = { ...this.plan, hasHat: false, hasScarf: false };
    const places = this.stats.destinations.flatMap(group => group.environments);
    const choose = (type: string) => {
      // The groups were flattened into one list; if a type occurs in several of them, the last one
      // counts.
      const destination = places.findLast(place => place.type === type);
      this.openPage({
        ...PAGE,
        view: async () => new WinterHuntGolemLauncherView(options, { ...plan, destination }),
      });
    };
    this.openPage({
      ...PAGE,
      showHeader: false,
      scrollerClassNames: ["wood"],
      view: async () =>
        new GenericSearchView({
          hasMarkup: true,
          data: places.map(({ type, name }) => ({
            key: name,
            ident: type,
            thumbnail: globals.objectFactory.getEnvironment(type)?.get("thumbnail"),
          })),
          callback: choose,
        }),
    });
  }

  /**
   * Dresses the golem afresh from the current stats and plan. Without a chosen or a last
   * destination it explains this in a box and sends nothing.
   */
  private launch(): void {
    const golem = golemsOf(this.stats)[this.plan.slot];
    if (!golem) return;
    const { paperdoll, has_hat, has_scarf, last_environment, slot } = this.dress(golem);
    const environment = (this.plan.destination ?? last_environment)?.type;
    if (!environment) {
      showBox("No Destination Selected", "Please select a destination first!", {
        showCloseButton: true,
      });
      return;
    }
    this.postActionQuest("build_golem", QUEST, {
      message: "Deploying Golem...",
      data: {
        environment,
        slot,
        ...paperdoll,
        has_hat: has_hat ? 1 : 0,
        has_scarf: has_scarf ? 1 : 0,
      },
      proof: this.proofBy(stats => golemsOf(stats)[slot]?.state),
      success: ifStillHere(() => {
        // Noted before the redirect, so that it is already set when the tasks page opens.
        departure.slot = slot;
        redirectTo("tasks");
      }),
    });
  }
}
