import { render } from "lit-html";
import { beforeEach } from "vitest";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
// The game loads it after its start.
import "#core/server/findOut";
import type { View } from "#ui/View";

/** The message boxes that this test has brought up, the latest last. */
export const boxes: MessageBoxOptions[] = [];

const keep = (box: MessageBoxOptions): void => void boxes.push(box);

beforeEach(() => {
  boxes.length = 0;
  Dispatcher.off("ui.showMessageBox", keep).on("ui.showMessageBox", keep);
});

/** Shows the screens that controllers open, each in place of the one before. */
export function showScreens(): void {
  let screen: View | undefined;
  Dispatcher.on("ui.gameContent", view => {
    screen?.close();
    screen = view;
    document.body.append(view.render().element);
    view.enterPage();
  });
}

/** The words of an element as one reads them, without the template's own breaks. */
export const textOf = (place: Element | null | undefined): string | undefined =>
  place?.textContent?.replace(/\s+/g, " ").trim();

/** The text of the latest box, below its title. */
export function boxText(): string | undefined {
  const place = document.createElement("div");
  render(boxes.at(-1)?.message, place);
  return textOf(place);
}

/** Resolves when waiting replies, and what follows at once from them, have come. */
export const settled = (): Promise<void> => new Promise(resolve => setTimeout(resolve));

/** Taps an element as a player would point at it, by its words; a selector begins with ".", "#" or "[". */
export function tap(what: string, place: ParentNode = document): void {
  const buttons = [...place.querySelectorAll<HTMLElement>("a, button")];
  const button = /^[.#[]/.test(what)
    ? place.querySelector<HTMLElement>(what)
    : buttons.find(each => each.textContent?.trim() === what);
  button?.click();
}

/** The words of each of these elements. */
export const texts = (selector: string, place: ParentNode = document): (string | undefined)[] =>
  [...place.querySelectorAll(selector)].map(textOf);
