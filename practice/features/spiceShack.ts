/*
 * Hands out a keg of cheese after a hunt with a catch in a queso place, and adds the player's keg
 * counts to the event's data. The `tonic` stage differs from `on` in one flag, which `hunted`
 * reads to double the keg.
 */
import { BIG_ZOZ_SPICE_RACK } from "#models/EventData";
import { DAY } from "#utils/DateUtil";
import { feature } from "../feature";
import { typeHere } from "../here";
import { give, owned } from "../player";
import { toISOText } from "../protocol";

const [SMALL, MEDIUM, LARGE] = ["small", "medium", "large"].map(
  size => `queso_keg_${size}_convertible`,
) as [string, string, string];

/** The spice shack of Zever Ozivez: mice drop kegs of cheese, and twice as many with the tonic. */
export const spiceShack = feature({
  stages({ now }) {
    // The dates lie around `now`, so the event is under way in both stages.
    const on = {
      start_date: toISOText(now - 6 * DAY),
      end_date: toISOText(now + 3 * DAY),
      is_wild_tonic_active: false,
    };
    return { [BIG_ZOZ_SPICE_RACK]: { on, tonic: { ...on, is_wild_tonic_active: true } } };
  },

  events(player, { world }) {
    const event = player.user.event_data?.[BIG_ZOZ_SPICE_RACK];
    const countOf = (type: string) => owned(player, world.idOf(type));
    const kegs = {
      num_small_kegs: countOf(SMALL),
      num_medium_kegs: countOf(MEDIUM),
      num_large_kegs: countOf(LARGE),
    };
    return event ? { [BIG_ZOZ_SPICE_RACK]: { ...event, ...kegs } } : {};
  },

  hunted({ player, world }, caught) {
    const event = player.user.event_data?.[BIG_ZOZ_SPICE_RACK];
    // The number of mice caught doesn't matter beyond the first: a hunt gives one kind of keg.
    if (!event || !typeHere(player, world).startsWith("queso_") || caught.length === 0) return;
    const { num_active_turns: turns } = player.user;
    // Multiples of 6 are multiples of 3 too, so 6 is tested first: turn 12 gives a large keg, turn
    // 9 a medium one and turn 10 a small one.
    const keg = turns % 6 === 0 ? LARGE : turns % 3 === 0 ? MEDIUM : SMALL;
    give(player, world.idOf(keg), event.is_wild_tonic_active ? 2 : 1);
  },

  paths: {},
});
