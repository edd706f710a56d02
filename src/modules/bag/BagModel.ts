import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";

const CENTRE_SOURCES = 71005;
const BOTTOM_SOURCES = 71006;
const REWARDS_WINDOW = 20;
/** Gains of these sources are announced as always while the rewards window is open. */
const KEPT_SOURCES = [2, 1];

/** How a gain is announced: not at all, in the middle of the screen or at its bottom. */
export type ShowRewardType = 0 | 1 | 2;

export class BagModel {
  static get instance(): BagModel {
    return ModulesUtil.getInstance(BagModel);
  }

  private readonly centreSources = BlendCfg.instance.getIntParam(CENTRE_SOURCES) ?? [];
  private readonly bottomSources = BlendCfg.instance.getIntParam(BOTTOM_SOURCES) ?? [];

  getShowRewardType(source: number): ShowRewardType {
    if (WindowManager.instance.isOpened(REWARDS_WINDOW) && !KEPT_SOURCES.includes(source)) return 1;
    if (this.centreSources.includes(source)) return 1;
    return this.bottomSources.includes(source) ? 2 : 0;
  }
}
