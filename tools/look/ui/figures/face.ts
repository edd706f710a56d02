import { apart, at, disc, edgeLight, fade, glow, mix, type Pen, paint, type Shape, shape, trace } from "../paint";
import type { Material } from "../palette";
import { curve, edge, fill, fine, form, line, onSide, type Spot } from "./kit";

/** The opening of an eye; lengths count from its middle, `tilt` lifts the outer corner. */
export interface Eye {
  readonly width: number;
  readonly open: number;
  readonly low: number;
  readonly tilt: number;
  readonly lash: number;
  readonly wing: number;
  readonly lid?: number;
}

export const eyes = {
  round: { width: 18.5, open: 15.5, low: 12, tilt: 1, lash: 4, wing: 3, lid: 5 },
  almond: { width: 19.5, open: 12.5, low: 10, tilt: 4, lash: 4, wing: 5, lid: 5 },
  phoenix: { width: 20.5, open: 10.5, low: 8.5, tilt: 8, lash: 4, wing: 7, lid: 4 },
  soft: { width: 19, open: 13, low: 11, tilt: -3, lash: 3.6, wing: 3, lid: 5 },
  calm: { width: 19.5, open: 8.5, low: 10, tilt: 3, lash: 4.4, wing: 4, lid: 5 },
  bold: { width: 17, open: 9, low: 7.5, tilt: 3, lash: 3.4, wing: 2, lid: 4 },
  sharp: { width: 18, open: 7.4, low: 6.4, tilt: 6, lash: 3.6, wing: 3, lid: 3.4 },
  open: { width: 16.5, open: 11, low: 8.5, tilt: 0, lash: 3.2, wing: 1.5, lid: 4 },
  tired: { width: 17, open: 6.5, low: 6, tilt: -3, lash: 3, wing: 1, lid: 4.6 },
} satisfies Record<string, Eye>;

/** Thickness, arch, how far the inner end sinks, and how much the outer end tapers. */
export interface Brow {
  readonly thick: number;
  readonly arch: number;
  readonly frown: number;
  readonly length: number;
}

export const brows = {
  willow: { thick: 3.4, arch: 5, frown: 0, length: 18 },
  moth: { thick: 4.6, arch: 3, frown: -3, length: 14 },
  high: { thick: 3.2, arch: 7, frown: 1, length: 18 },
  sword: { thick: 6, arch: 1.5, frown: 5, length: 20 },
  plain: { thick: 5.4, arch: 3.5, frown: 1, length: 18 },
  heavy: { thick: 8, arch: 3, frown: 3, length: 20 },
  worried: { thick: 4.4, arch: 2, frown: -4, length: 17 },
} satisfies Record<string, Brow>;

export const mouths = ["smile", "calm", "grin", "smirk", "stern", "open"] as const;

export interface Face {
  readonly woman: boolean;
  readonly skin: Material;
  readonly eye: Eye;
  readonly iris: string;
  readonly brow: Brow;
  readonly hair: Material;
  readonly mouth: (typeof mouths)[number];
  readonly lips: string;
  /** Half widths at cheek and jaw, and the distance from the eyes to the chin. */
  readonly cheek: number;
  readonly jaw: number;
  readonly chin: number;
  /** Where the face looks: -1 left, 1 right. */
  readonly turn: number;
  readonly old?: boolean;
}

const reach = 13;

/** Where a feature stands on the turned head, and how much it narrows there. */
export function turned(face: Pick<Face, "turn">, x: number): readonly [x: number, narrow: number] {
  const depth = Math.sqrt(Math.max(0.1, 1 - (x / 66) ** 2));
  return [x + face.turn * reach * depth, 1 - (face.turn * reach * x) / 4356 / depth];
}

export function contour({ cheek, jaw, chin, turn }: Face): Shape {
  const far = turn * 4;
  const side = (s: number): Spot[] => [
    [s * (cheek - 2) + far * 0.3, -34],
    [s * cheek + far * 0.4, -8],
    [s * (cheek - 2) + far * 0.7, 16],
    [s * jaw + far * 1.4, chin * 0.62],
    [s * jaw * 0.5 + far * 2.2, chin * 0.92],
  ];
  return curve([[0, -84], [-cheek * 0.75, -66], ...side(-1), [far * 2.6, chin], ...side(1).reverse(), [cheek * 0.75, -66]]);
}

