/*
 * Renders a meadow scene, a notice about the Spring Hunt and a row for each place with the title
 * that it requires. The rows come ready from the view, which has already compared the player's
 * title.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import meadow from "#scenes/meadow";
import { drawing, picture } from "#ui/art";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import "./MontereyView.css";

/**
 * Title and icon belong to the required title, not to the player's, and are undefined when that
 * title isn't found.
 */
interface Place extends Partial<EnvironmentRecord> {
  title: string | undefined;
  titleIcon: string | undefined;
  /** The place needs a higher title than the player's. */
  isRestricted: boolean;
}

/**
 * A restricted place keeps its row and its requirement but gets no href, so it can't be opened
 * from here.
 */
export const monterey = (places: readonly Place[]): TemplateResult => html`
  ${sceneFrame(drawing(meadow()))}
  <section class="card notice">
    <h2>Spring Hunt mice are on the loose!</h2>
    <p>Collect Marshmallow Monterey at locations listed below to hunt for Spring Hunt mice or purchase charms from Charm Shoppes.</p>
  </section>
  <section class="card">
    ${places.map(({ environment_id, name = "", thumbnail, title = "", titleIcon, isRestricted }) =>
      row(picture(thumbnail, name), markup(name), {
        class_name: isRestricted ? "restrict disabled" : "",
        href: isRestricted ? undefined : `#/map/${environment_id}`,
        text: html`Requires <b>${markup(title)}</b>`,
        side: picture(titleIcon, title),
      }),
    )}
  </section>`;
