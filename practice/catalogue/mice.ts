/*
 * Turns the table of mouse groups into flat mouse records and then into group records. The second
 * list reads the first, so the mice have to be built before the groups. Both run once, as the
 * module loads.
 */
import type { MouseGroupRecord } from "#models/MouseGroupModel";
import type { MouseRecord } from "#models/MouseModel";
import { MOUSE_GROUPS, type MouseLine } from "./mouseGroups";
import { nameOf } from "./nameOf";
import { powerTypes } from "./powerTypes";

/**
 * Every power type at 0, so that each mouse ends up with a number for all of them.
 */
const NO_WEAKNESS = Object.fromEntries(powerTypes.map(({ type }) => [type, 0]));

export const mice: MouseRecord[] = Object.entries(MOUSE_GROUPS).flatMap(
  ([group, { worth, weaknesses, mice }], groupIndex) =>
    Object.entries<MouseLine>(mice).map(([type, line], index) => {
      const mouse = typeof line === "string" ? { description: line } : line;
      // Within a group every mouse is worth a little more than the one before.
      const value = worth * (1 + index / 4);
      // Ids come from positions: the third mouse of the second group gets 203, and a 101st mouse
      // would run into the next group's ids. With a worth of 1000 that third mouse has a value of
      // 1500, hence 1500 gold and 2250 points. The spread of the mouse's own line comes late so
      // that it can replace these results, and the weaknesses come after it so that they are
      // merged instead of replaced.
      return {
        mouse_id: (groupIndex + 1) * 100 + index + 1,
        type,
        name: nameOf(type),
        group,
        subgroup: "",
        subgroup_name: mouse.subgroup ? nameOf(mouse.subgroup) : "",
        thumbnail: `/images/mouse/${type}.svg`,
        thumbnail_grey: `/images/mouse/gray/${type}.svg`,
        image: `/images/mouse/${type}.svg`,
        image_square: `/images/mouse/${type}.svg`,
        image_large: `/images/mouse/${type}.svg`,
        silhouette: `/images/mouse/silhouette/${type}.svg`,
        silhouette_large: `/images/mouse/silhouette/${type}.svg`,
        is_landscape: false,
        gold: Math.round(value / 10) * 10,
        points: Math.round(value * 1.5),
        ...mouse,
        weaknesses: { ...NO_WEAKNESS, ...weaknesses, ...mouse.weaknesses },
      };
    }),
);

export const mouseGroups: MouseGroupRecord[] = Object.entries(MOUSE_GROUPS).map(
  ([type, { name, description_short, description }]) => ({
    type,
    name,
    description_short,
    description,
    mouse_ids: mice.filter(mouse => mouse.group === type).map(mouse => mouse.mouse_id),
    banner: `/images/mouse_group/${type}.svg`,
    banner_large: `/images/mouse_group/${type}.svg`,
  }),
);
