import { createCanvas, ImageData } from "@napi-rs/canvas";
import { clamp, noise, type Picture, smooth } from "./paint.js";
import { mix, type Rgb } from "./palette.js";
import { type Mesh, type Place, product, turn, unit } from "./shapes.js";

/** What has settled on everything that looks up: snow, moss, dust; in patches when `cover` is below 1. */
export interface Cap {
  readonly color: Rgb;
  readonly cover: number;
}

export interface Material {
  readonly color: Rgb;
  readonly gloss?: number;
  readonly glow?: number;
  readonly alpha?: number;
  readonly cap?: Cap;
  readonly pattern?: (x: number, y: number, z: number) => Rgb | undefined;
}

export interface Solid {
  readonly mesh: Mesh;
  readonly material: Material;
  readonly place: Place;
  readonly layer?: string;
}

/** A picture and where its top left corner lies, seen from the point on the ground that it stands on. */
export interface Sprite {
  readonly picture: Picture;
  readonly x: number;
  readonly y: number;
}

export interface Camera {
  /** Pixels that a unit of height and a unit of depth take on the screen. */
  readonly up: number;
  readonly ground: number;
  readonly outline: number;
}

export const roleCamera: Camera = { up: 0.87, ground: 0.5, outline: 1 };
export const propCamera: Camera = { up: 0.85, ground: 0.7, outline: 0.6 };

const samples = 2;
const light = unit([-0.55, 0.72, 0.5]);
const glint = unit([-0.45, 0.75, 0.9]);

/** Per sample: the closeness to the viewer, whose solid it is, and where in which triangle it lies. */
const buffer = {
  depth: new Float32Array(0), owner: new Int16Array(0), color: new Float32Array(0),
  triangle: new Uint16Array(0), first: new Float32Array(0), second: new Float32Array(0),
};

function clear(samplesNeeded: number): void {
  if (buffer.depth.length < samplesNeeded) {
    buffer.depth = new Float32Array(samplesNeeded);
    buffer.owner = new Int16Array(samplesNeeded);
    buffer.triangle = new Uint16Array(samplesNeeded);
    buffer.first = new Float32Array(samplesNeeded);
    buffer.second = new Float32Array(samplesNeeded);
    buffer.color = new Float32Array(samplesNeeded * 4);
  }
  buffer.depth.fill(-1e9, 0, samplesNeeded);
  buffer.owner.fill(-1, 0, samplesNeeded);
  buffer.color.fill(0, 0, samplesNeeded * 4);
}

