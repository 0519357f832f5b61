import { html } from "lit-html";
import { Client } from "#core/Client";
import { goBack } from "#core/screen/goBack";
import { globals } from "#globals";
import { EnvironmentModel } from "#models/EnvironmentModel";
import { type EnvironmentStats, statusOf } from "#models/EnvironmentStats";
import type { UserModel } from "#models/UserModel";
import { mapArea, mapPage, TILE, type Tile } from "#templates/views/map/MapView";
import { focusBox } from "#ui/focusBox";
import { layOnTop } from "#ui/onTop";
import { View } from "#ui/View";
import { stringPadLeft } from "#utils/StringUtil";
import type { PlayableView } from "#views/AppView";
import { HiddenEggView } from "#views/HiddenEggView";
import { type Point, spotOf } from "#views/map/camera";
import { MapLocationDetailedView } from "#views/map/MapLocationDetailedView";
import { MapLocationListView } from "#views/map/MapLocationListView";
import { MapLocationPointerView } from "#views/map/MapLocationPointerView";
import { MapSurfaceView } from "#views/map/MapSurfaceView";

interface Options {
  user: UserModel;
  stats: EnvironmentStats;
  /** The id of the location whose sheet opens first. */
  locationId?: string;
}

const COLUMNS = 3;
const ROWS = 3;

/** The map of the kingdom, with a pointer for every location. */
export class MapView extends View implements PlayableView {
  readonly isPlayable = true;
  readonly farewell = 400;
  protected override taps = {
    ".mapLocationPointerView:not(.unknown)": ({ dataset }: HTMLElement) =>
      this.showLocationDetailedView(dataset.environment_id),
    ".mapCloseButton": () => goBack(),
    ".mapLocationListButton": () => {
      this.showList(!this.list.isShown());
    },
  };
  private readonly surface: MapSurfaceView;
  private readonly list: MapLocationListView;
  private readonly egg: HiddenEggView;
  private sheet: MapLocationDetailedView | undefined;
  /** Ends the time in which Back closes the list. */
  private endList = () => {};

  constructor(private readonly options: Options) {
    super("mapView");
    const { user, stats } = options;
    const here = user.getEnvironment();
    const places = globals.objectFactory.environmentCollection.models.filter(
      place => statusOf(place, stats) !== EnvironmentModel.STATUS_INACTIVE,
    );
    const pointers = places.map(model =>
      this.addChild(new MapLocationPointerView({ model, stats, user })).render(),
    );
    this.surface = this.addChild(
      new MapSurfaceView(
        mapArea({
          tiles: getTiles(here && spotOf(here)),
          pointers: pointers.map(pointer => pointer.element),
          markers: places.map(place => ({ type: place.get("type"), at: spotOf(place) })),
        }),
      ),
    ).render();
    this.list = this.addChild(new MapLocationListView({ stats, user }));
    this.list.on("environmentClick", id => {
      this.showList(false);
      this.showLocationDetailedView(id);
    });
    this.list.on("hide", () => this.showList(false));
    this.egg = this.addChild(
      new HiddenEggView({
        model: user,
        type: "explorers_egg_convertible",
        story: html`<i>The Explorer's Egg is unlocked by owning 15 or more map pieces.</i>`,
      }),
    ).render();
  }

  protected override content() {
    // The map takes no keys below a sheet: a key would end the flight to the location, and the sheet would
    // never come.
    this.surface.element.toggleAttribute("inert", this.sheet !== undefined);
    return mapPage({
      surface: this.surface.element,
      egg: this.egg.element,
      list: this.list.element,
      sheet: this.sheet?.element,
      isListShown: this.list.isShown(),
    });
  }

  protected override begin(): void {
    const here = this.options.user.getEnvironment();
    // The map moves as soon as it has a size, and before it is painted: a tap would otherwise hit another
    // part of the kingdom.
    if (here) queueMicrotask(() => this.surface.showSpot(spotOf(here)));
  }

  protected override onDOM(): void {
    const { locationId } = this.options;
    if (locationId) this.showLocationDetailedView(locationId);
  }

  protected override onClose(): void {
    this.endList();
  }

  /** Flies to a location and opens its sheet, unless it isn't on the map today. */
  showLocationDetailedView(id: string | undefined): void {
    const { user, stats } = this.options;
    const model = globals.objectFactory.getEnvironment(id);
    if (!model || statusOf(model, stats) === EnvironmentModel.STATUS_INACTIVE) return;
    this.sheet?.close();
    const sheet = this.addChild(new MapLocationDetailedView({ model, stats, user }));
    const isGone = layOnTop(() => sheet.dismiss());
    sheet.on("close", () => {
      isGone();
      this.sheet = undefined;
      this.render();
      if (this.isClosed) return;
      // Keys go on from the location, not from the first of sixty.
      const pointer = `.mapLocationPointerView[data-environment_id="${id}"] > button`;
      this.element.querySelector<HTMLElement>(pointer)?.focus({ preventScroll: true });
    });
    this.sheet = sheet.render();
    this.render();
    this.surface.flyTo(spotOf(model), sheet.getSpot(), () => {
      sheet.show();
      focusBox(this.element);
    });
  }

  private showList(isShown: boolean): void {
    this.endList();
    this.endList = isShown ? layOnTop(() => this.showList(false)) : () => {};
    if (isShown) this.list.show();
    else this.list.hide();
    this.render();
  }
}

/**
 * The pieces of the picture. In the app they are its own files, on a web page the server has them. The pieces
 * round the player's place come first.
 */
function getTiles(here?: Point): Tile[] {
  const folder = Client.isNative()
    ? "assets/map_tiles/"
    : `${globals.callbackurl}images/map/tiles/`;
  return Array.from({ length: ROWS * COLUMNS }, (_, index) => {
    const row = Math.floor(index / COLUMNS);
    const column = index % COLUMNS;
    const name = stringPadLeft(row, "0", 4) + stringPadLeft(column, "0", 4);
    const isNear =
      !here ||
      (Math.abs((column + 0.5) * TILE.width - here.x) < (TILE.width + innerWidth) / 2 &&
        Math.abs((row + 0.5) * TILE.height - here.y) < (TILE.height + innerHeight) / 2);
    return { address: `${folder}${name}.jpg`, row, column, isNear };
  });
}
