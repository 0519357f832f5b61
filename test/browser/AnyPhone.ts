export interface Place {
  x: number;
  y: number;
}

/** What one can do with a new phone and with an old iPhone. `Phone` tells more of it. */
export interface AnyPhone {
  open(address: string): Promise<void>;
  see(what: string): Promise<void>;
  tap(what: string): Promise<void>;
  type(what: string, text: string): Promise<void>;
  read(what: string): Promise<string>;
  count(selector: string): Promise<number>;
  /** Taps the place that a function finds in the page, and tells whether it has found one. */
  tapWhere<A>(find: (given: A) => Place | undefined, given: A): Promise<boolean>;
  /** Runs a function in the page. It only knows what it is given. */
  evaluate<T, A>(look: (given: A) => T, given: A): Promise<T>;
  /** Runs a function in each page that opens from now on, before the page's own scripts. */
  prepare<A>(change: (given: A) => void, given: A): Promise<void>;
  /** Lets so many milliseconds of the game's time pass. */
  pass(time: number): Promise<void>;
}
