import { callNative } from "#plugins/NativeRuntime";

const SERVICE = "Push";

interface PushChannel {
  id: string;
  description: string;
  importance: number;
  vibration: boolean;
}

interface PushSettings {
  android: { icon: string; iconColor: string; forceShow: boolean };
  ios: { alert: boolean; badge: boolean; sound: boolean; clearBadge: boolean };
}

export interface PushNotification {
  additionalData?: {
    /** What the push is about, such as "gift". */
    type?: string;
    /** The push arrived while the app was in front: nobody tapped it. */
    foreground?: boolean;
  };
}

/** Notices that the game server sends to the phone. */
export const Push = {
  createChannel(channel: PushChannel): void {
    callNative(SERVICE, "createChannel", [channel]);
  },
  /** Asks the phone for this device's token, which reaches `watchTokens`. */
  register(settings: PushSettings): void {
    callNative(SERVICE, "register", [settings]);
  },
  watchTokens(run: (token: string) => void): void {
    callNative(SERVICE, "watchTokens", [], run);
  },
  /** Runs when a push arrives while the app is in front, and when the player taps one. */
  watchNotifications(run: (push: PushNotification) => void): void {
    callNative(SERVICE, "watchNotifications", [], run);
  },
};
