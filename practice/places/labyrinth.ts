/*
 * Leads the player through hallways, one tile for each hunt, and gathers clues on the way. At a
 * hallway's end, hunted turns the position from a number into an intersection with new hallway
 * doors or, from 100 clues, into an exit. door_select then starts the next hallway, with the clues
 * kept, or hands the chosen door to the ancient city and starts the maze afresh. The position
 * decides which calls are allowed, so it has to change together with the doors.
 */
import type { LabyrinthDoor, LabyrinthLocationStats } from "#models/locationStats/labyrinth";
import { moveTo } from "../here";
import { place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { enterDistrict } from "./ancient_city";

type Maze = Required<LabyrinthLocationStats>;
type Kind = keyof typeof KINDS;

const LANTERN = "labyrinth_lantern";
const FUEL = "labyrinth_lantern_fuel";
const CUBE = "labyrinth_scramble_doors_stat_item";
const SCRAMBLER = "labyrinth_scramble_clues_stat_item";
const CHAMBER_KEY = "labyrinth_hidden_chamber_key_stat_item";

/** Kinds of hallways: their names, their mice, and the loot at their ends. */
const KINDS = {
  y: { name: "Fealty", mouse: "lost_legionnaire", loot: "plate_of_fealty_crafting_item" },
  s: { name: "Scholar", mouse: "lost", loot: "ancient_scholar_scroll_crafting_item" },
  h: { name: "Technology", mouse: "ash_golem", loot: "tech_power_core_crafting_item" },
  f: { name: "Farming", mouse: "spore_farmer", loot: "cavern_fungus_crafting_item" },
  t: { name: "Treasury", mouse: "gem_gobbler", loot: "gemstone_crafting_item" },
};
const TIERS = ["Plain", "Superior", "Epic"];
const LENGTHS: Record<number, string> = { 10: "Short", 15: "Medium", 25: "Long" };
/** The number of clues that lead to an exit, and the number that open one of its doors. */
const FOR_EXIT = 100;
const FOR_DOOR = 15;
const FOR_TREASURY = 15;

const isKind = (code = ""): code is Kind => code in KINDS;

/**
 * hallDoor("s", 25, 3) has the key s325 and the name Epic Scholar; door_select puts the word for
 * the length in front.
 */
const hallDoor = (code: Kind, length: number, tier = 1): LabyrinthDoor => ({
  code,
  tier,
  length,
  key: `${code}${tier}${length}`,
  name: `${TIERS[tier - 1]} ${KINDS[code].name}`,
});
const brokenDoor: LabyrinthDoor = { code: "b", tier: 1, key: "b", length: 10, name: "" };

/** The tier of a hallway: the more clues of its kind, the better. */
const tierOf = (clues: number): number => (clues >= 50 ? 3 : clues >= 20 ? 2 : 1);

/**
 * Deals three doors, no two of the same working kind, since each draw removes its kind from the
 * list. At least four kinds are there to start with, so the list can't run out.
 */
function dealDoors(maze: Maze, chance: () => number, isBrokenPossible: boolean): LabyrinthDoor[] {
  const kinds = (["y", "s", "h", "f", "t"] as const).filter(
    code => code !== "t" || maze.total_clue_count >= FOR_TREASURY,
  );
  return [0, 1, 2].map(slot => {
    // The first door is never broken, so there is always a way on.
    if (isBrokenPossible && slot > 0 && chance() < 0.2) return brokenDoor;
    const [code = "y"] = kinds.splice(Math.floor(chance() * kinds.length), 1);
    // The second draw is made only if the first is 0.7 or more. With even draws, 70% of the
    // hallways are short, 21% medium and 9% long.
    const length = chance() < 0.7 ? 10 : chance() < 0.7 ? 15 : 25;
    return hallDoor(code, length, tierOf(maze.clues[code] ?? 0));
  });
}

/**
 * The doors of an exit, one for each kind of clue. A player with the key finds the hidden chamber in place of
 * the treasury.
 */
const exitDoors = ({ clues }: Pick<Maze, "clues">, hasKey: boolean): LabyrinthDoor[] =>
  (["y", "s", "h", "f", hasKey ? "n" : "t"] as const).map(code => {
    if (code === "n")
      return { code, tier: 3, key: "exit_n", length: 0, name: "Lair of the Minotaur" };
    const count = clues[code] ?? 0;
    const name = `${KINDS[code].name} District`;
    // Without a key the door is shown but door_select refuses it: 14 clues keep a district closed,
    // 15 open it.
    const key = count >= FOR_DOOR ? `exit_${code}` : "";
    return { code, tier: tierOf(count), key, length: 0, name };
  });

/**
 * Leaves out the bars and the lantern, so assigning it to a maze keeps those as they are. Each
 * call makes new tiles and clues, which hunted writes to.
 */
const entrance = (): Omit<Maze, "bar1" | "bar2" | "bar3" | "lantern_active"> => ({
  position: "intersection",
  tiles_length: 0,
  tiles: {},
  hallway_name: "",
  hallway_code: "",
  hallway_tier: 1,
  doors: [hallDoor("f", 10), hallDoor("y", 10), hallDoor("s", 15)],
  clues: { y: 0, s: 0, h: 0, t: 0, f: 0, m: 0 },
  total_clue_count: 0,
});

const WALKED = { 6: [0, 3], 7: [2], 5: [5], 0: [1], "-1": [4], "-2": [6] };
const HALLWAY = {
  tiles_length: 10,
  hallway_name: "Short Superior Scholar",
  hallway_code: "s",
  hallway_tier: 2,
} as const;
/**
 * The counts must add up to the total_clue_count of the states that use them, here 89, dead ends
 * included.
 */
const GATHERED = { y: 22, s: 41, h: 12, t: 4, f: 8, m: 2 };
const ALL_GATHERED = { y: 24, s: 58, h: 16, t: 4, f: 8, m: 2 };

export const labyrinth = place<LabyrinthLocationStats>({
  first: { ...entrance(), bar1: 0.3, bar2: 0.6, bar3: 0.9, lantern_active: false },
  states: {
    hallway: {
      ...HALLWAY,
      position: 7,
      tiles: WALKED,
      clues: GATHERED,
      total_clue_count: 89,
      lantern_active: true,
    },
    "a long hallway": {
      position: 18,
      tiles_length: 25,
      hallway_name: "Long Epic Technology",
      hallway_code: "h",
      hallway_tier: 3,
      tiles: { 8: [0, 3, 4, 9, 12, 17], 3: [2, 6, 10], 0: [1, 5, 7, 8, 11], "-1": [13, 14] },
      clues: { y: 20, s: 20, h: 10, t: 0, f: 0, m: 0 },
      total_clue_count: 50,
    },
    crossing: {
      ...HALLWAY,
      position: "intersection",
      tiles: { ...WALKED, 8: [7, 8, 9] },
      doors: [hallDoor("s", 25, 3), brokenDoor, hallDoor("t", 15, 2)],
      clues: GATHERED,
      total_clue_count: 89,
    },
    exit: {
      ...HALLWAY,
      position: "exit",
      tiles: { ...WALKED, 8: [7, 8, 9] },
      doors: exitDoors({ clues: ALL_GATHERED }, true),
      clues: ALL_GATHERED,
      total_clue_count: 112,
      lantern_active: true,
    },
  },
  supplies: {
    [LANTERN]: 1,
    [FUEL]: 60,
    [CUBE]: 3,
    [SCRAMBLER]: 2,
    [CHAMBER_KEY]: 1,
    plate_of_fealty_crafting_item: 3,
    tech_power_core_crafting_item: 2,
    glowing_gruyere_cheese: 60,
    ancient_box_trap_weapon: 1,
  },

  update(maze, { player, world }) {
    // Can only put the lantern out; new fuel alone doesn't light it again.
    maze.lantern_active &&= owned(player, world.idOf(FUEL)) > 0;
  },

  lure({ position, hallway_code }, { bait }) {
    const local = typeof position === "number" && isKind(hallway_code) && KINDS[hallway_code].mouse;
    const isBest = bait === "glowing_gruyere_cheese";
    // The best bait adds the hallway's own mouse six times to the two fixed entries, any other
    // bait twice. Outside a hallway nothing is added.
    return ["lost", "lost_legionnaire", ...(local ? times(isBest ? 6 : 2, local) : [])];
  },

  hunted(maze, { player, world, isCaught, chance, find }) {
    const { position, tiles, clues, hallway_code: code, hallway_tier: tier } = maze;
    if (typeof position !== "number" || !isKind(code)) return;
    const isLit = maze.lantern_active;
    if (isLit) take(player, world.idOf(FUEL));
    // A lit lantern in a tier 2 hallway gives 5 + 2 + 1 = 8 before the random part, so the cap
    // already applies; an unlit one in tier 1 gives 6 or 7.
    const found = Math.min(8, 5 + tier + Math.floor(chance() * 2) + (isLit ? 1 : 0));
    // With a lit lantern the player avoids dead ends.
    const result = isCaught ? found : !isLit && chance() < 0.5 ? -1 : 0;
    (tiles[result] ??= []).push(position);
    if (result !== 0) {
      // Dead ends go to m but raise the total as well, so they too bring the exit closer.
      const kind = result > 0 ? code : "m";
      clues[kind] = (clues[kind] ?? 0) + Math.abs(result);
      maze.total_clue_count += Math.abs(result);
    }
    maze.position = position + 1;
    if (maze.position < maze.tiles_length) return;
    find(KINDS[code].loot, tier);
    const isExit = maze.total_clue_count >= FOR_EXIT;
    maze.position = isExit ? "exit" : "intersection";
    maze.doors = isExit
      ? exitDoors(maze, owned(player, world.idOf(CHAMBER_KEY)) > 0)
      : dealDoors(maze, chance, true);
  },

  quests: {
    labyrinth: {
      door_select(maze, call) {
        const { player, world, form } = call;
        const key = form.text("door_key");
        const door = maze.doors?.find(each => each.key === key);
        // The doors of the last crossing stay in the maze during a hallway, so the position must
        // be checked too.
        if (typeof maze.position === "number" || !door?.code || !key || key === "b")
          return refuse("That door doesn't open.");
        if (maze.position === "exit") {
          if (door.code === "n") take(player, world.idOf(CHAMBER_KEY));
          // The lair has no clues of its own, so the total counts. It must be read before entrance
          // clears the maze.
          const clues = isKind(door.code) ? (maze.clues[door.code] ?? 0) : maze.total_clue_count;
          enterDistrict(call, door, clues);
          Object.assign(maze, entrance());
          return moveTo(call, "ancient_city");
        }
        const length = door.length ?? 10;
        return void Object.assign(maze, {
          position: 0,
          tiles: {},
          tiles_length: length,
          hallway_name: `${LENGTHS[length]} ${door.name}`,
          hallway_code: door.code,
          hallway_tier: door.tier,
        });
      },
      doors_scramble(maze, { player, world }) {
        if (maze.position !== "intersection") refuse("These doors stay as they are.");
        take(player, world.idOf(CUBE));
        // No door is broken here, so a cube gives three that open.
        maze.doors = dealDoors(maze, Math.random, false);
      },
      clues_scramble(maze, { player, world }) {
        if (maze.total_clue_count === 0) refuse("The compass has no clues yet.");
        take(player, world.idOf(SCRAMBLER));
        // Leaves out m, so the clues from dead ends turn into other kinds while the total stays
        // the same.
        const kinds = Object.keys(KINDS) as Kind[];
        const clues: Maze["clues"] = { y: 0, s: 0, h: 0, t: 0, f: 0, m: 0 };
        for (let left = maze.total_clue_count; left > 0; left -= 1) {
          const kind = kinds[Math.floor(Math.random() * kinds.length)] ?? "y";
          clues[kind] = (clues[kind] ?? 0) + 1;
        }
        maze.clues = clues;
        // The keys and tiers of the exit depend on the counts just changed. Doors at an
        // intersection keep the tier they were dealt with.
        if (maze.position === "exit")
          maze.doors = exitDoors(maze, owned(player, world.idOf(CHAMBER_KEY)) > 0);
      },
      lantern_toggle(maze, { player, world, form }) {
        const isLit = form.flag("light");
        if (isLit && owned(player, world.idOf(LANTERN)) === 0) refuse("You have no lantern.");
        if (isLit && owned(player, world.idOf(FUEL)) === 0) refuse("Your lantern has no fuel.");
        maze.lantern_active = isLit;
      },
      // Drops the hallway and all clues, but leaves the lantern as it is.
      reset(maze) {
        Object.assign(maze, entrance());
      },
    },
  },
});
