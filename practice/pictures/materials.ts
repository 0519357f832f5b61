/*
 * Finds the material in which a drawing or a trap base is shown. The lists are kept by material
 * and turned round once, on load, into an index by drawing, which the lookup reads for each thing
 * a mouse wears or holds. Bases take another path: their type is searched for a telling word, as
 * it is not the name of a drawing. Both paths end in wood when nothing fits, so a caller gets a
 * material in every case, and a misspelt name shows up as wood, not as an error.
 */
import type { MaterialName } from "#drawings/thing";

/** Material → its drawings. A drawing that is not here is of wood. */
const MADE_OF: Partial<Record<MaterialName, string>> = {
  iron: `summits graveyard crypt-entrance dungeon-gate mountains ancient-ruins floating-platforms byzantin-temple military-fort qaitbay-citadel spade horseshoe scissors trident ancient-sword broadsword halberd pitchfork pirate-hook peaks watering-can skis knife-fork salt-shaker whisk cooking-pot cauldron spoon full-metal-bucket fish-bucket comb stone-sphere
    steam-blast rock mountain-cave metal-bar anvil war-pick drill gear-hammer anchor scuba-tanks fishing-hook
    wolf-trap bouncing-spring spiked-ball ray-gun circular-sawblade spikes robber-mask settings-knobs gears cog
    battery-75 battery-100 old-lantern magnifying-glass metal-detector spyglass skeleton-key key-lock pocket-watch
    stopwatch spray whistle mine-wagon coal-wagon steam-locomotive pirate-cannon crossed-swords visored-helm gauntlet
    spinning-blades shield tombstone golem-head rock-golem sword-smithing tyre rune-stone menhir jerrycan manual-water-pump
    podium-second cave-entrance chess-rook chess-knight microchip fly spider-alt barn-owl stone-tablet
    metal-scales brick-wall coal-pile ore token mining-helmet stahlhelm brodie-helmet viking-helmet gauls-helm
    battle-axe bayonet wolf-howl magic-gate boots hourglass chimney crowbar flat-platform stone-tower winged-shield
    walking-boot toad-teeth`,
  gold: `checked-shield eagle-emblem fleur-de-lys bindle great-pyramid mayan-pyramid fairy-wand butter wheat grain-bundle round-straw-bale honey-jar bee sun sunrise gold-nuggets gold-bar two-coins crown-coin
    coins cash stars-stack trophy trophy-cup podium-winner crown queen-crown jewel-crown crenel-crown tiara ringing-bell
    key chess-pawn chess-king chess-bishop harp hunting-horn compass ship-wheel lion laurels-trophy laurels
    sands-of-time sparkles ribbon-medal light-bulb trophies-shelf rank-3 imperial-crown candle-holder
    lightning-storm drop bottled-bolt tiger-head falling-leaf companion-cube drum`,
  cheese: "cheese-wedge nachos bubbling-bowl pie-slice",
  leaf: `cowled algae palm-tree swamp island sprout seedling beanstalk plant-seed thorny-vine curling-vines vines three-leaves shamrock cactus oak pine-tree
    willow-tree forest oasis bamboo frog gecko sea-serpent goblin poison-bottle radioactive barrel-leak
    elderberry plant-roots high-grass hills fertilizer-bag fishbone cyclops earth-worm robin-hood-hat emerald bonsai-tree
    curled-leaf two-feathers abstract-041 banknote sushis easter-egg spiked-dragon-head`,
  bone: `medieval-village-01 heaven-gate greek-temple indian-palace egyptian-temple desert-camp barracks-tent medieval-pavilion carousel angel-wings spectacles flour dumpling bowl-spiral garlic jelly-beans coconuts daisy cotton-flower fluffy-cloud sun-cloud steam fog moon 
    crossed-bones death-skull fangs tribal-mask ram-profile goose feather feathered-wing dinosaur-egg big-egg ghost
    open-book white-book scroll-unfurled scroll-quill tied-scroll treasure-map quill-ink card-random
    rolling-dices ticket boarding-pass id-card wanted-reward divided-spiral flower-emblem windmill tipi rolled-cloth
    scallop oyster oyster-pearl soap bathtub column-vase chef-toque cook candle-light egg-clutch
    powder-bag checklist white-tower rabbit camping-tent evil-moon cool-spices card-pickup turban incense position-marker
    abstract-084 harpy wrapped-sweet skier abstract-079 vanilla-flower black-belt old-king`,
  fur: `viking-head sherlock-holmes monkey bear-head deer-head horse-head buffalo-head fox-head centaur dwarf-face biceps fist mushrooms
    sliced-mushroom mouse rat beard swap-bag brain griffin-symbol`,
  skin: "bandana meditation mermaid screaming",
  cloth: `temple-gate umbrella kite yarn cake-slice stairs-cake cherry chili-pepper candy-canes firework-rocket dynamite present party-popper
    pirate-flag tattered-banner secret-book book-cover spotted-mushroom rose poppy vampire-dracula magnet matchbox
    fire-gem asian-lantern life-buoy air-balloon octopus winter-hat santa-hat pagoda shinto-shrine
    megaphone trousers knight-banner droplets angry-eyes billed-cap fez coral  jester-hat cloak lighthouse
    shop abstract-053 sewing-string wrapped-heart`,
  ice: `ice-golem igloo wave-crest greenhouse waterfall ice-spear snowflake-1 snowflake-2 icicles-aura frozen-orb round-potion fluffy-swirl waves icebergs icicles-fence ice-cube snow-bottle water-drop dew raining windy-stripes whirlwind
    cut-diamond crystal-shine crystal-growth floating-crystal crystal-shrine gems gem-pendant necklace-display big-wave
    double-fish fish-scales water-gun diving-helmet square-bottle fizzing-flask bubbling-flask armor-blueprint fairy-wings
    abstract-070 minerals standing-potion bug-net water-mill`,
  snow: "snowman",
  petal: `wizard-face party-hat grapes lotus-flower vine-flower flower-twirl magic-portal portal magic-swirl orb-wand crystal-bars potion-ball crystal-wand amethyst wizard-staff
    musical-notes pointy-hat witch-face soul abstract-047 abstract-116 flowers aura book-aura`,
  night: `evil-tower spooky-house dead-wood night-sky eclipse eclipse-flare pirate-hat top-hat hood warlock-hood executioner-hood robe ninja-head spider-web
    graduate-cap domino-mask sunglasses maze pilgrim-hat abstract-014 hooded-figure owl condor-emblem`,
  ember: `batwing-emblem asteroid burning-round-shot torch flame burning-embers thrown-charcoal smoking-volcano lantern-flame fireflake fire-ring meteor-impact hot-spices
    candle-flame pumpkin-lantern melting-metal maple-leaf abstract-061 podium-third`,
};

