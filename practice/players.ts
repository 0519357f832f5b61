import { createHash, randomBytes, scryptSync } from "node:crypto";
import { existsSync, readdirSync } from "node:fs";
import { PRACTICE } from "./account";
import { placeOf } from "./crowd";
import { Files } from "./files";
import { NEIGHBOURS } from "./neighbours";
import type { Player } from "./player";

/** The players of one catalogue in one request, each in a file of their own. */
export class Players {
  readonly files: Files;

  constructor(
    directory: string,
    /** Makes a new player's first record. */
    private readonly make: (id: string, now: number) => Player,
    /** Seconds by which the page's clock is ahead. */
    private readonly clock: number,
    /**
     * The fields of a new record, by the player's id: those of the player and of `user`. Kept from request to
     * request.
     */
    private readonly fields: Map<string, [string[], string[]]>,
  ) {
    this.files = new Files(directory, clock);
  }

  get now(): number {
    return Math.round(Date.now() / 1000) + this.clock;
  }

  /** The player with this id. A neighbour is made now if nobody has met them before. */
  get(id: string): Player | undefined {
    if (!/^\w+$/.test(id)) return undefined;
    return this.files.open<Player | undefined>(id, stored => {
      if (stored && this.isWhole(stored)) return stored;
      if (!stored && !isNeighbour(id) && !placeOf(id)) return undefined;
      const fresh = this.make(id, this.now);
      this.fields.set(id, [Object.keys(fresh), Object.keys(fresh.user)]);
      return stored ? { ...fresh, ...stored, user: { ...fresh.user, ...stored.user } } : fresh;
    });
  }

  /** Whether the record has all fields. A file that is older than a feature lacks some. */
  private isWhole(player: Player): boolean {
    const [fields, userFields] = this.fields.get(player.user.sn_user_id) ?? [];
    return Boolean(
      fields?.every(name => name in player) && userFields?.every(name => name in player.user),
    );
  }

  /** Whether the player has a record already: a neighbour may be there without one. */
  hasMet(id: string): boolean {
    return this.files.has(id);
  }

  /** A login token is the player's id, a dot and a secret. The neighbours' secret is known. */
  byToken(token: string): Player | undefined {
    const [id = "", secret] = token.split(".");
    if (isNeighbour(id) && secret === PRACTICE.secret) return this.enter(id);
    const player = this.get(id);
    return player?.secrets.tokens.includes(fingerprint(token)) ? player : undefined;
  }

  byAccountName(name: string): Player | undefined {
    if (isNeighbour(`wx_${name}`)) return this.enter(`wx_${name}`);
    return this.find(player => player.user.account_name === name);
  }

  /** Logs in as a neighbour, whom somebody plays from now on. */
  private enter(id: string): Player | undefined {
    const player = this.get(id);
    if (player && !player.secrets.password) {
      player.user.account_name = id.slice("wx_".length);
      player.secrets.password = seal(PRACTICE.password, player);
    }
    return player;
  }

  find(isWanted: (player: Player) => boolean): Player | undefined {
    const { directory } = this.files;
    if (!existsSync(directory)) return undefined;
    for (const file of readdirSync(directory)) {
      const player = file.endsWith(".json") && this.get(file.slice(0, -".json".length));
      if (player && isWanted(player)) return player;
    }
    return undefined;
  }

  create(): Player {
    const id = `wx_${randomBytes(6).toString("hex")}`;
    return this.files.open(id, () => this.make(id, this.now));
  }
}

/** Whether there is a neighbour with this id. */
const isNeighbour = (id: string): boolean => id === PRACTICE.id || NEIGHBOURS.has(id);

/** The stored form of a login token. */
export const fingerprint = (token: string): string =>
  createHash("sha256").update(token).digest("base64url");

/** The stored form of a password: slow to work out, and different for every player. */
export const seal = (password: string, player: Player): string =>
  scryptSync(password, player.user.sn_user_id, 32).toString("base64url");
