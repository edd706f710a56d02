import { StoneCfg } from "../config/StoneCfg";

export const GEM_BAG = 2;

export const NOTHING = 0;
export const INLAY = 1;
export const REPLACE = 2;
export const RAISE = 3;

export const EXCLUSIVE_PIT = 0;
/** The privilege that opens it. */
export const EXCLUSIVE_PIT_RIGHT = 9;
export const PITS = [0, 1, 2, 3, 4] as const;
/** Gems of this type go into the exclusive pit, those of the other types into the pits of their numbers. */
const EXCLUSIVE_TYPE = 5;
/** So many more gems of a kind raise the one in a pit. */
export const GEMS_TO_RAISE = 2;

export interface GemBag {
  /** The best gem of a type that the player holds; 0 for none. */
  best(type: number): number;
  count(gemId: number): number;
}

export interface GemAction {
  readonly action: number;
  readonly pit: number;
  readonly gemId: number;
}

export const typeOfPit = (pit: number): number => (pit === EXCLUSIVE_PIT ? EXCLUSIVE_TYPE : pit);
const levelOf = (gemId: number): number => StoneCfg.instance.getCfgById(gemId)?.level ?? 0;

export const canRaise = (gemId: number, bag: GemBag): boolean =>
  StoneCfg.instance.nextOf(gemId) !== null && bag.count(gemId) >= GEMS_TO_RAISE;

/** What helps a part most: a gem for an empty pit, then a better one, then a higher level. */
export function findAction(gemIn: (pit: number) => number, bag: GemBag, isExclusiveOpen: boolean): GemAction {
  let found: GemAction = { action: NOTHING, pit: 0, gemId: 0 };
  for (const pit of PITS) {
    const gemId = gemIn(pit);
    const isOpen = pit !== EXCLUSIVE_PIT || isExclusiveOpen;
    const best = isOpen ? bag.best(typeOfPit(pit)) : 0;
    if (gemId === 0) {
      if (best > 0) return { action: INLAY, pit, gemId: best };
    } else if (levelOf(best) > levelOf(gemId)) {
      if (found.action !== REPLACE) found = { action: REPLACE, pit, gemId: best };
    } else if (found.action === NOTHING && canRaise(gemId, bag)) found = { action: RAISE, pit, gemId };
  }
  return found;
}
