import type { Cell } from "../map/cells";

/** What a name with its bar covers. */
const WIDTH = 118;
const HEIGHT = 34;

/** The names and bars over a head. */
export interface Title {
  /** Null while nothing of it is shown. */
  readonly head: Readonly<Cell> | null;
  /** All others make room for it. */
  readonly isFirst: boolean;
  isCrowdedOut: boolean;
}

/** Where many stand close together nobody could read their names: one stays, and those that it covers go. */
export class TitleRoom {
  private readonly titles = new Set<Title>();

  add(title: Title): void {
    this.titles.add(title);
  }

  remove(title: Title): void {
    this.titles.delete(title);
  }

  /** Who has his place keeps it: names that come and go are worse than none. */
  share(): void {
    const [first, shown, crowdedOut]: [Title[], Title[], Title[]] = [[], [], []];
    for (const title of this.titles) (title.isFirst ? first : title.isCrowdedOut ? crowdedOut : shown).push(title);
    const taken: Readonly<Cell>[] = [];
    for (const title of [...first, ...shown, ...crowdedOut]) {
      const { head } = title;
      if (!head) continue;
      const isCovered = taken.some(({ x, y }) => Math.abs(x - head.x) < WIDTH && Math.abs(y - head.y) < HEIGHT);
      title.isCrowdedOut = isCovered && !title.isFirst;
      if (!title.isCrowdedOut) taken.push(head);
    }
  }
}
