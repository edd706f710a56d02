/** A map that the content build invents from a few words. */
export interface MapSketch {
  readonly theme:
    | "valley"
    | "tomb"
    | "highland"
    | "treasury"
    | "starCourt"
    | "bloodVein"
    | "silkHall"
    | "estate"
    | "skyTower"
    | "runeHall"
    | "duelYard"
    | "fruitGrove"
    | "steppe"
    | "forge"
    | "windCliff"
    | "eyeHollow"
    | "iceMirror"
    | "totemGround"
    | "demonAltar"
    | "jadeHall"
    | "fiveAltars"
    | "corpseAlley"
    | "darkRiver"
    | "bronzeCourt"
    | "bronzeDepth"
    | `wayOf${"Men" | "War" | "Beasts" | "Hunger" | "Fire" | "Heaven"}`;
  readonly seed: number;
  /** Cells of 32 x 24 pixels; whole tiles of 512. */
  readonly columns: number;
  readonly rows: number;
  /** The map shows only a part of a wider land: [columns of the land, first column of the part]. */
  readonly partOf?: readonly [columns: number, first: number];
  /** Parts that can be closed for some for a while, numbered from 1 to 5. */
  readonly terrain?: readonly (readonly [part: number, column: number, row: number, columns: number, rows: number])[];
  /** What lies under clouds until the map is unlocked. */
  readonly clouds?: readonly CellSquare[];
  /** Where one crosses to other maps of the group. */
  readonly gates?: readonly (readonly [mapId: number, ...square: CellSquare])[];
}

/** The middle one of its cells (the right and lower one of two) and how many cells wide it is. */
type CellSquare = readonly [column: number, row: number, size: number];

const EAST = 10032;
const WEST = 10031;
const SIDE = 64;

/** Two columns of gates from top to bottom. */
const border = (mapId: number, column: number): (readonly [number, ...CellSquare])[] =>
  Array.from({ length: SIDE / 2 }, (_, i) => [mapId, column, i * 2 + 1, 2]);

/** Clouds in rows; those of the next bank lie over the gaps between them. */
const bank = (first: number, count: number): CellSquare[] =>
  Array.from({ length: count ** 2 }, (_, i) => [first + 16 * (i % count), first + 16 * Math.floor(i / count), 16]);

/** One land, drawn in two halves that share four columns: who steps through a gate stands on both maps. */
const highland = { theme: "highland", seed: 5, columns: SIDE, rows: SIDE } as const;
const LAND = SIDE * 2 - 4;

/** By the number that names the map's folder. */
export const maps: Readonly<Record<number, MapSketch>> = {
  1001: { theme: "valley", seed: 7, columns: 64, rows: 128 },
  1002: { theme: "tomb", seed: 3, columns: 64, rows: 64 },
  1005: { theme: "treasury", seed: 11, columns: 64, rows: 64 },
  1006: { theme: "starCourt", seed: 12, columns: 64, rows: 64 },
  1007: { theme: "bloodVein", seed: 13, columns: 64, rows: 64 },
  1008: { theme: "highland", seed: 21, columns: 64, rows: 64 },
  1009: { theme: "valley", seed: 22, columns: 64, rows: 64 },
  1010: { theme: "silkHall", seed: 23, columns: 64, rows: 64 },
  1011: { theme: "estate", seed: 24, columns: 64, rows: 64 },
  1012: { theme: "skyTower", seed: 31, columns: 64, rows: 64 },
  1013: { theme: "runeHall", seed: 32, columns: 64, rows: 64 },
  1014: { theme: "duelYard", seed: 33, columns: 64, rows: 64 },
  1015: { theme: "fruitGrove", seed: 34, columns: 64, rows: 64 },
  1016: { theme: "steppe", seed: 35, columns: 64, rows: 64 },
  1017: { theme: "forge", seed: 36, columns: 64, rows: 64 },
  1018: { theme: "windCliff", seed: 37, columns: 64, rows: 64 },
  1019: { theme: "eyeHollow", seed: 38, columns: 64, rows: 64 },
  1020: { theme: "iceMirror", seed: 39, columns: 64, rows: 64 },
  1021: { theme: "totemGround", seed: 40, columns: 64, rows: 64 },
  1022: { theme: "demonAltar", seed: 41, columns: 64, rows: 64 },
  1023: { theme: "jadeHall", seed: 42, columns: 64, rows: 64 },
  // A field between two camps: nobody leaves them while the guilds get ready, nor enters that of the others.
  1030: {
    theme: "steppe",
    seed: 71,
    columns: 96,
    rows: 64,
    terrain: [
      [1, 15, 0, 2, 64],
      [1, 79, 0, 2, 64],
      [2, 13, 0, 2, 64],
      [3, 81, 0, 2, 64],
    ],
  },
  1060: { theme: "wayOfMen", seed: 61, columns: 80, rows: 64 },
  1061: { theme: "wayOfWar", seed: 62, columns: 64, rows: 64 },
  1062: { theme: "wayOfBeasts", seed: 63, columns: 64, rows: 64 },
  1063: { theme: "wayOfHunger", seed: 64, columns: 64, rows: 64 },
  1064: { theme: "wayOfFire", seed: 65, columns: 64, rows: 64 },
  1065: { theme: "wayOfHeaven", seed: 66, columns: 64, rows: 64 },
  1003: { ...highland, partOf: [LAND, 0], gates: border(EAST, SIDE - 1) },
  1004: {
    ...highland,
    partOf: [LAND, LAND - SIDE],
    gates: border(WEST, 1),
    clouds: [...bank(8, 4), ...bank(16, 3)],
  },
  1072: { theme: "fiveAltars", seed: 73, columns: 64, rows: 64 },
  // Games that the client plays by itself.
  1080: { theme: "corpseAlley", seed: 81, columns: 64, rows: 64 },
  1081: { theme: "darkRiver", seed: 82, columns: 64, rows: 64 },
  1082: { theme: "bronzeCourt", seed: 83, columns: 64, rows: 64 },
  1083: { theme: "bronzeDepth", seed: 84, columns: 64, rows: 64 },
  1071: { theme: "iceMirror", seed: 72, columns: 64, rows: 64 },
  1070: { theme: "starCourt", seed: 71, columns: 64, rows: 64 },
};
