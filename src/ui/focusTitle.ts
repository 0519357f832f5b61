import { focusBox } from "#ui/focusBox";

/**
 * Moves the focus to the title of a page: a keyboard and a screen reader begin there. The map has no title, and
 * takes the focus itself; an error page is a box.
 */
export function focusTitle(page: HTMLElement | undefined): void {
  const title = page?.querySelector<HTMLElement>("h1, [tabindex='0']");
  if (!title) {
    if (page) focusBox(page);
    return;
  }
  if (title.tabIndex < 0) title.tabIndex = -1;
  title.focus({ preventScroll: true });
}