/**
 * Turns the lists round: "summits graveyard" under iron becomes the pairs summits → iron and
 * graveyard → iron. The split takes any run of white space as one gap, because the lists go over
 * several lines with indents and here and there a double space; a split at single spaces would
 * leave empty names and names with line breaks in them. A list must not begin or end with white
 * space, or an empty name gets into the index. Should a drawing stand under two materials, the
 * later one wins, since a Map keeps the last value of a key.
 */
const materials = new Map(
  Object.entries(MADE_OF).flatMap(([material, drawings]) =>
    drawings.split(/\s+/).map(drawing => [drawing, material as MaterialName]),
  ),
);

/**
 * The name has to match in full: "crown" and "queen-crown" are separate entries, and neither
 * answers for the other. To make a drawing wooden, leave it out of the lists; adding a wood list
 * would change nothing.
 */
export const materialOf = (drawing: string): MaterialName => materials.get(drawing) ?? "wood";

/** Material of a base, by a word of its type. */
const BASES: Record<string, MaterialName> = {
  stone: "iron",
  spiked: "iron",
  thief: "night",
  mist: "ice",
  cake: "cloth",
  new_years: "ice",
};

/**
 * Takes the first word, in the order in which BASES is written, that occurs anywhere in the type,
 * even inside a longer word. The order therefore decides when two words fit: a type such as
 * "stone_cake_base" gives iron, because stone stands before cake, although cake alone would give
 * cloth. A new word that contains an older one, or often comes together with it, has to stand
 * above it to have an effect. The ?.[1] reads the material of the pair found.
 */
export const baseMaterial = (type: string): MaterialName =>
  Object.entries(BASES).find(([word]) => type.includes(word))?.[1] ?? "wood";
