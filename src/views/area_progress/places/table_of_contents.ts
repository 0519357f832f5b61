/*
 * Rewards come first, then the lack of an active book, so current_book is taken apart only while
 * writing. A volume of zero or none drops the "Vol." part, and progress runs to 100.
 */
import { readTableOfContents } from "#models/locationStats/table_of_contents";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(
  readTableOfContents,
  ({ can_claim, is_writing, current_book }) => {
    const className = "tableOfContents";
    if (can_claim) return { lines: ["Rewards Available!"], className };
    if (!is_writing) return { lines: ["No Active Book"], className };
    const { name, volume, percent, hunts_remaining } = current_book;
    return {
      lines: [
        volume ? `${name} Vol. ${volume}` : name,
        `Progress: ${percent}%`,
        `Hunts Left: ${hunts_remaining}`,
      ],
      progress: [percent, 100],
      className,
    };
  },
);
