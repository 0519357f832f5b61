/*
 * Holds the eggs of the spring event in four groups by where they are found, and derives two
 * things from them: the hints of one group by item type, and the item table that items/index.ts
 * adds to the convertibles. Both get their keys from the same function, so a hint and its item fit
 * together. The interface group gives only hints, since its eggs stand in convertible.ts with
 * names of their own. The order of groups and lines decides the ids as well as the descriptions.
 */
import type { ItemTable } from "./lines";

/** Where an egg is found. */
export type EggKind = "places" | "mice" | "unique" | "interface";

/** Eggs by their types, each with its name and where a hunter should look. */
type Eggs = Record<string, [name: string, hint: string]>;

/**
 * This group comes first in the item table, so its first line, meadow, gets the id 1500,
 * town_of_duvidaz 1501, and so on. A place added here, at the end too, moves the ids of the eggs
 * of mice and of the unique ones up by one. A key must not appear again in another group of the
 * item table: both would make the same type, and only the later egg would be left.
 */
const PLACES: Eggs = {
  meadow: ["Daisy Chain Egg", "It lies in the high grass. Any cheese will do."],
  town_of_duvidaz: ["Cobblestone Egg", "Listen at the well on market day."],
  windmill: ["Floury Egg", "White on white: look where the flour falls."],
  harbour: ["Harbourmaster&#39;s Egg", "The pirates roll it from deck to deck."],
  mountain: ["Boulder Egg", "One of those boulders is not a boulder."],
  kings_arms: ["Pickled Egg", "In the jar behind the bar. Ask nicely."],
  tournament_hall: ["Egg and Spoon Egg", "Nobody has ever run the whole race with it."],
  kings_gauntlet: ["Egg of the Eighth Floor", "Climb. Then climb again."],
  calm_clearing: ["Quiet Egg", "Do not sound the horn too loudly."],
  great_gnarled_tree: [
    "Knothole Egg",
    "The tree has grown round it. Catch who lives in the trunk.",
  ],
  lagoon: ["Water Lily Egg", "It floats on the far side, as always."],
  laboratory: ["Test Tube Egg", "It glows a little. Radioactive cheese finds it."],
  mousoleum: ["Egg of the Late Count", "Knock three times on the third stone."],
  town_of_digby: ["Pit Pony Egg", "Down the shaft, left, left, and mind your head."],
  bazaar: ["Twice Sold Egg", "Everybody offers it. One of them has it."],
  pollution_outbreak: ["Egg With a Tail", "Hold your nose and follow the barrels."],
  training_grounds: ["White Belt Egg", "The first thing that a student learns to balance."],
  dojo: ["Egg of One Hand", "You hear it when you stop listening."],
  meditation_room: ["Empty Egg", "It is full. Meditate on that, with the right cheese."],
  pinnacle_chamber: ["Master&#39;s Egg", "He sits on it while he thinks."],
  catacombs: ["Candle Wax Egg", "Where the light ends, reach down."],
  forbidden_grove: ["Egg of Closed Doors", "The gate has to be open. Or you have to be quick."],
  acolyte_realm: ["Egg of the Seventh Seal", "The acolytes count it every night."],
  cape_clawed: ["Totem Egg", "It is the smallest face on the pole."],
  elub_shore: ["Driftwood Egg", "Low tide, and a cheese with shells."],
  nerg_plains: ["Egg of the Long Grass", "The hunters there run with it."],
  derr_dunes: ["War Paint Egg", "Striped like the mice who guard it."],
  jungle_of_dread: ["Hissing Egg", "Step on nothing that looks at you."],
  dracano: ["Egg of Doubtful Parents", "Warm. Warmer. Much too warm."],
  balacks_cove: ["Message in an Egg", "It comes in with the tide, and leaves with it."],
  claw_shot_city: ["Wanted Egg", "Dead, alive or soft-boiled."],
  train_station: ["Egg of the Second Class", "Left on a seat. Ask the raiders."],
  fort_rox: ["Egg of the Night Watch", "It only rolls when the moon is up."],
  queso_river: ["Egg in Queso", "The pump has brought it up at last."],
  queso_plains: ["Spiced Egg", "The mild ones have seen it. The hot ones have eaten it."],
  queso_quarry: ["Quarried Egg", "Tap on the wall and hear who is at home."],
  queso_geyser: ["Three Minute Egg", "The geyser cooks it every hour."],
  ss_huntington_ii: ["Captain&#39;s Breakfast", "He only turned round for a moment."],
  seasonal_garden: ["Egg of Four Colours", "Come in spring. Come in autumn, too."],
  zugzwang_tower: ["The Ninth Pawn", "White hides it from black, and black from white."],
  zugzwang_library: ["Overdue Egg", "It stands under E. Not that E."],
  slushy_shoreline: ["Slushy Egg", "Half ice, half egg, all cold fingers."],
  iceberg: ["Egg of the Deep Ice", "One general keeps it in his coat."],
  sunken_city: ["Egg With Gills", "The deeper the zone, the bluer the egg."],
  desert_warpath: ["Egg of the First Wave", "The scouts carry it before them."],
  desert_city: ["Carpet Seller&#39;s Egg", "Under the last carpet of the pile."],
  desert_oasis: ["Dewdrop Egg", "The garden waters it every morning."],
  lost_city: ["Egg of the Curse", "Lift the curse, then lift the egg."],
  sand_dunes: ["Egg of a Thousand Grains", "The grubs have made a nest of it."],
  fungal_cavern: ["Spore Egg", "The mushroom with a shell is none."],
  labyrinth: ["Egg of Dead Ends", "You passed it twice. Turn round."],
  ancient_city: ["Egg of the First Dynasty", "Behind the door that has no number."],
  moussu_picchu: ["Thunder Egg", "Rain brings it out, wind blows it in."],
  floating_islands: ["Egg Over Easy", "On the next island. It is always the next island."],
  foreword_farm: ["Fresh Farm Egg", "For once it is where an egg should be."],
  prologue_pond: ["Frog&#39;s Mistake", "She swears that it is hers."],
  table_of_contents: ["Egg of Page One", "The story begins with it, or with the hen."],
  bountiful_beanstalk: ["Egg for Giants", "Bring a friend and a wheelbarrow."],
  rift_duvidaz: ["Egg of Another Duvidaz", "It lies where it doesn&#39;t, at home."],
  rift_burroughs: ["Misty Egg", "The thicker the mist, the thinner the shell."],
  rift_whisker_woods: ["Angry Egg", "It is cross with three different mice."],
  rift_furoma: ["Inner Egg", "It takes a calm hand and a full battery."],
  rift_bristle_woods: ["Egg of Last Tuesday", "You will have found it."],
  rift_valour: ["Egg of the Highest Floor", "They build the tower to keep it from you."],
};

