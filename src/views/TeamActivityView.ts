import { RESTClient } from "#core/RESTClient";
import { readTeamActivities, type TeamActivity } from "#models/TeamRecord";
import { activityTab } from "#templates/views/TeamView";
import { LongListView } from "#ui/LongListView";
import { PAGE_LENGTH, PagedRows } from "#ui/PagedRows";

interface Options {
  /** The latest tournaments. */
  activities: readonly TeamActivity[];
  /** Whether this is the player's own team: only then does the server tell the earlier tournaments. */
  isOwn: boolean;
}

/** A team's tournaments. Earlier ones are loaded while the player scrolls. */
export class TeamActivityView extends LongListView {
  private readonly rows: PagedRows<TeamActivity>;

  constructor({ activities, isOwn }: Options) {
    super("teamActivityView", {}, ".activity");
    this.rows = new PagedRows({
      first: activities,
      isFirstShort: isOwn,
      fetch: offset =>
        isOwn ? fetchPage(Math.ceil(offset / PAGE_LENGTH) || 1) : Promise.resolve([]),
      keyOf: ({ tournament_id }) => tournament_id,
    });
  }

  protected override getNumRows(): number {
    return this.rows.getNumRows();
  }

  protected override fetchRows(_start: number, end: number): Promise<boolean> | undefined {
    return this.rows.fetchUpTo(end);
  }

  protected override content() {
    return activityTab(this.rows.getRows().slice(0, this.numDrawn));
  }
}

const fetchPage = (offset: number): Promise<TeamActivity[] | undefined> => {
  const request = { read: readTeamActivities, data: { offset }, error: () => {} };
  return RESTClient.post("get/teamactivity/", request).reply;
};
