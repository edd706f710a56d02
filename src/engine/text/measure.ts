import { fontVersion } from "./fonts";

/** How many texts of a font are remembered before all are forgotten. */
const MOST_WIDTHS = 5000;

let widths = new Map<string, Map<string, number>>();
let measuredWith = fontVersion;
let pen: CanvasRenderingContext2D | null = null;

/** The width of a text in a CSS font, with room after each of its letters. */
export function measure(text: string, font: string, letterSpacing = 0): number {
  if (letterSpacing !== 0) {
    let width = 0;
    for (const letter of text) width += measure(letter, font) + letterSpacing;
    return width;
  }
  if (measuredWith !== fontVersion) {
    widths = new Map();
    measuredWith = fontVersion;
  }
  let known = widths.get(font);
  if (!known || known.size > MOST_WIDTHS) widths.set(font, (known = new Map()));
  let width = known.get(text);
  if (width === undefined) {
    width = measureNow(text, font);
    known.set(text, width);
  }
  return width;
}

function measureNow(text: string, font: string): number {
  pen ??= document.createElement("canvas").getContext("2d");
  if (!pen) throw new Error("there is no canvas to measure texts on");
  pen.font = font;
  return pen.measureText(text).width;
}
