import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { type Data, setData } from "#ui/setData";
import type { Content } from "#utils/markup";
import "./switch.css";

interface Switch {
  label: Content;
  /** What a screen reader says, where the label alone says too little. */
  aria_label?: string;
  isOn: boolean;
  isDisabled?: boolean;
  /** The class by which the screen's `taps` know the switch. */
  class_name?: string;
  data?: Data;
}

/** A row with a switch. Its taps belong to the view that shows it. */
export const switchRow = ({
  label,
  aria_label,
  isOn,
  isDisabled,
  class_name = "",
  data,
}: Switch): TemplateResult => html`
  <button type="button" role="switch" class="switchRow ${class_name}" aria-checked=${Boolean(isOn)}
    aria-label=${ifDefined(aria_label)}
    aria-disabled=${isDisabled || nothing} ${setData(data)}>
    <span class="label">${label}</span> <span class="slider" aria-hidden="true"></span>
  </button>`;
