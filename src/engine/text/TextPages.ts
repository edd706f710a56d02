import { CanvasSource, Texture as DrawnTexture, Rectangle } from "pixi.js";
import { timer } from "../time/Timer";

const PAGE = 1024;
const ROW = 8;
const GAP = 2;

interface Row {
  readonly y: number;
  readonly height: number;
  /** Where the row is free to its end. */
  end: number;
  /** Free places between texts. */
  readonly holes: { x: number; width: number }[];
  used: number;
}

/** A canvas that many texts share, uploaded once in a frame in which it changed. */
class Page {
  readonly source: CanvasSource;
  readonly pen: CanvasRenderingContext2D;
  readonly rows: Row[] = [];
  private bottom = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = height;
    const pen = canvas.getContext("2d");
    if (!pen) throw new Error("there is no canvas to draw texts on");
    this.pen = pen;
    this.source = new CanvasSource({ resource: canvas, autoGarbageCollect: false });
  }

  place(width: number, height: number): { x: number; row: Row } | null {
    const high = Math.ceil(height / ROW) * ROW;
    for (const row of this.rows) {
      if (row.height < high || row.height > high + ROW) continue;
      const hole = row.holes.find((free) => free.width >= width);
      if (hole) {
        const { x } = hole;
        hole.x += width;
        hole.width -= width;
        return { x, row };
      }
      if (row.end + width <= this.width) {
        const x = row.end;
        row.end += width;
        return { x, row };
      }
    }
    if (this.bottom + high > this.height || width > this.width) return null;
    const row: Row = { y: this.bottom, height: high, end: width, holes: [], used: 0 };
    this.bottom += high;
    this.rows.push(row);
    return { x: 0, row };
  }

  free(row: Row, x: number, width: number): void {
    row.used--;
    if (row.used > 0) {
      row.holes.push({ x, width });
      return;
    }
    row.end = 0;
    row.holes.length = 0;
    if (this.rows.every((each) => each.used === 0)) {
      this.rows.length = 0;
      this.bottom = 0;
    }
  }

  changed(): void {
    timer.callLater(this, this.upload);
  }

  private upload(): void {
    this.source.update();
  }
}

/** A drawn text that all who show the same share. */
export interface DrawnText {
  readonly key: string;
  readonly texture: DrawnTexture;
  users: number;
  readonly free: () => void;
}

const pages: Page[] = [];
const drawn = new Map<string, DrawnText>();

/** The picture of a text: shared by key, else drawn now. Sizes are in pixels of the screen. */
export function takeText(
  key: string,
  width: number,
  height: number,
  draw: (pen: CanvasRenderingContext2D) => void,
): DrawnText {
  let text = drawn.get(key);
  if (!text) {
    text = drawText(key, Math.ceil(width) + GAP, Math.ceil(height) + GAP, draw);
    drawn.set(key, text);
  }
  text.users++;
  return text;
}

export function giveBackText(text: DrawnText): void {
  if (--text.users > 0) return;
  drawn.delete(text.key);
  text.free();
}

function drawText(
  key: string,
  width: number,
  height: number,
  draw: (pen: CanvasRenderingContext2D) => void,
): DrawnText {
  const isLarge = width > PAGE / 2 || height > PAGE / 2;
  let found = isLarge ? null : findPlace(width, height);
  if (!found) {
    const page = new Page(isLarge ? width : PAGE, isLarge ? height : PAGE);
    if (!isLarge) pages.push(page);
    const place = page.place(width, height) ?? { x: 0, row: { y: 0, height, end: width, holes: [], used: 0 } };
    found = { page, ...place };
  }
  const { page, x, row } = found;
  row.used++;
  const { pen } = page;
  pen.save();
  pen.setTransform(1, 0, 0, 1, x, row.y);
  pen.clearRect(0, 0, width, height);
  pen.beginPath();
  pen.rect(0, 0, width, height);
  pen.clip();
  draw(pen);
  pen.restore();
  page.changed();
  const texture = new DrawnTexture({
    source: page.source,
    frame: new Rectangle(x, row.y, width - GAP, height - GAP),
  });
  const free = (): void => {
    texture.destroy();
    if (isLarge) page.source.destroy();
    else page.free(row, x, width);
  };
  return { key, texture, users: 0, free };
}

function findPlace(width: number, height: number): { page: Page; x: number; row: Row } | null {
  for (const page of pages) {
    const place = page.place(width, height);
    if (place) return { page, ...place };
  }
  return null;
}
