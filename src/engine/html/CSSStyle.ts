import { Platform } from "../platform/Platform";

export type Declaration = readonly [name: string, value: string | number | boolean];

const SIZE = /^-?\d+(\.\d+)?(px)?$/;
const COLOUR = /rgb(a?)\s*\(([\d,. -]+)\)/;

/** Declarations of styles as markup writes them. */
export class CSSStyle {
  /** Reads "name:value" pieces, parted by ";" in styles. */
  static parseOneCSS(text: string, separator: string): Declaration[] {
    const declarations: Declaration[] = [];
    for (const piece of text.split(separator)) {
      const colon = piece.indexOf(":");
      const name = piece.slice(0, Math.max(0, colon)).trim();
      if (name) declarations.push([name, convert(name, piece.slice(colon + 1).trim())]);
    }
    return declarations;
  }

  /** The number of a colour written with rgb or rgba, alpha first; not-a-number for anything else. */
  static getColNum(c: string): number {
    const [, withAlpha, list = ""] = COLOUR.exec(c) ?? [];
    const parts = list.split(",").map(Number.parseFloat);
    const [r = 0, g = 0, b = 0, alpha = 1] = parts;
    if (parts.length !== (withAlpha ? 4 : 3)) return Number.NaN;
    return Math.floor(255 * alpha) * 0x1000000 + (r | 0) * 0x10000 + (g | 0) * 0x100 + (b | 0);
  }
}

function convert(name: string, value: string): string | number | boolean {
  // The app shell takes colours as numbers only.
  if (name === "color") return Platform.isApp && value.includes("rgb") ? CSSStyle.getColNum(value) : value;
  if (SIZE.test(value)) return Number.parseInt(value, 10);
  return value === "true" || value === "false" ? value === "true" : value;
}
