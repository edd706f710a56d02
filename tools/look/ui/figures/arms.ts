import { at, box, disc, fade, type Pen, trace } from "../paint";
import type { Material } from "../palette";
import { type Dyes, garment } from "./cloth";
import { edge, folds, form, line, outline } from "./kit";

/** Where an arm is; drawn for the left of the picture, around the pit of the neck. */
export type Pose = "down" | "behind" | "up" | "out" | "across" | "hip";
export type Cut = "wide" | "tight";

const wide: Record<Pose, string> = {
  down: "M-52 12C-88 14 -104 44 -110 84C-118 150 -146 220 -158 330H-82C-76 230 -68 170 -64 110C-66 70 -60 40 -52 12Z",
  behind: "M-52 12C-90 14 -106 58 -114 104C-122 150 -124 190 -108 236C-84 220 -56 190 -50 150L-62 96Z",
  up: "M-52 12C-90 14 -108 50 -116 100C-124 150 -148 206 -144 276C-118 292 -80 284 -60 262C-52 214 -44 176 -30 132L-50 98C-68 108 -80 102 -77 84C-74 60 -64 36 -52 12Z",
  out: "M-52 12C-84 12 -96 38 -102 68L-108 86L-138 68C-152 110 -168 180 -160 254C-136 268 -104 260 -86 242C-76 210 -68 160 -64 110C-64 70 -60 40 -52 12Z",
  across: "M-52 12C-92 16 -110 60 -118 108C-126 160 -124 210 -110 262C-72 286 -24 276 0 250V136C-30 146 -62 138 -70 116C-74 80 -64 42 -52 12Z",
  hip: "M-52 12C-92 16 -116 60 -130 112C-142 160 -148 210 -140 254C-112 262 -86 248 -74 226C-64 204 -56 190 -44 178L-58 148C-76 156 -90 148 -88 130C-84 100 -68 56 -52 12Z",
};

const hems: Record<Pose, string | undefined> = {
  down: undefined,
  behind: undefined,
  up: "M-144 276C-118 292 -80 284 -60 262C-52 214 -44 176 -30 132L-50 98C-46 150 -62 210 -72 246C-90 260 -120 266 -144 254Z",
  out: "M-160 254C-136 268 -104 260 -86 242C-76 210 -68 160 -66 120L-80 130C-86 170 -96 210 -104 224C-120 236 -144 238 -161 232Z",
  across: "M-110 262C-72 286 -24 276 0 250V136H-14C-16 180 -18 214 -22 238C-50 254 -84 250 -116 238Z",
  hip: "M-140 254C-112 262 -86 248 -74 226C-64 204 -56 190 -44 178L-58 148C-62 180 -82 204 -90 216C-104 230 -126 236 -143 230Z",
};

const creases: Record<Pose, readonly string[]> = {
  down: ["-80 50 0, -94 120 7, -104 200 9, -122 330 10", "-66 100 0, -76 190 6, -88 330 8", "-100 80 0, -112 130 6, -122 180 0"],
  behind: ["-72 40 0, -92 90 6, -90 140 0", "-100 80 0, -108 140 6, -100 190 0"],
  up: ["-77 94 0, -92 140 9, -104 190 8, -108 250 0", "-66 106 0, -76 170 8, -84 236 0", "-98 60 0, -112 110 7, -122 170 0", "-80 90 0, -94 96 6, -110 90 0"],
  out: ["-108 90 0, -118 150 8, -134 226 0", "-92 60 0, -92 130 8, -102 210 0", "-132 100 0, -142 160 6, -144 220 0"],
  across: ["-72 120 0, -74 180 8, -86 242 0", "-54 140 0, -46 190 8, -48 236 0", "-96 60 0, -108 120 7, -106 180 0", "-74 116 0, -92 122 6, -112 112 0"],
  hip: ["-88 140 0, -104 170 8, -118 222 0", "-80 60 0, -104 100 7, -116 150 0", "-88 128 0, -106 126 7, -122 116 0"],
};

function wideSleeve(pen: Pen, { main, trim, weave }: Dyes, pose: Pose): void {
  const path = outline(wide[pose]);
  garment(pen, main, wide[pose], true, weave);
  folds(pen, main, ...creases[pose]);
  edge(pen, path, fade(main.light, 0.5), 2.4);
  const hem = hems[pose];
  if (!hem) return;
  form(pen, trim, hem, 5);
  trace(pen, outline(hem), fade(trim.light, 0.28), 1);
}

