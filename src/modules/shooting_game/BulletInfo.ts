interface Kind {
  /** The folder of its pictures. */
  readonly res: string;
  readonly attack: number;
  /** ms between two shots. */
  readonly interval: number;
  /** Pixels a second, and how far it flies. */
  readonly speed: number;
  readonly range: number;
  readonly size: readonly [width: number, height: number];
}

/** What the kinds of shots do. */
export const kinds: Readonly<Record<number, Kind>> = {
  1: { res: "fire", attack: 10, interval: 260, speed: 1100, range: 1150, size: [44, 60] },
  2: { res: "arrow", attack: 6, interval: 420, speed: 1300, range: 1000, size: [30, 60] },
  3: { res: "talisman", attack: 24, interval: 560, speed: 900, range: 1000, size: [50, 50] },
};

/** A place from which is shot: the gun's own, or a partner's. */
export class BulletInfo {
  /** They count as the figures do. */
  static readonly Pos0 = 0;
  static readonly Pos1 = 1;
  static readonly Pos2 = 2;

  /** By the clock of this device, in ms. */
  lastShootTime = 0;

  constructor(
    readonly pos: number,
    public bullet: number,
    readonly offset: readonly [x: number, y: number],
  ) {}

  get kind(): Kind {
    return kinds[this.bullet] ?? (kinds[1] as Kind);
  }

  get inerval(): number {
    return this.kind.interval;
  }
}
