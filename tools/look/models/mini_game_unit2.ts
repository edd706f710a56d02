/*
 * Makes five figures from one corpse design, which differ in four colours, the head and the number
 * passed after them.
 */
import { corpses, type Shroud } from "../world/corpses";
import type { Models } from "../world/models";
import { hex } from "../world/palette";

/**
 * Colours come in the order robe, trim, flesh, gaze, all as strings, so a swapped pair still
 * compiles. The hat is the default; only `monster/5422` asks for another head, the veil.
 */
const shroud = (robe: string, trim: string, flesh: string, gaze: string, head: Shroud["head"] = "hat"): Shroud => ({
  robe: hex(robe), trim: hex(trim), flesh: hex(flesh), gaze: hex(gaze),
  head,
});

/** The dead who come down the alley; one can tell from their clothes how much they bear. */
export default {
  "monster/5421": { figure: corpses(shroud("#3f6a5c", "#c9a24a", "#9fc7a0", "#ffe14a"), 1.3) },
  "monster/5422": { figure: corpses(shroud("#a83a3a", "#f0c252", "#d0c7b0", "#7af0ff", "veil"), 1.25) },
  "monster/5423": { figure: corpses(shroud("#5a6a7c", "#d8e0e8", "#8a97a0", "#ff5a3c"), 1.6) },
  "monster/5424": { figure: corpses(shroud("#5a8a2c", "#2f3b1c", "#b8e07a", "#f0ff6a"), 1.4) },
  "monster/5425": { figure: corpses(shroud("#6a2c8a", "#ffd24a", "#c0a0d8", "#ff5ae0"), 2.3) },
} satisfies Models;
