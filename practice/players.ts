import { createHash, randomBytes, scryptSync } from "node:crypto";
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from "node:fs";
import { join } from "node:path";
import { PRACTICE } from "./account";
import type { Player } from "./player";

/** Numbers under such a name are moments: seconds since 1970. */
const MOMENT = /(timestamp|_time|expiry)$/;

/** The players of one catalogue, each in a file of his own. */
export class Players {
  constructor(
    private readonly directory: string,
    /** A new player's first record. */
    private readonly make: (id: string, now: number) => Player,
    /** Seconds by which the page's clock is ahead. The files keep the true time. */
    private readonly clock: number,
  ) {}

  get now(): number {
    return Math.round(Date.now() / 1000) + this.clock;
  }

  /** A login token is the player's id, a dot and a secret. */
  byToken(token: string): Player | undefined {
    if (token === PRACTICE.token) return this.getPracticePlayer();
    const player = this.read(token.split(".")[0] ?? "");
    return player?.secrets.tokens.includes(fingerprint(token)) ? player : undefined;
  }

  byAccountName(name: string): Player | undefined {
    if (name === PRACTICE.name) return this.getPracticePlayer();
    return this.find(player => player.user.account_name === name);
  }

  find(isWanted: (player: Player) => boolean): Player | undefined {
    if (!existsSync(this.directory)) return undefined;
    for (const file of readdirSync(this.directory)) {
      const player = file.endsWith(".json") && this.read(file.slice(0, -".json".length));
      if (player && isWanted(player)) return player;
    }
    return undefined;
  }

  create(): Player {
    return this.make(`wx_${randomBytes(6).toString("hex")}`, this.now);
  }

  /** A stop at any moment leaves a whole file behind. */
  write(player: Player): void {
    const file = this.fileOf(player.user.sn_user_id);
    mkdirSync(this.directory, { recursive: true });
    writeFileSync(`${file}.new`, JSON.stringify(player, moveMoments(-this.clock), 1));
    renameSync(`${file}.new`, file);
  }

  private getPracticePlayer(): Player {
    const stored = this.read(PRACTICE.id);
    if (stored) return stored;
    const player = this.make(PRACTICE.id, this.now);
    player.user.account_name = PRACTICE.name;
    player.secrets.password = seal(PRACTICE.password, player);
    return player;
  }

  private read(id: string): Player | undefined {
    if (!/^\w+$/.test(id) || !existsSync(this.fileOf(id))) return undefined;
    const text = readFileSync(this.fileOf(id), "utf8");
    const stored: Player = JSON.parse(text, moveMoments(this.clock));
    // A file from before a feature was there lacks its fields.
    const fresh = this.make(id, this.now);
    return { ...fresh, ...stored, user: { ...fresh.user, ...stored.user } };
  }

  private fileOf(id: string): string {
    return join(this.directory, `${id}.json`);
  }
}

function moveMoments(seconds: number) {
  if (seconds === 0) return undefined;
  return (name: string, value: unknown) =>
    typeof value === "number" && value > 0 && MOMENT.test(name) ? value + seconds : value;
}

/** What is stored in place of a login token. */
export const fingerprint = (token: string): string =>
  createHash("sha256").update(token).digest("base64url");

/** What is stored in place of a password: slow to work out, and another for every player. */
export const seal = (password: string, player: Player): string =>
  scryptSync(password, player.user.sn_user_id, 32).toString("base64url");
