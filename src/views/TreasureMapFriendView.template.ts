/*
 * Draws the card of a hunter on a map: their name, title, location and clues, and the buttons that
 * suit their relation to the player. The hunter's record supplies the personal facts, while the
 * map supplies the seat and the counts for this hunter.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { MapSeat, TreasureMapRecord } from "#models/TreasureMapRecord";
import type { UserModel } from "#models/UserModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { favouriteStar } from "#ui/star";
import { profileHref } from "#utils/HunterLinks";
import { markup } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import captain from "~icons/things/crown-gold";
import "./TreasureMapFriendView.css";

interface Card {
  hunter: UserModel;
  map: TreasureMapRecord;
  snuid: string;
  /**
   * Undefined when the hunter has no seat. The owner and dust lines, the star and the transfer
   * button are then left out, but the rest of the card is still drawn.
   */
  seat: MapSeat | undefined;
  /** The player's `sn_user_id`. */
  me: string | undefined;
}

export function hunterCard({ hunter, map, snuid, seat, me }: Card): TemplateResult {
  const { first_name, middle_name, last_name } = hunter.attributes;
  // Players get neither a star nor a transfer button on their own card.
  const isMe = snuid === me;
  // Empty or absent parts are dropped before joining, so a missing middle name leaves no double
  // space.
  const name = [first_name, middle_name, last_name].filter(Boolean).join(" ");
  const title = hunter.getTitle();
  // Comes from the hunter's inventory, unlike the count for this map, which is looked up in
  // `map.clues` by `snuid` and falls back to 0.
  const allClues = hunter.getInventory().getNumOfItemByType("map_clue_stat_item");
  // The map's class changes just the label; the number beside it is the same `map.clues` entry.
  const goals = map.map_class === "poster" ? "Mice found on this map" : "Clues found on this map";
  return html`
    ${popupTitle(name)}
    ${seat?.owner ? html`<p class="owner">${drawing(captain)} <b>Map Owner</b></p>` : nothing}
    ${seat?.is_upgrader ? html`<p><b>Dusted the map</b></p>` : nothing}
    <div class="portrait ${seat?.is_upgrader ? "upgrader" : ""}">
      ${picture(getProfilePicture(snuid), name)}
      ${seat?.user_id && !isMe ? favouriteStar(seat.is_favourite, name) : nothing}
    </div>
    <p class="hunterTitle">
      ${title ? html`<img src=${hunter.getTitleIcon() ?? ""} alt=""> ${markup(title.getTitle(hunter.getGender()))}` : nothing}
    </p>
    <p>Location: <b>${markup(hunter.getEnvironment()?.get("name"))}</b></p>
    <p>
      ${goals}: <b>${map.clues[snuid] ?? 0}</b><br>
      All-time clues found: <b>${allClues}</b><br>
      All-time maps dusted: <b>${map.dust[snuid] ?? 0}</b>
    </p>
    <div class="buttons">
      ${
        map.is_owner && !isMe && seat
          ? aquaButton({ text: "Make Owner", class_name: "transferButton green small" })
          : nothing
      }
      ${aquaButton({ text: "View Profile", class_name: "blue small", href: profileHref(snuid) })}
    </div>`;
}
