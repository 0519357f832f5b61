import { place } from "../place";

export const table_of_contents = place({
  first: {
    can_claim: false,
    is_writing: true,
    current_book: { name: "Novella", volume: 0, percent: 40, hunts_remaining: 52 },
  },
});
