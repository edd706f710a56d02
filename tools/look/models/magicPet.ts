import type { Models } from "../world/models";
import { circle } from "../world/skins/circles";
import { spirit } from "../world/skins/spirits";

/** The spirit pet in windows and beside its role, and the circles below it. */
export default {
  "skin/spirit_*": { figure: (path) => spirit(path, true) },
  "spirit/*": { figure: (path) => spirit(path) },
  "skin/circle_*": { figure: circle },
} satisfies Models;
