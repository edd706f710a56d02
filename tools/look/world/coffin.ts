import { type Figure, figure, keyed } from "./motion.js";
import { bronze, gold, hex, jade, lantern } from "./palette.js";
import { cloth, glowing, lines, metal, on, part } from "./parts.js";
import { ball, join, move, type Place, turn } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

/** How far it has come out of the ground, and how far the lid stands open, both up to 100. */
type Lid = { readonly up: number; readonly open: number };

const shut: Lid = { up: 100, open: 0 };
const DEPTH = 52;

/** The small coffin that a fallen boss leaves, full of light. */
function coffin({ up, open }: Lid): Solid[] {
  const base = move(0, ((up - 100) / 100) * DEPTH, 0);
  const wood: Material = cloth(hex("#7c2f2a"), (x, y) => (Math.abs(y) > 10 || lines(x, 22, 1.4) ? gold : undefined));
  const lid: Place = join(base, move(0, 38 + open * 0.1, -open * 0.24), turn(-open * 0.46));
  return [
    part(on(base, 0, 5, 0), ball(62, 5, 29, 0.16), metal(bronze)),
    part(on(base, 0, 21, 0), ball(56, 15, 24, 0.16), wood),
    part(on(base, 0, 33, 0), ball(49, 3 + open * 0.03, 18, 0.2), glowing(open > 0 ? lantern : gold)),
    part(lid, ball(58, 8, 26, 0.3), hex("#94382f")),
    ...[-38, 0, 38].map((x) => part(on(lid, x, 0, 0), ball(3.6, 9, 27, 0.3), metal(bronze))),
    part(on(lid, 0, 8, 0), ball(10, 3, 10, 0.9), glowing(jade)),
  ];
}

export const lootCoffin = (): Figure =>
  figure(
    {
      stand: { frames: 1, perSecond: 1, loop: true, pose: () => shut },
      rise: keyed<Lid>({ up: 10, open: 0 }, 8, 12, [[0, {}], [5, { up: 108 }], [7, { up: 100 }]]),
      open: keyed<Lid>(shut, 8, 12, [[0, {}], [3, { open: 60 }], [6, { open: 108 }], [7, { open: 100 }]]),
    },
    coffin,
  );
