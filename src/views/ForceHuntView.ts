import { html } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { getNumForcedHunts } from "#core/player/forcedHunts";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { sentence } from "#utils/markup";
import "./ForceHuntView.css";

/** For developers: lets the server run hunts at once, many by button or one with the H key. */
export class ForceHuntView extends View {
  protected override taps = {
    ".forceHuntButton": this.onForceHuntButtonClicked,
    ".forceHuntEditButton": this.onEditButtonClicked,
  };
  private isHunting = false;

  constructor() {
    super("forceHuntView");
    this.listenToPage(document, "keyup", event => this.onKeyUp(event as KeyboardEvent));
  }

  protected override content() {
    const label = this.isHunting ? "Hunting..." : `Force ${getNumForcedHunts()} Hunts`;
    return html`
      <button type="button" class="forceHuntButton">${label}</button>
      <button type="button" class="forceHuntEditButton">Edit</button>`;
  }

  private onKeyUp({ target, key }: KeyboardEvent): void {
    const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
    if (isTyping || key.toLowerCase() !== "h" || !Session.hasUser()) return;
    RESTClient.post("action/forceturn/1", { success: () => this.announceHunt() });
  }

  private onForceHuntButtonClicked(): void {
    this.showHunting(true);
    RESTClient.post(`action/forceturn/${getNumForcedHunts()}`, {
      success: () => {
        this.showHunting(false);
        this.announceHunt();
      },
      error: record => {
        this.showHunting(false);
        if (!RESTClient.isActionFailure(record)) return false;
        const message = sentence(record.message);
        Dispatcher.trigger("ui.showMessageBox", { title: "Hmm.", message, overlay: true });
      },
    });
  }

  private async onEditButtonClicked(): Promise<void> {
    const { MessageForceActiveTurnView } = await import("#views/MessageForceActiveTurnView");
    const view = new MessageForceActiveTurnView({ saveCallback: () => this.render() });
    showPopup(view);
  }

  private showHunting(isHunting: boolean): void {
    this.isHunting = isHunting;
    this.render();
  }

  /** Has the journal and the place fetch their news, as after a hunt by horn. */
  private announceHunt(): void {
    if (!this.isClosed) Dispatcher.trigger("ui.hornResultOverlayClosed");
  }
}
