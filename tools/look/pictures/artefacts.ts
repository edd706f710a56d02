/*
 * Draws what belongs to spirits and their artefacts: soul signs, a formation, niches, a treasury
 * backdrop, tokens, portraits and skill pictures. Makers such as niche, treasury and token take a
 * light, with a place or a sign where needed, and return the drawing; the table at the end binds
 * names to the results. Several round pictures take their radius from half the width and measure
 * the rest by it, so they suit a square picture.
 */
import { divineArt } from "../ui/ancientGods";
import { type Draw, type Drawings, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, body, box, disc, edgeLight, fade, glow, mix, ovalGlow, type Pen, paint, rhomb, shape, trace, turned, washer } from "../ui/paint";
import { azure, bronze, gold, ink, jade, tintedQuality, violet } from "../ui/palette";
import { halo } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { artefact } from "../world/artefacts";
import { portrait } from "../world/skins/portrait";

/** The origin, and the eight around it. */
const souls: readonly (readonly [sign: IconName, light: string])[] = [
  ["spirit", "#ffe08a"],
  ["sword", "#ff8a6a"],
  ["heart", "#7fe89a"],
  ["shield", "#8fb8ff"],
  ["fang", "#ffb45a"],
  ["eye", "#8ff0ff"],
  ["flame", "#ff6a3a"],
  ["fist", "#d8b48a"],
  ["ghostFire", "#c89aff"],
];

function soul(pen: Pen, w: number, h: number, slot: number): void {
  // The slot counts from 0. One beyond the list takes the first soul; the last fallback is there
  // for the type alone, since the list is not empty.
  const [sign, light] = souls[slot] ?? souls[0] ?? ["spirit", "#ffe08a"];
  glow(pen, w / 2, h / 2, w * 0.5, light, 0.75);
  at(pen, w * 0.14, h * 0.14, () => icon(pen, w * 0.72, h * 0.72, sign));
}

/** Four spirits stand at the corners of a star, inside a ring of signs. */
function formation(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2];
  paint(pen, disc(x, y, r), ["#183a5a", "#0a1428"]);
  glow(pen, x, y, r, "#7fd8ff", 0.6);
  trace(pen, disc(x, y, r * 0.86), [gold.light, gold.dark], r * 0.05);
  trace(pen, disc(x, y, r * 0.62), fade(gold.light, 0.8), r * 0.03);
  // One square straight and one turned by 45 degrees make an eight-pointed star. Half a diagonal
  // is 0.44 * 1.414, about 0.62 of the radius, so the corners touch the inner ring.
  for (const degrees of [0, 45]) trace(pen, turned(box(x - r * 0.44, y - r * 0.44, r * 0.88, r * 0.88), degrees, x, y), [gold.light, gold.base], r * 0.04);
  for (const [i, m] of [azure, violet, gold, jade].entries()) {
    // Starts at the top and goes on by quarter turns: azure above, violet to the right, gold
    // below, jade to the left. These are the corners of the turned square.
    const a = (i * Math.PI) / 2 - Math.PI / 2;
    const [px, py] = [x + Math.cos(a) * r * 0.62, y + Math.sin(a) * r * 0.62];
    glow(pen, px, py, r * 0.3, m.light, 0.9);
    body(pen, disc(px, py, r * 0.13), m, 2);
  }
  at(pen, x - r * 0.34, y - r * 0.34, () => icon(pen, r * 0.68, r * 0.68, "spirit"));
}

/** A niche in which something precious hovers. */
const niche = (light: string): Draw => (pen, w, h) => {
  const field = box(3, 3, w - 6, h - 6, 14);
  paint(pen, field, [mix("#1a4652", ink, 0.2), "#0a1a20"]);
  pen.save();
  pen.clip(field);
  // The halo is one and a half times as high as the niche and centred at 0.45 of its height, so it
  // needs the clip to stay inside.
  at(pen, w / 2 - h * 0.75, -h * 0.3, () => halo(pen, h * 1.5, h * 1.5, light));
  ovalGlow(pen, w / 2, h * 0.86, w * 0.4, h * 0.16, light, 0.7);
  pen.restore();
  // Drawn after restore, or the clip would take the outer half of the line. It is 6 wide, and the
  // margin of 3 holds that half.
  trace(pen, field, bronze.dark, 6);
  trace(pen, field, [bronze.light, bronze.base], 2.5);
  trace(pen, box(11, 11, w - 22, h - 22, 8), fade(bronze.light, 0.35), 1.2);
};

