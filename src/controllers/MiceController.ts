/*
 * Opens the mouse screens: the list of groups, one group and one mouse. Groups and mice come from
 * the catalogue in globals.objectFactory, so no request to the server is made here. Models are
 * looked up before openScreen is called, and one that isn't found leads to the list instead. View
 * modules are imported inside the view callbacks, so their code loads when a screen is wanted.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import {
  hasLearnedMouseGroups,
  hasSeenMouseGroups,
  setHasSeenMouseGroups,
} from "#utils/IntroV2Util";
import { markup } from "#utils/markup";
import { playLesson } from "#views/intro_v2/playLesson";

const PARCHMENT = ["parchment"];

export const MiceController = {
  showGroupsList(): Promise<void> {
    return openScreen({
      title: "Mice",
      navButton: "mice",
      view: async () => {
        const { MouseGroupListView } = await import("#views/mouse/MouseGroupListView");
        const { ViewGridView } = await import("#views/ViewGridView");
        const user = getPlayer();
        const groups = globals.objectFactory.mouseGroupCollection.models;
        return new ViewGridView(
          "mouseGroupList",
          groups.map(model => new MouseGroupListView({ user, model })),
        );
      },
      scrollerClassNames: PARCHMENT,
      opened: teachMouseGroups,
    });
  },

  showGroup(type: string): Promise<void> | undefined {
    const model = globals.objectFactory.getMouseGroup(type);
    if (!model) return showAllGroups();
    // Opening a group by any path counts as having seen the groups. An unknown type has already
    // returned above and leaves the mark unset.
    if (!hasSeenMouseGroups()) setHasSeenMouseGroups(true);
    return openScreen({
      title: markup(model.get("name")),
      back: true,
      navButton: "mice",
      view: async () => {
        const { MouseGroupView } = await import("#views/mouse/MouseGroupView");
        return new MouseGroupView({ user: getPlayer(), model });
      },
      scrollerClassNames: PARCHMENT,
    });
  },

  /** Shows a mouse by its type or id. */
  showMouse(mouse: string): Promise<void> | undefined {
    const model = globals.objectFactory.getMouse(mouse);
    if (!model) return showAllGroups();
    // The title is the name of the mouse's group, not of the mouse. A mouse without a group is
    // allowed for by the optional call.
    return openScreen({
      title: markup(model.getGroup()?.get("name")),
      back: true,
      navButton: "mice",
      view: async () => {
        const { MouseView } = await import("#views/mouse/MouseView");
        return new MouseView({ user: getPlayer(), model });
      },
      showHeader: false,
      scrollerClassNames: PARCHMENT,
    });
  },
};

/** Leads to all groups, because an address may name a mouse that the catalogue doesn't have any more. */
const showAllGroups = (): undefined => redirectTo("mice");

/**
 * Passed as `opened` by the groups list alone. The lessons load after the check, so a player who
 * has learned this never fetches them.
 */
async function teachMouseGroups(): Promise<void> {
  if (hasLearnedMouseGroups()) return;
  const { lessons } = await import("#views/intro_v2/lessons");
  playLesson(lessons.mouseGroups);
}
