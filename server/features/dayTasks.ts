import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { doneToday } from "./deeds";
import { type DeedTask, DeedTasks } from "./deedTasks";

/** Tasks that begin anew every midnight. */
export class DayTasks<Row extends DeedTask> extends DeedTasks<Row> {
  private readonly part: (player: Player) => { day: string; claimed: number[] };

  constructor(name: string, rows: () => readonly Row[]) {
    super(rows);
    this.part = rolePart(name, () => ({ day: "", claimed: [] as number[] }));
  }

  protected override done(player: Player, deed: string): number {
    return doneToday(player, deed);
  }

  protected override claimedBy(player: Player): number[] {
    const part = this.part(player);
    const day = new Date(clock.now()).toDateString();
    if (part.day !== day) Object.assign(part, { day, claimed: [] });
    return part.claimed;
  }
}
