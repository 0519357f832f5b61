import { html, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { picture } from "#ui/art";
import { hunterRow } from "#ui/hunter";
import { favouriteStar } from "#ui/star";
import { formatShortHand } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./mapHunterRow.css";

interface MapHunter {
  sn_user_id: string;
  name: string;
  place: { name?: string | undefined; icon?: string | undefined };
  /** The number of clues that the hunter has found on all maps. */
  map_num_clues_found: number;
  map_num_maps_dusted: number;
  is_favourite: boolean;
}

/** A hunter in the lists of a map's owner: where they are, and what they have done on maps. */
export const mapHunterRow = (hunter: MapHunter, below: Content): TemplateResult =>
  hunterRow(hunter, {
    class_name: "card mapHunterRow",
    text: html`
      <span class="fact">${picture(hunter.place.icon, hunter.place.name)} ${markup(hunter.place.name)}</span>
      ${count("map_clue_stat_item", hunter.map_num_clues_found, "clues")}
      ${count("rare_map_dust_stat_item", hunter.map_num_maps_dusted, "maps dusted")}`,
    side: favouriteStar(hunter.is_favourite, hunter.name),
    below,
  });

const count = (type: string, number: number, unit: string): TemplateResult => {
  const item = globals.objectFactory.getItem(type);
  return html`
    <span class="fact" role="img" aria-label="${number} ${unit}">
      ${picture(item?.get("thumbnail"))} <b>${formatShortHand(number)}</b>
    </span>`;
};
