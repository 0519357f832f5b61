import { place } from "../place";

export const town_of_duvidaz = place({
  first: { status: "accepted", mouse_type: "pickpocket" },
});
