/*
 * Binds deed tasks to a single day: progress is today's count of the deed, and the ids of claimed
 * tasks sit in a day part under the given name.
 */
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { doneToday } from "./deeds";
import { type DeedTask, DeedTasks } from "./deedTasks";

/** Tasks that begin anew every midnight. */
export class DayTasks<Row extends DeedTask> extends DeedTasks<Row> {
  private readonly part: (player: Player) => { claimed: number[] };

  constructor(name: string, rows: () => readonly Row[]) {
    super(rows);
    this.part = dayPart(name, () => ({ claimed: [] as number[] }));
  }

  protected override done(player: Player, deed: string): number {
    return doneToday(player, deed);
  }

  protected override claimedBy(player: Player): number[] {
    // Hands out the kept array itself, since claim in the base class pushes into it.
    return this.part(player).claimed;
  }
}
