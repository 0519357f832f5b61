declare module "~icons/silhouettes" {
  export const silhouettes: import("#vars/silhouettes").Silhouettes<
    () => Promise<{ default: string }>
  >;
}
