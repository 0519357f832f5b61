import { Client } from "#core/Client";
import { globals } from "#globals";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import type { UserModel } from "#models/UserModel";
import { mouseGroupRow } from "#templates/views/mouse/MouseGroupListView";
import { View } from "#ui/View";
import { loadNativeAsset } from "#utils/FileUtil";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { BING } from "#vars/AudioIdentifiers";

interface Options {
  user: UserModel;
  model: MouseGroupModel;
  /** As a toaster after a first catch: the row counts that mouse before the player's eyes. */
  increment?: boolean;
}

const INCREMENT_DELAY = 2000;

/** A group of mice and how many of its breeds the player has caught. */
export class MouseGroupListView extends View {
  /** What the row keeps back until it counts up. */
  private uncounted = 0;
  /** Absent until it is known whether the app has the picture itself. */
  private banner: string | undefined;

  constructor(private readonly options: Options) {
    super(`mouseGroupListView toaster ${options.increment ? "toasterView" : ""}`);
    if (options.increment) this.uncounted = 1;
    this.listenTo(options.user.getUserMouseCollection(), "update", this.redraw);
    const address = options.model.get(Client.isRetina() ? "banner_large" : "banner") ?? "";
    const own = `assets/mice/group_banners/${address.split("/").at(-1)}`;
    const show = (banner: string) => () => {
      this.banner = banner;
      this.redraw();
    };
    loadNativeAsset(own, show(own), show(address));
  }

  protected override content() {
    const { model, increment } = this.options;
    const shown = Math.max(0, this.getCatches() - this.uncounted);
    const total = this.getTotal();
    return mouseGroupRow({
      href: `#/mice/${model.get("type")}`,
      name: model.get("name"),
      banner: this.banner,
      shown,
      total,
      // The catch that completes a group is worth seeing as a number.
      isCompleted: !increment && shown >= total,
      isIncremented: increment === true && this.uncounted === 0,
    });
  }

  protected override onDOM(): void {
    if (this.options.increment) this.later(INCREMENT_DELAY, () => this.increment());
  }

  protected override onClose(): void {
    if (this.options.increment) unload(BING);
  }

  /** The group that holds the mice of events counts without those that are only a prize. */
  getCatches(): number {
    const { user, model } = this.options;
    const mice = user.getUserMouseCollection();
    const type = model.get("type") ?? "";
    return type === "event" ? mice.getNumEventMiceCaught() : mice.getNumGroupBreedsCaught(type);
  }

  getTotal(): number {
    const { model } = this.options;
    if (model.get("type") !== "event") return model.getNumBreeds();
    const isPrize = (id: number) => globals.objectFactory.getMouse(id)?.get("subgroup") === "prize";
    return model.getMouseIds().filter(id => !isPrize(id)).length;
  }

  increment(): void {
    this.uncounted = 0;
    this.render();
    preloadFX(BING, "audio/bing.mp3", () => play(BING));
  }
}
