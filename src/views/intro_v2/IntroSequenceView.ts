import { html } from "lit-html";
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { ZFDataBridge } from "#plugins/ZFDataBridge";
import { serverNotice, titleScreen } from "#templates/views/intro_v2/IntroSequenceView";
import { View } from "#ui/View";
import { preloadAmbientMusic, preloadFX, setAmbientMusic, unload } from "#utils/SoundUtil";
import { BASS_HIT, MAIN_THEME, SEQUENCE, SEQUENCE_END_LOOP } from "#vars/AudioIdentifiers";

/** Requests of the home-screen widget that need a player. */
const WIDGET_COMMANDS = ["PLEASE_SEND_SEED", "PLEASE_REFRESH"];

const loadPanorama = () => import("#views/intro_v2/PanoramaView");

/** The title screen, for new and for returning players. */
export class IntroSequenceView extends View {
  protected override taps = { ".newGameButton": this.onStartClick };
  private panorama: View | undefined;

  constructor() {
    super("introSequenceView");
    preloadFX(BASS_HIT, "audio/bass_hit.mp3");
    preloadFX(SEQUENCE, "audio/sequence.mp3");
    preloadAmbientMusic(SEQUENCE_END_LOOP, "audio/sequence_end_loop.mp3");
    if (!Client.isNative()) return;
    this.collectMessages();
    this.listenToPage(document, "resume", () => this.collectMessages());
  }

  protected override content() {
    if (this.panorama) return this.panorama.element;
    const notice = globals.canSwitchServers === true && serverNotice(Client.isProduction());
    return html`${titleScreen(Client.getEventSplashCss())} ${notice || ""}`;
  }

  protected override onDOM(): void {
    // The panorama loads now, to be there when New Game is tapped.
    loadPanorama().catch(() => {});
  }

  protected override onClose(): void {
    for (const sound of [BASS_HIT, SEQUENCE, SEQUENCE_END_LOOP]) unload(sound);
  }

  /** Opens the panorama. An iPad has no room for it: there the button's own address opens. */
  private async onStartClick(_: HTMLElement, event: Event): Promise<void> {
    if (Client.isiPad()) return;
    event.preventDefault();
    const module = await loadPanorama().catch(() => undefined);
    if (this.isClosed || this.panorama) return;
    if (!module) {
      goTo("intro/login");
      return;
    }
    this.panorama = this.addChild(new module.PanoramaView()).render();
    this.panorama.on("close", () => this.onPanoramaLeft());
    this.render();
  }

  /** Shows the title again when the player leaves the panorama by the phone's Back. */
  private onPanoramaLeft(): void {
    if (this.isClosed) return;
    this.panorama = undefined;
    this.render();
    setAmbientMusic(MAIN_THEME);
  }

  /** Keeps messages of the native side until a player has logged in. */
  private collectMessages(): void {
    ZFDataBridge.fetchMessages(messages => {
      // An empty answer doesn't drop the messages from before.
      if (!messages?.length) return;
      Session.setPendingMessageStack(messages);
      if (this.isClosed || !messages.some(({ command }) => WIDGET_COMMANDS.includes(command)))
        return;
      showBox("Widget Setup", "Please login or start a new game to activate the widget", {
        // The terms may be open, and nobody gets past them.
        replace: false,
      });
    });
  }
}
