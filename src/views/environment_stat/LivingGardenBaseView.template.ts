import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import { advice } from "#ui/advice";
import { picture, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { itemWithName } from "#ui/withName";
import { itemHref } from "#utils/link";
import { formatShortHand } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import "./LivingGardenBaseView.css";

/** A charm that helps in some states of the place. */
export interface Charm extends OwnedItem {
  /** The charm should be armed now and isn't, or the other way round. */
  isWrong: boolean;
}

export interface DesertPage {
  scene: Content;
  /** A card that only this place has. */
  panel?: Content;
  /** The reason why the armed bait is the wrong one. */
  baitWarning: string | false | undefined;
  /** The power type that the trap lacks. */
  missingPower: string | undefined;
  charms: readonly Charm[];
  /** The cheese at the end of the steps. */
  goal?: readonly TemplateResult[];
  steps: readonly TemplateResult[];
}

interface Surroundings {
  essences: readonly OwnedItem[];
  hasRiftDetector: boolean;
}

/** The page that the three places of the desert share. */
export const desertPage = ({
  essences,
  hasRiftDetector,
  ...page
}: DesertPage & Surroundings): TemplateResult => html`
  ${page.scene}
  ${advice(
    page.baitWarning ? { text: page.baitWarning, href: "#/inventory/hint/bait" } : undefined,
    page.missingPower !== undefined && {
      text: html`You'll need a <b>${page.missingPower}</b> Trap if you want to have any chance at catching mice in this location!`,
      href: "#/inventory/hint/weapon",
    },
  )}
  ${page.panel}
  <section class="card charms">${page.charms.map(charmBox)}</section>
  ${page.goal ? html`<nav class="card steps goal">${page.goal}</nav>` : nothing}
  <nav class="card steps">${page.steps}</nav>
  <section class="card essences">
    <h2>Essences</h2>
    <div>${essences.map(essence)}</div>
    ${hasRiftDetector ? nothing : RIFT_NOTICE}
  </section>`;

const RIFT_NOTICE = html`
  <a class="leadsOn riftNotice" href="#/shops/map_piece">
    <span>Collect 5 <b>Dol Essences</b> and buy a <b>Rift Detector</b> from the Cartographer to gain access to the <b>Duvidaz Rift</b>!</span>
  </a>`;

const charmBox = (charm: Charm): TemplateResult => html`
  <button type="button" class="panel armingButton ${charm.isArmed ? "armed" : "disarmed"} ${charm.isWrong ? "warn" : ""}"
    data-type=${charm.type}>
    ${itemTile(charm, { format: formatShortHand })}
    <span class="name">${markup(charm.name)}</span>
    <span class="state ${charm.isWrong ? "warning" : charm.isArmed ? "good" : ""}">${charm.isArmed ? "armed" : "not armed"}</span>
    ${charm.isArmed || charm.quantity === 0 ? nothing : html`<span class="aquaButton small green">Arm</span>`}
  </button>`;

/** An essence. The first one is found; each of the others is made of the one before. */
const essence = (item: OwnedItem, index: number): TemplateResult =>
  itemWithName(item, {
    format: formatShortHand,
    ...(index === 0
      ? itemInfo(item)
      : { href: `#/crafting/recipe/${item.type.replace("_crafting_item", "_recipe")}` }),
  });

interface Step {
  title: string;
  image: Content;
  text: Content;
  /** What a tap does: a class of the view's taps with the item's type, or an address. */
  tap: { class_name: string; type: string } | { href: string };
}

const step = ({ title, image, text, tap }: Step): TemplateResult => {
  const content = html`<span class="title">${title}</span> ${image} <span class="text">${text}</span>`;
  return "href" in tap
    ? html`<a class="panel step" href=${tap.href}>${content}</a>`
    : html`<button type="button" class="panel step ${tap.class_name}" data-type=${tap.type}>${content}</button>`;
};

const itemStep = (
  title: string,
  class_name: string,
  item: OwnedItem,
  text: Content,
): TemplateResult =>
  step({
    title,
    image: itemTile(item, { format: formatShortHand }),
    text,
    tap: { class_name, type: item.type },
  });

const named = (item: OwnedItem, ending = ""): string => `${plainText(item.name)}${ending}`;

/** Steps through the desert. `ending`: the plural of the item's name. */
export const steps = {
  collect: (item: OwnedItem, ending?: string) =>
    itemStep("Collect", "collect", item, html`Collect <b>${named(item, ending)}</b> here`),
  collectElsewhere: (item: OwnedItem, place: string, ending?: string) =>
    itemStep(
      "Travel",
      "collect",
      item,
      html`Collect ${named(item, ending)} from the <b>${place}</b>`,
    ),
  purchase: (item: OwnedItem) =>
    itemStep("Purchase", "purchase", item, html`Purchase <b>${named(item)}</b>`),
  arm: (item: OwnedItem) =>
    itemStep("Purchase", "armingButton", item, html`Purchase <b>${named(item)}</b>`),
  search: (item: OwnedItem, text: Content) =>
    step({
      title: "Search",
      image: itemTile(item, { format: formatShortHand }),
      text,
      tap: { href: itemHref(item.id) ?? "#/inventory/categories/" },
    }),
  catchMouse: (mouse: MouseModel | undefined, isLured: boolean, text: Content) =>
    step({
      title: "Catch!",
      image: picture(
        mouse?.get(isLured ? "thumbnail" : "thumbnail_grey"),
        mouse?.get("name"),
        isLured ? "wood" : "steel",
      ),
      text,
      tap: { href: `#/mice/${mouse?.get("group") ?? ""}/${mouse?.get("type") ?? ""}` },
    }),
  travel: (place: EnvironmentModel | undefined, title: string, text: Content) =>
    step({
      title,
      image: pictureOf(place?.attributes),
      text,
      tap: { href: "#/map" },
    }),
};

/** A button over the scene that tells more. `isWide`: it covers the whole scene. */
export const sceneHelp = (tip: string, isWide = false): TemplateResult =>
  html`<button type="button" class="tipButton helpButton ${isWide ? "wide" : ""}" data-tiptype=${tip} aria-label="Help"></button>`;

/** The present state, below the scene. A tap tells the same as one on the scene. */
export const news = (tip: string, text: Content): TemplateResult =>
  html`<button type="button" class="news tipButton" data-tiptype=${tip}>${text}</button>`;
