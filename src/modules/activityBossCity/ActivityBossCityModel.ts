/*
 * Keeps the last challenge info and works out from it, the config and other modules' models what
 * the player gains in the challenge. Nearly all getters read the stored info by position and have
 * a default for the time before it arrives. Each new info or claimed task renews the red points
 * and then fires the event on which the views redraw. Bonuses are calculated anew on request, and
 * a remembered copy of them serves to tell what has changed since the player looked.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { getColorNameByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActivityBossCityCfg } from "../config/ActivityBossCityCfg";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { guanghuanFacts } from "../guanghuan/facts";
import { MarriageModel } from "../marriage/MarriageModel";
import { monthCardFacts } from "../monthCard/facts";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { WON } from "../result/resultWindows";
import { RideCommonModel } from "../ride/RideCommonModel";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import type { PomoInfo, Settled, Task } from "./messages";
import { HALO, jumpsOf, MONTH_CARD, MONTH_CARD_OFFER, P, SUPREME, skinFuncIdList } from "./places";

/**
 * Doubles as a quality in the config lists; bestFirst puts it ahead of the real ones.
 */
const SPECIAL = 0;
const DONE = 2;
const READY = 1;
const LOGIN_MS = 3000;
/**
 * These two systems keep their skins in MarriageModel, so quality and item lookups branch on them.
 */
const [RINGS, CHILDREN] = [404, 402];

export type SkinEntry = readonly [skinId: number, star: number, ...more: unknown[]];
export type FightGroup = readonly [quality: number, description: string, skins: readonly SkinEntry[]];
export type SkinGroup = readonly [quality: number, skins: readonly SkinEntry[]];
/** The window of a bonus, and what it was and is. */
export type BonusChange = readonly [windowId: number, before: number, now: number];
/** What a task looks like: 1 to be claimed, 2 under way, 3 taken. */
export type TaskState = readonly [state: number, current: number, target: number];

/** Bonuses are sums of shares, which both sides add up in an order of their own. */
export const isSameBonus = (one: number, other: number): boolean => Math.abs(one - other) < 1e-6;

const green = (text: string): string => formatHtmlStrByColor("#2be45e", text);

/** What the server has said of the wave challenge, and what makes the player stronger there. */
export class ActivityBossCityModel {
  static get instance(): ActivityBossCityModel {
    return ModulesUtil.getInstance(ActivityBossCityModel);
  }

  top1PlayerId = 0;
  /** When the wave is up, on the server's clock. */
  targetTime = -1;
  /**
   * Null until the first answer, which also keeps the duty red point off.
   */
  private info: PomoInfo | null = null;
  /**
   * 0 means that no wave has begun in this run.
   */
  private wave = 0;
  /** Fight, skin, pay, city, three that are free, and the total, as they were shown last. */
  private remembered: readonly number[] | null = null;

  private get table(): ActivityBossCityCfg {
    return ActivityBossCityCfg.instance;
  }

  // ---- what the server says

  /** What a login begins with is known already, once all of it is there: only later changes are shown as such. */
  PomoGetInfoRes(info: PomoInfo): void {
    this.info = info;
    // Runs while no baseline exists; once one is set, later infos leave it alone, so their changes
    // can be reported.
    if (!this.remembered) timer.after(LOGIN_MS, this, this.updateCurrentBuffValue);
    // The red points read the stored info, so it has to be in place before this call.
    this.updateRp();
    GlobalData.dispatcher.event("PomoGetInfoRes");
  }

  PomoTaskRewardRes(taskId: number): void {
    if (!this.info) return;
    // Ids are compared as text, so a difference in their type does not matter. The flag 1 is what
    // getTaskItemInfo reads as taken.
    const tasks = this.info[6].map((row): Task => (`${row[0][0]}` === `${taskId}` ? [row[0], 1] : row));
    // Replaces position 6 in a copy, so whoever still holds the old info sees no change in it.
    this.info = [...this.info.slice(0, 6), tasks, ...this.info.slice(7)] as unknown as PomoInfo;
    this.updateRp();
    GlobalData.dispatcher.event("PomoGetInfoRes");
  }

