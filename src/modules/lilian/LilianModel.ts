import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { alert } from "../common/alerts";
import { ModulesUtil } from "../common/ModulesUtil";
import { pownerNumToString } from "../common/numbers";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { TimesRow } from "../dungeon/messages";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import type { trialGoesOn } from "./messages";

const MORE_ATTEMPTS = 59;
const NOTHING_TO_BUY = 42631;

/** The way into the trials, and what the server has said of them. */
export class LilianModel {
  static get instance(): LilianModel {
    return ModulesUtil.getInstance(LilianModel);
  }

  // ---- attempts

  enterDungeon(mapId: number, privilegeType: number): void {
    const row = timesOf(mapId);
    if (row && row[6] <= 0) this.showAddTimeTip(mapId, privilegeType);
    else void DungeonCtrl.instance.reqEnterScene(mapId);
  }

  saoDang(mapId: number, privilegeType: number): void {
    const row = timesOf(mapId);
    if (!row) return;
    const [, , , , , , left, , , isPassed] = row;
    if (!isPassed) SystemNoticeManager.instance.addNotice("通关后才可以扫荡", true);
    else if (left > 0) DungeonCtrl.instance.sweepCopy(mapId);
    else this.showAddTimeTip(mapId, privilegeType);
  }

  /** Offers more attempts as long as the player's level, or a higher one, has some to sell. */
  showAddTimeTip(_mapId: number, privilegeType: number): void {
    const level = vipFacts.vipLevel();
    const bought = vipFacts.getPrivilegeInfoById(privilegeType)?.[1];
    const [, allowed = 0] = PrivilegeCfg.instance.getVipInfoByLevel(level, privilegeType) ?? [];
    const [, highest] = PrivilegeCfg.instance.getMinLvMaxLvByType(privilegeType);
    if (bought === undefined || (bought >= allowed && level > (highest ?? 0))) noticeError(NOTHING_TO_BUY);
    else openIfBuilt(MORE_ATTEMPTS, privilegeType);
  }

  /** Who is weaker than the fight asks for is warned, and may go on all the same. */
  checkFight(recommended: number, enter: () => void): void {
    if (PlayerModel.instance.fight >= recommended) enter();
    else alert("温馨提示", `推荐战力${pownerNumToString(recommended)}，当前战力不足，<br/>是否继续挑战？`, [enter]);
  }

  // ---- the trial in which the player is

  /** What it has brought, and how far a row of successes has come. */
  trialState: Replied<typeof trialGoesOn> | null = null;

  trialWent(state: Replied<typeof trialGoesOn> | null): void {
    this.trialState = state;
    GlobalData.dispatcher.event("LILIAN_TRIAL_GOES_ON");
  }

  // ---- merged fights

  private readonly merged = new Set<number>();

  getMergeStats(sceneType: number): boolean {
    return this.merged.has(sceneType);
  }

  UpdaeCopyMergeStats(sceneType: number, isMerged: boolean): void {
    if (isMerged) this.merged.add(sceneType);
    else this.merged.delete(sceneType);
    GlobalData.dispatcher.event("GUANGHUAN_COPY_JION_TIME_UPDATE");
  }
}

const timesOf = (mapId: number): TimesRow | undefined => DungeonModel.instance.timesTable?.get(mapId);
