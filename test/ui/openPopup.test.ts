import { expect, test } from "vitest";
import { openPopup } from "#ui/openPopup";
import { View } from "#ui/View";
import { boxes } from "../screen";

test("whoever taps twice while a popup loads gets it once", async () => {
  const tap = () => openPopup(async () => new View("calendar"), { replace: false });
  await Promise.all([tap(), tap()]);
  expect(boxes).toHaveLength(1);
});
