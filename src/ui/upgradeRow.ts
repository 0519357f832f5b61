import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import { costList } from "#ui/cost";
import { row } from "#ui/row";
import type { Content } from "#utils/markup";
import "./upgradeRow.css";

interface Upgrade {
  class_name?: string;
  /** A picture on a tile of `ui/art`. */
  image: Content;
  name: Content;
  description: Content;
  costs: readonly Cost[];
  /** Adds how many of each the player has. */
  showsOwned?: boolean;
  /** The step has been built, and costs nothing any more. */
  isDone: boolean;
  /** A button at the right, or the word that it is done. */
  side: Content;
}

/** One step of something that the player builds: what it brings, what it costs, and the button for it. */
export const upgradeRow = ({
  class_name = "",
  costs,
  showsOwned,
  isDone,
  ...upgrade
}: Upgrade): TemplateResult =>
  row(upgrade.image, upgrade.name, {
    class_name: `card upgradeRow ${isDone ? "done" : ""} ${class_name}`,
    text: upgrade.description,
    side: upgrade.side,
    below:
      costs.length > 0
        ? html`<div class="panel">${costList(costs, { showsOwned, isPaid: isDone })}</div>`
        : nothing,
  });
