/*
 * Makes the short status texts for the places of seasonal events. Each entry reads the player's
 * data and returns a face, trying the cases in order of urgency, so the first match hides those
 * below it. The winter places work out their own news first and then share winterFace, which adds
 * the item count and the golems. When an entry finds that the data isn't there, it returns
 * SAME_FACE or undefined instead of guessing.
 */
import { readBoilingCauldrons } from "#models/locationStats/halloween_event_location";
import { readSuperBrieFactory } from "#models/locationStats/super_brie_factory";
import { readWinterEvent, readWinterMachines } from "#models/locationStats/winter_hunt";
import type { UserModel } from "#models/UserModel";
import {
  countOf,
  ENDLESS_RED_PULSE,
  type Face,
  type Faces,
  hunts,
  least,
  line,
  type Mark,
  nameOf,
  SAME_FACE,
  told,
} from "#views/area_progress/face";

/**
 * A function, so the drawing is imported when it is called and not along with this module.
 */
const golem = () => import("~icons/bone/snowman?raw");

/**
 * One armed item of these is enough to switch the factory's text to the catches remaining.
 */
const FACTORY_SETUP = [
  "coggy_colby_cheese",
  "speed_coggy_colby_cheese",
  "birthday_factory_trinket",
];

export const events: Faces = {
  super_brie_factory: user => {
    const { identifier, factory_atts } = user.read("location_stats", readSuperBrieFactory);
    // The location stats may belong to another place. The present face then stays, as factory_atts
    // couldn't be relied on.
    if (identifier !== "super_brie_factory") return SAME_FACE;
    const { current_room, can_claim, boss_warning, hunts_remaining } = factory_atts;
    if (current_room === "none") return { lines: ["Pick a room!"], className: ENDLESS_RED_PULSE };
    if (can_claim) return { lines: ["Claim cheese crate reward!"] };
    if (boss_warning) return { lines: ["Catch Zorudev and fill the crate!"] };
    // Without an armed item from the list, the text falls back to the amount of cheese the player
    // holds.
    if (FACTORY_SETUP.some(type => user.getTrap().isArmedItemByType(type)))
      return { lines: [`Catches remaining: ${hunts_remaining}`] };
    const item = "coggy_colby_cheese";
    return { lines: [line`${countOf(user, item)} ${nameOf(item)}`], item };
  },

  halloween_event_location: told(readBoilingCauldrons, stats => {
    const { is_final_shutdown, reward_track, cauldrons } = stats;
    const className = "green";
    if (is_final_shutdown) return { lines: ["The magic in the cauldrons has faded"], className };
    const brews = cauldrons.filter(cauldron => cauldron.is_brewing);
    if (brews.length > 0) {
      // The brew that ends first is the one told: with 12 and 5 hunts left, the text says "Brew
      // finished in 5 hunts".
      const first = least(brews.map(brew => brew.brew_time));
      return { lines: [line`Brew finished in ${hunts(first)}`], className };
    }
    if (reward_track.can_claim) return { lines: ["Claim a reward!"], className };
    // Without cauldrons there is nothing to start or collect for, so the default face is used.
    // This must precede the check below, which would ask for ingredients on an empty list.
    if (cauldrons.length === 0) return undefined;
    const canStart = cauldrons.some(cauldron => cauldron.can_brew_anything);
    return { lines: [canStart ? "Start a brew!" : "Collect more ingredients"], className };
  }),

  winter_hunt_grove: user =>
    winterFace(user, "winter_hunt_grove", "Cinnamon", "compressed_cinnamon_coal_stat_item"),

  winter_hunt_workshop: user => {
    const { workshop } = user.read("location_stats", readWinterMachines);
    if (!workshop) return SAME_FACE;
    const { is_workshop_active, head, torso, limb } = workshop;
    // With two of the three parts active this reads "Forges Active: 2". The parts are counted only
    // while the workshop itself is active.
    const forges = is_workshop_active
      ? `Forges Active: ${countActive(head, torso, limb)}`
      : "Forges Inactive";
    const item = "compressed_cinnamon_coal_stat_item";
    return winterFace(user, "winter_hunt_workshop", "Cinnamon", item, forges);
  },

  winter_hunt_fortress: user => {
    const { cannons, shield } = user.read("location_stats", readWinterMachines);
    if (!cannons || !shield) return SAME_FACE;
    const { snow_cannon, cinnamon_cannon, charm_cannon } = cannons;
    // The cannons matter while the shield has health left; at 0 the text calls for the king
    // instead.
    const defence =
      shield.health > 0
        ? `Cannons Active: ${countActive(snow_cannon, cinnamon_cannon, charm_cannon)}`
        : "Catch Frost King!";
    return winterFace(user, "winter_hunt_fortress", "Hailstones", "hailstone_stat_item", defence);
  },
};

const countActive = (...parts: { is_active: boolean }[]): number =>
  parts.filter(part => part.is_active).length;

/** The three winter places show one of the event's items, their own news, and the golems. */
function winterFace(
  user: UserModel,
  place: string,
  label: string,
  item: string,
  ...news: string[]
): Face {
  const { winterhunt: event } = user.read("event_data", readWinterEvent);
  if (!event) return SAME_FACE;
  // If the event has no record of the item, line gives undefined, and the place gets the default
  // face.
  const lines = [line`${label}: ${event.items[item]?.quantity_formatted}`, ...news];
  const { golems } = event;
  const className = `winterBlue ${place}`;
  // A reward in one golem goes before a free place for another, and both replace the marks with a
  // line of text.
  if (golems.some(({ can_claim }) => can_claim))
    return { lines: [...lines, "Claim Reward!"], className, item };
  if (golems.some(({ can_build }) => can_build))
    return { lines: [...lines, "Build a Golem!"], className, item };
  // Reached when no golem can be claimed or built. One with 3 hunts left shows "3"; one with 0
  // shows no text and gets the cannotBuild class.
  const marks = golems.map(({ hunts_remaining }): Mark => {
    const isOut = hunts_remaining > 0;
    return {
      text: isOut ? String(hunts_remaining) : "",
      drawing: golem,
      className: `golemThumbnail ${isOut ? "" : "cannotBuild"}`,
    };
  });
  return { lines, marks, className, item };
}
