/*
 * Draws the pictures of two screens built around five elements: signs, a wheel, a small map, zone
 * marks, and the frames of flames, chains and flashes. The exported table leads from a picture
 * name to its painter, and for names with a star the painter reads the matched part from found.
 * For the element signs that part is a number, which picks the word, material and light from one
 * shared list. The moving pictures are drawn frame by frame from a time t, and keep nothing
 * between frames. Every painter works from back to front, so moving a call changes what covers
 * what.
 */
import { type Draw, type Drawings, framesTo, functionOf, named, strips } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import {
  apart,
  at,
  body,
  box,
  disc,
  edgeLight,
  fade,
  glow,
  mix,
  ovalGlow,
  type Pen,
  paint,
  random,
  rhomb,
  shape,
  trace,
  washer,
} from "../ui/paint";
import { azure, bronze, cinnabar, gold, ink, jade, lacquer, type Material, steel, well, wood } from "../ui/palette";
import { row } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { skillFrame } from "../ui/slots";
import { elementBeast } from "../world/skins/elementBeasts";
import { portrait } from "../world/skins/portrait";

/**
 * Starts from wood and replaces its three tones, so any other field of the material stays that of
 * wood.
 */
const earth: Material = { ...wood, light: "#ffd9a0", base: "#c98a4a", dark: "#6a3f1c" };
/**
 * The order is fixed by the numbers in the picture names, so a row must not be moved. The five
 * lights are written out again for the WuJueFire pictures in the table below; change both
 * together.
 */
const elements: readonly (readonly [word: string, m: Material, light: string])[] = [
  ["木", jade, "#9eff4c"],
  ["火", cinnabar, "#ff8a5a"],
  ["土", earth, "#ffc58a"],
  ["金", gold, "#fff6a0"],
  ["水", azure, "#8af0ff"],
];
/**
 * Names count from 1 and the list from 0, so "3" gives row 2, 土. A missing number, a text that is
 * no number, 0 or 6 finds no row and falls back to the values of the first one.
 */
const elementOf = (i: string | undefined): (typeof elements)[number] => elements[Number(i) - 1] ?? ["木", jade, "#9eff4c"];

/** The word of an element, cut into a ball of its own stuff. */
function sign(pen: Pen, w: number, h: number, i: string | undefined, isEye = false): void {
  const [word, m, light] = elementOf(i);
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
  const ball = disc(x, y, r * 0.78);
  glow(pen, x, y, r * 1.06, light, 0.55);
  // The ring reaches inward to 0.76 r and the ball outward to 0.78 r. The ball is painted second
  // and hides the inner edge, so no gap shows between them.
  body(pen, washer(x, y, r * 0.92, r * 0.76), bronze, r * 0.07);
  paint(pen, ball, [mix(m.base, ink, 0.1), mix(m.dark, ink, 0.45)]);
  // The clip must end with this block: the studs drawn later sit at 0.84 r, mostly outside the
  // ball, and would be cut off by it.
  apart(pen, () => {
    pen.clip(ball);
    glow(pen, x, y + r * 0.5, r * 0.8, light, 0.7);
    paint(pen, disc(x - r * 0.2, y - r * 0.5, r * 0.46, r * 0.2), [fade("#ffffff", 0.5), fade("#ffffff", 0.04)]);
  });
  if (!isEye) say(pen, "title", word, x, y + r * 0.02, { size: r * 0.86, align: "center" });
  for (let k = 0; k < 4; k++) {
    // An eighth of a turn is added to each quarter, which puts the four studs on the diagonals.
    const a = (k * Math.PI) / 2 + Math.PI / 4;
    body(pen, rhomb(x + Math.cos(a) * r * 0.84, y + Math.sin(a) * r * 0.84, r * 0.1), gold, 2);
  }
}

