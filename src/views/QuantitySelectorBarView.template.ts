/*
 * Draws the question of how many in one of two forms. With `field` set, the number field takes the
 * place of both the presets and the confirm button; otherwise both are shown.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { numberField } from "#ui/numberField";
import { numberFormat } from "#utils/MathUtil";
import "./QuantitySelectorBarView.css";

interface Bar {
  /** A verb: "buy", "use" … */
  verb: string;
  /**
   * Undefined leaves the line "You can afford" out; 0 still shows it.
   */
  affordable: number | undefined;
  choices: { text: string; isEnabled: boolean }[];
  hasOther: boolean;
  /**
   * Compared with the text of each button, so it has to be a choice's `text` or "Other" to mark
   * one as pressed.
   */
  selected: string | undefined;
  /** The field in which the player types an amount. */
  field: { warning: string } | undefined;
  confirm: { text: string; class_name: string };
}

export const quantityBar = (bar: Bar): TemplateResult => html`
  <p class="howMany">How many do you want to ${bar.verb}?</p>
  ${bar.field ? numberField(bar.field) : presets(bar)}
  ${
    bar.affordable === undefined
      ? nothing
      : html`<p class="caption">You can afford ${numberFormat(bar.affordable)}.</p>`
  }
  ${
    bar.field
      ? nothing
      : aquaButton({
          text: bar.confirm.text,
          class_name: `itemPurchaseConfirm fluid ${bar.confirm.class_name}`,
        })
  }`;

/**
 * `data-index` is the position in `choices`, by which the tap handler finds the choice again, so
 * the order here must match the view's list.
 */
const presets = ({ choices, hasOther, selected }: Bar): TemplateResult => html`
  <div class="presets">
    ${choices.map(
      ({ text, isEnabled }, index) => html`
        <button type="button" class="panel clickForPreSetQty" data-index=${index}
          ?disabled=${!isEnabled} aria-pressed=${selected === text}>${text}</button>`,
    )}
    ${
      hasOther
        ? html`<button type="button" class="panel otherButton" aria-pressed=${selected === "Other"}>Other</button>`
        : nothing
    }
  </div>`;
