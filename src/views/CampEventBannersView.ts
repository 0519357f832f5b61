import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";

/** The banners of all other events that are on, on the camp page. */
export class CampEventBannersView extends View {
  constructor(protected readonly options: { model: UserModel }) {
    super("campEventBannersView");
  }
}
