/*
 * Draws a mouse from short strings of words that name its fur, its look and the things it wears. A
 * mouse gets two such strings, the uniform of its group and its own words; both go through the
 * same parser and are then laid over each other, with its own words on top. What a word means
 * follows from tables: it is a material, a look, or else a drawing, whose place on the body and
 * whose material are looked up. The catalogue says to which group a mouse belongs, and the group
 * also sets the colour of the tile. Unknown mice and groups get plain defaults and do not fail.
 */
import { type Costume, drawMouse, type Look } from "#drawings/mouse";
import { MATERIALS, type MaterialName } from "#drawings/thing";
import { catalogue, findMouse } from "../catalogue";
import { findDrawing } from "./drawings";
import { materialOf } from "./materials";
import type { Tint } from "./tile";

/** The places of things on a mouse. A thing that is not here is held in one paw. */
const WORN: Partial<Record<keyof Costume, string>> = {
  hat: `billed-cap brodie-helmet chef-toque crown flower-hat gauls-helm graduate-cap jester-hat jewel-crown mining-helmet
    outback-hat party-hat pilgrim-hat pirate-hat pointy-hat queen-crown robin-hood-hat santa-hat skimmer-hat stahlhelm
    tiara top-hat turban viking-helmet western-hat winter-hat imperial-crown crenel-crown laurel-crown bull-horns
    chess-pawn chess-bishop chess-knight chess-king musical-notes cherry
    steampunk-goggles spartan-helmet executioner-hood warlock-hood`,
  mask: "domino-mask sunglasses scuba-mask",
  beard: "beard bow-tie",
  hugged: `open-book white-book secret-book bookshelf scroll-unfurled treasure-map butter flour pretzel croissant cauldron
    drum banjo dinosaur-egg easter-egg death-skull gems present pumpkin-lantern cheese-wedge acorn stone-sphere earth-worm
    cooking-pot stairs-cake card-random wanted-reward crystal-ball tribal-mask basket cash coins goose stone-tablet
    companion-cube scallop rabbit fish-bucket nachos puppet bubbling-bowl pocket-watch`,
  behind: `cloak flame moon night-sky sun waves fairy-wings angel-wings batwing-emblem portal tombstone oak willow-tree
    rock-golem peaks icicles-aura fluffy-swirl crystal-growth crystal-shine thorny-vine curled-leaf high-grass
    sun-cloud steam eclipse eclipse-flare stone-tower octopus spider-web round-straw-bale bathtub curling-vines asteroid
    ship-wheel sunrise soul hills icebergs coral divided-spiral`,
};

/**
 * Index from drawing to place, made once on load. The lists run over several lines, hence the
 * split at any run of white space. A drawing should stand under one place only, as a second entry
 * replaces the first. There is no list for "held": dress falls back to it for a drawing that is
 * missing here, so a new hat that is not added to WORN ends up in a paw.
 */
const places = new Map(
  Object.entries(WORN).flatMap(([place, drawings]) =>
    drawings.split(/\s+/).map(drawing => [drawing, place as keyof Costume]),
  ),
);

/**
 * Group of mice → its tile, fur and look, and the things of those mice that have nothing of that kind
 * themselves.
 */
const GROUPS: Record<string, [Tint, uniform: string]> = {
  meadow: ["moss", "fur"],
  town: ["steel", "iron"],
  millers: ["gold", "bone chef-toque"],
  pirates: ["sky", "fur fierce pirate-hat"],
  mountain: ["steel", "iron winter-hat"],
  forest: ["moss", "fur robin-hood-hat"],
  dojo: ["berry", "bone"],
  undead: ["night", "night fierce"],
  grove: ["moss", "iron"],
  tribal: ["gold", "fur"],
  balack: ["berry", "iron fierce"],
  iceberg: ["sky", "ice"],
  chess: ["parchment", "bone"],
  zzlibrary: ["wood", "iron learned"],
  deep: ["sky", "ice"],
  desert_warpath: ["gold", "fur fierce turban"],
  oasis: ["moss", "fur"],
  cavern: ["wood", "night"],
  frontier: ["berry", "fur fierce western-hat"],
  canyon: ["gold", "ember fierce"],
  rift: ["night", "petal"],
  sky: ["sky", "bone"],
  folklore: ["moss", "fur"],
  event: ["berry", "bone"],
  rift_doors: ["night", "petal"],
  meteor: ["night", "iron fierce horned-helm"],
  maze: ["wood", "fur"],
};

