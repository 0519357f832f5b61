/*
 * Turns a finished hunt into one entry at the front of the player's journal. The opening words
 * depend on who sounded the horn, the rest on the activity, which must be complete by now. The
 * html template escapes what is put in, except for what raw marks as markup, and leaves out false,
 * null and undefined.
 */
import { html, raw } from "hono/html";
import { getArticle } from "#utils/StringUtil";
import type { Activity } from "./hunting";
import type { Visit } from "./place";
import type { World } from "./world";

/** The number of entries: the client shows five pages. */
const MAX_ENTRIES = 72;

/** Writes the hunt into the journal, with the place where it began. The client takes both texts as markup. */
export function writeHunt(visit: Visit, activity: Activity, environmentId: number): void {
  const { player, world } = visit;
  const { class_name, timestamp, mouse_id, friend } = activity;
  const place = world.findEnvironment(environmentId);
  const placeNow = world.findEnvironment(player.user.environment_id);
  // The class name begins with the kind, as in "linked catchsuccess". An active hunt has no
  // beginning below and starts with its result.
  const [kind] = class_name.split(" ");
  // Timestamps are in seconds, Date wants milliseconds.
  const date = new Date(timestamp * 1000).toLocaleString("en-US", {
    day: "numeric",
    month: "short",
    hour: "numeric",
    minute: "2-digit",
  });
  const beginnings: Record<string, unknown> = {
    linked: html`${friend} blew the horn and I came along. `,
    passive: "My trap stood alone. ",
  };
  player.journal.unshift({
    timestamp,
    classes: `entry ${class_name}`,
    models: { ModelMouse: mouse_id ?? 0 },
    header: `${date}, ${place?.name}`,
    text: String(
      html`${beginnings[kind ?? ""]}${describeResult(activity, world)}${
        placeNow !== place && html` It ended in the ${raw(placeNow?.name)}.`
      }`,
    ),
    image: { val: "" },
  });
  // The newest entry is first, so this cuts off the oldest.
  player.journal.splice(MAX_ENTRIES);
}

function describeResult(activity: Activity, { findItem, findMouse }: World) {
  const { article, gold, points, loot_items, prize, damage_type, damage_value } = activity;
  const mouse = findMouse(activity.mouse_id);
  // A hunt to which nobody came has no mouse_id; the end of the class name tells whether the bait
  // was lost.
  if (!mouse)
    return activity.class_name.endsWith("stale")
      ? "Nobody came, and the cheese went stale."
      : "Not a whisker to be seen. The cheese is still there.";
  const address = `#/mice/${mouse.group}/${mouse.type}`;
  const link = html`${article} <a class="fauxLink" href="${address}">${raw(mouse.name)}</a>`;
  // Gold is set only for a catch, so 0 means that the mouse got away.
  if (gold > 0) {
    const loot = Object.entries(loot_items).map(([id, count]) => `${count} ${findItem(id)?.name}`);
    return html`I caught ${link}, worth ${gold} gold and ${points} points.
      ${loot.length > 0 && raw(`It carried ${loot.join(", ")}.`)}
      ${prize && raw(`The King adds a prize: ${prize}.`)}
      ${activity.is_bonus_hunt && describeBonus(activity)}`;
  }
  // Compared with null, because a theft of 0 is told, too.
  return html`The cheese left with ${link}.
    ${damage_value !== null && `So did ${damage_value} ${damage_type}.`}`;
}

const describeBonus = ({ bonus_mouse_name: name, is_bonus_hunt_success: isCaught }: Activity) =>
  html`Right behind it came a second mouse, ${getArticle(name)} <b>${raw(name)}</b>: ${isCaught ? "caught, too" : "it got away"}.`;
