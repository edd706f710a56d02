import type { AttrPair } from "../../utils/attr/attributes";
import { WindowManager } from "../core/WindowManager";

/** All that a growth system gives, with the attributes that are listed even while they stand at 0. */
export type Totals = readonly [
  title: string,
  power: number,
  attrs: readonly AttrPair[],
  listed?: readonly number[] | null,
];

const TOTALS = 26;

export const showTotals = (...totals: Totals): void => WindowManager.instance.openDialog(TOTALS, totals);
