import { Collection } from "#collections/Collection";
import { globals } from "#globals";
import { UserMouseModel } from "#models/UserMouseModel";
import { readUserMouse, type UserMouseRecord } from "#models/UserRecord";
import { number, text } from "#utils/read";

type MouseId = string | number | null | undefined;

/** A hunter's results against every breed that they have met. */
export class UserMouseCollection extends Collection<UserMouseRecord, UserMouseModel> {
  /** The numbers are counted when they are first asked for, and kept until the next list comes. */
  private numCaughtByGroup: Map<string, number> | undefined;
  private numEventMiceCaught: number | undefined;

  constructor() {
    super("mouse_id", readUserMouse, UserMouseModel);
  }

  override set(sent: object): void {
    this.numCaughtByGroup = undefined;
    this.numEventMiceCaught = undefined;
    super.set(sent);
  }

  getNumCatches(mouseId: MouseId): number {
    return this.get(mouseId)?.getNumCatches() ?? 0;
  }
  hasCaughtMouse(mouseId: MouseId): boolean {
    return this.getNumCatches(mouseId) > 0;
  }
  getTotalNumCatches(): number {
    return this.models.reduce((sum, mouse) => sum + mouse.getNumCatches(), 0);
  }
  getNumBreedsCaught(): number {
    return this.getCaught().length;
  }

  getNumGroupBreedsCaught(groupType: string): number {
    this.numCaughtByGroup ??= this.countByGroup();
    return this.numCaughtByGroup.get(groupType) ?? 0;
  }

  /** The number of caught event mice, without those that are only a prize. */
  getNumEventMiceCaught(): number {
    this.numEventMiceCaught ??= this.getCaughtRows().filter(
      ({ group, subgroup }) => group === "event" && subgroup !== "prize",
    ).length;
    return this.numEventMiceCaught;
  }

  private getCaught(): UserMouseModel[] {
    return this.models.filter(mouse => mouse.getNumCatches() > 0);
  }

  /** The catalogue's rows of the caught mice. They are many, and hardly any of them is shown. */
  private getCaughtRows() {
    return globals.objectFactory.mouseCollection
      .getRows()
      .filter(({ mouse_id }) => this.hasCaughtMouse(number(mouse_id)));
  }

  private countByGroup(): Map<string, number> {
    const counts = new Map<string, number>();
    for (const row of this.getCaughtRows()) {
      const group = globals.objectFactory.getMouseGroup(text(row.group))?.get("type");
      if (group) counts.set(group, (counts.get(group) ?? 0) + 1);
    }
    return counts;
  }
}
