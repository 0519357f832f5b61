declare module "~scenes" {
  /** By the type of their place. */
  export const scenes: Record<
    string,
    () => Promise<{ default: import("../tools/drawings/scene").Scene }>
  >;
}
