import { callNative, hasService } from "#plugins/NativeRuntime";

const SERVICE = "ZFDataBridge";

/** A request of the native side, for instance after a tap on the widget. */
export interface NativeMessage {
  command: string;
  payload?: string;
}

/** The game's own native code: device facts, native messages, home-screen widget, support desk. */
export const ZFDataBridge = {
  isPresent: hasService(SERVICE),

  /** Asks for facts. The answer is the JSON text of an object. */
  fetch(idents: string[], callback: (reply: unknown) => void): void {
    callNative(SERVICE, "fetch", idents, callback, callback);
  },
  fetchMessages(callback: (messages: NativeMessage[] | null) => void): void {
    callNative(SERVICE, "fetchMessages", [], callback, () => callback(null));
  },
  seedWidget(data: object, callback: (isSeeded: boolean) => void = () => {}): void {
    const args = [JSON.stringify(data)];
    callNative(
      SERVICE,
      "seedWidget",
      args,
      () => callback(true),
      () => callback(false),
    );
  },

  helpshiftInstall(apiKey: string, domainName: string, appId: string, options?: object): void {
    const args: unknown[] = [apiKey, domainName, appId];
    callNative(SERVICE, "helpshiftInstall", options ? [...args, options] : args);
  },
  helpshiftShowFAQs(options?: object): void {
    callNative(SERVICE, "helpshiftShowFAQs", options ? [options] : []);
  },
  helpshiftShowConversation(options?: object, prefillText = ""): void {
    callNative(SERVICE, "helpshiftShowConversation", options ? [options, prefillText] : []);
  },
  helpshiftLogin(userIdentifier: string): void {
    if (userIdentifier) callNative(SERVICE, "helpshiftLogin", [userIdentifier]);
  },
  helpshiftLogout(): void {
    callNative(SERVICE, "helpshiftLogout");
  },
  helpshiftRegisterDeviceToken(token: string): void {
    if (token) callNative(SERVICE, "helpshiftRegisterDeviceToken", [token]);
  },
};
