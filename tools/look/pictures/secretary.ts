/*
 * Draws the secretary pages: the puzzle portraits piece by piece, the whole portraits, the flash
 * of light and the buttons. The puzzle entries fix a secretary's number and whether the piece is
 * uncovered, and the piece's own number comes from the picture name.
 */
import { secretaryLooks } from "../../../content/pictures/secretary";
import { PIECE } from "../../../src/modules/secretary/mosaic";
import { type Draw, type Drawings, framesTo, functionOf, strips } from "../ui/drawing";
import { figure } from "../ui/figures/named";
import { tabIcon } from "../ui/growthLine";
import { box, fade, glow, type Pen, paint, star } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { scene } from "../ui/scenery";
import { pieceLines, portraitOf, portraitPiece } from "../ui/secretaries";

const piece =
  (id: number, isUncovered: boolean): Draw =>
  (pen, _w, _h, found) =>
    portraitPiece(pen, id, Number(found[1]), isUncovered);

/** Light that breaks through. */
function burst(pen: Pen, w: number, h: number, t: number): void {
  // Falls from 1 to 0 as t rises, so glow and stars fade out together.
  const rest = 1 - t;
  glow(pen, w / 2, h / 2, Math.max(w, h) * (0.3 + 0.4 * t), gold.light, rest);
  for (let i = 0; i < 14; i++) {
    // Steps of 2.4 radians scatter the stars without lining them up in spokes. The square root
    // makes them fly out fast and then slow down.
    const [angle, far] = [i * 2.4, (0.15 + 0.33 * Math.sqrt(t)) * (0.7 + (i % 4) / 8)];
    // The added 1 keeps a star from shrinking to nothing; by then it is fully transparent.
    const size = (PIECE.width / 8) * rest * (1 + (i % 3) / 2) + 1;
    const [x, y] = [w * (0.5 + Math.cos(angle) * far), h * (0.5 + Math.sin(angle) * far)];
    paint(pen, star(x, y, size, size / 3, 4), fade("#ffffff", rest));
  }
}

export default {
  "secretary/bg_mishu": (pen, w, h) => {
    scene(pen, w, h, "skyPalace");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.4), fade(ink, 0.5), fade(ink, 0.82), fade(ink, 0.94)]);
  },
  "secretary/img_mishu_pintuxian": pieceLines,
  "secretary/num_mishu_dengji": strips("0123456789级"),
  "secretary/btn_mishu_zhanshi": functionOf("eye"),
  "secretary/btn_mishu_jiban": functionOf("heart"),
  "secretary1/img_mishu01_jiesuo*": piece(1, true),
  "secretary1/img_mishu01_weijiesuo*": piece(1, false),
  "secretary2/img_mishu02_jiesuo*": piece(2, true),
  "secretary2/img_mishu02_weijiesuo*": piece(2, false),
  "secretary3/img_mishu03_jiesuo*": piece(3, true),
  "secretary3/img_mishu03_weijiesuo*": piece(3, false),
  "resources/icon/secretary/*": (pen, w, h, found) => {
    const portrait = portraitOf(Number(found[1]));
    // Keeps the portrait's full height and trims both sides alike. An 800 by 600 portrait in a
    // square picture gives 600, cut from x 100.
    const width = (portrait.height * w) / h;
    pen.drawImage(portrait, (portrait.width - width) / 2, 0, width, portrait.height, 0, 0, w, h);
  },
  "assets/icon/skin/4300*": (pen, w, h, found) => figure(pen, w, h, `head/secretary/${secretaryLooks[Number(found[1])]}`),
  "puzzle1/*": framesTo(11, burst),
  "puzzle2/*": framesTo(11, burst),
  "left_top/btn_nvshen": functionOf("woman"),
  "resources/icon/tab/btn_nvshen*": (pen, w, h) => tabIcon(pen, w, h, "woman"),
} satisfies Drawings;
