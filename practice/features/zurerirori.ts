/*
 * Runs a digging game on a field of 6 rows and 9 columns with ten hidden eggs. The field is kept
 * with the player as lists of cell numbers, counted row by row from 0 to 53. Starting hides the
 * eggs, each guess costs a shovel and digs one cell, and the field is complete when every egg has
 * been dug up. The actions answer with a fresh description of the field, which gives clues but
 * doesn't tell where undug eggs lie.
 */
import { SPRING_EGG_HUNT } from "#models/EventData";
import { EGG_LOOKS } from "#vars/eggLooks";
import { award } from "../award";
import type { Call } from "../call";
import { contentsOf } from "../contents";
import { byAction, feature } from "../feature";
import { makeChance } from "../hunting";
import { give, owned, take } from "../player";
import { refuse } from "../protocol";
import { eventOf, stageOf, stock } from "./events";

declare module "../player" {
  interface Player {
    eggField: EggField;
  }
}

interface EggField {
  isUpgraded: boolean;
  isComplete: boolean;
  /** Ids of the cells with eggs. */
  eggs: number[];
  /**
   * Holds misses as well as eggs, so its length doesn't tell how many eggs were found.
   */
  dug: number[];
  flags: number[];
}

const EGG = "novice_journeyman_zurerirori_convertible";
const SHOVEL = "eggstreme_eggscavation_shovel_stat_item";
const FERTILIZER = "eggstreme_eggscavation_upgrade_stat_item";
const ROWS = 6;
const COLUMNS = 9;
const EGGS = 10;

/**
 * Counts as complete although it has no eggs: `start` only replaces a complete field, and
 * `readCell` refuses to dig in one.
 */
const fresh = (): EggField => ({
  isUpgraded: false,
  isComplete: true,
  eggs: [],
  dug: [],
  flags: [],
});

/** The cells around a cell. */
function around(cell: number): number[] {
  // Cell 13 is row 1, column 4. The limits below keep a row from running into the next: cell 0 has
  // only the neighbours 1, 9 and 10.
  const [row, column] = [Math.floor(cell / COLUMNS), cell % COLUMNS];
  const near = (value: number) => [value - 1, value, value + 1];
  return near(row).flatMap(y =>
    near(column).flatMap(x =>
      y >= 0 && y < ROWS && x >= 0 && x < COLUMNS && (y !== row || x !== column)
        ? [y * COLUMNS + x]
        : [],
    ),
  );
}

function hide({ settings }: Call): number[] {
  const chance = makeChance(settings.seed, "eggs");
  const eggs = new Set<number>();
  // The set drops cells drawn twice, so the loop runs until ten different ones are in. `EGGS` must
  // stay below the 54 cells, or the loop might never end.
  while (eggs.size < EGGS) eggs.add(Math.floor(chance() * ROWS * COLUMNS));
  return [...eggs];
}

function describe({ player, world }: Call) {
  const { isUpgraded, isComplete, eggs, dug, flags } = player.eggField;
  const countEggs = (cell: number) => around(cell).filter(each => eggs.includes(each)).length;
  // Cells next to a dug one without any egg around it can't hold eggs. They are worked out anew
  // each time rather than stored.
  const empty = new Set(
    dug.filter(cell => !eggs.includes(cell) && countEggs(cell) === 0).flatMap(around),
  );
  const cellAt = (value: number) => {
    const isEgg = eggs.includes(value);
    if (dug.includes(value))
      return {
        value,
        status: isEgg ? "complete" : "miss",
        num_clues: isEgg ? null : countEggs(value),
        shape: isEgg ? (EGG_LOOKS[(value * 5) % EGG_LOOKS.length] ?? null) : null,
      };
    // The player's flag wins over the hint. An undug egg looks like any other undug cell.
    const status = flags.includes(value) ? "flagged" : empty.has(value) ? "no_egg" : "available";
    return { value, status, num_clues: null, shape: null };
  };
  const contents = { ...contentsOf(EGG), ...(isUpgraded && { super_power_trinket: 1 }) };
  return {
    board_rows: Array.from({ length: ROWS }, (_, row) => ({
      data: Array.from({ length: COLUMNS }, (_, column) => cellAt(row * COLUMNS + column)),
    })),
    rewards: Array.from({ length: EGGS }, (_, index) => ({
      status: dug.includes(eggs[index] ?? -1) ? "complete" : "",
    })),
    flags,
    is_upgraded: isUpgraded,
    is_complete: isComplete,
    convertible: { type: EGG },
    convertible_reward: Object.keys(contents).map(type => {
      const { name = "", thumbnail = "" } = world.findItem(type) ?? {};
      return { type, name, thumb: thumbnail };
    }),
    jackpot_items: ["super_brie_cheese", "super_power_trinket"],
  };
}

