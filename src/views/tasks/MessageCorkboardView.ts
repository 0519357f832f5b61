import { getHunter } from "#core/getHunter";
import { type Action, runAction } from "#core/runAction";
import type { CorkboardMessage } from "#models/CorkboardMessage";
import { corkboard } from "#templates/views/tasks/MessageCorkboardView";
import { readForm } from "#ui/form";
import { View } from "#ui/View";
import { type List, toList } from "#utils/ObjectUtil";

export interface CorkboardOptions {
  model: List<CorkboardMessage> | null | undefined;
  /** Whose board it is. */
  type: "treasuremap" | "team" | "profile";
  treasure_map_id?: number | string;
  /** The hunter whose profile it hangs on. */
  sn_user_id?: string;
  /** A screen of its own, not a popup. */
  full_screen?: boolean;
}

interface Reply {
  corkboard_messages: List<CorkboardMessage>;
}
type Change = [change: { corkboard: CorkboardMessage[] }];

/** A board on which hunters write to one another. It tells whoever opened it what has changed. */
export class MessageCorkboardView extends View<{ send: Change; delete: Change }> {
  protected override taps = {
    ".sendButton": () => this.send(),
    ".editButton": () => this.edit(),
    ".deleteButton": this.onDeleteButtonClicked,
    ".bodyField": () => this.later(0, () => this.showNewest("smooth")),
    ".messages": () => this.getField()?.blur(),
  };

  /** Newest first. Those taken off stay: their notes fall down. */
  private messages: CorkboardMessage[];
  private readonly takenOff = new Set<number | string>();
  private isEditing = false;
  private isFieldEmpty = false;
  private isSending = false;
  private isDeleting = false;
  private readonly user = getHunter();

  constructor(private readonly options: CorkboardOptions) {
    super(`messageCorkboardView ${options.full_screen ? "screen" : ""}`);
    this.messages = toList(options.model);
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
      me: this.user.get("sn_user_id") ?? "",
      isPage: this.options.full_screen ?? false,
    });
  }

  protected override onDOM(): void {
    this.showNewest();
  }

  private isRestricted(): boolean {
    return Object.hasOwn(this.user.get("bans") ?? {}, "communication");
  }

  private send(): void {
    if (this.isRestricted() || this.isSending) return;
    const { body = "" } = readForm(this.element);
    this.isFieldEmpty = body === "";
    this.isSending = !this.isFieldEmpty;
    this.render();
    if (this.isFieldEmpty) return;
    const { treasure_map_id } = this.options;
    this.post("send", {
      data: { body, ...(treasure_map_id !== undefined && { treasure_map_id }) },
      refusal: "Cork Board",
      success: () => {
        const field = this.getField();
        if (field) field.value = "";
        this.showNewest("smooth");
      },
      ended: () => {
        this.isSending = false;
        this.render();
      },
    });
  }

  private edit(): void {
    this.isEditing = !this.isEditing;
    this.render();
  }

  private onDeleteButtonClicked(_tap: Event, { dataset }: HTMLElement): void {
    const message_id = this.messages.find(
      note => String(note.message_id) === dataset.id,
    )?.message_id;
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
    this.post("delete", {
      data: { message_id },
      failed: () => {
        this.takenOff.delete(message_id);
        this.render();
        return false;
      },
      ended: () => {
        this.isDeleting = false;
        this.render();
      },
    });
  }

  private post(action: "send" | "delete", { data, success, ...more }: Action): void {
    const { type, sn_user_id } = this.options;
    runAction<Reply>(`action/corkboard/${type}`, {
      ...more,
      isFromPopup: !this.options.full_screen,
      data: { action, ...data, ...(sn_user_id !== undefined && { sn_user_id }) },
      success: reply => {
        if (reply.corkboard_messages) this.takeIn(toList(reply.corkboard_messages));
        this.render();
        success?.(reply);
        this.trigger(action, { corkboard: this.getBoard() });
      },
    });
  }

  /** Others have written and taken off meanwhile, too. What falls down does so where it was. */
  private takeIn(board: CorkboardMessage[]): void {
    const messages = [...board];
    let place = messages.length;
    for (const message of this.messages.toReversed()) {
      const { message_id } = message;
      const index = messages.findIndex(other => other.message_id === message_id);
      if (index >= 0) place = index;
      else if (this.takenOff.has(message_id)) messages.splice(place, 0, message);
    }
    this.messages = messages;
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
