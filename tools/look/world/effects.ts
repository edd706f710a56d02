import { GlobalFonts } from "@napi-rs/canvas";
import { clamp, draw, halo, lerp, noise, type Pen, type Picture, seeded, smooth, wave } from "./paint.js";
import { bone, css, hex, mix, type Rgb } from "./palette.js";
import type { Sprite } from "./solid.js";

export interface Effect {
  readonly frames: number;
  readonly perSecond: number;
  readonly loop: boolean;
  readonly width: number;
  readonly height: number;
  /** How much of the picture lies above the point that it is put on. */
  readonly above: number;
  /** Paints the moment t, from 0 to 1, around that point; what turns with its role is told how far that is turned from the viewer. */
  readonly paint: (pen: Pen, t: number, yaw?: number) => void;
}

export const frameOf = ({ width, height, above, paint }: Effect, t: number, yaw?: number): Sprite => ({
  picture: draw(width, height, (pen) => {
    pen.translate(width / 2, height * above);
    paint(pen, t, yaw);
  }),
  x: -width / 2, y: -height * above,
});

const white: Rgb = [255, 255, 255];
const flat = 0.62;
const easeOut = (t: number): number => 1 - (1 - t) ** 3;

/** A needle of light that is brightest in its middle. */
function ray(pen: Pen, x: number, y: number, angle: number, from: number, to: number, thick: number, color: Rgb, alpha: number): void {
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  const middle = lerp(from, to, 0.6);
  pen.fillStyle = css(color, alpha);
  pen.beginPath();
  pen.moveTo(x + c * from, y + s * from);
  pen.lineTo(x + c * middle - s * thick, y + s * middle + c * thick);
  pen.lineTo(x + c * to, y + s * to);
  pen.lineTo(x + c * middle + s * thick, y + s * middle - c * thick);
  pen.fill();
}

function twinkle(pen: Pen, x: number, y: number, r: number, color: Rgb, alpha: number): void {
  halo(pen, x, y, r * 1.3, color, alpha * 0.6);
  for (let i = 0; i < 4; i++) ray(pen, x, y, (i * Math.PI) / 2, -r * 0.2, r, r * 0.12, mix(color, white, 0.75), alpha);
}

/** Two lines, a soft one in colour below and a thin one nearly white above. */
function neon(pen: Pen, color: Rgb, width: number, alpha: number, path: () => void): void {
  for (const [grow, tone, share] of [[3.2, color, 0.22], [1.9, color, 0.45], [0.8, mix(color, white, 0.7), 1]] as const) {
    pen.lineWidth = width * grow;
    pen.strokeStyle = css(tone, alpha * share);
    pen.beginPath();
    path();
    pen.stroke();
  }
}

function inGroundPlane(pen: Pen, paint: () => void): void {
  pen.save();
  pen.scale(1, flat);
  paint();
  pen.restore();
}

/** The trail of a blade: a crescent that runs ahead and thins out behind. */
function slash(color: Rgb, tilt: number, squeeze: number): Effect {
  return {
    frames: 6, perSecond: 20, loop: false, width: 280, height: 270, above: 0.72,
    paint: (pen, t, yaw) => {
      pen.translate(0, -62);
      if (yaw === undefined) pen.rotate(tilt);
      pen.scale(1, squeeze);
      // The blade swings round the middle of its way.
      if (yaw !== undefined) pen.rotate(((90 - yaw) * Math.PI) / 180 + 1.2);
      const head = lerp(-2.9, 0.5, easeOut(Math.min(1, t * 1.5 + 0.16)));
      const tail = lerp(-3, 0.3, clamp(t * 1.1 - 0.3) ** 0.9);
      const fade = 1 - smooth(0.6, 1.2, t);
      const thick = 54 * Math.min(1, (head - tail) / 1.7);
      for (let layer = 0; layer < 9; layer++) {
        const [out, width] = [114 - layer, thick * (1 - layer / 9.5)];
        pen.fillStyle = css(mix(color, white, smooth(1, 6, layer)), fade * (0.14 + layer * 0.07));
        pen.beginPath();
        for (let i = 0; i <= 48; i++) {
          const along = i <= 24 ? i / 24 : (48 - i) / 24;
          const r = i <= 24 ? out : out - width * Math.sin(along ** 1.6 * Math.PI);
          pen.lineTo(Math.cos(lerp(tail, head, along)) * r, Math.sin(lerp(tail, head, along)) * r);
        }
        pen.fill();
      }
      const random = seeded(3);
      for (let i = 0; i < 9; i++) {
        const a = lerp(tail, head, random(0.2, 1));
        const r = 100 + random(-14, 10) + t * random(10, 30);
        ray(pen, Math.cos(a) * r, Math.sin(a) * r, a + 1.4, -7, 9, 1.5, mix(color, white, 0.6), fade);
      }
    },
  };
}

