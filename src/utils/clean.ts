import DOMPurify, { type Config } from "dompurify";
import { findEnvironmentImage } from "#vars/environmentImages";

/**
 * What foreign markup may hold, and nothing else. It can contain names that hunters have given themselves: so
 * nothing leaves its line, looks like a part of the game, or answers a tap except by leading on as a link.
 */
const WORDS: Config = {
  ALLOWED_TAGS:
    "a b big blockquote br center code dd del div dl dt em font h1 h2 h3 h4 h5 h6 hr i ins li ol p pre s small span strike strong sub sup tt u ul wbr".split(
      " ",
    ),
  ALLOWED_ATTR: ["class", "href"],
  ALLOW_DATA_ATTR: false,
  ALLOW_ARIA_ATTR: false,
};

/** News posts of the staff may also have pictures and tables, and name the products that they sell. */
const NEWS: Config = {
  ...WORDS,
  ALLOWED_TAGS: [
    ...(WORDS.ALLOWED_TAGS ?? []),
    ..."caption figcaption figure img table tbody td tfoot th thead tr".split(" "),
  ],
  ALLOWED_ATTR: [
    ..."alt class colspan height href rowspan src width".split(" "),
    ...["data-type", "data-type-android", "data-type-ios"],
  ],
};

/**
 * Classes that mean something to the game: a link, a product, and a place's picture with the type of the
 * place.
 */
const CLASSES = ["fauxLink", "donationButton", "environmentImage"];
const isKnown = (name: string): boolean =>
  CLASSES.includes(name) || findEnvironmentImage([name]) !== undefined;

DOMPurify.addHook("afterSanitizeAttributes", element => {
  const classes = [...element.classList].filter(isKnown);
  if (classes.length > 0) element.className = classes.join(" ");
  else element.removeAttribute("class");
  leadOutside(element);
});

/**
 * Opens a link outside the game: in its place another page would leave a player in a phone app without a way
 * back.
 */
function leadOutside(element: Element): void {
  if (!(element instanceof HTMLAnchorElement) || !element.hasAttribute("href")) return;
  if (element.href.split("#")[0] === location.href.split("#")[0]) return;
  element.target = "_blank";
  element.rel = "noopener";
}

export const clean = (text: string, isNews: boolean): string =>
  DOMPurify.sanitize(text, isNews ? NEWS : WORDS);
