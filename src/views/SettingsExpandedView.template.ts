/*
 * Draws a tree of settings as nested switch rows, with the egg's element below the card. rows
 * calls itself for children, so the tree may have any depth. Children of a setting that is off
 * stay in the page but are inert, so they can't be focused or tapped while folded away.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { SettingKey } from "#core/UserSettings";
import { switchRow } from "#ui/switch";
import type { SettingsTree } from "#views/settingsTrees";
import "./SettingsExpandedView.css";

type IsOn = (key: SettingKey) => boolean;

export const settingsList = (
  settings: SettingsTree,
  isOn: IsOn,
  egg: HTMLElement,
): TemplateResult => html`<div class="card">${rows(settings, isOn)}</div> ${egg}`;

/** The switches of settings. While a setting is off, those below it are folded away. */
const rows = (settings: SettingsTree, isOn: IsOn): TemplateResult[] =>
  (Object.entries(settings) as [SettingKey, NonNullable<SettingsTree[SettingKey]>][]).map(
    ([key, { name, children }]) => html`
      ${switchRow({ label: name, isOn: isOn(key), data: { settingkey: key } })}
      ${
        children
          ? html`<div class="children ${isOn(key) ? "open" : ""}" ?inert=${!isOn(key)}>
              <div>${rows(children, isOn)}</div>
            </div>`
          : nothing
      }`,
  );
