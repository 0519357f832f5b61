import { Dispatcher, type UIConfig } from "#core/Dispatcher";

/** What the lessons have switched off and on. A frame that is drawn later shows the same parts. */
let config: UIConfig = {};

export const isPartShown = (part: keyof UIConfig): boolean => config[part] ?? true;

export function configureFrame(change: UIConfig): void {
  config = { ...config, ...change };
  Dispatcher.trigger("ui.config");
}
