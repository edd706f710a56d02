import { GlobalData } from "../../base/GlobalData";
import type { PointLike } from "../../engine/display/Sprite";
import { ModulesUtil } from "../common/ModulesUtil";
import { withNews } from "../common/taskNews";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CLAIMABLE, type Claim, type Standing, type TaskRecord } from "./messages";

export const RANKS = 10;

/** Four ranks make a page: that of rank 203 is 20. */
export const pageOf = (rankId: number): number => Math.floor(rankId / 10);

/** The reward of a stage's first rank stands at the end of the page before. */
export const pageOfAward = (rankId: number): number => (rankId % 100 === 1 ? pageOf(rankId) - 10 : pageOf(rankId));

/** The player's rank, and what he can claim for it. */
export class MagicPositionModel {
  static get Instance(): MagicPositionModel {
    return ModulesUtil.getInstance(MagicPositionModel);
  }

  position = 0;
  haveNum = 0;
  tasks: readonly TaskRecord[] = [];
  dailyAward: readonly Claim[] = [];
  _award: readonly Claim[] = [];
  /** The last news have brought a higher rank. */
  isLevelUp = false;
  /** Where on the stage the task stands that was claimed last. */
  showPoint: PointLike = { x: 0, y: 0 };

  dataInit(standing: Standing): void {
    this.isLevelUp = false;
    this.save(standing);
  }

  updateData(standing: Standing): void {
    this.isLevelUp = this.position > 0 && standing[0] > this.position;
    this.save(standing);
  }

  updataXianweiTask(task: TaskRecord): void {
    this.tasks = withNews(this.tasks, task);
    this.checkRP();
    GlobalData.dispatcher.event("MAGIC_POSITION_TASK_UPDATE");
  }

  checkHasDaily(rankId: number): boolean {
    return this.dailyAward.some(([id, state]) => id === rankId && state === CLAIMABLE);
  }

  checkAward(rankId: number): number {
    return this._award.find(([id]) => id === rankId)?.[1] ?? 0;
  }

  /** Whether rewards wait on pages before and after this one. */
  checkStage(page: number): [before: boolean, after: boolean] {
    const pages = this._award.flatMap(([id, state]) => (state === CLAIMABLE ? [pageOfAward(id)] : []));
    return [pages.some((other) => other > 0 && other < page), pages.some((other) => other > page)];
  }

  checkRP(): void {
    const canClaim = ([, state]: Claim | TaskRecord): boolean => state === CLAIMABLE;
    const isLit = [this.tasks, this.dailyAward, this._award].some((list) => list.some(canClaim));
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(RANKS);
    RedPointCtrl.instance.setRPProperty("magicPositionRP", isOpen && isLit);
  }

  private save([position, prestige, tasks, salaries, rewards]: Standing): void {
    this.position = position;
    this.haveNum = prestige;
    this.tasks = tasks;
    this.dailyAward = salaries;
    this._award = rewards;
    this.checkRP();
    GlobalData.dispatcher.event("MAGIC_POSITION_UPDATE");
  }
}
