import { goldNotEnoughAlert } from "../common/costs";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneId } from "../dungeon/DungeonUtil";
import type { TimesRow } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { DailyDungeonModel } from "./DailyDungeonModel";
import { type DailyCopy, dailyCopies } from "./dailyCopies";

const USUAL_LEVEL = 1;

/** What a row of the daily list offers: a fight, or its reward without one. */
export class CopyOffer {
  readonly copy: DailyCopy;

  constructor(mapId: number) {
    const copy = dailyCopies.get(mapId);
    if (!copy) throw new Error(`there is no daily copy ${mapId}`);
    this.copy = copy;
  }

  get times(): TimesRow | undefined {
    return DungeonModel.instance.timesTable?.get(this.copy.mapId);
  }

  get left(): number {
    return this.times?.[6] ?? 0;
  }

  /** The first attempt of a day is fought; what a player has won once he can sweep from then on. Trials are always fought. */
  get isSwept(): boolean {
    const [, , , , , , left = 0, sweeps = 0, , passed = false] = this.times ?? [];
    return this.copy.material !== undefined && passed && left <= sweeps;
  }

  /** What the next sweep costs, in bound ingots. */
  get fee(): number {
    const [mapId = 0, , , , , challenges = 0, left = 0, sweeps = 0] = this.times ?? [];
    const total = this.copy.material ? sweeps : challenges;
    return DailyDungeonModel.instance.getNum(mapId, total - left, total)[0];
  }

  enter(): void {
    const { copy, times } = this;
    if (!times || checkUseTicketBySceneId(copy.mapId) || !this.isOpen()) return;
    DailyDungeonModel.instance.markPlayed(copy.mapId);
    void DungeonCtrl.instance.reqEnterScene(copy.mapId, copy.material ? times[1] : USUAL_LEVEL);
  }

  sweep(purse: number): void {
    if (!this.times || !this.isOpen()) return;
    if (purse < this.fee) goldNotEnoughAlert();
    else DungeonCtrl.instance.sweepCopy(this.copy.mapId);
  }

  /** Otherwise the player hears what opens it. */
  private isOpen(): boolean {
    const functions = FuncOpenModel.instance;
    const isShown = functions.getFuncNeedShow(this.copy.funcId);
    if (!isShown) SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(this.copy.funcId), true);
    return isShown;
  }
}
