import { Color } from "pixi.js";

/** A colour as layouts and code write it: "#rrggbb", "rgb(...)", a name, 0xRRGGBB, or 0xAARRGGBB when larger. */
export type ColourValue = string | number;

export interface Colour {
  readonly rgb: number;
  readonly alpha: number;
}

const known = new Map<ColourValue, Colour>();
const parser = new Color();

export function toColour(value: ColourValue): Colour {
  let colour = known.get(value);
  if (!colour) {
    colour = parse(value);
    if (known.size > 2000) known.clear();
    known.set(value, colour);
  }
  return colour;
}

/** The same colour in the form that a 2D canvas reads. */
export function toCss(value: ColourValue): string {
  const { rgb, alpha } = toColour(value);
  return `rgba(${rgb >> 16},${(rgb >> 8) & 255},${rgb & 255},${alpha})`;
}

function parse(value: ColourValue): Colour {
  if (typeof value === "number") {
    if (!Number.isFinite(value)) return { rgb: 0, alpha: 1 };
    const bits = value >>> 0;
    return { rgb: bits & 0xffffff, alpha: value > 0xffffff ? (bits >>> 24) / 255 : 1 };
  }
  try {
    parser.setValue(value.trim());
    return { rgb: parser.toNumber(), alpha: parser.alpha };
  } catch {
    console.warn("unknown colour:", value);
    return { rgb: 0, alpha: 1 };
  }
}