const GROUND = 600;

/** The treasury: a stair of light leads up to whatever hovers there. */
const treasury = (place: PlaceName, light: string): Draw => (pen, w, h) => {
  // The ground lies at 600 in a picture 1280 high and moves in proportion in others, to 300 at a
  // height of 640. The halo and the steps keep their size in pixels.
  const [x, y] = [w / 2, (GROUND / 1280) * h];
  scene(pen, w, h, place);
  paint(pen, box(0, 0, w, h), [fade(ink, 0.66), fade(ink, 0.3), fade(ink, 0.46), fade(ink, 0.9), fade(ink, 0.96)]);
  at(pen, x - 340, y - 560, () => halo(pen, 680, 680, light));
  for (const [i, [rx, ry]] of ([[300, 70], [236, 54], [172, 38]] as const).entries()) {
    // The widest step comes first, and each smaller one lies 20 higher and covers its middle: with
    // y at 600 they stand at 626, 606 and 586.
    const top = y + 26 - i * 20;
    const stone = disc(x, top, rx, ry);
    // The same oval 18 lower, painted before the stone, shows below it as its side.
    paint(pen, disc(x, top + 18, rx, ry), "#1c1408");
    paint(pen, stone, ["#7a5a2c", "#33240f"]);
    trace(pen, stone, [gold.light, gold.dark], 3);
    edgeLight(pen, stone, fade("#fff2c8", 0.5), 3, 6);
  }
  ovalGlow(pen, x, y - 16, 190, 46, light, 0.8);
};

/** What wakes a spirit shows what the spirit has left behind. */
const token = (sign: IconName, light: string): Draw => (pen, w, h) => {
  glow(pen, w / 2, h / 2, w * 0.5, light, 0.95);
  at(pen, w * 0.1, h * 0.1, () => icon(pen, w * 0.8, h * 0.8, sign));
};
/**
 * The names are bound by position, so their order has to match the list. Each token is made once
 * and used below for both the plain name and the one with _s.
 */
const [scale, pendant, feather, horn, tally] = [
  token("turtleShell", "#5fb8ff"),
  token("jade", "#c89aff"),
  token("phoenixFeather", "#ff9a4a"),
  token("dragonHorn", "#ff6a4a"),
  token("token", "#ffe08a"),
];

/**
 * The key holds 610 before its star, so the prefix is put back here: a found 3 becomes 6103.
 */
const likeness: Draw = (pen, w, h, found) => portrait(pen, w, h, artefact(`610${found[1]}`));

