import { place } from "../place";

export const moussu_picchu = place({
  first: { elements: { wind: { level: "low" }, rain: { level: "high" } } },
});
