import { place } from "../place";

export const rift_burroughs = place({
  first: { mist_level: 7, mist_on: true },
});
