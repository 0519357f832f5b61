/*
 * Maps location types to slide shows, so that one import brings the help for several places. Most
 * texts are evaluated as soon as the module loads, but two kinds of value wait: drawings are
 * imported when their function is called, and the texts that mention the mouse BLACK_WIDOW are
 * getters that ask globals.objectFactory when read. The winter types share a single object. A type
 * without an entry yields undefined. The files under places hold the same texts in objects of
 * their own, so an edit here doesn't reach them.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import { BLACK_WIDOW } from "#models/places/whiskerWoods";
import { type Content, markup } from "#utils/markup";
import type { SlideShow } from "#views/SlideShowView";

/**
 * A function instead of a constant, so that the factory is asked at each call and not while
 * modules are still loading. The lookup may find nothing: then get is skipped and markup receives
 * undefined, and the sentence around the name is still built. Both getters below use it, so the
 * name is formatted the same way in both.
 */
const blackWidow = (): Content =>
  markup(globals.objectFactory.getMouseByType(BLACK_WIDOW)?.get("name"));

/**
 * Kept outside the table because three of its keys point to it. They share the object itself, not
 * copies, so changing a slide at run time for one winter place would change it for the others as
 * well. To give a place slides of its own, give its key a separate object. The first two slides
 * hold for all three places and carry no title; each later one is titled with its place, and the
 * title Ice Fortress appears twice because the shield and the Frost King take a slide each.
 */
const winterHunt: SlideShow = {
  title: "Snow Golems",
  slides: [
    {
      text: html`Hunt with <b>standard bait</b> in the three winter places to collect Pecan Pecorino. With <b>Pecan Pecorino</b> or Glazed Pecan Pecorino you'll find golem parts!`,
      item: "pecan_pecorino_cheese",
    },
    {
      text: html`<b>One head, one torso and four limbs</b> make a Snow Golem. Send him anywhere you can go yourself, and he comes back with loot.`,
      item: "golem_part_head_stat_item",
    },
    {
      title: "Cinnamon Hill",
      text: html`On <b>Cinnamon Hill</b>, the pecorinos also bring you Compressed Cinnamon. Take it to the Golem Workshop: its forges burn it.`,
      item: "compressed_cinnamon_coal_stat_item",
    },
    {
      title: "Golem Workshop",
      text: html`In the <b>Golem Workshop</b>, each forge that is on uses one cinnamon per hunt and gets on with its part. When the part is finished, it's yours.`,
      item: "golem_part_torso_stat_item",
    },
    {
      title: "Ice Fortress",
      text: html`At the <b>Ice Fortress</b>, each cannon that is on fires one hailstone per hunt. The Ice Shield loses a point, and the mice drop what the cannon is loaded with.`,
      item: "hailstone_stat_item",
    },
    {
      title: "Ice Fortress",
      text: html`Once the shield is gone, the <b>Frost King</b> comes out until you catch him. He leaves a Magical Holiday Scarf, and a shield as good as new.`,
      mouse: "winter_boss_2022",
    },
  ],
};

