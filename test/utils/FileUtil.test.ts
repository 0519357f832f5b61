/*
 * Checks that loadNativeAsset calls its first callback for a file that answers 200 and its second
 * for a 404.
 */
import { expect, test, vi } from "vitest";
import { loadNativeAsset } from "#utils/FileUtil";
import { answer } from "../server";

// Hoisted code runs before the imports, so the runtime is there when FileUtil loads.
vi.hoisted(() => {
  window.nativeRuntime = { services: [], exec() {} };
});

test.each([
  { status: 200, isThere: true },
  { status: 404, isThere: false },
])("a file of the app that answers $status is there: $isThere", async ({ status, isThere }) => {
  answer("assets/mice/dirt.png", "", { status });
  const asked = new Promise(resolve =>
    loadNativeAsset(
      "assets/mice/dirt.png",
      () => resolve(true),
      () => resolve(false),
    ),
  );
  expect(await asked).toBe(isThere);
});