function sparks(color: Rgb, shards: number, reach: number): Effect {
  return {
    frames: 7, perSecond: 22, loop: false, width: reach * 2.3, height: reach * 2.3, above: 0.5,
    paint: (pen, t) => {
      const random = seeded(shards);
      const [far, fade] = [easeOut(t), 1 - smooth(0.35, 1, t)];
      halo(pen, 0, 0, reach * (0.5 + far * 0.5), color, 0.75 * fade);
      for (let i = 0; i < shards; i++) {
        const a = (i / shards) * Math.PI * 2 + random(-0.25, 0.25);
        const to = reach * random(0.55, 1.05) * (0.35 + far * 0.65);
        ray(pen, 0, 0, a, to * far * 0.75, to, random(2, 4.4) * (1.1 - t), i & 1 ? white : mix(color, white, 0.35), Math.min(1, fade * 1.3));
      }
      for (let i = 0; i < 4 && t < 0.5; i++) ray(pen, 0, 0, i * 1.571 + 0.5, -reach * 0.1, reach * (0.95 - t), reach * 0.07 * (1 - t * 1.8), white, 1);
      halo(pen, 0, 0, reach * 0.5 * (1 - t), white, fade);
      neon(pen, color, 2.4 * (1 - t), fade * 0.8, () => pen.arc(0, 0, reach * (0.2 + far * 0.6), 0, 7));
    },
  };
}

/** Fills up from the middle; when it is full, the blow falls. */
function warning(r: number): Effect {
  const red = hex("#ff4a32");
  return {
    frames: 12, perSecond: 10, loop: false, width: r * 2 + 24, height: (r * 2 + 24) * flat, above: 0.5,
    paint: (pen, t) => inGroundPlane(pen, () => {
      const zone = pen.createRadialGradient(0, 0, r * 0.3, 0, 0, r);
      zone.addColorStop(0, css(red, 0.1));
      zone.addColorStop(1, css(red, 0.36));
      pen.fillStyle = zone;
      pen.beginPath();
      pen.arc(0, 0, r, 0, 7);
      pen.fill();
      pen.fillStyle = css(red, 0.34);
      pen.beginPath();
      pen.arc(0, 0, r * t, 0, 7);
      pen.fill();
      neon(pen, red, 3, 0.9, () => pen.arc(0, 0, r - 4, 0, 7));
      neon(pen, hex("#ffb23f"), 1.6, 0.8, () => pen.arc(0, 0, Math.max(1, r * t - 2), 0, 7));
      pen.rotate(t * 0.8);
      for (let i = 0; i < 12; i++) { pen.rotate(Math.PI / 6); ray(pen, 0, 0, 0, r - (i % 3 ? 13 : 26), r - 5, i % 3 ? 2.4 : 5, hex("#ffd9a0"), 0.9); }
    }),
  };
}

