/** A friend, as lists for picking one know him. */
export interface SearchableFriend {
  snuid: string;
  name: string;
}

/** What everybody may know of a hunter. The server sends the fields it is asked for. */
export interface HunterRecord {
  /** His number, which players tell each other. */
  user_id?: number | string;
  firstname?: string;
  middlename?: string;
  lastname?: string;
  gender?: string;
  environment_id?: number | string;
  title_id?: number | string;
  /** UTC. */
  last_active_date?: string;
}
