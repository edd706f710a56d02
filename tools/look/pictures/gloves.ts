/*
 * Draws six rings with coloured stones, the glint that passes over a stone, and the panels, titles
 * and buttons around them. One factory makes a ring from two colours, and another sets any painter
 * before a halo. The same six ring painters therefore serve both as bare icons and as the large
 * framed pictures.
 */
import { button } from "../ui/buttons";
import { type Draw, type Drawings, framesTo, functionOf, lettered } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, body, disc, fade, glow, type Pen, paint, shape, trace, washer } from "../ui/paint";
import { bronze, cinnabar, gold, ink, jade, type Material, well } from "../ui/palette";
import { dialog, halo, inset } from "../ui/panels";

/** A ring with a stone of its own colour. */
const jewel = (light: string, dark: string): Draw => (pen, w, h) => {
  // The ring's centre lies below the middle because the stone sits on its top edge, at y - r. In a
  // square picture that is 0.58 - 0.34 = 0.24 of the height, which leaves room for the stone above
  // it.
  const [x, y, r] = [w / 2, h * 0.58, Math.min(w, h) * 0.34];
  body(pen, washer(x, y, r, r * 0.7), gold, 2);
  glow(pen, x, y - r, r * 0.8, light, 0.8);
  paint(pen, disc(x, y - r, r * 0.46), [light, dark]);
  trace(pen, disc(x, y - r, r * 0.46), gold.dark, 2);
};

/** A star of light comes on a stone, turns a little and goes. */
function shine(pen: Pen, w: number, h: number, t: number): void {
  // The sine is positive only in the first half of the round, so the star is brightest at t = 0.25
  // and the second half is cut to zero, a pause between two glints.
  const strength = Math.max(0, Math.sin(t * 2 * Math.PI));
  if (strength === 0) return;
  glow(pen, w / 2, h / 2, w / 2, "#ffffff", 0.55 * strength);
  at(pen, w / 2, h / 2, () => {
    // A whole round would turn the star by 60 degrees, so it turns about 30 while it can be seen.
    pen.rotate((t * Math.PI) / 3);
    const [long, short] = [(w / 2) * strength, w * 0.06];
    for (let i = 0; i < 4; i++) {
      // The turns add up inside the loop, so one upright triangle serves for all four rays. Their
      // length follows the strength while the base keeps its width.
      pen.rotate(Math.PI / 2);
      paint(pen, shape(`M${-short} 0L0 ${-long}L${short} 0Z`), "#ffffff");
    }
  });
}

/** Something precious before its own light. */
const shown = (draw: Draw, light: string): Draw => (pen, w, h, found, name) => {
  inset(pen, w, h);
  halo(pen, w, h, light);
  // The inner painter gets a centred square of 0.86 of the shorter side instead of the real width
  // and height. The found and name values are passed on, so painters that read them can be wrapped
  // too.
  const size = Math.min(w, h) * 0.86;
  at(pen, (w - size) / 2, (h - size) / 2, () => draw(pen, size, size, found, name));
};
const sign = (name: IconName, light: string): Draw => shown((pen, w, h) => icon(pen, w, h, name), light);
const pressed = (m: Material): Draw => (pen, w, h) => button(pen, w, h, m);

/**
 * The first colour of each ring is written again as the halo light of its framed picture in the
 * table; change the two together. In this file, earth and wood are painters, not materials.
 */
const flame = jewel("#ff9a6a", "#8a1a10");
const sea = jewel("#8fd8ff", "#0f3f8a");
const earth = jewel("#ffd98a", "#7a4a10");
const metal = jewel("#ffffff", "#6a7a8a");
const wood = jewel("#a8ffb0", "#146a2a");
const night = jewel("#d0a8ff", "#3a146a");

export default {
  "guixi/bg_guixi": (pen, w, h) => altar(pen, w, h, "emberTomb", "#ffb44a"),
  "guixi/bg_guixi_longhun": (pen, w, h) => {
    dialog(pen, w, h);
    halo(pen, w, h);
  },
  "guixi/btn_guixi_yulan": functionOf("beast"),
  "guixi/img_guixi_kong": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w / 2 - 3), bronze, 3);
    // The well is 7 smaller in radius than the bronze disc, and that difference is the visible
    // rim.
    paint(pen, disc(w / 2, h / 2, w / 2 - 10), [well.light, well.dark]);
    trace(pen, disc(w / 2, h / 2, w / 2 - 10), fade(ink, 0.8), 2);
  },
  "guixi/icon_guixi_jie1": flame,
  "guixi/icon_guixi_jie2": sea,
  "guixi/icon_guixi_jie3": earth,
  "guixi/icon_guixi_jie4": metal,
  "guixi/icon_guixi_jie5": wood,
  "guixi/icon_guixi_jie6": night,
  "jewelShine/*": framesTo(11, shine),
  "guixi/img_guixi_jie1": shown(flame, "#ff9a6a"),
  "guixi/img_guixi_jie2": shown(sea, "#8fd8ff"),
  "guixi/img_guixi_jie3": shown(earth, "#ffd98a"),
  "guixi/img_guixi_jie4": shown(metal, "#ffffff"),
  "guixi/img_guixi_jie5": shown(wood, "#a8ffb0"),
  "guixi/img_guixi_jie6": shown(night, "#d0a8ff"),
  "guixi/img_guixi_guixi": sign("ring", "#ffc75a"),
  "guixi/font_guixi_guixi": lettered("鬼玺神戒"),
  "guixi/font_guixi_jie1": lettered("赤炎戒"),
  "guixi/font_guixi_jie2": lettered("沧海戒"),
  "guixi/font_guixi_jie3": lettered("厚土戒"),
  "guixi/font_guixi_jie4": lettered("锐金戒"),
  "guixi/font_guixi_jie5": lettered("青木戒"),
  "guixi/font_guixi_jie6": lettered("玄冥戒"),
  "guixi/img_guixi_longhunhuanxing": pressed(bronze),
  "guixi/img_guixi_huanxing": pressed(jade),
  "guixi/img_guixi_longhunxiexia": pressed(cinnabar),
  "immortal/img_longhunyulan": lettered("龙魂预览"),
  "faxiang/img_faxiang_240": sign("sword", "#ff8a5a"),
  "faxiang/img_faxiang_24010": sign("shield", "#8fd8ff"),
  "faxiang/img_faxiang_24020": sign("lightning", "#d0a8ff"),
  "faxiang/img_faxiang_24030": sign("heart", "#a8ffb0"),
  "resources/icon/tab/btn_shenjie*": (pen, w, h) => tabIcon(pen, w, h, "ring"),
} satisfies Drawings;
