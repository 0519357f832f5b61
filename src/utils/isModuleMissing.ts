/**
 * Whether an error says that the network did not bring a module or its css, in the words of the three browser
 * engines and of the bundler.
 */
export const isModuleMissing = (error: unknown): boolean =>
  /dynamically imported module|importing a module|preload css/i.test(String(error));