/**
 * Mouse → its fur, if it is not the group's, a look, and things. A mouse that is not here has what its name
 * calls for.
 */
const COSTUMES: Record<string, string> = {
  grey: "iron",
  clover: "shamrock",
  haystack: "grain-bundle",
  puddle: "umbrella",
  steel: "iron fierce horseshoe",
  chimney_sweep: "night top-hat broom",
  pickpocket: "domino-mask swap-bag",
  town_crier: "pilgrim-hat ringing-bell",
  clockmaker: "learned pocket-watch",
  night_visitor: "night domino-mask old-lantern",
  mayor: "bone top-hat bow-tie",
  relic_hunter: "fur outback-hat whip",
  flour_duster: "flour",
  rolling_pin: "fur dough-roller",
  captain_croissant: "gold croissant",
  farmhand: "fur skimmer-hat pitchfork",
  spud: "fur potato",
  deck_swabber: "billed-cap broom",
  ships_cook: "chef-toque cooking-pot",
  powder_monkey: "night dynamite",
  first_mate: "iron ship-wheel",
  pirate: "iron pirate-hook",
  map_holder: "treasure-map",
  slope_swimmer: "fur skis",
  craggy_ore: "war-pick mining-helmet",
  granite: "rock-golem",
  echo: "megaphone",
  mountain: "peaks",
  abominable_snow: "bone fierce icicles-aura boots",
  acorn_banker: "top-hat acorn",
  moss_weaver: "leaf yarn",
  mushroom_ringer: "mushrooms",
  willow_witch: "night pointy-hat willow-tree",
  bramble_knight: "fierce gauls-helm thorny-vine broadsword",
  treant_gardener: "leaf watering-can",
  white_belt: "black-belt",
  floor_sweeper: "broom",
  ninja: "night fierce domino-mask crossed-swords",
  seeker_of_the_crumb: "magnifying-glass bread",
  keeper_of_the_wheel: "cheese-wedge beard",
  hermit_of_the_pinnacle: "iron beard shepherds-crook",
  lab_assistant: "iron learned bubbling-flask",
  monster: "leaf lightning-storm",
  bone_collector: "crossed-bones",
  tombstone_polisher: "iron tombstone soap",
  sleepless_ghost: "bone candle-light night-sky",
  moonlit_howler: "iron moon",
  crypt_countess: "bone cloak jewel-crown",
  gate_warden: "fierce stahlhelm skeleton-key",
  rune_reader: "stone-tablet",
  realm_ripper: "night fierce portal",
  forgotten_librarian: "bone learned bookshelf",
  acolyte: "night cloak candle-light",
  shell_drummer: "drum",
  mask_carver: "tribal-mask",
  spice_dancer: "ember chili-pepper",
  jungle_stalker: "leaf high-grass",
  volcano_cook: "fierce chef-toque flame",
  driftwood_brute: "fur wood-beam",
  riptide: "ice waves",
  bottle_diver: "scuba-mask bottled-bolt",
  homesick_spirit: "bone bindle steam",
  balack_the_banished: "night crown cloak",
  icicle_picker: "icicles-aura war-pick",
  snow_digger: "bone winter-hat spade",
  frostbite_sergeant: "stahlhelm icicles-aura",
  general_sleet: "bone fierce stahlhelm cloak",
  general_hail: "fierce viking-helmet ice-cube",
  icewing: "ice fierce angel-wings",
  queen_under_the_ice: "bone jewel-crown cloak",
  brass_pawn: "gold chess-pawn",
  brass_knight: "gold chess-knight",
  brass_bishop: "gold chess-bishop",
  brass_rook: "gold stahlhelm stone-tower",
  brass_queen: "gold queen-crown cloak",
  brass_king: "gold chess-king cloak broadsword",
  misty_pawn: "ice chess-pawn",
  misty_knight: "ice chess-knight",
  misty_bishop: "ice chess-bishop",
  misty_rook: "ice stahlhelm stone-tower",
  misty_queen: "ice queen-crown steam",
  misty_king: "ice chess-king steam broadsword",
  crooked_bishop: "chess-bishop",
  leaping_knight: "iron chess-knight",
  rook_builder: "iron crenel-crown stone-tower",
  grandmaster_of_the_board: "night chess-king cloak",
  page_turner: "open-book",
  ink_taster: "night quill-ink",
  footnote: "bone scroll-unfurled",
  whispering_archivist: "fur bookshelf",
  walking_dictionary: "graduate-cap secret-book",
  reef_barber: "scissors",
  oxygen_seller: "scuba-mask scuba-tanks",
  coral_architect: "skin coral",
  angler: "night fishing-pole",
  kraken_keeper: "octopus",
  sunken_duke: "crown trident",
  desert_warrior_weak: "crossed-swords",
  desert_warrior: "broadsword",
  desert_warrior_epic: "gold gauls-helm sun crossed-swords",
  desert_scout_epic: "gold sun spyglass",
  desert_archer_epic: "ember sunrise bow-arrow",
  desert_archer: "torch",
  desert_cavalry: "gecko",
  desert_cavalry_strong: "iron gauls-helm gecko",
  desert_mage: "ember orb-wand",
  desert_mage_strong: "ember flame orb-wand",
  desert_elite_gaurd: "iron gauls-helm halberd",
  sleepy_merchant: "fur party-hat coins",
  kettle_dragon: "ember fierce batwing-emblem cauldron",
  corkscrew_dragon: "leaf fierce batwing-emblem champagne-cork",
  carmine: "cloth learned bubbling-flask cloak",
  cursed: "night fierce death-skull",
  essence_guardian: "gold fierce gauls-helm halberd",
  desert_boss: "night viking-helmet cloak battle-axe",
  desert_artillery_commander: "iron megaphone",
  desert_general: "bone cloak broadsword",
  desert_beast: "fur fierce bull-horns peaks",
  dew_sipper: "ice water-drop",
  thirsty_gardener: "flower-hat watering-can",
  curse_peddler: "night swap-bag",
  grubling: "bone earth-worm",
  king_grub: "bone fierce crown earth-worm",
  spore_farmer: "fur spotted-mushroom",
  nightshade_florist: "rose flower-hat",
  gem_gobbler: "iron gems",
  lost_legionnaire: "iron gauls-helm spear-feather",
  manaforge_smith: "iron anvil",
  manaforge_weapon_master: "fur fierce viking-helmet gear-hammer",
  soul_binder: "secret-book soul",
  lost: "treasure-map",
  ash_golem: "iron fierce burning-embers",
  retired_minotaur: "fur fierce bull-horns battle-axe",
  crystal_behemoth: "ice crystal-growth",
  bounty_hunter: "wanted-reward",
  card_sharp: "iron card-random",
  saloon_singer: "bone flower-hat banjo",
  train_raider: "iron domino-mask coal-wagon",
  stampede_driver: "lasso",
  fort_night_watch: "night stahlhelm old-lantern",
  heart_of_the_meteor: "ember asteroid",
  chip_dipper: "fur nachos",
  leaf_roaster: "three-leaves",
  pump_squatter: "manual-water-pump",
  nachore_miner: "fur mining-helmet war-pick",
  cork_sitter: "fur champagne-cork",
  queso_river_boss: "skimmer-hat bubbling-bowl",
  fiery_hatchling: "batwing-emblem",
  rift_wiggler: "earth-worm",
  rift_moosker: "fur bull-horns",
  rift_sylvan: "leaf oak",
  rift_cherry: "skin cherry",
  rift_dwarf: "fur viking-helmet beard",
  rift_chameleon: "leaf curling-vines",
  rift_fairy: "skin fairy-wings",
  rift_foxy: "ember cherry",
  rift_elven_princess: "bone tiara bow-arrow",
  rift_frog: "leaf frog",
  rift_bear: "fur honey-jar",
  rift_curious_chemist: "learned bubbling-flask",
  rift_goblin: "leaf fierce spiked-ball",
  rift_silth: "leaf trident",
  rift_treant: "fur oak",
  rift_water_nymph: "ice waves",
  rift_tiger: "ember fierce fangs",
  rift_nomad: "fur turban bindle",
  rift_shaman: "tribal-mask",
  rift_troll: "leaf fierce battle-axe",
  rift_harpy: "feathered-wing",
  rift_cyclops: "fur spiked-ball",
  rift_centaur: "fur bow-arrow",
  rift_hydra: "leaf sea-serpent",
  bread_baron: "iron fierce top-hat sliced-bread",
  rift_field: "fur fierce wheat",
  menace_of_the_rift: "iron fierce gas-mask cloak",
  rift_black_widow: "night fierce spider-web",
  gearworks_greaser: "gold steampunk-goggles monkey-wrench",
  portal_pursuer: "night fierce pointy-hat lantern-flame",
  portal_paladin: "iron fierce spartan-helmet halberd",
  chamber_cleaver: "fur fierce executioner-hood meat-cleaver",
  chronomaster: "bone beard pocket-watch",
  absolute_acolyte: "night fierce warlock-hood hourglass",
  rift_gaunt_eclipse: "night fierce cloak eclipse-flare",
  rift_gaunt_final_eclipse: "night fierce eclipse-flare crown",
  runaway_kite: "kite",
  cloud_shepherd: "sun-cloud shepherds-crook",
  thunder_bottler: "iron bottled-bolt",
  balloon_privateer: "fur pirate-hat air-balloon",
  warden_of_the_wind: "ice gauls-helm fluffy-swirl",
  empress_of_the_upper_air: "tiara angel-wings",
  paragon_of_the_seven_winds: "gold fierce winged-scepter angel-wings",
  plot_hole: "night spade",
  comma: "iron quill-ink",
  crop_troll: "leaf fierce pitchfork",
  pond_poet: "feather scroll-unfurled",
  bean_counter: "learned abacus",
  gilded_goose_herd: "gold goose",
  vinneus: "leaf fierce curled-leaf",
  mythweaver: "iron pointy-hat scroll-unfurled",
  crazed_cultivator: "leaf fierce skimmer-hat watering-can",
  monstrous_midge: "iron fierce crown sickle",
  covetous_coastguard: "fur captain-hat-profile fishing-net",
  matriarch_gander: "bone learned white-book",
  light_sleeper: "iron fierce harp",
  birthday_baker: "party-hat stairs-cake",
  vincent_the_magnificent: "top-hat cloak fairy-wand",
  costumed_rabbit: "rabbit",
  dovivezodad: "easter-egg flower-hat",
  pumpkin_carver: "ember pumpkin-lantern",
  cauldron_stirrer: "night pointy-hat cauldron",
  snowball_general: "fierce stahlhelm stone-sphere",
  winter_boss_2022: "ice fierce crown cloak",
  lantern_carrier: "fur asian-lantern",
  lucky_sweepstake: "fur shamrock skimmer-hat",
  treasurer_of_the_feast: "gold top-hat coins",
};

