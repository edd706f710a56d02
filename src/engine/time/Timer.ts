import type { Listener } from "../events/EventDispatcher";

interface Entry {
  readonly caller: object;
  readonly method: Listener;
  readonly args: readonly unknown[];
  /** Milliseconds, or frames when `byFrame` is set. */
  readonly interval: number;
  readonly byFrame: boolean;
  readonly repeat: boolean;
  readonly catchUp: boolean;
  due: number;
}

export interface RepeatOptions {
  /** Gives one call for every interval of the last second that has passed; without it a late frame gives one. */
  readonly catchUp?: boolean;
}

const MOST_BEHIND_MS = 1000;

/**
 * The clock of the engine and all that waits for it. A timer is known by its caller and method: registering the pair
 * again replaces it.
 */
export class Timer {
  /** Milliseconds since the clock started. */
  now = 0;
  /** Milliseconds between the last two frames. */
  delta = 0;
  /** Frames since the clock started. */
  frame = 0;

  private readonly entries = new Map<object, Map<Listener, Entry>>();
  /** All entries in one row: each frame looks through them. */
  private readonly waiting = new Set<Entry>();
  private later = new Map<object, Map<Listener, readonly unknown[]>>();
  private laterOrder: (readonly [caller: object, method: Listener])[] = [];

  after(delay: number, caller: object, method: Listener, args: readonly unknown[] = []): void {
    this.add({ caller, method, args, interval: delay, byFrame: false, repeat: false, catchUp: false });
  }

  every(
    interval: number,
    caller: object,
    method: Listener,
    args: readonly unknown[] = [],
    options: RepeatOptions = {},
  ): void {
    this.add({ caller, method, args, interval, byFrame: false, repeat: true, catchUp: options.catchUp ?? false });
  }

  afterFrames(frames: number, caller: object, method: Listener, args: readonly unknown[] = []): void {
    this.add({ caller, method, args, interval: frames, byFrame: true, repeat: false, catchUp: false });
  }

  /** Calls on every frame, or on every n-th. */
  eachFrame(caller: object, method: Listener, args: readonly unknown[] = [], frames = 1): void {
    this.add({ caller, method, args, interval: frames, byFrame: true, repeat: true, catchUp: false });
  }

  /** Calls once before the next frame is drawn, however often it is asked for. */
  callLater(caller: object, method: Listener, args: readonly unknown[] = []): void {
    let methods = this.later.get(caller);
    if (!methods) this.later.set(caller, (methods = new Map()));
    if (!methods.has(method)) this.laterOrder.push([caller, method]);
    methods.set(method, args);
  }

  /** Runs a waiting `callLater` now; nothing happens when none waits. */
  runCallLater(caller: object, method: Listener): void {
    const args = this.later.get(caller)?.get(method);
    if (!args) return;
    this.dropLater(caller, method);
    run(caller, method, args);
  }

  clear(caller: object, method: Listener): void {
    this.dropTimer(caller, method);
    this.dropLater(caller, method);
  }

  clearOwner(caller: object): void {
    for (const entry of this.entries.get(caller)?.values() ?? []) this.waiting.delete(entry);
    this.entries.delete(caller);
    this.later.delete(caller);
  }

  has(caller: object, method: Listener): boolean {
    return this.entries.get(caller)?.has(method) ?? false;
  }

  /** Moves the clock by one frame and calls what is due. */
  update(now: number): void {
    this.delta = Math.max(0, now - this.now);
    this.now = now;
    this.frame++;
    const due: Entry[] = [];
    for (const entry of this.waiting) if (entry.due <= this.clock(entry)) due.push(entry);
    for (const entry of due) this.fire(entry);
    this.flushLater();
  }

  /** Lets time pass in frames of 16 ms; for tests and tools that have no screen. */
  advance(ms: number, step = 16): void {
    const end = this.now + ms;
    while (this.now < end) this.update(Math.min(end, this.now + step));
  }

  /** Calls all that waits in `callLater`. What asks for itself again while it runs waits for the next frame. */
  flushLater(): void {
    const done = new Map<object, Set<Listener>>();
    const again: (readonly [object, Listener])[] = [];
    while (this.laterOrder.length > 0) {
      const order = this.laterOrder;
      this.laterOrder = [];
      for (const pair of order) {
        const [caller, method] = pair;
        const args = this.later.get(caller)?.get(method);
        if (!args) continue;
        let ran = done.get(caller);
        if (!ran) done.set(caller, (ran = new Set()));
        if (ran.has(method)) {
          again.push(pair);
          continue;
        }
        ran.add(method);
        this.dropLater(caller, method);
        run(caller, method, args);
      }
    }
    this.laterOrder = again;
  }

  private add(wanted: Omit<Entry, "due">): void {
    const { caller, method, byFrame } = wanted;
    let methods = this.entries.get(caller);
    if (!methods) this.entries.set(caller, (methods = new Map()));
    const old = methods.get(method);
    if (old) this.waiting.delete(old);
    const interval = Math.max(byFrame ? 1 : 0, wanted.interval);
    const entry = { ...wanted, interval, due: (byFrame ? this.frame : this.now) + interval };
    methods.set(method, entry);
    this.waiting.add(entry);
  }

  private clock(entry: Entry): number {
    return entry.byFrame ? this.frame : this.now;
  }

  private fire(entry: Entry): void {
    if (!this.waiting.has(entry)) return;
    if (!entry.repeat) {
      this.dropTimer(entry.caller, entry.method);
      run(entry.caller, entry.method, entry.args);
      return;
    }
    const clock = this.clock(entry);
    if (!entry.catchUp || entry.interval === 0) {
      entry.due += entry.interval;
      if (entry.due <= clock) entry.due = clock + entry.interval;
      run(entry.caller, entry.method, entry.args);
      return;
    }
    // A phone that slept for an hour must not wake to thousands of calls.
    entry.due = Math.max(entry.due, clock - MOST_BEHIND_MS);
    while (this.waiting.has(entry) && entry.due <= clock) {
      entry.due += entry.interval;
      run(entry.caller, entry.method, entry.args);
    }
  }

  private dropTimer(caller: object, method: Listener): void {
    const methods = this.entries.get(caller);
    const entry = methods?.get(method);
    if (!methods || !entry) return;
    this.waiting.delete(entry);
    methods.delete(method);
    if (methods.size === 0) this.entries.delete(caller);
  }

  private dropLater(caller: object, method: Listener): void {
    const methods = this.later.get(caller);
    if (methods?.delete(method) && methods.size === 0) this.later.delete(caller);
  }
}

function run(caller: object, method: Listener, args: readonly unknown[]): void {
  try {
    (method as (...values: unknown[]) => unknown).apply(caller, args as unknown[]);
  } catch (error) {
    console.error("timer:", caller, method.name, error);
  }
}

/** The one clock of the client. */
export const timer = new Timer();
