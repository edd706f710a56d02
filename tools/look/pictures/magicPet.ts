/*
 * Paints pets, their circles, the signs of their roots and a basin of moving water with its ring.
 * Pictures of pets and circles share one factory, which joins a fixed beginning with the part
 * matched in the name to get the id of the figure. Items reuse these painters inside a margin. The
 * water is drawn afresh from the time t for each frame.
 */
import { track } from "../ui/bars";
import { medallion } from "../ui/buttons";
import { type Draw, type Drawings, framesTo, functionOf } from "../ui/drawing";
import { altar, lookIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, body, disc, edgeLight, fade, glow, mix, type Pen, paint, shape, trace, washer } from "../ui/paint";
import { azure, bronze, gold, ink, jade } from "../ui/palette";
import { circle } from "../world/skins/circles";
import { spirit } from "../world/skins/spirits";

/**
 * The table passes one more than this, 8, to framesTo.
 */
const LAST_WAVE = 7;

/**
 * Both figure sources must accept an id as text, which the type of circle stands for. With first =
 * "210" and a matched part "03" the id is "21003"; a name without a matched part leaves first
 * alone, as the entry for 2010 needs.
 */
const look = (first: string, figure: typeof circle): Draw => (pen, w, h, found) =>
  lookIcon(pen, w, h, { figure: () => figure(`${first}${found[1] ?? ""}`) });
const pet = (first: string): Draw => look(first, spirit);
const circled = look("220", circle);
/** In a slot, with some room around it. */
const inSlot = (draw: Draw): Draw => (pen, w, h, found, name) =>
  at(pen, w * 0.1, h * 0.1, () => draw(pen, w * 0.8, h * 0.8, found, name));

/** One of the four roots of a pet. */
const root = (name: IconName, light: string): Draw => (pen, w, h) => {
  // Light, medallion, sign, from back to front. The medallion is centred, as 0.06 + 0.88 + 0.06
  // fills the side, and the glow shows around it.
  glow(pen, w / 2, h / 2, w / 2, light, 0.6);
  at(pen, w * 0.06, h * 0.06, () => medallion(pen, w * 0.88, h * 0.88));
  at(pen, w * 0.2, h * 0.18, () => icon(pen, w * 0.6, h * 0.6, name));
};

/** Water with two rows of waves; the last picture leads back to the first. */
function water(pen: Pen, w: number, h: number, t: number): void {
  // The first row is painted first and lies behind. Its surface swings between y = 5 and 13, the
  // second row's between 9 and 17, so the back row looks out above the front one.
  for (const [row, [colour, high]] of ([["#2f9fd0", 5], ["#59d0e8", 9]] as const).entries()) {
    // 33 points span exactly one wave, since i / 32 runs from 0 to 1. The sign of t sends the rows
    // in opposite directions, and a full step of t shifts the phase by one whole turn, which
    // closes the loop.
    const heights = Array.from({ length: 33 }, (_, i) => high + 4 + Math.sin((i / 32 + (row ? t : -t)) * Math.PI * 2) * 4);
    const surface = shape(`M0 ${h}${heights.map((y, i) => `L${(i / 32) * w} ${y}`).join("")}L${w} ${h}Z`);
    paint(pen, surface, [mix(colour, "#ffffff", 0.25), colour, mix(colour, ink, 0.55)]);
  }
  for (let i = 0; i < 6; i++) {
    // The offset spreads the bubbles over the climb, and the remainder sends each one back to the
    // bottom. For i = 2 and t = 0.5 it is 1.24 % 1 = 0.24. At t = 1 the values equal those at t =
    // 0, so the loop has no seam.
    const rise = (t + i * 0.37) % 1;
    // A bubble fades as it climbs and is gone at the top of its path, so its return to the bottom
    // isn't seen.
    trace(pen, disc(w * (0.16 + i * 0.14), h * (1 - rise * 0.84), 2 + (i % 3)), fade("#ffffff", 0.5 * (1 - rise)), 1.5);
  }
}

export default {
  "magicPet/bg_lingchong": (pen, w, h) => altar(pen, w, h, "bambooMonastery", "#b9ffd8"),
  "magicPet/bg_huanhua": (pen, w, h) => altar(pen, w, h, "skyPalace", "#ffd0f0"),
  "assets/icon/skin/200*": pet("200"),
  "assets/icon/skin/2010": pet("2010"),
  "assets/icon/skin/210*": pet("210"),
  "assets/icon/skin/220*": circled,
  "resources/icon/item/210*": inSlot(pet("210")),
  "resources/icon/item/220*": inSlot(circled),
  "resources/icon/item/210*_s": pet("210"),
  "resources/icon/item/220*_s": circled,
  "magicPet/btn_xiulian_0": root("eye", "#8fd8ff"),
  "magicPet/btn_xiulian_1": root("lightning", "#d8a8ff"),
  "magicPet/btn_xiulian_2": root("fist", "#ffc07a"),
  "magicPet/btn_xiulian_3": root("ghostFire", "#8fffc8"),
  "magicPet/btn_lingchong_huanhua": functionOf("mask"),
  "bottom/btn_lingchong": functionOf("claw"),
  "magicPet/img_lingquan_di": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, azure.base, 0.5);
    paint(pen, disc(w / 2, h / 2, w / 2 - 8), ["#0a2a34", "#061418"]);
  },
  "magicPet/img_lingquan_kuang": (pen, w, h) => {
    const r = w / 2;
    // The band runs from 2 to 11 units inside the edge.
    body(pen, washer(r, r, r - 2, r - 11), bronze, 5);
    trace(pen, disc(r, r, r - 6), fade(gold.light, 0.6), 1.5);
    paint(pen, disc(r - r * 0.28, r - r * 0.52, r * 0.32, r * 0.14), [fade("#ffffff", 0.55), fade("#ffffff", 0.04)]);
    // Studs at the top, bottom, left and right. Their centres lie 6 units from the edge, near the
    // middle of the band, and their radius of 5.5 just keeps them inside the picture.
    for (const [x, y] of [[r, 6], [r, h - 6], [6, r], [w - 6, r]] as const) {
      const stud = disc(x, y, 5.5);
      body(pen, stud, jade, 2);
      edgeLight(pen, stud, fade("#ffffff", 0.5), 1, 2);
    }
  },
  // What is still missing lies in the dark.
  "ride/pro_zhufu_di": track,
  "wave/*": framesTo(LAST_WAVE + 1, water),
} satisfies Drawings;