function pillarOfLight(pen: Pen, color: Rgb, width: number, high: number, alpha: number): void {
  for (let layer = 0; layer < 7; layer++) {
    const w = width * (1 - layer / 7.5) ** 1.3;
    const tone = mix(color, white, layer / 8);
    const beam = pen.createLinearGradient(0, 0, 0, -high);
    beam.addColorStop(0, css(tone, alpha * 0.2));
    beam.addColorStop(0.5, css(tone, alpha * 0.12));
    beam.addColorStop(1, css(tone, 0));
    pen.fillStyle = beam;
    pen.beginPath();
    pen.moveTo(-w, 0);
    pen.quadraticCurveTo(0, w * flat * 1.4, w, 0);
    pen.lineTo(w * 0.8, -high);
    pen.lineTo(-w * 0.8, -high);
    pen.fill();
  }
}

/** The eight signs of the old book of changes, as three whole or broken lines each. */
function trigrams(pen: Pen, r: number, color: Rgb, alpha: number): void {
  pen.fillStyle = css(color, alpha);
  for (let sign = 0; sign < 8; sign++) {
    pen.save();
    pen.rotate((sign / 8) * Math.PI * 2);
    for (let line = 0; line < 3; line++) {
      const y = -r + line * 5.4;
      if ([7, 3, 5, 1, 0, 4, 2, 6][sign]! & (1 << line)) pen.fillRect(-10, y, 20, 3.2);
      else { pen.fillRect(-10, y, 8, 3.2); pen.fillRect(2, y, 8, 3.2); }
    }
    pen.restore();
  }
}

const rising = (count: number, seed: number, t: number, paint: (x: number, up: number, life: number, i: number) => void): void => {
  const random = seeded(seed);
  for (let i = 0; i < count; i++) {
    const [x, start, speed] = [random(-1, 1), random(), random(0.7, 1.2)];
    const life = (t + start) % 1;
    paint(x, life * speed, life, i);
  }
};

const levelUp: Effect = {
  frames: 12, perSecond: 14, loop: false, width: 220, height: 320, above: 0.78,
  paint: (pen, t) => {
    const color = hex("#ffc93c");
    const power = Math.sin(Math.PI * clamp(t * 1.05) ** 0.6);
    inGroundPlane(pen, () => {
      halo(pen, 0, 0, 98, color, 0.6 * power);
      neon(pen, color, 3, power, () => pen.arc(0, 0, 38 + easeOut(t) * 50, 0, 7));
      neon(pen, color, 2, power * 0.8, () => pen.arc(0, 0, 44, 0, 7));
      pen.rotate(t * 1.6);
      trigrams(pen, 72, mix(color, white, 0.5), power * 0.9);
    });
    pillarOfLight(pen, color, 44 * (0.6 + power * 0.4), 235 * smooth(0, 0.35, t), power);
    rising(18, 5, t, (x, up, life, i) => twinkle(pen, x * 48, -up * 200, (i % 3) * 2 + 5, color, power * Math.sin(life * Math.PI)));
  },
};

const heal: Effect = {
  frames: 10, perSecond: 13, loop: false, width: 150, height: 210, above: 0.77,
  paint: (pen, t) => {
    const color = hex("#58dd8c");
    const power = Math.sin(Math.PI * t ** 0.7);
    inGroundPlane(pen, () => { halo(pen, 0, 0, 70, color, 0.6 * power); neon(pen, color, 2.4, power, () => pen.arc(0, 0, 26 + t * 36, 0, 7)); });
    pillarOfLight(pen, color, 30, 120, power * 0.28);
    rising(12, 9, t, (x, up, life, i) => {
      const [px, py, r, alpha] = [x * 42 + wave(life + i * 0.3) * 6, -up * 140, 5 + (i % 3) * 1.6, power * Math.sin(life * Math.PI)];
      halo(pen, px, py, r * 2.4, color, alpha * 0.7);
      pen.fillStyle = css(mix(color, white, 0.7), alpha);
      pen.fillRect(px - r, py - r * 0.32, r * 2, r * 0.64);
      pen.fillRect(px - r * 0.32, py - r, r * 0.64, r * 2);
    });
  },
};

