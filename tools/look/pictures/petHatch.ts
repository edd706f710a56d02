/*
 * Paints the hatching of an egg and the pet pictures around it. The breaking animation is one
 * function of the progress t: it derives glow, shaking, cracks and burst from t alone and keeps no
 * state, so frames can be drawn in any order. The remaining entries are still pictures put
 * together from the same paint helpers.
 */
import { medallion } from "../ui/buttons";
import { type Drawings, framesTo, lettered, worded } from "../ui/drawing";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { apart, at, body, box, disc, fade, glow, ovalGlow, type Pen, paint, rhomb, shape, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink, jade, lacquer, type Material, steel } from "../ui/palette";
import { strip } from "../ui/panels";
import { scene } from "../ui/scenery";

const LAST_CRACK = 12;
/**
 * Paths on a grid of 100 by 100, the size breaking scales to. Their order is the order in which
 * they appear.
 */
const CRACKS = ["M50 14L44 26L54 34L47 46", "M26 52L36 50L40 60L48 56", "M76 48L66 54L68 64L58 68", "M50 46L56 58L50 70L54 84"];

const egg = (pen: Pen, w: number, h: number): void => {
  glow(pen, w / 2, h * 0.55, w * 0.5, gold.base, 0.5);
  icon(pen, w, h, "egg");
};

/** Shakes, cracks from the top, and bursts into light. */
function breaking(pen: Pen, w: number, h: number, t: number): void {
  const size = 250;
  const [x, y] = [w / 2, h * 0.52];
  // Stays 0 until t is 0.62 and then climbs to 1 at the end; t = 0.81 gives 0.5. Whatever belongs
  // to the burst hangs on this value.
  const burst = Math.max(0, (t - 0.62) / 0.38);
  glow(pen, x, y, size * (0.4 + 0.7 * t), gold.light, Math.min(1, t * 1.4) * (1 - burst * 0.8));
  // The shards below use plain picture coordinates again, so the changes to alpha and transform
  // have to stay inside this block.
  apart(pen, () => {
    // The egg is gone once burst reaches 0.625, at about t = 0.86, while the shards are still
    // flying.
    pen.globalAlpha = Math.max(0, 1 - burst * 1.6);
    // Moves the origin to the foot of the egg, so the rotation rocks it on its base instead of
    // spinning it about its middle.
    pen.translate(x, y + size / 2);
    pen.rotate(Math.sin(t * 40) * 0.08 * (1 - burst));
    pen.translate(-size / 2, -size);
    icon(pen, size, size, "egg");
    // Comes after the icon, which is drawn in full size. From here one unit is 2.5 pixels, and the
    // line widths grow with it.
    pen.scale(size / 100, size / 100);
    for (const [i, crack] of CRACKS.entries()) {
      // Crack i shows from t = (i + 0.5) / 6, that is at about 0.08, 0.25, 0.42 and 0.58, so all
      // four are open before the burst begins.
      if (t * 6 < i + 0.5) continue;
      trace(pen, shape(crack), "#fffbe0", 3.4);
      trace(pen, shape(crack), gold.dark, 1.2);
    }
  });
  if (burst === 0) return;
  for (let i = 0; i < 14; i++) {
    // Fourteen steps of 0.449 make about 6.29, a full turn, so the shards spread evenly around the
    // egg.
    const angle = i * 0.449 + 0.3;
    const away = size * (0.16 + 0.66 * burst);
    pen.fillStyle = fade(i % 2 ? "#fff6dc" : jade.light, 1 - burst);
    // The squared term adds up to 60 downwards, so shards seem to fall as they fly out, while
    // their size shrinks.
    pen.fill(rhomb(x + Math.cos(angle) * away, y + Math.sin(angle) * away * 0.9 + burst * burst * 60, 10 - 4 * burst, 16 - 6 * burst));
  }
}

