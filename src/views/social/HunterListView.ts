import { Hunters } from "#core/player/Hunters";
import type { HunterRecord } from "#models/HunterRecords";
import { LongListView } from "#ui/LongListView";

/** Base class of lists of hunters by their ids. Those further down are loaded while the player scrolls. */
export abstract class HunterListView extends LongListView {
  constructor(
    className: string,
    protected readonly snuids: readonly string[],
  ) {
    super(`${className} hunterList`, {}, ".hunterRow");
  }

  protected override getNumRows(): number {
    return this.snuids.length;
  }

  protected override fetchRows(start: number, end: number): Promise<boolean> | undefined {
    const missing = this.snuids.slice(start, end).filter(id => this.isMissing(id));
    return missing.length > 0 ? Hunters.fetch(missing, { error: () => {} }) : undefined;
  }

  protected isMissing(id: string): boolean {
    return !Hunters.get(id);
  }

  /** The rows that are drawn by now. Hunters whom the server doesn't know have none. */
  protected makeRows<Row>(describe: (id: string, hunter: HunterRecord) => Row): Row[] {
    return this.snuids.slice(0, this.numDrawn).flatMap(id => {
      const hunter = Hunters.get(id);
      return hunter ? [describe(id, hunter)] : [];
    });
  }
}
