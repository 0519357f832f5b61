import { expect, test, vi } from "vitest";
import { Facebook } from "#plugins/Facebook";

await vi.hoisted(async () => {
  const phone = await import("../phone");
  phone.answerCall("Facebook.getLoginStatus", () => ({
    status: "connected",
    authResponse: { accessToken: "f" },
  }));
});

test("a player who is connected already is known before the first request", () => {
  expect(Facebook.getAccessToken()).toBe("f");
});
