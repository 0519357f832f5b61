import type { ForewordFarmLocationStats } from "#models/locationStats/foreword_farm";

/**
 * The plants in the plots, in their queues and in the harvest bin. No hunt changes their number: it at most
 * lets one go on to the next of these.
 */
export const countPlants = ({ plots, harvest_bin }: ForewordFarmLocationStats): number =>
  plots.reduce(
    (sum, { is_growing, queue }) => sum + Number(is_growing) + queue.length,
    harvest_bin.num_plants,
  );
