/*
 * Draws the page of one treasure map from its record and the user. treasureMap() works out whether
 * the player has a seat and whether the map is still under way, and hands these answers to the
 * sections, which leave themselves out when they don't apply. Goals are split into open and found
 * ones, and mice and items share the same list and entry layout. Nothing here changes the map:
 * buttons and tiles carry classes and data by which taps can be handled elsewhere.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { ownedItem } from "#models/ownedItem";
import {
  type CaughtMapMouse,
  findSeat,
  type MapMouse,
  type MapSeat,
  type TreasureMapRecord,
} from "#models/TreasureMapRecord";
import type { UserModel } from "#models/UserModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { mouseTile } from "#ui/mouse";
import { progressBar } from "#ui/progressBar";
import { favouriteStar } from "#ui/star";
import { tappable } from "#ui/tile";
import { markup, plainText, sentence } from "#utils/markup";
import { groupBy } from "#utils/ObjectUtil";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import captain from "~icons/things/crown-gold";
import "./TreasureMapActiveView.css";

interface Page {
  map: TreasureMapRecord;
  user: UserModel;
  /**
   * Puts a notice above the mice and marks their section as busy; the old lists stay visible
   * meanwhile.
   */
  isUpdating: boolean;
  /** The number of maps on which the player is. */
  numMaps: number;
  /** The number of unread messages on the cork board. */
  numUnread: number;
}

/**
 * Exported so that the same words can be used outside the page; end() shows them on a completed
 * map.
 */
export const COMPLETED =
  "Congratulations! You and your friends completed this map and earned a reward!";

/**
 * The page also works for someone without a seat, such as an invited hunter. That reader sees the
 * map and its goals but no warnings, cork board or leave button.
 */
export function treasureMap(page: Page): TemplateResult {
  const { map, user } = page;
  const me = user.get("sn_user_id");
  // Compared with undefined because findSeat() gives the seat itself, and only its presence
  // matters here.
  const isOnMap = findSeat(map, me) !== undefined;
  // A completed map needs no warnings, upgrade or way to leave, even for its hunters.
  const isUnderWay = isOnMap && !map.is_complete;
  return html`
    ${map.pending_hunters.includes(me) ? invitation(map) : nothing}
    ${
      isUnderWay && map.show_environment_warning
        ? warning("There are no map mice available in this location.")
        : nothing
    }
    ${
      isUnderWay && map.consolation_mode
        ? warning("This map is in consolation mode and you may not be able to complete it.")
        : nothing
    }
    ${header(page, isOnMap)}
    ${dust(page, isUnderWay)}
    ${hunters(page, isOnMap)}
    ${map.map_description ? html`<p class="card">${markup(map.map_description)}</p>` : nothing}
    ${mice(page)} ${items(map)} ${end(map)}
    ${
      isUnderWay && !map.consolation_mode
        ? action(
            "Frustrated? You can stop following this treasure map at any time.",
            "Leave",
            "leaveButton red",
          )
        : nothing
    }`;
}

/**
 * If joining is impossible, the reason takes the place of the question and "Accept" looks
 * disabled. Declining remains possible either way.
 */
const invitation = ({ can_join: canJoin, join_error }: TreasureMapRecord) => {
  return html`
    <section class="card invitation">
      <h2>${canJoin ? "Join this Treasure Map?" : sentence(join_error)}</h2>
      <div class="buttons">
        ${aquaButton({ text: "Decline", class_name: "declineButton red small" })}
        ${aquaButton({
          text: "Accept",
          class_name: `acceptButton small ${canJoin ? "gold" : "disabled"}`,
        })}
      </div>
    </section>`;
};

const warning = (text: string) => html`
  <p class="card warning"><span class="state warning" aria-hidden="true">!</span> ${text}</p>`;

/**
 * The class name decides both the look of the button and which tap handler it gets, so each caller
 * passes its own.
 */
const action = (text: string, button: string, class_name: string) => html`
  <section class="card action">
    <p>${text}</p>
    ${aquaButton({ text: button, class_name: `${class_name} medium` })}
  </section>`;

/**
 * Shows the chest, the settings and, on a completed map, the claim button. Changing the settings
 * is offered to the owner alone.
 */
