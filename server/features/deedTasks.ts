import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { onDeed } from "./deeds";

/** What a table says of a task. */
export interface DeedTask {
  readonly id: number;
  readonly need: number;
  readonly deed: string;
}

const HOUR = 3_600_000;
const [UNDER_WAY, DONE, CLAIMED] = [0, 1, 2] as const;

export type DeedTaskRecord = readonly [taskId: number, state: number, progress: number];

/** The tasks of a feature: how far each is, and which rewards have been taken. What they count from is up to their kind. */
export abstract class DeedTasks<Row extends DeedTask> {
  private readonly told = new WeakMap<Player, Map<number, string>>();

  constructor(protected readonly rows: () => readonly Row[]) {}

  protected abstract done(player: Player, deed: string): number;
  protected abstract claimedBy(player: Player): number[];

  recordOf(player: Player, { id, need, deed }: Row): DeedTaskRecord {
    const progress = Math.min(need, this.done(player, deed));
    return [id, this.claimedBy(player).includes(id) ? CLAIMED : progress >= need ? DONE : UNDER_WAY, progress];
  }

  records(player: Player): DeedTaskRecord[] {
    return this.rows().map((row) => this.recordOf(player, row));
  }

  /** The task, if its reward is due. */
  dueOf(player: Player, id: number): Row | null {
    const row = this.rows().find((task) => task.id === id);
    return row && this.recordOf(player, row)[1] === DONE ? row : null;
  }

  claim(player: Player, { id }: Row): void {
    this.claimedBy(player).push(id);
  }

  /** Hears of every task that is further than before. */
  onProgress(tell: (player: Player, record: DeedTaskRecord) => void): void {
    onDeed.push((player, name) => {
      for (const row of this.rows().filter(({ deed }) => deed === name)) {
        const record = this.recordOf(player, row);
        // Where a new day has begun, the same words are news again.
        const news = `${record} ${Math.floor(clock.now() / HOUR)}`;
        const told = this.told.get(player) ?? new Map<number, string>();
        if (record[1] === CLAIMED || told.get(row.id) === news) continue;
        this.told.set(player, told.set(row.id, news));
        tell(player, record);
      }
    });
  }
}
