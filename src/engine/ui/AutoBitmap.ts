/*
 * Turns a texture, a size and a grid into a list of drawing commands. Changes of these only ask
 * for a redraw through `timer.callLater`, so several in one frame lead to one run of
 * `changeSource`. That draws the picture whole, takes a finished list from `Loader`, or has the
 * slices cut and laid out. Lists and slices are found by keys made of the texture's id and the
 * numbers that shape them, and the bitmap remembers the keys it holds so that it can give them up
 * later.
 */
import { type Command, Graphics } from "../display/Graphics";
import { Loader } from "../loader/Loader";
import { Platform } from "../platform/Platform";
import { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";

/** The slices of a skin: where each lies in the source and where it goes. */
type Piece = readonly [slot: number, drawn: boolean, source: Box, target: Box];
/**
 * A source box is spread into the arguments of `getTexture`, so the order must stay the same in
 * both.
 */
type Box = readonly [x: number, y: number, width: number, height: number];

/**
 * The drawing of a skinned control: a picture stretched whole or in nine slices. Slices and finished lists of drawing
 * commands are shared by all who show the same skin.
 */
export class AutoBitmap extends Graphics {
  /** Shares the finished drawing with others of the same size. */
  autoCacheCmd = true;
  /**
   * The key of the finished command list held in `Loader`.
   */
  _weakKey = "";
  /** The key of the piece that each of the nine slots holds. */
  readonly _weakKeys: string[] = [];
  private texture: Texture | null = null;
  private grid: readonly number[] | null = null;
  /**
   * NaN stands for a side that was not set; the getters then answer with the picture's own size.
   */
  private wide = Number.NaN;
  private high = Number.NaN;

  get source(): Texture | null {
    return this.texture;
  }

  set source(value: Texture | null) {
    if (this.texture === value) return;
    this.texture = value;
    // A new texture waits for the redraw, while null clears at once. A redraw still waiting then
    // finds no texture and does nothing.
    if (value) this.later();
    else this.clear();
  }

  /** top, right, bottom, left, and 1 to tile instead of stretching. */
  get sizeGrid(): readonly number[] | null {
    return this.grid;
  }

  set sizeGrid(value: readonly number[] | null) {
    // Kept by reference: changing the numbers inside the array asks for no redraw, only assigning
    // does.
    this.grid = value;
    this.later();
  }

  get width(): number {
    return Number.isNaN(this.wide) ? (this.texture?.sourceWidth ?? 0) : this.wide;
  }

  get height(): number {
    return Number.isNaN(this.high) ? (this.texture?.sourceHeight ?? 0) : this.high;
  }

  /** A side that is NaN follows the picture. */
  size(width: number, height: number): void {
    // `Object.is` takes NaN as equal to NaN. With `===` a side that follows the picture would ask
    // for a redraw on every call.
    if (Object.is(this.wide, width) && Object.is(this.high, height)) return;
    this.wide = width;
    this.high = height;
    this.later();
  }

  /** The shared piece of a source, cut at its first use. */
  static getTexture(source: Texture, x: number, y: number, width: number, height: number): Texture | null {
    // Borders may use up the whole source: 10 left and 10 right of a picture 20 wide leave a
    // middle of 0, which is cut 1 wide so that it can still be stretched.
    const [wide, high] = [width <= 0 ? 1 : width, height <= 0 ? 1 : height];
    const key = [source.$_GID, x, y, wide, high].join(".");
    const shared = Loader.findObject<Texture>(key);
    // A shared piece that has lost its source doesn't count; it is cut again and saved under the
    // same key.
    if (shared?.source) return shared;
    const piece = Texture.cut(source, x, y, wide, high);
    if (piece) {
      Loader.saveObject(key, piece);
      piece.weakKey = key;
    }
    return piece;
  }

  /** Draws anew after a change of source, size or grid. */
  changeSource(): void {
    const source = this.texture;
    if (!source?.source) return;
    const { width, height, grid } = this;
    if (width <= 0 || height <= 0) {
      this.clear();
      return;
    }
    // At the picture's own size the slices would only put the same picture together again.
    if (!grid || (source.sourceWidth === width && source.sourceHeight === height)) {
      this.cmds = [{ kind: "picture", texture: source, x: 0, y: 0, width, height, tiled: false }];
      return;
    }
    Loader.clearObject(this, this._weakKey);
    this._weakKey = "";
    // Short grids are filled up with 0, so "4,4,4,4" and "4,4,4,4,0" lead to the same key and
    // share one list.
    const fives = Array.from({ length: 5 }, (_, i) => grid[i] ?? 0);
    const key = [source.$_GID, width, height, ...fives].join(".");
    const shared = Loader.findObject<readonly Command[]>(key);
    // One picture without its source is enough to have the whole list built anew.
    if (shared?.every(isLive)) {
      this.hold(key);
      this.cmds = shared;
      return;
    }
    const list = this.drawPieces(source, width, height, fives);
    this.cmds = list;
    // A list that isn't shared stays with this bitmap alone, and no key is held for it.
    if (!this.autoCacheCmd || Platform.isApp) return;
    Loader.saveObject(key, list);
    this.hold(key);
  }

  override destroy(): void {
    // A waiting `changeSource` must not run on a destroyed bitmap.
    timer.clearOwner(this);
    Loader.clearObject(this, this._weakKey);
    for (const key of this._weakKeys) Loader.clearObject(this, key);
    this._weakKeys.length = 0;
    this._weakKey = "";
    this.texture = null;
    super.destroy();
  }

  private later(): void {
    if (this.texture) timer.callLater(this, this.changeSource);
  }

  private hold(key: string): void {
    this._weakKey = key;
    Loader.keepObject(this, key);
  }

  private drawPieces(source: Texture, width: number, height: number, grid: readonly number[]): Command[] {
    const list: Command[] = [];
    const [top = 0, right = 0, bottom = 0, left = 0, repeat = 0] = grid;
    // A side that isn't stretched needs no borders. A picture of 60 x 20 drawn at 100 x 20 gets
    // top and bottom 0, which leaves three slices in a row: left, middle and right.
    const [t, b] = height === source.sourceHeight ? [0, 0] : [top, bottom];
    const [l, r] = width === source.sourceWidth ? [0, 0] : [left, right];
    // Borders wider than the control keep their size and are cut off: with 20 + 20 on a width of
    // 30 the slices are laid out 40 wide, and the clip ends them at 30.
    const isNarrow = l + r > width;
    if (isNarrow) list.push({ kind: "clip", x: 0, y: 0, width, height });
    for (const [slot, drawn, from, to] of pieces(source, isNarrow ? l + r : width, height, t, r, b, l)) {
      if (!drawn) continue;
      const texture = AutoBitmap.getTexture(source, ...from);
      this.holdPiece(slot, texture?.weakKey ?? "");
      const [x, y, w, h] = to;
      // Slots 0 to 3 are corners, which keep their size; only edges and middle can be tiled.
      const tiled = repeat === 1 && slot > 3;
      if (texture && w > 0 && h > 0) list.push({ kind: "picture", texture, x, y, width: w, height: h, tiled });
    }
    if (isNarrow) list.push({ kind: "restore" });
    return list;
  }

  /**
   * Swaps the piece held for a slot; an unchanged key costs nothing.
   */
  private holdPiece(slot: number, key: string): void {
    const old = this._weakKeys[slot] ?? "";
    if (old === key) return;
    Loader.clearObject(this, old);
    this._weakKeys[slot] = key;
    Loader.keepObject(this, key);
  }
}

/**
 * Lays out corners (0 to 3), edges (4 to 7) and middle (8). A source of 30 x 30 with borders of
 * 10, drawn at 100 x 50, takes the top edge from [10, 0, 10, 10] to [10, 0, 80, 10] and the middle
 * from [10, 10, 10, 10] to [10, 10, 80, 30]. A slice with a border of 0 is marked as not drawn.
 */
function pieces(
  { sourceWidth: sw, sourceHeight: sh }: Texture,
  w: number,
  h: number,
  t: number,
  r: number,
  b: number,
  l: number,
): Piece[] {
  const has = (...sides: number[]): boolean => sides.every((side) => side !== 0);
  const [midW, midH] = [w - l - r, h - t - b];
  return [
    [0, has(l, t), [0, 0, l, t], [0, 0, l, t]],
    [1, has(r, t), [sw - r, 0, r, t], [w - r, 0, r, t]],
    [2, has(l, b), [0, sh - b, l, b], [0, h - b, l, b]],
    [3, has(r, b), [sw - r, sh - b, r, b], [w - r, h - b, r, b]],
    [4, has(t), [l, 0, sw - l - r, t], [l, 0, midW, t]],
    [5, has(b), [l, sh - b, sw - l - r, b], [l, h - b, midW, b]],
    [6, has(l), [0, t, l, sh - t - b], [0, t, l, midH]],
    [7, has(r), [sw - r, t, r, sh - t - b], [w - r, t, r, midH]],
    [8, true, [l, t, sw - l - r, sh - t - b], [l, t, midW, midH]],
  ];
}

/**
 * Clips and restores hold no texture and so count as live.
 */
const isLive = (command: Command): boolean => command.kind !== "picture" || command.texture.source !== null;

/** "top,right,bottom,left" or five numbers, as layouts write it. */
export function parseSizeGrid(value: string): readonly number[] | null {
  return value ? value.split(",").map(Number) : null;
}