/** A ring with the star along which the elements master each other. */
function wheel(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 8];
  // Gives a point as path text. Corners are a fifth of a turn apart, and the quarter turn taken
  // off puts corner 0 at the top; far is a share of the radius.
  const corner = (i: number, far: number): string => {
    const a = (i * 2 * Math.PI) / 5 - Math.PI / 2;
    return `${x + Math.cos(a) * r * far} ${y + Math.sin(a) * r * far}`;
  };
  glow(pen, x, y, r, gold.light, 0.22);
  paint(pen, disc(x, y, r), [fade(lacquer.dark, 0.72), fade(ink, 0.5)]);
  body(pen, washer(x, y, r, r - 9), bronze, 3);
  trace(pen, disc(x, y, r * 0.84), fade(gold.light, 0.35), 2);
  // Each step skips one corner, so a single closed line makes the star. The order 0, 1, 2, 3, 4
  // would draw a plain pentagon.
  trace(pen, shape(`M${[0, 2, 4, 1, 3].map((i) => corner(i, 0.84)).join("L")}Z`), fade(gold.light, 0.5), 3);
  trace(pen, disc(x, y, r * 0.32), fade(gold.light, 0.5), 3);
  paint(pen, disc(x, y, r * 0.3), [fade(well.light, 0.8), fade(ink, 0.75)]);
}

const ground =
  (place: PlaceName): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(ink, 0.22), fade(ink, 0.4), fade(ink, 0.88)]);
  };

function chosen(pen: Pen, w: number, h: number): void {
  // The margin of 5 leaves room for the glow, which reaches r + 4, and for the wide stroke, whose
  // outer edge lies at r + 1.5.
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 5];
  glow(pen, x, y, r + 4, gold.light, 0.4);
  trace(pen, disc(x, y, r - 2), fade(gold.base, 0.7), 7);
  trace(pen, disc(x, y, r - 2), gold.light, 3);
}

/** The small map: five altars and the ways between them. */
function smallMap(pen: Pen, w: number, h: number): void {
  const frame = box(0, 0, w, h, 12);
  // Places are given on a grid of 64 by 64 and stretched to the picture: with a width of 128, 50
  // becomes 100. The order is right, bottom, left, top, and must stay in step with the letters
  // written on the altars below.
  const nodes = [[50, 34], [32, 52], [14, 34], [32, 16]].map(([x, y]) => [((x ?? 0) / 64) * w, ((y ?? 0) / 64) * h] as const); // biome-ignore format: one line
  const centre = [w / 2, (34 / 64) * h] as const;
  paint(pen, frame, [fade(lacquer.base, 0.86), fade(ink, 0.86)]);
  trace(pen, frame, fade(bronze.light, 0.8), 2);
  // The ways come before the altars, whose discs then cover the ends of the lines.
  for (const [x, y] of nodes) trace(pen, shape(`M${centre[0]} ${centre[1]}L${x} ${y}`), fade(gold.light, 0.4), 12);
  // Entry 0 is the centre, which is larger, of bronze and without a letter. The others take letter
  // i - 1, so entry 1 on the right gets 东.
  for (const [i, [x, y]] of [centre, ...nodes].entries()) {
    body(pen, disc(x, y, i ? 17 : 23), i ? lacquer : bronze, 3);
    if (i) say(pen, "badge", "东南西北"[i - 1] ?? "", x, y, { size: 18, align: "center" });
  }
  at(pen, centre[0] - 15, centre[1] - 16, () => icon(pen, 30, 30, "skull"));
}

const marker =
  (m: Material): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, m.light, 0.8);
    body(pen, disc(w / 2, h / 2, w * 0.28), m, 2);
    paint(pen, disc(w / 2, h / 2, w * 0.1), "#ffffff");
  };

/** Tongues of an element's fire around a seal. */
const burning =
  (light: string): Draw =>
  (pen, w, h, found) => {
    // The matched part of the name is the frame number, and twelve frames make one round. Time
    // enters the sine below as a full turn, so frame 12 would look like frame 0 and the loop
    // closes without a jump.
    const t = Number(found[1]) / 12;
    const [x, y, r] = [w / 2, h * 0.56, w * 0.38];
    for (let i = 0; i < 18; i++) {
      const a = (i / 18) * 2 * Math.PI;
      // The height swings between 0.2 and 1. The step of 2.4 per tongue keeps neighbours from
      // rising together.
      const high = 0.6 + 0.4 * Math.sin(i * 2.4 + t * 2 * Math.PI);
      // Tongues on the upper half grow taller: the factor is 0.9 at the very top, and 0.4 at the
      // sides and all along the lower half, where the sine is cut to zero.
      const up = Math.max(0, -Math.sin(a)) * 0.5 + 0.4;
      // The lift grows together with the height, so a taller tongue moves upward as it stretches.
      ovalGlow(pen, x + Math.cos(a) * r, y + Math.sin(a) * r - r * 0.3 * high * up, r * 0.15, r * 0.44 * high * up, light, 0.75);
      ovalGlow(pen, x + Math.cos(a) * r, y + Math.sin(a) * r - r * 0.12 * up, r * 0.08, r * 0.2 * high, "#ffffff", 0.5);
    }
  };

