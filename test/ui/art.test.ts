/*
 * Checks what pictures do when loading fails: a drawing is loaded again the next time it is shown,
 * and a hunter's picture is replaced by a drawn face. Both tests render into elements of their
 * own.
 */
import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { drawing, picture } from "#ui/art";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import { settled } from "../screen";

test("a drawing that loads late is asked for again after a failure, but not once it is there", async () => {
  // The first call fails and later ones succeed. Three showings make two calls, because the third
  // uses what the second has loaded.
  const load = vi
    .fn(async () => ({ default: "<svg><path/></svg>" }))
    .mockRejectedValueOnce(new Error("No connection"));
  const show = async (): Promise<boolean> => {
    const place = document.createElement("div");
    render(drawing(load), place);
    await settled();
    return place.querySelector("path") !== null;
  };
  expect([await show(), await show(), await show()]).toEqual([false, true, true]);
  expect(load).toHaveBeenCalledTimes(2);
});

test("a hunter whose picture doesn't arrive gets a face, anything else its letter", async () => {
  const fail = async (address: string): Promise<HTMLImageElement> => {
    const place = document.createElement("div");
    render(picture(address, "Juniper"), place);
    const image = place.querySelector("img") as HTMLImageElement;
    // The failure is sent by hand, and the image must be hidden at once, before any face is there.
    image.dispatchEvent(new Event("error"));
    expect(image.hidden).toBe(true);
    // The face comes by a dynamic import, so `src` may only be read afterwards.
    await vi.dynamicImportSettled();
    return image;
  };
  expect((await fail(getProfilePicture("wx_1"))).src).toMatch(/^data:image/);
  expect((await fail("/images/item/none.png")).src).toMatch(/none\.png$/);
});
