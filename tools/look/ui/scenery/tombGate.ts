import { gear } from "../icons/gear";
import { apart, at, body, bothSides, box, disc, edgeLight, fade, fret, glow, mix, type Pen, paint, shape, trace, write } from "../paint";
import { bronze, gold, patina, stone } from "../palette";
import { cliff, cloud, crags, haze, lantern, type Mood, moon, motes, peaks, pine, rock, type Stage, traveller } from "./kit";

export const moods = {
  night: { sky: ["#071420", "#10303f", "#2b6468", "#7fa899"], far: "#5f9490", near: "#0b1c22", fire: "#ffa640" },
  ember: { sky: ["#180a0c", "#43181a", "#93392a", "#e58a4c"], far: "#a4523a", near: "#1d0a0b", fire: "#ffb648" },
  spirit: { sky: ["#100a22", "#2a1c55", "#5d469a", "#b59ad8"], far: "#7d69b4", near: "#130d28", fire: "#8ff3ff" },
  grotto: { sky: ["#04151a", "#083439", "#147065", "#6fd0a4"], far: "#3f9d8a", near: "#04181a", fire: "#ffd66b" },
} satisfies Record<string, Mood>;

const stage: Stage = { w: 720, h: 1280, wide: false };

/** Cliff sides that close in on the gate. */
function cliffs(pen: Pen, mood: Mood): void {
  const m = rock(mood);
  bothSides(pen, 720, (side) => {
    const wall = shape("M-20 330L34 318L52 352L96 344L118 400L152 408L170 470L214 486L226 560L240 1000L250 1300H-20Z");
    paint(pen, wall, [mix(m.base, m.light, 0.2), m.base, m.dark, m.dark]);
    crags(pen, wall, m, `cliff${side}`, 90);
    edgeLight(pen, wall, fade(m.light, 0.55), 3, 5);
    for (const [x, y, s] of [[26, 322, 24], [58, 352, 17], [104, 346, 26], [150, 410, 19], [196, 482, 20]] as const) pine(pen, x, y + 4, s, m.dark);
  });
}

/** The bronze door of the old tomb, ajar, with light behind it. */
function gate(pen: Pen, mood: Mood): void {
  const m = { ...stone, light: mix(stone.light, mood.far, 0.3), base: mix(stone.base, mood.near, 0.35), dark: mix(stone.dark, mood.near, 0.5) };
  glow(pen, 360, 760, 420, mood.fire, 0.55);
  body(pen, shape("M196 960V520H524V960Z"), m, 12);
  paint(pen, box(262, 588, 196, 372), [mood.fire, "#fff4c4", mood.fire]);
  bothSides(pen, 720, () => {
    const leaf = shape("M262 588L336 604V946L262 962Z");
    body(pen, leaf, { ...patina, base: mix(patina.base, mood.near, 0.25) }, 9);
    trace(pen, shape("M272 606L326 618V930L272 943Z"), fade(bronze.light, 0.7), 3);
    for (const y of [640, 668, 860, 888, 916]) for (const x of [282, 298, 314]) body(pen, disc(x, y + (x - 282) * 0.1, 4), gold, 1);
    trace(pen, disc(299, 812, 14), bronze.line, 8);
    trace(pen, disc(299, 812, 14), [gold.light, gold.dark], 4.5);
    at(pen, 265, 722, () => {
      pen.scale(0.68, 0.86);
      gear.mask(pen);
    });
    body(pen, shape("M206 960V536H250V960Z"), m, 8);
    fret(pen, 210, 560, 40, 28, fade(m.line, 0.6), 3);
    for (let y = 620; y < 900; y += 44) trace(pen, shape(`M216 ${y}H240V${y + 26}H222V${y + 12}`), fade(m.line, 0.5), 3);
    body(pen, shape("M180 980V940H268V980Z"), m, 5);
    lantern(pen, 178, 596, 54, mood.fire);
  });
  body(pen, shape("M128 520Q204 500 236 452H484Q516 500 592 520L580 548H140Z"), { ...m, base: mix("#2f5a60", mood.near, 0.3), dark: mood.near }, 12);
  for (let x = 170; x <= 550; x += 20) trace(pen, shape(`M${360 + (x - 360) * 0.62} 458L${x} 538`), fade(m.line, 0.45), 3);
  body(pen, shape("M224 440H496V458H224Z"), m, 3);
  body(pen, shape("M290 548H430V600H290Z"), bronze, 5);
  trace(pen, box(297, 555, 126, 38), fade(gold.light, 0.7), 1.6);
  write(pen, "玄  陵", 360, 574, { size: 27, align: "center", fill: [gold.light, gold.base], line: bronze.line, lineWidth: 4 });
}