const drop = (color: Rgb): Effect => ({
  frames: 8, perSecond: 9, loop: true, width: 96, height: 156, above: 0.8,
  paint: (pen, t) => {
    const pulse = 0.82 + wave(t) * 0.18;
    inGroundPlane(pen, () => { halo(pen, 0, 0, 46, color, 0.75 * pulse); neon(pen, color, 2, 0.8 * pulse, () => pen.arc(0, 0, 26 + wave(t) * 2, 0, 7)); });
    pillarOfLight(pen, color, 15, 118 * pulse, 0.8);
    rising(7, 4, t, (x, up, life, i) => twinkle(pen, x * 22, -up * 82, 4 + (i % 2) * 2, color, Math.sin(life * Math.PI)));
  },
});

const portal: Effect = {
  frames: 12, perSecond: 12, loop: true, width: 230, height: 240, above: 0.7,
  paint: (pen, t) => {
    const [color, deep] = [hex("#39d6b8"), hex("#1b3f7a")];
    inGroundPlane(pen, () => {
      halo(pen, 0, 0, 114, color, 0.6);
      const pool = pen.createRadialGradient(0, 0, 0, 0, 0, 66);
      pool.addColorStop(0, "#ffffff");
      pool.addColorStop(0.25, css(color));
      pool.addColorStop(1, css(deep, 0.95));
      pen.fillStyle = pool;
      pen.beginPath();
      pen.arc(0, 0, 66, 0, 7);
      pen.fill();
      for (let arm = 0; arm < 5; arm++) {
        pen.strokeStyle = css(mix(color, white, 0.6), 0.75);
        for (let i = 0; i < 16; i++) {
          const [a, r] = [((arm + t) / 5) * Math.PI * 2 + i * 0.17, 10 + i * 3.5];
          pen.lineWidth = 6.5 * Math.sin((i / 16) * Math.PI) + 0.5;
          pen.beginPath();
          pen.arc(0, 0, r, a, a + 0.3);
          pen.stroke();
        }
      }
      neon(pen, color, 3.4, 1, () => pen.arc(0, 0, 68, 0, 7));
      neon(pen, color, 2, 0.8, () => pen.arc(0, 0, 100, 0, 7));
      pen.rotate((-t * Math.PI) / 4);
      trigrams(pen, 92, mix(color, white, 0.6), 0.95);
    });
    pillarOfLight(pen, color, 58, 150, 0.42);
    rising(16, 12, t, (x, up, life, i) => twinkle(pen, x * 62, -up * 130, 4 + (i % 3) * 1.6, color, Math.sin(life * Math.PI)));
  },
};

const dust: Effect = {
  frames: 6, perSecond: 14, loop: false, width: 70, height: 44, above: 0.74,
  paint: (pen, t) => {
    const random = seeded(2);
    for (let i = 0; i < 6; i++) {
      const [x, y, r] = [random(-11, 11) * (1 + t * 1.3), -random(1, 5) - t * random(4, 13), random(5, 9) * (0.55 + easeOut(t) * 0.75)];
      halo(pen, x, y, r * 1.35, hex("#c9b48e"), 0.75 * (1 - t) ** 0.8);
      halo(pen, x - r * 0.25, y - r * 0.3, r * 0.8, hex("#f4e8cc"), 0.8 * (1 - t) ** 0.8);
    }
  },
};

/** A shot that flies to the right, with a tail of light. */
const shot = (color: Rgb, long: number, thick: number, core: (pen: Pen, t: number) => void): Effect => ({
  frames: 4, perSecond: 16, loop: true, width: long * 2 + 20, height: thick * 5, above: 0.5,
  paint: (pen, t) => {
    for (let i = 0; i < 3; i++) ray(pen, -long * (0.1 + 0.12 * i), 0, Math.PI, 0, long * (0.9 - 0.12 * i + 0.1 * wave(t)), thick * (0.7 - i * 0.16), color, 0.35 + 0.2 * i);
    halo(pen, 0, 0, thick * 2, color, 0.7);
    core(pen, t);
  },
});

