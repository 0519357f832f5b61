import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { getScenery } from "#models/getScenery";
import { ISLANDS, isKnownPlace, isLandSeen, SHOWS_LAND } from "#ui/land";
import { View } from "#ui/View";

/** The picture of the place in which the player is, as it looks now. It stands outside this view: round the page. */
export class SceneryView extends View {
  private readonly user = getPlayer();
  private surroundings: typeof import("#ui/surroundings") | undefined;

  constructor() {
    super();
    const { user, redraw } = this;
    this.listenTo(user, "change:environment_id", redraw);
    this.listenTo(user, "change:location_stats", redraw);
    // Some places look different by the cheese that lures their mice, or by what the player has built there.
    this.listenTo(user.getTrap(), "change:bait_id", redraw);
    this.listenTo(user.getInventory(), "update", redraw);
    this.listenTo(Dispatcher, "ui.landSeen", redraw);
    this.listenToPage(matchMedia(SHOWS_LAND), "change", redraw);
  }

  override render(): this {
    // What can't be loaded is left out until the next change.
    this.showBanner().catch(() => {});
    this.showSurroundings().catch(() => {});
    return this;
  }

  protected override onClose(): void {
    setBanner("");
    this.surroundings?.showSurroundings();
  }

  private async showBanner(): Promise<void> {
    const isThere = () => !this.isClosed && getScenery(this.user) === ISLANDS;
    if (!isThere()) {
      setBanner("");
      return;
    }
    const { islandBanner } = await import("#ui/islandBanner");
    if (isThere()) setBanner(islandBanner(this.user));
  }

  private async showSurroundings(): Promise<void> {
    if (!isLandSeen()) return;
    const [surroundings, { getLook }] = await Promise.all([
      import("#ui/surroundings"),
      import("#models/locationStats"),
    ]);
    if (this.isClosed) return;
    this.surroundings = surroundings;
    const place = getScenery(this.user);
    if (isKnownPlace(place)) surroundings.showSurroundings(place, getLook(this.user));
    else surroundings.showSurroundings();
  }
}

/** Takes the place of the server's banner in the header. */
const setBanner = (banner: string): void =>
  document.getElementById("app")?.style.setProperty("--own-banner", banner);
