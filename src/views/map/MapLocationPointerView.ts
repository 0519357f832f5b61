/*
 * Places one location's pointer on the map and draws it according to what `findWay` says about the
 * player. The position is set once, in the constructor, while the classes and the content are
 * worked out again with each drawing, which a change of the player's place or title brings about.
 */
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { type EnvironmentStats, findWay } from "#models/EnvironmentStats";
import { getSpecialName } from "#models/places/getSpecialName";
import type { UserModel } from "#models/UserModel";
import { mapPointer } from "#templates/views/map/MapLocationPointerView";
import { View } from "#ui/View";
import { spotOf } from "#views/map/camera";

interface Options {
  model: EnvironmentModel;
  stats: EnvironmentStats;
  user: UserModel;
}

/**
 * A location on the map. It shows whether the player can go there, who is there already, and where the player
 * is.
 */
export class MapLocationPointerView extends View {
  constructor(private readonly options: Options) {
    super("mapLocationPointerView");
    const { model, user } = options;
    const { x, y } = spotOf(model);
    const { style, dataset } = this.element;
    // MapView reads the id from here on a tap, and finds the pointer by it to give back the focus
    // when a sheet closes.
    dataset.environment_id = String(model.get("environment_id"));
    style.left = `${x}px`;
    style.top = `${y}px`;
    // Locations further south stand in front.
    style.zIndex = String(Math.round(y));
    this.listenTo(user, "change:environment_id", this.redraw);
    this.listenTo(user, "change:title_id", this.redraw);
  }

  protected override content() {
    const { model, stats, user } = this.options;
    const way = findWay(user, model, stats);
    const { classList } = this.element;
    classList.toggle("currentLocation", way.isCurrent);
    classList.toggle("unknown", !way.isKnown);
    // A location that the player hasn't discovered is `unknown` only, even if it is locked, too.
    classList.toggle("locked", way.isKnown && way.isLocked);
    // `pin` draws the mark only if there is no picture, so "lock" does no harm at an open location
    // that has one.
    return mapPointer({
      name: getSpecialName(user, model),
      picture: way.isKnown && !way.isLocked ? model.get("mobile_header") : undefined,
      mark: way.isKnown ? "lock" : "question",
      numFriends: way.numFriends,
      isCurrent: way.isCurrent,
    });
  }
}
