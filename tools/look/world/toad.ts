import { beastRun, type Figure, figure, gallop, hunter } from "./motion.js";
import { noise } from "./paint.js";
import { bone, bronze, cinnabar, gold, ink, mix, shade } from "./palette.js";
import { glowing, metal, on, type Pattern, pair, part } from "./parts.js";
import type { BeastPose } from "./rig.js";
import { ball, join, type Mesh, move, type Place, ring, turn } from "./shapes.js";
import type { Solid } from "./solid.js";

const coin: Mesh = ring(7, 1.5);
const BACK = [[-12, 17, -8], [9, 19, -13], [-3, 21, 2], [14, 15, 2], [-17, 13, 5], [1, 17, -20]] as const;

/** The three-legged toad of gold: coins in its mouth, coins on its back. */
function toad(p: BeastPose): Solid[] {
  const body = join(move(p.x, 27 + p.y * 1.6, p.z), turn(p.nod, p.yaw, p.tilt));
  const warts: Pattern = (x, y, z) => (y > -4 && noise(x / 5, z / 5, 3) > 0.68 ? shade(gold, 1.3) : y < -8 ? mix(gold, bone, 0.55) : undefined);
  const skin = metal(mix(gold, bronze, 0.3), warts);
  const foot = (x: number, z: number, lift: number): Solid[] => [
    part(on(body, x, -12 + lift * 0.4, z), ball(9, 11, 10, 0.9), skin),
    part(on(body, x * 1.25, -23 + lift * 0.5, z + 7), ball(11, 3.8, 12, 0.85), metal(bronze)),
  ];
  const lying = (x: number, y: number, z: number): Place => on(body, x, y, z, turn(z * 1.6, 0, -x * 1.8));
  return [
    part(body, ball(29, 21, 28, 0.92), skin),
    part(on(body, 0, 8, 20), ball(25, 14, 18, 0.85), skin),
    part(on(body, 0, 3 - p.jaw * 0.1, 29), ball(20, 2 + p.jaw * 0.12, 10, 0.8), shade(cinnabar, 0.55)),
    part(on(body, 0, 1, 40, turn(80)), coin, metal(gold)),
    ...pair((side) => [
      part(on(body, side * 13, 21, 22), ball(8.5, 8.5, 8.5), skin),
      part(on(body, side * 14, 22, 27), ball(5.4, 6, 5), glowing(cinnabar)),
      part(on(body, side * 14.4, 22, 31), ball(1.6, 4.4, 1.6), ink),
      ...foot(side * 23, 13, side < 0 ? p.frY : p.flY),
    ]),
    ...foot(0, -25, p.frY),
    ...BACK.map(([x, y, z]) => part(lying(x, y, z), coin, metal(shade(gold, 1.12)))),
    part(on(body, 0, -3, 14, turn(74)), ring(25, 2.4), cinnabar),
  ];
}

export const goldenToad = (): Figure => figure(hunter(beastRun(gallop, { step: 22, planted: 0.4, lift: 16 }, 12), 20, 14), toad, 1.5);
