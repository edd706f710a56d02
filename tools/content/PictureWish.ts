import { usualSize } from "../look/ui/sizes";

/** A picture that something in the game names, and how it is shown there. */
export interface PictureWish {
  /** Folder and file: "common/btn_common_huang.png". */
  readonly skin: string;
  /** What the player sees of it: for a button one state. The usual size of such pictures where nothing is set. */
  readonly width?: number;
  readonly height?: number;
  /** Insets of a picture that stretches between its borders: "top,right,bottom,left". */
  readonly sizeGrid?: string;
  /** How many looks of a button lie below each other. */
  readonly stateNum?: number;
  /** Is loaded by itself, never as a part of an atlas. */
  readonly alone?: boolean;
}

/** One picture to draw; its height is that of one state. */
export interface Picture {
  readonly path: string;
  readonly width: number;
  readonly height: number;
  readonly states: number;
  /** Stretches between its borders, so it keeps its full size in the atlas. */
  readonly sliced: boolean;
  readonly alone: boolean;
}

/** Makes one picture of all wishes for a path, sorted by path. */
export function picturesOf(wishes: readonly PictureWish[]): Picture[] {
  const byPath = new Map<string, PictureWish[]>();
  for (const wish of wishes) {
    const path = wish.skin.trim();
    if (/\.(png|jpg)$/.test(path)) byPath.set(path, [...(byPath.get(path) ?? []), wish]);
  }
  return [...byPath].sort(([a], [b]) => (a < b ? -1 : 1)).map(([path, same]) => pictureOf(path, same));
}

function pictureOf(path: string, wishes: readonly PictureWish[]): Picture {
  const usual = usualSize(path);
  const sized = wishes.filter(({ width, height }) => width || height);
  const sizes = (sized.length > 0 ? sized : wishes).map(({ width, height }) => {
    const scale = width ? width / usual[0] : height ? height / usual[1] : 1;
    return [width || usual[0] * scale, height || usual[1] * scale] as const;
  });
  const insets = wishes.flatMap(({ sizeGrid }) => (sizeGrid ? [sizeGrid.split(",").map(Number)] : []));
  const borders = (a: number, b: number): number =>
    Math.max(0, ...insets.map((grid) => (grid[a] ?? 0) + (grid[b] ?? 0)));
  const sliced = insets.length > 0;
  const side = (values: readonly number[], border: number): number =>
    Math.ceil(sliced ? stretched(values, border) : Math.max(...values));
  return {
    path,
    width: side(
      sizes.map(([width]) => width),
      borders(1, 3),
    ),
    height: side(
      sizes.map(([, height]) => height),
      borders(0, 2),
    ),
    states: Math.max(1, ...wishes.map(({ stateNum }) => stateNum ?? 1)),
    sliced,
    alone: wishes.some(({ alone }) => alone),
  };
}

/**
 * Borders look best at the size that they were drawn for, so the smallest use decides. Never so small that the middle
 * would visibly stretch its pattern, or that no middle is left.
 */
const stretched = (values: readonly number[], border: number): number =>
  Math.max(Math.min(...values), border + Math.max(16, (Math.max(...values) - border) * 0.7));
