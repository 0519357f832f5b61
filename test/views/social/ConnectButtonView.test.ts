/*
 * Checks the text and the tap of the Facebook and Apple connect buttons for players with neither,
 * the same or the other network connected. Each case sets the platform and iOS version before the
 * button is built, then compares the title of the box a tap brings up. The platform and the
 * session's user are shared state, so they are reset after every test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { Device } from "#plugins/Device";
import { AppleConnectButtonView } from "#views/social/AppleConnectButtonView";
import { FBConnectButtonView } from "#views/social/FBConnectButtonView";
import { boxes } from "../../screen";

// Hoisted above the imports, so that the phone's setup is loaded before the modules that the
// imports bring in.
await vi.hoisted(() => import("../../phone"));

afterEach(() => {
  Session.clearUser();
  Object.assign(Client.properties, { isAppNative: null, operatingSystem: null });
});

const FACEBOOK = { has_connected_facebook: true };
const APPLE = { has_connected_apple: true };

// Being connected to the other network blocks a new connection. On iOS 12.4 Apple's button still
// tells that it is connected, but a tap brings the message about the device.
test.each([
  ["Facebook", "16", {}, "Connect With Facebook", "Warning"],
  ["Facebook", "16", FACEBOOK, "Connected With Facebook", undefined],
  ["Facebook", "16", APPLE, "Connect With Facebook", "Unable to Connect"],
  ["Apple", "16", {}, "Connect With Apple", "Warning"],
  ["Apple", "16", APPLE, "Connected With Apple", undefined],
  ["Apple", "16", FACEBOOK, "Connect With Apple", "Unable to Connect"],
  ["Apple", "12.4", APPLE, "Connected With Apple", "iOS Device Not Compatible"],
])("%s on iOS %s with %j: %s, a tap: %s", (network, version, user, text, told) => {
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "ios" });
  Device.version = version;
  Session.setUser(new UserModel(user));
  const Button = network === "Apple" ? AppleConnectButtonView : FBConnectButtonView;
  const { element } = new Button().render();
  expect(element.textContent?.trim()).toBe(text);
  element.querySelector("button")?.click();
  // No expected title means that the tap opens no box at all.
  expect(boxes.map(box => box.title)).toEqual(told ? [told] : []);
});

test("Android has no button of Apple's", () => {
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "android" });
  Session.setUser(new UserModel());
  expect(new AppleConnectButtonView().render().element.textContent?.trim()).toBe("");
});
