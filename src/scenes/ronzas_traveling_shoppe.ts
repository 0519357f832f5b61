import {
  cast,
  cloud,
  flat,
  glow,
  ground,
  hang,
  line,
  mirror,
  mouse,
  piece,
  planks,
  rod,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";
import { bunting } from "#scenes/parts/tribes";

/** A merchant has opened the side of her painted wagon, and the first customer is already there. */
export default states({}, () =>
  scene(
    land("ronzas_traveling_shoppe", 3),
    cloud(30, 40, 44),
    stand("oak", "ember", 34, 160, 80),
    stand("oak", "gold", 332, 156, 66),
    ground(
      [
        [-10, 180],
        [176, 172],
        [360, 182],
      ],
      ["#d8a05c", "#8a5224"],
      "#f8d49c",
    ),
    cast(186, 196, 190, 30),
    // The wagon under its round roof.
    piece("M100 180V84h176v96z", "cloth", { inside: planks(100, 84, 176, 96, 11, true) }),
    piece("M84 92q8-52 104-52t104 52q-104 14-208 0z", "night", {
      inside: line("M106 66q82-14 164 0M140 46q48-8 96 0", "#ffd27a", 2, 0.8),
    }),
    piece("M176 40h24v-16h-24z", "gold"),
    piece("M128 152v-48h104v48z", "wood"),
    flat("M134 146v-36h92v36z", "#3a1c14"),
    hang("potion-ball", "petal", 148, 146, 20),
    hang("gem-pendant", "ice", 212, 146, 20),
    mouse("iron", 180, 166, 62, {
      hat: thing("flower-hat", "petal"),
      held: thing("cheese-wedge", "cheese"),
    }),
    // The counter, and what hides the rest of her.
    piece("M126 152h108v30H126z", "cloth", { inside: planks(126, 152, 108, 30, 6, true) }),
    piece("M120 146h120v12H120z", "gold"),
    piece("M118 104l10-16h104l10 16z", "bone", {
      inside: flat("M134 88h13v18h-16zM164 88h13v18h-14zM196 88h13v18h-12z", "#d5493f"),
    }),
    piece("M100 180h176v9H100z", "gold"),
    hang("cartwheel", "gold", 130, 210, 48),
    hang("cartwheel", "gold", 244, 210, 48),
    rod("M276 184l56 16", 5, "#8f5730", "#e9ba8a"),
    bunting(20, 100, 70, ["#d5493f", "#f0bd4a", "#4a9cc8"]),
    bunting(276, 350, 70, ["#f0bd4a", "#6fae4a", "#d5493f"]),
    hang("lantern-flame", "gold", 112, 128, 18),
    glow(112, 118, 30, "#ffc860", 0.6),
    hang("lantern-flame", "gold", 262, 128, 18),
    glow(262, 118, 30, "#ffc860", 0.6),
    walking("fur", 80, 212, 62, {
      hat: thing("robin-hood-hat", "leaf"),
      held: thing("two-coins", "gold"),
    }),
    mirror(mouse("bone", 306, 212, 46, { hat: thing("skimmer-hat", "gold") }, "up"), 306),
    silhouette("high-grass", "#5a3014", 8, 226, 42),
  ),
);
