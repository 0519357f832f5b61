import { BIG_ZOZ_SPICE_RACK } from "#models/EventData";
import { DAY } from "#utils/DateUtil";
import { feature } from "../feature";
import { give, owned } from "../player";

const [SMALL, MEDIUM, LARGE] = ["small", "medium", "large"].map(
  size => `queso_keg_${size}_convertible`,
) as [string, string, string];

/** The spice shack of Zever Ozivez: mice drop kegs of cheese, and twice as many with the tonic. */
export const spiceShack = feature({
  stages({ now }) {
    const on = {
      start_date: new Date((now - 6 * DAY) * 1000).toISOString(),
      end_date: new Date((now + 3 * DAY) * 1000).toISOString(),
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
    const place = world.findEnvironment(player.user.environment_id)?.type ?? "";
    if (!event || !place.startsWith("queso_") || caught.length === 0) return;
    const { num_active_turns: turns } = player.user;
    const keg = turns % 6 === 0 ? LARGE : turns % 3 === 0 ? MEDIUM : SMALL;
    give(player, world.idOf(keg), event.is_wild_tonic_active ? 2 : 1);
  },

  paths: {},
});
