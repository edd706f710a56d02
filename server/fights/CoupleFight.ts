/*
 * A player, with his partner led by the server if there is one, fights a whole wave that is
 * spawned at once. The constructor places everybody, killed counts the foes down to victory, and
 * tick reports the damage dealt at intervals.
 */
import { bossComes } from "../../src/modules/dungeon/messages";
import type { Course, Foe, Run, Wave } from "../features/copies";
import type { Player } from "../game/Player";
import { Beast } from "../scene/Beast";
import { FRIENDS } from "../scene/Led";

const [BESIDE, NEAR, FAR] = [90, 260, 380];
const TELL_EVERY_MS = 500;

/** A couple against all who come at once. The partner needn't be there: the server leads him. */
export class CoupleFight implements Course {
  private readonly foes: readonly Foe[];
  private left: number;
  private told = 0;
  private nextTold = 0;

  constructor(
    private readonly run: Run,
    partner: Player | null,
    opponents: Wave,
    /** Hears what the player has dealt, whenever it has grown. */
    private readonly tellDamage: (player: Player, damage: number) => void = () => {},
  ) {
    const { room } = run;
    // Read before the partner is led in, so that he and the foes gather around the one who is
    // already there.
    const [first] = room.fighters.values();
    const start = first?.cell ?? room.grid.start;
    if (partner) room.lead(partner, FRIENDS, room.grid.around(start, 0, BESIDE));
    this.foes = opponents.flatMap((foe) => {
      const cell = room.grid.around(start, NEAR, FAR);
      // A number is a monster to spawn, anything else a foe to lead. Those that couldn't be placed
      // drop out and aren't counted in left.
      return (typeof foe === "number" ? run.spawn(foe, cell) : run.lead(foe, cell)) ?? [];
    });
    this.left = this.foes.length;
    if (this.foes.some((foe) => foe instanceof Beast && foe.row.bossType > 0)) room.tell(bossComes, []);
  }

  /** What all opponents have left of their lives, from 0 to 1. */
  get lifeLeft(): number {
    // Lives are summed before dividing: 300 of 1000 and a fallen foe of 1000 give 0.15. A life
    // below 0 counts as 0.
    const sum = (of: (foe: Foe) => number): number => this.foes.reduce((total, foe) => total + of(foe), 0);
    return (
      sum(({ life }) => Math.max(0, life)) /
      Math.max(
        1,
        sum(({ maxLife }) => maxLife),
      )
    );
  }

  killed(): void {
    if (--this.left > 0) return;
    // The last blows may fall between two reports, so they are told before the run is settled.
    this.tellDealt();
    this.run.settle(true);
  }

  tick(now: number): void {
    if (now < this.nextTold) return;
    this.nextTold = now + TELL_EVERY_MS;
    this.tellDealt();
  }

  private tellDealt(): void {
    for (const { player, dealt } of this.run.room.fighters.values()) {
      if (dealt > this.told) this.tellDamage(player, (this.told = Math.round(dealt)));
    }
  }
}
