import { type Figure, figure, stand } from "../motion.js";
import { wave } from "../paint.js";
import type { Pose } from "../rig.js";
import { join, move, type Place, size, turn } from "../shapes.js";
import type { Solid } from "../solid.js";

/** Windows look at models from the side: this turns them to the viewer. */
const FACING = -45;

/** Something to wear or to hold that hangs in the air by itself, for windows; `grown` makes it as large as people are. */
export const alone = (build: (place: Place, p: Pose) => Solid[], high: number, grown = 1, lean = 0): (() => Figure) => () =>
  figure({ stand: stand() }, (p) => {
    const place = join(move(0, high + wave(p.beat) * 2, 0), turn(0, FACING), size(grown), turn(0, 0, lean));
    return build(place, p).map(({ layer: _, ...solid }) => solid);
  });

/** Small things come nearer. */
export const enlarged = ({ stand: clip }: Figure): Figure =>
  clip ? { stand: { ...clip, solids: (t) => clip.solids(t).map((solid) => ({ ...solid, place: join(size(2.1), solid.place) })) } } : {};
