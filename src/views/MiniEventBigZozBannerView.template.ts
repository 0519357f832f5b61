/*
 * Draws the event's banner with its countdown, the row of kegs, the tonic switch and a speech
 * bubble below. The data comes ready from the view, which finds the buttons by their classes
 * `portrait`, `tonicToggle` and `infoButton`. `shopButton` is shared with the event's popup, so
 * both lead to the shop in the same way.
 */
import { html, type TemplateResult } from "lit-html";
import { type CountedItem, eventBanner } from "#templates/views/camp_banners/banner";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { itemHref, link } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { plainText } from "#utils/markup";
import cook from "~icons/bone/cook";
import pepper from "~icons/cloth/chili-pepper";
import tonic from "~icons/ember/standing-potion";
import cactus from "~icons/leaf/cactus";
import barrel from "~icons/wood/barrel";
import "./MiniEventBigZozBannerView.css";

interface BigZozSpiceRack {
  /**
   * The `type` is what a keg's link is built from.
   */
  kegs: (CountedItem & { type: string })[];
  isTonicActive: boolean;
  countdown: HTMLElement;
  bubble: "zoz" | "tonic" | undefined;
  /** The player is where Zoz's shop is. */
  isInArea: boolean;
  /** The id of the shop's location. */
  riverId: number | undefined;
}

/**
 * An empty keg gets the class `disabled` but stays a link to its item. The portrait has the class
 * `animate` for either bubble, the tonic's too.
 */
export const bigZozSpiceRack = (rack: BigZozSpiceRack): TemplateResult => {
  // Marks the kegs as well as the switch while the tonic is on.
  const active = rack.isTonicActive ? "active" : "";
  return eventBanner({
    className: "bigZozSpiceRack",
    title: html`
      Big Zoz's Spice Shack is back! ${rack.countdown}
      ${aquaButton({ text: "INFO", class_name: "infoButton brown tiny" })}`,
    scenery: [cactus, pepper, barrel],
    content: html`
      <div class="rack">
        <button type="button" class="portrait ${rack.bubble ? "animate" : ""}" aria-label="Big Zoz">${drawing(cook)}</button>
        ${rack.kegs.map(
          keg => html`
            <a class="keg ${active} ${keg.quantity < 1 ? "disabled" : ""}" href=${itemHref(keg.type)}
              aria-label=${plainText(keg.name)}>
              ${pictureOf(keg, "gold")} <b>${numberFormat(keg.quantity)}</b>
            </a>`,
        )}
        <button type="button" class="tonicToggle ${active}" aria-label="Wild Tonic">
          ${drawing(tonic)} <span class="state">${rack.isTonicActive ? "On" : "Off"}</span>
        </button>
      </div>
      ${bubble(rack)}`,
  });
};

/**
 * At most one bubble is drawn, since `bubble` holds a single name; undefined draws none.
 */
function bubble(rack: BigZozSpiceRack): TemplateResult | undefined {
  const { bubble } = rack;
  if (bubble === "tonic")
    return html`<p class="bubble tonic" role="status">Wild Tonic can only be used in Zever Ozivez.
      Head to the river, plains, quarry, or geyser to use it!</p>`;
  // This bubble holds a button, which leads to the shop if the player is in the area and to its
  // location on the map if not.
  if (bubble === "zoz")
    return html`
      <div class="bubble" role="status">
        <p>I'm Zozeline, but my friends call me <b>Big Zoz</b>, and you can too! Swing by my shop if you want to trade.</p>
        ${shopButton(rack, "small")}
      </div>`;
  return undefined;
}

/** A button to Zoz's shop, or to the location where it stands. */
export const shopButton = (
  { isInArea, riverId }: Pick<BigZozSpiceRack, "isInArea" | "riverId">,
  size: string,
): TemplateResult =>
  aquaButton(
    isInArea
      ? { text: "Visit General Store", class_name: `blue ${size}`, href: "#/shops/general" }
      : { text: "Travel", class_name: `green ${size}`, href: link`#/map/${riverId}` },
  );
