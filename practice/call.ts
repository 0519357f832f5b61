import type { Player } from "./player";
import type { Players } from "./players";
import { ERROR, type Form, refuse } from "./protocol";
import type { Settings } from "./settings";
import type { World } from "./world";

/** One request, as an action sees it. */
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

  /** Who asks. Without a valid login the request is refused here. What is changed in him is kept. */
  get player(): Player {
    this.caller ??= this.players.byToken(this.form.text("login_token"));
    return this.caller ?? refuse("Your session has expired.", ERROR.session);
  }

  /** Nobody while no action has asked who asks. */
  getCaller(): Player | undefined {
    return this.caller;
  }
}

/**
 * A feature: path below "api/" → what it does and what it answers; nothing means an empty record.
 * The reply to an "action/" path also carries the changed player.
 */
export type Feature = Record<string, (call: Call) => unknown>;
