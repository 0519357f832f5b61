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
  /** Counts a first catch up while the player looks on, for the toaster after it. */
  increment?: boolean;
}

const INCREMENT_DELAY = 2000;

/** A group of mice with the number of breeds that the player has caught. */
export class MouseGroupListView extends View {
  /** The catch that isn't shown until the row counts up. */
  private uncounted = 0;
  /** The address of the group's banner. Absent until it is known whether the app has the picture itself. */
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
      // The catch that completes a group is shown as a number first.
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

  /** The number of breeds that the player has caught. Mice of events that are only a prize don't count. */
  getCatches(): number {
    const { user, model } = this.options;
    const mice = user.getUserMouseCollection();
    const type = model.get("type");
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
