import { callNative, hasService, whenReady } from "#plugins/NativeRuntime";

const SERVICE = "Facebook";

export interface FacebookAnswer {
  status: string;
  authResponse?: { accessToken: string };
}
type Callback = (answer: FacebookAnswer) => void;

/** The social network's login. It answers later, so the latest answer is kept for those who ask now. */
export const Facebook = {
  isPresent: hasService(SERVICE),
  answer: undefined as FacebookAnswer | undefined,

  /** The access token while the player is connected, else undefined. */
  getAccessToken(): string | undefined {
    const { answer } = Facebook;
    return answer?.status === "connected" ? answer.authResponse?.accessToken : undefined;
  },
  getLoginStatus(isForced: boolean, success: Callback = () => {}, failure = () => {}): void {
    callNative(SERVICE, "getLoginStatus", [isForced], keep(success), failure);
  },
  login(permissions: string[], success: Callback, failure: () => void): void {
    callNative(SERVICE, "login", permissions, keep(success), failure);
  },
  /** Whether the player has granted all of these permissions. */
  checkPermissions(
    permissions: string[],
    success: (areGranted: boolean) => void,
    failure: () => void,
  ): void {
    callNative(SERVICE, "checkPermissions", permissions, success, failure);
  },
  logout(callback: () => void): void {
    Facebook.answer = undefined;
    callNative(SERVICE, "logout", [], callback, callback);
  },
  showShareDialog(options: object, success: () => void, failure: () => void): void {
    callNative(SERVICE, "showDialog", [options], success, failure);
  },
};

const keep =
  (callback: Callback): Callback =>
  answer => {
    Facebook.answer = answer;
    callback(answer);
  };

// The status is asked for as early as possible, so that the first request to the game server carries the
// token.
whenReady(() => Facebook.getLoginStatus(false));
