import { callNative } from "#plugins/NativeRuntime";

/** The phone's connection: "none", "wifi", "4g" … Empty while the phone has not said. */
export const Network = { connectionType: "" };

callNative<string>("Network", "watchConnectionType", [], type => {
  Network.connectionType = type;
});
