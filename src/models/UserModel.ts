import { InventoryItemCollection } from "#collections/InventoryItemCollection";
import { JournalEntryCollection } from "#collections/JournalEntryCollection";
import { UserMouseCollection } from "#collections/UserMouseCollection";
// biome-ignore lint/plugin: the hints are asked for once, and kept with the player
import { type PostOptions, RESTClient } from "#core/RESTClient";
import { globals } from "#globals";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { ItemModel } from "#models/ItemModel";
import { Model } from "#models/Model";
import type { TitleModel } from "#models/TitleModel";
import { TrapModel } from "#models/TrapModel";
import { readTrap, readUser, type SentUser, type UserRecord } from "#models/UserRecord";
import { HOUR, time } from "#utils/DateUtil";
import { list, type Read, record, text } from "#utils/read";

/** The record without the parts that have models of their own. */
export type UserAttributes = Omit<UserRecord, "trap" | "mice" | "inventory" | "journals">;

const hints = list(text);
const readHints = record({ bait: hints, base: hints, weapon: hints, trinket: hints });
/** What to arm in the current location: ids or types of items. */
export type TrapHints = Read<typeof readHints>;

/** Parts of the record that only some screens show. Their readers come with them. */
type Unread =
  | "aura"
  | "crystal_library_progress"
  | "event_data"
  | "halloween2016"
  | "location_stats"
  | "maps"
  | "most_relevant_map"
  | "news"
  | "trap_favourite";

/** The player, or another hunter. */
export class UserModel extends Model<UserAttributes> {
  /** Seconds after the last activity for which a hunter counts as online. */
  static readonly ONLINE_TIMEOUT_SECS = HOUR;
  static readonly MAX_MARKETPLACE_SLOTS = 10;

  // Times on the device's clock, because a record tells them in seconds from now. Null: not known yet.
  localNextActiveTurnTimestamp: number | null = null;
  localPassiveTurnTimeoutTimestamp: number | null = null;
  tournamentSecondsRemainingTimestamp: number | null = null;
  localShieldExpiry = 0;
  /** When the horn's rest was told: by the device's clock, and by the page's own, which counts milliseconds. */
  private restToldAt = { device: 0, page: 0 };
  /** The times when the records of the place and of the events came. */
  localStatsTimestamp = 0;
  localEventsTimestamp = 0;

  private readonly trap = new TrapModel();
  private readonly mice = new UserMouseCollection();
  private readonly inventory = new InventoryItemCollection();
  private readonly journalEntries = new JournalEntryCollection();
  private trapHints: TrapHints | undefined;
  private readonly known = new Map<unknown, { sent: unknown; read: unknown }>();

  constructor(sent: SentUser = {}) {
    super({}, readUser.defaults);
    this.set(this.parse(sent));
  }

  /** Reads a record of the server, moves its parts into their own models and returns the rest, for `set`. */
  parse(sent: SentUser): Partial<UserAttributes> {
    const { trap, mice, inventory, journals, ...attributes } = readUser(sent);
    if (trap) this.trap.set(readTrap(trap));
    if (mice) this.mice.set(mice as object);
    if (inventory) this.inventory.set(inventory as object);
    if (journals) this.journalEntries.reset(journals);
    return attributes;
  }

  /** A part of the record, read once: `user.read("location_stats", readHarbour)`. */
  read<Part>(name: Unread, read: (sent: never) => Part): Part {
    const sent = this.attributes[name];
    const known = this.known.get(read);
    if (known && known.sent === sent) return known.read as Part;
    const part = read(sent as never);
    this.known.set(read, { sent, read: part });
    return part;
  }

  /** The local times are right before any change is announced. */
  override assign(values: Partial<UserAttributes>): (keyof UserAttributes)[] {
    const changed = super.assign(values);
    if (changed.length > 0) this.trapHints = undefined;

    const fromNow = (seconds: number) => time() + seconds;
    const { current_tournament } = this.attributes;
    if (
      changed.includes("last_activeturn_timestamp") ||
      changed.includes("next_activeturn_seconds")
    ) {
      this.localNextActiveTurnTimestamp = fromNow(this.get("next_activeturn_seconds"));
      this.restToldAt = { device: time(), page: performance.now() };
    }
    if (changed.includes("passiveturn_timeout_timestamp"))
      this.localPassiveTurnTimeoutTimestamp = fromNow(this.get("passiveturn_timeout_seconds"));
    if (changed.includes("golden_shield_seconds"))
      this.localShieldExpiry = fromNow(this.get("golden_shield_seconds"));
    if (changed.includes("location_stats")) this.localStatsTimestamp = time();
    if (changed.includes("event_data")) this.localEventsTimestamp = time();
    if (changed.includes("current_tournament") && current_tournament)
      this.tournamentSecondsRemainingTimestamp = fromNow(current_tournament.seconds_remaining);
    return changed;
  }

