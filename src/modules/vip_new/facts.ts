import { VipNewModel } from "./VipNewModel";

/** The free VIP level, shown to who has no paid one. */
export const vipNewFacts = {
  vipLevel: (): number => VipNewModel.instance.getVipLevelTrue(),
  /** Whether it has risen since this was last asked. */
  takeRise: (): boolean => VipNewModel.instance.takeRise(),
};
