import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { isYes } from "#models/Model";
import type { MapSeat, TreasureMapRecord } from "#models/TreasureMapRecord";
import type { UserRecord } from "#models/UserRecord";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { favouriteStar } from "#ui/star";
import { profileHref } from "#utils/HunterLinks";
import { markup } from "#utils/markup";
import { toList } from "#utils/ObjectUtil";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import captain from "~icons/things/crown-gold?raw";
import "./TreasureMapFriendView.css";

interface Card {
  resp: Partial<UserRecord>;
  map: TreasureMapRecord;
  snuid: string;
  seat: MapSeat | undefined;
  /** The player's `sn_user_id`. */
  me: string | undefined;
}

export function hunterCard({ resp, map, snuid, seat, me }: Card): TemplateResult {
  const { first_name, middle_name, last_name, gender, title_id, environment_id } = resp;
  const { objectFactory } = globals;
  const isMe = snuid === String(me);
  const name = [first_name, middle_name, last_name].filter(Boolean).join(" ");
  const title = objectFactory.getTitle(title_id);
  const place = objectFactory.getEnvironment(environment_id);
  const clue = objectFactory.getItem("map_clue_stat_item")?.get("item_id");
  const allClues =
    toList(resp.inventory).find(({ item_id }) => Number(item_id) === Number(clue))?.quantity ?? 0;
  const goals = map.map_class === "poster" ? "Mice found on this map" : "Clues found on this map";
  return html`
    ${popupTitle(name)}
    ${seat?.owner ? html`<p class="owner">${drawing(captain)} <b>Map Owner</b></p>` : nothing}
    ${seat?.is_upgrader ? html`<p><b>Dusted the map</b></p>` : nothing}
    <div class="portrait ${seat?.is_upgrader ? "upgrader" : ""}">
      ${picture(getProfilePicture(snuid), name)}
      ${seat?.user_id && !isMe ? favouriteStar(isYes(seat.is_favourite), name) : nothing}
    </div>
    <p class="hunterTitle">
      ${title ? html`<img src=${title.getTitleIcon(gender) ?? ""} alt=""> ${markup(title.getTitle(gender))}` : nothing}
    </p>
    <p>Location: <b>${markup(place?.get("name"))}</b></p>
    <p>
      ${goals}: <b>${map.clues?.[snuid] ?? 0}</b><br>
      All-time clues found: <b>${allClues}</b><br>
      All-time maps dusted: <b>${map.dust?.[snuid] ?? 0}</b>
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
