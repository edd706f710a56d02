/*
 * Draws the pages of the divine beasts: their portraits, the stone formation, the altar under the
 * open sky, cards, badges and the moving light around a beast. The larger pictures are built in
 * layers, as the altar draws the sky first and then lays the formation on it, flattened. The
 * presence is a function of time whose parts all return to their start at t = 1, so its frames can
 * run in a loop. Plain entries go straight to the shared helpers.
 */
import { arrow, plus } from "../ui/buttons";
import { divineBeast } from "../ui/divineBeasts";
import { type Draw, type Drawings, framesTo, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { say } from "../ui/lettering";
import { stamp, starMark } from "../ui/marks";
import { at, body, box, disc, fade, glow, mix, type Pen, paint, random, shape, trace, washer } from "../ui/paint";
import { bronze, gold, ink, jade, lacquer, type Material, well } from "../ui/palette";
import { bubble, plaque, row } from "../ui/panels";
import { scene } from "../ui/scenery";
import { chosen, slot } from "../ui/slots";

/** The lights of east, south, west and north. */
const quarters = ["#4fe0c0", "#ff7a3a", "#dfeeff", "#4f9fe8"];

/** A disc of stone whose quarters shine in the colours of the beasts. */
function formation(pen: Pen, w: number, h: number): void {
  // The radius follows the width alone, so the disc fits only where the height is at least the
  // width.
  const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
  glow(pen, x, y, r, gold.light, 0.3);
  paint(pen, disc(x, y, r), [fade(lacquer.light, 0.85), fade(lacquer.dark, 0.95)]);
  body(pen, washer(x, y, r, r - 12), bronze, 3);
  for (const [i, light] of quarters.entries()) {
    // Angles on a canvas grow clockwise, as y points down. Index 0 therefore lies to the right, 1
    // below, 2 to the left and 3 above, which is the order of the quarters list.
    const a = (i * Math.PI) / 2;
    // Gives a point at a distance from the centre, turned by so many radians from the middle of
    // the quarter.
    const to = (far: number, turn: number): string => `${x + far * Math.cos(a + turn)} ${y + far * Math.sin(a + turn)}`;
    // A quarter spans about 1.57 radians and the field takes 0.74 to each side, 1.48 in all. The
    // rest, about 0.09, stays open as a gap between neighbours.
    const field = shape(`M${x} ${y}L${to(r - 16, -0.74)}A${r - 16} ${r - 16} 0 0 1 ${to(r - 16, 0.74)}Z`);
    paint(pen, field, fade(light, 0.13));
    trace(pen, field, fade(light, 0.75), 3);
    for (const far of [0.42, 0.66]) trace(pen, shape(`M${to(r * far, -0.6)}A${r * far} ${r * far} 0 0 1 ${to(r * far, 0.6)}`), fade(light, 0.5), 5);
  }
  body(pen, disc(x, y, r * 0.2), bronze, 4);
  paint(pen, disc(x, y, r * 0.16), [well.light, well.dark]);
  glow(pen, x, y, r * 0.2, gold.light, 0.8);
}

/** High above the clouds. */
function sky(pen: Pen, w: number, h: number): void {
  scene(pen, w, h, "skyPalace");
  paint(pen, box(0, 0, w, h), [fade(ink, 0.35), fade(ink, 0.12), fade(ink, 0.5), fade(ink, 0.88)]);
}

/** With a round altar where the beast stands. */
function altar(pen: Pen, w: number, h: number): void {
  sky(pen, w, h);
  // The place is in fixed pixels, not in shares of w and h, so it has to be set again if the size
  // of the picture changes.
  at(pen, 364, 590, () => {
    // Squeezing the height to 0.3 makes the round formation look as if it lay on the ground: 410
    // wide, it comes out 123 high.
    pen.scale(1, 0.3);
    glow(pen, 0, 0, 270, gold.light, 0.5);
    // Formation draws from its upper left corner, so half of 410 is taken off both ways to bring
    // its centre to the origin.
    at(pen, -205, -205, () => formation(pen, 410, 410));
  });
}

const nameBase: Draw = (pen, w, h) => plaque(pen, w, h, lacquer);

function card(pen: Pen, w: number, h: number): void {
  // The bronze begins 2 from the edge and the lacquer 6, which leaves 4 of bronze as a border. The
  // dark strip ends at h - 6, level with the lacquer.
  body(pen, box(2, 2, w - 4, h - 4, 12), bronze, 3);
  paint(pen, box(6, 6, w - 12, h - 12, 9), [mix(lacquer.light, lacquer.base, 0.4), lacquer.dark]);
  paint(pen, box(6, h - 30, w - 12, 24, 6), fade(ink, 0.6));
}

/** A strip across the corner. */
function cornerMark(pen: Pen, w: number, h: number, text: string, m: Material): void {
  // On a square picture both long edges fall at 45 degrees, which is the turn given to the text
  // below. At 100 by 100 the upper one runs from 62, 2 to 98, 38.
  const band = shape(`M${w * 0.2} 2H${w * 0.62}L${w - 2} ${h * 0.38}V${h * 0.8}Z`);
  body(pen, band, m, 3);
  at(pen, w * 0.64, h * 0.36, () => {
    pen.rotate(Math.PI / 4);
    say(pen, "badge", text, 0, 0, { size: h * 0.27, align: "center" });
  });
}

/** Motes that rise around the beast, and a ring that breathes below it. */
function presence(pen: Pen, w: number, h: number, t: number): void {
  // Swings between 0 and 1 and is 0.5 at both t = 0 and t = 1. The ring is widest and faintest at
  // t = 0.25, narrowest and clearest at t = 0.75.
  const wave = 0.5 + 0.5 * Math.sin(t * 2 * Math.PI);
  at(pen, w / 2, h * 0.84, () => {
    pen.scale(1, 0.28);
    glow(pen, 0, 0, w * 0.48, gold.light, 0.35 + 0.3 * wave);
    trace(pen, disc(0, 0, w * (0.36 + 0.06 * wave)), fade(gold.light, 0.8 - 0.4 * wave), 7);
  });
  // Started from the same word for each frame, so a mote keeps its column, start and size while t
  // alone moves it.
  const next = random("presence");
  for (let i = 0; i < 22; i++) {
    // The numbers are drawn in a fixed order, so one more call here would change the motes that
    // follow.
    const [x, start, size] = [next(), next(), 2 + 3 * next()];
    // A mote that passes the top starts again below: start 0.8 at t = 0.5 gives 0.3. The alpha is
    // 0 at both ends of the way, which hides that jump.
    const risen = (start + t) % 1;
    const alpha = Math.sin(risen * Math.PI);
    // Inside this loop the name stands for a point and hides the imported helper.
    const at = [w * (0.06 + 0.88 * x), h * (0.9 - 0.8 * risen)] as const;
    glow(pen, ...at, size * 4, gold.light, 0.5 * alpha);
    paint(pen, disc(...at, size), fade("#fffbe0", alpha));
  }
}

export default {
  "resources/icon/shenshouzhuangbei/baihu": (pen, w, h) => divineBeast(pen, w, h, "baihu"),
  "resources/icon/shenshouzhuangbei/xuanwu": (pen, w, h) => divineBeast(pen, w, h, "xuanwu"),
  "resources/icon/shenshouzhuangbei/qinglong": (pen, w, h) => divineBeast(pen, w, h, "qinglong"),
  "resources/icon/shenshouzhuangbei/zhuque": (pen, w, h) => divineBeast(pen, w, h, "zhuque"),
  "resources/icon/shenshouzhuangbei/qilin": (pen, w, h) => divineBeast(pen, w, h, "qilin"),
  "shenshouzhuangbei/bg_sszb_tan": altar,
  "shenshouzhuangbei/bg_sszb_zhen": sky,
  "shenshouzhuangbei/btn_sszb_jia": (pen, w, h) => plus(pen, w, h),
  "common/icon_beibao_jiantou": (pen, w, h) => arrow(pen, w, h, -90, jade),
  "shenshouzhuangbei/img_sszb_fazhen": (pen, w, h) => formation(pen, w, h),
  "shenshouzhuangbei/img_sszb_sszbdi": card,
  "shenshouzhuangbei/img_sszb_sszbdi03": chosen,
  "shenshouzhuangbei/img_sszb_djydi02": chosen,
  "shenshouzhuangbei/img_sszb_jiaobiao01": (pen, w, h) => cornerMark(pen, w, h, "出战", jade),
  "shenshouzhuangbei/img_sszb_djkuang": (pen, w, h) => {
    slot(pen, w, h);
    for (const path of [box(w * 0.3, h * 0.46, w * 0.4, h * 0.08, 4), box(w * 0.46, h * 0.3, w * 0.08, h * 0.4, 4)]) {
      // The fill goes over the outline and covers its inner half, so about 2 of ink remain around
      // a bar.
      trace(pen, path, ink, 4);
      paint(pen, path, [gold.light, gold.dark]);
    }
  },
  "shenshouzhuangbei/img_sszb_mzdi": nameBase,
  "shenshouzhuangbei/img_sszb_tuludi": (pen, w, h) => row(pen, w, h),
  "shenshouzhuangbei/img_sszb_tishikuang": (pen, w, h) => bubble(pen, w, h),
  "shenshouzhuangbei/img_common_yishangzhen": (pen, w, h) => stamp(pen, w, h, "已上阵", jade),
  "shenshouzhuangbei/icon_sszb_qinglongjiao": iconOf("dragonHorn"),
  "shenshouzhuangbei/btn_sszb_juexing": functionOf("spirit"),
  "shenshouzhuangbei/btn_sszb_beibao": functionOf("bag"),
  "item/img_sszb_xing_1": (pen, w, h) => starMark(pen, w, h),
  "item/img_sszb_xing_2": (pen, w, h) => {
    for (const x of [0, w / 2]) at(pen, x, 0, () => starMark(pen, w / 2, h));
  },
  "TherionBattle/*": framesTo(12, presence),
  "resources/icon/tab/btn_shenshou*": (pen, w, h) => tabIcon(pen, w, h, "beast"),
  "resources/icon/tab/btn_fazhen*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
} satisfies Drawings;
