import { Client } from "#core/Client";
import { Dispatcher, type NavigatePayload } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { isPartShown } from "#core/screen/frameParts";
import { goBack } from "#core/screen/goBack";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { getScenery, isDark } from "#models/getScenery";
import { getSpecialName } from "#models/places/getSpecialName";
import type { UserModel } from "#models/UserModel";
import { header } from "#templates/views/HeaderView";
import { LazyView } from "#ui/LazyView";
import { ISLANDS, isKnownPlace, isLandSeen, SHOWS_LAND, showLand } from "#ui/land";
import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";
import { HornTimerView } from "#views/HornTimerView";
import { checkStrickenWithPovertyLesson } from "#views/intro_v2/checkStrickenWithPovertyLesson";
import { celebrateTitle } from "#views/levelUp";

/**
 * Milliseconds after the first screen in which the map doesn't open: it is large, and a tap would only stall
 * both.
 */
const MAP_LOCK = 2000;
const POVERTY_CHECK_DELAY = 100;

/** Lies over the banner by night. */
const NIGHT = "linear-gradient(#120e3ab3, #3a205a80), ";

const STATS = ["title_id", "title_percentage", "gold", "points"] as const;

/** The header of the game: the player's place, the horn, gold, points and title. */
export class HeaderView extends View {
  protected override taps = {
    ".mapButton": () => {
      if (!this.mapClickLocked) goTo(`map/${this.user.get("environment_id")}`);
    },
    ".profilePicture": () => goTo("profile/me"),
    ".titleDetails": () => goTo("titles"),
    ".backButton:not(.fauxLink)": goBack,
  };
  private readonly user = getPlayer();
  private readonly hornTimerView = this.addChild(new HornTimerView({ model: this.user }));
  private readonly forceHuntView =
    Client.isDevMode() || Client.isTestMode()
      ? this.addChild(
          new LazyView(async () => [new (await import("#views/ForceHuntView")).ForceHuntView()]),
        )
      : undefined;
  private location = this.getLocation();
  private navigation: NavigatePayload = {};
  private hasProfileHint = false;
  private hasOpenedProfile = false;
  private mapClickLocked = true;
  private hasScenery = false;

  constructor() {
    super("headerView");
    const { user } = this;
    // The header is drawn once for a reply, which usually changes several of these.
    this.listenTo(user, "change", names => {
      if (STATS.some(name => names.includes(name))) this.onStatsChanged();
      // Hunts and titles open parts of the frame.
      Dispatcher.trigger("ui.config");
    });
    this.listenTo(user, "change:title_id", () => celebrateTitle(user, true));
    this.listenTo(user, "change:environment_id", () => this.renderLocation());
    this.listenTo(user, "change:golden_shield_seconds", () => this.renderGoldenShield());
    this.listenTo(Dispatcher, "ui.timePassed", () => this.renderGoldenShield());
    this.listenTo(user, "change:location_stats", () => {
      // A place that keeps its name keeps its face, too, until the player comes back to it, or the sun sets.
      const { locationName, isDark } = this.getLocation();
      if (locationName !== this.location.locationName || isDark !== this.location.isDark)
        this.renderLocation();
    });
    this.listenTo(user, "change:thumbnail", () => this.draw());
    this.listenTo(Dispatcher, "user.profileOpened", () => {
      this.hasOpenedProfile = true;
      this.draw();
    });
    this.listenTo(Dispatcher, "ui.displayChange", () => this.renderLocation());
    this.listenTo(Dispatcher, "ui.gameContent", () => this.addScenery());
    this.listenTo(Dispatcher, "ui.landSeen", () => this.addScenery());
    this.listenToPage(matchMedia(SHOWS_LAND), "change", () => this.addScenery());
    this.listenTo(Dispatcher, "ui.config", () => this.onUIConfig());
    this.listenTo(Dispatcher, "navigate", payload => {
      this.navigation = payload;
      this.draw();
    });
  }

  override render(): this {
    this.onUIConfig();
    this.renderGoldenShield();
    this.renderLocation();
    this.hornTimerView.start();
    return this;
  }

  protected override content() {
    const { user } = this;
    const title = user.getTitle();
    this.hasProfileHint ||= !user.getProfileHintPreference() && !user.hasGender();
    return header({
      ...this.location,
      title: title?.getTitle(user.getGender()),
      titleIcon: title?.getBorderIcon(),
      isMaxTitle: title?.get("type") === "fabled",
      titlePercentage: Math.trunc(user.get("title_percentage")),
      thumbnail: user.get("thumbnail"),
      playerName: user.get("name"),
      gold: user.get("gold"),
      points: user.get("points"),
      hasProfileHint: this.hasProfileHint && !this.hasOpenedProfile,
      back: this.navigation.back,
      backHref: this.navigation.backHref,
      horn: this.hornTimerView.element,
      forceHunts: this.forceHuntView?.render().element,
    });
  }

  protected override onClose(): void {
    showLand();
  }

  protected override onDOM(): void {
    this.later(MAP_LOCK, () => {
      this.mapClickLocked = false;
    });
    // The lesson waits for the first screen's title, which would end it.
    this.later(POVERTY_CHECK_DELAY, () => {
      checkStrickenWithPovertyLesson(this.user);
      celebrateTitle(this.user);
    });
  }

  /** The banner of a place, as a css background. */
  getSpecialHeader(user: UserModel, environment: EnvironmentModel): string {
    const scenery = getScenery(user);
    const address =
      scenery === environment.get("type")
        ? environment.get(Client.isRetina() ? "mobile_header_large" : "mobile_header")
        : `${globals.callbackurl}images/environments/${scenery}.svg`;
    return address ? `url('${address}')` : "none";
  }

  private getLocation() {
    const environment = this.user.getEnvironment();
    return {
      locationName: environment && getSpecialName(this.user, environment),
      locationThumbnail: environment?.get("thumbnail"),
      banner:
        environment &&
        (isDark(this.user) ? NIGHT : "") + this.getSpecialHeader(this.user, environment),
      isDark: isDark(this.user),
      isKnownPlace: isKnownPlace(getScenery(this.user)),
    };
  }

  /** Draws the template again, without starting the horn anew. */
  private draw(): void {
    super.render();
  }

  private renderLocation(): void {
    this.location = this.getLocation();
    showLand(getScenery(this.user), this.location.isDark);
    this.draw();
  }

  /** Adds the picture of the place itself where there is room for it, as soon as the first screen stands. */
  private async addScenery(): Promise<void> {
    // By then the page has its height.
    await quietMoment();
    if (this.hasScenery || !(getScenery(this.user) === ISLANDS || isLandSeen())) return;
    this.hasScenery = true;
    const loaded = await import("#views/SceneryView").catch(() => undefined);
    if (loaded && !this.isClosed) this.addChild(new loaded.SceneryView()).render();
    // The next screen tries again.
    else this.hasScenery = false;
  }

  private renderGoldenShield(): void {
    const { user } = this;
    const isOn = user.get("has_golden_shield") && user.getShieldSeconds() > 0;
    this.element.classList.toggle("gold2", isOn);
  }

  private onStatsChanged(): void {
    this.draw();
    this.later(POVERTY_CHECK_DELAY, () => checkStrickenWithPovertyLesson(this.user));
  }

  private onUIConfig(): void {
    for (const part of ["Gold", "Points", "Wisdom"] as const)
      this.element.classList.toggle(`hide${part}`, !isPartShown(`show${part}`));
  }
}
