import { Platform } from "../platform/Platform";

export type Declaration = readonly [name: string, value: string | number | boolean];

const SIZES = /^-?\d+(\.\d+)?(px)?$/;
const COLOUR = /rgb(a?)\s*\(([\d,. -]+)\)/;

/** Declarations of styles as markup writes them. */
export class CSSStyle {
  /** Reads "name:value" pieces, parted by ";" in styles. */
  static parseOneCSS(text: string, separator: string): Declaration[] {
    const declarations: Declaration[] = [];
    for (const piece of text.split(separator)) {
      const colon = piece.indexOf(":");
      const name = piece.slice(0, colon).trim();
      const value = piece.slice(colon + 1).trim();
      if (colon > 0 && name) declarations.push([name, convert(name, value)]);
    }
    return declarations;
  }

  /** The number of a colour written with rgb or rgba; not-a-number for anything else. */
  static getColNum(c: string): number {
    const found = COLOUR.exec(c);
    const [r = 0, g = 0, b = 0, alpha = 0, ...more] = (found?.[2] ?? "").split(",").map(Number);
    const count = found ? (found[2] ?? "").split(",").length : 0;
    if (more.length > 0 || count !== (found?.[1] ? 4 : 3)) return Number.NaN;
    const high = found?.[1] ? Math.floor(255 * alpha) : 255;
    return high * 0x1000000 + (r | 0) * 65536 + (g | 0) * 256 + (b | 0);
  }
}

function convert(name: string, value: string): string | number | boolean {
  if (name === "color") return Platform.isApp && value.includes("rgb") ? CSSStyle.getColNum(value) : value;
  if (SIZES.test(value)) return Number.parseInt(value, 10);
  return value === "true" ? true : value;
}
