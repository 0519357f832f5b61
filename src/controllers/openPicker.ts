import { openScreen } from "#controllers/openScreen";
import type { SearchListOptions, SearchRow } from "#views/GenericSearchView";

type ScreenOf<Reply> = Parameters<typeof openScreen<Reply>>[0];

interface Picker<Row extends SearchRow, Reply>
  extends Omit<SearchListOptions<Row>, "data">,
    Pick<ScreenOf<Reply>, "title" | "navButton" | "backHref" | "address" | "message" | "request"> {
  /** Undefined: they can't be had now, and the player stays on the old screen. */
  rows: (reply: Reply) => readonly Row[] | Promise<readonly Row[] | undefined>;
  /** Default: leather. */
  backdrop?: "wood" | "blueprint";
}

/**
 * Lets the player find one thing among many by its name, on a screen of its own. A row leads to its `href` or
 * hands its `ident` to `callback`. Back leads to where the screen was opened.
 */
export function openPicker<Row extends SearchRow, Reply = undefined>(
  picker: Picker<Row, Reply>,
): Promise<void> {
  const { title, navButton, backHref, address, message, request, rows, backdrop, ...list } = picker;
  return openScreen<Reply>({
    title,
    navButton,
    backHref,
    address,
    message,
    request,
    back: true,
    view: async reply => {
      const data = await rows(reply);
      if (!data) return undefined;
      const { GenericSearchView } = await import("#views/GenericSearchView");
      return new GenericSearchView<Row>({ ...list, data });
    },
    showHeader: false,
    scrollerClassNames: backdrop && [backdrop],
  });
}
