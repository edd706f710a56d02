/*
 * Paints rank badges, rank names, task panels, stage marks and turning rays. A badge is built from
 * the number in the picture's name, which is split into a school and a step; a name picture looks
 * the same kind of id up in the ranks table. The task panel has one painter for its two states,
 * and the rays are drawn anew from a time t.
 */
import ranks from "../../../content/rows/ranks";
import { type Drawings, framesTo, lettered } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { honour } from "../ui/marks";
import { apart, at, body, bothSides, box, disc, edgeLight, fade, glow, mix, type Pen, paint, rhomb, shape, star, trace, washer } from "../ui/paint";
import { azure, bronze, cinnabar, dusk, gold, ink, jade, lacquer, type Material, steel, violet } from "../ui/palette";

/** The sign and the metal of each school. */
const schools: readonly (readonly [sign: IconName, m: Material])[] = [
  ["shovel", bronze],
  ["rope", steel],
  ["pickaxe", azure],
  ["seal", violet],
  ["claw", gold],
];

/** The badge of a rank: the school's sign on a shield with wings, which grow with the rank, and a star for each step. */
function badge(pen: Pen, w: number, h: number, id: number): void {
  // The hundreds give the school and the rest the step: 304 is school 3, step 4.
  const [school, step] = [Math.floor(id / 100), id % 100];
  // Schools count from 1 and the list from 0. A school outside the list, such as 0 for an id below
  // 100, gets a golden medal instead.
  const [sign, m] = schools[school - 1] ?? ["medal", gold];
  const [x, y] = [w / 2, h * 0.46];
  glow(pen, x, y, h * 0.6, m.base, 0.55);
  bothSides(pen, w, () => {
    // School 1 has 3 feathers and school 5 has 7. Only the left wing's coordinates are given;
    // bothSides takes care of the other.
    for (let feather = 0; feather < 2 + school; feather++) {
      // Each further feather is 9 shorter and sits 17 lower. For school 5 the reach goes from 87
      // down to 33. The tip lies at x - 46 - reach, so the longest one needs 133 units beside the
      // middle.
      const [reach, drop] = [52 + 7 * school - feather * 9, -34 + feather * 17];
      const from = `${x - 30} ${y + drop * 0.7 + 12}`;
      body(pen, shape(`M${from}Q${x - 50 - reach * 0.4} ${y + drop - 22} ${x - 46 - reach} ${y + drop - 26}Q${x - 42 - reach * 0.6} ${y + drop + 16} ${from}Z`), m, 4);
    }
  });
  // Shield and wings use fixed units, not shares of w and h, so a smaller picture would cut them
  // off rather than shrink them.
  const shield = `M${x} ${y - 76}L${x + 58} ${y - 52}V${y + 14}Q${x + 54} ${y + 50} ${x} ${y + 78}Q${x - 54} ${y + 50} ${x - 58} ${y + 14}V${y - 52}Z`;
  body(pen, shape(shield), m, 9);
  // The same outline drawn smaller, by 12 at the sides and 16 at the top and the foot, so that a
  // metal border stays visible around the red field.
  const field = shape(`M${x} ${y - 60}L${x + 46} ${y - 42}V${y + 12}Q${x + 42} ${y + 40} ${x} ${y + 62}Q${x - 42} ${y + 40} ${x - 46} ${y + 12}V${y - 42}Z`);
  paint(pen, field, [mix(cinnabar.dark, ink, 0.1), mix(cinnabar.dark, ink, 0.65)]);
  edgeLight(pen, field, fade(ink, 0.8), 3, 6);
  at(pen, x - 38, y - 44, () => icon(pen, 76, 76, sign));
  for (let i = 0; i < step; i++) {
    // Centres the row of stars for odd and even counts. Three steps give -1, 0 and 1, so x moves
    // by -32, 0 and 32, and the outer two stand 6 units higher; two steps give -0.5 and 0.5. Step
    // 0 draws none.
    const from = i - (step - 1) / 2;
    body(pen, star(x + from * 32, y + 82 - Math.abs(from) * 6, 17, 8), gold, 3);
  }
}