export default {
  "assets/icon/skin/610*": likeness,
  "tongling/bg_tongling_shenqi": treasury("bronzeHall", "#ffd98a"),
  "tongling/btn_tongling_zhenfa": formation,
  "cizhoutianshen/icon_tianshen_zhenfa": formation,
  "cizhoutianshen/img_tianshen_shenweikuang2": (pen, w, _h) => {
    const r = w / 2;
    body(pen, washer(r, r, r - 2, r - 15), gold, 5);
    for (let i = 0; i < 8; i++) {
      const a = (i * Math.PI) / 4;
      // The studs are centred 8 inside the edge, about the middle of the ring that runs from r -
      // 15 to r - 2.
      body(pen, rhomb(r + Math.cos(a) * (r - 8), r + Math.sin(a) * (r - 8), 8), i % 2 ? jade : azure, 2);
    }
  },
  "ride/img_zuoqi_jieduan": (pen, w, h) => {
    const plate = box(2, 2, w - 4, h - 4, 10);
    paint(pen, plate, ["#7c2a22", "#3a100e"]);
    trace(pen, plate, [gold.light, gold.dark], 3);
    trace(pen, box(8, 8, w - 16, h - 16, 6), fade(gold.light, 0.4), 1.2);
  },
  "cizhoutianshen/bg_tianshen_shenqibg": niche("#ffd98a"),
  "tongling/img_tongling_shentongdi": niche("#8fe8ff"),
  "tongling/btn_tongling_bofang": (pen, w, _h) => {
    const r = w / 2;
    glow(pen, r, r, r, gold.light, 0.5);
    paint(pen, disc(r, r, r * 0.78), fade(ink, 0.66));
    trace(pen, disc(r, r, r * 0.78), [gold.light, gold.dark], 5);
    // The triangle runs from 0.76 to 1.46 of r, which looks too far right. Its centre of gravity,
    // (0.76 + 0.76 + 1.46) / 3, is close to r, so it sits in the middle of the disc.
    body(pen, shape(`M${r * 0.76} ${r * 0.56}L${r * 1.46} ${r}L${r * 0.76} ${r * 1.44}Z`), gold, 3);
  },
  "tongling/img_lingpo_di": (pen, w, _h) => {
    const r = w / 2;
    paint(pen, disc(r, r, r - 3), ["#20505a", "#0a1a20"]);
    body(pen, washer(r, r, r - 1, r - 8), bronze, 3);
    trace(pen, disc(r, r, r - 13), fade(gold.light, 0.35), 1.5);
  },
  "tongling/img_lingpo_suo": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 5), fade(ink, 0.58));
    at(pen, w * 0.29, h * 0.26, () => icon(pen, w * 0.42, h * 0.42, "lock"));
  },
  "tongling/icon_tongling_shuxing*": stepBy(soul),
  "resources/ui/head/img_xingwen_touxiang_600*": (pen, w, h, found) => {
    // The remainder is taken before the sum, so a whole number gives a quality of 4, 5 or 6: 1
    // gives 5, 2 gives 6, 3 gives 4.
    const { light, base } = tintedQuality(4 + Number(found[1]) % 3);
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), [mix(base, ink, 0.6), "#0a1026"]);
    trace(pen, disc(w / 2, h / 2, w * 0.42), fade(light, 0.7), 3);
    // The sign is the first soul whatever the number, which changes the colours of the ground and
    // the ring alone.
    soul(pen, w, h, 0);
  },
  "resources/icon/item/6001": scale,
  "resources/icon/item/6002": pendant,
  "resources/icon/item/6003": feather,
  "resources/icon/item/6004": horn,
  "resources/icon/item/6005": tally,
  "resources/icon/item/6001_s": scale,
  "resources/icon/item/6002_s": pendant,
  "resources/icon/item/6003_s": feather,
  "resources/icon/item/6004_s": horn,
  "resources/icon/item/6005_s": tally,
  "resources/icon/skill/tongling": (pen, w, h) => divineArt(pen, w, h, "spirit", "#3fb8a0"),
  "resources/icon/skill/hanhai": (pen, w, h) => divineArt(pen, w, h, "tear", "#2f7fd8"),
  "resources/icon/skill/jiuyou": (pen, w, h) => divineArt(pen, w, h, "ghostFire", "#8a4ad8"),
  "resources/icon/skill/fengwu": (pen, w, h) => divineArt(pen, w, h, "phoenixFeather", "#e0622a"),
  "resources/icon/skill/tuxi": (pen, w, h) => divineArt(pen, w, h, "flame", "#b82a2a"),
  "resources/icon/skill/wanjun": (pen, w, h) => divineArt(pen, w, h, "swords", "#c89a3a"),
  "resources/icon/tab/btn_tongling_tianfu*": (pen, w, h) => tabIcon(pen, w, h, "spirit"),
  "resources/icon/tab/btn_tongling_lingpo*": (pen, w, h) => tabIcon(pen, w, h, "ghostFire"),
  "resources/icon/tab/btn_tongling_shenqi*": (pen, w, h) => tabIcon(pen, w, h, "furnace"),
} satisfies Drawings;
