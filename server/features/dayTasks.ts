import { type Player, rolePart } from "../game/Player";
import { doneToday, onDeed } from "./deeds";

/** What a table says of a task that begins anew every midnight. */
export interface DayTask {
  readonly id: number;
  readonly need: number;
  readonly deed: string;
}

const [UNDER_WAY, DONE, CLAIMED] = [0, 1, 2] as const;

export type DayTaskRecord = readonly [taskId: number, state: number, progress: number];

/** The tasks of a feature: how far each is today, and which rewards have been taken. */
export class DayTasks<Row extends DayTask> {
  private readonly told = new WeakMap<Player, Map<number, string>>();
  private readonly part: (player: Player) => { day: string; claimed: number[] };

  constructor(
    name: string,
    private readonly rows: () => readonly Row[],
  ) {
    this.part = rolePart(name, () => ({ day: "", claimed: [] as number[] }));
  }

  recordOf(player: Player, { id, need, deed }: Row): DayTaskRecord {
    const progress = Math.min(need, doneToday(player, deed));
    return [id, this.claimedBy(player).includes(id) ? CLAIMED : progress >= need ? DONE : UNDER_WAY, progress];
  }

  records(player: Player): DayTaskRecord[] {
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
  onProgress(tell: (player: Player, record: DayTaskRecord) => void): void {
    onDeed.push((player, name) => {
      for (const row of this.rows().filter(({ deed }) => deed === name)) {
        const record = this.recordOf(player, row);
        const news = `${record}`;
        const told = this.told.get(player) ?? new Map<number, string>();
        if (record[1] === CLAIMED || told.get(row.id) === news) continue;
        this.told.set(player, told.set(row.id, news));
        tell(player, record);
      }
    });
  }

  private claimedBy(player: Player): number[] {
    const part = this.part(player);
    const day = new Date().toDateString();
    if (part.day !== day) Object.assign(part, { day, claimed: [] });
    return part.claimed;
  }
}
