/*
 * Lists the locations that the player knows, filtered by the text in the search field. The field
 * itself holds the search term: each drawing reads it back from the element, so a change takes
 * effect with the next `render()`. A tap on a row or on the background only triggers an event;
 * MapView answers by hiding the list and, for a row, by opening the location's sheet.
 */
import { globals } from "#globals";
import { EnvironmentModel } from "#models/EnvironmentModel";
import { type EnvironmentStats, findWay } from "#models/EnvironmentStats";
import { getSpecialName } from "#models/places/getSpecialName";
import type { UserModel } from "#models/UserModel";
import { type LocationRow, locationList } from "#templates/views/map/MapLocationListView";
import { fillSearchInput, searchInput } from "#ui/searchBar";
import { View } from "#ui/View";
import { plainText } from "#utils/markup";

interface Options {
  stats: EnvironmentStats;
  user: UserModel;
}

/** A list of the locations that the player has discovered, with a search. It slides over the map. */
export class MapLocationListView extends View<{ environmentClick: [id: string]; hide: [] }> {
  protected override taps = {
    ".locationRow": ({ dataset }: HTMLElement) =>
      this.trigger("environmentClick", dataset.environment_id ?? ""),
    ".listBackground": () => this.trigger("hide"),
    ".clearBtn": () => {
      fillSearchInput(this.element, "");
      this.render();
    },
  };
  protected override inputs = { ".searchTermInput": () => this.render() };

  constructor(private readonly options: Options) {
    super("mapLocationListView hide");
    this.element.id = "mapLocationListView";
    this.listenTo(options.user, "change:environment_id", this.redraw);
  }

  protected override content() {
    // Until it is opened for the first time, the list draws nothing.
    if (!this.isShown() && !this.element.hasChildNodes()) return undefined;
    return locationList(this.makeEnvironmentRows());
  }

  isShown(): boolean {
    return this.element.classList.contains("show");
  }

  show(): void {
    // The class has to change first: at the first opening, `content()` draws nothing unless
    // `isShown()` is true.
    this.element.classList.replace("hide", "show");
    this.render();
  }

  hide(): void {
    this.element.classList.replace("show", "hide");
    const input = searchInput(this.element);
    // Emptied before the drawing below, which reads the field: the next opening then starts with
    // the full list.
    if (input) input.value = "";
    input?.blur();
    this.render();
  }

  private makeEnvironmentRows(): LocationRow[] {
    const { user, stats } = this.options;
    // Before the first drawing there is no field. The term is then empty, and an empty term is
    // found in any name.
    const term = searchInput(this.element)?.value.trim().toLowerCase() ?? "";
    return globals.objectFactory.environmentCollection.models.flatMap(place => {
      const way = findWay(user, place, stats);
      const isFound = plainText(place.get("name")).toLowerCase().includes(term);
      // For `flatMap`, an empty array adds no row, and a plain object adds one.
      if (way.status === EnvironmentModel.STATUS_INACTIVE || !way.isKnown || !isFound) return [];
      return {
        id: place.get("environment_id"),
        icon: way.titleRequired?.get("icon"),
        name: getSpecialName(user, place),
        isCurrent: way.isCurrent,
      };
    });
  }
}