  /** Who has jumped ahead fights on; who has passed one wave at most goes without a result. */
  PomoCopyResolution([, waves, jumpLevels]: Settled): void {
    GlobalData.dispatcher.event("PomoSceneInfo");
    if (jumpLevels > 0) return;
    if (waves > 1) {
      // The stored best may date from before this run: 12 waves against a best of 10 count as 12.
      const result = CommonResultUtil.getResultActivityBossCity(waves, Math.max(waves, this.getPomoMaxLevel()));
      WindowManager.instance.open(WON, [result]);
    } else void DungeonCtrl.instance.reqEnterScene(0);
  }

  waveBegins(wave: number, end: number): void {
    // Both values are set before the event, because its listeners read them from the model.
    this.wave = wave;
    this.targetTime = end;
    GlobalData.dispatcher.event("TEAM_ACIENT_TIME_SYNC");
  }

  // ---- waves

  getPomoMaxLevel(): number {
    return this.info?.[0] ?? 0;
  }

  getPomoInitLevel(): number {
    return this.info?.[1] ?? 1;
  }

  getPomoTodayLevel(): number {
    return this.info?.[2] ?? 0;
  }

  getPomoSaoDangCishu(): number {
    return this.info?.[3] ?? 0;
  }

  getEndTime(): number {
    return this.info?.[8] ?? 0;
  }

  getCurrentSceneLv(): number {
    // Before the first wave the run stands at the initial level, which is 1 without info.
    return this.wave || this.getPomoInitLevel();
  }

  clearSceneInfo(): void {
    this.wave = 0;
    this.targetTime = -1;
  }

  onSceneStart(): void {
    GlobalData.dispatcher.event("TEAM_ACIENT_TIME_SYNC");
  }

  /** Who is further than his best jumps less. They count from the moment at which it is asked. */
  getJumpInfo(): (readonly [time: number, levels: number])[] {
    // The reached wave decides the table: with a best of 10, wave 11 uses jumpsAhead and wave 10
    // still uses jumps.
    const id = this.getCurrentSceneLv() > this.getPomoMaxLevel() ? P.jumpsAhead : P.jumps;
    return jumpsOf(BlendCfg.instance.getIntParam(id) ?? []).map(
      ([ms, levels]) => [GlobalData.serverTime + ms, levels] as const,
    );
  }

  // ---- tasks and goals

  getPomoTaskType(): number {
    return this.info?.[5] ?? 1;
  }

  getTaskInfo(): readonly Task[] {
    return this.info?.[6] ?? [];
  }

  getTaskItemInfo(taskId: number): TaskState {
    const [task, gotFlag] = this.getTaskInfo().find(([[id]]) => id === taskId) ?? [];
    // An unknown task counts as under way, with 0 of 0, so it can't be claimed.
    if (!task) return [2, 0, 0];
    // Progress comes from the first condition of the task alone; its second and third values are
    // current and target.
    const [, current = 0, target = 0] = task[2][0] ?? [];
    // Taken is checked before done, because a taken task is still marked as done: DONE with flag 0
    // gives 1, with flag 1 it gives 3.
    return [gotFlag === 1 ? 3 : task[1] === DONE ? 1 : 2, current, target];
  }

  get goals(): PomoInfo[7] {
    return this.info?.[7] ?? [];
  }

  // ---- skins on duty

  getPomoFightList(): readonly number[] {
    // One 0 for each system, so the slots match skinFuncIdList even before the info arrives.
    return this.info?.[4] ?? skinFuncIdList.map(() => 0);
  }

  getFightIndexByFuncId(funcId: number): number {
    return skinFuncIdList.findIndex((entry) => entry.funcId === funcId);
  }