/** Yellow paper with a red sign: the dead fear it. */
const paper = (pen: Pen): void => {
  pen.fillStyle = "#ffe07a";
  pen.strokeStyle = "#8a4a10";
  pen.lineWidth = 2;
  pen.beginPath();
  pen.rect(-18, -8, 36, 16);
  pen.fill();
  pen.stroke();
  pen.strokeStyle = "#d2301f";
  pen.beginPath();
  for (const x of [-11, -3, 5, 12]) {
    pen.moveTo(x, -5);
    pen.lineTo(x + 3, 0);
    pen.lineTo(x, 5);
  }
  pen.stroke();
};

const bolt = (color: Rgb): ((pen: Pen, t: number) => void) => (pen, t) => {
  ray(pen, 0, 0, 0, -20, 26, 7, mix(color, white, 0.75), 1);
  twinkle(pen, 8, 0, 10 + 3 * wave(t), color, 0.9);
};

/** What bursts around the place where it has come down. */
const burst = (color: Rgb, radius: number): Effect => ({
  frames: 8, perSecond: 18, loop: false, width: radius * 2.4, height: radius * 2.2, above: 0.55,
  paint: (pen, t) => {
    const r = radius * easeOut(t);
    halo(pen, 0, 0, r * 1.1, color, (1 - t) * 0.9);
    for (let i = 0; i < 14; i++) ray(pen, 0, 0, (i / 14) * Math.PI * 2 + 0.3, r * 0.35, r, 6 * (1 - t) + 1, mix(color, white, 0.5), 1 - t);
  },
});

/** What a boat leaves on the water. */
const wake: Effect = {
  frames: 8, perSecond: 10, loop: true, width: 260, height: 200, above: 0.3,
  paint: (pen, t) => {
    for (const side of [-1, 1])
      for (let i = 0; i < 4; i++) {
        const far = (t + i) / 4;
        neon(pen, hex("#bfeaff"), 3 * (1 - far), 0.7 * (1 - far), () => {
          pen.moveTo(side * (52 + 50 * far), -30 + 120 * far);
          pen.quadraticCurveTo(side * (44 + 40 * far), 10 + 110 * far, side * (20 + 30 * far), 26 + 100 * far);
        });
      }
  },
};

export const effects = {
  wake,
  talisman: shot(hex("#ffb84a"), 46, 9, paper),
  arrowLight: shot(hex("#62d6ff"), 52, 7, bolt(hex("#62d6ff"))),
  fireLight: shot(hex("#ff6a3c"), 50, 11, bolt(hex("#ff8a3c"))),
  corpseHit: burst(hex("#ffd24a"), 34),
  corpseFall: burst(hex("#7fe07a"), 64),
  slash1: slash(hex("#ffb84a"), 0.12, 0.5),
  slash2: slash(hex("#52c8ff"), -1.15, 0.72),
  slash3: slash(hex("#ff6a4a"), 0.7, 0.62),
  hit: sparks(hex("#ffa838"), 11, 52),
  critical: sparks(hex("#ff5334"), 17, 84),
  warning: warning(120),
  levelUp,
  heal,
  portal,
  dust,
  drop_white: drop(hex("#e8eef2")),
  drop_green: drop(hex("#62d66a")),
  drop_blue: drop(hex("#4aa8ff")),
  drop_purple: drop(hex("#b86bff")),
  drop_orange: drop(hex("#ff9d2e")),
  drop_red: drop(hex("#ff4b3e")),
} satisfies Readonly<Record<string, Effect>>;

/** The soft spot under everything that stands. */
export const roleShadow = (width: number): Sprite => frameOf({
  frames: 1, perSecond: 1, loop: false, width, height: width * flat, above: 0.5,
  paint: (pen) => inGroundPlane(pen, () => { halo(pen, 0, 0, width / 2, [16, 18, 34], 0.62); halo(pen, 0, 0, width * 0.36, [16, 18, 34], 0.4); }),
}, 0);