/**
 * What a string of words says about a mouse. Fur and look are optional because their absence has a
 * meaning: in mouseFigure it lets the uniform show through. The costume is there even when it is
 * empty, so that two of them can be merged without a check.
 */
interface Figure {
  fur?: MaterialName;
  look?: Look;
  costume: Costume;
}

/**
 * Reads the words from left to right, and their order matters only where two of them claim the
 * same slot: then the later one stays, as each place holds one thing. "iron fierce horseshoe"
 * gives iron fur, a fierce look and a horseshoe, which is in no list of places and so is held.
 * "gold gauls-helm sun crossed-swords" fills three places: hat, behind and held. Each thing gets
 * its own usual material, whatever the fur is, so the swords stay iron on a gold mouse.
 */
function dress(words: string): Figure {
  // Fur and look must stay unset here, not be set to undefined: a key that is present with the
  // value undefined would overwrite the uniform's value when the two figures are spread together.
  const figure: Figure = { costume: {} };
  // Words are parted by plain spaces only, so a costume has to stay on one line, unlike the lists
  // of places. The filter drops empty words, which an empty string or a double space would give;
  // without it they would be taken for drawings and put in the paw. Materials are tested first, so
  // a drawing with the same name as a material cannot be worn.
  for (const word of words.split(" ").filter(Boolean))
    if (word in MATERIALS) figure.fur = word as MaterialName;
    else if (word === "fierce" || word === "learned") figure.look = word;
    else figure.costume[places.get(word) ?? "held"] = { drawing: word, material: materialOf(word) };
  return figure;
}

