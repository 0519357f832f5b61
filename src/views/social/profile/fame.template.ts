/*
 * Draws two cards of a hunter's profile: the favourite mice with their crowns, and the
 * achievements with two tabs. Nothing is kept here, so another tab shows only when the caller
 * renders again with a new `tab`. The buttons of the first card carry no handlers; whoever renders
 * it has to listen for taps by their classes.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { FavoriteMouseEntry, ProfileReply } from "#models/HunterProfile";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { drawing, picture, pictureOf } from "#ui/art";
import { CROWNS } from "#ui/crown";
import { tabRow } from "#ui/tabRow";
import { tappable } from "#ui/tile";
import { numberFormat } from "#utils/MathUtil";
import { plainText } from "#utils/markup";
import pencil from "~icons/game-icons/pencil";
import "./fame.css";

/** The hunter's favourite mice. On the player's own page, an empty place opens the editor. */
export function favouriteMice(profile: ProfileReply, isOwn: boolean): TemplateResult {
  const mice = profile.favorite_mice_data;
  // The length comes from the limit, not from the list. With a limit of 5 and 3 mice, `mice[3]`
  // and `mice[4]` are undefined and become empty places; mice beyond the limit would not be drawn.
  const places = Array.from({ length: profile.max_num_favorite_crowns });
  return html`
    <section class="card favouriteMice">
      <h2>Favourite Mice</h2>
      ${isOwn ? html`<button type="button" class="editButton" aria-label="Edit favourite mice">${drawing(pencil)}</button>` : nothing}
      <div class="strip">${places.map((_, index) => favourite(mice[index], isOwn))}</div>
    </section>`;
}

function favourite(mouse: FavoriteMouseEntry | undefined, isOwn: boolean): TemplateResult {
  if (!mouse)
    return isOwn
      ? html`<button type="button" class="empty" aria-label="Choose a favourite mouse">+</button>`
      : html`<span class="empty-other"></span>`;
  const { group, type, badge_type, thumb, num_catches } = mouse;
  const name = plainText(mouse.name);
  return html`
    <div class="favourite">
      ${tappable(picture(thumb, name, "wood"), name, { href: `#/mice/${group}/${type}` })}
      ${badge_type ? html`<span class="crown">${drawing(CROWNS[badge_type])}</span>` : nothing}
      <span class="catches">${numberFormat(num_catches)}</span>
    </div>`;
}

interface Achievements {
  /** The name of the open tab. */
  tab: string;
  /**
   * Undefined, or a map without an id, shows as "Not currently on a map".
   */
  map: TreasureMapSummary | undefined;
}

export const achievements = (profile: ProfileReply, { tab, map }: Achievements): TemplateResult => {
  const tabs = [
    { name: "treasureMap", title: "Treasure Map" },
    { name: "tournamentAwards", title: "Tournament Awards" },
  ];
  return html`
    <section class="card achievements">
      ${tabRow(tabs, tab)} ${tab === "treasureMap" ? mapFame(profile, map) : trophies(profile)}
    </section>`;
};

/**
 * A rank of 0 stands for no rank, so it gives "Not Ranked", where 12 gives "#12 in Global Clues".
 */
function mapFame(
  { treasure_map_clues_found: clues, treasure_map_rank: rank }: ProfileReply,
  map: Achievements["map"],
): TemplateResult {
  return html`
    ${
      map?.id
        ? html`<a class="currentMap leadsOn" href="#/treasuremap/id/${map.id}">${pictureOf(map, "gold")} <b>${map.name}</b></a>`
        : html`<p>Not currently on a map</p>`
    }
    <p class="clues"><b>${clues}</b> Clues Found</p>
    <p class="clues">${rank !== 0 ? `#${rank} in Global Clues` : "Not Ranked"}</p>`;
}

/**
 * Without a team the list is taken as empty, whatever `team_trophies` holds, and the tab shows an
 * empty frame.
 */
const trophies = ({ has_team, team_trophies }: ProfileReply): TemplateResult => html`
  <div class="trophies">
    ${(has_team ? team_trophies : []).map(
      ({ image, quantity, css_tag }) => html`
        <span class="trophy ${css_tag}">${picture(image, "", "steel")} <b>${quantity}</b></span>`,
    )}
  </div>`;
