import { BlendCfg } from "../config/BlendCfg";
import { dailyCopies } from "./dailyCopies";

const USUAL_FEE = 50;

/** What the next sweep of a copy costs in bound ingots, and what all that are left of `total` cost together. */
export function sweepFees(mapId: number, made: number, total: number): readonly [next: number, all: number] {
  const fees = BlendCfg.instance.getIntParam(dailyCopies.get(mapId)?.fees ?? 0);
  if (!fees) return [USUAL_FEE, 0];
  // The first two places are no fees; who has swept more often than the list goes pays its last one.
  const feeAt = (place: number): number => fees[place] || (fees.at(-1) ?? 0);
  const next = made + 2;
  let all = 0;
  for (let place = next; place <= total + 1; place++) all += feeAt(place);
  return [feeAt(next), all];
}
