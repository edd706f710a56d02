/** A map that the content build invents from a few words. */
export interface MapSketch {
  readonly theme: "valley" | "tomb" | "highland";
  readonly seed: number;
  /** Cells of 32 x 24 pixels; whole tiles of 512. */
  readonly columns: number;
  readonly rows: number;
  /** What lies under clouds until the map is unlocked: [column, row, size]. */
  readonly clouds?: readonly (readonly [number, number, number])[];
  /** Where one crosses to other maps of the group: [map id, column, row, size]. */
  readonly gates?: readonly (readonly [number, number, number, number])[];
}

/** By the number that names the map's folder. */
export const maps: Readonly<Record<number, MapSketch>> = {
  1001: { theme: "valley", seed: 7, columns: 64, rows: 128 },
  1002: { theme: "tomb", seed: 3, columns: 64, rows: 64 },
  1003: { theme: "highland", seed: 5, columns: 64, rows: 64, gates: [[10032, 52, 32, 5]] },
  1004: {
    theme: "highland",
    seed: 11,
    columns: 64,
    rows: 64,
    clouds: [[32, 32, 56]],
    gates: [[10031, 11, 32, 5]],
  },
};
