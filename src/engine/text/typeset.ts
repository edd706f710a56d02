import { onFontsLoaded } from "./fonts";

/** Marks that should not begin a line. */
const CLOSING = /[，。！？；：、）》」』】…％,.!?;:)\]}%]/;
/** Latin words, numbers and blanks stay whole; all else may break anywhere. */
const WORDS = /[A-Za-z0-9_'’.\-+/]+|[\s\S]/gu;

const widths = new Map<string, Map<string, number>>();
let pen: CanvasRenderingContext2D | null = null;

onFontsLoaded(() => widths.clear());

/** The width of a text in a CSS font, letter by letter, as it is drawn. */
export function measure(text: string, font: string, letterSpacing = 0): number {
  let known = widths.get(font);
  if (!known) widths.set(font, (known = new Map()));
  let width = 0;
  for (const letter of text) {
    let one = known.get(letter);
    if (one === undefined) {
      one = measureLetter(letter, font);
      known.set(letter, one);
    }
    width += one + letterSpacing;
  }
  return width;
}

function measureLetter(letter: string, font: string): number {
  pen ??= document.createElement("canvas").getContext("2d");
  if (!pen) throw new Error("there is no canvas to measure texts on");
  if (pen.font !== font) pen.font = font;
  return pen.measureText(letter).width;
}

export interface Line {
  readonly text: string;
  readonly width: number;
}

/** Breaks a text into lines; `room` is Infinity when only the text itself breaks. */
export function breakLines(text: string, font: string, room: number, letterSpacing = 0): Line[] {
  const lines: Line[] = [];
  for (const paragraph of text.split(/\r\n|\r|\n/)) {
    let line: string[] = [];
    let width = 0;
    const end = (): void => {
      lines.push({ text: line.join(""), width });
      line = [];
      width = 0;
    };
    for (const word of Number.isFinite(room) ? (paragraph.match(WORDS) ?? []) : [paragraph]) {
      const wide = measure(word, font, letterSpacing);
      if (width + wide > room && line.length > 0) {
        // A closing mark takes the letter before it along.
        const last = CLOSING.test(word) && line.length > 1 ? line.pop() : undefined;
        if (last !== undefined) width -= measure(last, font, letterSpacing);
        end();
        if (last !== undefined) {
          line.push(last);
          width = measure(last, font, letterSpacing);
        }
        if (word === " ") continue;
      }
      if (wide > room && [...word].length > 1) {
        for (const letter of word) {
          const one = measure(letter, font, letterSpacing);
          if (width + one > room && line.length > 0) end();
          line.push(letter);
          width += one;
        }
        continue;
      }
      line.push(word);
      width += wide;
    }
    end();
  }
  return lines;
}
