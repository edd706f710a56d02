/** Any function serves as a handler; what it is given is agreed between raiser and listener. */
export type Listener = (...args: never[]) => unknown;

/** What it takes to listen for a while, whatever the events are. */
export interface AnyDispatcher {
  on(type: string, caller: object | null, listener: Listener, args?: readonly unknown[] | null): unknown;
  off(type: string, caller: object | null, listener: Listener): unknown;
}

interface HandlerNode {
  caller: object | null;
  method: Listener | null;
  args: readonly unknown[] | null;
  once: boolean;
  prev: HandlerNode | null;
  next: HandlerNode | null;
}

/** The handlers of one event type, in the order of their registration. */
export interface HandlerList {
  head: HandlerNode | null;
  tail: HandlerNode | null;
  /** During a pass: the node that is visited next. */
  cursor: HandlerNode | null;
  lock: boolean;
  queue: unknown[] | null;
}

const mouseEvents: ReadonlySet<string> = new Set([
  "rightmousedown",
  "rightmouseup",
  "rightclick",
  "mousedown",
  "mouseup",
  "mousemove",
  "mouseover",
  "mouseout",
  "click",
  "doubleclick",
]);

/**
 * Named events that may be raised, listened to and left from inside their own handlers.
 *
 * An event raised while the same type is being dispatched waits until the current pass is over, and a handler that
 * throws is logged and never stops the others. A list given as data reaches the handlers as separate arguments.
 */
export class EventDispatcher {
  /** Unused nodes of all dispatchers, linked by `next`. */
  private static _freeHandler: HandlerNode | null = null;

  private _events: Map<string, HandlerList> | null = null;
  /** The types being raised now, outermost first. */
  private _isEventExecute: string[] | null = null;

  on(type: string, caller: object | null, listener: Listener, args: readonly unknown[] | null = null): this {
    return this._createListener(type, caller, listener, args, false);
  }

  once(type: string, caller: object | null, listener: Listener, args: readonly unknown[] | null = null): this {
    return this._createListener(type, caller, listener, args, true);
  }

  _createListener(
    type: string,
    caller: object | null,
    listener: Listener,
    args: readonly unknown[] | null,
    once: boolean,
    offBefore = true,
  ): this {
    if (offBefore && !this.offByCreateListener(type, caller, listener, once)) return this;
    const node = createHandler(caller ?? this, listener, args, once);
    this._events ??= new Map();
    const list = this._events.get(type);
    if (!list) {
      this._events.set(type, { head: node, tail: node, cursor: null, lock: false, queue: null });
      return this;
    }
    node.prev = list.tail;
    if (list.tail) list.tail.next = node;
    else list.head = node;
    list.tail = node;
    return this;
  }

  /** Makes room for a registration; false when an equal one must stay as it is because its type is being raised. */
  offByCreateListener(type: string, caller: object | null, listener: Listener, onceOnly: boolean): boolean {
    const list = this._events?.get(type);
    const node = list && find(list, caller, listener, onceOnly);
    if (!list || !node) return true;
    if (this._isEventExecute?.includes(type)) return false;
    remove(list, node);
    return true;
  }

  off(type: string, caller: object | null, listener: Listener, onceOnly = false): this {
    const list = this._events?.get(type);
    const node = list && find(list, caller, listener, onceOnly);
    if (list && node) remove(list, node);
    return this;
  }

  /** Forgets everything that one caller listens to. */
  offCaller(caller: object): this {
    for (const list of this._events?.values() ?? []) {
      for (let node = list.head; node; ) {
        const { next } = node;
        if (node.caller === caller) remove(list, node);
        node = next;
      }
    }
    return this;
  }

  offAll(type?: string): this {
    if (!this._events) return this;
    if (type) {
      const list = this._events.get(type);
      if (list) this._recoverHandlers(list);
      this._events.delete(type);
    } else {
      for (const list of this._events.values()) this._recoverHandlers(list);
      this._events = null;
    }
    return this;
  }

