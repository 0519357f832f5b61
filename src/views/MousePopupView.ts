import { globals } from "#globals";
import { mousePopup } from "#templates/views/MousePopupView";
import { View } from "#ui/View";

export interface MousePopupOptions {
  /** The mouse's type or id. */
  mouseType: string | number;
  /** The group whose page "More" opens, if it isn't the mouse's own. */
  mouseGroup?: string;
  /** False: only its shape is known. */
  hasCaughtMouse?: boolean;
  /** Ids or types of the locations to name. */
  locations?: readonly (string | number)[];
}

/** A mouse in short, for a tap on its picture. */
export class MousePopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: MousePopupOptions) {
    super("mousePopupView");
  }

  protected override content() {
    const { mouseType, mouseGroup, hasCaughtMouse = true, locations } = this.options;
    const { objectFactory } = globals;
    const mouse = objectFactory.getMouse(mouseType);
    if (!mouse) return undefined;
    const { group, image, silhouette } = mouse.attributes;
    const effects = mouse.getWeaknesses().flatMap(([type, level]) => {
      const powerType = objectFactory.getPowerType(type);
      return powerType ? { ...powerType.attributes, level } : [];
    });
    return mousePopup({
      ...mouse.attributes,
      group: mouse.getGroup()?.get("name"),
      picture: hasCaughtMouse ? image : silhouette,
      effects,
      places: locations?.flatMap(place => objectFactory.getEnvironment(place)?.attributes ?? []),
      href: `#/mice/${mouseGroup ?? group}/${mouseType}`,
    });
  }
}