/** Chains over the seals. */
function chains(pen: Pen, w: number, h: number): void {
  const [x, y] = [w / 2, h * 0.42];
  glow(pen, x, y, h * 0.5, azure.light, 0.3);
  for (const side of [-1, 1]) {
    // Fifteen links, 24 apart, reach 168 to each side of the middle. These are fixed measures, so
    // the chains do not grow with the picture.
    for (let i = -7; i <= 7; i++) {
      at(pen, x + i * 24, y + side * i * 13, () => {
        // A slope of 13 in 24 is an angle of about 0.5, so the links lie along their chain. Odd
        // links get a further quarter turn; for negative odd i the remainder is -1, which also
        // counts as true.
        pen.rotate(side * 0.5 + (i % 2 ? Math.PI / 2 : 0));
        // The dark stroke is wider than the light one laid over it, and what remains uncovered
        // forms the edge of the link.
        trace(pen, disc(0, 0, 14, 8), steel.dark, 8);
        trace(pen, disc(0, 0, 14, 8), [steel.light, steel.base], 4.5);
      });
    }
  }
  at(pen, x - 52, y - 56, () => icon(pen, 104, 104, "lock"));
}

/** Light that runs over the chains. */
const bound: Draw = framesTo(12, (pen, w, h, t) => {
  for (let i = 0; i < 6; i++) {
    // Here at is a number that hides the imported helper inside this loop. The six lights are
    // spaced evenly and wrap round: with t = 0.5, light 4 stands at 1.167 and so at 0.167.
    const at = (t + i / 6) % 1;
    // This light and its mirror image run down the two crossing chains. At the halfway point both
    // are at 0.5 w and 0.1 + 0.32 = 0.42 h, the spot where the chains cross.
    glow(pen, w * (0.06 + 0.88 * at), h * (0.1 + 0.64 * at), 26, azure.light, 0.55);
    glow(pen, w * (0.94 - 0.88 * at), h * (0.1 + 0.64 * at), 26, azure.light, 0.55);
  }
});

/** The chains burst. */
const freed: Draw = framesTo(11, (pen, w, h, t) => {
  // The source of numbers is made anew from the same word in each frame. A link flies in a
  // straight line only if its angle and reach come out the same each time, so the number and order
  // of the draws must not depend on t.
  const next = random("freed");
  const rest = 1 - t;
  glow(pen, w / 2, h * 0.42, h * (0.3 + 0.5 * t), "#ffffff", rest);
  for (let i = 0; i < 26; i++) {
    // The square root makes the burst fast at first: a quarter of the time already covers half the
    // way.
    const [a, far] = [next() * 2 * Math.PI, (0.2 + next()) * h * 0.6 * Math.sqrt(t)];
    at(pen, w / 2 + Math.cos(a) * far * 1.2, h * 0.42 + Math.sin(a) * far, () => {
      pen.rotate(a + t * 4);
      trace(pen, disc(0, 0, 12, 7), fade(steel.light, rest), 4);
    });
  }
});

const rising: Draw = framesTo(12, (pen, w, h, t) => {
  const x = w / 2;
  // The column narrows and fades downward, from a width factor of 0.2 and strength of 0.6 at the
  // top to 0.068 and 0.105 at the foot. It stands still; the white light at its head is what
  // pulses with t.
  for (let i = 0; i < 12; i++) ovalGlow(pen, x, h * (0.2 + 0.06 * i), w * (0.2 - 0.012 * i), h * 0.09, gold.light, 0.6 - 0.045 * i);
  glow(pen, x, h * 0.2, w * (0.3 + 0.05 * Math.sin(t * 2 * Math.PI)), "#ffffff", 0.9);
});

