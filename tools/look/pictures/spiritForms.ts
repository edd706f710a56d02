/*
 * Draws portraits of spirit forms, the places where spirits are called and the pictures around
 * them. A portrait starts from the picture's number, which leads through a table to a function
 * that builds the figure. The two backgrounds share sanctum and differ in scene and light, while
 * ghostRing computes a ring of flames from curves.
 */
import { button } from "../ui/buttons";
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { at, body, box, disc, fade, glow, mix, ovalGlow, type Pen, paint, shape, trace } from "../ui/paint";
import { cinnabar, gold, ink, violet } from "../ui/palette";
import { halo } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import type { Figure } from "../world/motion";
import { portrait } from "../world/skins/portrait";
import { forms } from "../world/spiritForms";

/**
 * The values are the functions themselves, so a figure is built only when its portrait is drawn.
 */
const figures: Readonly<Record<string, () => Figure>> = {
  6001: forms.kun,
  6002: forms.fox,
  6003: forms.phoenix,
  6004: forms.dragon,
  6005: forms.general,
  6011: forms.stone,
  6012: forms.jade,
  6013: forms.gilded,
};

const likeness =
  (first: string): Draw =>
  (pen, w, h, found) => {
    // The number is put together from the fixed part and what the star matched: 600 and 3 give
    // 6003, the phoenix. A number without an entry, such as 6006, draws nothing and raises no
    // error.
    const figure = figures[`${first}${found[1]}`];
    if (figure) portrait(pen, w, h, figure());
  };

const GROUND = 600;

/** A place where spirits are called: signs of light lie on the ground below whoever appears. */
const sanctum = (place: PlaceName, light: string): Draw => (pen, w, h) => {
  // GROUND is measured on a height of 1280, so a picture 640 high has its ground at 300. The sizes
  // below are plain pixels and don't scale with it.
  const [x, y] = [w / 2, (GROUND / 1280) * h];
  scene(pen, w, h, place);
  paint(pen, box(0, 0, w, h), [fade(ink, 0.62), fade(ink, 0.2), fade(ink, 0.36), fade(ink, 0.88), fade(ink, 0.95)]);
  at(pen, x - 330, y - 530, () => halo(pen, 660, 660, light));
  ovalGlow(pen, x, y, 300, 84, light, 0.5);
  for (const [r, thick] of [[290, 3], [272, 1.5], [214, 2], [120, 3]] as const) trace(pen, disc(x, y, r, r * 0.26), [fade(light, 0.95), fade(gold.light, 0.8)], thick);
  // The 24 signs stand on radius 243, between the rings of 214 and 272, and are flattened by the
  // same 0.26 so that they follow them. Odd signs are wider, 6 against 4.
  for (let i = 0; i < 24; i++) {
    const a = (i / 24) * Math.PI * 2;
    const [sx, sy] = [x + Math.cos(a) * 243, y + Math.sin(a) * 243 * 0.26];
    glow(pen, sx, sy, 13, light, 0.8);
    paint(pen, disc(sx, sy, 4 + (i % 2) * 2, 2.4), "#ffffff", false);
  }
};

/** A ring of cold fire; what lies behind is drawn first. */
function ghostRing(pen: Pen, w: number, h: number): void {
  ovalGlow(pen, w / 2, h * 0.72, w * 0.46, h * 0.24, "#5fe0d0", 0.6);
  // Sorted by sine, since y grows downwards: tongues at the back come first and those in front
  // cover them.
  const tongues = Array.from({ length: 34 }, (_, i) => (i / 34) * Math.PI * 2).sort((a, b) => Math.sin(a) - Math.sin(b));
  for (const [i, a] of tongues.entries()) {
    const [x, y] = [w / 2 + Math.cos(a) * w * 0.43, h * 0.72 + Math.sin(a) * h * 0.2];
    // Between 0.2 and 0.34 of the height. The index after sorting goes into it, so another order
    // also changes the shapes.
    const high = h * (0.2 + 0.14 * Math.abs(Math.sin(a * 5 + i)));
    const lean = Math.sin(a * 3) * 9;
    // k shrinks the tongue towards its foot: 1 gives the outer flame, 0.55 the pale core inside
    // it.
    const tongue = (k: number) => shape(`M${x - 17 * k} ${y}C${x - 20 * k} ${y - high * 0.4 * k} ${x + lean - 3} ${y - high * 0.5 * k} ${x + lean} ${y - high * k}C${x + lean + 5} ${y - high * 0.5 * k} ${x + 20 * k} ${y - high * 0.36 * k} ${x + 17 * k} ${y}C${x + 9 * k} ${y + 9 * k} ${x - 9 * k} ${y + 9 * k} ${x - 17 * k} ${y}Z`);
    paint(pen, tongue(1), [fade("#37b7d8", 0.25), "#2fc4b4", "#8ffff0"], false);
    paint(pen, tongue(0.55), [fade("#d8fff8", 0.5), "#eafffb"], false);
  }
}

export default {
  "assets/icon/skin/600*": likeness("600"),
  "assets/icon/skin/601*": likeness("601"),
  "resources/icon/card/600*": likeness("600"),
  "resources/icon/card/601*": likeness("601"),
  "ride/bg_psychic": sanctum("spiritTomb", "#8fe8ff"),
  "tongling/bg_tongling_renwu": sanctum("undergroundLake", "#7fffe0"),
  "tongling/img_tongling_huoyan": ghostRing,
  "tongling/slogan_tongling_tittle": (pen, w, h) => banner(pen, w, h, "灵兽附体·化身为神", "jade"),
  "common/img_zongzi_mingzi": (pen, w, h) => {
    body(pen, box(2, 2, w - 4, h - 4, 10), gold, 4);
    paint(pen, box(7, 7, w - 14, h - 14, 6), [cinnabar.base, cinnabar.dark]);
  },
  "partner_star/icon_juexing_suipian01": (pen, w, h) => icon(pen, w, h, "crystal"),
  "partner_star/icon_juexing_suipian02": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, violet.light, 0.6);
    icon(pen, w, h, "ghostFire");
  },
  "tongling/btn_tongling_jihuo": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, gold.light, 0.7);
    at(pen, w * 0.07, h * 0.16, () => button(pen, w * 0.86, h * 0.68, gold));
    say(pen, "button", "唤醒灵兽", w / 2, h * 0.47, { size: 40, align: "center" });
  },
  "tongling/btn_tongling_shenqi": functionOf("bell"),
  "tongling/img_jineng_suo": (pen, w, h) => icon(pen, w, h, "lock"),
  "ride/img_juexing_linghuo": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 1), [mix(violet.dark, ink, 0.3), mix(violet.dark, ink, 0.7)]);
    glow(pen, w / 2, h / 2, w * 0.46, violet.light, 0.6);
    at(pen, w * 0.16, h * 0.14, () => icon(pen, w * 0.68, h * 0.68, "ghostFire"));
  },
  "resources/icon/tab/btn_tongling*": (pen, w, h) => tabIcon(pen, w, h, "fox"),
  "resources/icon/tab/btn_tonglingjinjie*": (pen, w, h) => tabIcon(pen, w, h, "flame"),
} satisfies Drawings;
