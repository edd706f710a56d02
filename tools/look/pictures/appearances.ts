/*
 * Draws the windows in which looks are chosen: backdrops, buttons, rings and labels, portraits of
 * skins, and short effects. Six of the backdrops come straight from stage, and the collection lays
 * a veil and a glow over it. Portraits learn what to show from the name, either as a number or as
 * words joined by underscores. The effects are given to framesTo as painters of one moment t and
 * work out size, place and strength from it, so no frame depends on the one before.
 */
import type { SkinKind } from "../../../content/skins";
import { button, medallion } from "../ui/buttons";
import { type Draw, type Drawings, framesTo, functionIcon, functionOf } from "../ui/drawing";
import { icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { starMark } from "../ui/marks";
import { apart, at, body, box, disc, fade, glow, mix, ovalGlow, paint, rhomb, trace } from "../ui/paint";
import { bronze, cinnabar, dusk, gold, ink, jade, lacquer, type Material, tintedQuality } from "../ui/palette";
import { plaque } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { skinOf, skinPortrait } from "../world/skins/portrait";

/** A place, darker where texts and buttons stand. */
const stage = (place: PlaceName): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  // Each pair runs from the clear end to the dark one. At a height of 1000 the first darkens
  // upwards from 160 to 0, the second downwards from 500 to 1000, and the part between stays
  // clear.
  for (const [from, to] of [[h * 0.16, 0], [h * 0.5, h]] as const) {
    const veil = pen.createLinearGradient(0, from, 0, to);
    veil.addColorStop(0, fade(ink, 0));
    veil.addColorStop(1, fade(ink, 0.8));
    pen.fillStyle = veil;
    // The first pair runs upwards, so the smaller value is the top and the difference the height.
    pen.fillRect(0, Math.min(from, to), w, Math.abs(to - from));
  }
  ovalGlow(pen, w / 2, h * 0.47, w * 0.42, h * 0.035, ink, 0.55);
};

const skinItem: Draw = (pen, w, h, found) => skinPortrait(pen, w, h, ...skinOf(Number(found[1])));

/** Rings of light that run together. */
const circling = (share: number): Draw => framesTo(19, (pen, w, h, t) => {
  const r = Math.min(w, h) * share;
  glow(pen, w / 2, h / 2, r * 1.2, gold.base, 0.25);
  trace(pen, disc(w / 2, h / 2, r), fade(gold.base, 0.5), 5);
  for (let i = 0; i < 14; i++) {
    // A t from 0 to 1 is a full turn, so the end meets the beginning. Each later spark lags 0.13
    // radians more, which makes the last, number 13, trail by 1.69, about 97 degrees.
    const angle = t * Math.PI * 2 - i * 0.13;
    for (const turn of [0, Math.PI]) {
      // Size and opacity shrink together: spark 7 has half the size and half the opacity of the
      // first.
      const spark = 9 * (1 - i / 14);
      pen.fillStyle = fade(i === 0 ? "#ffffff" : gold.light, 1 - i / 14);
      pen.fill(rhomb(w / 2 + Math.cos(angle + turn) * r, h / 2 + Math.sin(angle + turn) * r, spark * 0.7, spark));
    }
  }
});

/** Words that burst forth and fade. */
const burst = (text: string): Draw => framesTo(8, (pen, w, h, t) => {
  // The words reach full size at a third of the time and keep it.
  const grown = 0.6 + 0.4 * Math.min(1, t * 3);
  apart(pen, () => {
    // Full until two thirds of the time have passed, then down to 0 at the end: at t 0.9 it is
    // 0.3.
    pen.globalAlpha = Math.min(1, (1 - t) * 3);
    glow(pen, w / 2, h / 2, h * 0.6 * (0.6 + t), gold.base, 0.5);
    // Half of what the banner lacks in size is put before it, which keeps it in the middle: at 0.6
    // of a width of 200 it starts at 40 and is 120 wide.
    at(pen, (w * (1 - grown)) / 2, (h * (1 - grown)) / 2, () => banner(pen, w * grown, h * grown, text, "fire"));
  });
});

const label = (text: string, m: Material): Draw => (pen, w, h) => {
  button(pen, w, h, m);
  say(pen, "badge", text, w / 2, h * 0.46, { size: 17, align: "center" });
};

/** Skins are for being put on. */
const tabIcon: Draw = (pen, w, h) => at(pen, w * 0.1, h * 0.08, () => functionIcon(pen, w * 0.8, h * 0.8, "mask"));

