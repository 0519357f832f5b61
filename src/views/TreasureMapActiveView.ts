/*
 * Draws a treasure map and answers the taps on it, which send map actions, open popups or lead to
 * other screens. The view holds a single record for its whole life. The settings popup and the
 * hunter card get that same object, and their events make the view draw again or fetch. `reload`
 * copies the server's answer into the record, while small confirmed changes, such as the favourite
 * star, are written to it directly without a fetch.
 */
import { actOnMap, fetchMap, type MapQuestion } from "#actions/treasureMap";
import { upgradeMap } from "#actions/upgradeMap";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { openedMap } from "#core/player/openedMap";
import { askHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { IN_BACKGROUND } from "#core/server/fetchPlayer";
import { globals } from "#globals";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { mapsOf } from "#models/TreasureMapSummary";
import { UserModel } from "#models/UserModel";
import { treasureMap } from "#templates/views/TreasureMapActiveView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { propertyCount } from "#utils/ObjectUtil";
import { MousePopupView } from "#views/MousePopupView";
import { claimConsolation, claimMap, leaveMap } from "#views/treasure_map/endOfMap";
import { readNotes } from "#views/treasure_map/readNotes";

interface Options {
  model: TreasureMapRecord;
  /** Shows another of the player's maps in place of this one. */
  switchCallback: (mapId: string) => void;
}

/** A treasure map: who hunts on it, which mice are still missing, and the chest at its end. */
export class TreasureMapActiveView extends View {
  protected override taps = {
    ".acceptButton": this.accept,
    ".declineButton": this.decline,
    ".favouriteStar": this.toggleFavourite,
    ".chestButton": () => goTo("treasuremap/reward"),
    ".switchButton": this.chooseMap,
    ".settingsButton": this.changeSettings,
    ".claimButton": () => claimMap(this.map, this.ending),
    ".upgradeButton": () => upgradeMap(this.map, "Oops", options => this.reload(options)),
    ".hunter": this.onHunterClicked,
    ".openSeat": () => goTo("search/hunterinvite"),
    ".corkboardButton": this.openCorkboard,
    ".requestsButton": () => goTo("search/hunterrequests"),
    ".mouse": this.onMouseClicked,
    ".item": this.onItemClicked,
    ".consolationButton": () => claimConsolation(this.ending),
    ".leaveButton": () => leaveMap(this.ending),
  };

  private readonly map: TreasureMapRecord;
  private readonly user = getPlayer();
  /**
   * True from the closing of the horn result overlay until a fetch in `reload` has answered. It
   * goes to the template with each draw.
   */
  private isUpdating = false;

  constructor(private readonly options: Options) {
    super("treasureMapActiveView");
    this.map = options.model;
    openedMap.keep(this.map);
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    // The order matters: the flag has to be set before the draw for the waiting state to show, and
    // the fetch that clears it comes after. The empty object keeps `reload` from falling back to
    // its quiet default, which applies when no options are given.
    this.listenTo(Dispatcher, "ui.hornResultOverlayClosed", () => {
      this.isUpdating = true;
      this.render();
      this.reload({});
    });
  }

  /**
   * The unread number is the length of the corkboard less the count kept in `readNotes`: 5 notes
   * of which 3 were read give 2. A map without a corkboard counts as 0 notes.
   */
  protected override content() {
    const { map, user, isUpdating } = this;
    return treasureMap({
      map,
      user,
      isUpdating,
      numMaps: propertyCount(mapsOf(user)),
      numUnread: (map.corkboard?.length ?? 0) - readNotes.count(this.map.id),
    });
  }

  /**
   * Fetches the map again. A late answer changes nothing on another map. Without options a failure isn't told: after a
   * refusal the player has read enough, and the map may have ended elsewhere.
   */
  private async reload(
    options: MapQuestion = IN_BACKGROUND,
  ): Promise<TreasureMapRecord | undefined> {
    const map = await fetchMap(this.map.id, options);
    // Cleared before the checks below, so that a fetch that brought no map ends the waiting state
    // too.
    this.isUpdating = false;
    // The view may have been closed during the wait. Then the record stays as it was and nothing
    // is drawn.
    if (this.isClosed) return undefined;
    // The record stays the same: an open popup may be about to change it.
    if (map) Object.assign(this.map, map);
    // Needed even when no map came, because `isUpdating` has just changed.
    this.render();
    // Callers get the view's own record, not the fetched object, so that what they hold is also
    // what later fetches update. Undefined tells them that the fetch brought nothing.
    return map && this.map;
  }

  /**
   * Handed to the claiming and leaving steps in place of the view itself. `isOpen` looks at the
   * view when it is called, so it can be asked again after a wait. `reload` with a message makes a
   * recoverable question of it; with none, or an empty one, it passes undefined, and the default
   * `IN_BACKGROUND` takes over.
   */
  private readonly ending = {
    isOpen: () => !this.isClosed,
    reload: (message?: string) =>
      this.reload(message ? { message, is_recoverable: true } : undefined),
  };

  private accept(): void {
    const { id } = this.map;
    ask("Treasure Maps", "Join this treasure map?", { yes: "Accept", no: "Cancel" }, () =>
      actOnMap(
        "accept",
        { treasure_map_id: id, password: id },
        {
          message: "Loading...",
          refusal: "Oops!",
          silent: "You have already accepted this invite.",
          // After joining, the map is fetched with plain options, so this isn't the quiet fetch
          // that `reload` below asks for.
          success: () => this.reload({}),
          reload: () => this.reload(),
        },
      ),
    );
  }

  private decline(): void {
    const { id } = this.map;
    const answers = { yes: "Decline", yesClassName: "red medium fluid", no: "Cancel" };
    ask("Treasure Maps", "Decline this treasure map invite?", answers, () =>
      actOnMap(
        "delete",
        { treasure_map_id: id, message_id: id },
        {
          message: "Loading...",
          refusal: "Oops!",
          refusalText: "You have already declined this invite.",
          // The invitation is removed from the local record, so the view can be drawn without
          // fetching the map again.
          success: () => {
            this.map.pending_hunters = [];
            this.render();
          },
          reload: () => this.reload(),
        },
      ),
    );
  }

  private toggleFavourite(): void {
    const { map } = this;
    // Read once at the tap, so that the action sent and the value stored on success belong
    // together: a map that is a favourite sends `unfavourite_map` and then becomes false. Until
    // the success the star keeps its old state.
    const isOn = map.is_favourite;
    actOnMap(
      isOn ? "unfavourite_map" : "favourite_map",
      { treasure_map_id: map.id },
      {
        success: () => {
          map.is_favourite = !isOn;
          this.render();
        },
        reload: () => this.reload(),
      },
    );
  }

  private async chooseMap(): Promise<void> {
    const { TreasureMapSelectPopupView } = await import("#views/TreasureMapSelectPopupView");
    const popup = new TreasureMapSelectPopupView({
      maps: Object.values(mapsOf(this.user)),
      current_map_id: this.map.id,
      // `popup` is still being assigned when this function is made. That works because it runs on
      // a later click.
      onClick: id => {
        // The popup is closed first, since the callback puts another map in place of the one it
        // was opened from.
        popup.close();
        this.options.switchCallback(id);
      },
    });
    showPopup(popup);
  }

  private async changeSettings(): Promise<void> {
    const { TreasureMapInviteSettingsView } = await import("#views/TreasureMapInviteSettingsView");
    // The popup works on the view's own record, so a draw is enough after saving. After a failure
    // the record may differ from the server's, so it is fetched again.
    showPopup(
      new TreasureMapInviteSettingsView({ model: this.map })
        .on("saved", () => this.render())
        .on("failed", () => this.reload()),
    );
  }

  private async onHunterClicked({ dataset }: HTMLElement): Promise<void> {
    const { snuid = "" } = dataset;
    const { map } = this;
    const facts = "first_name,middle_name,last_name,gender,environment_id,title_id,inventory";
    // The id is encoded so that a slash or other special character in it can't change the path.
    // The facts named in the path are those the card needs for the hunter's name, title, location
    // and clue count.
    const hunter = await askHere(`get/user/${encodeURIComponent(snuid)}/${facts}`, {
      read: sent => new UserModel(sent),
      message: "Loading...",
      is_recoverable: true,
    });
    const { TreasureMapFriendView } = await import("#views/TreasureMapFriendView");
    // Checked after both waits, the question and the import, since the view may be closed during
    // either of them.
    if (!hunter || this.isClosed) return;
    const card = new TreasureMapFriendView({ hunter, map, snuid });
    showPopup(card.on("changed", () => this.render()).on("transferred", () => this.reload()));
  }

  private onMouseClicked({ dataset }: HTMLElement): void {
    const { map } = this;
    const mouse = globals.objectFactory.getMouseByType(dataset.type);
    if (!mouse) return;
    // A goal is looked up among the caught mice first, then those in the area, then the rest, and
    // the first match wins. A mouse that is in none of the lists still gets its popup, but without
    // locations.
    const goals = [...map.caught_mice, ...map.uncaught_mice_in_area, ...map.uncaught_mice];
    const goal = goals.find(goal => goal.mouse_type === dataset.type);
    const { group, mouse_id } = mouse.attributes;
    showPopup(
      new MousePopupView({
        mouseType: dataset.type ?? "",
        mouseGroup: group,
        locations: goal?.location_types,
        hasCaughtMouse: this.user.getUserMouseCollection().hasCaughtMouse(mouse_id),
      }),
    );
  }

  private onItemClicked({ dataset }: HTMLElement): void {
    const item = globals.objectFactory.getItem(dataset.type);
    if (item) showBox(markup(item.get("name")), markup(item.get("description")));
  }

  private async openCorkboard(): Promise<void> {
    const { corkboard, id } = this.map;
    if (!corkboard) return;
    const { MessageCorkboardView } = await import("#views/tasks/MessageCorkboardView");
    const board = new MessageCorkboardView({
      model: corkboard,
      type: "treasuremap",
      treasure_map_id: id,
    });
    // Keeps the present length of the board as the number of notes read, then draws so that the
    // unread number follows. The length is taken from the record at each call, because the
    // handlers below replace the corkboard.
    const read = () => {
      readNotes.keep(id, this.map.corkboard?.length ?? 0);
      this.render();
    };
    // `as const` keeps the two names as literal types, so that `on` can check them as events.
    for (const change of ["send", "delete"] as const)
      board.on(change, ({ corkboard }) => {
        this.map.corkboard = corkboard;
        read();
      });
    // Opening the board counts all its notes as read: with 5 notes, 5 is kept before the popup
    // appears.
    read();
    showPopup(board);
  }
}
