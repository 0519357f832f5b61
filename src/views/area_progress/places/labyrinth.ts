/*
 * Shows progress along a labyrinth hallway, or a prompt when a choice is due.
 */
import { readLabyrinth } from "#models/locationStats/labyrinth";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readLabyrinth, ({ position, tiles_length, hallway_name }) => {
  const pulse = "green pulse";
  if (position === "exit") return { lines: ["Choose an exit!"], className: pulse };
  if (position === "intersection") {
    // No tiles means no hallway so far, so the choice is an entrance.
    const isStart = tiles_length === 0;
    return { lines: [isStart ? "Choose an Entrance!" : "Pick a Door!"], className: pulse };
  }
  // Position is numeric from here on, for example 3 of 10 tiles.
  return {
    lines: [`${hallway_name} Hallway`, `${position}/${tiles_length}`],
    progress: [position, tiles_length],
    className: "green",
  };
});
