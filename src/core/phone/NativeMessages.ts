import { type NativeMessage, ZFDataBridge } from "#plugins/ZFDataBridge";

type Commands = Record<string, (payload: string) => void>;

/** Messages from the widget and the notices. The native side keeps them until they are fetched. */
export class NativeMessages {
  private pending: NativeMessage[] | null = null;

  constructor(private readonly commands: Commands) {}

  /** Runs the command of every message. Returns whether there was any message, known or not. */
  process(messages: NativeMessage[] | null): boolean {
    for (const { command, payload } of messages ?? [])
      if (Object.hasOwn(this.commands, command)) this.commands[command]?.(payload ?? "");
    return (messages ?? []).length > 0;
  }

  /** Keeps messages that came before there was a player. */
  setPending(messages: NativeMessage[] | null): void {
    this.pending = messages;
  }

  processPending(): boolean {
    const messages = this.pending;
    this.pending = null;
    return this.process(messages);
  }

  processOrFetch(callback: (hadMessages: boolean) => void = () => {}): void {
    if (this.pending) callback(this.processPending());
    else ZFDataBridge.fetchMessages(messages => callback(this.process(messages)));
  }
}
