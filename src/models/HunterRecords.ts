/** A friend in the lists from which the player picks one. */
export interface SearchableFriend {
  snuid: string;
  name: string;
}

/** Data of a hunter that everybody may know. The server sends the fields that it is asked for. */
export interface HunterRecord {
  /** The hunter's number, which players tell each other. */
  user_id?: number | string;
  firstname?: string;
  middlename?: string;
  lastname?: string;
  gender?: string;
  environment_id?: number | string;
  title_id?: number | string;
  /** The time of the last activity, in UTC. */
  last_active_date?: string;
}
