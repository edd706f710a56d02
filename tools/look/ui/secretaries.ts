import { secretaryLooks } from "../../../content/pictures/secretary";
import { COLUMNS, cornerOf, PIECE, PORTRAIT, pieceNumbers, ROWS } from "../../../src/modules/secretary/mosaic";
import { half } from "./figures";
import { subjectOf } from "./figures/named";
import { apart, at, box, type Canvas, fade, glow, type Pen, paint, picture, type Shape, shape, trace } from "./paint";
import { gold, ink, lacquer } from "./palette";
import { type PlaceName, scene } from "./scenery";

const places: Readonly<Record<number, PlaceName>> = { 1: "scrollLibrary", 2: "nightMarket", 3: "skyPalace" };
const lights: Readonly<Record<number, string>> = { 1: "#8fd8ff", 2: "#ff9a6a", 3: "#ffd25a" };

const figureOf = (id: number, w: number, h: number): Canvas =>
  picture(w, h, (pen) => half(pen, w, h, subjectOf(`secretary/${secretaryLooks[id] ?? "woman"}`)));

/** A secretary by herself, with her middle on the ground point. */
export function secretarySprite(id: number): { picture: Canvas; x: number; y: number } {
  const [w, h] = [500, 600];
  return { picture: figureOf(id, w, h), x: -w / 2, y: -h / 2 };
}

const portraits = new Map<number, Canvas>();

/** In the place where she is at home. */
export function portraitOf(id: number): Canvas {
  const { width: w, height: h } = PORTRAIT;
  const known = portraits.get(id);
  if (known) return known;
  const drawn = picture(w, h, (pen) => {
    scene(pen, w, h, places[id] ?? "skyPalace");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.15), fade(ink, 0.5)]);
    glow(pen, w / 2, h * 0.4, w * 0.6, lights[id] ?? gold.light, 0.55);
    pen.drawImage(figureOf(id, w, h), 0, 0);
  });
  portraits.set(id, drawn);
  return drawn;
}

/** The side between two corners, with a knob to one side. */
function side(x: number, y: number, toX: number, toY: number, bulge: number): string {
  const [dx, dy] = [toX - x, toY - y];
  const [nx, ny] = dx === 0 ? [bulge, 0] : [0, bulge];
  const on = (share: number, out: number): string => `${x + dx * share + nx * out} ${y + dy * share + ny * out}`;
  return `L${on(0.38, 0)}C${on(0.28, 1)} ${on(0.72, 1)} ${on(0.62, 0)}L${toX} ${toY}`;
}

const KNOB = 29;
/** Knobs turn to one side and the other; the edge of the portrait has none. */
const knob = (line: number, last: number, across: number): number =>
  line === 0 || line === last ? 0 : (line + across) % 2 ? KNOB : -KNOB;

function outline(piece: number): Shape {
  const { x, y } = cornerOf(piece);
  const [column, row] = [x / PIECE.width, y / PIECE.height];
  const [right, below] = [x + PIECE.width, y + PIECE.height];
  return shape(
    `M${x} ${y}${side(x, y, right, y, knob(row, ROWS, column))}${side(right, y, right, below, knob(column + 1, COLUMNS, row))}` +
      `${side(right, below, x, below, knob(row + 1, ROWS, column))}${side(x, below, x, y, knob(column, COLUMNS, row))}Z`,
  );
}

/** A piece of her portrait; covered ones let her be guessed. */
export function portraitPiece(pen: Pen, id: number, piece: number, isUncovered: boolean): void {
  const { x, y } = cornerOf(piece);
  const path = outline(piece);
  at(pen, PIECE.overlap - x, PIECE.overlap - y, () => {
    apart(pen, () => {
      pen.clip(path);
      pen.drawImage(portraitOf(id), 0, 0);
      if (!isUncovered) paint(pen, box(0, 0, PORTRAIT.width, PORTRAIT.height), [fade(lacquer.base, 0.86), fade(lacquer.dark, 0.93)]);
    });
  });
}

/** The lines between all pieces, and the frame around them. */
export function pieceLines(pen: Pen): void {
  for (const piece of pieceNumbers) trace(pen, outline(piece), fade(gold.light, 0.3), 2);
  trace(pen, box(2, 2, PORTRAIT.width - 4, PORTRAIT.height - 4, 4), [gold.light, gold.dark], 5);
}
