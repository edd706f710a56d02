/*
 * Turns eight pictures from `luckyChild` into models, one for each name.
 */
import { luckyChild } from "../ui/luckyChildren";
import type { Model, Models } from "../world/models";
import { painted } from "../world/painted";

/**
 * The picture is passed as a function, for `painted` to call.
 */
const look = (name: string): Model => painted(() => luckyChild(name));

export default {
  "child/lotus": look("lotus"),
  "child/carp": look("carp"),
  "child/tiger": look("tiger"),
  "child/peach": look("peach"),
  "child/moon": look("moon"),
  "child/flame": look("flame"),
  "child/crane": look("crane"),
  "child/dragon": look("dragon"),
} satisfies Models;
