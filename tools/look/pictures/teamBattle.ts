/*
 * Draws the pictures of team play: backgrounds, places for members, marks and buttons. The human
 * shape from shade is the common base; seat puts it faintly into a round place, person into a
 * framed card, and the table also uses it alone. The shapes are built from fractions of width and
 * height, and clipping inside apart keeps them within their frames.
 */
import { button, plus } from "../ui/buttons";
import { type Drawings, functionOf, iconOf, lettered } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { stamp } from "../ui/marks";
import { apart, at, box, disc, edgeLight, fade, glow, mix, type Pen, paint, rim, shape, trace } from "../ui/paint";
import { azure, dusk, gold, ink, jade, lacquer, type Material } from "../ui/palette";
import { row } from "../ui/panels";
import { scene } from "../ui/scenery";

/** Somebody who isn't there yet, as a shade. */
function shade(pen: Pen, w: number, h: number, m: Material, alpha = 1): void {
  // The radius takes the smaller limit: 20 for 100 by 200. It never exceeds 0.16 of the height, so
  // the head reaches down to 0.36 at most, just where the body begins.
  const head = disc(w / 2, h * 0.2, Math.min(w * 0.2, h * 0.16));
  const body = shape(
    `M${w * 0.5} ${h * 0.36}Q${w * 0.9} ${h * 0.38} ${w * 0.94} ${h}H${w * 0.06}Q${w * 0.1} ${h * 0.38} ${w * 0.5} ${h * 0.36}Z`,
  );
  for (const part of [body, head]) {
    paint(pen, part, [fade(m.light, alpha), fade(m.dark, alpha)]);
    edgeLight(pen, part, fade("#ffffff", 0.3 * alpha), 1, 2);
  }
}

/** A round place for a head, still dark. */
function seat(pen: Pen, w: number, h: number): void {
  const round = disc(w / 2, h / 2, w * 0.46);
  paint(pen, round, [mix(lacquer.dark, ink, 0.4), mix(lacquer.base, ink, 0.2)]);
  apart(pen, () => {
    pen.clip(round);
    // The shade's box ends at 0.96 of the height, where the circle of a square picture ends too.
    at(pen, w * 0.24, h * 0.2, () => shade(pen, w * 0.52, h * 0.76, dusk, 0.28));
  });
  trace(pen, round, fade(gold.light, 0.5), 2.5);
}

/** A stone step in its light. */
function stage(pen: Pen, w: number, h: number): void {
  glow(pen, w / 2, h * 0.4, w * 0.5, "#8affd8", 0.4);
  // The wider step is drawn first and lower: at a width of 200, radius 98 at 0.56 of the height,
  // then 82 at 0.44.
  for (const [i, r] of [0.5, 0.42].entries()) {
    pen.save();
    pen.translate(w / 2, h * (0.56 - i * 0.12));
    // Flattens the circles into steps seen from slightly above; the outline is squeezed as well
    // and gets thinner in front and behind.
    pen.scale(1, 0.34);
    const ring = disc(0, 0, w * r - 2);
    paint(pen, ring, [mix(jade.light, lacquer.base, 0.7), lacquer.dark]);
    trace(pen, ring, fade(gold.light, 0.7), 2.5);
    pen.restore();
  }
}

const person =
  (m: Material, alpha = 1) =>
  (pen: Pen, w: number, h: number): void => {
    const frame = box(2, 2, w - 4, h - 4, 12);
    paint(pen, frame, [mix(lacquer.base, ink, 0.1), mix(lacquer.dark, ink, 0.3)]);
    apart(pen, () => {
      pen.clip(frame);
      // An alpha of exactly 1 also serves as a switch: only then come the glow here and the gold
      // rim below.
      if (alpha === 1) glow(pen, w / 2, h * 0.4, w * 0.6, m.light, 0.6);
      // Reaches to 1.06 of the height, so the frame cuts off the lower end.
      at(pen, w * 0.16, h * 0.14, () => shade(pen, w * 0.68, h * 0.92, m, alpha));
    });
    rim(pen, frame, 3, alpha === 1 ? gold : dusk);
  };

export default {
  "team/bg_zudui": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.45), fade(ink, 0.3), fade(ink, 0.85), fade(ink, 0.92)]);
  },
  "team/bg_shichao": (pen, w, h) => altar(pen, w, h * 1.1, "tomb", "#8affd8"),
  "team/img_zudui_kong": iconOf("lantern"),
  "team/img_zudui_kongwei": seat,
  "team/img_zudui_tai": stage,
  "team/img_zudui_renying": (pen, w, h) => shade(pen, w, h, dusk, 0.45),
  "team/img_zudui_ren": person(gold),
  "team/img_zudui_ren_kong": person(dusk, 0.4),
  "team/img_zudui_duizhang": functionOf("crown"),
  "team/img_zudui_dashen": functionOf("flame"),
  "team/img_zudui_zhunbei": (pen, w, h) => stamp(pen, w, h, "准备", jade),
  "team/img_zudui_tongzu": functionOf("trophy"),
  "team/btn_zudui_jia": (pen, w, h) => plus(pen, w, h),
  "team/btn_zudui_qingyuan": functionOf("heart"),
  "team/btn_zudui_jiazu": functionOf("friends"),
  "team/btn_zudui_gengduo": functionOf("scroll"),
  "team/btn_zudui_baoxiang": functionOf("chest"),
  "team/btn_zudui_zhulei": (pen, w, h) => button(pen, w, h, jade),
  "team/btn_zudui_zilei": (pen, w, h) => button(pen, w, h, lacquer),
  "team/btn_zudui_zilei_xuan": (pen, w, h) => button(pen, w, h, gold),
  "team/img_zudui_jiantou": (pen, w, h) => {
    const arrow = shape(`M${w * 0.1} ${h * 0.75}L${w * 0.5} ${h * 0.15}L${w * 0.9} ${h * 0.75}Z`);
    paint(pen, arrow, [azure.light, azure.light]);
  },
  "common/zi_shengli_bo": lettered("波"),
  "common/img_zongzi_shangcipmbg": (pen, w, h) => row(pen, w, h),
  "resources/icon/tab/btn_zudui*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
} satisfies Drawings;
