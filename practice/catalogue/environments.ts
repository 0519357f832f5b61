import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { mice } from "./mice";
import type { MOUSE_GROUPS } from "./mouseGroups";
import { nameOf } from "./nameOf";

interface Place {
  /** Only where it can't be read from the type. */
  name?: string;
  /** The mouse groups that live there. */
  mice: (keyof typeof MOUSE_GROUPS)[];
  /** Holds markup. */
  tips: string;
}

/** In the order in which a hunter gets there. A new one still goes to the end: its id is its number in this list. */
const PLACES: Record<string, Place> = {
  meadow: {
    mice: ["meadow"],
    tips: "Any cheese will do. Set your trap, sound the horn &amp; wait.",
  },
  town_of_duvidaz: {
    mice: ["town", "meadow"],
    tips: "Look at the <b>Most Wanted</b> poster: the King pays for each face on it.",
  },
  windmill: {
    mice: ["millers", "meadow"],
    tips: "Catch the bakers and the sails turn. Trade <b>flour</b> for Grilled Cheese.",
  },
  harbour: {
    mice: ["pirates", "town"],
    tips: "First the pirate, then his ship, then the booty. Take a <b>hydro</b> trap.",
  },
  mountain: { mice: ["mountain"], tips: "Arm a <b>power charm</b> and knock on the boulder." },
  kings_arms: {
    name: "King&#39;s Arms",
    mice: ["town"],
    tips: "Spend your credits here. The mice under the bar have spent theirs.",
  },
  tournament_hall: {
    mice: ["town", "dojo"],
    tips: "Hunt as a team and start together: the clock is everyone&#39;s.",
  },
  kings_gauntlet: {
    name: "King&#39;s Gauntlet",
    mice: ["dojo", "mountain"],
    tips: "Eight tiers. Each asks for the bait that the one below drops.",
  },
  calm_clearing: { mice: ["forest", "meadow"], tips: "Quiet, sunny and full of acorn bankers." },
  great_gnarled_tree: { mice: ["forest"], tips: "Stay on the path. There is no path." },
  lagoon: {
    mice: ["forest", "pirates"],
    tips: "The water is warm. Whatever warms it is an <b>arcane</b> matter.",
  },
  laboratory: {
    mice: ["undead"],
    tips: "Collect potions with plain cheese, then brew something that glows.",
  },
  mousoleum: {
    mice: ["undead"],
    tips: "Collect <b>Cemetery Slats</b> and build a barricade before dark.",
  },
  town_of_digby: {
    mice: ["town", "undead"],
    tips: "The miners dig for radioactive blue. Wear gloves.",
  },
  bazaar: { mice: ["town", "tribal"], tips: "Everything has a price, and the price has a cousin." },
  pollution_outbreak: {
    mice: ["undead", "deep"],
    tips: "Scoop up <b>crude pollutinum</b>. Do not scoop it with your hat.",
  },
  training_grounds: {
    mice: ["dojo"],
    tips: "They teach by hitting you. <b>Tactical</b> traps teach back.",
  },
  dojo: { mice: ["dojo"], tips: "Shoes off. Traps on." },
  meditation_room: { mice: ["dojo"], tips: "Three masters, three cheeses, one mat." },
  pinnacle_chamber: {
    mice: ["dojo"],
    tips: "Only one mouse lives up here. He heard you on the stairs.",
  },
  catacombs: {
    mice: ["undead", "grove"],
    tips: "Bring a lamp and an <b>undead</b> sense of humour.",
  },
  forbidden_grove: {
    mice: ["grove"],
    tips: "The gate is open for <b>sixteen hours</b> and shut for four.",
  },
  acolyte_realm: {
    mice: ["grove"],
    tips: "You came through a hole in the air. <b>Forgotten</b> traps work.",
  },
  cape_clawed: { mice: ["tribal"], tips: "Three clans meet here. Pack for each of them." },
  elub_shore: { mice: ["tribal"], tips: "Listen for shells. Then mind the drummers." },
  nerg_plains: { mice: ["tribal"], tips: "High grass, low cunning." },
  derr_dunes: { mice: ["tribal"], tips: "The dunes hum at night. The mice hum back." },
  jungle_of_dread: { mice: ["tribal", "forest"], tips: "If a leaf blinks, it isn&#39;t a leaf." },
  dracano: {
    mice: ["tribal", "mountain"],
    tips: "Something sleeps in the crater. Bring <b>draconic</b> manners.",
  },
  balacks_cove: {
    name: "Balack&#39;s Cove",
    mice: ["balack"],
    tips: "Hunt at <b>low tide</b>. At high tide the cove hunts you.",
  },
  claw_shot_city: {
    mice: ["frontier"],
    tips: "Catch a <b>Bounty Hunter</b> to get a poster. <b>Law</b> traps only.",
  },
  train_station: {
    name: "Zoridoru Vozevad",
    mice: ["frontier"],
    tips: "Board with your team: supplies first, then raiders, then the bridge.",
  },
  fort_rox: {
    name: "Veda Rov",
    mice: ["frontier", "undead"],
    tips: "By day collect meteorite. By night <i>be</i> somewhere with walls.",
  },
  queso_river: { mice: ["canyon"], tips: "Pump <b>Bland Queso</b>. It is better than it sounds." },
  queso_plains: { name: "Prickly Plains", mice: ["canyon"], tips: "Spicier bait, hotter leaves." },
  queso_quarry: {
    name: "Cantera Quarry",
    mice: ["canyon"],
    tips: "Mine <b>Nachore</b> and give your pump a treat.",
  },
  queso_geyser: { mice: ["canyon"], tips: "Build a cork, wait, and stand well back." },
  ss_huntington_ii: {
    name: "S.S. Huntington II",
    mice: ["pirates", "deep"],
    tips: "She hasn&#39;t sunk yet. Enjoy the buffet.",
  },
  seasonal_garden: {
    mice: ["forest", "chess"],
    tips: "Each season has its own <b>power type</b>. Charge the amplifier.",
  },
  zugzwang_tower: {
    name: "Zugzwang&#39;s Tower",
    mice: ["chess"],
    tips: "Pick a side and catch it in order: pawns first, the king last.",
  },
  zugzwang_library: {
    name: "Crystal Library",
    mice: ["zzlibrary", "chess"],
    tips: "Ask for an assignment. <i>Quietly.</i>",
  },
  slushy_shoreline: {
    mice: ["iceberg", "pirates"],
    tips: "Wet socks are part of it. Buy a ticket to the ice.",
  },
  iceberg: { mice: ["iceberg"], tips: "Every catch takes you deeper. Generals wait at each door." },
  sunken_city: { mice: ["deep"], tips: "Fill up on <b>oxygen</b> at the docks, then dive." },
  desert_warpath: {
    name: "Fiery Warpath",
    mice: ["desert_warpath"],
    tips: "Catch the same kind in a row. A streak draws its officers.",
  },
  desert_city: {
    name: "Ravoduz Uduzuv",
    mice: ["oasis", "town"],
    tips: "Bring limestone, glass and timber: five shops want rebuilding.",
  },
  desert_oasis: {
    name: "Living Garden",
    mice: ["oasis"],
    tips: "Fill the tank with dew, then pour it out.",
  },
  lost_city: { mice: ["oasis"], tips: "Lift the curse first. There is a charm for that." },
  sand_dunes: { mice: ["oasis"], tips: "Wait for the <b>stampede</b>, then serve Grubling Chow." },
  fungal_cavern: { mice: ["cavern"], tips: "Better bait, deeper cave, harder stones." },
  labyrinth: { mice: ["cavern"], tips: "Left is never wrong, except when it is." },
  ancient_city: { mice: ["cavern"], tips: "Tread softly: your stealth runs out with every hunt." },
  moussu_picchu: {
    mice: ["canyon", "forest"],
    tips: "Make wind, make rain, and something with wings comes to look.",
  },
  floating_islands: { mice: ["sky"], tips: "Match your trap to the island. Mind the edge." },
  foreword_farm: {
    mice: ["folklore"],
    tips: "Plant something. What comes to eat it is the harvest.",
  },
  prologue_pond: { mice: ["folklore"], tips: "Row out until the water has an opinion." },
  table_of_contents: { mice: ["folklore"], tips: "Start a book. Every hunt adds a line to it." },
  bountiful_beanstalk: { mice: ["folklore"], tips: "Climb up quietly. Come down quickly." },
  rift_duvidaz: {
    name: "Duvidaz Rift",
    mice: ["rift"],
    tips: "Only <b>rift</b> traps and string cheese count over here.",
  },
  rift_burroughs: {
    name: "Burroughs Rift",
    mice: ["rift"],
    tips: "Turn up the mist. <i>Not that far!</i>",
  },
  rift_whisker_woods: {
    name: "Whisker Woods Rift",
    mice: ["rift"],
    tips: "Annoy all three corners of the wood equally.",
  },
  rift_furoma: {
    name: "Furoma Rift",
    mice: ["rift"],
    tips: "Collect <b>Enerchi</b>, then knock at the pagoda.",
  },
  rift_bristle_woods: {
    name: "Bristle Woods Rift",
    mice: ["rift"],
    tips: "Pick a portal. They were all a good idea once.",
  },
  rift_valour: {
    name: "Valour Rift",
    mice: ["rift"],
    tips: "Up the tower, floor by floor, until nobody can follow.",
  },
  special_event_location: {
    name: "Festival Grounds",
    mice: ["event"],
    tips: "Something is always being celebrated here.",
  },
  super_brie_factory: {
    name: "Birthday Factory",
    mice: ["event"],
    tips: "Pick a room, fill the pipe, eat the evidence.",
  },
  halloween_event_location: {
    name: "Dodazi Rozavavud",
    mice: ["event", "undead"],
    tips: "Two cauldrons are on the boil. Stir both.",
  },
  ronzas_traveling_shoppe: {
    name: "Ronza&#39;s Traveling Shoppe",
    mice: ["event", "town"],
    tips: "Here today. <b>Buy</b> today.",
  },
  winter_hunt_grove: {
    name: "Cinnamon Hill",
    mice: ["event", "iceberg"],
    tips: "Dig for <b>cinnamon coal</b>. The golems like it warm.",
  },
  winter_hunt_workshop: {
    name: "Golem Workshop",
    mice: ["event", "iceberg"],
    tips: "Heads on the left, legs on the right, mittens in the middle.",
  },
  winter_hunt_fortress: {
    name: "Ice Fortress",
    mice: ["event", "iceberg"],
    tips: "Load all three cannons, then ask for the king.",
  },
};

export const environments: EnvironmentRecord[] = Object.entries(PLACES).map(
  ([type, { name = nameOf(type), mice: groups, tips }], index) => ({
    environment_id: index + 1,
    type,
    name,
    thumbnail: `/images/environments/thumbnail/${type}.svg`,
    mobile_header: `/images/environments/${type}.svg`,
    mobile_header_large: `/images/environments/${type}.svg`,
    mouse_ids: mice
      .filter(mouse => groups.some(group => group === mouse.group))
      .map(mouse => mouse.mouse_id),
    status: "active",
    display_order: index + 1,
    hunting_tips: tips,
  }),
);
