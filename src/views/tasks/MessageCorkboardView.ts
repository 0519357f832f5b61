import { getPlayer } from "#core/player/getPlayer";
import { lookUp } from "#core/server/lookUp";
import { type Action, runAction } from "#core/server/runAction";
import { type CorkboardMessage, readCorkboard, readCorkboardReply } from "#models/CorkboardMessage";
import { corkboard } from "#templates/views/tasks/MessageCorkboardView";
import { readForm } from "#ui/form";
import { View } from "#ui/View";
import { record } from "#utils/read";

export interface CorkboardOptions {
  model: readonly CorkboardMessage[];
  /** The kind of board. */
  type: "treasuremap" | "team" | "profile";
  treasure_map_id?: number | string;
  /** The id of the hunter on whose profile the board hangs. */
  sn_user_id?: string;
  /** The board is a screen of its own, not a popup. */
  full_screen?: boolean;
}

type Change = [change: { corkboard: CorkboardMessage[] }];

const readHolder = record({ corkboard: readCorkboard });
const readTeam = record({ team: readHolder });

/**
 * Fetches the notes of a board. Those of a map and of a team come with the map's or the team's whole record.
 */
async function fetchBoard({
  type,
  treasure_map_id,
  sn_user_id,
}: CorkboardOptions): Promise<CorkboardMessage[] | undefined> {
  if (type === "treasuremap")
    return (await lookUp(`get/treasuremap/${treasure_map_id}`, readHolder))?.corkboard;
  if (type === "team") return (await lookUp("get/team/me", readTeam))?.team.corkboard;
  const board = await lookUp("get/corkboard/profile", readCorkboardReply, { sn_user_id });
  return board && (board.corkboard_messages ?? []);
}

/**
 * A cork board on which hunters write to one another. Its events tell the screen behind it what has changed.
 */
export class MessageCorkboardView extends View<{ send: Change; delete: Change }> {
  protected override taps = {
    ".sendButton": () => this.send(),
    ".editButton": () => this.edit(),
    ".deleteButton": this.onDeleteButtonClicked,
    ".bodyField": () => this.later(0, () => this.showNewest("smooth")),
    ".messages": () => this.getField()?.blur(),
  };

  /** The notes, the newest first. Those that were taken off stay, because they fall down. */
  private messages: readonly CorkboardMessage[];
  private readonly takenOff = new Set<string>();
  private isEditing = false;
  private isFieldEmpty = false;
  private isSending = false;
  private isDeleting = false;
  private readonly user = getPlayer();

  constructor(private readonly options: CorkboardOptions) {
    super(`messageCorkboardView ${options.full_screen ? "screen" : ""}`);
    this.messages = options.model;
  }

  protected override content() {
    const { messages, takenOff, isEditing, isFieldEmpty, isSending, isDeleting } = this;
    return corkboard({
      messages: [...messages].reverse(),
      takenOff,
      isEditing,
      isFieldEmpty,
      busy: isSending ? "Sending..." : isDeleting ? "Deleting..." : undefined,
      isRestricted: this.isRestricted(),
      me: this.user.get("sn_user_id"),
      isPage: this.options.full_screen ?? false,
    });
  }

  protected override onDOM(): void {
    this.showNewest();
  }

  private isRestricted(): boolean {
    return Object.hasOwn(this.user.get("bans"), "communication");
  }

  private send(): void {
    if (this.isRestricted() || this.isSending) return;
    const { body = "" } = readForm(this.element);
    this.isFieldEmpty = body === "";
    this.isSending = !this.isFieldEmpty;
    this.render();
    if (this.isFieldEmpty) return;
    const { treasure_map_id } = this.options;
    const known = new Set(this.messages.map(({ message_id }) => message_id));
    const isIt = (note: CorkboardMessage) =>
      !known.has(note.message_id) && this.isMine(note) && note.body.trim() === body.trim();
    this.post("send", board => board.some(isIt), {
      data: { body, ...(treasure_map_id !== undefined && { treasure_map_id }) },
      refusal: "Cork Board",
      success: () => this.endWriting(),
      ended: () => {
        this.isSending = false;
        this.render();
      },
    });
  }

  private endWriting(): void {
    const field = this.getField();
    if (field) field.value = "";
    this.showNewest("smooth");
  }

  private edit(): void {
    this.isEditing = !this.isEditing;
    this.render();
  }

  private onDeleteButtonClicked({ dataset }: HTMLElement): void {
    const { id: message_id } = dataset;
    if (
      message_id === undefined ||
      this.isSending ||
      this.isDeleting ||
      this.takenOff.has(message_id)
    )
      return;
    this.isDeleting = true;
    this.takenOff.add(message_id);
    this.render();
    const isGone = (board: CorkboardMessage[]) =>
      board.every(note => note.message_id !== message_id);
    this.post("delete", isGone, {
      data: { message_id },
      ended: () => {
        this.isDeleting = false;
        this.render();
      },
    }).then(isDone => {
      if (isDone) return;
      this.takenOff.delete(message_id);
      this.render();
    });
  }

  /** `isDone` tells by the newest board whether the change was made. */
  private post(
    action: "send" | "delete",
    isDone: (board: CorkboardMessage[]) => boolean,
    { data, success, ...more }: Omit<Action, "read">,
  ): Promise<boolean> {
    const { type, sn_user_id } = this.options;
    return runAction(`action/corkboard/${type}`, {
      ...more,
      read: readCorkboardReply,
      isOnTop: !this.options.full_screen,
      data: { action, ...data, ...(sn_user_id !== undefined && { sn_user_id }) },
      success: reply => {
        this.show(action, reply.corkboard_messages);
        success?.(reply);
      },
      withoutReply: () => success?.({}),
      proof: async () => {
        const board = await fetchBoard(this.options);
        if (!board) return undefined;
        this.show(action, board);
        return isDone(board);
      },
    });
  }

  private show(action: "send" | "delete", board: CorkboardMessage[] | undefined): void {
    if (board) this.takeIn(board);
    // The button "Done" goes with the last note that can be taken off.
    this.isEditing &&= this.getBoard().some(({ can_delete }) => can_delete);
    this.render();
    this.trigger(action, { corkboard: this.getBoard() });
  }

  /**
   * Takes in the notes of the server. Others have written and taken off some, too. A note that falls down
   * does so from its old place.
   */
  private takeIn(board: CorkboardMessage[]): void {
    const messages = [...board];
    let place = messages.length;
    for (const message of [...this.messages].reverse()) {
      const { message_id } = message;
      const index = messages.findIndex(other => other.message_id === message_id);
      if (index >= 0) place = index;
      else if (this.takenOff.has(message_id)) messages.splice(place, 0, message);
    }
    this.messages = messages;
  }

  private isMine({ sn_user_id }: CorkboardMessage): boolean {
    return sn_user_id === this.user.get("sn_user_id");
  }

  private getBoard(): CorkboardMessage[] {
    return this.messages.filter(({ message_id }) => !this.takenOff.has(message_id));
  }

  private getField(): HTMLInputElement | null {
    return this.element.querySelector(".bodyField input");
  }

  private showNewest(behavior: ScrollBehavior = "instant"): void {
    const area = this.element.querySelector(".messages");
    area?.scrollTo({ top: area.scrollHeight, behavior });
  }
}
