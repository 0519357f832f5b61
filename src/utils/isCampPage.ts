/** Whether the address is that of the camp, or none yet. */
export const isCampPage = (): boolean => /^#?\/?(camp.*)?$/.test(location.hash);
