/** The time of day at the fort. The night grows darker with its stages. */
export const getFortTime = (
  phase: string,
  stage: string,
): "day" | "night" | "pitch" | "dark" | "dawn" => {
  if (phase === "dawn") return "dawn";
  if (phase !== "night") return "day";
  if (stage === "stage_three") return "pitch";
  return stage === "stage_four" || stage === "stage_five" ? "dark" : "night";
};
