/** The arguments that a listener gets: the list that `Map` has under the event's name. */
export type Payload<Map, Name extends keyof Map> = Extract<Map[Name], unknown[]>;

/** The map of another object's events. */
export type EventsOf<Source> = Source extends { readonly eventMap?: infer Map }
  ? NonNullable<Map>
  : never;

// biome-ignore lint/suspicious/noExplicitAny: one list holds the listeners of every payload
type Run = (...payload: any) => void;

interface Listener {
  name: PropertyKey;
  run: Run;
}

interface Subscription {
  source: Events<unknown>;
  listener: Listener;
}

/**
 * An object that announces what happens to it. `Map` names every event and its payload,
 * so a misspelt name or a wrong payload does not compile.
 */
export class Events<Map> {
  /** For the compiler only: lets `listenTo` know the events of another object. */
  declare readonly eventMap?: Map;
  private listeners: Set<Listener> | undefined;
  private subscriptions: Subscription[] | undefined;

  on<Name extends keyof Map>(name: Name, run: (...payload: Payload<Map, Name>) => void): this {
    this.listeners ??= new Set();
    this.listeners.add({ name, run });
    return this;
  }

  /** Removes one listener, all listeners of a name, or all there are. */
  off<Name extends keyof Map>(name?: Name, run?: (...payload: Payload<Map, Name>) => void): this {
    for (const listener of this.listeners ?? []) {
      const isMeant =
        (name === undefined || listener.name === name) &&
        (run === undefined || listener.run === run);
      if (isMeant) this.listeners?.delete(listener);
    }
    return this;
  }

  once<Name extends keyof Map>(name: Name, run: (...payload: Payload<Map, Name>) => void): this {
    const runOnce = (...payload: Payload<Map, Name>) => {
      this.off(name, runOnce);
      run(...payload);
    };
    return this.on(name, runOnce);
  }

  /**
   * Runs the listeners. One that throws is reported like any uncaught error, and the next one still runs. One
   * that is removed meanwhile no longer runs, one that is added waits for the next event.
   */
  trigger<Name extends keyof Map>(name: Name, ...payload: Payload<Map, Name>): this {
    const { listeners } = this;
    if (!listeners) return this;
    for (const listener of [...listeners]) {
      if (listener.name !== name || !listeners.has(listener)) continue;
      try {
        listener.run(...payload);
      } catch (error) {
        reportError(error);
      }
    }
    return this;
  }

  /** Listens to another object until `stopListening`. */
  listenTo<Source extends Events<unknown>, Name extends keyof EventsOf<Source>>(
    source: Source,
    name: Name,
    run: (...payload: Payload<EventsOf<Source>, Name>) => void,
  ): this {
    const listener = { name, run };
    source.listeners ??= new Set();
    source.listeners.add(listener);
    this.subscriptions ??= [];
    this.subscriptions.push({ source, listener });
    return this;
  }

  /** Ends what `listenTo` began: with one object, or with all of them. */
  stopListening(source?: Events<unknown>): this {
    this.subscriptions = this.subscriptions?.filter(subscription => {
      if (source && subscription.source !== source) return true;
      subscription.source.listeners?.delete(subscription.listener);
      return false;
    });
    return this;
  }
}
