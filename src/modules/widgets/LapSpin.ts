import { timer } from "../../engine/time/Timer";

const [FIRST_MS, FASTEST_MS, SLOWEST_MS] = [130, 10, 130];
const [STEP_MS, LONG_STEP_MS] = [10, 20];
const LAPS = 3;
/** The wait between the last step and the result. */
const PAUSE_MS = 400;

export interface SpinWay {
  /** How many cells the light runs over. */
  readonly count: number;
  /** Where it starts; cells count from 0. */
  readonly from?: number;
  /** Prizes from this cell on slow the light down faster, so that none takes long. */
  readonly slowFrom?: number;
}

/**
 * A light that runs over the cells of a wheel or ring: some laps faster and faster, one that slows down, and on to the
 * prize. Its owner shows where it is, and the prize when it has stopped.
 */
export class LapSpin {
  private at = 0;
  private target = 0;
  private interval = 0;
  private laps = 0;
  private due = 0;
  private ended: (() => void) | null = null;

  constructor(
    private readonly way: SpinWay,
    private readonly show: (cell: number) => void,
  ) {}

  get isRunning(): boolean {
    return this.ended !== null;
  }

  run(target: number, ended: () => void): void {
    this.at = this.way.from ?? 0;
    this.target = target;
    this.interval = FIRST_MS;
    this.laps = LAPS;
    this.ended = ended;
    this.due = timer.now;
    timer.eachFrame(this, this.update);
  }

  /** Straight to the prize, as the player wishes or because the window closes. */
  skip(): void {
    if (!this.ended) return;
    this.show(this.target);
    this.end();
  }

  /** Ends it without a result. */
  stop(): void {
    this.ended = null;
    timer.clear(this, this.update);
    timer.clear(this, this.end);
  }

  /** Steps that are shorter than a frame are made together. */
  private update(): void {
    let hasMoved = false;
    while (this.due <= timer.now) {
      hasMoved = true;
      if (this.step()) {
        timer.clear(this, this.update);
        timer.after(PAUSE_MS, this, this.end);
        break;
      }
      this.due += this.interval;
    }
    if (hasMoved) this.show(this.at);
  }

  /** Answers whether the light has come to rest. */
  private step(): boolean {
    this.at = (this.at + 1) % this.way.count;
    if (this.at === (this.way.from ?? 0)) this.laps--;
    if (this.laps > 0) this.interval = Math.max(FASTEST_MS, this.interval - STEP_MS);
    else if (this.laps === 0) this.interval = Math.min(SLOWEST_MS, this.interval + STEP_MS);
    else if (this.at === this.target) return true;
    else this.interval += this.target >= (this.way.slowFrom ?? this.way.count) ? LONG_STEP_MS : STEP_MS;
    return false;
  }

  private end(): void {
    const { ended } = this;
    this.stop();
    ended?.();
  }
}
