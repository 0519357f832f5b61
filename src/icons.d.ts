/** What the build draws: see tools/drawings/packed.ts. */
declare module "~icons/*" {
  const svg: string;
  export default svg;
}

declare module "~icons/silhouettes" {
  type Drawings = Record<string, (() => Promise<{ default: string }>) | undefined>;
  /** Place → land. */
  export const lands: Record<string, import("#vars/lands").LandName | undefined>;
  /** What grows in each land. */
  export const growth: Drawings;
  /** Each place from afar. */
  export const landmarks: Drawings;
}

declare module "~icons/lands" {
  /** Place → the land whose colours it has. */
  export const colours: Record<string, import("#vars/lands").LandName | undefined>;
  /** What places turn into, and the field of a place's record that tells. */
  export const changes: readonly {
    type: string;
    of: string;
    field: string;
    value: string | boolean;
    name?: string;
  }[];
}
