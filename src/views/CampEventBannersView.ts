import { nothing } from "lit-html";
import { eventsOf } from "#models/EventData";
import type { UserModel } from "#models/UserModel";
import type { Content } from "#ui/markup";
import { type Handlers, View } from "#ui/View";
import type { Banner } from "#views/campBanners/banner";

/** The banners of the events that are on. Without an event none of their code loads. */
export class CampEventBannersView extends View {
  private banners: readonly Banner[] = [];
  /** Views inside the banners, as they were drawn last. */
  private placed: View[] = [];
  private isRedrawing = false;

  constructor(
    private readonly options: { model: UserModel },
    private readonly section: "holidays" | "others" = "others",
  ) {
    super("campEventBannersView");
    const { model } = options;
    const redraw = () => this.redraw();
    this.listenTo(model, "change:event_data", redraw);
    this.listenTo(model, "change:environment_id", redraw);
    this.listenTo(model.getTrap(), "change", redraw);
    this.listenTo(model.getInventory(), "update", redraw);
    this.redraw();
  }

  override render(): this {
    const replaced = this.placed;
    this.placed = [];
    super.render();
    for (const view of replaced) view.close();
    return this;
  }

  protected override content(): Content {
    const { model } = this.options;
    const events = eventsOf(model);
    const place = (view: View) => {
      this.placed.push(this.addChild(view));
      return view.render().element;
    };
    return this.banners.map(banner =>
      banner.isOn(events, model) ? banner.show(events, model, place) : nothing,
    );
  }

  /** A reply changes the inventory, the trap and the events one after another: one redraw serves them all. */
  private async redraw(): Promise<void> {
    const hasEvents = Object.keys(eventsOf(this.options.model)).length > 0;
    if (this.isRedrawing || (!hasEvents && this.banners.length === 0)) return;
    this.isRedrawing = true;
    try {
      const { banners } = await import("#views/campBanners/banners");
      this.banners = banners[this.section];
      this.taps = makeTaps(this.banners, this.options.model);
      this.render();
    } catch (error) {
      // The camp is complete without them, and the next change tries again.
      console.error(error);
    }
    this.isRedrawing = false;
  }
}

/** A tap on something inside a banner isn't one on the banner. */
function makeTaps(banners: readonly Banner[], user: UserModel): Handlers {
  const handlers: Handlers = {};
  for (const { taps = {} } of banners)
    for (const [selector, run] of Object.entries(taps))
      handlers[selector] = (event, element) => {
        event.preventDefault();
        event.stopPropagation();
        run(user, element);
      };
  return handlers;
}