/** The lord's state flashes over the screen. */
const shifted = (word: string, m: Material, light: string): Draw =>
  framesTo(11, (pen, w, h, t) => {
    // Fades in over the first fifth and out over the last quarter: 0.5 at t = 0.1, full from 0.2
    // to 0.75, and 0.4 at t = 0.9.
    const shown = Math.min(1, t * 5) * Math.min(1, (1 - t) * 4);
    ovalGlow(pen, w / 2, h / 2, w * 0.5, h * 0.42, light, 0.75 * shown);
    // Covers the wings and the word. The glow above has already been weakened by the same factor,
    // so it has to be drawn before this line.
    pen.globalAlpha = shown;
    for (const side of [-1, 1]) {
      // A barb with its point towards the word and a notch in its outer end; side mirrors it to
      // the other half.
      const wing = shape(
        `M${w / 2 + side * w * 0.2} ${h * 0.5}L${w / 2 + side * w * 0.48} ${h * 0.34}L${w / 2 + side * w * 0.38} ${h * 0.5}L${w / 2 + side * w * 0.48} ${h * 0.66}Z`,
      );
      body(pen, wing, m, 4);
    }
    // The word lands from slightly too large: 1.15 times its size at t = 0, and its true size from
    // t = 0.3 on.
    const grown = 1 + 0.5 * Math.max(0, 0.3 - t);
    say(pen, "title", word, w / 2, h / 2, { size: h * 0.5 * grown, align: "center" });
    // Put back so that whatever is drawn next with this pen is not faded too.
    pen.globalAlpha = 1;
  });

/**
 * Keyed by the end of the floor picture's name; a name that is not listed gets plain lacquer.
 */
const grounds: Readonly<Record<string, Material>> = {
  diyiming: { ...lacquer, light: "#3f74b8", base: "#21456f", dark: "#12283f" },
  dierming: { ...lacquer, light: "#2f8a62", base: "#1b553e", dark: "#0f2f24" },
  disanming: { ...lacquer, light: "#a8722c", base: "#66431c", dark: "#382410" },
  disiming: { ...lacquer, light: "#8a2f30", base: "#511c1f", dark: "#2c1012" },
};
const zoneSign =
  (word: string, m: Material): Draw =>
  (pen, w, h) => {
    const r = Math.min(w, h) / 2 - 3;
    const ball = disc(w / 2, h / 2, r);
    body(pen, ball, m, 4);
    edgeLight(pen, ball, fade("#ffffff", 0.5), 2, 4);
    say(pen, "title", word, w / 2, h / 2, { size: r * 1.1, align: "center" });
  };
const zoneButton =
  (word: string, m: Material): Draw =>
  (pen, w, h) => {
    // Base and light are mixed with ink, so the button is darker than the round sign of the same
    // zone.
    body(pen, box(2, 2, w - 4, h - 5, 10), { ...m, base: mix(m.base, ink, 0.3), light: mix(m.light, ink, 0.2) }, 4);
    say(pen, "badge", word, w / 2, h / 2 - 1, { size: h * 0.52, align: "center" });
  };

/**
 * Some names fit two keys: img_wxyc_kong also matches img_wxyc_*, which stands earlier. The
 * special pictures appear only if the more exact key wins, not the first one that fits.
 */
