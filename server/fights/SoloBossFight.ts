/*
 * Runs a boss fight with one turn in it, of two kinds: either the boss calls followers at half
 * life, or it rises once after its death. The flag hasTurned serves both kinds and keeps the turn
 * from coming twice.
 */
import { copyMonsterId } from "../../content/copyMonster";
import { bossComes } from "../../src/modules/dungeon/messages";
import type { Course, Foe, Run } from "../features/copies";
import type { Beast } from "../scene/Beast";

const [NEAR, FAR] = [240, 380];
const FOLLOWERS = 3;
const FIERCER = 1.6;

/**
 * A boss wakes its followers when half of its life is gone, and they take the blows that are meant for it. The dead of
 * the story get up once more, angrier.
 */
export class SoloBossFight implements Course {
  private boss: Beast | null;
  private hasTurned = false;
  private readonly followers = new Set<Foe>();

  constructor(
    private readonly run: Run,
    private readonly risesAgain: boolean,
  ) {
    this.boss = this.send(true);
    run.room.tell(bossComes, []);
  }

  killed(foe: Foe): void {
    // Only a follower's death returns true here; the next follower then takes over as guard. Any
    // other death is the boss's and ends the fight even if followers still stand.
    if (this.followers.delete(foe)) {
      this.guard();
      return;
    }
    if (!this.risesAgain || this.hasTurned) {
      this.run.settle(true);
      return;
    }
    this.hasTurned = true;
    const cell = foe.cell;
    this.boss = this.run.spawn(copyMonsterId(this.run.room.sceneId, this.run.level, true), cell);
    if (this.boss) this.boss.rage = FIERCER;
    this.run.room.tell(bossComes, []);
  }

  tick(): void {
    const { boss } = this;
    // Exactly half is enough: 500 of 1000 calls the followers.
    if (!boss || this.risesAgain || this.hasTurned || boss.life > boss.maxLife / 2) return;
    this.hasTurned = true;
    for (let i = 0; i < FOLLOWERS; i++) {
      const follower = this.send(false);
      if (follower) this.followers.add(follower);
    }
    this.guard();
  }

  private guard(): void {
    // A Set keeps the order of insertion, so the oldest follower guards. With none left the guard
    // becomes null.
    const [first = null] = this.followers;
    if (this.boss) this.boss.guard = first;
  }

  private send(isBoss: boolean): Beast | null {
    const { room, level } = this.run;
    const [player] = room.fighters.values();
    // The first boss has no predecessor and comes near the player; followers come around the boss,
    // with no least distance.
    const cell = room.grid.around(this.boss?.cell ?? player?.cell ?? room.grid.start, isBoss ? NEAR : 0, FAR);
    return this.run.spawn(copyMonsterId(room.sceneId, level, isBoss), cell);
  }
}
