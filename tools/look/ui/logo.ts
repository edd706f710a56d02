import { apart, between, disc, dropShadow, edgeLight, fade, grain, type Pen, paint, random, type Shape, shape, trace, write } from "./paint";
import { cinnabar, ink, type Material } from "./palette";

/** Strokes of the brush as "x y width" points on a square of 100. */
const letters: Record<string, readonly string[]> = {
  穹: [
    "46 -4 5, 53 3 13, 55 10 10",
    "12 13 7, 12 22 12, 8 32 7",
    "12 18 10, 40 15 8, 82 11 10, 94 12 15, 89 23 10, 82 31 2",
    "40 22 10, 30 33 8, 13 42 2",
    "59 21 4, 70 29 10, 84 38 13",
    "26 50 10, 45 47 8, 70 45 10, 74 50 11, 70 61 7",
    "31 63 6, 50 61 7, 69 59 7",
    "31 62 7, 25 77 10, 28 81 10, 50 78 8, 76 75 10, 81 80 13, 77 92 12, 67 101 11, 54 95 6, 46 88 2",
  ],
  岚: [
    "50 -9 14, 51 8 11, 51 23 9",
    "17 4 13, 16 16 10, 18 25 10, 50 23 8, 80 21 9",
    "83 0 14, 83 14 11, 81 30 7",
    "22 40 11, 23 58 11, 17 78 8, 0 102 2",
    "23 43 9, 50 39 8, 74 36 12, 77 46 11, 78 66 10, 84 88 12, 95 98 13, 102 92 8, 102 73 2",
    "62 49 11, 52 64 8, 31 84 2",
    "34 53 4, 48 66 9, 62 82 14",
  ],
  秘: [
    "36 -2 13, 25 6 10, 6 12 3",
    "-2 32 10, 15 30 8, 38 25 12",
    "21 8 9, 22 40 10, 22 75 11, 21 103 4",
    "20 35 7, 11 53 6, -6 72 2",
    "26 42 3, 31 48 8, 35 54 9",
    "49 45 4, 49 57 10, 44 71 11",
    "60 33 10, 60 58 8, 65 80 10, 77 91 12, 89 90 12, 94 79 8, 93 62 2",
    "58 4 4, 68 14 11, 73 23 13",
    "93 7 13, 85 38 8, 70 66 7, 44 98 2",
    "93 40 4, 101 54 11, 104 67 12",
  ],
  卷: [
    "24 2 4, 32 10 11, 35 17 11",
    "75 -3 13, 68 9 9, 60 18 3",
    "16 27 11, 40 24 8, 81 19 13",
    "1 46 12, 30 42 9, 70 38 9, 99 35 15",
    "50 -8 13, 47 20 10, 34 47 8, 0 72 2",
    "59 40 4, 73 51 10, 90 62 15, 106 63 3",
    "32 64 8, 48 62 7, 62 60 10, 64 66 11, 60 78 10, 49 77 3",
    "32 62 10, 30 80 10, 35 94 11, 58 99 10, 80 97 13, 88 88 9, 87 75 2",
  ],
  霁: [
    "23 1 10, 45 -1 7, 78 -5 12",
    "11 11 6, 11 20 12, 7 31 8",
    "12 16 9, 40 13 7, 84 9 9, 95 11 14, 88 21 9, 80 28 2",
    "50 0 8, 50 18 9, 50 35 5",
    "24 21 3, 36 25 8",
    "23 32 3, 35 36 8",
    "63 19 3, 75 22 8",
    "63 30 3, 75 33 8",
    "4 53 12, 40 48 8, 97 43 14",
    "71 48 9, 54 62 7, 6 81 2",
    "28 54 4, 52 65 9, 84 78 14, 102 78 3",
    "34 79 10, 33 90 8, 18 107 2",
    "67 76 11, 67 91 11, 66 110 4",
  ],
  川: ["19 4 15, 21 40 12, 17 68 9, -2 101 2", "51 14 15, 51 50 12, 50 84 5", "83 -2 17, 85 50 14, 84 106 4"],
  游: [
    "7 2 4, 17 10 12, 20 16 12",
    "0 32 4, 11 39 12, 14 45 11",
    "3 96 14, 11 80 11, 24 55 2",
    "39 -3 4, 46 5 11, 48 12 11",
    "25 27 9, 40 24 8, 61 19 12",
    "41 47 7, 49 45 7, 58 43 11, 57 66 10, 53 89 10, 46 94 9, 35 84 2",
    "41 26 9, 39 50 9, 33 75 8, 17 101 2",
    "73 -5 12, 69 11 9, 59 32 2",
    "69 18 7, 81 16 7, 102 11 13",
    "67 39 8, 79 37 7, 95 33 13, 89 44 8, 80 52 4",
    "80 50 7, 85 66 11, 84 89 11, 77 101 10, 64 91 2",
    "62 68 10, 79 64 8, 105 60 13",
  ],
  侠: [
    "28 -4 14, 21 23 10, 12 41 7, -3 58 2",
    "18 32 8, 19 65 12, 17 106 4",
    "35 23 10, 56 19 8, 95 14 14",
    "39 31 4, 46 40 11, 48 49 11",
    "90 26 12, 86 37 9, 77 50 3",
    "28 62 12, 56 57 9, 104 51 15",
    "63 -9 14, 65 30 11, 62 62 11, 48 84 8, 24 105 2",
    "64 60 4, 75 79 11, 92 96 16, 108 97 3",
  ],
};

