/*
 * Checks how long a channel stays closed once an offer on it was accepted, and that offers queue
 * up behind an undecided one. The clock is faked, so a test sets the time itself. An offer has to
 * be accepted or declined before the next is made, which is why `ask` accepts at once.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { acceptOffer, declineOffer, requestChannels } from "#utils/RateLimitingUtil";

const NOW = 1_700_000_000;
const after = (seconds: number) => vi.setSystemTime((NOW + seconds) * 1000);

/** Asks for a channel and takes what is offered. */
function ask(channel: string, delay_secs?: number): string {
  let result = "waiting";
  requestChannels({
    requests: [{ channel, delay_secs }],
    offered: () => {
      result = "offered";
      acceptOffer();
    },
    denied: () => {
      result = "denied";
    },
  });
  return result;
}

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 });
});

test("a channel rests after it was used: 60 seconds, or what the offer says", () => {
  expect(ask("a")).toBe("offered");
  after(60);
  expect(ask("a")).toBe("denied");
  expect(ask("b")).toBe("offered");
  after(61);
  // The last use is 61 seconds old: too recent for a delay of 100, old enough for the default of
  // 60. At exactly 60 it was still refused.
  expect(ask("a", 100)).toBe("denied");
  expect(ask("a")).toBe("offered");
});

test("an offer waits until the one before it is decided", () => {
  const second = vi.fn(acceptOffer);
  requestChannels({ requests: [{ channel: "a" }], offered: () => {} });
  requestChannels({ requests: [{ channel: "a" }], offered: second });
  expect(second).not.toHaveBeenCalled();
  declineOffer();
  expect(second).toHaveBeenCalledTimes(1);
  // Declining left the channel free for the second offer; accepting that one has now used it.
  expect(ask("a")).toBe("denied");
});