const badge = (word: string, m: Material) => (pen: Pen, w: number, h: number): void => {
  body(pen, disc(w / 2, h / 2, w / 2 - 1), m, 3);
  say(pen, "badge", word, w / 2, h / 2, { size: w * 0.52, align: "center" });
};

export default {
  "eggBreak/*": framesTo(LAST_CRACK, breaking),
  "fuhua/icon_fh_dan": egg,
  "fuhua/img_fh_ditu": lettered("灵蛋孵化中"),
  "fuhua/font_fuhua_fuhawangcheng": lettered("灵蛋已成熟", "jade"),
  "fuhua/img_fuhua_yiszhi": (pen, w, h) => {
    strip(pen, w, h);
    say(pen, "button", "轻触灵蛋破壳", w / 2, h / 2, { size: 30, align: "center" });
  },
  "fuhua/img_fuhua_z": (pen, w, h) => say(pen, "title", "Z", w / 2, h / 2, { size: h * 0.9, align: "center", fill: "#bfe8ff" }),
  "fuhua/ibtn_fh_qianwangchongzhi": (pen, w, h) => worded(pen, w, h, "前往充值"),
  // A nest of moss on an old bronze altar.
  "fuhua/img_fuhua_taizi": (pen, w, h) => {
    // Three tiers from the bottom up, each smaller and 0.12h higher than the last, so every later
    // one lies on the one before.
    for (const [i, [rx, ry, m]] of ([[0.48, 0.3, bronze], [0.4, 0.25, lacquer], [0.3, 0.19, jade]] as const).entries()) {
      const y = h * (0.62 - i * 0.12);
      paint(pen, disc(w / 2, y + h * 0.08, w * rx, h * ry), fade(ink, 0.8));
      body(pen, disc(w / 2, y, w * rx, h * ry), m, 5);
    }
    ovalGlow(pen, w / 2, h * 0.36, w * 0.26, h * 0.2, gold.light, 0.8);
  },
  "pet/bg_xilian": (pen, w, h) => {
    scene(pen, w, h, "undergroundLake");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(ink, 0.45), fade(ink, 0.86), fade(ink, 0.95)]);
  },
  "pet/icon_xilian_jineng1": (pen, w, h) => {
    paint(pen, box(3, 3, w - 6, h - 6, 16), [fade(lacquer.dark, 0.95), fade(lacquer.base, 0.9)]);
    trace(pen, box(4, 4, w - 8, h - 8, 15), fade(bronze.dark, 0.9), 3);
  },
  "pet/icon_xilian_jineng": (pen, w, h) => {
    trace(pen, box(4, 4, w - 8, h - 8, 15), bronze.base, 3);
    trace(pen, box(9, 9, w - 18, h - 18, 11), fade(gold.light, 0.35), 1.5);
  },
  "pet/icon_xilian_zhezhu": (pen, w, h) => paint(pen, box(4, 4, w - 8, h - 8, 15), fade(ink, 0.6)),
  "pet/icon_yisuo": (pen, w, h) => {
    // Locked and unlocked share one layout and differ in metal and sign, so the sign does not jump
    // when the state changes.
    medallion(pen, w, h, gold);
    at(pen, w * 0.16, h * 0.14, () => icon(pen, w * 0.68, h * 0.68, "lock"));
  },
  "pet/icon_weisuo": (pen, w, h) => {
    medallion(pen, w, h, steel);
    at(pen, w * 0.16, h * 0.14, () => icon(pen, w * 0.68, h * 0.68, "unlocked"));
  },
  "pet/icon_liang": badge("良", jade),
  "pet/icon_you": badge("优", cinnabar),
  "resources/icon/tab/btn_chongwuxilian*": (pen, w, h) =>
    at(pen, w * 0.1, h * 0.08, () => {
      // The offsets add up: the claw starts at 0.2w and is 0.6w wide, which centres it on the
      // medallion.
      medallion(pen, w * 0.8, h * 0.8);
      at(pen, w * 0.1, h * 0.08, () => icon(pen, w * 0.6, h * 0.6, "claw"));
    }),
} satisfies Drawings;
