import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";

/** The player's treasure map on the camp page. */
export class CampTreasureMapView extends View {
  constructor(protected readonly options: { model: UserModel }) {
    super("campTreasureMapView");
  }
}