/**
 * Two lookups can miss, a mouse that the catalogue does not have and a group without an entry in
 * GROUPS, and both end in the same wooden tile and plain fur. The argument is the type of a mouse,
 * not the name of a group.
 */
const groupOf = (type: string) => GROUPS[findMouse(type)?.group ?? ""] ?? ["wood", "fur"];

/**
 * Goes by the group alone, so all mice of a group share one background, whatever their own costume
 * says.
 */
export const mouseTint = (type: string): Tint => groupOf(type)[0];

/** A mouse in a square of 512. */
export function mouseFigure(type: string): string {
  const uniform = dress(groupOf(type)[1]);
  // An entry in COSTUMES ends the search, so it has to name all that the mouse has beyond its
  // uniform; the drawing that its name would call for is not added. Without an entry, the drawing
  // found by name is parsed like any costume, and its place comes from the same index. If that
  // finds nothing either, the mouse wears just the uniform.
  const own = dress(COSTUMES[type] ?? findDrawing(type) ?? "");
  // The mouse's own fur and look win over the group's, each by itself: "night fierce" under "bone"
  // gives bone fur and still a fierce look. A mouse can change the look of its group but has no
  // word to get rid of it. The default counts only if neither string names a fur, which the
  // uniforms above all do.
  const { fur = "fur", look } = { ...uniform, ...own };
  // The costumes need a merge of their own, because the spread above is shallow and would let the
  // mouse's costume replace the whole uniform. Here it goes place by place: "billed-cap broom"
  // over the uniform "fur fierce pirate-hat" swaps the hat, since both are hats, and adds the
  // broom in the paw. Over "iron winter-hat", a costume without a hat keeps the winter hat.
  return drawMouse(fur, { ...uniform.costume, ...own.costume }, look);
}

/** The tile of a group, with the last of its mice. */
export function mouseGroup(group: string): [Tint, figures: string[]] {
  // Takes the last three in the order of the catalogue, or fewer if the group is small; for a
  // group without mice the list of figures is empty. The order of the catalogue thus decides which
  // mice stand for a group, and sorting it anew changes the tiles.
  const mice = catalogue.mice.filter(mouse => mouse.group === group).slice(-3);
  // The last mouse comes first: of a, b, c and d the figures are d, c, b. Reversing in place does
  // no harm to the catalogue, as filter and slice have made a new array. The colour is read from
  // GROUPS directly, because groupOf expects a mouse, with the same wood as its fallback.
  return [GROUPS[group]?.[0] ?? "wood", mice.reverse().map(mouse => mouseFigure(mouse.type))];
}
