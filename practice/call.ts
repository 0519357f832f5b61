import type { Shelves } from "./feature";
import type { Player } from "./player";
import type { Players } from "./players";
import { ERROR, type Form, refuse } from "./protocol";
import type { Settings } from "./settings";
import type { World } from "./world";

/** A request, as an action sees it. Whatever the action changes is kept, unless it refuses. */
export class Call {
  readonly players: Players;
  /** Whole seconds since 1970, on the page's clock. */
  readonly now: number;
  private caller: Player | undefined;

  constructor(
    /** The parts of the path that its pattern names with ":". */
    readonly params: Record<string, string>,
    readonly form: Form,
    readonly settings: Settings,
    readonly world: World,
  ) {
    this.players = world.getPlayers(settings.clock);
    this.now = this.players.now;
  }

  /** The player who sends the request. Without a valid login it is refused here. */
  get player(): Player {
    this.caller ??= this.players.byToken(this.form.text("login_token"));
    return this.caller ?? refuse("Your session has expired.", ERROR.session);
  }

  /** The player, if any action has asked for them. */
  getCaller(): Player | undefined {
    return this.caller;
  }

  /** Any hunter, by their `sn_user_id`; "me" is the player. */
  readonly hunter = (id: string): Player => {
    if (id === "me") return this.player;
    return this.players.get(id) ?? refuse("There is no such hunter.", ERROR.unknownHunter);
  };

  /** Data that belong to no hunter alone. */
  readonly shelf = <Name extends keyof Shelves>(name: Name): Shelves[Name] => {
    const makeFirst = this.world.features.find(({ shelves }) => shelves?.[name])?.shelves?.[name];
    if (!makeFirst) throw new Error(`No feature has a shelf "${name}"`);
    return this.players.files.open(`shelves/${name}`, stored => stored ?? makeFirst(this));
  };
}
