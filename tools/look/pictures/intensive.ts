/*
 * Paints the pages where gear is improved: altars, signs, gem settings, locks and two animations.
 * Small makers turn an icon name into a painter, while stepBy and framesTo hand a number or a
 * moment in time to painters that change with it. The gem setting and the breathing frame are
 * built in layers, so their order of drawing matters.
 */
import { type Draw, type Drawings, framesTo, stepBy } from "../ui/drawing";
import { altar, awakening, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { apart, at, body, box, disc, edgeLight, fade, glow, type Pen, paint, trace, washer } from "../ui/paint";
import { bronze, gold, ink, tintedQuality, well } from "../ui/palette";
import { chosen } from "../ui/slots";

const tab = (name: IconName): Draw => (pen, w, h) => tabIcon(pen, w, h, name);
const sign = (name: IconName): Draw => (pen, w, h) => {
  glow(pen, w / 2, h / 2, w / 2, gold.base, 0.45);
  at(pen, w * 0.08, h * 0.08, () => icon(pen, w * 0.84, h * 0.84, name));
};

/** A round setting for a gem; the chosen one shines. */
function pit(pen: Pen, w: number, h: number, isChosen: boolean): void {
  // The radius comes from the shorter side, less 4 for the glow. At 100 by 100 it is 46, and the
  // glow of r + 4 just reaches the edge.
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
  if (isChosen) glow(pen, x, y, r + 4, gold.light, 0.9);
  paint(pen, disc(x, y, r * 0.86), [well.light, well.dark]);
  edgeLight(pen, disc(x, y, r * 0.86), fade(ink, 0.8), 3, 5);
  // The ring covers 0.82 to 1 of the radius and so overlaps the dark pit, which ends at 0.86.
  // Drawn after it, the ring hides the seam.
  body(pen, washer(x, y, r, r * 0.82), isChosen ? gold : bronze, 2);
  // Four studs sit above, right, below and left, at 0.91 of the radius, which is the middle of the
  // ring.
  for (const [dx, dy] of [[0, -1], [1, 0], [0, 1], [-1, 0]] as const) {
    body(pen, disc(x + dx * r * 0.91, y + dy * r * 0.91, r * 0.13), isChosen ? gold : bronze, 1.5);
  }
}

export default {
  "common/dt_tongyong_29": chosen,
  "intensive/bg_qianghua": (pen, w, h) => altar(pen, w, h, "bronzeHall", "#ffb44a"),
  "intensive/icon_dashi_1": sign("anvil"),
  "intensive/icon_dashi_2": sign("medal"),
  "stone/bg_baoshi": (pen, w, h) => altar(pen, w, h, "undergroundLake", "#8fd8ff"),
  "stone/frame_dz_baoshi*": stepBy((pen, w, h, state) => pit(pen, w, h, state === 1)),
  "stone/icon_dashi": sign("ruby"),
  "xiLian/bg_xilian": (pen, w, h) => altar(pen, w, h, "spiritTomb", "#b59bff"),
  "xiLian/icon_dashi": sign("amethyst"),
  "xiLian/btn_suo_0": (pen, w, h) =>
    apart(pen, () => {
      // Open locks are dimmed inside apart, so the lower alpha does not carry over to what the pen
      // draws next.
      pen.globalAlpha = 0.4;
      icon(pen, w, h, "unlocked");
    }),
  "xiLian/btn_suo_1": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.6, gold.light, 0.8);
    icon(pen, w, h, "lock");
  },
  "xiLian/icon_pinzhi_*": stepBy((pen, w, h, grade) => body(pen, disc(w / 2, h / 2, w / 2 - 1), tintedQuality(grade - 1), 1)),
  /** A part has grown: light bursts out of its slot. */
  "StrengtheningSuccessBoom/*": framesTo(29, awakening),
  /** A light breathes around the frame of a master who can rise. */
  "strengthenmaster/*": framesTo(11, (pen, w, h, t) => {
    // As t goes from 0 to 1 the strength rises from 0.4 to 1 at the halfway point and falls back
    // to 0.4. The end meets the beginning, so the loop shows no jump.
    const strength = 0.4 + 0.6 * Math.sin(Math.PI * t);
    // The same outline is drawn twice: 8 thick at 40 percent for a soft edge, then 3 thick at full
    // strength as its bright core.
    for (const [inset, thick] of [[6, 8], [6, 3]] as const) {
      trace(pen, box(inset, inset, w - 2 * inset, h - 2 * inset, 14), fade(gold.light, strength * (thick > 4 ? 0.4 : 1)), thick);
    }
    paint(pen, box(10, 10, w - 20, h - 20, 12), fade(gold.base, 0.12 * strength));
  }),
  "resources/icon/tab/btn_qianghua*": tab("anvil"),
  "resources/icon/tab/btn_baoshi*": tab("ruby"),
  "resources/icon/tab/btn_xilian*": tab("amethyst"),
} satisfies Drawings;
