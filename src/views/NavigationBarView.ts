import { markNewsRead } from "#actions/markNewsRead";
import { Dispatcher, type UIConfig } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { countNewFriendInvites } from "#core/player/friendInvites";
import { Session } from "#core/Session";
import { isPartShown } from "#core/screen/frameParts";
import { goTo } from "#core/screen/goTo";
import { UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import { type ButtonName, navigationBar } from "#templates/views/NavigationBarView";
import { layOnTop } from "#ui/onTop";
import { View } from "#ui/View";
import { hasArrivedInDuvidaz, hasCompletedIntro } from "#utils/IntroV2Util";
import { isCampPage } from "#utils/isCampPage";
import { list, number, optional, type Read, record, text } from "#utils/read";

const LESSON_KEYS: [keyof UIConfig, ButtonName][] = [
  ["showTravel", "travel"],
  ["showMice", "mice"],
  ["showCamp", "camp"],
  ["showShops", "shoppes"],
  ["showSettings", "more"],
];

/** The parts of the news that the badges need. The newest post comes first. */
const readNewsMarks = record({
  gdn: list({ id: number, category: text }),
  /** 0: the player has never read any. */
  last_read_id: optional(number),
});

let trayDrawings: Record<string, string> = {};

/** Loads the drawings of the tray's rows. They are many, and nobody sees them before the tray opens. */
export async function loadTrayDrawings(): Promise<void> {
  ({ trayDrawings } = await import("#ui/trayDrawings"));
}

/** The bar at the bottom of the game, with the tray behind More. */
export class NavigationBarView extends View {
  private readonly user = Session.getUser();
  private selected: string | undefined;
  private isTrayOpen = false;
  /** The tray's rows are drawn when it is first opened. */
  private hasTrayRows = false;
  private isPassingOverNews = false;
  private isTrayGone = () => {};

  protected override taps = {
    ".travel": (_: HTMLElement, event: Event) => this.goTo(event, this.mapAddress()),
    ".mice": (_: HTMLElement, event: Event) => this.goTo(event, "mice"),
    ".camp": (_: HTMLElement, event: Event) => this.goTo(event, "camp"),
    ".shoppes": (_: HTMLElement, event: Event) => this.goTo(event, "shops"),
    ".more.enabled": () => this.showTray(!this.isTrayOpen),
    ".extendedNavigation a, .extendedNavigationBlackBg": () => this.showTray(false),
    // The help lies over the present screen. Only whoever comes by its address has to be somewhere first.
    ".extendedNavigation .help": (_: HTMLElement, event: Event) => {
      event.preventDefault();
      event.stopPropagation();
      HelpShiftManager.showFAQs();
    },
  };

  constructor() {
    super("navigationBarView");
    this.listenTo(Dispatcher, "ui.config", () => this.render());
    // The tap is answered by its button, before the screen comes.
    for (const event of ["ui.headFor", "navigate"] as const)
      this.listenTo(Dispatcher, event, ({ navButton }) => {
        this.selected = navButton;
        this.showTray(false);
        this.render();
      });
    this.listenTo(Dispatcher, "intro.completed", () => this.render());
    this.listenTo(LimitedDonationRewards, "lastSeenUpdated", this.redraw);
    this.listenTo(LimitedDonationRewards, "updatedLimitedDonationRewards", this.redraw);

    const redrawBadge = () => this.rerenderBadge();
    this.listenTo(UserSettings, "change:isFriendRequestNotificationEnabled", redrawBadge);
    if (this.user) {
      this.listenTo(this.user, "change:friend_invite_ids", redrawBadge);
      this.listenTo(this.user, "change:news", redrawBadge);
    }
    this.passOverOldNews();
  }

  protected override content() {
    return navigationBar({
      isTrayFull: hasCompletedIntro(),
      isTrayOpen: this.isTrayOpen,
      hasTrayRows: this.hasTrayRows,
      trayDrawings,
      selected: this.selected,
      locked: new Set(LESSON_KEYS.flatMap(([part, name]) => (isPartShown(part) ? [] : name))),
      hasLimitedOffer: LimitedDonationRewards.hasPurchasableLimitedDonationRewards(),
      friends: countNewFriendInvites(this.user),
      news: countUnreadNews(this.news),
    });
  }

  protected override onClose(): void {
    this.isTrayGone();
  }

  private showTray(isOpen: boolean): void {
    if (isOpen === this.isTrayOpen) return;
    this.isTrayOpen = isOpen;
    this.hasTrayRows ||= isOpen;
    this.render();
    this.coverScreen(isOpen);
    this.isTrayGone();
    if (!isOpen) return;
    this.isTrayGone = layOnTop(() => this.showTray(false));
    loadTrayDrawings().then(
      () => this.render(),
      () => {},
    );
  }

  /** Keeps keys and screen readers from the screen behind the tray. */
  private coverScreen(isCovered: boolean): void {
    for (const part of this.element.parentElement?.children ?? [])
      if (part !== this.element) part.toggleAttribute("inert", isCovered);
  }

  /** Opens a section of the game, from which one step back leads to the camp. */
  private goTo(event: Event, fragment: string): void {
    event.preventDefault();
    event.stopPropagation();
    this.showTray(false);
    const replace = fragment !== "camp" && !isCampPage();
    goTo(fragment, { replace });
  }

  /** The map's address. A new recruit's first journey leads to the town. */
  private mapAddress(): string {
    if (hasArrivedInDuvidaz() || this.user?.getTitle()?.get("type") !== "recruit") return "map";
    const town = globals.objectFactory.getEnvironment("town_of_duvidaz");
    return town ? `map/${town.get("environment_id")}` : "map";
  }

  private get news() {
    return this.user?.read("news", readNewsMarks) ?? readNewsMarks(undefined);
  }

  private rerenderBadge(): void {
    this.passOverOldNews();
    this.render();
  }

  /** For a player who has never read any news, marks all posts so far as read. */
  private async passOverOldNews(): Promise<void> {
    const [latest] = this.news.gdn;
    if (this.isPassingOverNews || !latest || this.news.last_read_id !== 0) return;
    this.isPassingOverNews = true;
    // Nobody has asked for it.
    await markNewsRead(latest.id, { error: () => {} });
    this.isPassingOverNews = false;
  }
}

/**
 * Counts the posts that the player hasn't read. They come newest first. Notes on new versions don't count.
 */
function countUnreadNews({ gdn, last_read_id: lastRead }: Read<typeof readNewsMarks>): number {
  const isUnread = ({ id }: { id: number }) => Boolean(lastRead && id > lastRead);
  if (!gdn[0] || !isUnread(gdn[0])) return 0;
  return gdn.filter(post => post.category !== "ptc" && isUnread(post)).length;
}
