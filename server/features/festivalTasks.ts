import type { Player } from "../game/Player";
import { weeks } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { give, hasRoom } from "./bag";
import type { DeedTask, DeedTaskRecord } from "./deedTasks";
import { EventTasks } from "./eventTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { editionOf } from "./schedule";
import { sendUnclaimed } from "./unclaimed";

export type Items = readonly (readonly [itemId: number, count: number])[];

export interface FestivalTask extends DeedTask {
  /** The edition that it belongs to. */
  readonly templateId: number;
  readonly award: Items;
}

interface Kind<Row> {
  readonly name: string;
  readonly funcId: number;
  readonly rows: () => readonly Row[];
  /** Names them in the letter that brings what was reached and not taken. */
  readonly title: string;
  /** Who may take it; everybody without a word. */
  readonly isFor?: (player: Player, row: Row) => boolean;
}

/** Rewards of a festival for what is done while it lasts: each week anew, by the rows of its edition. */
export class FestivalTasks<Row extends FestivalTask> extends EventTasks<Row> {
  private readonly isFor: (player: Player, row: Row) => boolean;

  constructor({ name, funcId, rows, title, isFor = () => true }: Kind<Row>) {
    super(
      name,
      rows,
      (player) => (isFunctionOpen(player, funcId) ? `${weeks().name} ${editionOf(player)}` : ""),
      (player, due, edition) => {
        const own = due.filter((row) => edition.endsWith(` ${row.templateId}`) && isFor(player, row));
        const items = own.flatMap(({ award }) => award);
        sendUnclaimed(player, title, items);
      },
    );
    this.isFor = isFor;
  }

  rowsFor(player: Player): readonly Row[] {
    const edition = editionOf(player);
    return this.rows().filter(({ templateId }) => templateId === edition);
  }

  override records(player: Player): DeedTaskRecord[] {
    return this.rowsFor(player).map((row) => this.recordOf(player, row));
  }

  override dueOf(player: Player, id: number): Row | null {
    const row = super.dueOf(player, id);
    return row && row.templateId === editionOf(player) && this.isFor(player, row) ? row : null;
  }

  /** How often a deed was done in this edition. */
  doneOf(player: Player, deed: string): number {
    return this.done(player, deed);
  }

  /** All that waits for the player. */
  allDue(player: Player): readonly Row[] {
    return this.rowsFor(player).filter(({ id }) => this.dueOf(player, id) !== null);
  }

  /** Pays these, or nothing. Answers the code for the client. */
  pay(player: Player, rows: readonly (Row | null)[]): number {
    const due = rows.filter((row) => row !== null);
    const items = due.flatMap(({ award }) => award);
    if (due.length === 0) return REFUSED;
    if (!hasRoom(player, items)) return NO_ROOM;
    for (const row of due) this.claim(player, row);
    give(player, items, TOLD);
    return 0;
  }
}

/** The state of a task as the festivals' lists tell it. */
export const taskInfo = ([, state, progress]: DeedTaskRecord, need: number) =>
  [[0, state > 0 ? 2 : 1, [[0, progress, need]]], state === 2 ? 1 : 0] as const;