  getTrap(): TrapModel {
    return this.trap;
  }
  getInventory(): InventoryItemCollection {
    return this.inventory;
  }
  getUserMouseCollection(): UserMouseCollection {
    return this.mice;
  }
  getJournalEntryCollection(): JournalEntryCollection {
    return this.journalEntries;
  }

  getEnvironment(): EnvironmentModel | undefined {
    return globals.objectFactory.getEnvironment(this.get("environment_id"));
  }
  /** The type of the hunter's place: "harbour". Empty when the catalogue doesn't know the place. */
  getPlaceType(): string {
    return this.getEnvironment()?.get("type") ?? "";
  }
  getTitle(): TitleModel | undefined {
    return globals.objectFactory.getTitle(this.get("title_id"));
  }
  getTitleIcon(): string | undefined {
    return this.getTitle()?.getTitleIcon(this.getGender());
  }
  getGender(): string | undefined {
    return this.get("gender");
  }
  getUserAccess(): number {
    return this.get("user_access");
  }
  getProfileHintPreference(): boolean {
    return this.get("has_opted_out_profile_hint");
  }

  getBait(): ItemModel | undefined {
    return this.trap.getBait();
  }
  getArmedBaitQuantity(): number {
    return this.inventory.getNumOfItem(this.trap.get("bait_id"));
  }
  hasBait(): boolean {
    return this.getArmedBaitQuantity() > 0;
  }
  /** Whether a charm is armed and there is one left. */
  hasTrinket(): boolean {
    return this.inventory.hasItem(this.trap.get("trinket_id"));
  }
  /** Whether the trap has a slot for a charm. */
  hasConduit(): boolean {
    return this.get("trinket_slot_level") > 0;
  }

  /**
   * Seconds until the horn is ready. The device's clock can be set back meanwhile, and the page's own may stand
   * still while the phone sleeps, so the one that is ahead counts.
   */
  getNextActiveTurnSeconds(): number {
    const { device, page } = this.restToldAt;
    const passed = Math.floor((performance.now() - page) / 1000);
    return Math.max(
      0,
      (this.localNextActiveTurnTimestamp ?? 0) - Math.max(time(), device + passed),
    );
  }
  isActiveTurnAllowed(): boolean {
    return this.getNextActiveTurnSeconds() === 0;
  }
  /** Seconds that the golden shield still lasts. */
  getShieldSeconds(): number {
    return Math.max(0, this.localShieldExpiry - time());
  }
  isOnline(): boolean {
    return time() - this.get("last_active_timestamp") < UserModel.ONLINE_TIMEOUT_SECS;
  }
  isInActiveTournament(): boolean {
    return this.get("current_tournament")?.status === "active";
  }
  isInTrain(): boolean {
    return this.get("current_tournament")?.tournament_type === "train";
  }

  hasEmail(): boolean {
    return Boolean(this.get("email"));
  }
  hasAccountName(): boolean {
    return Boolean(this.get("account_name"));
  }
  hasGender(): boolean {
    return Boolean(this.get("gender"));
  }
  /** The ids of accounts without a social-network login begin with "wx_". */
  hasFacebookConnected(): boolean {
    return !String(this.get("sn_user_id")).startsWith("wx_");
  }

  /** Fetches hints for the trap, once until the player changes. */
  loadTrapHints({ success, error }: HintOptions): void {
    if (this.trapHints) {
      success(this.trapHints);
      return;
    }
    RESTClient.post("get/hint/bait,base,weapon,trinket", {
      read: readHints,
      data: { limit: 15 },
      success: hints => {
        this.trapHints = hints;
        success(hints);
      },
      error,
    });
  }
}

interface HintOptions {
  success: (hints: TrapHints) => void;
  error?: PostOptions<TrapHints>["error"];
}
