import {
  flat,
  INK,
  line,
  mouse,
  piece,
  rod,
  round,
  scene,
  silhouette,
  stand,
  states,
  steam,
  thing,
  walking,
} from "#drawings/scene";
import {
  canyon,
  cart,
  cartWheels,
  engine,
  engineWheels,
  hill,
  plain,
  raider,
  rails,
  SMOKE,
} from "#scenes/parts/train";
import land from "#scenes/train_station_land";
import moving from "#scenes/train_station_train";

const platform = (people: string, hasTrain = true): string =>
  [
    canyon,
    plain,
    rails(160),
    hasTrain ? engine(0) + cart("open") + steam(SMOKE) : signal,
    piece("M-10 170h370v60H-10z", "bone", {
      inside: line("M-10 186h370M50 186v40M130 186v40M210 186v40M290 186v40", INK, 1, 0.25),
    }),
    people,
    rod("M336 172V22", 6, "#6a3f22", "#c08a5a"),
    piece("M232 14h128v10H232z", "wood"),
    flat("M232 24h128v8l-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7z", "#4a2a1a"),
    piece(round(270, 52, 12), "gold"),
    flat(round(270, 52, 9), "#fffaee"),
    line("M270 52v-6M270 52l4 2M270 39v-7", INK, 1.6),
  ].join("");

/** The signal beside the empty rails: nothing comes. */
const signal = [
  stand("cactus", "leaf", 196, 150, 34),
  rod("M84 158V66", 4, "#7f8894", "#dfe6ec"),
  piece("M82 70l46-10 3 12-46 10z", "cloth", { inside: flat("M112 62l6-2 4 14-6 2z", "#fffaee") }),
  piece(round(84, 76, 6), "iron"),
].join("");

const WAITING = [
  mouse("iron", 70, 206, 44, { held: thing("suitcase", "wood") }),
  mouse("fur", 122, 208, 42, { hat: thing("western-hat", "wood") }),
  stand("wooden-crate", "wood", 206, 204, 26),
].join("");

const LOADING = [
  stand("wooden-crate", "wood", 206, 202, 30),
  stand("wooden-crate", "wood", 234, 206, 22),
  walking("fur", 172, 206, 46, {
    hat: thing("billed-cap", "night"),
    held: thing("wooden-crate", "wood"),
  }),
  mouse("iron", 62, 208, 42, { held: thing("suitcase", "wood") }),
].join("");

const LEAVING = [
  walking("iron", 70, 206, 44, { held: thing("suitcase", "wood") }),
  walking("fur", 130, 208, 42, { hat: thing("western-hat", "wood") }),
  mouse("bone", 212, 208, 44, {
    hat: thing("billed-cap", "night"),
    held: thing("ringing-bell", "gold"),
  }),
].join("");

const attack = [
  canyon,
  plain,
  rails(160),
  engine(1),
  cart("shut"),
  steam(SMOKE),
  raider(40, 190, 46),
  stand("log", "wood", 18, 168, 34),
  silhouette("cactus", "#5e2e18", 128, 220, 40),
  hill,
].join("");

/** The train on its way, with all that moves where a screen shows it. */
const onTheWay = (phase: (typeof moving.states.phase)[number]): string =>
  phase === "roof" || phase === "door"
    ? land.draw({ land: "plain" }) + moving.draw({ phase }) + engineWheels + cartWheels
    : land.draw({ land: "canyon" }) + moving.draw({ phase });

/**
 * An old train and its mice.
 * `phase`: it is loaded, raiders have laid a log on its rails, or it has arrived. While mice wait for it, there
 * is none. On its way it moves: `train_station_train.ts` and the files beside that have its parts.
 */
export default states(
  { phase: ["supplies", "waiting", "rails", "complete", ...moving.states.phase] },
  ({ phase }) => {
    if (phase === "waiting") return scene(platform(WAITING, false));
    if (phase === "rails") return scene(attack);
    if (phase === "supplies") return scene(platform(LOADING));
    return scene(phase === "complete" ? platform(LEAVING) : onTheWay(phase));
  },
);
