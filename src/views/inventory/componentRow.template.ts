/*
 * Builds the row that shows a trap component: its portrait, title, notes and button. Two tables
 * steer the notes: KINDS holds what differs between classifications, and FORMS picks from it the
 * text and the stat bar for the requested form. A component with a golem skips FORMS, since its
 * charge and current stats take that place. The button is chosen apart from both, by what the
 * player owns and whether the item is a skin.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import type { TrapComponent } from "#models/trapComponent";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { itemPortrait } from "#ui/itemPortrait";
import { progressBar } from "#ui/progressBar";
import { type Row, row } from "#ui/row";
import { type Stat, statBar } from "#ui/statBar";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { pluralize, truncate } from "#utils/StringUtil";
import "./componentRow.css";

/**
 * The form of a row. "full" compares the component with others of its kind, "short" suggests it, and "armed"
 * is for the armed one, which can be taken off.
 */
type Form = "full" | "short" | "armed";

/**
 * What a classification adds to the forms. The short form uses the text and stats, the armed form
 * uses armedText, and the full form looks at none of them.
 */
interface Kind {
  /** The text of the short form. */
  text?: (item: Partial<ItemRecord>, quantity: number) => Content;
  stats?: readonly Stat[];
  armedText: (quantity: number, item: Partial<ItemRecord>) => Content;
  /** The trap is never without this part. */
  staysArmed?: boolean;
}

const STATS: readonly Stat[] = ["power", "power_bonus", "luck", "attraction_bonus"];

const KINDS: Record<TrapSlot, Kind> = {
  weapon: {
    stats: ["power", "power_bonus", "luck"],
    armedText: (_, { power_type_name }) => html`
      ${power_type_name ? html`${markup(power_type_name)} Type Weapon<br>` : nothing}
      To change your weapon, simply arm a different one.`,
    staysArmed: true,
  },
  base: {
    stats: STATS,
    armedText: () => "To change your base, simply arm a different one.",
    staysArmed: true,
  },
  trinket: {
    text: (item, quantity) => html`${ofThese(quantity)}${consumption(item)}`,
    stats: STATS,
    armedText: ofThese,
  },
  bait: {
    text: ({ description }, quantity) => html`
      ${shorten(description)}
      <b class="pieces">You have ${numberFormat(quantity)} ${pluralize("piece", quantity)}</b>`,
    armedText: quantity => `You have ${numberFormat(quantity)} pieces`,
  },
  skin: { text: ({ marketing_text }) => shorten(marketing_text), armedText: () => "" },
};

/** A part for the trap, with the button that arms it. A tap beside the button opens its page. */
export function componentRow(component: TrapComponent, form: Form): TemplateResult {
  const { item, owned, golem } = component;
  // The cast asserts that the classification is one of the five keys of KINDS. The short and armed
  // forms take fields straight out of the kind, so they depend on it.
  const kind = KINDS[item.get("classification") as TrapSlot];
  const isNone = item.isSkin() && owned.quantity === 0;
  // Armed wins over disabled, and disabled is kept for skins that the player lacks: an unarmed
  // weapon with quantity 0 gets an empty state.
  const state = owned.isArmed ? "active" : isNone ? "disabled" : "";
  return row(itemPortrait(item.attributes), title(component), {
    class_name: `componentRow ${form} ${form === "armed" ? "" : "card"} ${state}`,
    href: componentPage(component),
    side: form === "armed" && kind.staysArmed ? undefined : button(component, form),
    ...(golem ? chargeOf(golem) : FORMS[form](item.attributes, owned.quantity, kind)),
  });
}

type RowNotes = Pick<Row, "text" | "below">;

const FORMS: Record<Form, (item: Partial<ItemRecord>, quantity: number, kind: Kind) => RowNotes> = {
  full: (item, quantity) => ({
    text: html`${ofThese(quantity)}${consumption(item)}`,
    below: statBar(item),
  }),
  // Either part may be undefined: a weapon has no text function, so its short row has stats alone,
  // while a skin has text and no stats.
  short: (item, quantity, { text, stats }) => ({
    text: text?.(item, quantity),
    below: stats && statBar(item, { stats, isSmall: true }),
  }),
  armed: (item, quantity, { armedText }) => ({ text: armedText(quantity, item) }),
};

/** The component's page. One that the player could buy leads to the store. */
const componentPage = ({ owned, product }: TrapComponent): string | undefined =>
  product === undefined ? itemHref(owned.id) : `#/shops/premium/${product}`;

function button(component: TrapComponent, form: Form): Content {
  const { item, owned, product, golem } = component;
  // Goods other than skins get the arm button even at quantity 0. What falls through is a skin
  // that the player doesn't own, which can't be armed and so gets a link instead.
  if (owned.quantity > 0 || !item.isSkin())
    return armButton(owned, { staysArmed: form !== "armed" || golem !== undefined });
  const isSold = product !== undefined && !golem;
  return aquaButton({
    text: isSold ? "Buy" : "View",
    class_name: `small fluid ${isSold ? "gold" : "blue"}`,
    href: componentPage(component),
    aria_label: plainText(owned.name),
  });
}

/**
 * The charge is a fraction of 1, shown as a percentage with one decimal: 0.4567 becomes 456.7, is
 * rounded to 457, and reads 45.7%.
 */
const title = ({ owned, golem }: TrapComponent): Content =>
  golem
    ? html`${markup(owned.name)} (${Math.round(golem.charge * 1000) / 10}%)`
    : markup(owned.name);

/**
 * Takes the place of text and stat bar in all three forms. The bar counts as charged at exactly 1,
 * so 0.9999 doesn't qualify although the title rounds it to 100%.
 */
const chargeOf = ({ charge, stats }: NonNullable<TrapComponent["golem"]>): RowNotes => ({
  text: progressBar(charge, 1, { class_name: charge === 1 ? "charged" : "" }),
  below: statBar(stats, { stats: STATS, isSmall: true, title: "Current Stats" }),
});

function ofThese(quantity: number): string {
  return `You have ${quantity} of these`;
}

/** The use of a charm, which only charms have. */
function consumption({ consume_method }: Partial<ItemRecord>): Content {
  return consume_method ? html`<br>Consumed Upon: <b>${markup(consume_method)}</b>` : nothing;
}

/** The first words of a text that holds markup. */
function shorten(text: string | null | undefined): string {
  // The markup is removed before the cut, so that the limit of 150 can't split a tag.
  return truncate(plainText(text), 150);
}
