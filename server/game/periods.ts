import { clock } from "./clock";
import { type Player, type RoleData, rolePart } from "./Player";
import { World, worldPart } from "./World";

const HOUR = 3_600_000;

type Bounds = readonly [begin: number, end: number];
/** Hears when the period ended that is over. */
type End = (ended: { readonly begin: number; readonly end: number }) => void;

/** When the periods began that run, by their ids. */
const running = worldPart("periods", (): Record<string, number> => ({}));
const ending = new Set<Period>();

/**
 * Days, weeks, seasons: time that comes again and again. `boundsOf` answers between which moments the period lies that a
 * moment belongs to; none is shorter than a day. What has an end to tell is known by its id in the players' file.
 */
export class Period {
  private readonly ends: End[] = [];
  private isEnding = false;

  constructor(
    private readonly id: string,
    private readonly boundsOf: (time: number) => Bounds,
  ) {}

  /**
   * Runs once at the end of each period, also when nobody was there or the server stood still meanwhile. Until all are
   * done the old period goes on, with its name and all that was counted in it.
   */
  onEnd(run: End): void {
    if (this.ends.length === 0) ending.add(this);
    this.ends.push(run);
  }

  get begin(): number {
    const now = clock.now();
    if (this.ends.length === 0) return this.boundsOf(now)[0];
    const all = running();
    const begun = all[this.id];
    if (begun !== undefined && this.isEnding) return begun;
    const [begin] = this.boundsOf(now);
    if (begun === begin) return begin;
    if (begun !== undefined && begun < begin) this.finish(this.boundsOf(begun));
    World.instance.store.changed();
    return (all[this.id] = begin);
  }

  get end(): number {
    return this.boundsOf(this.begin)[1];
  }

  /** Names the period by the day on which it began. */
  get name(): string {
    return new Date(this.begin).toDateString();
  }

  private finish([begin, end]: Bounds): void {
    this.isEnding = true;
    for (const run of this.ends) {
      try {
        run({ begin, end });
      } catch (error) {
        console.error(`the end of ${this.id}:`, error);
      }
    }
    this.isEnding = false;
  }
}

/** Ends what is over, whether or not anybody asks for it. */
export function endPeriods(): void {
  for (const period of ending) period.begin;
}

/** The day that a moment belongs to when days begin at that hour; some count from another on. */
function dayAt(time: number, hour: number, ahead = 0): number {
  const date = new Date(time - hour * HOUR);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + ahead, hour).getTime();
}

function eachHour(make: (hour: number) => Period): (hour?: number) => Period {
  const known = new Map<number, Period>();
  return (hour = 0) => {
    const period = known.get(hour) ?? make(hour);
    known.set(hour, period);
    return period;
  };
}

/** Days that begin at an hour. */
export const days = eachHour((hour) => new Period(`day ${hour}`, (time) => [dayAt(time, hour), dayAt(time, hour, 1)]));

/** Weeks from Monday on. */
export const weeks = eachHour(
  (hour) =>
    new Period(`week ${hour}`, (time) => {
      const back = (new Date(time - hour * HOUR).getDay() + 6) % 7;
      return [dayAt(time, hour, -back), dayAt(time, hour, 7 - back)];
    }),
);

/** Months from the first at midnight on. */
export const months = new Period("month", (time) => {
  const date = new Date(time);
  const first = (ahead: number): number => new Date(date.getFullYear(), date.getMonth() + ahead, 1).getTime();
  return [first(0), first(1)];
});

/**
 * What a record counts within a period begins anew with each: `renew(own, "day", days(), { used: 0 })`. The field that is
 * named keeps the period that the record belongs to.
 */
export function renew<K extends string, T extends Record<K, string>>(
  record: T,
  field: K,
  period: Period,
  fresh: Partial<T>,
): T {
  const { name } = period;
  if (record[field] !== name) Object.assign(record, fresh, { [field]: name });
  return record;
}

type Fresh<T> = (role: RoleData) => T;
type Part<T> = (player: Pick<Player, "role">) => T;

const named = new Set<string>();

/** What a feature keeps of every role within a period only. Two periods in one part would begin each other anew. */
export function periodPart<T extends object>(name: string, period: Period, fresh: Fresh<T>): Part<T> {
  if (named.has(name)) throw new Error(`two periods keep "${name}"`);
  named.add(name);
  const part = rolePart(name, (role) => ({ day: "", ...fresh(role) }));
  return (player) => {
    const own = part(player);
    return own.day === period.name ? own : renew(own, "day", period, fresh(player.role) as Partial<typeof own>);
  };
}

/** `const made = dayPart("sweeping", () => ({ times: 0 }))`, then `made(player).times++`: tomorrow it is 0 again. */
export const dayPart = <T extends object>(name: string, fresh: Fresh<T>, hour = 0): Part<T> =>
  periodPart(name, days(hour), fresh);

export const weekPart = <T extends object>(name: string, fresh: Fresh<T>, hour = 0): Part<T> =>
  periodPart(name, weeks(hour), fresh);

export const monthPart = <T extends object>(name: string, fresh: Fresh<T>): Part<T> => periodPart(name, months, fresh);
