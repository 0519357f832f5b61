import { place } from "../place";

export const rift_whisker_woods = place({
  first: { rage_levels: { clearing: 12, tree: 25, lagoon: 3 } },
});
