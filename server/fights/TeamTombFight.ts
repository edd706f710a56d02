import { AcientTombCfg } from "../../src/modules/config/AcientTombCfg";
import { bossComes, fightBegins } from "../../src/modules/dungeon/messages";
import { tombFloor, tombSettled } from "../../src/modules/teamacient/messages";
import type { Course, Run } from "../features/copies";
import { clock } from "../game/clock";

const [NEAR, FAR] = [240, 380];
const FLOOR_MS = 60_000;
const REST_MS = 3000;
/** Whoever is done so fast skips so many floors. */
const SKIPS = [
  [15_000, 2],
  [30_000, 1],
] as const;

/** One lord after the other, each against the clock. Two lords of skipped floors are as good as beaten. */
export class TeamTombFight implements Course {
  /** How many floors the team has passed or skipped. */
  passed = 0;
  private start = 0;

  constructor(private readonly run: Run) {
    this.climb();
  }

  killed(): void {
    const ms = clock.now() - this.start;
    const floor = this.passed + 1;
    const { maxLevel } = AcientTombCfg.instance;
    const [, skipped = 0] = SKIPS.find(([limit]) => ms < limit) ?? [];
    this.passed = Math.min(maxLevel, floor + skipped);
    this.start = 0;
    if (this.passed >= maxLevel) {
      this.run.settle(true);
      return;
    }
    this.run.room.tell(tombSettled, [ms, floor, this.passed - floor]);
    clock.after(REST_MS, () => this.climb());
  }

  tick(now: number): void {
    if (this.start > 0 && now > this.start + FLOOR_MS) this.run.settle(true);
  }

  private climb(): void {
    const { room, state } = this.run;
    const [player] = room.fighters.values();
    if (state !== "on" || !player) return;
    const floor = this.passed + 1;
    const { instance: table } = AcientTombCfg;
    this.start = clock.now();
    this.run.spawn(table.getMonsterShow(floor), room.grid.around(player.cell, NEAR, FAR));
    const skips = SKIPS.map(([limit, floors]) => [this.start + limit, floors] as const);
    room.tell(tombFloor, [floor, this.start + FLOOR_MS, skips, floor === table.maxLevel]);
    // The first floor begins with the copy itself.
    if (floor > 1) room.tell(fightBegins, [FLOOR_MS]);
    room.tell(bossComes, []);
  }
}
