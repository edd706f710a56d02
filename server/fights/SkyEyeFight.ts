import { type BossRow, bosses } from "../../src/modules/dungeon/messages";
import type { Course, Run } from "../features/copies";
import type { Beast } from "../scene/Beast";
import { hunts } from "../scene/leadBeast";
import { guards } from "../scene/minds";

const [NEAR, FAR] = [260, 620];
const FIERCER = 0.2;

/** All bosses are there from the start, and each minds only who wakes it. Those that are left rage more with each that falls. */
export class SkyEyeFight implements Course {
  private readonly bosses: readonly Beast[];
  private fallen = 0;

  constructor(
    private readonly run: Run,
    monsterIds: readonly number[],
  ) {
    const { grid } = run.room;
    this.bosses = monsterIds.flatMap((id) => {
      const boss = run.spawn(id, grid.around(grid.start, NEAR, FAR));
      if (!boss) return [];
      boss.mind = (...now) => (boss.life < boss.maxLife ? hunts : guards)(...now);
      return [boss];
    });
    this.tellBosses();
  }

  killed(): void {
    this.fallen++;
    this.tellBosses();
    for (const boss of this.bosses) boss.rage = 1 + FIERCER * this.fallen;
    if (this.fallen === this.bosses.length) this.run.settle(true);
  }

  /** The copy shows how many are left, and the role finds them. */
  private tellBosses(): void {
    const rows = this.bosses.map((boss): BossRow => {
      const state = [boss.isDead, boss.life / boss.maxLife, 0, 0, 0, 1] as const;
      return [boss.row.id, ["", 0, 0, 0], state, [boss.cell.x, boss.cell.y], 0];
    });
    this.run.room.tell(bosses, [rows]);
  }
}
