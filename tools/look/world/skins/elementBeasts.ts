import { between, dyed } from "../dyed.js";
import type { Figure } from "../motion.js";
import { hex } from "../palette.js";
import { still } from "../shapes.js";
import { mounts } from "./mounts.js";

/** What lives in the realm of the five elements glows from within in the colour of its element. */
const dyes = {
  wood: between(hex("#1c4a2c"), hex("#b8f08a"), 0.22),
  fire: between(hex("#5a1410"), hex("#ffb06a"), 0.22),
  earth: between(hex("#4a3018"), hex("#f0cf92"), 0.22),
  metal: between(hex("#6a4a10"), hex("#fff2a8"), 0.2),
  water: between(hex("#123a6a"), hex("#a8ecff"), 0.22),
} as const;

/** "element_wood_deer" is a deer of wood. */
export function elementBeast(path: string): Figure {
  const [, , element = "", animal = ""] = (path.split("/")[1] ?? "").split("_");
  const dye = (dyes as Readonly<Record<string, ReturnType<typeof between>>>)[element];
  const figure = (mounts as Readonly<Record<string, () => Figure>>)[animal];
  if (!dye || !figure) throw new Error(`there is no ${path}`);
  return dyed(figure(), dye, still, { gloss: 0.7 });
}
