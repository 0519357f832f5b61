import { callNative, whenReady } from "#plugins/NativeRuntime";

/** The phone's connection: "none", "wifi", "4g" … Empty while the phone has not said. */
export const Network = { connectionType: "" };

whenReady(() =>
  callNative<string>("Network", "watchConnectionType", [], type => {
    Network.connectionType = type;
  }),
);
