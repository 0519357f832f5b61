import { place } from "../place";

export const labyrinth = place({
  first: { position: 4, tiles_length: 9, hallway_name: "Short Plain Farming" },
});
