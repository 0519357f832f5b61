import { html } from "lit-html";
import type { MessageBoxButton } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { contactServer } from "#start/contactServer";
import { maintenanceThumbnail } from "#templates/views/ErrorView";
import type { Content } from "#ui/markup";
import { View } from "#ui/View";
import { MessageBoxView } from "#views/MessageBoxView";

export interface ErrorPage {
  title?: Content;
  message?: Content;
  buttonText?: string;
  /** The "special" look; true also makes the main button blue. */
  specialHappy?: boolean;
  extraClass?: string;
  /** Offers the support desk's conversation. */
  contactus?: boolean;
  showLogout?: boolean;
  /** Offers the support desk's page instead. */
  showSupportLink?: boolean;
}

/** A full page for a failure. Its main button starts over from the handshake, without loading the page again. */
export class ErrorView extends View {
  private readonly box: MessageBoxView;

  constructor(private readonly page: ErrorPage = {}) {
    super("errorView");
    const { title = "An error occurred", buttonText = "Resync game", specialHappy } = page;
    const look = specialHappy === undefined ? "wide" : "special";
    this.box = this.addChild(
      new MessageBoxView({
        title,
        message: this.message(),
        buttonText,
        buttonClassName: `medium fluid suspended ${specialHappy ? "blue" : "gold"}`,
        extraButtons: extraButtons(page),
        extraMessageBoxClassName: `${look} ${page.extraClass ?? ""}`,
        showCloseButton: false,
        onClose: () => {
          if (!this.isClosed) contactServer();
        },
      }),
    );
  }

  protected override content() {
    return html`<div class="background ${this.page.specialHappy ? "special" : ""}"></div>
      <div class="centeredBoxView">${this.box.render().element}</div>`;
  }

  private message(): Content {
    const { extraClass, message = SYNC_AGAIN } = this.page;
    return extraClass === "maintenance" ? html`${maintenanceThumbnail()} ${message}` : message;
  }
}

const SYNC_AGAIN = html`Resync your game to try again<br>Syncing can take up to 400 kB`;

function extraButtons({ contactus, showLogout, showSupportLink }: ErrorPage): MessageBoxButton[] {
  if (showSupportLink && globals.supportPage) {
    const openSupportPage = () => location.assign(globals.supportPage);
    return [
      {
        buttonText: "Support",
        buttonClassName: "green medium suspended",
        buttonCallback: openSupportPage,
      },
    ];
  }
  const support: MessageBoxButton = {
    buttonText: "Support",
    buttonClassName: "green medium fluid",
    buttonCallback: () => HelpShiftManager.showConversation(),
  };
  const logout: MessageBoxButton = {
    buttonText: "Logout",
    buttonClassName: "blue medium fluid",
    buttonCallback: () => Session.logout(),
  };
  return [...(contactus ? [support] : []), ...(contactus && showLogout ? [logout] : [])];
}
