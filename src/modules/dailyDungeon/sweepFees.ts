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

/** What so many sweeps cost, those of extra attempts too: each is paid for by itself. */
export const priceOfAll = (mapId: number, left: number, sweeps: number): number =>
  Array.from({ length: Math.max(0, left) }, (_, i) => sweepFees(mapId, sweeps - left + i, sweeps)[0]).reduce(
    (sum, fee) => sum + fee,
    0,
  );

/** Of the full reward, by the stars of the best victory. */
const SHARES = [0, 0.6, 0.8, 1];
type Rewards = readonly (readonly [itemId: number, count: number])[];

/** A victory with fewer stars, and each sweep after it, brings less. */
export const shareOf = (full: Rewards, stars: number): Rewards =>
  full.map(([id, count]) => [id, Math.ceil(count * (SHARES[stars] ?? 1))]);