  getFightInfoByFuncId(funcId: number): readonly [isOnDuty: boolean, item: ItemRecord | null, skinId: number] {
    // A system that is not listed gives index -1, which reads as undefined and ends as 0, not on
    // duty.
    const skinId = this.getPomoFightList()[this.getFightIndexByFuncId(funcId)] ?? 0;
    return [skinId > 0, skinId > 0 ? this.getItemInfoByFuncIdAndSkinId(funcId, skinId) : null, skinId];
  }

  getQualityByFuncIdAndSkinId(funcId: number, skinId: number): number {
    if (funcId === RINGS) return MarriageModel.instance.getRingQualityBySkinId(skinId);
    if (funcId === CHILDREN) return MarriageModel.instance.getChildQualityBySkinId(skinId);
    return RideCommonModel.getModelAndCfgInstance(funcId)[0]?.getQualityBySkinId(skinId) ?? 0;
  }

  getItemInfoByFuncIdAndSkinId(funcId: number, skinId: number): ItemRecord | null {
    if (funcId === RINGS) return MarriageModel.instance.getRingItemInfoBySkinId(skinId);
    if (funcId === CHILDREN) return MarriageModel.instance.getChildItemInfoBySkinId(skinId);
    return RideCommonModel.getModelAndCfgInstance(funcId)[0]?.getItemInfoBySkinId(skinId) ?? null;
  }

  getFightRatioByFuncIdAndSkinId(funcId: number, skinId: number): number {
    const quality = this.getQualityByFuncIdAndSkinId(funcId, skinId);
    // The share depends on the current task type as well, so one skin may be worth something else
    // when the type changes.
    return this.table.getFightRatio(skinId, quality, this.getPomoTaskType());
  }

  /** Special skins come first, then the others from the best quality down; of equal ones the first is the best. */
  getFightActivedSkinListByFuncId(
    funcId: number,
    name = "",
  ): readonly [groups: readonly FightGroup[], top: SkinEntry | null] {
    const [model, cfg] = RideCommonModel.getModelAndCfgInstance(funcId);
    // A system without a model offers no groups and no best skin, and its slot ends up as 0.
    if (!model) return [[], null];
    const type = this.getPomoTaskType();
    const groups: FightGroup[] = [];
    let [top, best]: [SkinEntry | null, number] = [null, 0];
    for (const quality of bestFirst(this.table.getBuffFightQualityList())) {
      const ratio = this.table.getBuffFightAddValueByQuality(quality, type);
      // Qualities that add nothing are neither shown nor picked.
      if (ratio <= 0) continue;
      const nodes = this.table.getBuffFightCfg(quality, type)?.nodes ?? [];
      // Special skins come from the config's ids, as far as the system knows them at level 1; one
      // without skin info is listed with 0 stars. The other groups hold active skins and leave out
      // the special ones, which would otherwise appear twice.
      const skins: SkinEntry[] =
        quality === SPECIAL
          ? nodes
              .filter((id) => cfg.getHuanhuaCfgByIdAndLev(id, 1))
              .map((id) => model.getSkinInfoById(id) ?? [id, 0, 0, null])
          : model
              .getActivedSkinListByQuality(quality)
              .filter(([id]) => !this.table.getIsBuffFightSpecialSkin(id, type));
      // Stars above 0 are required, so a listed skin that the player lacks can't become the best.
      const first = skins.find(([, star]) => star > 0);
      // Order of display and choice differ: with shares of 0.3 for special, then 0.5 and 0.5, the
      // first 0.5 wins, although the special group stands on top.
      if (first && ratio > best) [top, best] = [first, ratio];
      const word = quality === SPECIAL ? "绝版" : getColorNameByQuality(quality);
      // Rounding removes float noise: 0.07 * 100 is 7.000000000000001 and shows as 7.
      const text = `${word}${name}:上阵后，关卡内增加${green(`${round(ratio * 100)}`)}%攻击力`;
      groups.push([quality, text, skins]);
    }
    return [groups, top];
  }

