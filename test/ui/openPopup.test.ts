/*
 * Checks openPopup while its view is still loading: two calls at the same moment leave one box,
 * and a slow load raises ui.showLoader with a signal.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { openPopup } from "#ui/openPopup";
import { View } from "#ui/View";
import { boxes } from "../screen";

test("whoever taps twice while a popup loads gets it once", async () => {
  const tap = () => openPopup(async () => new View("calendar"), { replace: false });
  await Promise.all([tap(), tap()]);
  expect(boxes).toHaveLength(1);
});

test("a popup that takes long says that it is coming", async () => {
  const waits: (AbortSignal | undefined)[] = [];
  Dispatcher.once("ui.showLoader", ({ signal }) => waits.push(signal));
  await openPopup(async () => {
    // The load ends only after the loader was announced, so the signal must be aborted when
    // openPopup is done.
    await vi.waitUntil(() => waits.length > 0);
    return new View("calendar");
  });
  expect(waits[0]?.aborted).toBe(true);
});