export default {
  "ride/bg_ride": stage("desertRuins"),
  "ride/bg_magicweapon": stage("bronzeHall"),
  "ride/bg_outfit": stage("bambooMonastery"),
  "ride/bg_back": stage("skyPalace"),
  "ride/bg_skyeye": stage("undergroundLake"),
  "ride/bg_tattoo": stage("spiritTomb"),
  "ride/bg_collection": (pen, w, h, found, name) => {
    stage("scrollLibrary")(pen, w, h, found, name);
    paint(pen, box(0, 0, w, h, 0), fade(ink, 0.45), false);
    glow(pen, w / 2, h * 0.3, w * 0.45, gold.base, 0.22);
  },
  "ride/img_mingzi_paizi": (pen, w, h) => plaque(pen, w, h),
  "ride/frame_caozuo": (pen, w, h) => {
    const field = box(2, 2, w - 4, h - 4, 12);
    paint(pen, field, [fade(lacquer.base, 0.94), fade(lacquer.dark, 0.96)], false);
    trace(pen, field, bronze.dark, 4);
    // The narrow bright line lies on the wide dark one and leaves a dark edge 1 wide on either
    // side.
    trace(pen, field, bronze.base, 2);
    trace(pen, box(8, 8, w - 16, h - 16, 8), fade(bronze.base, 0.35), 1);
  },
  "ride/img_guanghuan_*": (pen, w, h, found) => {
    const { light, base } = tintedQuality(Number(found[1]));
    glow(pen, w / 2, h / 2, w / 2, base, 0.9);
    for (const [share, width] of [[0.47, 3], [0.43, 1.5], [0.3, 1.5]] as const) trace(pen, disc(w / 2, h / 2, w * share), fade(light, 0.7), width);
    for (let i = 0; i < 24; i++) {
      const angle = (i * Math.PI) / 12;
      pen.fillStyle = fade(light, 0.8);
      pen.fill(rhomb(w / 2 + Math.cos(angle) * w * 0.45, h / 2 + Math.sin(angle) * h * 0.45, 3, i % 2 ? 4 : 8));
    }
  },
  "ride/btn_zuoqi_taozhuang": functionOf("armour"),
  "ride/btn_zuoqi_paihang": functionOf("trophy"),
  "ride/btn_zuoqi_chongbang": functionOf("crown"),
  "ride/btn_huanhua": (pen, w, h) => {
    medallion(pen, w, h, jade);
    say(pen, "button", "幻化", w / 2, h / 2, { size: 28, align: "center" });
  },
  "ride/btn_shengxing": (pen, w, h) => {
    // A fixed radius, not taken from the size: the picture has to be at least 138 each way to hold
    // the disc.
    const r = 69;
    glow(pen, w / 2, h / 2, r * 1.25, gold.base, 0.35);
    body(pen, disc(w / 2, h / 2, r), gold, 9);
    // Covers the gold up to 0.8 of the radius, so that about 14 of it shows as a ring.
    body(pen, disc(w / 2, h / 2, r * 0.8), cinnabar, 8);
    at(pen, w / 2 - 16, 8, () => starMark(pen, 32, 32));
  },
  "ride/img_shiyongzhong": label("穿戴中", jade),
  "ride/img_weijihuo": label("未激活", dusk),
  "resources/icon/tab/btn_*huanhua0": tabIcon,
  "resources/icon/tab/btn_*huanhua1": tabIcon,
  "ride/img_cuilian_di": (pen, w, h) => medallion(pen, w, h),
  "ride/img_cuilian_suo": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w * 0.4), fade(ink, 0.45), false);
    at(pen, w * 0.58, h * 0.02, () => icon(pen, w * 0.4, h * 0.4, "lock"));
  },
  "ride/img_cuilian_jia": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w * 0.44), jade, 4);
    for (const [x, y, width, height] of [[0.26, 0.44, 0.48, 0.12], [0.44, 0.26, 0.12, 0.48]] as const) paint(pen, box(w * x, h * y, w * width, h * height, 2), "#ffffff", false);
  },
  "ride/img_cailiao_di": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w / 2 - 1), bronze, 4);
    paint(pen, disc(w / 2, h / 2, w / 2 - 4), mix(lacquer.dark, ink, 0.5), false);
  },
  "ride/img_cailiao_yuan": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w / 2 - 1), bronze, 3);
    paint(pen, disc(w / 2, h / 2, w / 2 - 5), [lacquer.light, lacquer.dark], false);
  },
  "ride/img_zhishen_di": (pen, w, h) => medallion(pen, w, h, gold),
  "assets/icon/skin/*": (pen, w, h, found) => {
    // The name holds kind, shape and sex in this order. A missing kind or shape becomes empty
    // text, a missing sex stays undefined. The cast below is for the compiler and checks nothing.
    const [kind = "", shape = "", sex] = (found[1] ?? "").split("_");
    skinPortrait(pen, w, h, kind as SkinKind, shape, sex);
  },
  "resources/icon/item/14000*": skinItem,
  "resources/icon/item/14000*_s": skinItem,
  "barLight/*": framesTo(9, (pen, w, h, t) => {
    // Swings between 0.4 and 1 in one full wave, so the loop closes without a jump.
    const beat = 0.7 + 0.3 * Math.sin(t * Math.PI * 2);
    ovalGlow(pen, w * 0.7, h / 2, w * 0.28, h * 0.42 * beat, gold.light, 0.75);
    ovalGlow(pen, w * 0.9, h / 2, w * 0.07, h * 0.5 * beat, "#ffffff", 0.95);
  }),
  "starIn/*": framesTo(9, (pen, w, h, t) => {
    // Falls from 1 to 0 and takes the light with it while the ring grows: at half time the ring's
    // radius is 48 and its line is 3 wide.
    const rest = 1 - t;
    glow(pen, w / 2, h / 2, 50 + 30 * t, gold.light, 0.9 * rest);
    trace(pen, disc(w / 2, h / 2, 20 + 56 * t), fade(gold.light, rest), 5 * rest + 0.5);
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + 0.2;
      pen.fillStyle = fade("#ffffff", rest);
      pen.fill(rhomb(w / 2 + Math.cos(angle) * (24 + 50 * t), h / 2 + Math.sin(angle) * (24 + 50 * t), 4 * rest + 1, 9 * rest + 1));
    }
  }),
  "activeCircle/*": circling(0.18),
  "activeCircle2/*": circling(0.42),
  "critEffect/*": burst("升星"),
  "critEffect2/*": burst("一键升星"),
} satisfies Drawings;
