import { type Player, rolePart } from "../game/Player";
import { beforeDeed, doneSince } from "./deeds";
import { type DeedTask, DeedTasks } from "./deedTasks";

interface Kept {
  edition: string;
  claimed: number[];
  /** What had been done of each deed when the edition began. */
  before: Record<string, number>;
}

/** Tasks that last as long as an event and count what is done from its beginning on. */
export class EventTasks<Row extends DeedTask> extends DeedTasks<Row> {
  private readonly part: (player: Player) => Kept;

  /**
   * Each edition of the event has a name of its own, "" while there is none. `ended` is handed the tasks whose rewards
   * were due and not taken, the first time that the player is seen after an edition, and the ids of those that were.
   */
  constructor(
    name: string,
    rows: () => readonly Row[],
    private readonly edition: (player: Player) => string,
    private readonly ended: (
      player: Player,
      due: readonly Row[],
      edition: string,
      claimed: readonly number[],
    ) => void = () => {},
  ) {
    super(rows);
    this.part = rolePart(name, (): Kept => ({ edition: "", claimed: [], before: {} }));
    beforeDeed.push((player) => this.current(player));
  }

  protected override done(player: Player, deed: string): number {
    const { edition, before } = this.current(player);
    return edition ? doneSince(player, deed, before[deed]) : 0;
  }

  protected override claimedBy(player: Player): number[] {
    return this.current(player).claimed;
  }

  private current(player: Player): Kept {
    const part = this.part(player);
    const edition = this.edition(player);
    if (part.edition === edition) return part;
    const last = { ...part };
    const before = Object.fromEntries(this.rows().map(({ deed }) => [deed, doneSince(player, deed)]));
    Object.assign(part, { edition, claimed: [], before } satisfies Kept);
    const due = this.rows().filter(
      ({ id, deed, need }) => !last.claimed.includes(id) && doneSince(player, deed, last.before[deed]) >= need,
    );
    if (last.edition) this.ended(player, due, last.edition, last.claimed);
    return part;
  }
}
