/** Whole seconds since 1970. */
type Time = number;

export interface PollutionOutbreakLocationStats {
  /** The pollution in percent. */
  pollution?: number;
  is_rising?: boolean;
  /** The stage of the picture, from 1 to 5. */
  image_number?: number;
  /** Ids or types of titles, the lowest first. */
  titles?: (string | number)[];
  /** The lowest title that may hunt here now. */
  current_title?: string | number;
  next_title_type?: string;
  next_title_name?: string;
  next_title_timestamp?: Time;
  /** The most that the player can hold. */
  max_pollutinum?: number;
  refined_pollutinum?: number;
  is_refining?: boolean;
}