export default {
  "wuxinghuanjing/bg_wxhj": ground("undergroundLake"),
  "wuxingyangcheng/bg_wxyc": ground("skyPalace"),
  "wuxinghuanjing/img_wxhj_lun": wheel,
  "wuxinghuanjing/img_wxhj_xuan": chosen,
  "wuxinghuanjing/img_wxhj_jinri": (pen, w, h) => {
    body(pen, box(1, 1, w - 2, h - 4, 8), cinnabar, 3);
    say(pen, "badge", "今日", w / 2, h / 2 - 1, { size: h * 0.6, align: "center" });
  },
  "wuxinghuanjing/img_wxhj_ditu": smallMap,
  "wuxinghuanjing/img_wxhj_quyu": chosen,
  "wuxinghuanjing/img_wxhj_ziji": marker(gold),
  "wuxinghuanjing/img_wxhj_duiyou": marker(jade),
  "wuxinghuanjing/img_wxhj_lingdi": (pen, w, h) => skillFrame(pen, w, h, bronze),
  "wuxinghuanjing/img_wxhj_caiji": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), fade(ink, 0.6));
    trace(pen, disc(w / 2, h / 2, w / 2 - 5), fade(gold.light, 0.8), 4);
  },
  "wuxinghuanjing/icon_*": (pen, w, h, found) => sign(pen, w, h, found[1]),
  "wuxinghuanjing/btn_wxhj_wuxing": functionOf("compass"),
  "wuxinghuanjing/btn_wxhj_paihang": named("trophy", "周榜"),
  "wuxinghuanjing/btn_wxhj_zhanqu": named("guildFlag", "战区"),
  "wuxinghuanjing/btn_wxhj_chengjiu": named("medal", "成就"),
  "wuxinghuanjing/floor_wxhj_*": (pen, w, h, found) => row(pen, w, h, grounds[found[1] ?? ""] ?? lacquer),
  "wuxinghuanjing/icon_wxhj_feng": zoneSign("风", azure),
  "wuxinghuanjing/icon_wxhj_lin": zoneSign("林", jade),
  "wuxinghuanjing/icon_wxhj_huo": zoneSign("火", gold),
  "wuxinghuanjing/icon_wxhj_shan": zoneSign("山", cinnabar),
  "wuxinghuanjing/btn_wxhj_qu1": zoneButton("风", azure),
  "wuxinghuanjing/btn_wxhj_qu2": zoneButton("林", jade),
  "wuxinghuanjing/btn_wxhj_qu3": zoneButton("火", gold),
  "wuxinghuanjing/btn_wxhj_qu4": zoneButton("山", cinnabar),
  "wuxingyangcheng/img_wxyc_*": (pen, w, h, found) => sign(pen, w, h, found[1]),
  "wuxingyangcheng/img_wxyc_zhenyan0*": (pen, w, h, found) => sign(pen, w, h, found[1], true),
  "wuxingyangcheng/img_wxyc_kong": (pen, w, h) => {
    const r = Math.min(w, h) / 2 - 3;
    paint(pen, disc(w / 2, h / 2, r), [fade(well.light, 0.9), fade(ink, 0.85)]);
    trace(pen, disc(w / 2, h / 2, r), [bronze.light, bronze.dark], 3);
    // Two bars, each centred at half the width and half the height, make a plus sign in the empty
    // socket.
    for (const bar of [box(w * 0.3, h * 0.46, w * 0.4, h * 0.08, 3), box(w * 0.46, h * 0.3, w * 0.08, h * 0.4, 3)]) {
      paint(pen, bar, [gold.light, gold.dark]);
    }
  },
  "wuxingyangcheng/img_wxyc_fengyin": chains,
  "wuxingyangcheng/img_wxyc_suo": (pen, w, h) => icon(pen, w, h, "lock"),
  "wuxingyangcheng/btn_wxyc_beibao": functionOf("bag"),
  "wuxingyangcheng/btn_wxyc_zhenfa": functionOf("compass"),
  "wuxingyangcheng/btn_wxyc_jineng": functionOf("spirit"),
  "wuxingyangcheng/num_wxyc_jie": strips("0123456789阶"),
  "resources/icon/skill/wuxing_*": (pen, w, h, found) => sign(pen, w, h, found[1]),
  "bottom/btn_wuxing": functionOf("compass"),
  "resources/icon/tab/btn_wuxinghuanjing*": (pen, w, h) => tabIcon(pen, w, h, "gate"),
  "resources/icon/tab/btn_wuxingyangcheng*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
  "WuJueFireGreen/*": burning("#9eff4c"),
  "WuJueFireRed/*": burning("#ff8a5a"),
  "WuJueFireOrange/*": burning("#ffc58a"),
  "WuJueFireYellow/*": burning("#fff6a0"),
  "WuJueFireBlue/*": burning("#8af0ff"),
  "bigkuangbao/*": shifted("狂暴", cinnabar, "#ff5a2a"),
  "bigxunruo/*": shifted("虚弱", azure, "#6ac8ff"),
  "WuJuefeng/*": bound,
  "WuJuejie/*": freed,
  "WuJueUp/*": rising,
  "assets/icon/skin/element_*": (pen, w, h, [, name = ""]) => portrait(pen, w, h, elementBeast(`skin/mount_element_${name}`)),
} satisfies Drawings;
