/*
 * Checks what the client learns from the native bridge at its start and which splash a date gets.
 * The hoisted fake runtime answers each call at once with `phone.reply`, so a test sets the reply
 * first and then starts the client. The properties are shared by all tests and get their first
 * values back before each one.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";

const phone = vi.hoisted(() => {
  const phone = { reply: "" as unknown };
  window.nativeRuntime = {
    services: ["ZFDataBridge"],
    exec: (_service, _action, _args, success) => success(phone.reply as never),
  };
  return phone;
});

const NO_FACTS = { ...Client.properties };

beforeEach(() => {
  Object.assign(Client.properties, NO_FACTS);
});

test.each([
  {
    reply: '{"isAppNative":"false","operatingSystem":"ios","numNativeBootups":3}',
    facts: { isAppNative: false, operatingSystem: "ios", numNativeBootups: 3 },
    isNative: true,
  },
  { reply: "no such action", facts: {}, isNative: false },
  { reply: "null", facts: {}, isNative: false },
  { reply: null, facts: {}, isNative: false },
  { reply: { code: 5 }, facts: {}, isNative: false },
])("the start goes on after the bridge's answer $reply", ({ reply, facts, isNative }) => {
  phone.reply = reply;
  const goOn = vi.fn();
  Client.myInitialize(goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(Client.properties).toEqual({ ...NO_FACTS, ...facts });
  expect(Client.isNative()).toBe(isNative);
});

// The rows mark where an event begins: at 15:59:59 UTC on 12 October the splash is still the
// default, and one second later it is "halloween".
test.each([
  ["2022-10-12T15:59:59Z", "default"],
  ["2022-10-12T16:00:00Z", "halloween"],
  ["2022-11-02T16:00:00Z", "default"],
  ["2022-11-10T00:00:00Z", "relicHunter"],
  ["2022-12-20T00:00:00Z", "christmas"],
  ["2023-01-20T00:00:00Z", "lunarNewYear"],
  ["2023-03-28T14:59:59Z", "birthday"],
  ["2023-03-28T15:30:00Z", "springHunt"],
  ["2023-04-25T15:00:00Z", "default"],
])("at %s the splash is %s", (date, splash) => {
  vi.useFakeTimers({ now: new Date(date) });
  expect(Client.getEventSplashCss()).toBe(splash);
});
