import type { Figure } from "../motion.js";
import { finds } from "./finds.js";
import { vessels } from "./vessels.js";

const shapes: Readonly<Record<string, () => Figure>> = { ...vessels, ...finds };

/** A collectible by the last word of its path: "skin/collection_toad". */
export function treasure(path: string): Figure {
  const shape = /collection_([a-z]+)/i.exec(path)?.[1] ?? "";
  const make = shapes[shape];
  if (!make) throw new Error(`${path} has no shape: there are ${Object.keys(shapes)}`);
  return make();
}
