import { RESTClient } from "#core/RESTClient";
import { showLoader } from "#core/screen/showLoader";
import { globals } from "#globals";
import { costsOf } from "#models/cost";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { type EnvironmentStats, findWay } from "#models/EnvironmentStats";
import { readFriends } from "#models/HunterRecords";
import { GOLD } from "#models/ownedItem";
import { getSpecialName } from "#models/places/getSpecialName";
import type { UserModel } from "#models/UserModel";
import {
  FIRST_FRIENDS,
  type Friend,
  locationSheet,
} from "#templates/views/map/MapLocationDetailedView";
import { View } from "#ui/View";
import type { Point } from "#views/map/camera";
import { travelTo } from "#views/map/travelTo";

interface Options {
  model: EnvironmentModel;
  stats: EnvironmentStats;
  user: UserModel;
}

const SLIDE = 300;

/** The sheet about a location, over the map: how to get there, who is there, and the button to travel. */
export class MapLocationDetailedView extends View {
  protected override taps = {
    ".travelButton, .mapPin": (_: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      const { model, stats, user } = this.options;
      travelTo(user, model, findWay(user, model, stats));
    },
    ".closeButton, .closeArea": () => this.dismiss(),
    // A tap beside the text closes the sheet, too.
    ".sheetContent": (content: HTMLElement, tap: Event) => {
      if (tap.target === content) this.dismiss();
    },
    ".clickableTab": ({ dataset }: HTMLElement) => {
      if (dataset.tabname === "friends") this.showFriends();
      else this.showOverview();
    },
  };
  /** The friends at the location, fetched each time. Absent: the overview is shown. */
  private friends: Friend[] | undefined;

  constructor(private readonly options: Options) {
    super("mapLocationDetailedView hide");
    this.element.setAttribute("role", "dialog");
    const { user } = options;
    this.listenTo(user, "change:title_id", this.redraw);
    this.listenTo(user, "change:environment_id", () => this.dismiss());
  }

  protected override content() {
    const { model, stats, user } = this.options;
    const way = findWay(user, model, stats);
    const { classList } = this.element;
    classList.toggle("locked", way.isLocked);
    classList.toggle("titleRequired", way.isTitleTooLow);
    classList.toggle("currentLocation", way.isCurrent && !way.isLocked);
    const hasCost = !way.isCurrent && !(way.status === "locked" && way.isTitleTooLow);
    const { attributes } = model;
    return locationSheet({
      ...attributes,
      ...way,
      name: getSpecialName(user, model),
      cost: hasCost ? costsOf(user, { [GOLD]: way.cost })[0] : undefined,
      numMice: model.getNumMice(),
      friends: this.friends,
    });
  }

  /** The point of the window to which the map has to bring the location. */
  getSpot(): Point {
    const { left, top } = this.element.getBoundingClientRect();
    const spot = this.element.querySelector(".spot")?.getBoundingClientRect();
    return { x: (spot?.left ?? 0) - left, y: (spot?.top ?? 0) - top };
  }

  /** Lets the sheet slide in, when the map has brought the location to its place. */
  show(): void {
    this.element.classList.replace("hide", "show");
  }

  /** Lets the sheet slide out before it closes. */
  override dismiss(): void {
    this.element.classList.replace("show", "hide");
    this.later(SLIDE, () => this.close());
  }

  private showOverview(): void {
    this.friends = undefined;
    this.render();
  }

  private async showFriends(): Promise<void> {
    const endLoader = showLoader("Loading friends...");
    const fields = "name,sn_user_id,title_id,environment_id,env_caught";
    const environment_id = this.options.model.get("environment_id");
    const friends = await RESTClient.post(`get/friends/me/${fields}`, {
      read: readFriends,
      data: { environment_id, limit: FIRST_FRIENDS, offset: 0 },
      is_recoverable: true,
    }).reply;
    endLoader();
    if (!friends) return;
    this.friends = friends.map(friend => {
      const title = globals.objectFactory.getTitle(friend.title_id);
      return {
        ...friend,
        sn_user_id: friend.snuid,
        title: title?.get("name"),
        titleIcon: title?.get("icon"),
      };
    });
    this.render();
  }
}
