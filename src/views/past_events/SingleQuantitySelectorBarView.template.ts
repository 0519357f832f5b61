/*
 * Renders a number between a minus and a plus button, with a confirm button below. It decides
 * nothing itself: the limits, the texts and the look come from the view.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { numberFormat } from "#utils/MathUtil";
import "./SingleQuantitySelectorBarView.css";

/**
 * The two flags disable the step buttons, whereas the confirm button is marked by class_name
 * alone. That is why the view checks the quantity again on a tap.
 */
interface Bar {
  verb: string;
  quantity: number;
  canTakeLess: boolean;
  canTakeMore: boolean;
  button: string;
  class_name: string;
}

export const singleQuantityBar = (bar: Bar): TemplateResult => html`
  <p>How many do you want to ${bar.verb}?</p>
  <div class="stepper">
    <button type="button" class="minusButton quickTaps panel" aria-label="One less" ?disabled=${!bar.canTakeLess}>−</button>
    <b role="status">${numberFormat(bar.quantity)}</b>
    <button type="button" class="plusButton quickTaps panel" aria-label="One more" ?disabled=${!bar.canTakeMore}>+</button>
  </div>
  ${aquaButton({ text: bar.button, class_name: `itemPurchaseConfirm medium fluid ${bar.class_name}` })}`;