/** A task: its text above on a light ground, what it brings and how far it is on a dark one. */
function task(pen: Pen, w: number, h: number, isDone: boolean): void {
  const path = box(2, 2, w - 4, h - 4, 10);
  paint(pen, path, [lacquer.base, mix(lacquer.dark, ink, 0.3)]);
  apart(pen, () => {
    // The light header is a plain box; the clip gives it the panel's round corners. The outline is
    // traced after this block, on top of the header's edge.
    pen.clip(path);
    const [light, dark] = isDone ? ["#a3552a", "#6b2c18"] : ["#cfdfc6", "#9fb99b"];
    paint(pen, box(0, 0, w, 52), [light, dark]);
    // A shadow 8 units high right below the header. The header's 52 units are fixed, whatever the
    // height of the panel.
    paint(pen, box(0, 52, w, 8), [fade(ink, 0.5), fade(ink, 0)]);
  });
  trace(pen, path, isDone ? [gold.light, gold.dark] : [bronze.light, bronze.dark], 3);
}

/** A reward that waits: rays turn around it. */
function rays(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2];
  // The strength swings between 0.25 and 0.65 and is the same at t = 0 and t = 1.
  glow(pen, x, y, r, gold.base, 0.45 + 0.2 * Math.sin(t * 2 * Math.PI));
  at(pen, x, y, () => {
    // One loop turns the rays by 45°, just the distance between two of them, so the last position
    // looks like the first.
    pen.rotate((t * Math.PI) / 4);
    for (let i = 0; i < 8; i++) {
      // These turns add up on purpose: eight times 45° goes once around.
      pen.rotate(Math.PI / 4);
      paint(pen, shape(`M-5 ${-r * 0.42}L0 ${-r * 0.98}L5 ${-r * 0.42}Z`), [fade(gold.light, 0), fade(gold.light, 0.85)]);
    }
  });
}

/**
 * Ids are compared as text, because the matched part of a name is text. A missing or unknown id
 * gives an empty name instead of an error.
 */
const nameOf = (id: string | undefined): string => ranks.position_rise.find((row) => `${row.id}` === id)?.name ?? "";

export default {
  "job_position/bg_fenghao": (pen, w, h) => {
    altar(pen, w, h, "skyPalace", "#ffd25a");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.3), fade(ink, 0.4), fade(ink, 0.8)]);
  },
  "job_position/floor_fenghao_renwu01": (pen, w, h) => task(pen, w, h, true),
  "job_position/floor_fenghao_renwu02": (pen, w, h) => task(pen, w, h, false),
  "job_position/img_fenghao_jieduan0": (pen, w, h) => body(pen, rhomb(w / 2, h / 2, w * 0.42), dusk, 4),
  "job_position/img_fenghao_jieduan1": (pen, w, h) => {
    // The lit stage keeps the size of the unlit one, 0.42 w, and adds a glow and a jade core.
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9);
    body(pen, rhomb(w / 2, h / 2, w * 0.42), gold, 4);
    paint(pen, rhomb(w / 2, h / 2, w * 0.2), jade.base);
  },
  "job_position/img_fenghao_jiangli": (pen, w, h) => {
    // The disc reaches under the golden ring, which runs from 3 to 11 units inside the edge, so no
    // gap shows between them.
    paint(pen, disc(w / 2, h / 2, w / 2 - 4), [fade(ink, 0.85), lacquer.base]);
    body(pen, washer(w / 2, h / 2, w / 2 - 3, w / 2 - 11), gold, 3);
  },
  "job_position/font_fenghao_jinsheng": lettered("封号晋升"),
  "resources/icon/position/rank_*": (pen, w, h, found) => badge(pen, w, h, Number(found[1])),
  "resources/icon/position/name_*": (pen, w, h, found) => honour(pen, w, h, nameOf(found[1])),
  "qlfhAward/*": framesTo(12, rays),
  "resources/icon/tab/btn_fenghao*": (pen, w, h) => tabIcon(pen, w, h, "crown"),
} satisfies Drawings;
