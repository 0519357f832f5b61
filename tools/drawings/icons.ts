import { icons } from "@iconify-json/game-icons";
import { lookUpWith, type Outline } from "#drawings/outlines";
import { readOutline } from "./outline.ts";

const outlines = new Map<string, Outline>();

/** The outline of an icon, or undefined where there is none of this name. */
export function findOutline(name: string): Outline | undefined {
  const icon = icons.icons[name];
  if (icon && !outlines.has(name))
    outlines.set(name, readOutline(icon.body.replace(/^.* d="([^"]*)".*$/, "$1")));
  return outlines.get(name);
}

lookUpWith(findOutline);