  /** The best skin of each system; who has none that counts leaves its place empty. */
  getBestFightSkinArr(): number[] {
    // The position in the result is the slot of the system, so the array can be sent as the new
    // duty list as it is.
    return skinFuncIdList.map(({ funcId }) => this.getFightActivedSkinListByFuncId(funcId)[1]?.[0] ?? 0);
  }

  // ---- owned skins

  getActivedSkinListByFuncId(funcId: number): readonly [groups: readonly SkinGroup[], top: SkinEntry | null] {
    const [model] = RideCommonModel.getModelAndCfgInstance(funcId);
    // The filter keeps qualities whose share per star is above 0.
    const worth = bestFirst(this.table.getBuffQualitySkinList()).filter(
      (quality) => this.table.getBuffSkinAddValueByQuality(quality) > 0,
    );
    const groups = worth.map(
      (quality): SkinGroup => [quality, quality > 0 ? (model?.getActivedSkinListByQuality(quality) ?? []) : []],
    );
    // As the groups run from the best quality down, the first one with a skin holds the top. The
    // special group stays empty here and is passed over.
    return [groups, groups.find(([, skins]) => skins.length > 0)?.[1][0] ?? null];
  }

  /** Each star counts. */
  getBuffSkinValueBySkinId(quality: number, [, star]: SkinEntry): number {
    // With 3 stars at 0.02 each, a skin adds 0.06.
    return star * this.table.getBuffSkinAddValueByQuality(quality);
  }

  getBuffSkinValueByFuncId(funcId: number): number {
    const [groups] = this.getActivedSkinListByFuncId(funcId);
    return sum(groups.flatMap(([quality, skins]) => skins.map((skin) => this.getBuffSkinValueBySkinId(quality, skin))));
  }

  // ---- the four bonuses, as shares of the attack

  getBuffFightValue(): number {
    // An empty slot adds 0 without any lookup; for the others the slot number leads back to the
    // system.
    return sum(
      this.getPomoFightList().map((id, slot) =>
        id > 0 ? this.getFightRatioByFuncIdAndSkinId(skinFuncIdList[slot]?.funcId ?? 0, id) : 0,
      ),
    );
  }

  getBuffSkinValue(): number {
    return sum(skinFuncIdList.map(({ funcId }) => this.getBuffSkinValueByFuncId(funcId)));
  }

  checkBuffPayChildItemActive(funcId: number): boolean {
    // Both month card entries depend on the same ownership, so they switch on and off together.
    if (funcId === MONTH_CARD || funcId === MONTH_CARD_OFFER) return monthCardFacts.isOwned();
    if (funcId === SUPREME) return ZhizunModel.instance.state === 1;
    // Any id not handled above is false unless it is the halo.
    return funcId === HALO && guanghuanFacts.flag();
  }

  getBuffPayValue(): number {
    const held = this.table.getBuffPayList().filter(({ map }) => this.checkBuffPayChildItemActive(map));
    // The second value of attr is the share; a row without one adds 0.
    return sum(held.map(({ attr }) => attr[1] ?? 0));
  }

  getBuffBossCityProgressByCityId(
    mapId: number,
  ): readonly [earned: number, taken: number, tasks: number, total: number] {
    const tasks = this.table.getBuffBossCityTaskList(mapId, this.getPomoTaskType());
    const taken = this.getTaskInfo().flatMap(([[taskId], gotFlag]) => {
      // The config is looked up only for taken tasks; of these, the ones of other cities drop out.
      const row = gotFlag === 1 ? DataCfg.getCfgById("pomo_task", taskId) : null;
      return row?.map === mapId ? [row] : [];
    });
    const [earned, total] = [taken, tasks].map((rows) => sum(rows.map(({ attr }) => attr[1] ?? 0)));
    // With three tasks of 0.1, 0.1 and 0.2, the first of them taken, this gives 0.1 earned, 1
    // taken, 3 tasks and 0.4 in total.
    return [earned ?? 0, taken.length, tasks.length, total ?? 0];
  }

