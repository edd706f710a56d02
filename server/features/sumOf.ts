import { summed } from "../../src/utils/summed";

type Items = readonly (readonly [itemId: number, count: number])[];

/** What all floors bring together, from the first to the last that was passed or skipped. */
export function sumOf(floors: number, rewardsOf: (floor: number) => Items): Items {
  return summed(Array.from({ length: floors }, (_, i) => rewardsOf(i + 1)).flat());
}
