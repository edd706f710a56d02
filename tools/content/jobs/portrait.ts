import { backdrop } from "../../look/ui/figures";
import { picture } from "../../look/ui/paint";
import { tintedQuality } from "../../look/ui/palette";
import { join, size } from "../../look/world/shapes";
import { render, roleCamera } from "../../look/world/solid";
import { loadModel, type ModelCode } from "../loadModel";

const SIDE = 72;
const FEARED = 5;
/** Drawn larger than it is shown: the lines of the world are made for small figures. */
const DETAIL = 3;
/** Towards the viewer, a little to the side. */
const YAW = 25;
/** Heads of beasts are ahead of their bodies. */
const FORWARD = 0.85;

/** The face of a monster, as he looks in the world. */
export default async function portrait(model: ModelCode): Promise<Uint8Array[]> {
  const clip = (await loadModel(model)).figure?.(model.path).stand;
  if (!clip) throw new Error(`${model.path} has no figure`);
  const solids = clip.solids(0).map((solid) => ({ ...solid, place: join(size(DETAIL), solid.place) }));
  const { picture: figure } = render(solids, YAW, roleCamera);
  const { width, height } = figure;
  const side = Math.min(width, height);
  const drawn = picture(SIDE, SIDE, (pen) => {
    backdrop(pen, SIDE, SIDE, tintedQuality(FEARED));
    pen.drawImage(figure, (width - side) * FORWARD, 0, side, side, 4, 5, SIDE - 8, SIDE - 8);
  });
  return [drawn.encodeSync("png")];
}
