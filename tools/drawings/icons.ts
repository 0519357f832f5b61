import { icons } from "@iconify-json/game-icons";
import { lookUpWith, type Outline } from "#drawings/outlines";
import { readOutline } from "./outline.ts";

const GROOVE = "q5 8 5 24v330q0 16-5 24q-5-8-5-24v-330q0-16 5-24z";

/** Icons that are smoother here than in the collection. */
const OWN: Record<string, string | undefined> = {
  cactus: `M206 74q0-50 50-50t50 50v132h30q30 0 30-30v-30q0-35 35-35t35 35v44q0 86-86 86h-44v216H206V344h-34q-96 0-96-96v-62q0-35 35-35t35 35v52q0 36 36 36h24zM237 80${GROOVE}M275 80${GROOVE}`,
};

const outlines = new Map<string, Outline>();

/** The outline of an icon, or undefined where there is none of this name. */
export function findOutline(name: string): Outline | undefined {
  const path = OWN[name] ?? icons.icons[name]?.body.replace(/^.* d="([^"]*)".*$/, "$1");
  if (path && !outlines.has(name)) outlines.set(name, readOutline(path));
  return outlines.get(name);
}

lookUpWith(findOutline);
