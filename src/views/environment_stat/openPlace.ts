import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { viewOf } from "#vars/places";
import type { HeadsUpDisplayView, PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

type PlaceView = new (options: PlaceOptions) => HeadsUpDisplayView<object>;

/** The build narrows this to the places' own views: `tools/placeViews.ts`. */
const files = import.meta.glob<Record<string, PlaceView>>("./**/*View.ts");

/** The view of the place where the player is now. Where there is none, the instructor has tips. */
export async function openPlace(model: UserModel): Promise<View> {
  const environment_type = model.getPlaceType();
  const view = await makePlace({ model, environment_type });
  if (view?.canRender()) return view;
  view?.close();
  const { VezazaTipsHelpView } = await import("#views/environment_help/VezazaTipsHelpView");
  return new VezazaTipsHelpView({ environment_id: environment_type });
}

async function makePlace(options: PlaceOptions) {
  const path = viewOf(options.environment_type);
  const file = await files[`./${path}.ts`]?.();
  const name = path.split("/").pop() ?? "";
  const PlaceView = file?.[name];
  // "quesoCanyonView".
  const className = name.charAt(0).toLowerCase() + name.slice(1);
  return PlaceView && new PlaceView({ ...options, className });
}
