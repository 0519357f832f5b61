/*
 * Shows the event banners whose isOn() accepts the player, and loads their code only once the
 * model has event data. Changes of the event, environment, trap or inventory ask for a redraw.
 * While there are no banners, render() starts fill() and draws without them; fill() then renders
 * again when load() is done.
 */
import { nothing } from "lit-html";
import type { UserModel } from "#models/UserModel";
import { type Handlers, View } from "#ui/View";
import { isModuleMissing } from "#utils/isModuleMissing";
import type { Content } from "#utils/markup";
import { isFilled } from "#utils/ObjectUtil";
import type { Banner } from "#views/camp_banners/banner";
import "./CampEventBannersView.css";

/**
 * Shared by the views that use the default load(), so a later one doesn't import again.
 */
let loaded: readonly Banner[] | undefined;

export class CampEventBannersView extends View {
  private banners: readonly Banner[] = [];
  /** Child views inside the banners, from the last drawing. */
  private placed: View[] = [];
  /**
   * Keeps a render() during the load from starting a second one.
   */
  private isLoading = false;

  constructor(private readonly options: { model: UserModel }) {
    super("campEventBannersView");
    const { model } = options;
    this.listenTo(model, "change:event_data", this.redraw);
    this.listenTo(model, "change:environment_id", this.redraw);
    this.listenTo(model.getTrap(), "change", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
  }

  override render(): this {
    if (this.banners.length === 0 && isFilled(this.options.model.get("event_data"))) this.fill();
    // The old children are set aside and closed only after the new drawing has replaced them. The
    // list has to be empty before super.render(), because place() adds the new children to it.
    const replaced = this.placed;
    this.placed = [];
    super.render();
    for (const view of replaced) view.close();
    return this;
  }

  protected override content(): Content {
    const { model } = this.options;
    const place = (view: View) => {
      this.placed.push(this.addChild(view));
      return view.render().element;
    };
    // A banner that is off leaves an empty slot, so the others keep their positions in the list.
    return this.banners.map(banner => (banner.isOn(model) ? banner.show(model, place) : nothing));
  }

  /** Without an event none of their code loads. */
  protected async load(): Promise<readonly Banner[]> {
    loaded ??= (await import("#views/camp_banners/banners")).banners;
    return loaded;
  }

  private async fill(): Promise<void> {
    if (this.isLoading) return;
    this.isLoading = true;
    try {
      this.banners = await this.load();
      this.taps = makeTaps(this.banners, this.options.model);
      this.render();
    } catch (error) {
      // The camp is complete without the banners, and the next change tries again.
      if (!isModuleMissing(error)) console.error(error);
    }
    // Reset only after render(), so that an empty list can't start another load from within it. A
    // failed load gets here too.
    this.isLoading = false;
  }
}

/** Taps on the banners. A tap on a button inside a banner isn't one on the banner. */
function makeTaps(banners: readonly Banner[], user: UserModel): Handlers {
  // All banners share one table: if two use the same selector, the later one wins.
  const handlers: Handlers = {};
  for (const { taps = {} } of banners)
    for (const [selector, run] of Object.entries(taps))
      handlers[selector] = (element, event) => {
        event.preventDefault();
        event.stopPropagation();
        run(user, element);
      };
  return handlers;
}
