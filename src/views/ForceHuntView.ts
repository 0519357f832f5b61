/*
 * Offers two buttons and a key that ask the server for hunts. Both ways meet in `hunt`, which
 * sends the action and judges it by the player's count of turns. Only the button changes the label
 * while it waits; a hunt by key leaves it alone.
 */
import { html } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { getNumForcedHunts } from "#core/player/forcedHunts";
import { getPlayer } from "#core/player/getPlayer";
import { Session } from "#core/Session";
import { type Action, runAction } from "#core/server/runAction";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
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
    // Without this check, an "h" typed into a text field would start a hunt.
    const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
    if (isTyping || key.toLowerCase() !== "h" || !Session.hasUser()) return;
    this.hunt(1);
  }

  private onForceHuntButtonClicked(): void {
    this.showHunting(true);
    // `ended` puts the label back, so it must stay paired with the call above.
    this.hunt(getNumForcedHunts(), { refusal: "Hmm.", ended: () => this.showHunting(false) });
  }

  /**
   * `answers` adds the caller's own handlers. They are spread first, so `success` and `proof` from
   * here win over any of the same name.
   */
  private hunt(count: number | string, answers?: Action): void {
    const countHunts = () => getPlayer().get("num_active_turns");
    // Read before the request goes out, since `proof` needs the old count: from 10, only 11 or
    // more will do.
    const before = countHunts();
    runAction(`action/forceturn/${count}`, {
      ...answers,
      success: () => this.announceHunt(),
      proof: () => countHunts() > before,
    });
  }

  private async onEditButtonClicked(): Promise<void> {
    const { MessageForceActiveTurnView } = await import("#views/MessageForceActiveTurnView");
    // Draws again after saving, because the label contains the number of hunts.
    const view = new MessageForceActiveTurnView({ saveCallback: () => this.render() });
    showPopup(view);
  }

  private showHunting(isHunting: boolean): void {
    this.isHunting = isHunting;
    this.render();
  }

  /** Has the journal and the place fetch their news, as after a hunt by horn. */
  private announceHunt(): void {
    // The reply can come after the view has closed.
    if (!this.isClosed) Dispatcher.trigger("ui.hornResultOverlayClosed");
  }
}