/** Where the four letters stand on 560 x 240: left, top, width, height. */
type Place = readonly [x: number, y: number, width: number, height: number];

interface Edition {
  readonly places: readonly Place[];
  readonly motto: string;
}

const editions = {
  穹岚秘卷: { places: [[20, 24, 134, 190], [168, 30, 106, 140], [298, 26, 106, 144], [424, 26, 118, 186]], motto: "古墓奇谈" },
  霁川游侠: { places: [[20, 24, 128, 180], [172, 30, 96, 138], [290, 28, 112, 140], [426, 32, 116, 176]], motto: "山水江湖" },
} satisfies Record<string, Edition>;

export type GameName = keyof typeof editions;

type Point = readonly [x: number, y: number, width: number];

/** The area that a brush covers along the points, with a slightly dry edge. */
function stroke(points: readonly Point[], next: () => number): Shape {
  const at = (i: number): Point => points[Math.max(0, Math.min(points.length - 1, i))] ?? [0, 0, 0];
  const path: Point[] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    for (let t = 0; t < 1; t += 0.125) path.push([between(a[0], b[0], c[0], d[0], t), between(a[1], b[1], c[1], d[1], t), b[2] + (c[2] - b[2]) * t]);
  }
  path.push(at(points.length - 1));
  const [left, right]: [string[], string[]] = [[], []];
  path.forEach(([x, y, width], i) => {
    const [before, after] = [path[Math.max(0, i - 1)] ?? [x, y, 0], path[Math.min(path.length - 1, i + 1)] ?? [x, y, 0]];
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
    const k = (width / 2 + (next() - 0.5) * 0.6) / (Math.hypot(dx, dy) || 1);
    left.push(`${x - dy * k} ${y + dx * k}`);
    right.unshift(`${x + dy * k} ${y - dx * k}`);
  });
  const outline = shape(`M${[...left, ...right].join("L")}Z`);
  return points.slice(1, -1).reduce((all, [x, y, width]) => all.op(disc(x, y, width * 0.5), 2), outline);
}

function letter(name: string, [left, top, width, height]: Place): Shape {
  const next = random(name);
  const heavy = Math.min(width, height) / 72;
  const point = (text: string): Point => {
    const [x = 0, y = 0, thick = 0] = text.split(" ").map(Number);
    return [left + (x * width) / 100, top + (y * height) / 100, thick * heavy];
  };
  const strokes = (letters[name] ?? []).map((text) => stroke(text.split(", ").map(point), next));
  return strokes.reduce((all, part) => all.op(part, 2), shape(""));
}

const metal: Material = { light: "#fff6c8", base: "#f0b848", dark: "#a8521a", line: "#2a0f08" };

/** The name of the game, brushed and cast; draws on 560 x 240. */
function brushed(pen: Pen, name: string, places: readonly Place[]): void {
  const word = places.map((place, i) => letter(name[i] ?? "", place)).reduce((all, part) => all.op(part, 2));
  dropShadow(pen, word, 7, 0.9);
  trace(pen, word, ink, 17);
  trace(pen, word, [cinnabar.base, cinnabar.dark], 10);
  trace(pen, word, metal.line, 5);
  paint(pen, word, [metal.light, "#ffd970", metal.base, metal.dark]);
  grain(pen, word, 0.22);
  edgeLight(pen, word, fade(metal.line, 0.75), -2.6, 3.6);
  edgeLight(pen, word, "#fffbe0", 1.5, 1.3);
}

function ribbon(pen: Pen, text: string): void {
  const plate = shape("M176 194H384L376 211L384 228H176L184 211Z");
  dropShadow(pen, plate, 3, 0.7);
  trace(pen, plate, ink, 5);
  paint(pen, plate, [cinnabar.base, cinnabar.dark]);
  trace(pen, shape("M184 198.5H376M184 223.5H376"), fade(metal.light, 0.7), 1.2);
  [...text].forEach((sign, i) => write(pen, sign, 214 + i * 44, 211, { size: 22, align: "center", fill: "#ffe9cf" }));
}

export function logo(pen: Pen, w: number, h: number, name: GameName = "穹岚秘卷"): void {
  const k = Math.min(w / 560, h / 240);
  const { places, motto } = editions[name];
  apart(pen, () => {
    pen.translate((w - 560 * k) / 2, (h - 240 * k) / 2);
    pen.scale(k, k);
    brushed(pen, name, places);
    ribbon(pen, motto);
  });
}