function header({ map, numMaps }: Page, isOnMap: boolean): TemplateResult {
  // An unknown chest type leaves the picture without a thumbnail; the map's name still labels it.
  const chest = globals.objectFactory.getItem(map.chest_type);
  // The mode is a key into the names that come with the same record.
  const { invite_mode, invite_mode_names } = map;
  // Switching and marking a favourite make sense only for a player with at least two maps, this
  // one among them.
  const canSwitch = isOnMap && numMaps > 1;
  return html`
    <header class="card">
      <div class="chest">
        ${tappable(
          picture(chest?.get("thumbnail"), map.name, "gold"),
          `${map.name}: what is in the chest`,
          {
            class_name: `chestButton ${map.is_rare ? "rare" : ""}`,
            data: { id: map.id },
          },
        )}
        ${canSwitch ? aquaButton({ text: "Switch", class_name: "switchButton blue small" }) : nothing}
      </div>
      <div class="about">
        <h2>${map.name}</h2>
        <p class="caption">
          Map Settings:<br>
          <b id="mapInviteMode">${invite_mode_names[invite_mode]}</b>
          <span id="mapListedStatus">${map.is_listed ? "(Listed)" : ""}</span>
        </p>
        ${
          map.is_owner
            ? aquaButton({ text: "Change Map Settings", class_name: "settingsButton gold small" })
            : nothing
        }
      </div>
      ${canSwitch ? favouriteStar(map.is_favourite, map.name) : nothing}
      ${
        map.is_complete
          ? aquaButton({
              text: "Claim Reward",
              class_name: "claimButton gold medium fluid inviting",
            })
          : nothing
      }
    </header>`;
}

/**
 * The order of the checks matters. A map that can't be upgraded says so to every reader; after
 * that, a map that is already rare, or not under way for this player, shows no card at all.
 */
function dust({ map, user }: Page, isUnderWay: boolean): TemplateResult | typeof nothing {
  if (!map.is_upgradeable) return html`<p class="card caption">This map cannot be upgraded.</p>`;
  if (map.is_rare || !isUnderWay) return nothing;
  const item = ownedItem(user, "rare_map_dust_stat_item");
  return html`
    <section class="card dust">
      ${itemTile(item)}
      <p>Use Rare Map Dust to upgrade your map and DOUBLE rewards!</p>
      ${aquaButton({ text: "Upgrade Map", class_name: "upgradeButton green small" })}
    </section>`;
}

/**
 * The cork board is for hunters on the map, the requests for the owner and only while there are
 * some. With 3 unread messages the first button reads "Cork Board (3)" and turns gold.
 */
function hunters({ map, numUnread }: Page, isOnMap: boolean): TemplateResult {
  // The requests are an object, so its keys are counted.
  const requests = Object.keys(map.requested_hunters).length;
  return html`
    <section class="card">
      <h2>Hunters</h2>
      <div class="seats">${map.hunters.map(hunter => seat(map, hunter))}</div>
      <div class="buttons">
        ${
          isOnMap
            ? aquaButton({
                text: numUnread > 0 ? `Cork Board (${numUnread})` : "Cork Board",
                class_name: `corkboardButton small ${numUnread > 0 ? "gold" : "brown"}`,
              })
            : nothing
        }
        ${
          map.is_owner && requests > 0
            ? aquaButton({
                text: `Requests (${requests})`,
                class_name: "requestsButton green small",
              })
            : nothing
        }
      </div>
    </section>`;
}

/**
 * Draws a hunter with the number of clues found, or a free seat. The owner gets an invite button
 * on a free seat, except in consolation mode, when the seat is a mere placeholder.
 */
function seat(map: TreasureMapRecord, { snuid, owner, is_upgrader, open_slot }: MapSeat) {
  // A seat without a hunter's id is treated as free even if it is not marked open, since there
  // would be nobody to show.
  if (open_slot || !snuid) {
    const canInvite = map.is_owner && !map.consolation_mode;
    return canInvite
      ? html`<button type="button" class="seat openSeat" aria-label="Invite a hunter">+</button>`
      : html`<span class="seat free" role="img" aria-label="Free seat"></span>`;
  }
  // A hunter who has found nothing may be absent from the clues and counts as 0.
  const clues = map.clues[snuid] ?? 0;
  const label = `${owner ? "Map owner" : "Hunter"}: ${clues} found`;
  const image = html`
    ${picture(getProfilePicture(snuid))}
    ${owner ? html`<span class="captain">${drawing(captain)}</span>` : nothing}
    <b class="count">${clues}</b>`;
  // The id goes into the tile's data to tell which hunter was tapped.
  return tappable(image, label, {
    class_name: `seat hunter ${is_upgrader ? "upgrader" : ""}`,
    data: { snuid },
  });
}

