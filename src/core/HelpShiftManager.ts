import { Client } from "#core/Client";
import { openOutside } from "#core/screen/openOutside";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { ZFDataBridge } from "#plugins/ZFDataBridge";

let userModel: UserModel | null = null;

/** The support desk. Its screens belong to the phone app. */
export const HelpShiftManager = {
  initialize(user: UserModel | null): void {
    if (!user) return;
    userModel = user;
    const { ios, android } = globals.supportDesk;
    const { apiKey, domainName, appId } = Client.isiOS() ? ios : android;
    ZFDataBridge.helpshiftInstall(apiKey, domainName, appId);
    ZFDataBridge.helpshiftLogin(String(user.get("user_id") ?? ""));
  },

  showFAQs(): void {
    if (Client.isNative()) ZFDataBridge.helpshiftShowFAQs(userOptions());
    else openOnWebPage("ShowFAQs");
  },

  /** `prefillText` waits in the player's input field. */
  showConversation(prefillText = ""): void {
    if (Client.isNative()) ZFDataBridge.helpshiftShowConversation(userOptions(), prefillText);
    else openOnWebPage("showConversation");
  },

  /** The next player who asks for help is somebody else. */
  logout(): void {
    userModel = null;
    ZFDataBridge.helpshiftLogout();
  },
  registerDeviceToken: (token: string): void => ZFDataBridge.helpshiftRegisterDeviceToken(token),
};

/** On a web page the desk's own page opens, if it has an address. */
function openOnWebPage(wish: string): void {
  console.log(`Helpshift ${wish} - non native`);
  if (globals.supportPage) openOutside(globals.supportPage);
  else showBox("Help and Support", "The support desk opens in the phone app.");
}

/** The player's data for the support desk. Both screens also open before anybody has logged in. */
function userOptions(): object | undefined {
  if (!userModel) return undefined;
  return {
    userId: userModel.get("user_id"),
    snUserId: userModel.get("sn_user_id"),
    name: userModel.get("name"),
  };
}
