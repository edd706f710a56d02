/*
 * Finds the function that draws a picture and runs it on a new canvas. The drawing says which
 * module under look to import, which of its lists to search and under what name.
 */
import type { Draw } from "../look/ui/drawing";
import { box, type Canvas, paint, picture } from "../look/ui/paint";
import { lacquer } from "../look/ui/palette";
import { type Drawing, Drawings } from "./Drawings";
import { withGaps } from "./FeatureRules";

type Lists = Readonly<
  Record<string, Readonly<Record<string, Draw>> | readonly (readonly [name: RegExp, draw: Draw])[]>
>;

/** Draws the picture that a path such as "common/btn_common_huang.png" stands for. */
export async function drawPicture(path: string, width: number, height: number, drawing: Drawing): Promise<Canvas> {
  const { file, list, name } = drawing;
  const drawings = ((await import(new URL(`../look/${file}`, import.meta.url).href)) as Lists)[list] ?? {};
  // A list of pairs can be iterated, a record cannot. In pairs the name is the pattern's own
  // source text, slashes included, not something that the pattern matches.
  const [pattern, draw] =
    Symbol.iterator in drawings
      ? (drawings.find(([family]) => String(family) === name) ?? [])
      : [withGaps(name), drawings[name]];
  if (!draw) throw new Error(`${file} has no drawing ${name}`);
  const key = path.replace(/\.\w+$/, "");
  return picture(width, height, (pen) => {
    // JPEG has no transparency, so the ground is filled before anything is drawn.
    if (path.endsWith(".jpg")) paint(pen, box(0, 0, width, height), [lacquer.light, lacquer.dark]);
    draw(pen, width, height, pattern?.exec(key) ?? [], key);
  });
}

/** For those who know nothing but the path. */
export const drawNamed = (path: string, width: number, height: number): Promise<Canvas> =>
  drawPicture(path, width, height, new Drawings().of(path));
