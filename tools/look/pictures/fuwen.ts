/*
 * Draws the pictures of a screen for runes: a round plate with nine places, sockets, buttons, and
 * backgrounds for making things and taking them apart. The table at the end maps picture names to
 * painters, either shared ones from the ui folder or the few built here. Light is mostly made by
 * laying a wide faint stroke first and a narrow bright one on the same path. The plate uses fixed
 * measures from its rim and centre, while most other painters scale with the picture.
 */
import { button } from "../ui/buttons";
import { type Draw, type Drawings, functionIcon, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, body, box, disc, fade, glow, type Pen, paint, shape, trace, washer } from "../ui/paint";
import { azure, bronze, gold, ink, jade, lacquer, well } from "../ui/palette";
import { halo, inset } from "../ui/panels";
import { scene } from "../ui/scenery";

/**
 * Sets how many channels the plate has and the angle between them: nine places are 40 degrees
 * apart.
 */
const PLACES = 9;
const plus = (pen: Pen, w: number, h: number): void => {
  const [x, y, r] = [w / 2, h / 2, w * 0.36];
  for (const path of [box(x - r, y - 4, 2 * r, 8, 4), box(x - 4, y - r, 8, 2 * r, 4)]) {
    trace(pen, path, ink, 4);
    paint(pen, path, [gold.light, gold.dark]);
  }
};

/** Lit from behind while its screen is shown. */
const chosen =
  (name: IconName): Draw =>
  (pen, w, h) => {
    // The light lies behind the icon and the ring goes on last, so the icon can't cover it.
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.95);
    functionIcon(pen, w, h, name);
    trace(pen, disc(w / 2, h / 2, w / 2 - 4), gold.light, 4);
  };

/** What is made above, what it is made of below, and channels of light between them. */
const vessel =
  (light: string): Draw =>
  (pen, w, h) => {
    inset(pen, w, h);
    halo(pen, w, h * 0.4, light);
    for (const x of [w * 0.25, w * 0.75]) {
      // Each channel climbs from 0.48 h, turns towards the middle at 0.41 h and ends at 0.34 h,
      // inside the halo, which is 0.4 h high. Both share the last upright piece, where their
      // half-clear strokes add up and look stronger.
      const way = shape(`M${x} ${h * 0.48}V${h * 0.41}H${w / 2}V${h * 0.34}`);
      trace(pen, way, fade(light, 0.35), 10);
      trace(pen, way, fade(light, 0.9), 3);
    }
  };

/** A disc of bronze with a ring of channels that join all places. */
function plate(pen: Pen, w: number, h: number): void {
  // The channels run from 132 out to r - 66, so the plate must be wider than 408 for them to point
  // outward. At a width of 600, r is 294 and they run from 132 to 228.
  const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
  glow(pen, x, y, r, azure.base, 0.3);
  paint(pen, disc(x, y, r), [fade(lacquer.light, 0.9), fade(lacquer.dark, 0.95)]);
  paint(pen, washer(x, y, r, r - 12), [bronze.light, bronze.dark]);
  trace(pen, disc(x, y, r - 66), fade(azure.base, 0.5), 10);
  trace(pen, disc(x, y, r - 66), fade(azure.light, 0.8), 3);
  for (let i = 0; i < PLACES; i++) {
    // The quarter turn taken off puts the first place at the top; the rest follow clockwise.
    const angle = (i / PLACES) * 2 * Math.PI - Math.PI / 2;
    // A local helper that writes a point on this spoke as path text; it hides the imported at
    // within the loop.
    const at = (far: number): string => `${x + far * Math.cos(angle)} ${y + far * Math.sin(angle)}`;
    const way = shape(`M${at(132)}L${at(r - 66)}`);
    trace(pen, way, fade(azure.base, 0.4), 8);
    trace(pen, way, fade(azure.light, 0.7), 2);
  }
  trace(pen, disc(x, y, 132), [gold.light, gold.dark], 4);
  paint(pen, disc(x, y, 128), [fade(well.light, 0.7), fade(well.dark, 0.9)]);
}

/**
 * The key btn_lingbao* at the end also fits the names of btn_lingbaodazao* and btn_lingbaoxia*, so
 * those two depend on the longer key being preferred.
 */
export default {
  "fuwen/bg_fuwen": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.45), fade(ink, 0.55), fade(ink, 0.9)]);
  },
  "fuwen/img_fuwen_pan": plate,
  "fuwen/img_fuwen_kong": (pen, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2 - 3];
    body(pen, disc(x, y, r), bronze, 4);
    paint(pen, disc(x, y, r * 0.84), [well.light, well.dark]);
    trace(pen, disc(x, y, r * 0.84), fade(ink, 0.8), 2);
  },
  "fuwen/img_fuwen_xuanzhong": (pen, w, h) => {
    // With a radius 10 short of the edge, the stroke of 12 ends 4 inside the picture and is not
    // cut.
    trace(pen, disc(w / 2, h / 2, w / 2 - 10), fade(gold.base, 0.5), 12);
    trace(pen, disc(w / 2, h / 2, w / 2 - 10), gold.light, 4);
  },
  "fuwen/btn_fuwen_biaoti": (pen, w, h) => button(pen, w, h, bronze),
  "fuwen/btn_fuwen_huang": (pen, w, h) => button(pen, w, h, gold),
  "fuwen/btn_fuwen_lv": (pen, w, h) => button(pen, w, h, jade),
  "fuwen/img_fuwen_huang": (pen, w, h) => button(pen, w, h, bronze),
  "fuwen/img_fuwen_lv": inset,
  "common/bg_bg_hecheng": vessel(azure.base),
  "fuwen/bg_fuwen_fenjie": vessel("#ff9a4a"),
  "fuwen/img_fuwen_xia": (pen, w, h) => {
    halo(pen, w, h, "#ffc75a");
    // The margin of 0.14 on each side and the 0.72 of the icon add up to the whole, which centres
    // it.
    at(pen, w * 0.14, h * 0.14, () => icon(pen, w * 0.72, h * 0.72, "chest"));
  },
  "resources/icon/title/font_hechengchenggong": lettered("合成成功"),
  "resources/icon/title/img_jinjie_fenjiechenggong": lettered("拆解成功"),
  "resources/icon/tab/btn_lingbaodazao*": (pen, w, h) => tabIcon(pen, w, h, "furnace"),
  "resources/icon/tab/btn_lingbaoxia*": (pen, w, h) => tabIcon(pen, w, h, "chest"),
  "fuwen/btn_fuwen_jia": plus,
  "fuwen/btn_fuwen_ta": functionOf("rune"),
  "fuwen/btn_fuwen_xq": functionOf("fireRune"),
  "fuwen/btn_fuwen_fj": functionOf("furnace"),
  "fuwen/btn_fuwen_fj_1": chosen("furnace"),
  "fuwen/btn_fuwen_zl": functionOf("book"),
  "fuwen/btn_fuwen_zl_1": chosen("book"),
  "resources/icon/tab/btn_lingbao*": (pen, w, h) => tabIcon(pen, w, h, "rune"),
} satisfies Drawings;
