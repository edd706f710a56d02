/*
 * Turns one movement of a model into a frame atlas: `loadModel` finds the model, `draw` picks a
 * clip and packs it for the direction, and `frameFiles` encodes description and page. A model with
 * an atlas of its own skips the clip, so movement, direction and size don't count for it.
 */
import { type Atlas, type Direction, packClip } from "../../look/world/atlas";
import type { Clip } from "../../look/world/motion";
import { join, size } from "../../look/world/shapes";
import { frameFiles } from "../frameFiles";
import { loadModel, type ModelCode } from "../loadModel";

export interface CharacterJob {
  readonly model: ModelCode;
  readonly movement: string;
  readonly inWindow: boolean;
  readonly direction: Direction;
  readonly image: string;
}

/** Windows show models larger than the world does. */
const IN_WINDOWS = 3;

/** One movement of a model, seen from one side. */
export default async function character(job: CharacterJob): Promise<Uint8Array[]> {
  return frameFiles(await draw(job), job.image);
}

async function draw({ model, movement, inWindow, direction }: CharacterJob): Promise<Atlas> {
  const { figure, atlas, layer } = await loadModel(model);
  if (atlas) return atlas();
  const clips = figure?.(model.path);
  // Who can't do it stands still.
  const clip = clips?.[movement] ?? clips?.stand;
  if (!clip) throw new Error(`${model.path} has no movement`);
  return packClip(inWindow ? larger(clip) : clip, direction, layer);
}

const larger = (clip: Clip): Clip => ({
  ...clip,
  // Wraps the function, so solids are scaled whenever a moment is asked for.
  solids: (t) => clip.solids(t).map((solid) => ({ ...solid, place: join(size(IN_WINDOWS), solid.place) })),
});
