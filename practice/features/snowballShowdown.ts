/*
 * Plays a board game in which shapes lie hidden under snow, each throw costs a snowball, and a
 * shape pays its prize when its last cell is hit. The whole game lives in `player.showdown`:
 * `start` replaces it, `guess` changes it and `describe` turns it into the client's board. No
 * field says that a shape is found; that follows from `thrown` and the shape's cells. A new game
 * needs the previous one to be complete.
 */
import { SNOWBALL_SHOWDOWN } from "#models/EventData";
import { lieOf, liesOf, type ShapeName, snowballShapes } from "#vars/snowballShapes";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { makeChance } from "../hunting";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { eventOf, stageOf, stock } from "./events";

/**
 * Adds the game to the `Player` type from here. `first` and `beginner` below provide the matching
 * value.
 */
declare module "../player" {
  interface Player {
    showdown: Showdown;
  }
}

interface Showdown {
  isUpgraded: boolean;
  isComplete: boolean;
  /** Ids of cells that a snowball has hit. */
  thrown: number[];
  shapes: HiddenShape[];
}

interface HiddenShape {
  type: ShapeName;
  /** The shape's position. */
  lie: string;
  /** The shape's cells. The first one is at its upper left. */
  cells: number[];
}

const SNOWBALL = "2014_throwable_snowball_stat_item";
const DUST = "snowball_showdown_upgrade_stat_item";
const COLUMNS = 6;
const LINES = 11;
const HIDDEN = 4;

/** The shapes' prizes, on a plain board and on an upgraded one. */
const PRIZES: Record<ShapeName, [name: string, item: string, quantity: number, upgraded: number]> =
  {
    candy_cane: ["Candy Cane", "pecan_pecorino_cheese", 10, 40],
    holiday_tree: ["Holiday Tree", "festive_spirit_stat_item", 1, 3],
    small_gift: ["Small Gift", "gold_stat_item", 5000, 20_000],
    large_gift: ["Large Gift", "gold_stat_item", 10_000, 50_000],
    yule_log: ["Yule Log", "glazed_pecan_pecorino_cheese", 5, 20],
    star: ["Star", "super_brie_cheese", 3, 12],
    scarf: ["Scarf", "snowball_trinket", 5, 20],
    wreath: ["Wreath", "power_trinket", 5, 25],
    cookie: ["Cookie", "brie_cheese", 25, 100],
    candle: ["Candle", "super_power_trinket", 3, 10],
    magical_hat: ["Magical Hat", "golem_magical_hat_stat_item", 1, 3],
  };

/**
 * A player without a game counts as having completed one, because `start` refuses while
 * `isComplete` is false.
 */
const fresh = (): Showdown => ({ isUpgraded: false, isComplete: true, thrown: [], shapes: [] });

/** Hides shapes on a new board. Its cells count down each column of the phone. */
function hide({ settings }: Call): HiddenShape[] {
  const chance = makeChance(settings.seed, "snowballs");
  // The cast holds as long as the list has entries and `chance` stays below 1.
  const pick = <Entry>(list: readonly Entry[]): Entry =>
    list[Math.floor(chance() * list.length)] as Entry;
  const shapes: HiddenShape[] = [];
  const names = Object.keys(snowballShapes) as ShapeName[];
  // A try fails when the type is taken or the cells overlap, so the number of tries is capped. If
  // the cap is reached, the board has fewer shapes; the rest of the code goes by `shapes`, not by
  // `HIDDEN`.
  for (let tries = 0; shapes.length < HIDDEN && tries < 500; tries += 1) {
    const type = pick(names);
    const lie = pick(["first", ...liesOf(type)]);
    const { columns = 1, lines = 1 } = lieOf(type, lie) ?? {};
    // The + 1 lets a shape touch the far edge: one that is 2 columns wide may start at columns 0
    // to 4.
    const column = Math.floor(chance() * (COLUMNS - columns + 1));
    const line = Math.floor(chance() * (LINES - lines + 1));
    const cells = Array.from(
      { length: columns * lines },
      (_, index) => (column + (index % columns)) * LINES + line + Math.floor(index / columns),
    );
    const isFree = shapes.every(
      shape => shape.type !== type && !shape.cells.some(cell => cells.includes(cell)),
    );
    if (isFree) shapes.push({ type, lie, cells });
  }
  return shapes;
}

const isFound = ({ thrown }: Showdown, { cells }: HiddenShape): boolean =>
  cells.every(cell => thrown.includes(cell));

