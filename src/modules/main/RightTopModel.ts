import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";

const TIMES = 900930;
/** By kind of ranking: by power, by points. */
const POWERS = [900931, 900932] as const;

/** When the rankings' tips come, and what the player has made of them. */
export class RightTopModel {
  static get instance(): RightTopModel {
    return ModulesUtil.getInstance(RightTopModel);
  }

  /** The player has looked at a ranking since he logged in: its prize needs no more praise. */
  hasLooked = false;
  _isCloseShouDong = false;

  getState(): boolean {
    return !this.hasLooked;
  }

  /** Of tip 0 with the prize, or tip 1 about the player's place. */
  getTimeList(tip: number): readonly [shownMs: number, intervalMs: number] {
    const times = BlendCfg.instance.getIntParam(TIMES) ?? [];
    return [times[tip * 2] ?? 0, times[tip * 2 + 1] ?? 0];
  }

  getZhanLiByType(kind: number, type: number): number {
    return BlendCfg.instance.getIntParam(POWERS[kind] ?? 0)?.[type] ?? 0;
  }
}