/** Location type → the slides that explain how to hunt there. */
export const slideShows: Record<string, SlideShow> = {
  balacks_cove: {
    title: "Balack's Cove",
    slides: [
      {
        text: html`This is the cursed resting place of <b>Balack the Banished</b> and his legion of <b>lich slaves</b>.`,
        mouse: "balack_the_banished",
      },
      {
        text: html`Shadow and Arcane traps work here, but Forgotten traps like the <b>Ancient Box Trap</b> garner the best results.`,
        item: "ancient_box_trap_weapon",
      },
      {
        text: html`The evil lord's followers respond only to the smell of rare vanilla bean, so keep plenty of <b>Vanilla Stilton</b> on hand.`,
        item: "vanilla_stilton_cheese",
      },
      {
        text: html`If you're after Balack and his Elder Liches, however, you'll need something with a little more bite-- <b>Vengeful Vanilla Stilton</b>.`,
        item: "vengeful_vanilla_stilton_cheese",
        isNameless: true,
      },
      {
        text: html`Collect <b>Pinch of Annoyance, Raisins of Wrath</b>, and <b>Bottled up Rage</b> from Balack's eternal slaves to craft this special cheese.`,
        item: "bottled_up_rage_crafting_item",
      },
      {
        text: html`Keep your eye on the tides! If you catch a <b>Riptide Mouse</b> during medium or high tide, you'll be washed out to the <b>Jungle of Dread</b>!`,
        mouse: "riptide",
      },
      {
        text: "This will be a difficult fight, even for an experienced Zanderfeller, but I believe in you! Get in there and lift that curse!",
      },
    ],
  },

  desert_warpath: {
    title: "Fiery Warpath",
    slides: [
      {
        text: html`An army marches across the desert in <b>four waves</b>, each with mice of its own. Catch <b>all of a wave</b>, and the next one comes.`,
        // The arrow function delays the import. This table names icons for several places, and
        // loading it requests none of them; only the slide whose function is called costs a
        // request.
        drawing: () => import("~icons/cloth/flying-flag"),
      },
      {
        text: html`Catch the <b>same mouse</b> several times in a row, and it counts as a <b>streak</b>.`,
        // The call returns a promise that resolves to the icon's module, so whoever draws the
        // slide has to wait for it and be ready for a failed load.
        drawing: () => import("~icons/gold/crossed-swords"),
      },
      {
        text: html`With every <b>third</b> catch of a streak (3, 6, 9, 12) <b>more</b> mice of that kind run away.`,
        // The rule counts multiples of three within one streak. A streak of 7 has had the effect
        // twice, at 3 and at 6, and the next comes at 9.
        drawing: () => import("~icons/fur/paw-print"),
      },
      {
        text: html`The longer your streak, the sooner the <b>Gargantua Mouse</b> comes out to end it.`,
        mouse: "desert_beast",
      },
      {
        text: html`Catch the <b>Crimson Commander</b>, and some of <b>every</b> kind give up: as many as your streak is long.`,
        mouse: "desert_general",
      },
      {
        text: html`Don't let a <b>Caravan Guard</b> get away. He brings <b>reinforcements</b>.`,
        mouse: "desert_supply",
      },
      {
        text: html`A tip: <b>VEZEV|orez+</b> attracts more Crimson Commanders and fewer Caravan Guards.`,
        item: "super_brie_cheese",
      },
      {
        text: html`The fourth wave is the last one. <b>Warmonger Mice</b> lead it.`,
        mouse: "desert_boss",
      },
      {
        text: html`Nobody catches a Warmonger while <b>Theurgy Wardens</b> stand round him. Defeat <b>all of them</b> first.`,
        mouse: "desert_elite_gaurd",
      },
      {
        text: html`It's worth it: the Warmonger carries what the <b>strongest traps</b> are made of.`,
      },
      { text: "Good luck out there, hunter. Keep your streak, and your head down!" },
    ],
  },

  iceberg: {
    title: "Iceberg",
    slides: [
      {
        text: "Your goal is to hunt your way down into the Iceberg and defeat the mice that have infested it!",
        mouse: "icewing",
      },
      {
        text: "With each successful hunt, you'll travel further down into the Iceberg. Use Wax Charms to help you go down even faster!",
        item: "wax_trinket",
      },
      {
        text: "Failed hunts will push you backwards, taking away some of your progress! To avoid this, use Sticky Charms.",
        item: "sticky_trinket",
      },
      {
        text: "With Drill Charges, you can drill 20 feet down up to a certain number of times during each Iceberg run.",
        item: "drill_charge_stat_item",
      },
      {
        text: "Along the way, you'll encounter powerful Mouse Generals. Try not to drill past them, or you'll miss out on their valuable loot.",
        item: "cold_fusion_crafting_item",
        isNameless: true,
      },
      {
        text: "Complete the Iceberg quickly to salvage the Treasure Chests from the crushing pressure of the iceberg.",
        item: "iceberg_treasure_chest_convertible",
      },
      {
        text: "Then, bring all of your loot to the Slushy Shoreline's General Store to craft them into powerful trap components.",
        item: "spiked_base_blueprints_crafting_item",
        isNameless: true,
      },
      {
        text: "Be careful! The deeper you go down, the more dangerous the mice will be. Good luck!",
      },
    ],
  },

  labyrinth: {
    title: "Labyrinth",
    slides: [
      {
        text: html`Welcome to the <b>Labyrinth</b>! It is large, and it never stays the same: behind every <b>door</b> lies a hallway, and at its end there are more doors.`,
        mouse: "lost",
      },
      {
        text: html`You won't get lost. You carry a <b>magical compass</b>, and it knows what to look for.`,
        mouse: "ash_golem",
      },
      {
        text: html`The mice in here belong to five groups: <b>Technology, Scholar, Fealty, Farming</b> and <b>Treasure</b>. The color of a door tells whom you'll meet.`,
        mouse: "lost_legionnaire",
      },
      {
        text: html`Whenever you catch a mouse, the compass searches it for <b>clues</b>. They lead to one of the <b>exit chambers</b>.`,
      },
      {
        text: html`Fill the compass with at least <b>100 clues</b>, and the next hallway ends at an exit chamber. Choose its door well!`,
      },
    ],
  },

  rift_duvidaz: {
    title: "Duvidaz Rift",
    slides: [
      {
        text: html`Welcome to the <b>Duvidaz Rift</b>! It looks like home, until the houses float by. The mice here bend <b>minds</b> as easily as whiskers.`,
        mouse: "rift_dwarf",
      },
      { text: html`Many a hunter has lost his way here. Follow these directions <b>closely</b>!` },
      {
        text: html`No mouse of the rift touches ordinary cheese. The shops sell four kinds of <b>String Cheese</b>: any of them will do.`,
        item: "marble_string_cheese",
      },
      {
        text: html`While you hunt with String Cheese, you gather <b>Riftiago Potions</b>. They turn it into <b>Riftiago Cheese</b>, which is much stronger.`,
        item: "riftiago_potion",
      },
      {
        text: html`Those who come for Riftiago Cheese carry the ingredients of <b>Resonator Cheese</b>. Collect them, and start crafting!`,
        item: "duvidaz_boss_cheese",
      },
      {
        text: html`What you are after is a <b>Raw Rift Crystal</b>. Take it to the <b>Trapsmith</b>: he makes the upgrade that your trap needs.`,
        item: "raw_rift_crystal_stat_item",
      },
      {
        text: html`How to get one? Arm <b>Resonator Cheese</b> and catch the <b>largest mouse</b> around. It won't be hard to spot.`,
        mouse: "rift_field",
      },
      { text: "That's all there is to know. Welcome to the rift, and mind the gap!" },
    ],
  },

  rift_whisker_woods: {
    title: "Whisker Woods Rift",
    slides: [
      {
        text: html`<b>Three groups</b> of mice share this wood, and they have never agreed on anything. They quarrel day and night.`,
        mouse: "rift_tiger",
      },
      {
        // A getter, because the name comes from globals.objectFactory. A plain property would run
        // the lookup while this table is being built, possibly before the factory can answer, and
        // would keep that first result for good. The slide's mouse uses the same constant, so the
        // text and the mouse can't drift apart.
        get text() {
          return html`The <b>${blackWidow()}</b> lives here, too. Hunters who can bear the noise may catch her!`;
        },
        mouse: BLACK_WIDOW,
      },
      {
        text: html`Each mouse that you catch makes its group <b>angrier</b>. Watch the rage meters climb!`,
        mouse: "rift_sylvan",
      },
      {
        text: html`As the <b>rage</b> of a group rises, its mice stay at home and send <b>larger</b> ones instead.`,
        mouse: "rift_treant",
      },
      {
        text: html`Push a group to its limit, and its <b>biggest challenger</b> comes out to settle things with you.`,
        mouse: "rift_cyclops",
      },
      {
        text: html`Once the challenger is beaten, that part of the wood calms down, and its rage is <b>reset</b>.`,
        mouse: "rift_fairy",
      },
      {
        // Each read builds a new template with the name as it is then. Spreading or cloning the
        // slide would call the getter once and leave a fixed text in the copy, so pass the slide
        // object itself along.
        get text() {
          return html`The challengers leave <b>ingredients</b> behind. With enough of them you craft what lures out the <b>${blackWidow()}</b>.`;
        },
        item: "tasty_spider_mould_crafting_item",
        isNameless: true,
      },
      {
        text: html`A tip: look into your <b>recipe book</b>. Some of its formulas are a great help here.`,
        item: "calming_trinket",
        isNameless: true,
      },
      { text: "Now go and make somebody angry. You can do it, hunter!" },
    ],
  },

  seasonal_garden: {
    title: "Seasonal Garden",
    slides: [
      {
        text: "The season changes every so often in the garden, bringing with it new types of mice to catch!",
        // The import path is written out in full because the bundler resolves it at build time; a
        // path put together from variables could not be matched to an icon.
        drawing: () => import("~icons/leaf/sprout"),
      },
      {
        text: "Although Tactical traps always work well here, the mice of each season also have specific trap weaknesses you can target.",
        // The first part of the path is the icon collection and the second the icon, so both must
        // exist for the build to succeed.
        drawing: () => import("~icons/iron/wolf-trap"),
      },
      {
        text: 'For each successful capture, your "Tower Amplifier" will be charged!',
        // The tower's first slide asks for this same module. Modules are cached after a successful
        // load, so showing both slides loads it once.
        drawing: () => import("~icons/gold/light-bulb"),
      },
      {
        text: "Once your amplifier is fully charged be sure to travel to Zugzwang's Tower where the next step in your quest begins...",
        // Shares its icon with the tower's second slide, which keeps one picture for the tower in
        // both places.
        drawing: () => import("~icons/iron/chess-rook"),
      },
      {
        text: "One final word of caution: if your bait fails to attract a mouse, your amplifier will be drained! Make sure to use the best bait possible!",
        // Repeated calls are harmless: each gives a new promise, but for the same module.
        drawing: () => import("~icons/cheeses/cheddar"),
      },
      { text: "Good luck, hunter and keep an eye on the season!" },
    ],
  },

  windmill: {
    title: "The Windmill",
    slides: [
      {
        text: html`The Windmill has been completely <b>overrun by mice</b>! They're all over the place, climbing all over the sails, jamming up the works, and napping in the beams.`,
        mouse: "farmhand",
      },
      {
        text: html`The extra weight has caused the Windmill to grind to a complete halt, and now <b>no flour</b> is being produced!`,
        mouse: "spud",
      },
      {
        text: "The more mice you clear out of the Windmill by hunting, the faster the Windmill will spin.",
      },
      {
        text: html`As you clear mice from the Windmill, check their pockets to collect <b>flour</b> off of the little thieves.`,
        item: "flour_stat_item",
      },
      {
        text: "The faster the Windmill spins, the more flour you'll get! Once you have enough flour collected, try trading it in for Grilled Cheese!",
        item: "grilled_cheese",
      },
      {
        text: "Arm your trap with Grilled Cheese to lure out the Captain Croissant Mouse and save the Windmill!",
        mouse: "captain_croissant",
      },
      { text: "Get that Windmill turning again, Zanderfeller! Good luck!" },
    ],
  },

  zugzwang_tower: {
    title: "Zugzwang's Tower",
    slides: [
      {
        text: "It's time to put your Tower Amplifier to use! Here in the tower, your trap's power and luck are multiplied by your current amplifier!",
        // The same gold bulb as in the garden, where the amplifier is charged. Change both if the
        // picture for the amplifier changes.
        drawing: () => import("~icons/gold/light-bulb"),
      },
      {
        text: "Long ago, the Tower mice became enchanted chess pieces in a game that never ends.",
        // Like the other drawings it takes no arguments, so the slide can be read or passed around
        // without starting a load.
        drawing: () => import("~icons/iron/chess-rook"),
      },
      {
        text: "Capturing eight Pawns releases the Knights, two Knights releases Bishops, and so on.",
        // The text gives the first steps of the game as numbers: after seven Pawns the Knights are
        // still held back, the eighth releases them, and then the second Knight releases the
        // Bishops.
        drawing: () => import("~icons/bone/chess-pawn"),
      },
      {
        text: "After you have captured a Queen, the King will be on the loose! Capturing a King will end the game and return you to the Seasonal Garden.",
        // This slide closes the sequence begun on the one before, so the two have to stay in this
        // order.
        drawing: () => import("~icons/gold/chess-king"),
      },
      {
        text: "Be sure to make each hunt count! Every time you catch a mouse, or fail to attract, your Tower Amplifier is drained, lowering your trap's power and luck.",
        // Differs from the first slide's path only in the collection, iron instead of gold. These
        // are two modules with their own loads, and the duller one goes with the text about the
        // amplifier being drained.
        drawing: () => import("~icons/iron/light-bulb"),
      },
      { text: "Good luck, and keep an eye on your amplifier!" },
    ],
  },

  winter_hunt_fortress: winterHunt,
  winter_hunt_grove: winterHunt,
  winter_hunt_workshop: winterHunt,
};
