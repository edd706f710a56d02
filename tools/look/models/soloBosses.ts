/*
 * Dresses corpses in six sets of colours and lists each set twice. The monster entry hands over
 * the function that corpses returns, made with 1.75, while the still entry calls such a function
 * itself and then turns and enlarges the result. Both take the same look, so a change of colour
 * reaches the two together.
 */
import { corpses, type Shroud } from "../world/corpses";
import { dyed } from "../world/dyed";
import type { Models } from "../world/models";
import { hex } from "../world/palette";
import { join, size, turn } from "../world/shapes";

/**
 * The head is a hat unless told otherwise; only the bride passes a veil.
 */
const shroud = (robe: string, trim: string, flesh: string, gaze: string, head: Shroud["head"] = "hat"): Shroud => ({
  robe: hex(robe), trim: hex(trim), flesh: hex(flesh), gaze: hex(gaze),
  head,
});

const official = shroud("#1c3c74", "#c8402f", "#a9c7a0", "#ffe14a");
const bride = shroud("#b8222c", "#f0c252", "#c9d6d8", "#7af0ff", "veil");
const black = shroud("#2a2630", "#7c6a52", "#6d7480", "#ff5a3c");
const white = shroud("#d8dcd8", "#6d7480", "#dfe8ea", "#7af0ff");
const violet = shroud("#54307c", "#f0c252", "#b79ac9", "#ff7ae0");
const golden = shroud("#c88a1c", "#7c1a1b", "#d88a5a", "#fff3b4");

const met = (look: Shroud): Models[string] => ({ figure: corpses(look, 1.75) });
/** Large, and turned to who looks at a window. */
const shown = (look: Shroud): Models[string] => ({
  // The colour function gives back what it gets: dyed is used here for the place alone.
  figure: () => dyed(corpses(look)(), (color) => color, join(turn(0, -45), size(1.5))),
});

/** Who has been dead for long and gets up again. */
export default {
  "monster/5411": met(official),
  "still/5411": shown(official),
  "monster/5412": met(bride),
  "still/5412": shown(bride),
  "monster/5413": met(black),
  "still/5413": shown(black),
  "monster/5414": met(white),
  "still/5414": shown(white),
  "monster/5415": met(violet),
  "still/5415": shown(violet),
  "monster/5416": met(golden),
  "still/5416": shown(golden),
} satisfies Models;
