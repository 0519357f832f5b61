/** The looks of an egg of Zurerirori. */
export const EGG_LOOKS = [
  "orange_spotted",
  "orange_striped",
  "yellow_spotted",
  "yellow_striped",
  "green_spotted",
  "green_striped",
  "blue_spotted",
  "blue_striped",
  "pink_spotted",
  "pink_striped",
  "red_spotted",
  "red_striped",
  "magical_egg",
] as const;