/** Elbow, middle and wrist of the lower arm. */
const forearms: Record<Pose, string> = {
  down: "-107 134 37, -116 190 31, -116 252 24",
  behind: "-106 128 36, -92 176 30, -60 200 24",
  up: "-108 138 37, -82 110 31, -54 76 23",
  out: "-102 136 37, -116 106 31, -128 74 23",
  across: "-106 138 37, -64 150 31, -18 138 25",
  hip: "-124 122 36, -100 152 30, -66 170 23",
};
const bends: Record<Pose, readonly string[]> = {
  down: ["-88 100 0, -98 132 5, -112 140 0"],
  behind: ["-86 70 0, -94 100 5, -92 130 0"],
  up: ["-84 116 0, -100 128 6, -118 118 0", "-90 88 0, -98 112 5, -92 126 0"],
  out: ["-100 100 0, -106 122 6, -92 134 0"],
  across: ["-84 128 0, -102 130 6, -116 116 0"],
  hip: ["-98 128 0, -114 126 6, -126 108 0"],
};

function tightSleeve(pen: Pen, { main, second, trim, weave }: Dyes, pose: Pose): void {
  const forearm = forearms[pose];
  const [elbow = ""] = forearm.split(", ");
  const [x = 0, y = 0, width = 0] = elbow.split(" ").map(Number);
  const upper = outline(`-54 30 34, -80 42 44, ${(x * 0.92).toFixed(1)} 92 40, ${elbow}`);
  garment(pen, main, upper.op(disc(x, y, width / 2), 2).op(outline(forearm), 2), true, weave);
  folds(pen, main, ...bends[pose], "-98 56 0, -108 90 5, -110 120 0");
  bracer(pen, second, trim, forearm);
}

const halfway = (a: string, b: string): string => {
  const to = b.split(" ").map(Number);
  return a.split(" ").map((v, i) => ((Number(v) + (to[i] ?? 0)) / 2).toFixed(1)).join(" ");
};

function bracer(pen: Pen, leather: Material, trim: Material, forearm: string): void {
  const [elbow = "", middle = "", wrist = ""] = forearm.split(", ");
  const start = halfway(elbow, middle);
  const guard = `${start}, ${middle}, ${wrist}`;
  form(pen, leather, guard, 6);
  for (const [a, b] of [[start, halfway(start, middle)], [halfway(middle, wrist), wrist]] as const) {
    const [from, to] = [halfway(a, halfway(a, b)), halfway(b, halfway(a, b))];
    form(pen, trim, `${from}, ${to}`, 2);
  }
}

/** Where the hand of each pose is, and how it is turned. */
export const grips: Record<Cut, Partial<Record<Pose, readonly [x: number, y: number, turn: number]>>> = {
  wide: { up: [-36, 92, 0.5], out: [-122, 62, -0.2] },
  tight: { up: [-46, 68, 0.5], out: [-130, 62, -0.2], down: [-116, 266, 0], hip: [-56, 170, 1.2], across: [-8, 136, 1.4] },
};

export const arm = (pen: Pen, dyes: Dyes, pose: Pose, cut: Cut): void => (cut === "wide" ? wideSleeve : tightSleeve)(pen, dyes, pose);

/** Hands of the left of the picture. */
export const hands = {
  fist(pen, skin) {
    form(pen, skin, box(-14, -16, 28, 33, 10), 5);
    line(pen, fade(skin.line, 0.7), "M-13 -6H6M-13 2H7M-12 10H6", 1.7);
    form(pen, skin, "12 -10 11, 4 -14 10, -6 -9 8", 3);
  },
  seal(pen, skin) {
    form(pen, skin, "-4 -4 9, -5 -24 8.6, -6 -44 6", 3);
    form(pen, skin, "5 -4 9, 4 -26 8.6, 3 -48 6", 3);
    form(pen, skin, "M-13 -8Q0 -14 13 -8Q16 8 8 18H-9Q-16 6 -13 -8Z", 5);
    form(pen, skin, "14 2 9, 4 0 9, -6 3 7", 3);
  },
  rest(pen, skin) {
    form(pen, skin, "M-11 -14C-16 0 -14 16 -8 28Q-2 38 4 32Q12 18 12 -14Z", 5);
    line(pen, fade(skin.line, 0.6), "M-4 12L-3 30M3 12L3 28", 1.6);
    form(pen, skin, "11 -8 9, 15 4 8, 12 16 5", 3);
  },
} satisfies Record<string, (pen: Pen, skin: Material) => void>;
export type Hand = keyof typeof hands;

export const hand = (pen: Pen, skin: Material, kind: Hand, x: number, y: number, turn = 0): void =>
  at(pen, x, y, () => {
    pen.rotate(turn);
    hands[kind](pen, skin);
  });