/**
 * A mouse that the factory doesn't know gets an empty name, so sorting still works and puts it
 * first.
 */
const nameOf = ({ mouse_type }: MapMouse): string =>
  globals.objectFactory.getMouse(mouse_type)?.get("name") ?? "";

/**
 * Sorts a copy, because sort() works in place and would otherwise reorder the lists of the map's
 * record.
 */
const byName = <Goal extends MapMouse>(goals: readonly Goal[]): Goal[] =>
  [...goals].sort((a, b) => nameOf(a).localeCompare(nameOf(b)));

/**
 * Three groups come from three lists of the record: mice in this area, mice elsewhere and caught
 * mice, the last grouped by finder. Each is sorted by name before it is drawn, and grouping comes
 * after sorting.
 */
function mice(page: Page): TemplateResult | typeof nothing {
  const { map, isUpdating } = page;
  const here = byName(map.uncaught_mice_in_area);
  const elsewhere = byName(map.uncaught_mice);
  const caught = byName(map.caught_mice);
  // With 2 mice here, 5 elsewhere and 3 caught the heading reads "3/10 Mice Caught", and the
  // progress bar gets the same two numbers.
  const total = here.length + elsewhere.length + caught.length;
  // A map without mice, for instance one that asks for items, has no such section.
  if (total === 0) return nothing;
  return html`
    <section class="card goals" aria-busy=${isUpdating}>
      ${isUpdating ? html`<p class="updating" role="status">Updating...</p>` : nothing}
      <h2>${caught.length}/${total} Mice Caught</h2>
      ${progressBar(caught.length, total)}
      ${group("Uncaught Mice in This Area", here, goal => mouse(page, goal, "here"))}
      ${group("Uncaught Mice in Other Areas", elsewhere, goal => {
        const pursuers = findPursuers(page, goal);
        return mouse(page, goal, pursuers.length > 0 ? "pursued" : "notPursued", pursuers);
      })}
      ${caught.length > 0 ? html`<h3>Caught Mice</h3>` : nothing}
      ${groupBy(caught, ({ snuid }) => snuid).map(([snuid, goals]) => finder(page, snuid, goals))}
    </section>`;
}

/**
 * An empty group loses its heading too. The draw function may return nothing for a goal that can't
 * be shown.
 */
const group = <Goal>(
  title: string,
  goals: readonly Goal[],
  draw: (goal: Goal) => TemplateResult | typeof nothing,
) => (goals.length > 0 ? html`<h3>${title}</h3><ul class="mice">${goals.map(draw)}</ul>` : nothing);

/**
 * All goals passed in share one finder, so the name is taken from the first of them. The number in
 * brackets is that hunter's share, not the map's total.
 */
const finder = (page: Page, snuid: string, goals: CaughtMapMouse[]) => html`
  <p class="finder">
    ${tappable(picture(getProfilePicture(snuid), goals[0]?.name), goals[0]?.name ?? "", {
      class_name: "hunter",
      data: { snuid },
    })}
    <span><b>${goals[0]?.name}</b> found these mice: (${goals.length})</span>
  </p>
  <ul class="mice">${goals.map(goal => mouse(page, goal, "caught"))}</ul>`;

/** Hunters of the map who are where the mouse lives. */
function findPursuers({ map, user }: Page, { location_types }: MapMouse): string[] {
  // flatMap filters and maps in one go: an empty array drops the seat, an id keeps it. Free seats
  // have no id, and the player is left out because the list is about the others.
  return map.hunters.flatMap(({ snuid, location_type }) =>
    snuid && snuid !== user.get("sn_user_id") && location_types.includes(location_type)
      ? snuid
      : [],
  );
}

/** The places where the mouse lives; two are enough. */
const findPlaces = (types: MapMouse["location_types"]): string =>
  types
    .flatMap(type => globals.objectFactory.getEnvironment(type)?.get("name") ?? [])
    .slice(0, 2)
    .map(plainText)
    .join(", ");

