/*
 * Turns pictures from `ring` into models: six numbered stages and eight named rings.
 */
import { ring } from "../ui/rings";
import type { Model, Models } from "../world/models";
import { painted } from "../world/painted";

/**
 * `ring` runs only when the function given to `painted` is called.
 */
const look = (name: string): Model => painted(() => ring(name));

/**
 * The part after the slash repeats the name passed to `look`.
 */
export default {
  "ring/stage_1": look("stage_1"),
  "ring/stage_2": look("stage_2"),
  "ring/stage_3": look("stage_3"),
  "ring/stage_4": look("stage_4"),
  "ring/stage_5": look("stage_5"),
  "ring/stage_6": look("stage_6"),
  "ring/vine": look("vine"),
  "ring/moon": look("moon"),
  "ring/peach": look("peach"),
  "ring/carps": look("carps"),
  "ring/wings": look("wings"),
  "ring/lotus": look("lotus"),
  "ring/dragonPhoenix": look("dragonPhoenix"),
  "ring/stars": look("stars"),
} satisfies Models;