function steps(pen: Pen, mood: Mood): void {
  const m = rock(mood);
  for (let i = 0; i < 11; i++) {
    const [y, half, h] = [962 + i * 15 + i * i * 2.2, 146 + i * 25, 17 + i * 4.5];
    const lit = Math.max(0, 0.62 - i * 0.07);
    paint(pen, box(360 - half, y, half * 2, h * 0.5), [mix(m.light, mood.fire, lit), mix(m.base, mood.fire, lit * 0.8)]);
    paint(pen, box(360 - half, y + h * 0.5, half * 2, h), [mix(m.base, mood.fire, lit * 0.35), m.dark]);
    paint(pen, box(360 - half, y, half * 2, 1.6), fade(mix(m.light, "#ffffff", 0.5), 0.4));
  }
  apart(pen, () => {
    pen.filter = "blur(14px)";
    const beam = pen.createLinearGradient(0, 940, 0, 1240);
    beam.addColorStop(0, fade(mood.fire, 0.75));
    beam.addColorStop(1, fade(mood.fire, 0));
    pen.fillStyle = beam;
    pen.fill(shape("M330 940H390L560 1240H160Z"));
  });
}

function foreground(pen: Pen, mood: Mood): void {
  const m = { ...rock(mood), base: mix(mood.near, mood.far, 0.2), light: mix(mood.near, mood.far, 0.6) };
  bothSides(pen, 720, (side) => {
    const bank = shape("M-10 1010L36 1000L62 1040L104 1046L120 1092L168 1108L184 1160L250 1186L270 1300H-10Z");
    paint(pen, bank, [m.base, m.dark]);
    crags(pen, bank, m, `bank${side}`, 40);
    edgeLight(pen, bank, fade(m.light, 0.7), 2, 3);
    pine(pen, 22, 1006, 40, m.dark);
  });
}

/** The gate with its steps, and those who came for it. */
function approach(pen: Pen, mood: Mood): void {
  gate(pen, mood);
  steps(pen, mood);
  haze(pen, stage, 980, 50, mood.far, 0.2);
  traveller(pen, 288, 1030, 128, mood, "hatted");
  traveller(pen, 362, 1052, 138, mood, "robed");
  traveller(pen, 440, 1026, 118, mood, "scarved");
  lantern(pen, 416, 942, 26, mood.fire);
}

/** Mountains under the moon and the gate of the tomb; 720 x 1280. */
export function tombGate(pen: Pen, mood: Mood = moods.night): void {
  const air = mood.sky[3] ?? mood.far;
  paint(pen, box(0, 0, 720, 1280), mood.sky);
  moon(pen, 360, 208, 132);
  cloud(pen, -60, 250, 330, air, 0.5);
  cloud(pen, 430, 300, 380, air, 0.55);
  peaks(pen, stage, "far", 520, 230, mix(mood.far, air, 0.35), air);
  haze(pen, stage, 520, 120, air, 0.55);
  peaks(pen, stage, "middle", 640, 240, mix(mood.far, mood.near, 0.35), mood.far);
  haze(pen, stage, 650, 130, mood.far, 0.6);
  at(pen, 0, -64, () => {
    cliffs(pen, mood);
    approach(pen, mood);
  });
  foreground(pen, mood);
  at(pen, 60, 420, () => motes(pen, { w: 600, h: 700, wide: false }, "sparks", 46, mood.fire, 1.7));
  paint(pen, box(0, 1000, 720, 280), [fade(mood.near, 0), fade(mood.near, 0.9)]);
}

/** The same gate at the end of a valley, for wide stages. */
export function tombValley(pen: Pen, wide: Stage, mood: Mood): void {
  const { w, h } = wide;
  const [air, k] = [mood.sky[3] ?? mood.far, 0.66];
  paint(pen, box(0, 0, w, h), mood.sky);
  moon(pen, w * 0.26, h * 0.24, 62);
  cloud(pen, w * 0.06, h * 0.34, 300, air, 0.5);
  cloud(pen, w * 0.62, h * 0.22, 340, air, 0.5);
  peaks(pen, wide, "valley far", h * 0.56, 150, mix(mood.far, air, 0.35), air);
  haze(pen, wide, h * 0.58, 70, air, 0.5);
  peaks(pen, wide, "valley near", h * 0.74, 170, mix(mood.far, mood.near, 0.4), mood.far);
  haze(pen, wide, h * 0.8, 90, mood.far, 0.55);
  paint(pen, box(0, h * 0.8, w, h * 0.2), [rock(mood).base, mood.near]);
  for (const side of ["left", "right"] as const) cliff(pen, wide, side, `valley ${side}`, h * 0.3, h * 0.98, w * 0.5 - 130, rock(mood));
  at(pen, w / 2 - 360 * k, h * 0.94 - 1110 * k, () => {
    pen.scale(k, k);
    approach(pen, mood);
  });
  motes(pen, wide, "valley sparks", 40, mood.fire, 1.5);
  paint(pen, box(0, h * 0.84, w, h * 0.16), [fade(mood.near, 0), fade(mood.near, 0.8)]);
}
