import { Texture as DrawnTexture, Rectangle } from "pixi.js";
import { endPixels } from "../resource/endPixels";
import { PageSource } from "./PageSource";

/** Sides of a shared page, in pixels of the screen. */
const PAGE = 1024;
/** Rows are as high as a multiple of this, so that a place can be used again for another text. */
const ROW = 8;
/** Keeps the letters of neighbours apart when a text is drawn between two pixels. */
const GAP = 2;

interface Span {
  readonly x: number;
  readonly end: number;
}

interface Row {
  readonly y: number;
  readonly height: number;
  /** What is taken, from left to right. */
  readonly spans: Span[];
}

interface Place {
  readonly row: Row;
  readonly span: Span;
}

/** A picture that many texts share, so that they are drawn together. */
class Page {
  readonly source: PageSource;
  private readonly rows: Row[] = [];
  private bottom = 0;

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {
    this.source = new PageSource(width, height);
  }

  get isEmpty(): boolean {
    return this.rows.every((row) => row.spans.length === 0);
  }

  take(width: number, height: number): Place | null {
    for (const row of this.rows) {
      const spare = row.height - height;
      if (spare < 0 || (spare >= ROW * 2 && row.spans.length > 0)) continue;
      const span = freeSpan(row, width, this.width);
      if (span) return { row, span };
    }
    const high = Math.min(Math.ceil(height / ROW) * ROW, this.height);
    if (width > this.width || height > high || this.bottom + high > this.height) return null;
    const span = { x: 0, end: width };
    const row: Row = { y: this.bottom, height: high, spans: [span] };
    this.rows.push(row);
    this.bottom += high;
    return { row, span };
  }

  free({ row, span }: Place): void {
    row.spans.splice(row.spans.indexOf(span), 1);
    while (this.rows.at(-1)?.spans.length === 0) this.bottom = this.rows.pop()?.y ?? 0;
  }

  destroy(): void {
    endPixels(this.source);
  }
}

/** Takes the first gap that is wide enough. */
function freeSpan(row: Row, width: number, room: number): Span | null {
  let x = 0;
  for (let i = 0; i <= row.spans.length; i++) {
    const next = row.spans[i];
    if ((next?.x ?? room) - x >= width) {
      const span = { x, end: x + width };
      row.spans.splice(i, 0, span);
      return span;
    }
    x = next?.end ?? room;
  }
  return null;
}

/** A drawn text; all who show the same share it. */
export interface DrawnText {
  readonly key: string;
  readonly texture: DrawnTexture;
  readonly page: Page;
  readonly place: Place;
  users: number;
}

const pages: Page[] = [];
let shared: Page | null = null;
const drawn = new Map<string, DrawnText>();

/** The picture of a text: shared by key, else drawn now. Sizes are whole pixels of the screen. */
export function takeText(
  key: string,
  width: number,
  height: number,
  draw: (pen: CanvasRenderingContext2D) => void,
): DrawnText {
  let text = drawn.get(key);
  if (!text) {
    const { page, place } = findPlace(width + GAP, height + GAP);
    const { x } = place.span;
    const { y } = place.row;
    page.source.draw(x, y, width + GAP, height + GAP, draw);
    const texture = new DrawnTexture({ source: page.source, frame: new Rectangle(x, y, width, height) });
    text = { key, texture, page, place, users: 0 };
    drawn.set(key, text);
  }
  text.users++;
  return text;
}

export function giveBackText(text: DrawnText): void {
  if (--text.users > 0) return;
  const { page, place } = text;
  drawn.delete(text.key);
  text.texture.destroy();
  page.free(place);
  // One page stays for the next window.
  if (!page.isEmpty || page === shared) return;
  pages.splice(pages.indexOf(page), 1);
  page.destroy();
}

/** Sends what has been written since the last frame to the GPU; right before a frame is drawn, so that none is missing. */
export function uploadTexts(): void {
  for (const page of pages) page.source.sendChanges();
}

function findPlace(width: number, height: number): { page: Page; place: Place } {
  for (const page of pages) {
    const place = page.take(width, height);
    if (place) return { page, place };
  }
  // A text too large for the shared pages has one of its own.
  const isLarge = width > PAGE || height > PAGE;
  const page = isLarge ? new Page(width, height) : new Page(PAGE, PAGE);
  const place = page.take(width, height);
  if (!place) throw new Error(`there is no room for a text of ${width} x ${height}`);
  if (!isLarge) shared ??= page;
  pages.push(page);
  return { page, place };
}
