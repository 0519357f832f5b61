/*
 * Opens the screen of active auras, whose module is loaded when the view is made.
 */
import { openScreen } from "#controllers/openScreen";

export const AuraController = {
  showAura(): Promise<void> {
    return openScreen({
      title: "Active Auras",
      back: true,
      navButton: "aura",
      view: async () => new (await import("#views/AuraView")).AuraView(),
    });
  },
};