function eyeAt(pen: Pen, face: Face, side: -1 | 1): void {
  const { width: w, open, low, tilt, lash, wing, lid = 0 } = face.eye;
  const [x, narrow] = turned(face, side * 27);
  const [outer, inner] = [[-w, 2 - tilt * 0.6], [w * 0.9, 4 + tilt * 0.25]] as const;
  const top = `${-w * 0.72} ${-open - tilt * 0.3} ${w * 0.34} ${-open * 1.32}`;
  const white = shape(`M${outer.join(" ")}C${top} ${inner.join(" ")}C${w * 0.5} ${low * 1.28} ${-w * 0.5} ${low * 1.3} ${outer.join(" ")}Z`);
  const r = (open + low) * 0.56;
  at(pen, x, 0, () => {
    pen.scale(-side * narrow, 1);
    fill(pen, ["#d9d3da", "#ffffff", "#ffffff"], white);
    apart(pen, () => {
      pen.clip(white);
      const cx = -side * face.turn * 2 - 0.5;
      const ball = disc(cx, low * 0.12 - 0.6, r * 0.92, r * 1.04);
      fill(pen, [mix(face.iris, "#08060c", 0.75), mix(face.iris, "#120a10", 0.2), mix(face.iris, "#fff2d8", 0.6)], ball);
      trace(pen, ball, mix(face.iris, "#0a0508", 0.75), 1.8);
      fill(pen, "#120a10", disc(cx, low * 0.06 - 1, r * 0.34, r * 0.44));
      trace(pen, shape(`M${outer.join(" ")}C${top} ${inner.join(" ")}`), fade("#2a1420", 0.34), 6);
    });
    const tip = `${-w - wing} ${2 - tilt - wing * 0.45}`;
    if (face.woman && !face.old) glow(pen, -w * 0.5, -open * 0.8 - tilt * 0.4, w * 0.9, face.lips, 0.3);
    fill(pen, mix(face.hair.dark, "#1a0c0c", 0.6), `M${tip}C${-w * 0.86} ${-open - tilt * 0.4 - lash * 1.1} ${w * 0.4} ${-open * 1.32 - lash * 1.25} ${inner[0] + 1} ${inner[1] + 0.5}C${top} ${outer.join(" ")}Z`);
    if (face.woman && !face.old) line(pen, mix(face.hair.dark, "#1a0c0c", 0.6), `M${-w * 0.86} ${-open * 0.34 - tilt * 0.4}l${-wing - 2} ${-4 - tilt * 0.2}M${-w * 0.6} ${-open * 0.78 - tilt * 0.3}l${-wing * 0.7 - 1} ${-5}`, 1.8);
    line(pen, fade(face.skin.line, 0.55), `M${-w * 0.94} ${low * 0.55}Q${-w * 0.5} ${low * 1.08} ${w * 0.1} ${low * 1.04}`, 1.4);
    if (lid) line(pen, fade(face.skin.line, 0.5), `M${-w * 0.9} ${-open * 0.72 - lash - lid * 0.4 - tilt * 0.3}Q${-w * 0.1} ${-open * 1.2 - lash - lid * 0.5} ${w * 0.66} ${-open * 0.62 - lash * 0.8}`, 1.3);
    if (face.old) line(pen, fade(face.skin.dark, 0.8), `M${-w * 0.7} ${low + 6}Q0 ${low + 10} ${w * 0.7} ${low + 5}M${-w - 4} -1L${-w - 11} -5M${-w - 4} 4L${-w - 11} 6`, 1.4);
  });
  fill(pen, "#ffffff", disc(x - r * 0.34, -open * 0.42, r * 0.33, r * 0.36));
  fill(pen, fade("#ffffff", 0.75), disc(x + r * 0.34, low * 0.5, r * 0.16));
}

function browAt(pen: Pen, face: Face, side: -1 | 1): void {
  const { thick, arch, frown, length } = face.brow;
  const [x, narrow] = turned(face, side * 28);
  const y = -face.eye.open - face.eye.lash - (face.woman ? 15 : 11);
  at(pen, x, y, () => {
    pen.scale(-side * narrow, 1);
    const m = face.hair;
    fill(pen, fade(mix(m.base, m.dark, 0.6), 0.95), `M${-length - 2} ${2 - frown * 0.6}Q${-length * 0.3} ${-arch - thick * 0.9} ${length - 2} ${frown - thick * 0.5}Q${length + 1} ${frown + thick * 0.5} ${length - 3} ${frown + thick * 0.5}Q${-length * 0.2} ${-arch + thick * 0.35} ${-length - 2} ${2 - frown * 0.6}Z`);
  });
}

