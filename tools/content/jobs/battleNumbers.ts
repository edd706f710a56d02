import { createRequire } from "node:module";
import { battleNumbers, type Lettering } from "../../../content/battleNumbers";
import { battleText, useFont } from "../../look/world/effects";
import { draw, type Pen } from "../../look/world/paint";

const font = "@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2";

/** Letters, their rims and their lean take this much of the size. */
const HEIGHT = 1.28;
const ROOM = 0.4;
const CHINESE = 1;
const DIGIT = 0.555;
/** Where the middle of the letters lies in their picture, seen from its left and its top. */
const LEFT = 0.39;
const MIDDLE = 0.78;

/** All words and digits of battles in one picture. */
export default function drawBattleNumbers(): Uint8Array[] {
  useFont(createRequire(import.meta.url).resolve(font));
  const [, [width, height], words, fonts, digits] = battleNumbers;
  const picture = draw(width, height, (pen) => {
    for (const { rect, text, style } of words) write(pen, text, style, ...rect);
    for (const { rect, style } of fonts) {
      const [x, y, wide, high] = rect;
      for (const [i, digit] of digits.entries()) write(pen, `${digit}`, style, x + i * wide, y, wide, high);
    }
  });
  return [picture.encodeSync("png")];
}

/** Writes as large as the rectangle allows, in its middle; signs stand at its end, close to the digits that follow. */
function write(pen: Pen, text: string, style: Lettering, x: number, y: number, width: number, height: number): void {
  const letters = [...text].reduce((sum, letter) => sum + (letter > "\u00ff" ? CHINESE : DIGIT), 0);
  const size = Math.min(width / (letters + ROOM), height / HEIGHT);
  pen.save();
  pen.beginPath();
  pen.rect(x, y, width, height);
  pen.clip();
  const middle = letters < 1 && width > size ? width - size * 0.48 : width / 2;
  const left = x + middle - (LEFT + letters / 2) * size;
  pen.drawImage(battleText(text, style, size).picture, left, y + height / 2 - MIDDLE * size);
  pen.restore();
}
