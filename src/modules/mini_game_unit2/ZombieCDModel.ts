/*
 * Stores for each skill the moment its rest ends and derives the time left from the timer's clock.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";

/** Until when skills rest; this client alone counts it. */
export class ZombieCDModel {
  static get instance(): ZombieCDModel {
    return ModulesUtil.getInstance(ZombieCDModel);
  }

  /**
   * The key is the skill alone, whoever throws it.
   */
  private readonly ends = new Map<number, number>();

  /** ms left. */
  getSkillCD(skillId: number): number {
    // A skill never used counts as ended at 0, so it is ready.
    return Math.max(0, (this.ends.get(skillId) ?? 0) - timer.now);
  }

  isSkillInCD(skillId: number): boolean {
    return this.getSkillCD(skillId) > 0;
  }

  setClientCD(skillId: number, ms: number): void {
    this.ends.set(skillId, timer.now + ms);
    GlobalData.dispatcher.event("SKILL_CD_UPDATA", skillId);
  }
}
