import type { Cell } from "../../src/game/map/cells";
import { bossComes, fightBegins } from "../../src/modules/dungeon/messages";
import type { Course, Foe, Run } from "../features/copies";
import { clock } from "../game/clock";

const [NEAR, FAR] = [240, 380];
const REST_MS = 3000;

/** Whoever is done before the moment comes so many floors further. */
export type Skip = readonly [ms: number, floors: number];

interface Floors {
  /** Where the team begins; without a word with the first one. */
  readonly first?: number;
  readonly last: number;
  /** How long a floor may take; without a word only the copy has an end. */
  readonly floorMs?: number;
  /** Who waits on a floor, its lord last. It is over when he has fallen. */
  monsters(floor: number): readonly number[];
  skips(floor: number): readonly Skip[];
  /** Where they wait; without a word they come to the players. */
  readonly cell?: Cell;
  /** What the players hear of a floor that begins, and of one that is passed. */
  begins(floor: number, start: number): void;
  passed(ms: number, floor: number, skipped: number): void;
}

/** One lord after the other, each against the clock. Floors that are skipped are as good as passed. */
export class FloorFight implements Course {
  /** How many floors the team has passed or skipped. */
  passed = 0;
  private start = 0;
  foes: readonly Foe[] = [];

  constructor(
    private readonly run: Run,
    private readonly floors: Floors,
  ) {
    this.passed = (floors.first ?? 1) - 1;
    this.climb();
  }

  killed(foe: Foe): void {
    if (this.start === 0 || foe !== this.foes.at(-1)) return;
    const ms = clock.now() - this.start;
    const floor = this.passed + 1;
    const { last } = this.floors;
    const [, skipped = 0] = this.floors.skips(floor).find(([limit]) => ms < limit) ?? [];
    this.passed = Math.min(last, floor + skipped);
    this.start = 0;
    for (const other of this.foes) this.run.dismiss(other);
    if (this.passed < last) this.run.tellShares();
    this.floors.passed(ms, floor, this.passed - floor);
    if (this.passed >= last) this.run.settle(true);
    else clock.after(REST_MS, () => this.climb());
  }

  get leftMs(): number | undefined {
    const { floorMs } = this.floors;
    return floorMs && (this.start > 0 ? this.start + floorMs - clock.now() : floorMs);
  }

  tick(now: number): void {
    const { floorMs } = this.floors;
    if (floorMs && this.start > 0 && now > this.start + floorMs) this.run.settle(true);
  }

  private climb(): void {
    const { room, state } = this.run;
    const [first] = room.humans;
    if (state !== "on" || !first) return;
    const floor = this.passed + 1;
    const { floorMs } = this.floors;
    this.start = clock.now();
    this.foes = this.floors.monsters(floor).flatMap((id) => {
      return this.run.spawn(id, this.floors.cell ?? room.grid.around(first.cell, NEAR, FAR)) ?? [];
    });
    this.floors.begins(floor, this.start);
    // Of the first floor each one hears as he comes.
    if (floorMs && floor > (this.floors.first ?? 1)) room.tell(fightBegins, [floorMs]);
    room.tell(bossComes, []);
  }
}
