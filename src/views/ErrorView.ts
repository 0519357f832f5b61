import { Dispatcher, type MessageBoxButton } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { Session } from "#core/Session";
import { openOutside } from "#core/screen/openOutside";
import { contactServer, hasStarted } from "#core/server/contactServer";
import { globals } from "#globals";
import { errorPage, maintenanceThumbnail, syncAgain } from "#templates/views/ErrorView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { MessageBoxView } from "#views/MessageBoxView";

export interface ErrorPage {
  title?: Content;
  message?: Content;
  buttonText?: string;
  /** Makes the page blue, for good news. */
  specialHappy?: boolean;
  /** A class for the box. "maintenance" also puts a picture before the message. */
  extraClass?: string;
  /** Offers the support desk's conversation. */
  contactus?: boolean;
  showLogout?: boolean;
  /** Offers the support desk's page in the web. */
  showSupportLink?: boolean;
  /** Runs before the game starts again. */
  onClose?: () => void;
}

/**
 * A full page for a failure. Its main button starts again from the handshake, without loading the page anew.
 */
export class ErrorView extends View {
  private readonly box: MessageBoxView;

  constructor(private readonly page: ErrorPage = {}) {
    super("errorView");
    const { title = "An error occurred", message = syncAgain, buttonText = "Resync game" } = page;
    this.box = this.addChild(
      new MessageBoxView({
        title,
        message: page.extraClass === "maintenance" ? [maintenanceThumbnail(), message] : message,
        extraMessageBoxClassName: page.extraClass,
        buttonText,
        buttonClassName: `${page.specialHappy ? "blue" : "gold"} medium fluid`,
        extraButtons: extraButtons(page),
        showCloseButton: false,
        onClose: () => {
          if (this.isClosed) return;
          page.onClose?.();
          contactServer();
        },
      }),
    );
    // When the start has failed there is no title screen yet: the start begins again, without the login.
    this.listenTo(Dispatcher, "session.logout", () => {
      if (!hasStarted()) setTimeout(contactServer);
    });
  }

  protected override content() {
    return errorPage(this.box.render().element, this.page.specialHappy);
  }
}

function extraButtons({ contactus, showLogout, showSupportLink }: ErrorPage): MessageBoxButton[] {
  const buttons: MessageBoxButton[] = [];
  const add = (buttonText: string, colour: string, buttonCallback: () => void) =>
    buttons.push({ buttonText, buttonClassName: `${colour} medium fluid`, buttonCallback });
  if (contactus) add("Support", "green", () => HelpShiftManager.showConversation());
  if (showLogout) add("Logout", "blue", Session.logout);
  if (showSupportLink && globals.supportPage)
    add("Support", "green", () => openOutside(globals.supportPage));
  return buttons;
}
