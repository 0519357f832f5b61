/*
 * Turns an adventure's goal into words, a picture and sometimes a link. The goal's category picks
 * a function from a table, which looks up the goal's types in the object factory. The goal's
 * custom name and picture then go before what was found there.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import type { AdventureGoal } from "#models/Adventure";
import { itemHref } from "#utils/link";
import { type Content, markup } from "#utils/markup";

interface AdventureGoalDisplay {
  text: Content;
  thumbnail?: string;
  /** The address where the player reads more. */
  href?: string;
}

/** A goal in words and with its picture. Fields that the catalogue lacks stay empty. */
export function makeGoalData(
  { category, type, custom }: AdventureGoal,
  gender?: string,
): AdventureGoalDisplay {
  // One type or a list of them both become a list. An unlisted category or a failed lookup ends in
  // an empty text.
  const display = describe[category]?.([type].flat(), gender) ?? { text: "" };
  // The spread comes first, so that a custom name keeps the link.
  return {
    ...display,
    text: custom.name ? markup(custom.name) : display.text,
    thumbnail: custom.thumb || display.thumbnail,
  };
}

type Describe = (types: string[], gender?: string) => AdventureGoalDisplay | undefined;

const describe: Record<AdventureGoal["category"], Describe> = {
  min_title([type], gender) {
    const title = globals.objectFactory.getTitle(type);
    return (
      title && {
        text: html`Obtain the title of <b>${markup(title.getTitle(gender))}</b>`,
        thumbnail: title.getTitleIcon(gender),
      }
    );
  },
  mouse([type]) {
    const mouse = globals.objectFactory.getMouse(type)?.attributes;
    return (
      mouse && {
        text: html`Catch <b>${markup(mouse.name)}</b>`,
        thumbnail: mouse.thumbnail,
        href: `#/mice/${mouse.group}/${mouse.mouse_id}`,
      }
    );
  },
  item(types) {
    // Unknown types drop out: of A, B and C without A, "Get B OR C" remains, with B's picture and
    // link.
    const items = types.flatMap(type => globals.objectFactory.getItem(type)?.attributes ?? []);
    const [first] = items;
    const names = items.map(({ name }, index) => [
      index > 0 ? html` <span class="or">OR</span> ` : "",
      html`<b>${markup(name)}</b>`,
    ]);
    return (
      first && {
        text: html`Get ${names}`,
        thumbnail: first.thumbnail,
        href: itemHref(first.item_id),
      }
    );
  },
};
