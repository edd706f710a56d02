import type { BattleAtlas } from "../../../content/battleNumbers";
import { Texture } from "../../engine/resource/Texture";

/** Neighbours share their rims. */
const DIGIT_ADVANCE = 0.69;
const WORD_OVERLAP = 6;

/** A picture of the line, and how far on the next one stands. */
export interface Glyph {
  readonly texture: Texture | null;
  readonly advance: number;
}

export interface Glyphs {
  readonly words: readonly Glyph[];
  /** For each font the digits from 0 to 9. */
  readonly fonts: readonly (readonly Glyph[])[];
}

/** Cuts the words and digits out of the picture. */
export function cutGlyphs([, , words, fonts, digits]: BattleAtlas, picture: Texture): Glyphs {
  return {
    words: words.map(({ rect }) => ({ texture: Texture.cut(picture, ...rect), advance: rect[2] - WORD_OVERLAP })),
    fonts: fonts.map(({ rect: [x, y, width, height] }) =>
      Array.from({ length: digits.length }, (_, digit) => {
        const left = x + digits.indexOf(digit) * width;
        return { texture: Texture.cut(picture, left, y, width, height), advance: width * DIGIT_ADVANCE };
      }),
    ),
  };
}
