import { isOffered } from "./entries";
import { LeftBottomModel, PETS } from "./LeftBottomModel";

export const ROLE = 101;
export const TOMB = 46;
/** Is played before the way into the tomb has opened. */
export const GAME = 9004;
/** Opens the drawer. */
export const MORE = 0;
const [SKILLS, BEASTS, MOUNTS, FORGE, BAG] = [102, 91000, 106, 104, 105];

/** The functions that the bar offers now, from left to right, around what stands in the middle. */
export function shownEntries(middle: number): readonly number[] {
  const model = LeftBottomModel.instance;
  const hasBeasts = model.showBtnHalvic();
  const last = hasBeasts && !model.showBtnMore() ? PETS : MORE;
  const entries = [ROLE, SKILLS, hasBeasts ? BEASTS : PETS, middle, MOUNTS, FORGE, BAG, last];
  return entries.filter((funcId) => {
    if (funcId === middle) return true;
    return funcId === MORE ? model.showBtnMore() : isOffered(funcId);
  });
}
