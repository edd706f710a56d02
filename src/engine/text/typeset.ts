import { measure } from "./measure";

/** A stretch of text in one font, or a thing as wide as `fixed` that stands among the letters. */
export interface Run {
  readonly text: string;
  readonly font: string;
  readonly letterSpacing?: number;
  readonly fixed?: number;
}

/** The text of a run that is a thing. */
export const THING = "\ufffc";

/** What a line holds of one run. */
export interface Part {
  /** The place of the run in the list. */
  readonly run: number;
  readonly text: string;
  readonly x: number;
  readonly width: number;
}

export interface Line {
  readonly parts: readonly Part[];
  readonly width: number;
}

const OPENING = "（《「『【〔“‘(\\[{";
const CLOSING = "，。、！？；：）》」』】〕”’…—％,.!?;:)\\]}%";
/** Latin words and numbers, with the marks inside them as in "3,862.5" and "12:30". */
const WORD = "[\\p{Script=Latin}\\p{N}_]+(?:[.,:'’+/-][\\p{Script=Latin}\\p{N}_]+)*";
/** What stays on one line: a word or a letter with the marks that lean on it, or blanks. */
const UNITS = new RegExp(`[ \\t]+|[${OPENING}]*(?:${WORD}|[^])[${CLOSING}]*`, "gu");

/** Sets runs of text into lines no wider than `room`; with Infinity only the text's own breaks count. */
export function typeset(runs: readonly Run[], room: number): Line[] {
  return new Typesetter(runs, room).setAll();
}

const isBlank = (letter: string | undefined): boolean => letter === " " || letter === "\t";

class Typesetter {
  private readonly text: string;
  private readonly lines: Line[] = [];

  constructor(
    private readonly runs: readonly Run[],
    private readonly room: number,
  ) {
    this.text = runs.length === 1 ? (runs[0]?.text ?? "") : runs.map((run) => run.text).join("");
  }

  setAll(): Line[] {
    let from = 0;
    for (const paragraph of this.text.split("\n")) {
      const to = from + paragraph.length;
      const whole = this.line(from, to);
      if (whole.width <= this.room) this.lines.push(whole);
      else this.wrap(from, to);
      from = to + 1;
    }
    return this.lines;
  }

  private wrap(from: number, to: number): void {
    let start = from;
    let end = from;
    let width = 0;
    const breakHere = (): void => {
      let last = end;
      while (last > start && isBlank(this.text[last - 1])) last--;
      this.lines.push(this.line(start, last));
      start = end;
      width = 0;
    };
    const put = (unit: string): void => {
      const next = end + unit.length;
      const blank = isBlank(unit[0]);
      const wide = this.widthOf(end, next);
      if (!blank && this.beyond(wide, next) && [...unit].length > 1) {
        // Too long for any line: breaks wherever one ends.
        for (const letter of unit) put(letter);
        return;
      }
      // Blanks hang over the end of a line and don't begin one that was broken.
      if (!blank && end > start && this.beyond(width + wide, next)) breakHere();
      end = next;
      if (blank && width === 0 && start > from) start = end;
      else width += wide;
    };
    for (const unit of this.text.slice(from, to).match(UNITS) ?? []) put(unit);
    this.lines.push(this.line(start, end));
  }

  /** The room after a line's last letter doesn't count. */
  private beyond(width: number, end: number): boolean {
    return width - this.spacingAt(end - 1) > this.room;
  }

  private spacingAt(index: number): number {
    let at = index;
    for (const run of this.runs) {
      if (at < run.text.length) return run.letterSpacing ?? 0;
      at -= run.text.length;
    }
    return 0;
  }

  private line(from: number, end: number): Line {
    const parts = this.partsOf(from, end);
    const last = parts.at(-1);
    return { parts, width: last ? Math.max(0, last.x + last.width - this.spacingAt(end - 1)) : 0 };
  }

  private widthOf(from: number, to: number): number {
    const last = this.partsOf(from, to).at(-1);
    return last ? last.x + last.width : 0;
  }

  private partsOf(from: number, to: number): Part[] {
    const parts: Part[] = [];
    let start = 0;
    let x = 0;
    for (const [i, run] of this.runs.entries()) {
      const text = run.text.slice(Math.max(0, from - start), Math.max(0, to - start));
      start += run.text.length;
      if (!text) continue;
      const width = run.fixed ?? measure(text, run.font, run.letterSpacing);
      parts.push({ run: i, text, x, width });
      x += width;
      if (start >= to) break;
    }
    return parts;
  }
}
