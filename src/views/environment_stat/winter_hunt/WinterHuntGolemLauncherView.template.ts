/*
 * Draws the page for building and launching a golem from one record, and keeps no state of its
 * own. The view works out beforehand what is chosen, worn and possible; the templates turn that
 * into text, pictures and class names. No handlers are attached here: the view finds a tap by the
 * element's class, and data attributes tell it which golem or item was meant. Renaming a class
 * here therefore means changing the view's taps too. The upgrade page borrows the row of golem
 * tiles and adds a price to each.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Destination, Golem } from "#models/locationStats/winter_hunt";
import type { OwnedItem } from "#models/ownedItem";
import { golemFigure } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemView";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { switchRow } from "#ui/switch";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./WinterHuntGolemLauncherView.css";

/**
 * An item with a switch. Whether the switch is on isn't kept here but in the golem's has_hat and
 * has_scarf; canWear merely says whether it may be moved.
 */
interface Clothing extends OwnedItem {
  canWear: boolean;
}

interface Launcher {
  golems: Golem[];
  golem: Golem;
  /** The golem is at home and can be built. */
  isHome: boolean;
  destination: Destination | undefined;
  /**
   * The parts with the number that is needed of each. With 3 in stock and 10 needed, the tile
   * reads "3 / 10" and is marked as missing; with exactly 10 it is not.
   */
  parts: (OwnedItem & { needed: number })[];
  snow: OwnedItem;
  hat: Clothing;
  scarf: Clothing;
}

export const golemLauncher = (data: Launcher): TemplateResult => {
  const { golems, golem, isHome, destination, parts, snow, hat, scarf } = data;
  return html`
    ${golemTiles(golems, golem.slot)}
    <section class="card">
      <button type="button" class="destinationButton" aria-disabled=${golem.environment ? "true" : nothing}>
        ${destination ? picture(destination.header, destination.name, "sky") : nothing}
        <b>${destination ? markup(destination.name) : "Pick a Destination!"}</b>
      </button>
      <div class="making">
        <button type="button" class="recyclerButton" aria-label="Golem Recycler">
          ${parts.map(part =>
            itemTile(
              { ...part, quantity: `${numberFormat(part.quantity)} / ${part.needed}` },
              { class_name: part.quantity < part.needed ? "missing" : "" },
            ),
          )}
          ${itemTile(snow)}
        </button>
        ${golemFigure(golem)}
      </div>
      ${aquaButton({ text: "Randomize", class_name: `randomizeButton quickTaps small fluid ${isHome ? "blue" : "disabled"}` })}
      <h3>Add bonus loot with a Magical Hat and Scarf!</h3>
      ${clothing(hat, "hatSwitch", golem.has_hat)}
      ${clothing(scarf, "scarfSwitch", golem.has_scarf)}
      ${aquaButton({ text: launchWords(data), class_name: `launchButton medium fluid ${golem.can_build ? "gold" : "disabled"}` })}
    </section>`;
};

/** The button wears what the golem wears. */
const launchWords = ({ golem, hat, scarf }: Launcher): Content => [
  golem.has_hat ? picture(hat.thumbnail) : nothing,
  " Launch ",
  golem.has_scarf ? picture(scarf.thumbnail) : nothing,
];

/** The three golems; a tap chooses one. `more`: content below each. */
export const golemTiles = (
  golems: readonly Golem[],
  chosen: number,
  more: (golem: Golem) => Content = () => nothing,
): TemplateResult => html`
  <nav class="golemTiles">
    ${golems.map(
      golem => html`
        <button type="button" class="card golemTile" data-slot=${golem.slot} aria-pressed=${golem.slot === chosen}>
          ${golemFigure(golem)} <b>Level ${golem.level}</b> ${more(golem)}
        </button>`,
    )}
  </nav>`;

/**
 * Tile and switch are two separate targets: a tap on the tile is answered by its type, one on the
 * switch by class_name. A golem that is away can show its switch on and disabled at once, since
 * isOn comes from the golem and isDisabled from canWear.
 */
const clothing = (item: Clothing, class_name: string, isOn: boolean): TemplateResult => html`
  <div class="clothing">
    ${itemTile(item, { class_name: "winterItem", data: { type: item.type } })}
    ${switchRow({ label: markup(item.name), isOn, isDisabled: !item.canWear, class_name })}
  </div>`;