interface Frame {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

interface Projected {
  /** x and y on the screen and the closeness to the viewer, per point. */
  readonly screen: Float32Array;
  readonly normals: Float32Array;
}

function project({ mesh, place }: Solid, facing: Place, camera: Camera): Projected {
  const screen = new Float32Array(mesh.points.length);
  const normals = new Float32Array(mesh.points.length);
  const [a, b, c, dx, d, e, f, dy, g, h, i, dz] = product(facing, place);
  for (let k = 0; k < screen.length; k += 3) {
    const [px, py, pz] = [mesh.points[k]!, mesh.points[k + 1]!, mesh.points[k + 2]!];
    const y = d * px + e * py + f * pz + dy;
    const z = g * px + h * py + i * pz + dz;
    screen[k] = (a * px + b * py + c * pz + dx) * samples;
    screen[k + 1] = (z * camera.ground - y * camera.up) * samples;
    screen[k + 2] = (y * camera.ground + z * camera.up) * samples;
    const [nx, ny, nz] = [mesh.normals[k]!, mesh.normals[k + 1]!, mesh.normals[k + 2]!];
    normals[k] = a * nx + b * ny + c * nz;
    normals[k + 1] = d * nx + e * ny + f * nz;
    normals[k + 2] = g * nx + h * ny + i * nz;
  }
  return { screen, normals };
}

function frameOf(projected: readonly Projected[]): Frame {
  let [left, top, right, bottom] = [1e9, 1e9, -1e9, -1e9];
  for (const { screen } of projected) {
    for (let k = 0; k < screen.length; k += 3) {
      left = Math.min(left, screen[k]!);
      right = Math.max(right, screen[k]!);
      top = Math.min(top, screen[k + 1]!);
      bottom = Math.max(bottom, screen[k + 1]!);
    }
  }
  const snap = (value: number): number => Math.floor(value / samples) * samples;
  const margin = 2 * samples;
  return {
    left: snap(left) - margin,
    top: snap(top) - margin,
    width: snap(right - snap(left)) + 2 * margin + samples,
    height: snap(bottom - snap(top)) + 2 * margin + samples,
  };
}

function fill({ triangles, thin }: Mesh, { screen }: Projected, solid: number, { left, top, width, height }: Frame): void {
  const { depth, owner, triangle, first, second } = buffer;
  for (let t = 0; t < triangles.length; t += 3) {
    const a = triangles[t]! * 3;
    const b = triangles[t + 1]! * 3;
    const c = triangles[t + 2]! * 3;
    // Half a sample off, so that whole numbers are the middles of samples.
    const ax = screen[a]! - left - 0.5;
    const ay = screen[a + 1]! - top - 0.5;
    const bx = screen[b]! - left - 0.5;
    const by = screen[b + 1]! - top - 0.5;
    const cx = screen[c]! - left - 0.5;
    const cy = screen[c + 1]! - top - 0.5;
    const area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
    if (area === 0 || (area > 0 && !thin)) continue;
    const x1 = Math.min(width - 1, Math.floor(Math.max(ax, bx, cx)));
    const y1 = Math.min(height - 1, Math.floor(Math.max(ay, by, cy)));
    const x0 = Math.max(0, Math.ceil(Math.min(ax, bx, cx)));
    for (let y = Math.max(0, Math.ceil(Math.min(ay, by, cy))); y <= y1; y++) {
      for (let x = x0; x <= x1; x++) {
        const wa = ((bx - x) * (cy - y) - (by - y) * (cx - x)) / area;
        if (wa < 0) continue;
        const wb = ((cx - x) * (ay - y) - (cy - y) * (ax - x)) / area;
        if (wb < 0 || wa + wb > 1) continue;
        const near = wa * screen[a + 2]! + wb * screen[b + 2]! + (1 - wa - wb) * screen[c + 2]!;
        const i = y * width + x;
        if (near <= depth[i]!) continue;
        depth[i] = near;
        owner[i] = solid;
        triangle[i] = t / 3;
        first[i] = wa;
        second[i] = wb;
      }
    }
  }
}

/** Neighbours that lie before a pixel take light from it, most of all those towards the light. */
const blockerX = [-3, -6, -2, 5, -7, 4];
const blockerY = [-4, -9, -12, -5, 2, 5];
const blockerWeight = [0.3, 0.3, 0.2, 0.15, 0.15, 0.1];

function openness(x: number, y: number, frame: Frame): number {
  const { depth } = buffer;
  const here = depth[y * frame.width + x]! + 3;
  let open = 1;
  for (let n = 0; n < 6; n++) {
    const px = x + blockerX[n]!;
    const py = y + blockerY[n]!;
    if (px < 0 || py < 0 || px >= frame.width || py >= frame.height) continue;
    const ahead = depth[py * frame.width + px]! - here;
    if (ahead > 0) open -= blockerWeight[n]! * clamp(ahead / 8) * clamp(2.2 - ahead / 40);
  }
  return open;
}

/** Thin dark lines where one part ends before another. */
function seam(i: number, frame: Frame): number {
  const { depth } = buffer;
  const nearest = Math.max(depth[i - 1]!, depth[i + 1]!, depth[i - frame.width]!, depth[i + frame.width]!);
  return clamp((nearest - depth[i]! - 5) / 6);
}

const settled = ({ cover }: Cap, ny: number, x: number, z: number): number =>
  clamp((ny - 0.5) * 5) * (cover >= 1 ? 1 : smooth(1 - cover, 1.2 - cover, noise(x / 16 + 50, z / 12 + 50, 7) * 0.7 + noise(x / 4 + 50, z / 4 + 50, 8) * 0.3));

function shadeSample(x: number, y: number, frame: Frame, { mesh, material }: Solid, { normals }: Projected, camera: Camera): void {
  const i = y * frame.width + x;
  const { triangles, marks } = mesh;
  const t = buffer.triangle[i]! * 3;
  const a = triangles[t]! * 3;
  const b = triangles[t + 1]! * 3;
  const c = triangles[t + 2]! * 3;
  const wa = buffer.first[i]!;
  const wb = buffer.second[i]!;
  const wc = 1 - wa - wb;
  let nx = wa * normals[a]! + wb * normals[b]! + wc * normals[c]!;
  let ny = wa * normals[a + 1]! + wb * normals[b + 1]! + wc * normals[c + 1]!;
  let nz = wa * normals[a + 2]! + wb * normals[b + 2]! + wc * normals[c + 2]!;
  const turned = mesh.thin && !mesh.foliage && ny * camera.ground + nz * camera.up < 0 ? -1 : 1;
  const length = turned * Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
  nx /= length;
  ny /= length;
  nz /= length;
  const mx = wa * marks[a]! + wb * marks[b]! + wc * marks[c]!;
  const my = wa * marks[a + 1]! + wb * marks[b + 1]! + wc * marks[c + 1]!;
  const mz = wa * marks[a + 2]! + wb * marks[b + 2]! + wc * marks[c + 2]!;
  const own = material.pattern?.(mx, my, mz) || material.color;
  const base = material.cap && ny > 0.5 ? mix(own, material.cap.color, settled(material.cap, ny, mx, mz)) : own;
  const glow = material.glow ?? 0;
  const gloss = material.gloss ?? 0;
  const open = openness(x, y, frame);
  const facing = nx * light[0] + ny * light[1] + nz * light[2];
  const lit = clamp(0.46 + facing * 0.66) * (0.3 + 0.7 * open);
  const tone = lit * lit * (3 - 2 * lit) * (1 - glow) + glow;
  const edge = 1 - clamp(ny * camera.ground + nz * camera.up);
  const rim = edge * edge * edge * clamp(0.3 - nx * 0.6 + ny * 0.6) * 0.55 * open;
  const shine = gloss && gloss * clamp(nx * glint[0] + ny * glint[1] + nz * glint[2]) ** (8 + gloss * 30) * open;
  const line = (1 - seam(i, frame) * 0.55 * (1 - glow)) * (1.08 - 0.16 * (y / frame.height));
  const { color } = buffer;
  const k = i * 4;
  color[k] = (base[0] * (0.38 + 0.76 * tone) + (70 + base[0] * 0.5) * rim + 235 * shine) * line;
  color[k + 1] = (base[1] * (0.32 + 0.78 * tone) + (66 + base[1] * 0.5) * rim + 225 * shine) * line;
  color[k + 2] = (base[2] * (0.46 + 0.58 * tone) + (60 + base[2] * 0.5) * rim + 200 * shine) * line;
  color[k + 3] = material.alpha ?? 1;
}

function outline(frame: Frame, strength: number): void {
  const { owner, color } = buffer;
  for (let y = 2; y < frame.height - 2; y++) {
    for (let x = 2; x < frame.width - 2; x++) {
      const i = y * frame.width + x;
      if (owner[i] !== -1) continue;
      for (const j of [i - 1, i + 1, i - frame.width, i + frame.width, i - 2, i + 2, i - 2 * frame.width, i + 2 * frame.width]) {
        if (!(owner[j]! >= 0) || color[j * 4 + 3]! < 0.9) continue;
        color[i * 4] = color[j * 4]! * 0.2 + 14;
        color[i * 4 + 1] = color[j * 4 + 1]! * 0.17 + 8;
        color[i * 4 + 2] = color[j * 4 + 2]! * 0.2 + 14;
        color[i * 4 + 3] = 0.8 * strength;
        break;
      }
    }
  }
}

function develop(frame: Frame): Picture {
  const [width, height] = [frame.width / samples, frame.height / samples];
  const data = new Uint8ClampedArray(width * height * 4);
  const { color } = buffer;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      let [red, green, blue, alpha] = [0, 0, 0, 0];
      for (let s = 0; s < samples * samples; s++) {
        const i = ((y * samples + Math.floor(s / samples)) * frame.width + x * samples + (s % samples)) * 4;
        const a = color[i + 3]!;
        red += Math.min(255, color[i]!) * a;
        green += Math.min(255, color[i + 1]!) * a;
        blue += Math.min(255, color[i + 2]!) * a;
        alpha += a;
      }
      if (alpha === 0) continue;
      const k = (y * width + x) * 4;
      data[k] = red / alpha;
      data[k + 1] = green / alpha;
      data[k + 2] = blue / alpha;
      data[k + 3] = (alpha * 255) / (samples * samples);
    }
  }
  const canvas = createCanvas(width, height);
  canvas.getContext("2d").putImageData(new ImageData(data, width, height), 0, 0);
  return canvas;
}

