/** A date in the server's zone: UTC+8, without daylight saving. Its fields are the wall clock there. */
export class BeijingDate extends Date {
  static readonly Zone_offset = 28_800_000;

  static override now(): number {
    return Date.now() + BeijingDate.Zone_offset;
  }

  /** Only a date made from a single timestamp is shifted. */
  constructor(...args: [] | [time: number | string | Date] | [year: number, month: number, ...rest: number[]]) {
    const [first] = args;
    if (args.length === 1 && typeof first === "number") super(first + BeijingDate.Zone_offset);
    else super(...(args as [number]));
  }

  /** The true timestamp of a shifted date. */
  getUTCTime(): number {
    return this.getTime() - BeijingDate.Zone_offset;
  }

  /** Monday 1 to Sunday 7. */
  getWeek(): number {
    return this.getDay() || 7;
  }

  override getHours(): number {
    return this.getUTCHours();
  }

  override getMinutes(): number {
    return this.getUTCMinutes();
  }

  override getSeconds(): number {
    return this.getUTCSeconds();
  }

  override getMilliseconds(): number {
    return this.getUTCMilliseconds();
  }

  override getDate(): number {
    return this.getUTCDate();
  }

  override getMonth(): number {
    return this.getUTCMonth();
  }

  override getFullYear(): number {
    return this.getUTCFullYear();
  }

  override getDay(): number {
    return this.getUTCDay();
  }
}
