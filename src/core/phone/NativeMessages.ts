import { type NativeMessage, ZFDataBridge } from "#plugins/ZFDataBridge";

type Commands = Record<string, (payload: string) => void>;

/** Messages from the widget and the notices. The native side keeps them until they are fetched. */
export class NativeMessages {
  private pending: NativeMessage[] | null = null;

  constructor(private readonly commands: Commands) {}

  /** Keeps messages that came before there was a player. */
  setPending(messages: NativeMessage[] | null): void {
    this.pending = messages;
  }

  /** Runs the command of every message. The callback hears whether there was any message, known or not. */
  processOrFetch(callback: (hadMessages: boolean) => void = () => {}): void {
    const process = (messages: NativeMessage[] | null) => {
      for (const { command, payload } of messages ?? [])
        if (Object.hasOwn(this.commands, command)) this.commands[command]?.(payload ?? "");
      callback((messages ?? []).length > 0);
    };
    const { pending } = this;
    this.pending = null;
    if (pending) process(pending);
    else ZFDataBridge.fetchMessages(process);
  }
}