  getBuffBossCityValue(): number {
    // Goes by the cities of the config, so a taken task counts only if its city is listed there.
    return sum(this.table.getBuffBossCityGroupList().map(({ map }) => this.getBuffBossCityProgressByCityId(map)[0]));
  }

  getTotalBuffValue(): number {
    return this.getBuffFightValue() + this.getBuffSkinValue() + this.getBuffPayValue() + this.getBuffBossCityValue();
  }

  // ---- what has changed since the player looked

  getCurrentBuffValue(): readonly number[] {
    const four = [
      this.getBuffFightValue(),
      this.getBuffSkinValue(),
      this.getBuffPayValue(),
      this.getBuffBossCityValue(),
    ];
    // The zeros hold the free places, which keeps the total last; getBuffChangeInfo relies on that
    // position.
    return [...four, 0, 0, 0, sum(four)];
  }

  updateCurrentBuffValue(): void {
    this.remembered = this.getCurrentBuffValue();
  }

  getBuffChangeInfo(): readonly [
    hasChanged: boolean,
    changes: readonly BonusChange[],
    totalBefore: number,
    total: number,
  ] {
    const now = this.getCurrentBuffValue();
    // Without a baseline the present values are compared with themselves, so nothing is reported
    // as changed.
    const before = this.remembered ?? now;
    // The windows stand in the order of the first four values: a skin bonus going from 0.1 to 0.15
    // gives [2710119, 0.1, 0.15]. Changing one order means changing the other.
    const changes = [2710116, 2710119, 2710118, 2710120].flatMap((windowId, i): BonusChange[] => {
      const [old = 0, value = 0] = [before[i], now[i]];
      return isSameBonus(old, value) ? [] : [[windowId, old, value]];
    });
    return [changes.length > 0, changes, before.at(-1) ?? 0, now.at(-1) ?? 0];
  }

  // ---- red points

  checkTaskRed(): boolean {
    // Needs both: the task is done and its reward has not been taken.
    return this.getTaskInfo().some(([[, state], gotFlag]) => state === DONE && gotFlag === 0);
  }

  checkRewardRed(): boolean {
    return this.goals.some(([, state]) => state === READY);
  }

  /** A better skin could be on duty. */
  checkFightRed(): boolean {
    // The best share that each slot could reach with the skins at hand; a slot without a candidate
    // counts as 0.
    const best = skinFuncIdList.map(({ funcId }) => {
      const [, top] = this.getFightActivedSkinListByFuncId(funcId);
      return top ? this.getFightRatioByFuncIdAndSkinId(funcId, top[0]) : 0;
    });
    // The small margin keeps rounding from lighting the point when the best skins are already on
    // duty. Before the info arrives, the duty list is merely a default, so no point is shown.
    return this.info !== null && sum(best) > this.getBuffFightValue() + 1e-6;
  }

  updateRp(): void {
    // A count alone is not enough: the sweep's rewards are multiplied by the best wave and would
    // be 0 without one.
    const canSweep = this.getPomoSaoDangCishu() > 0 && this.getPomoMaxLevel() > 0;
    const points = RedPointCtrl.instance;
    points.setRPProperty("rpActivityBCSaodang", canSweep);
    points.setRPProperty("rpActivityBCTask", this.checkTaskRed());
    points.setRPProperty("rpActivityBCReward", this.checkRewardRed());
    points.setRPProperty("rpActivityBCFight", this.checkFightRed());
  }
}

/**
 * Starts from 0, so an empty list adds up to 0 instead of throwing.
 */
const sum = (values: readonly number[]): number => values.reduce((all, value) => all + value, 0);
const round = (value: number): number => Math.round(value * 1000) / 1000;
/**
 * Sorts a copy, leaving the config's list in its order: [2, 0, 5] becomes [0, 5, 2], the special
 * quality first and the rest downwards.
 */
const bestFirst = (qualities: readonly number[]): number[] =>
  [...qualities].sort((a, b) => Number(b === SPECIAL) - Number(a === SPECIAL) || b - a);
