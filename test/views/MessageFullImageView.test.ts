/*
 * Checks which picture and title the large image box shows for a mouse, another item or a torn
 * page, and how a page is turned. One small reader takes the title, the image address and the tall
 * mark from the rendered box, and the tests compare all three at once. Turning depends on a timer,
 * so that test runs on a fake clock.
 */
import { expect, test, vi } from "vitest";
import { type FullImageOptions, MessageFullImageView } from "#views/MessageFullImageView";

const mouse = { name: "Grey", image_large: "large", silhouette_large: "dark" };
const page = { name: "Torn", imageFront: "front", imageBack: "back" };

const look = ({ element }: MessageFullImageView) => [
  element.querySelector("h2")?.textContent,
  element.querySelector("img")?.getAttribute("src"),
  element.querySelector(".tall") !== null,
];

test.each<[Partial<FullImageOptions>, unknown[]]>([
  [{ model: { attributes: mouse } }, ["Grey", "large", true]],
  [{ model: { attributes: mouse }, force_silhouette: true }, ["Grey", "dark", true]],
  [{ model: { attributes: { name: "Dirt", thumbnail_large: "thumb" } } }, ["Dirt", "thumb", false]],
  [{ page: "Front Page" }, ["Front Page", "front", true]],
  [{ page: "Back Page" }, ["Back Page", "back", true]],
])("%j", (options, expected) => {
  // Options are spread last, so a row's own model takes the place of the torn page; rows with just
  // a side keep it.
  const view = new MessageFullImageView({ model: { attributes: page }, ...options });
  expect(look(view.render())).toEqual(expected);
});

test.each([true, false])("is_landscape %s", is_landscape => {
  const view = new MessageFullImageView({ model: { attributes: { ...mouse, is_landscape } } });
  expect(view.render().element.querySelector(".landscape") !== null).toBe(is_landscape);
});

test("turning the page turns the one behind, and the title follows half a second later", () => {
  // The clock has to be faked before the first turn starts its timer.
  vi.useFakeTimers();
  const parentFrontButton = vi.fn();
  const options = { model: { attributes: page }, page: "Back Page", parentFrontButton };
  const view = new MessageFullImageView(options).render();
  const turn = (side: string) =>
    view.element.querySelector<HTMLElement>(`.tornPage${side}ButtonSmall`)?.click();
  turn("Front");
  // A second tap during the turn is ignored, so the parent's callback runs once.
  turn("Front");
  // The picture has changed already, while the title still names the old side until the 500 ms are
  // over.
  expect(look(view)).toEqual(["Back Page", "front", true]);
  vi.advanceTimersByTime(500);
  expect(look(view)).toEqual(["Front Page", "front", true]);
  expect(parentFrontButton).toHaveBeenCalledOnce();
  turn("Back");
  expect(look(view)).toEqual(["Front Page", "back", true]);
});
