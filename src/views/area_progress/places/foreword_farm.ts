/*
 * Shows the farm's next event and a thumbnail for each plot.
 */
import { readForewordFarm } from "#models/locationStats/foreword_farm";
import { least, type MakeFace, told } from "#views/area_progress/face";

/**
 * A function, so the icon module is imported only when the drawing is called for.
 */
const sprout = () => import("~icons/leaf/sprout");

export const face: MakeFace = told(readForewordFarm, ({ mice_state, plots, harvest_bin }) => {
  const growing = plots.filter(plot => plot.is_growing);
  // The plant needing the fewest catches sets the number: 12, 5 and 9 remaining give 5. A
  // claimable harvest replaces this text.
  const catches = least(growing.map(plot => plot.num_catches_remaining));
  let state = growing.length > 0 ? `${catches} Catches` : "No Plants";
  if (harvest_bin.can_claim) state = "Harvest Available!";
  return {
    lines: [state],
    marks: plots.map(({ is_growing, plant }) => ({
      text: "",
      drawing: is_growing ? sprout : undefined,
      className: `forewordFarmProgressThumb ${is_growing ? plant.type : ""}`,
    })),
    className: `forewordFarm ${mice_state}`,
  };
});
