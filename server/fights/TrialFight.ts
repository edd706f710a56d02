import { tierOf } from "../../content/trialMonsters";
import type { Cell } from "../../src/game/map/cells";
import { dropped } from "../../src/game/scene/messages";
import { trialGoesOn } from "../../src/modules/lilian/messages";
import type { Course, Run } from "../features/copies";
import { growth } from "../features/player";
import type { Beast } from "../scene/Beast";
import { at } from "../scene/Room";

const [NEAR, FAR] = [260, 520];

/** A fight against the clock for as much of one currency as one can get. */
export abstract class TrialFight implements Course {
  score = 0;
  /** How far a row of successes has come; what it means the trial tells the player. */
  protected step = 0;
  protected readonly level: number;
  protected readonly tier: number;

  constructor(
    protected readonly run: Run,
    private readonly currency: number,
  ) {
    this.level = growth(run.leader).level;
    this.tier = tierOf(this.level);
  }

  abstract killed(beast: Beast): void;
  abstract tick(now: number): void;

  /** What is won falls to the ground for all to see; it is the player's once the trial is over. */
  protected earn(amount: number, beast: Beast, heaps = 1): void {
    const won = Math.round(amount);
    this.score += won;
    const heap = [this.currency, Math.round(won / heaps)] as const;
    this.run.room.tell(dropped, [at(beast.cell), new Array<typeof heap>(heaps).fill(heap), beast.id]);
    this.tell();
  }

  protected tell(): void {
    this.run.room.tell(trialGoesOn, [this.score, this.step]);
  }

  protected get placeNearPlayer(): Cell {
    const { grid, fighters } = this.run.room;
    const [player] = fighters.values();
    return grid.around(player?.cell ?? grid.start, NEAR, FAR);
  }
}
