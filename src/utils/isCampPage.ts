/** At the address of the camp, or at none yet. */
export const isCampPage = (): boolean => /^#?\/?(camp.*)?$/.test(location.hash);
