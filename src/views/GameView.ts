import {
  Dispatcher,
  type GameContentOptions,
  type GuideArrowOptions,
  type ToasterRequest,
} from "#core/Dispatcher";
import { Session } from "#core/Session";
import { gameFrame } from "#templates/views/GameView";
import type { Columns } from "#ui/Columns";
import { focusTitle } from "#ui/focusTitle";
import { View } from "#ui/View";
import { loadQuietly } from "#utils/quietMoment";
import type { PlayableView } from "#views/AppView";
import { ContentNavigationView } from "#views/ContentNavigationView";
import { HeaderView } from "#views/HeaderView";
import { NavigationBarView } from "#views/NavigationBarView";
import type { PullToRefresh } from "#views/PullToRefresh";
import { GenericImageToasterView } from "#views/toasters/GenericImageToasterView";

/** The frame of every game screen: header, title, the current screen in its scroller, navigation bar. */
export class GameView extends View implements PlayableView {
  /** Drawn here, because it asks the clock: the frame itself needs no new drawing each minute. */
  private readonly header = this.addChild(new HeaderView()).render();
  private readonly contentNavigation = this.addChild(new ContentNavigationView());
  private readonly navigationBar = this.addChild(new NavigationBarView());
  private readonly scroller = document.createElement("div");
  private readonly tray = document.createElement("div");
  private readonly gears = document.createElement("div");
  private columns: Columns | undefined;
  private pullToRefresh: PullToRefresh | undefined;
  private contentView: View | undefined;
  private toaster: View | undefined;
  /** The arrow that the tutorial wants, until its view comes a little later. */
  private guideArrow: GuideArrowOptions | undefined;
  private guideArrowView: View | undefined;

  constructor() {
    super("gameView");
    this.scroller.id = "scroller";
    this.scroller.className = "scroller";
    this.tray.className = "bottomTray";
    // A screen reader says what comes up here.
    this.tray.setAttribute("role", "status");
    this.gears.id = "pull";
    this.gears.className = "pull";

    this.listenTo(Dispatcher, "navigate", ({ showHeader = true }) => this.showHeader(showHeader));
    this.listenTo(Dispatcher, "ui.gameContent", (view, options) =>
      this.setContentView(view, options),
    );
    this.listenTo(Dispatcher, "ui.showToaster", request => this.showToaster(request));
    this.listenTo(Dispatcher, "ui.hideToaster", () => this.toaster?.close());
    this.listenTo(Dispatcher, "ui.leaveScreen", () => this.toaster?.close());
    this.listenTo(Dispatcher, "ui.showGuideArrow", options => this.showGuideArrow(options));
    this.listenTo(Dispatcher, "ui.removeGuideArrows", () => this.hideGuideArrow());
    this.listenTo(Dispatcher, "ui.leaveScreen", () => this.hideGuideArrow());
    this.listenTo(Dispatcher, "ui.scrollTo", ({ target, offsetY = 0 }) => {
      // A late reply may ask to scroll to an element that is gone.
      if (!target.isConnected) return;
      const distance =
        target.getBoundingClientRect().top - this.scroller.getBoundingClientRect().top;
      this.scroller.scrollTop += distance + offsetY;
    });
    this.listenTo(Dispatcher, "purchaseGoldenShield", () => this.showGoldenShield());
    this.fillColumns();
  }

  /** The first screen of a phone can do without: it has a single column. A wide one isn't seen before it has them. */
  private async fillColumns(): Promise<void> {
    const load = () => import("#ui/Columns");
    const isWide = matchMedia("(min-width: 560px)").matches;
    this.scroller.style.visibility = isWide ? "hidden" : "";
    const loaded = await (isWide ? load().catch(() => undefined) : loadQuietly(load));
    if (loaded && !this.isClosed) this.columns = new loaded.Columns(this.scroller);
    this.scroller.style.visibility = "";
  }

  protected override onClose(): void {
    this.columns?.close();
  }

  /** Whether there is a screen in the frame, on which the player can go on. */
  get isPlayable(): boolean {
    return this.contentView !== undefined;
  }

  protected override async onDOM(): Promise<void> {
    // Nobody pulls the screen before it is there.
    const pulling = await loadQuietly(() => import("#views/PullToRefresh"));
    if (pulling && !this.isClosed)
      this.pullToRefresh = new pulling.PullToRefresh(this.scroller, this.gears);
  }

  protected override content() {
    return gameFrame({
      header: this.header.element,
      title: this.contentNavigation.render().element,
      gears: this.gears,
      scroller: this.scroller,
      navigationBar: this.navigationBar.render().element,
      tray: this.tray,
    });
  }

  /** Title and screen are put there anew: to the browser this is another page, and none that has moved. */
  private showHeader(isShown: boolean): void {
    const { classList } = this.element;
    if (classList.contains("expanded") !== isShown) return;
    classList.toggle("expanded", !isShown);
    for (const part of [this.contentNavigation.element, this.scroller.parentElement])
      part?.replaceWith(part);
  }

  private setContentView(view: View, { scrollerClassNames = [] }: GameContentOptions = {}): void {
    // A closed view would be shown, but be dead to every tap.
    if (view.isClosed) throw new Error(`${view.element.className} has been closed`);
    const displaced = this.contentView;
    this.contentView = this.addChild(view);
    this.scroller.className = ["scroller", ...scrollerClassNames].join(" ");
    this.pullToRefresh?.slideBack();
    // The scroller goes to the top before the new screen is in the page: after that, the screen would have to
    // be laid out twice.
    if (displaced) this.scroller.scrollTop = 0;
    this.scroller.replaceChildren(view.render().element);
    if (displaced !== view) displaced?.close();
    this.later(0, () => {
      view.enterPage();
      // The title gets no focus if a search field has taken it already. The first screen needs none, and it
      // would cost the start a layout.
      if (displaced && this.contentView === view && !view.element.contains(document.activeElement))
        focusTitle(this.contentNavigation.element);
    });
  }

  private showToaster({ view, config }: ToasterRequest): void {
    this.toaster?.close();
    const toaster = view ?? (config && new GenericImageToasterView(config));
    if (!toaster) return;
    this.toaster = this.addChild(toaster);
    this.tray.replaceChildren(toaster.render().element);
    toaster.enterPage();
  }

  private async showGoldenShield(): Promise<void> {
    const loaded = await loadQuietly(() => import("#views/toasters/GoldenShieldToasterView"));
    const model = Session.getUser();
    if (loaded && model) this.showToaster({ view: new loaded.GoldenShieldToasterView({ model }) });
  }

  /** Most players know the game, so the arrow loads with the first lesson that has one. */
  private async showGuideArrow(options: GuideArrowOptions): Promise<void> {
    this.hideGuideArrow();
    this.guideArrow = options;
    // The lesson's words say the same, so nobody has to be told of an arrow that doesn't load.
    const loaded = await import("#views/GuideArrowView").catch(() => undefined);
    if (!loaded || this.isClosed || this.guideArrow !== options) return;
    this.guideArrow = undefined;
    const arrow = this.addChild(new loaded.GuideArrowView(options));
    this.guideArrowView = arrow;
    this.element.append(arrow.render().element);
    arrow.enterPage();
  }

  private hideGuideArrow(): void {
    this.guideArrow = undefined;
    this.guideArrowView?.close();
  }
}
