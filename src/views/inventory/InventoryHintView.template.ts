/*
 * Draws the page for one slot of the trap: what is armed, then the suggestions, then a way to find
 * more. All of it comes from one Suggestions object, whose slot also selects the texts in WORDS.
 * The skin slot differs from the others: it has a message of its own for an empty list and gets no
 * footer.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import type { TrapComponent } from "#models/trapComponent";
import { componentRow } from "#templates/views/inventory/componentRow";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { itemPortrait } from "#ui/itemPortrait";
import { row } from "#ui/row";
import { trapPart } from "#ui/trapPart";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./InventoryHintView.css";

interface Suggestions {
  slot: TrapSlot;
  /**
   * Undefined brings up the row that says nothing is armed, and then isUseless has no effect.
   */
  armed: TrapComponent | undefined;
  /** The armed item does nothing here. */
  isUseless: boolean;
  /**
   * Undefined leaves the box out. The view fills it for the weapon slot only.
   */
  skins: SkinsBox | undefined;
  /**
   * Already cut to the number to be shown. hasMore tells whether the collection goes on after
   * them.
   */
  rows: TrapComponent[];
  hasMore: boolean;
  /**
   * Matters for the trinket slot only, where the footer checks it first.
   */
  canUseCharms: boolean;
  /** The player owns some items of this kind, whether they suit or not. */
  ownsSome: boolean;
}

export interface SkinsBox {
  /**
   * May be an empty record, when the view finds no item for the skin.
   */
  skin: Partial<ItemRecord>;
  isArmed: boolean;
  /** The number of skins for the armed weapon. */
  count: number;
}

/**
 * The optional texts are read by the footer alone, so the skin slot does without them.
 */
interface Words {
  title: string;
  /** The text without an armed item. */
  none: string;
  /** The plural of the items' name. */
  noun?: string;
  /** The text of the button that shows all of them. */
  all?: string;
  /** Tells where to get some, with the button that leads there. */
  advice?: string;
  shop?: string;
}

const HERE = "Suggested for Your Location";
const SMITH = { advice: "Visit a Trapsmith to purchase one.", shop: "Visit Trapsmith" };

const WORDS: Record<TrapSlot, Words> = {
  bait: {
    title: HERE,
    none: "You do not have any cheese armed.",
    noun: "bait",
    all: "View all cheese",
    advice: "Purchase some from a Cheese Shoppe.",
    shop: "Visit Shoppe",
  },
  trinket: {
    title: "Charms Available",
    none: "You do not have any charms armed.",
    noun: "charms",
    all: "View all charms",
    advice: "Purchase some from a Charm Shoppe.",
    shop: "Visit Shoppe",
  },
  weapon: {
    title: "Suggested for Your Bait and Location",
    none: "You do not have a weapon armed.",
    noun: "traps",
    all: "View all traps",
    ...SMITH,
  },
  base: {
    title: HERE,
    none: "You do not have a base armed.",
    noun: "bases",
    all: "View all bases",
    ...SMITH,
  },
  skin: { title: "Skins Available", none: "You do not have a trap skin armed." },
};

/**
 * Slots without an entry have no words for the warning, which appears only below an armed item.
 */
const USELESS: Partial<Record<TrapSlot, string>> = {
  weapon: "This weapon won't have any effect here!",
  bait: "This cheese won't attract any mice here!",
};

export const suggestions = (page: Suggestions): TemplateResult => html`
  <section class="current card">
    <h2>Currently Armed</h2>
    ${
      page.armed
        ? html`
          ${componentRow(page.armed, "armed")}
          ${page.isUseless ? html`<p class="warning">${USELESS[page.slot]}</p>` : nothing}`
        : nothingArmed(page.slot)
    }
    ${page.skins ? skinsBox(page.skins) : nothing}
  </section>
  <h2>${WORDS[page.slot].title}</h2>
  ${page.rows.map(component => componentRow(component, "short"))}
  ${
    page.slot === "skin" && page.rows.length === 0
      ? emptyPage("This trap does not have any skins")
      : nothing
  }
  ${
    page.hasMore
      ? aquaButton({ text: "SHOW MORE SUGGESTIONS", class_name: "showMore blue medium fluid" })
      : nothing
  }
  ${page.slot === "skin" ? nothing : footer(page)}`;

/**
 * Missing cheese is the one case that gets the "warned" class.
 */
const nothingArmed = (slot: TrapSlot): TemplateResult =>
  row(trapPart(slot, undefined), WORDS[slot].none, { class_name: slot === "bait" ? "warned" : "" });

/**
 * Leads to this same page for the skin slot. With 3 skins and none armed the text is "3 trap skins
 * available for this weapon!"; with one armed it is that skin's name, and the count goes unused.
 */
const skinsBox = ({ skin, isArmed, count }: SkinsBox): TemplateResult =>
  row(itemPortrait(skin), isArmed ? "Trap Skin Armed" : "Arm a Trap Skin", {
    class_name: "leadsOn",
    href: "#/inventory/hint/skin",
    text: isArmed
      ? markup(skin.name)
      : `${count} trap ${pluralize("skin", count)} available for this weapon!`,
  });

/**
 * Ends the page with a button, and with a reason when there are no suggestions. A trinket slot
 * that can't be used yet gets only the hint about the Charm Conduit, so that test comes before the
 * others.
 */
function footer({ slot, rows, ownsSome, canUseCharms }: Suggestions): TemplateResult {
  const { noun, all = "", advice, shop = "" } = WORDS[slot];
  if (slot === "trinket" && !canUseCharms)
    return html`
      <p class="card">Purchase a Charm Conduit from the Mountain to discover this trap component!</p>`;
  // Chooses between the player's own items and the shop. For bait, suggestions or any owned cheese
  // lead to "#/inventory/browse/bait"; with neither, the button leads to "#/shops/bait" and the
  // advice is shown. Owning some without a suggestion gives "You do not own any suggested bait."
  const canBrowse = rows.length > 0 || ownsSome;
  const why = canBrowse
    ? `You do not own any suggested ${noun}.`
    : html`You do not own any ${noun}!<br>${advice}`;
  return html`
    ${rows.length > 0 ? nothing : html`<p class="card">${why}</p>`}
    ${aquaButton({
      text: canBrowse ? all : shop,
      class_name: "gold medium fluid centered",
      href: `#/${canBrowse ? "inventory/browse" : "shops"}/${slot}`,
    })}`;
}
