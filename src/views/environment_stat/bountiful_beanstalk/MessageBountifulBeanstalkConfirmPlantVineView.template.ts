/*
 * Words the last question before a vine is planted, from the vine, the embellishments and the bait
 * setting alone. Its two buttons carry the classes that the popup's tap handlers listen for.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BeanstalkVine, CastleEmbellishment } from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MessageBountifulBeanstalkConfirmPlantVineView.css";

/**
 * Without embellishments both the words that introduce them and the list are left out. The setting
 * is tested twice and has to agree: "standardBait" reads "standard bait will be armed", and any
 * other value reads "bait will be disarmed".
 */
export const confirmVine = (
  { name, destination_name }: BeanstalkVine,
  embellishments: readonly CastleEmbellishment[],
  setting: BaitSetting,
): TemplateResult => html`
  ${popupTitle("Are you ready to plant this vine?")}
  <p>You will ascend a <b>${markup(name)}</b> to visit the <b>${markup(destination_name)}</b>
    ${embellishments.length > 0 ? "with the following active embellishments:" : nothing}</p>
  ${
    embellishments.length > 0
      ? html`<ul>${embellishments.map(
          each =>
            html`<li>${picture(each.cost[0]?.image_url, each.name)} ${markup(each.name)}</li>`,
        )}</ul>`
      : nothing
  }
  <p>After leaving the castle, you'll return to the beginning of a new zone on the Beanstalk and your
    ${setting === "standardBait" ? "standard bait" : "bait"} will be <b>${setting === "standardBait" ? "armed" : "disarmed"}</b>.</p>
  <div class="vineAnswers">
    ${aquaButton({ text: "Not yet", class_name: "continueButton medium fluid blue" })}
    ${aquaButton({ text: "I'm ready!", class_name: "confirmButton medium fluid gold" })}
  </div>`;
