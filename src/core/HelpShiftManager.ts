import { Client } from "#core/Client";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { ZFDataBridge } from "#plugins/ZFDataBridge";

let userModel: UserModel | null = null;

/** The support desk. Its screens belong to the native side; a web page only notes the wish in the console. */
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
    else console.log("Helpshift ShowFAQs - non native");
  },

  /** `prefillText` waits in the player's input field. */
  showConversation(prefillText = ""): void {
    if (Client.isNative()) ZFDataBridge.helpshiftShowConversation(userOptions(), prefillText);
    else console.log("Helpshift showConversation - non native");
  },

  /** The next player who asks for help is somebody else. */
  logout(): void {
    userModel = null;
    ZFDataBridge.helpshiftLogout();
  },
  registerDeviceToken: (token: string): void => ZFDataBridge.helpshiftRegisterDeviceToken(token),
};

/** The player's data for the support desk. Both screens also open before anybody has logged in. */
function userOptions(): object | undefined {
  if (!userModel) return undefined;
  return {
    userId: userModel.get("user_id"),
    snUserId: userModel.get("sn_user_id"),
    name: userModel.get("name"),
  };
}
