import type { PointLike } from "../../engine/display/Sprite";

type Point = Readonly<PointLike>;

/** Twice the area of a triangle, negative when it turns the other way. */
const area = (p: Point, q: Point, r: Point): number => (p.x - r.x) * (q.y - r.y) - (p.y - r.y) * (q.x - r.x);

/** Where the segments a-b and c-d cross; touching ends and parallels don't. */
export function segmentsIntr(a: Point, b: Point, c: Point, d: Point): PointLike | null {
  const abc = area(a, b, c);
  const abd = area(a, b, d);
  if (abc * abd >= 0) return null;
  const cda = area(c, d, a);
  const cdb = cda + abc - abd;
  if (cda * cdb >= 0) return null;
  const t = cda / (abd - abc);
  return { x: a.x + t * (b.x - a.x), y: a.y + t * (b.y - a.y) };
}