/** Solids of this layer are never seen, but hide what stands behind them. */
export const mask = "mask";

/** Draws the solids turned to the left by `yaw` degrees; with `layer`, only that layer's, cut out where the body stands before them. */
export function render(solids: readonly Solid[], yaw = 0, camera: Camera = roleCamera, layer?: string): Sprite {
  const present = solids.filter((solid) => !layer || [layer, "body", mask].includes(solid.layer ?? ""));
  const seen = present.map((solid) => solid.layer !== mask && (!layer || solid.layer === layer));
  if (!seen.includes(true)) return { picture: createCanvas(1, 1), x: 0, y: 0 };
  const facing = turn(0, yaw);
  const projected = present.map((solid) => project(solid, facing, camera));
  const frame = frameOf(projected.filter((_, i) => seen[i]));
  clear(frame.width * frame.height);
  present.forEach(({ mesh }, i) => fill(mesh, projected[i]!, i, frame));
  for (let y = 0, i = 0; y < frame.height; y++) {
    for (let x = 0; x < frame.width; x++, i++) {
      const owner = buffer.owner[i]!;
      if (owner < 0) continue;
      if (seen[owner]) shadeSample(x, y, frame, present[owner]!, projected[owner]!, camera);
      else buffer.owner[i] = -2;
    }
  }
  outline(frame, camera.outline);
  return { picture: develop(frame), x: frame.left / samples, y: frame.top / samples };
}
