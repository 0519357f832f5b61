/*
 * Checks that the plugin asks for the login status by itself once the phone is ready, and keeps
 * the token from the answer.
 */
import { expect, test, vi } from "vitest";
import { Facebook } from "#plugins/Facebook";

const phone = await vi.hoisted(() => import("../phone"));

test("a player who is connected already is known as soon as the phone is ready", async () => {
  phone.answerCall("Facebook.getLoginStatus", () => ({
    status: "connected",
    authResponse: { accessToken: "f" },
  }));
  // Loading the plugin alone must not call the phone.
  expect(phone.calls).toEqual([]);
  document.dispatchEvent(new Event("deviceready"));
  await vi.waitFor(() => expect(Facebook.getAccessToken()).toBe("f"));
});
