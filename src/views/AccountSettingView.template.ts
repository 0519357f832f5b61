/*
 * Draws the account's settings as a form: three choices, whose options and present values both
 * come from the account, and a switch for map invites.
 */
import { html, type TemplateResult } from "lit-html";
import type { Account } from "#models/AccountRecords";
import { choice } from "#ui/form";
import { switchRow } from "#ui/switch";

/**
 * The choices' names are more than labels: `AccountSettingView` sends a select's name to the
 * server as the setting's key.
 */
export const accountSettings = (account: Account): TemplateResult => html`
  <div class="card form">
    ${choice({
      label: "Gender",
      name: "gender",
      options: account.gender_options,
      value: account.gender,
    })}
    ${choice({
      label: "Local Time",
      name: "timezone",
      options: account.possible_timezone,
      value: account.timezone,
    })}
    ${choice({
      label: "Local Time Offset",
      name: "timezone_offset",
      options: account.possible_timezone_offsets,
      value: account.timezone_offset,
    })}
    ${switchRow({ label: "Allow map invites from anyone", isOn: account.open_map_invite })}
  </div>`;
