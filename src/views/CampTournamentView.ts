import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";

/** The tournament or train of the player's team on the camp page. */
export class CampTournamentView extends View {
  constructor(protected readonly options: { model: UserModel }) {
    super("campTournamentView");
  }
}
