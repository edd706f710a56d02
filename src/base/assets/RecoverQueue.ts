interface Parked {
  /** Counts up, so that a pass tells what was there before it. */
  readonly turn: number;
  readonly bytes: number;
  readonly until: number;
  readonly recover: (key: string) => void;
}

const MEGA = 1_048_576;

/** Keeps released things for a while, in case they are wanted again soon. The first to come is the first to go. */
export class RecoverQueue {
  static readonly default = new RecoverQueue("default", 10 * MEGA);
  private readonly parked = new Map<string, Parked>();
  private bytes = 0;
  private turns = 0;

  constructor(
    readonly name: string,
    private limit: number,
  ) {}

  get size(): number {
    return this.parked.size;
  }

  /** Parking a key again starts its time anew. */
  addToQueue(key: string, bytes: number, recover: (key: string) => void, delay: number): void {
    this.removeToQueue(key);
    this.parked.set(key, { turn: ++this.turns, bytes, recover, until: Date.now() + delay });
    this.bytes += bytes;
  }

  removeToQueue(key: string): void {
    const entry = this.parked.get(key);
    if (!entry) return;
    this.parked.delete(key);
    this.bytes -= entry.bytes;
  }

  /** Runs every frame. What is parked anew meanwhile waits for the next one. */
  updateQueue(): void {
    if (this.parked.size === 0) return;
    const now = Date.now();
    const last = this.turns;
    for (const [key, { turn, until }] of this.parked) {
      if (turn > last) return;
      if (this.bytes > this.limit || until <= now) this.recover(key);
    }
  }

  changeLimit(bytes: number): void {
    this.limit = bytes;
  }

  /** With force everything goes at once. */
  gc(force: boolean): void {
    if (force) for (const key of [...this.parked.keys()]) this.recover(key);
  }

  private recover(key: string): void {
    const entry = this.parked.get(key);
    this.removeToQueue(key);
    try {
      entry?.recover(key);
    } catch (error) {
      console.error("letting go of", key, error);
    }
  }
}
