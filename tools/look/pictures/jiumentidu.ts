/*
 * Maps picture names to painters that draw on a pen at a given width and height. Backgrounds come
 * from a factory that takes a place and a light and returns the painter; the rest are painted in
 * place or handed over by shared helpers. Layers lie in call order, so each painter goes from the
 * back to the front.
 */
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { box, disc, fade, glow, mix, type Pen, paint, rim, shape } from "../ui/paint";
import { azure, bronze, cinnabar, ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

const ground =
  (place: PlaceName, light: string): Draw =>
  (pen, w, h) => {
    // The ink comes last and dulls both the scene and its light; it is thinnest, 0.05, at the
    // second stop and thickest, 0.85, at the last.
    scene(pen, w, h, place);
    glow(pen, w / 2, h * 0.42, w * 0.6, light, 0.25);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.4), fade(ink, 0.05), fade(ink, 0.3), fade(ink, 0.85)]);
  };

/** Two colours that meet in the middle. */
function halves(pen: Pen, w: number, h: number): void {
  // The seam slants from 0.62 of the width at the top to 0.38 at the bottom. Both shapes use the
  // same two points, so no gap opens: at w = 100 they meet from 62 down to 38 and pass 50 at half
  // height, where the white glow sits.
  const left = shape(`M0 0H${w * 0.62}L${w * 0.38} ${h}H0Z`);
  const right = shape(`M${w * 0.62} 0H${w}V${h}H${w * 0.38}Z`);
  paint(pen, left, [mix(azure.base, ink, 0.35), mix(azure.dark, ink, 0.6)]);
  paint(pen, right, [mix(cinnabar.base, ink, 0.35), mix(cinnabar.dark, ink, 0.6)]);
  glow(pen, w / 2, h / 2, h * 0.6, "#ffffff", 0.35);
}

export default {
  "jiumentidu/bg_jmtd_bg": ground("skyPalace", "#ffd66b"),
  "jiumentidu/bg_jmtd_bg2": ground("tomb", "#8affd8"),
  "jiumentidu/img_jmtd_vs": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ffd66b", 0.8);
    say(pen, "title", "VS", w / 2, h / 2, { size: h * 0.62, align: "center" });
  },
  "jiumentidu/img_jmtd_biaoti": (pen, w, h) => {
    // A plate with a point at either end, kept 2 units inside the picture. At w = 200 and h = 50
    // the flat edges run from x = 20 to 180 and the points lie at 2 and 198. The width must exceed
    // 0.8 of the height, or the flat edges would run backwards.
    const plate = shape(`M${h * 0.4} 2H${w - h * 0.4}L${w - 2} ${h / 2}L${w - h * 0.4} ${h - 2}H${h * 0.4}L2 ${h / 2}Z`);
    paint(pen, plate, [mix(cinnabar.base, ink, 0.3), mix(cinnabar.dark, ink, 0.5)]);
    rim(pen, plate, 3, bronze);
  },
  "jiumentidu/img_jmtd_guanmian": (pen, w, h) => {
    scene(pen, w, h, "skyPalace");
    glow(pen, w / 2, h / 2, h * 0.6, "#ffd66b", 0.6);
    pen.save();
    // Half of the crown's size, 0.38 h, is taken off the middle to centre it. The restore below
    // undoes this shift, which the rim must not share.
    pen.translate(w / 2 - h * 0.38, h * 0.1);
    icon(pen, h * 0.76, h * 0.76, "crown");
    pen.restore();
    rim(pen, box(2, 2, w - 4, h - 4, 8), 4);
  },
  "jiumentidu/btn_jmtd_tequan": functionOf("crown"),
  "jiumentidu/btn_jmtd_paihang": functionOf("trophy"),
  "jiumentidu/btn_jmtd_tianzhu": functionOf("spirit"),
  "xiangmodahui/bg_xmdh": ground("undergroundLake", "#b07aff"),
  "xiangmodahui/img_xmdh_vs": halves,
  "left_top/btn_jiulongzongdu": functionOf("crown"),
  "resources/icon/tab/btn_zongduhaoli*": (pen, w, h) => tabIcon(pen, w, h, "gift"),
  "resources/icon/tab/btn_zongdu*": (pen, w, h) => tabIcon(pen, w, h, "crown"),
  "resources/icon/tab/btn_xiangmo*": (pen, w, h) => tabIcon(pen, w, h, "skull"),
  "common/mask_zjm_cdzezhao": (pen, w, h) => paint(pen, disc(w / 2, h / 2, w / 2 - 2), fade(ink, 0.62)),
} satisfies Drawings;
