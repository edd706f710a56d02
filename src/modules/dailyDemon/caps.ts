import { BlendCfg } from "../config/BlendCfg";

/** For each kind the parameter that lists gates, and what counts from each of them on. */
const CAPS = [25001, 25002] as const;

/** How many kills of a kind count a day for who stands before this gate. */
export function capOf(kind: 0 | 1, gate: number): number {
  const numbers = BlendCfg.instance.getIntParam(CAPS[kind]) ?? [];
  const gates = numbers.filter((_, i) => i % 2 === 0);
  return numbers[maxNum(gates, gate) * 2 + 1] ?? 0;
}

/** The place of the last threshold below the gate. */
export function maxNum(list: readonly number[], gate: number): number {
  const next = list.findIndex((threshold) => gate <= threshold);
  return next < 0 ? list.length - 2 : next - 1;
}
