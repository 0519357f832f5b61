import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import { MessageBoxView } from "#views/MessageBoxView";

const DEFAULT_TIMEOUT = 35;

/** A box that shows what is being waited for. When it takes too long, the player can close it. */
export class LoaderView extends MessageBoxView {
  private canClose = false;

  constructor(private readonly loader: LoaderOptions) {
    super({ title: loader.message, extraClassName: "loaderView" });
    if (loader.signal) this.listenToPage(loader.signal, "abort", () => this.close());
  }

  protected override onDOM(): void {
    const seconds = this.loader.timeout ?? DEFAULT_TIMEOUT;
    this.later(seconds * 1000, () => {
      this.canClose = true;
      this.element.classList.add("canClose");
    });
  }

  /** Nobody has to stay while something is under way. */
  override dismiss(): boolean {
    if (!this.canClose) return false;
    this.close();
    Dispatcher.trigger("ui.leaveLoader");
    return true;
  }
}