/** A drifting cloud, or with a dark colour the shadow of one. */
export const cloud = (seed: number, width: number, color: Rgb = white, alpha = 0.85): Picture => draw(width, width * 0.5, (pen) => {
  const sky = pen.createImageData(width, Math.ceil(width * 0.5));
  const billow = (x: number, y: number): number => {
    const [u, v] = [x * 4 + y * 5 + 9, y * 7 - x * 3 + 9];
    return noise(u, v, seed) * 0.5 + noise(u * 2.1, v * 2.1, seed + 1) * 0.3 + noise(u * 4.7, v * 4.7, seed + 2) * 0.2;
  };
  for (let i = 0; i < sky.data.length; i += 4) {
    const [x, y] = [((i / 4) % width) / width, Math.floor(i / 4 / width) / width];
    const thick = 1 - Math.hypot((x - 0.5) * 2.4, (y - 0.25) * 5) ** 1.6 + (billow(x, y) - 0.5) * 1.3;
    const lit = clamp(0.9 + (billow(x, y) - billow(x - 0.03, y - 0.03)) * 0.9);
    sky.data.set([color[0] * lit, color[1] * lit, Math.min(255, color[2] * (lit + 0.04)), alpha * 255 * smooth(0.02, 0.62, thick)], i);
  }
  pen.putImageData(sky, 0, 0);
});

export const textStyles = {
  normal: { light: hex("#ffffff"), dark: hex("#cfdbe6"), rim: hex("#2b3346"), size: 34 },
  critical: { light: hex("#fff3a0"), dark: hex("#ff8a1e"), rim: hex("#7a1408"), size: 48 },
  hurt: { light: hex("#ffb0a0"), dark: hex("#f0392b"), rim: hex("#4d0a10"), size: 34 },
  heal: { light: hex("#e0ffc4"), dark: hex("#3fc452"), rim: hex("#0e4426"), size: 34 },
  mana: { light: hex("#d8f4ff"), dark: hex("#3d9bf0"), rim: hex("#102c5e"), size: 34 },
  dodge: { light: hex("#f1e8ff"), dark: hex("#a78be0"), rim: hex("#37225e"), size: 36 },
} as const;
export type TextStyle = keyof typeof textStyles;
export const battleWords: Readonly<Record<string, TextStyle>> = { 暴击: "critical", 闪避: "dodge", 格挡: "mana", 免疫: "normal", 会心: "hurt", 吸血: "heal" };

const font = "World Text";
export const useFont = (file: string): void => { GlobalFonts.registerFromPath(file, font); };

/** Digits or words that fly up from a blow: leaning, with a thick dark rim and light from above. */
export function battleText(text: string, style: TextStyle, size: number = textStyles[style].size): Sprite {
  const { light, dark, rim } = textStyles[style];
  const width = [...text].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 255 ? size : size * 0.6), size * 0.6);
  const picture = draw(width, size * 1.4, (pen) => {
    pen.setTransform(1, 0, -0.16, 1, size * 0.36, size * 1.1);
    pen.font = `700 ${size}px "${font}"`;
    pen.lineJoin = "round";
    for (const [grow, color, drop] of [[0.24, css(rim, 0.45), 2.5], [0.19, css(rim), 0], [0.07, css(mix(dark, bone, 0.1)), 0]] as const) {
      pen.lineWidth = size * grow;
      pen.strokeStyle = color;
      pen.strokeText(text, 0, drop);
    }
    const tone = pen.createLinearGradient(0, -size * 0.8, 0, 0);
    tone.addColorStop(0.15, css(light));
    tone.addColorStop(0.55, css(mix(light, dark, 0.45)));
    tone.addColorStop(1, css(dark));
    pen.fillStyle = tone;
    pen.fillText(text, 0, 0);
  });
  return { picture, x: -width / 2, y: -size };
}
