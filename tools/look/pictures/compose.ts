/*
 * Paints the page of a forge, its panels and tabs, and the channels that link its pits. The pits
 * are fixed points; a picture of channels lists pairs of them, and channels has channel draw them
 * one after another. below adds the points at the lower end, so a new link needs just another
 * pair.
 */
import type { Draw, Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, fade, type Pen, paint, shape, trace } from "../ui/paint";
import { bronze, gold, ink } from "../ui/palette";
import { halo, paper } from "../ui/panels";
import { scene } from "../ui/scenery";
import { slot } from "../ui/slots";

/**
 * Measured in the picture's own units from its upper left corner.
 */
type Place = readonly [x: number, y: number];

/** Places of the pits of the forge, on a picture that begins below the target. */
const [TARGET, LEFT, MIDDLE, RIGHT]: readonly Place[] = [
  [200, 8],
  [70, 160],
  [200, 160],
  [330, 160],
];
/**
 * Height at which the channels leaving the lower pits end.
 */
const LOWER = 306;
/**
 * Keeps the column and drops the height: [70, 160] becomes [70, 306].
 */
const below = ([x]: Place): Place => [x, LOWER];

/** Molten metal runs in channels from the pits to what is made. */
const channels =
  (...ways: readonly (readonly [Place | undefined, Place | undefined])[]): Draw =>
  (pen) => {
    // Points taken out of an array may count as undefined, so a pair that lacks an end is skipped.
    // Later channels lie over earlier ones where they meet.
    for (const [from, to] of ways) if (from && to) channel(pen, from, to);
  };

function channel(pen: Pen, [x0, y0]: Place, [x1, y1]: Place): void {
  // The end must lie more than 68 below the start, or the last stretch would run upwards.
  const turn = y0 + 68;
  // Down, across, down: from the target to the left pit it goes from (200, 8) to height 76, across
  // to x = 70 and down to 160. With equal columns the middle stretch has no length and the channel
  // is straight.
  const path = shape(`M${x0} ${y0}V${turn}H${x1}V${y1}`);
  // Wide to narrow along one path, so a rim of each colour stays visible: 1.5 of ink on both
  // sides, then bronze, with the brightest gold in the middle.
  for (const [colour, width] of [
    [ink, 13],
    [bronze.dark, 10],
    [bronze.base, 7],
    [gold.dark, 4],
    [gold.light, 2],
  ] as const)
    trace(pen, path, colour, width);
}

export default {
  "compose/bg_dazao": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    // Grows darker all the way down.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.35), fade(ink, 0.6), fade(ink, 0.9)]);
  },
  "compose/img_dz_guang": (pen, w, h) => halo(pen, w, h),
  "compose/img_dz_zhi": paper,
  "compose/btn_tanchuang_01": (pen, w, h) => {
    slot(pen, w, h);
    // r is half the length of a bar: a slot 100 wide gets bars of 32.
    const [x, y, r] = [w / 2, h / 2, w * 0.16];
    // A lying and a standing bar, both 6 thick and centred, form a plus.
    for (const path of [box(x - r, y - 3, 2 * r, 6, 3), box(x - 3, y - r, 6, 2 * r, 3)]) {
      paint(pen, path, fade(bronze.light, 0.55));
    }
  },
  "compose/line_dz_xian": channels(
    [TARGET, LEFT],
    [TARGET, MIDDLE],
    [TARGET, RIGHT],
    [LEFT, LEFT && below(LEFT)],
    [MIDDLE, MIDDLE && below(MIDDLE)],
    [RIGHT, RIGHT && below(RIGHT)],
  ),
  "compose/line_dz_xian1": channels(
    [TARGET, LEFT],
    [TARGET, MIDDLE],
    [TARGET, RIGHT],
    [MIDDLE, MIDDLE && below(MIDDLE)],
  ),
  "compose/line_dz_lingqi": channels(
    [TARGET, MIDDLE],
    [MIDDLE, LEFT && below(LEFT)],
    [MIDDLE, RIGHT && below(RIGHT)],
  ),
  "resources/icon/tab/btn_dazao*": (pen, w, h) => tabIcon(pen, w, h, "furnace"),
  "resources/icon/tab/btn_hecheng*": (pen, w, h) => tabIcon(pen, w, h, "amethyst"),
  "resources/icon/tab/btn_fenjie*": (pen, w, h) => tabIcon(pen, w, h, "pickaxe"),
} satisfies Drawings;
