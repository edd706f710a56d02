import { MarriageModel } from "./MarriageModel";
import type { Seeker } from "./ui/MarriageLogItemUI";

/** Who has proposed to the player. */
export const suitors = (): Seeker[] =>
  (MarriageModel.instance.AllDate?.[8] ?? []).map((row) => ({ type: 2, row, tags: [] }));

/** Who has told that he looks for a partner. */
export const publishers = (): Seeker[] =>
  MarriageModel.instance.AllDateUselist_get.map(([, row, tags]) => ({ type: 1, row, tags }));