/** Eggs that mice drop everywhere. */
const MICE: Eggs = {
  hopscotch: ["Hopscotch Egg", "A mouse with long false ears drops it when he jumps."],
  chocoholic: ["Half-Eaten Chocolate Egg", "She only wanted to try it."],
  paintbrush: ["Dripping Egg", "Follow the drops to a mouse with a brush."],
  juggler: ["Juggler&#39;s Third Egg", "He has been one short since Monday."],
  hatchling: ["Egg With Feet", "It runs beside the smallest mouse of all."],
  ribbon_thief: ["Ribbon Thief&#39;s Egg", "Tied up in everything that he has stolen."],
};

/**
 * The last group in the item table. A line added at its end gets the next free id and leaves the
 * ids of the other eggs alone, which holds for no other place in these groups. The hints only tell
 * the hunter what to do; whether it has been done is not decided here.
 */
const UNIQUE: Eggs = {
  first_horn: ["Early Bird&#39;s Egg", "Sound the first horn of the day."],
  no_charm: ["Plain Egg", "Catch a mouse of the spring without any charm."],
  ten_in_a_row: ["Egg of the Steady Hand", "Ten catches, one after another."],
  midnight: ["Midnight Egg", "It is found by those who should be asleep."],
  friendly: ["Egg of Good Company", "Let a friend sound the horn for you."],
};

/** Eggs that screens hide. They are in the catalogue already. */
const INTERFACE: Eggs = {
  explorers: ["", "Unfold the map of the kingdom and look at its edges."],
  freshly_painted: ["", "Somebody painted it where one sets things right."],
  market_mogul: ["", "It has a price, and nobody has offered it yet."],
  workshop: ["", "Airships are not all that is put together there."],
  century: ["", "One looks for it among one&#39;s favourite mice."],
};

/**
 * The record type demands a table for each kind, so a kind added to EggKind doesn't compile until
 * it has one here. That gives it hints but no items: for these its table has to join the list in
 * springEggs, too, unless its eggs are already among the other convertibles, as those of the
 * interface are.
 */
const KINDS: Record<EggKind, Eggs> = {
  places: PLACES,
  mice: MICE,
  unique: UNIQUE,
  interface: INTERFACE,
};

/**
 * Makes "meadow" into "meadow_egg_convertible". The types of the interface eggs are written out by
 * hand in convertible.ts, for example "century_egg_convertible" for the key "century". Whoever
 * changes the ending here has to change it there as well, or their hints lose their items.
 */
export const eggType = (name: string): string => `${name}_egg_convertible`;

/** Egg type → the hint where to look for it. */
export const hintsOf = (kind: EggKind): Record<string, string> =>
  Object.fromEntries(Object.entries(KINDS[kind]).map(([name, [, hint]]) => [eggType(name), hint]));

/**
 * Descriptions dealt out in turn, as the eggs have only a title and a hint of their own. The index
 * runs on through the groups: meadow has 0 and gets the first text, mountain has 4 and gets the
 * fifth, kings_arms has 5, and 5 % 5 = 0 brings the first again. Adding a text therefore changes
 * the descriptions of many eggs, but no id. The remainder stays inside a list that isn't empty;
 * the fallback satisfies the compiler where it counts a lookup by index as possibly undefined.
 */
const ABOUT = [
  "Painted by somebody with eight very small brushes.",
  "Shake it: something shakes back.",
  "The shell is as thin as the excuse of whoever hid it.",
  "Warm on one side. That is the side to crack.",
  "It has been hidden, found and hidden again.",
];

/** The event has more eggs than a hunter has baskets. */
export const springEggs: ItemTable = Object.fromEntries(
  [PLACES, MICE, UNIQUE]
    .flatMap(eggs => Object.entries(eggs))
    .map(([name, [title]], index) => [
      eggType(name),
      [title, ABOUT[index % ABOUT.length] ?? "", { action_verb: "Crack", tags: ["spring_egg"] }],
    ]),
);