function start(call: Call, isUpgraded: boolean) {
  const { player, world } = call;
  eventOf(call, SPRING_EGG_HUNT);
  // Checked before `take`, so a refused start costs no fertilizer.
  if (!player.eggField.isComplete) refuse("There are still eggs in this field.");
  if (isUpgraded) take(player, world.idOf(FERTILIZER));
  player.eggField = { ...fresh(), isUpgraded, isComplete: false, eggs: hide(call) };
  return { stats: describe(call) };
}

/** The field that the player digs, and the cell that the request names. */
function readCell({ player, form }: Call): [field: EggField, cell: number] {
  const { eggField: field } = player;
  const cell = form.number("id");
  if (field.isComplete) refuse("There is no field to dig in.");
  // Shared by digging and flagging, so neither can touch a hole or a cell outside 0 to 53.
  if (field.dug.includes(cell) || cell < 0 || cell >= ROWS * COLUMNS)
    refuse("There is a hole already.");
  return [field, cell];
}

export const zurerirori = feature({
  first: () => ({ eggField: fresh() }),
  beginner: () => ({ eggField: fresh() }),

  opened(call) {
    stock(call, SPRING_EGG_HUNT, { [SHOVEL]: 120, [FERTILIZER]: 1 });
    // In the last stage the player finds a field that is nearly done.
    if (stageOf(call, SPRING_EGG_HUNT) !== "last") return;
    const eggs = hide(call);
    // The first egg is left in the ground even if its number is a multiple of three, so exactly
    // one egg remains to be found.
    const isDug = (cell: number) => cell !== eggs[0] && (eggs.includes(cell) || cell % 3 === 0);
    const dug = Array.from({ length: ROWS * COLUMNS }, (_, cell) => cell).filter(isDug);
    call.player.eggField = { ...fresh(), isComplete: false, eggs, dug };
  },

  paths: {
    "get/zurerirori"(call) {
      eventOf(call, SPRING_EGG_HUNT);
      return { egg_sweeper: describe(call) };
    },
    "action/zurerirori": byAction({
      start_game: call => start(call, false),
      start_upgraded_game: call => start(call, true),
      guess(call) {
        const { player, world } = call;
        const [field, cell] = readCell(call);
        if (owned(player, world.idOf(SHOVEL)) === 0) refuse("You have run out of shovels!");
        take(player, world.idOf(SHOVEL));
        field.dug.push(cell);
        // `readCell` refuses dug cells, so a flag left on a hole couldn't be removed singly any
        // more.
        field.flags = field.flags.filter(flag => flag !== cell);
        if (field.eggs.includes(cell)) give(player, world.idOf(EGG));
        // Misses are in `dug` too, hence the test egg by egg.
        field.isComplete = field.eggs.every(egg => field.dug.includes(egg));
        if (field.isComplete) award(call, { super_brie_cheese: field.isUpgraded ? 50 : 5 });
        return { stats: describe(call), game_is_complete: field.isComplete };
      },
      flag(call) {
        const [field, cell] = readCell(call);
        // A second click on the same cell takes the flag away. Flagging costs no shovel.
        field.flags = field.flags.includes(cell)
          ? field.flags.filter(flag => flag !== cell)
          : [...field.flags, cell];
        return { stats: describe(call), game_is_complete: false };
      },
      clear_flag(call) {
        // Names no cell and skips `readCell`, so it works on a complete field as well.
        call.player.eggField.flags = [];
        return { stats: describe(call) };
      },
    }),
  },
});