function nose(pen: Pen, face: Face): void {
  const [x] = turned(face, 0);
  const [tip, y] = [x + face.turn * 5, face.chin * 0.4];
  const size = face.woman ? 1 : 1.3;
  fill(pen, fade(face.skin.dark, 0.5), `M${tip - 5 * size} ${y + 1}Q${tip} ${y + 5 * size} ${tip + 6 * size} ${y}Q${tip + 2} ${y + 2.4} ${tip - 5 * size} ${y + 1}Z`);
  line(pen, fade(face.skin.line, 0.6), `M${tip - 3 * size} ${y + 2}Q${tip} ${y + 3.6} ${tip + 3 * size} ${y + 1.6}`, 1.5);
  const from = face.turn < 0 ? -1 : 1;
  if (!face.woman) line(pen, fade(face.skin.dark, 0.6), `M${x + from * 5} -2Q${x + from * 4} ${y * 0.5} ${tip + from * 6.5} ${y - 4}`, 1.6);
  fill(pen, fade("#ffffff", 0.7), disc(tip - 1, y - 5, 1.8, 2.6));
}

function mouth(pen: Pen, face: Face): void {
  const [x, narrow] = turned(face, 0);
  const y = face.chin * 0.655;
  const w = face.woman ? 10 : 13;
  at(pen, x + face.turn * 3, y, () => {
    pen.scale(narrow, 1);
    const lip = mix(face.skin.line, face.lips, 0.35);
    if (face.mouth === "open" || face.mouth === "grin") {
      const deep = face.mouth === "grin" ? 7 : 9;
      const hole = shape(`M${-w} -1Q0 2.4 ${w} -1Q${w * 0.7} ${deep} 0 ${deep}Q${-w * 0.7} ${deep} ${-w} -1Z`);
      fill(pen, "#7a2430", hole);
      apart(pen, () => {
        pen.clip(hole);
        fill(pen, "#ffffff", `M${-w} -3H${w}V3Q0 5 ${-w} 3Z`);
        fill(pen, "#e8808a", disc(0, deep + 1, w * 0.6, 3.6));
      });
      line(pen, lip, hole, 1.5);
      return;
    }
    const curl = { smile: 3, calm: 0.6, smirk: 1.6, stern: -2 }[face.mouth];
    const lift = face.mouth === "smirk" ? 3 : 0;
    if (face.woman) {
      fill(pen, [face.lips, mix(face.lips, "#ffffff", 0.25)], `M${-w * 0.86} ${-curl * 0.4}Q${-w * 0.3} -4 0 -2.2Q${w * 0.3} -4 ${w * 0.86} ${-curl * 0.4 - lift}Q${w * 0.4} 6 0 6Q${-w * 0.4} 6 ${-w * 0.86} ${-curl * 0.4}Z`);
      fill(pen, fade("#ffffff", 0.5), disc(-1.5, 3, 2.8, 1.2));
    }
    line(pen, lip, `M${-w} ${-curl}Q${-w * 0.5} ${curl * 0.7 + 0.6} 0 ${curl * 0.5}Q${w * 0.5} ${curl * 0.7 + 0.6} ${w} ${-curl - lift}`, 1.8);
    if (!face.woman) line(pen, fade(face.skin.dark, 0.75), "M-5 7.5Q0 9.5 5 7.5", 1.8);
  });
}

function ear(pen: Pen, { skin, cheek, turn }: Face, side: -1 | 1): void {
  onSide(pen, side, () => {
    pen.translate(-cheek + turn * 2 * -side, 0);
    form(pen, skin, "M6 -8C-8 -16 -14 2 -8 16C-5 28 4 30 8 22Z", 5);
    line(pen, fade(skin.line, 0.5), "M-3 -2Q-7 8 0 16", 1.5);
  });
}

/** The face without hair, around the middle between the eyes. */
export function drawFace(pen: Pen, face: Face): void {
  const path = contour(face);
  const { skin } = face;
  for (const side of [-1, 1] as const) ear(pen, face, side);
  trace(pen, path, skin.line, fine(pen, 4, 1.7));
  paint(pen, path, [mix(skin.light, skin.base, 0.3), mix(skin.light, skin.base, 0.5), skin.base], false);
  edge(pen, path, fade(skin.dark, 0.42), -13);
  edgeLight(pen, path, fade(skin.dark, 0.35), -4, 10);
  apart(pen, () => {
    pen.clip(path);
    for (const side of [-1, 1]) glow(pen, turned(face, side * 36)[0], 24, 20, "#ff6f61", face.woman ? 0.38 : 0.2);
  });
  for (const side of [-1, 1] as const) eyeAt(pen, face, side);
  nose(pen, face);
  mouth(pen, face);
  for (const side of [-1, 1] as const) browAt(pen, face, side);
}
