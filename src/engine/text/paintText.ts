import { toCss } from "../display/colour";
import { cssFont } from "./fonts";
import { type Lettering, letteringOf } from "./letterings";
import { measure } from "./measure";

export interface FontStyle {
  readonly font: string;
  readonly fontSize: number;
  readonly bold: boolean;
  readonly italic: boolean;
}

/** How letters look, whatever they say. */
export interface LetterStyle extends FontStyle {
  readonly color: string;
  /** Width of the outline that stands outside the letters. */
  readonly stroke: number;
  readonly strokeColor: string;
  readonly letterSpacing: number;
  readonly underline: boolean;
  readonly underlineColor: string;
}

/** A line and where its letters stand, in pixels of the layout. */
export interface PaintedLine {
  readonly text: string;
  readonly width: number;
  readonly x: number;
  readonly baseLine: number;
}

type Pen = CanvasRenderingContext2D;

const UNDERLINE_DROP = 0.14;

/** The CSS font in which letters are measured and, enlarged, drawn. Cast letters are always bold. */
export const fontOf = ({ font, fontSize, bold, italic }: FontStyle, ratio = 1): string =>
  cssFont(fontSize * ratio, bold || letteringOf(font) !== null, italic);

/** How far letters reach beyond their lines, for outlines, slanted letters and low marks. */
export function marginOf({ font, fontSize, stroke }: LetterStyle): number {
  const rim = (letteringOf(font)?.rims[0]?.width ?? 0) * fontSize;
  return Math.ceil(Math.max(stroke, rim) + fontSize * 0.12);
}

/** Draws lines so that they are sharp with `ratio` pixels of the screen for one of the layout. */
export function paintText(pen: Pen, lines: readonly PaintedLine[], style: LetterStyle, ratio: number): void {
  const size = style.fontSize * ratio;
  const spacing = style.letterSpacing * ratio;
  pen.font = fontOf(style, ratio);
  pen.textBaseline = "alphabetic";
  pen.lineJoin = "round";
  const each = (draw: (text: string, x: number, y: number) => void): void => {
    for (const line of lines) {
      const [x, y] = [Math.round(line.x * ratio), Math.round(line.baseLine * ratio)];
      if (spacing === 0) draw(line.text, x, y);
      else drawSpaced(line.text, x, y, pen.font, spacing, draw);
    }
  };
  const lettering = letteringOf(style.font);
  if (lettering) {
    paintLettering(pen, lettering, size, each);
  } else {
    // All outlines come first, so that none covers the letters of the line before.
    if (style.stroke > 0) {
      pen.strokeStyle = toCss(style.strokeColor);
      pen.lineWidth = style.stroke * 2 * ratio;
      each((text, x, y) => pen.strokeText(text, x, y));
    }
    pen.fillStyle = toCss(style.color);
    each((text, x, y) => pen.fillText(text, x, y));
  }
  if (!style.underline) return;
  pen.fillStyle = toCss(style.underlineColor || style.color);
  const thickness = Math.max(1, Math.round(size / 16));
  for (const { x, width, baseLine } of lines) {
    const top = Math.round(baseLine * ratio + size * UNDERLINE_DROP);
    pen.fillRect(Math.round(x * ratio), top, Math.round(width * ratio), thickness);
  }
}

function drawSpaced(text: string, x: number, y: number, font: string, spacing: number, draw: Draw): void {
  let at = x;
  for (const letter of text) {
    draw(letter, at, y);
    at += measure(letter, font) + spacing;
  }
}

type Draw = (text: string, x: number, y: number) => void;

function paintLettering(pen: Pen, { face, rims, shadow }: Lettering, size: number, each: (draw: Draw) => void): void {
  pen.shadowColor = shadow;
  pen.shadowBlur = size * 0.08;
  pen.shadowOffsetY = size * 0.04;
  for (const { colour, width } of rims) {
    pen.strokeStyle = colour;
    pen.lineWidth = width * size;
    each((text, x, y) => pen.strokeText(text, x, y));
    pen.shadowColor = "transparent";
  }
  each((text, x, y) => {
    const gradient = pen.createLinearGradient(0, y - size * 0.85, 0, y + size * 0.12);
    for (const [i, colour] of face.entries()) gradient.addColorStop(i / (face.length - 1), colour);
    pen.fillStyle = gradient;
    pen.fillText(text, x, y);
  });
}
