declare module "~icons/silhouettes" {
  /** The drawings of all landmarks and growths, by the names that the tables give them. */
  export const silhouettes: Record<string, (() => Promise<{ default: string }>) | undefined>;
}