/**
 * One entry of a mouse list. The state becomes the class of the entry; only mice in other areas
 * are given pursuers, whose pictures follow the name.
 */
function mouse(
  { user }: Page,
  { mouse_type, location_types }: MapMouse,
  state: "here" | "pursued" | "notPursued" | "caught",
  pursuers: string[] = [],
): TemplateResult | typeof nothing {
  const breed = globals.objectFactory.getMouse(mouse_type);
  // Without a breed there is neither name nor picture to draw, so the entry is skipped.
  if (!breed) return nothing;
  // This asks for the player's own catches, not the map's. A mouse that another hunter caught for
  // the map can therefore be grey and still carry the "done" mark.
  const isKnown = user.getUserMouseCollection().hasCaughtMouse(breed.get("mouse_id"));
  const tile = mouseTile(breed, {
    look: isKnown ? "colour" : "grey",
    class_name: "mouse",
    data: { type: mouse_type },
    ...(state === "caught" && { mark: "done" }),
  });
  // The test for "ursued" below matches both "pursued" and "notPursued", so places are named only
  // for mice in other areas. A mouse of this area needs no directions, and a caught one is no
  // longer sought.
  return entry(
    state,
    html`${tile}
      <span class="name">${markup(breed.get("name"))}</span>
      ${state.endsWith("ursued") ? html`<span class="where">${findPlaces(location_types)}</span>` : nothing}
      ${
        pursuers.length > 0
          ? html`<span class="pursuers" role="img" aria-label="${pursuers.length} hunting there">
              ${pursuers.map(snuid => picture(getProfilePicture(snuid)))}</span>`
          : nothing
      }`,
  );
}

/** A tap anywhere on the entry counts as one on its picture. */
const entry = (state: string, content: TemplateResult): TemplateResult =>
  html`<li><label class=${state}>${content}</label></li>`;

/**
 * The counterpart of mice() for maps that ask for items. There are no areas here, so missing and
 * found are the only groups, and they keep the record's order.
 */
function items(map: TreasureMapRecord): TemplateResult | typeof nothing {
  const missing = map.required_items;
  const found = map.found_items;
  // With 4 missing and 2 found the heading reads "2/6 Items Found".
  const total = missing.length + found.length;
  if (total === 0) return nothing;
  return html`
    <section class="card goals">
      <h2>${found.length}/${total} Items Found</h2>
      ${group("Missing Items", missing, ({ item_type }) => item(item_type))}
      ${group("Found Items", found, ({ item_type, snuid }) => item(item_type, snuid))}
    </section>`;
}

/**
 * The finder alone tells the two states apart: with one the entry is "caught", gets the "done"
 * mark and shows the hunter's picture; without one it looks like a mouse that can be caught here.
 */
function item(type: string, finder?: string): TemplateResult | typeof nothing {
  const record = globals.objectFactory.getItem(type);
  // An item that the factory doesn't know is left out, as with mice.
  if (!record) return nothing;
  const { name, thumbnail } = record.attributes;
  const tile = { class_name: "item", data: { type }, ...(finder && { mark: "done" as const }) };
  return entry(
    finder ? "caught" : "here",
    html`${itemTile({ name, thumbnail }, tile)}
      <span class="name">${markup(name)}</span>
      ${finder ? html`<span class="pursuers">${picture(getProfilePicture(finder))}</span>` : nothing}`,
  );
}

/**
 * At most one closing card appears, and the order decides which. Completion comes first, so a
 * finished map offers its reward even if consolation mode is on.
 */
function end(map: TreasureMapRecord): TemplateResult | typeof nothing {
  if (map.is_complete) return action(COMPLETED, "Claim Reward", "claimButton gold");
  // The mode is already active, so this card only offers to claim the prize. treasureMap() leaves
  // out its leave button in this case.
  if (map.consolation_mode)
    return action(
      "The map owner has activated Consolation Mode and left the map. You can stop following this treasure map at any time and claim the consolation prize.",
      "Claim Consolation Prize",
      "consolationButton blue",
    );
  // Reached only while the mode is off. Here the button both activates it and claims the prize, as
  // its text says.
  if (map.can_activate_consolation)
    return action(
      "As the owner, you can activate consolation mode and claim the consolation prize.",
      "Activate and Claim Consolation Prize",
      "consolationButton blue",
    );
  return nothing;
}
