import { openScreen } from "#controllers/openScreen";

/** Stands in for every screen that the game does not have yet. */
export const ClosedRegionController = {
  showClosedRegion(): void {
    openScreen({
      title: "Zanderfell",
      back: true,
      view: async () => new (await import("#views/ClosedRegionView")).ClosedRegionView(),
    });
  },
};
