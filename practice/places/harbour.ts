/*
 * Plays a search for ships whose crews have to be caught one by one. The status moves from noShip
 * to canBeginSearch when the pirate is caught, to searchStarted when the player begins, and back
 * to canBeginSearch when the booty is claimed. While a search runs, lure adds the missing crew,
 * and hunted marks the caught ones and opens the booty after the last. Map scraps are gathered
 * beside this, from any mouse of the pirates group, until the map is assembled.
 */
import type { HarbourLocationStats } from "#models/locationStats/harbour";
import { award, type Rewards } from "../award";
import { place, times } from "../place";
import { refuse } from "../protocol";
import type { Written } from "../written";

const PIRATE = "pirate";
const MAP_SCRAPS = 5;

/** The ships, which come one after the other, and then again from the first. */
const SHIPS: { boat_name: string; crew: string[]; booty: Rewards }[] = [
  {
    boat_name: "Leaking Ladle",
    crew: ["deck_swabber", "ships_cook", "powder_monkey"],
    booty: { gold_stat_item: 1500, brie_cheese: 15, sand_dollar_stat_item: 5 },
  },
  {
    boat_name: "Second Helping",
    crew: ["deck_swabber", "powder_monkey", "first_mate", "map_holder"],
    booty: { gold_stat_item: 3000, vanilla_stilton_cheese: 5, super_power_trinket: 2 },
  },
];

export const harbour = place<Written<HarbourLocationStats>>({
  first: {
    status: "noShip",
    boat_name: "",
    crew: [],
    can_claim: false,
    can_claim_status: "inactive",
    can_assemble_map: "disabled",
    has_map: false,
    num_scraps: 0,
  },

  states: {
    search: { status: "canBeginSearch", num_scraps: 3 },
    booty: {
      status: "searchStarted",
      boat_name: "Leaking Ladle",
      crew: ["Pirate", "Deck Swabber", "Ship's Cook"].map(name => {
        // Each replace changes only the first match, which is enough for these names: "Ship's
        // Cook" becomes ships_cook.
        const type = name.toLowerCase().replace("'", "").replace(" ", "_");
        return { type, name, thumb: `/images/mouse/${type}.svg`, status: "caught" };
      }),
      can_claim: true,
      can_claim_status: "active",
      can_assemble_map: "active",
      num_scraps: 5,
    },
  },

  lure(port, { locals }) {
    const isAtLarge = port.status === "noShip" ? [PIRATE] : [];
    const wanted = [
      ...isAtLarge,
      ...port.crew.filter(({ status }) => status !== "caught").map(({ type }) => type),
    ];
    // Each wanted mouse goes in three times to give it more weight among the locals.
    return [...locals, ...wanted.flatMap(type => times(3, type))];
  },

  hunted(port, { mouse, isCaught }) {
    if (!mouse || !isCaught) return;
    if (port.status === "noShip" && mouse.type === PIRATE) port.status = "canBeginSearch";
    if (mouse.group === "pirates" && !port.has_map) {
      port.num_scraps = Math.min(MAP_SCRAPS, port.num_scraps + 1);
      if (port.num_scraps === MAP_SCRAPS) port.can_assemble_map = "active";
    }
    const member = port.crew.find(({ type }) => type === mouse.type);
    if (member) member.status = "caught";
    // Asks for a member first, since every is true for an empty crew and would open a booty
    // without a ship.
    if (member && port.crew.every(({ status }) => status === "caught"))
      Object.assign(port, { can_claim: true, can_claim_status: "active" });
  },

  quests: {
    harbour: {
      begin_search(port, { world }) {
        if (port.status !== "canBeginSearch") refuse("First find out where to search.");
        // No match gives -1, so the first search meets ship 0. After the second ship, (1 + 1) % 2
        // leads back to 0.
        const last = SHIPS.findIndex(ship => ship.boat_name === port.boat_name);
        const { boat_name, crew } = SHIPS[(last + 1) % SHIPS.length] as (typeof SHIPS)[number];
        port.status = "searchStarted";
        port.boat_name = boat_name;
        // The first crew member is the informer, who has been caught already.
        port.crew = [PIRATE, ...crew].map(type => {
          const { name = "", thumbnail = "" } = world.findMouse(type) ?? {};
          // Marked as caught, the informer is no longer lured and doesn't hold up the booty.
          return { type, name, thumb: thumbnail, status: type === PIRATE ? "caught" : "" };
        });
      },

      claim_booty(port, call) {
        if (!port.can_claim) refuse("The crew still sits on its booty.");
        const rewards = SHIPS.find(ship => ship.boat_name === port.boat_name)?.booty ?? {};
        // The boat_name stays as it is below, because begin_search finds the next ship by it.
        award(call, rewards);
        // The next ship is already there.
        Object.assign(port, {
          status: "canBeginSearch",
          crew: [],
          can_claim: false,
          can_claim_status: "inactive",
        });
        return { rewards };
      },

      assemble_map(port) {
        if (port.can_assemble_map === "disabled") refuse("Some scraps are still missing.");
        Object.assign(port, { can_assemble_map: "selected", has_map: true });
      },
    },
  },
});