  _recoverHandlers(list: HandlerList): void {
    for (let node = list.head; node; ) {
      const next = node.next;
      delNode(list, node);
      recoverHandler(node);
      node = next;
    }
    list.cursor = null;
  }

  /** Raises an event. True when the type has a handler list, also when the raise has to wait for its turn. */
  event(type: string, data?: unknown): boolean {
    const list = this._events?.get(type);
    if (!list) return false;
    this._isEventExecute ??= [];
    this._isEventExecute.push(type);
    if (list.lock) {
      list.queue ??= [];
      list.queue.push(data);
    } else {
      this.dispatch(type, list, data);
    }
    this._isEventExecute.pop();
    return true;
  }

  /** True from the first registration until the first raise after the last handler left. */
  hasListener(type: string): boolean {
    return this._events?.has(type) ?? false;
  }

  isMouseEvent(type: string): boolean {
    return mouseEvents.has(type);
  }

  /** One pass for the data given, then one for each raise that was made meanwhile. */
  private dispatch(type: string, first: HandlerList, firstData: unknown): void {
    let list: HandlerList | undefined = first;
    let data = firstData;
    while (list) {
      pass(type, list, data);
      if (!list.head && this._events?.get(type) === list) this._events.delete(type);
      if (!list.queue || list.queue.length === 0) return;
      data = list.queue.shift();
      list = this._events?.get(type);
    }
  }

  /** @internal */
  static takeHandler(): HandlerNode {
    const node = EventDispatcher._freeHandler;
    if (!node) return { caller: null, method: null, args: null, once: false, prev: null, next: null };
    EventDispatcher._freeHandler = node.next;
    node.next = null;
    return node;
  }

  /** @internal */
  static poolHandler(node: HandlerNode): void {
    node.next = EventDispatcher._freeHandler;
    EventDispatcher._freeHandler = node;
  }
}

function createHandler(caller: object, method: Listener, args: readonly unknown[] | null, once: boolean): HandlerNode {
  const node = EventDispatcher.takeHandler();
  node.caller = caller;
  node.method = method;
  node.args = args;
  node.once = once;
  return node;
}

function recoverHandler(node: HandlerNode): void {
  node.caller = null;
  node.method = null;
  node.args = null;
  node.prev = null;
  EventDispatcher.poolHandler(node);
}

function find(list: HandlerList, caller: object | null, method: Listener, onceOnly: boolean): HandlerNode | null {
  for (let node = list.head; node; node = node.next) {
    if (node.method === method && (!caller || node.caller === caller) && (!onceOnly || node.once)) return node;
  }
  return null;
}

/** Unlinks a node and leaves its own `next`, which a pass may still need. */
function delNode(list: HandlerList, node: HandlerNode): void {
  if (node.prev) node.prev.next = node.next;
  else list.head = node.next;
  if (node.next) node.next.prev = node.prev;
  else list.tail = node.prev;
}

function remove(list: HandlerList, node: HandlerNode): void {
  delNode(list, node);
  if (list.cursor === node) list.cursor = node.next;
  recoverHandler(node);
}

function pass(type: string, list: HandlerList, data: unknown): void {
  list.lock = true;
  list.cursor = list.head;
  while (list.cursor) {
    const node: HandlerNode = list.cursor;
    list.cursor = node.next;
    const { once, caller } = node;
    if (once) delNode(list, node);
    try {
      call(node, data);
    } catch (error) {
      console.error("type:", type, "data:", data, "caller:", caller, error);
    }
    if (once) recoverHandler(node);
  }
  list.lock = false;
}

function call(node: HandlerNode, data: unknown): void {
  const { caller, args } = node;
  const method = node.method as ((...values: unknown[]) => unknown) | null;
  if (!method) return;
  if (data === undefined || data === null) {
    if (args) method.apply(caller, args as unknown[]);
    else method.call(caller);
  } else if (args) {
    method.apply(caller, args.concat(data));
  } else if (Array.isArray(data)) {
    method.apply(caller, data);
  } else {
    method.call(caller, data);
  }
}
