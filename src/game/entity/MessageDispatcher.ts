/**
 * Keeps a list of listeners for each message name and calls them in the order they were added. A
 * listener is identified by its caller and handler together, both when it is added and when it is
 * taken off. The map is created with the first listener and dropped by offAll.
 */
type Handler = (this: never, ...args: never[]) => unknown;

interface Listening {
  readonly caller: object | null;
  readonly handler: Handler;
  readonly once: boolean;
}

/** Named messages between the parts of the world. A handler that fails is logged, and the others still run. */
export class MessageDispatcher {
  private listeners: Map<string, Listening[]> | null = null;

  on(name: string, caller: object | null, handler: Handler): this {
    return this.listen(name, { caller, handler, once: false });
  }

  once(name: string, caller: object | null, handler: Handler): this {
    return this.listen(name, { caller, handler, once: true });
  }

  off(name: string, caller: object | null, handler: Handler): this {
    const list = this.listeners?.get(name);
    const rest = list?.filter((old) => old.caller !== caller || old.handler !== handler);
    if (rest?.length) this.listeners?.set(name, rest);
    else this.listeners?.delete(name);
    return this;
  }

  offAll(): void {
    this.listeners = null;
  }

  publish(name: string, ...args: readonly unknown[]): void {
    // Walks the list as it was at the start: a handler taken off by an earlier one still gets this
    // message.
    for (const listening of this.listeners?.get(name) ?? []) {
      // Taken off before the call, so a handler that publishes the same name again is not run
      // twice.
      if (listening.once) this.off(name, listening.caller, listening.handler);
      try {
        listening.handler.apply(listening.caller as never, args as never[]);
      } catch (error) {
        console.error(`message "${name}":`, error);
      }
    }
  }

  getEventDispatcher(): MessageDispatcher {
    return this;
  }

  /** Lists are replaced, never changed: a message that is under way keeps its own. */
  private listen(name: string, added: Listening): this {
    this.listeners ??= new Map();
    const list = this.listeners.get(name) ?? [];
    // A pair that is already listening is not added again and keeps its first once setting.
    const known = list.some(({ caller, handler }) => caller === added.caller && handler === added.handler);
    if (!known) this.listeners.set(name, [...list, added]);
    return this;
  }
}
