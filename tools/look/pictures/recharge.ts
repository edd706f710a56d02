/*
 * Draws the recharge icons as heaps of one repeated icon, over two tinted grounds. Larger amounts
 * are told apart by how many copies `heap` is given and where they sit.
 */
import type { Draw, Drawings } from "../ui/drawing";
import { type IconName, icon } from "../ui/icons";
import { at } from "../ui/paint";
import { halo, inset } from "../ui/panels";

/** So many of something, each row behind the one below it. */
const heap = (name: IconName, places: readonly (readonly [x: number, y: number, size: number])[]): Draw => (pen, w, h) => {
  // Places and sizes are fractions of the shorter side, so icons stay square in any picture.
  const unit = Math.min(w, h);
  for (const [x, y, size] of places) {
    // x counts from the middle, y from the top, and both name the icon's centre. In a 200 by 100
    // picture, [0, 0.55, 0.7] covers 65 to 135 across and 20 to 90 down. Later entries cover
    // earlier ones.
    at(pen, w / 2 + (x - size / 2) * unit, (y - size / 2) * unit, () => icon(pen, size * unit, size * unit, name));
  }
};

const ground =
  (light: string): Draw =>
  (pen, w, h) => {
    inset(pen, w, h);
    halo(pen, w, h, light);
  };

export default {
  "assets/icon/ui/recharge/di_yuanbao": ground("#3d6f6a"),
  "assets/icon/ui/recharge/di_tequan": ground("#9a6a1e"),
  "assets/icon/ui/recharge/yuanbao_few": heap("ingot", [[0, 0.55, 0.7]]),
  "assets/icon/ui/recharge/yuanbao_some": heap("ingots", [[0, 0.52, 0.84]]),
  "assets/icon/ui/recharge/yuanbao_many": heap("ingots", [
    [-0.26, 0.5, 0.72],
    [0.26, 0.5, 0.72],
  ]),
  "assets/icon/ui/recharge/yuanbao_box": heap("ingots", [
    [0, 0.34, 0.66],
    [-0.28, 0.62, 0.7],
    [0.28, 0.62, 0.7],
  ]),
  "assets/icon/ui/recharge/yuanbao_chest": heap("ingots", [
    [-0.24, 0.32, 0.6],
    [0.24, 0.32, 0.6],
    [-0.26, 0.64, 0.66],
    [0.26, 0.64, 0.66],
    [0, 0.68, 0.66],
  ]),
  "assets/icon/ui/recharge/yuanbao_hoard": heap("ingots", [
    [0, 0.24, 0.56],
    [-0.28, 0.42, 0.6],
    [0.28, 0.42, 0.6],
    [-0.28, 0.7, 0.6],
    [0.28, 0.7, 0.6],
    [0, 0.7, 0.66],
  ]),
  "assets/icon/ui/recharge/tequan": heap("crown", [[0, 0.52, 0.86]]),
  "assets/icon/ui/recharge/yueka": heap("scroll", [[0, 0.52, 0.86]]),
} satisfies Drawings;
