/*
 * Draws one location as a row, with either a travel button or a note that the player is there
 * already.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { aquaButton } from "#ui/aqua_button";
import { itemRow } from "#ui/item";
import { markup } from "#utils/markup";

/**
 * The fields of a location are optional here, and two values that the view works out are added.
 */
interface Row extends Partial<EnvironmentRecord> {
  /** The name of the title that the location requires. */
  title: string | undefined;
  isCurrent: boolean;
}

/**
 * A required title is put in brackets after the name; without one the name stands alone. The
 * button carries the environment_id, from which the view finds the location again.
 */
export const travelRow = (row: Row): TemplateResult =>
  itemRow(
    { name: row.title ? `${row.name} (${row.title})` : row.name, thumbnail: row.thumbnail },
    {
      class_name: "card",
      text: markup(row.description),
      side: row.isCurrent
        ? html`<span class="state good">You are here</span>`
        : aquaButton({
            text: "Travel",
            class_name: "gold small travelButton",
            data: { environment_id: row.environment_id },
          }),
    },
  );