function describe({ player, world }: Call) {
  const { showdown } = player;
  const { shapes, thrown, isUpgraded, isComplete } = showdown;
  const prizeOf = (type: ShapeName, upgraded: boolean) => {
    const [, item, quantity, more] = PRIZES[type];
    return {
      type: item,
      name: world.findItem(item)?.name ?? "",
      qty: upgraded ? more : quantity,
    };
  };
  // A cell that nobody has thrown at is "available" whether or not a shape lies there. A thrown
  // one is "hit" until the whole shape is found, then "complete". The shape's name goes to its
  // first cell alone.
  const cellAt = (value: number) => {
    const shape = shapes.find(({ cells }) => cells.includes(value));
    const isOpen = shape && isFound(showdown, shape);
    const isFirst = isOpen && shape.cells[0] === value;
    const status = shape ? (isOpen ? "complete" : "hit") : "miss";
    return {
      value,
      status: thrown.includes(value) ? status : "available",
      // A shape is told only when it has been found.
      shape: isFirst ? shape.type : null,
      map_type: isFirst ? shape.lie : null,
    };
  };
  // Each row of the reply is one column of the phone: 6 rows with 11 cells each, numbered on from
  // row to row.
  return {
    board_rows: Array.from({ length: COLUMNS }, (_, row) => ({
      data: Array.from({ length: LINES }, (_, column) => cellAt(row * LINES + column)),
    })),
    rewards: shapes.map(shape => {
      const { type, name, qty } = prizeOf(shape.type, isUpgraded);
      return {
        type: shape.type,
        status: isFound(showdown, shape) ? "complete" : "",
        name: PRIZES[shape.type][0],
        reward_name: name,
        reward_qty: qty,
        reward_thumb: world.findItem(type)?.thumbnail ?? "",
      };
    }),
    possible_shapes: Object.fromEntries(
      (Object.keys(PRIZES) as ShapeName[]).map(type => [
        type,
        {
          type,
          name: PRIZES[type][0],
          reward: prizeOf(type, false),
          upgraded_reward: prizeOf(type, true),
        },
      ]),
    ),
    is_upgraded: isUpgraded,
    is_complete: isComplete,
  };
}

function start(call: Call, isUpgraded: boolean) {
  const { player, world } = call;
  eventOf(call, SNOWBALL_SHOWDOWN);
  if (!player.showdown.isComplete) refuse("There is still something under this snow.");
  // The check for an unfinished game comes first, so a refused start costs no dust. A plain game
  // costs none at all.
  if (isUpgraded) take(player, world.idOf(DUST));
  player.showdown = { isUpgraded, isComplete: false, thrown: [], shapes: hide(call) };
  return { stats: describe(call) };
}

export const snowballShowdown = feature({
  first: () => ({ showdown: fresh() }),
  beginner: () => ({ showdown: fresh() }),

  stages: () => ({ [SNOWBALL_SHOWDOWN]: { on: {} } }),
  opened(call) {
    stock(call, SNOWBALL_SHOWDOWN, { [SNOWBALL]: 200, [DUST]: 2 });
    if (stageOf(call, SNOWBALL_SHOWDOWN) !== "last") return;
    const shapes = hide(call);
    // In the "last" stage each shape's cells have been hit except the final cell of the final
    // shape, so one throw there ends the game.
    const thrown = shapes.flatMap(({ cells }) => cells).slice(0, -1);
    call.player.showdown = { isUpgraded: false, isComplete: false, shapes, thrown };
  },
  events: (player, { world }) => {
    if (!(SNOWBALL_SHOWDOWN in (player.user.event_data ?? {}))) return {};
    const countOf = (type: string) => ({ quantity: owned(player, world.idOf(type)) });
    return {
      [SNOWBALL_SHOWDOWN]: { items: { [SNOWBALL]: countOf(SNOWBALL), [DUST]: countOf(DUST) } },
    };
  },

  paths: {
    "get/snowballshowdown"(call) {
      eventOf(call, SNOWBALL_SHOWDOWN);
      return { snowball_showdown: describe(call) };
    },
    "action/snowballshowdown": byAction({
      start_game: call => start(call, false),
      start_upgraded_game: call => start(call, true),
      guess(call) {
        const { player, world, form } = call;
        const { showdown } = player;
        const cell = form.number("id");
        if (showdown.isComplete) refuse("There is no snow to throw at.");
        if (showdown.thrown.includes(cell) || cell < 0 || cell >= COLUMNS * LINES)
          refuse("The snow is gone there.");
        // The checks stand before `take`, so a refused throw costs no snowball.
        if (owned(player, world.idOf(SNOWBALL)) === 0) refuse("You have no snowballs left!");
        take(player, world.idOf(SNOWBALL));
        showdown.thrown.push(cell);
        const shape = showdown.shapes.find(({ cells }) => cells.includes(cell));
        // The cell has just been added and can't be thrown at twice, so a shape is found here on
        // one throw only and pays once.
        if (shape && isFound(showdown, shape)) {
          const [, item, quantity, upgraded] = PRIZES[shape.type];
          award(call, { [item]: showdown.isUpgraded ? upgraded : quantity });
        }
        // The throw that finds the last shape pays that shape's prize and then the cheese for the
        // whole board.
        showdown.isComplete = showdown.shapes.every(each => isFound(showdown, each));
        if (showdown.isComplete) award(call, { super_brie_cheese: showdown.isUpgraded ? 50 : 5 });
        return { stats: describe(call), game_is_complete: showdown.isComplete };
      },
    }),
  },
});
