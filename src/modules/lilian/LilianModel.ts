import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { alert } from "../common/alerts";
import { formatItemData } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { pownerNumToString } from "../common/numbers";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { SceneCopyPartnerBossCfg } from "../config/SceneCopyPartnerBossCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { TimesRow } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import type { FirstKill, PartnerTrial, SkyEye, trialGoesOn } from "./messages";

const MORE_ATTEMPTS = 59;
const NOTHING_TO_BUY = 42631;
const PARTNER_TRIAL = 20220;
const CLOSED = 2;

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

  // ---- the partner trial

  /** The windows of the three ladders, in the order of their buttons. */
  readonly tiaozhanWindowIdList: readonly number[] = [1105, 38, 139];
  readonly huoban_shilianRP = "huoban_shilianRP";
  huobanData: PartnerTrial | null = null;

  redDotInit(): void {
    this.checkRedDotHuban();
  }

  getCopyPartnerReply(state: PartnerTrial): void {
    this.huobanData = state;
    this.checkRedDotHuban();
    GlobalData.dispatcher.event("GET_COPY_HUOBAN");
  }

  checkRedDotHuban(): void {
    const [finished, , awards] = this.huobanData ?? [0, 0, []];
    const table = SceneCopyPartnerBossCfg.instance;
    const next = table.getCfgByLevel(finished + 1);
    const isStrongEnough = next !== undefined && PlayerModel.instance.fight >= next.recommendFighting;
    const isOn = this.huobanData !== null && (awards.length > 0 || isStrongEnough);
    // Who has cleared all of it comes back only for what he hasn't claimed.
    if (this.huobanData && finished >= table.maxLevel && awards.length === 0) {
      FuncOpenModel.instance.setActionOpen(PARTNER_TRIAL, CLOSED);
    }
    RedPointCtrl.instance.setRPProperty(this.huoban_shilianRP, isOn);
  }

  getCurHuoBanDupFinishLevel(): number {
    return this.huobanData?.[0] ?? 0;
  }

  getHuobanDupProgressByGroup(group: number): readonly [first: number, last: number, finished: number] {
    const rows = SceneCopyPartnerBossCfg.instance.getGroupCfgs(group) ?? [];
    return [rows[0]?.level ?? 0, rows.at(-1)?.level ?? 0, this.getCurHuoBanDupFinishLevel()];
  }

  /** How many levels of the next level's group are cleared. */
  getTargetLvInfo(): number {
    return this.clearedBeside(this.getCurHuoBanDupFinishLevel() + 1);
  }

  /** How many levels of the last cleared level's group are cleared. */
  getCurrentLvInfo(): number {
    return this.clearedBeside(this.currentLevel);
  }

  canGetLvBigAward(groupId: number): boolean {
    const awards = this.huobanData?.[2] ?? [];
    const rows = SceneCopyPartnerBossCfg.instance.getGroupCfgs(groupId) ?? [];
    return rows.some(({ level, bigAward }) => bigAward.length > 0 && awards.includes(level));
  }

  getShowNextBtn(): boolean {
    const { currentLevel } = this;
    const table = SceneCopyPartnerBossCfg.instance;
    const next = table.getCfgByLevel(currentLevel + 1);
    return currentLevel > 1 && next !== undefined && next.group === table.getCfgByLevel(currentLevel)?.group;
  }

  getPartnerBossBigRewardInfo(): readonly [levels: number, picture: string] {
    const { currentLevel } = this;
    const table = SceneCopyPartnerBossCfg.instance;
    const group = table.getCfgByLevel(currentLevel)?.group ?? 0;
    return [table.getBigAwardLevel(currentLevel), `resources/icon/lilian/img_partner_${group}.png`];
  }

  /** What the victory just settled has brought. */
  getPartnerBossJiesuanReward(): ItemRecord[] {
    return formatItemData(this.huobanData?.[3] ?? []);
  }

  private get currentLevel(): number {
    return Math.max(1, this.getCurHuoBanDupFinishLevel());
  }

  private clearedBeside(level: number): number {
    const row = SceneCopyPartnerBossCfg.instance.getCfgByLevel(level);
    if (!row) return 0;
    const [first, , finished] = this.getHuobanDupProgressByGroup(row.group);
    return Math.max(0, finished - first + 1);
  }

  // ---- the sky-eye trial

  skyEyeData: SkyEye | null = null;
  /** Who has killed its bosses first. */
  bossinfo: readonly [unused: number, records: readonly FirstKill[]] | null = null;

  getSkyEyeReply(state: SkyEye): void {
    this.skyEyeData = state;
    GlobalData.dispatcher.event("GET_COPY_SKYEYE");
  }

  getTimeInfo(): readonly [left: number, total: number] {
    const [, , total = 0, left = 0] = this.skyEyeData ?? [];
    return [left, total];
  }

  // ---- the ranking that the shared list shows

  private ranking: readonly [isTeam: boolean, type: number, parameter: number] = [false, 0, 0];

  setRankType(isTeam: boolean, type: number, parameter: number): void {
    this.ranking = [isTeam, type, parameter];
  }

  getRankType(): number {
    return this.ranking[1];
  }

  isTeamRank(): boolean {
    return this.ranking[0];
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
