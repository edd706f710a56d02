import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isOffered } from "../main/entries";
import { PlayerModel } from "../player/PlayerModel";

type Activity = RowOf<"activity_all">;

export const [REMINDER, DAILY_ISSUE] = [901130, 901131];
const PAPER = 901154;
const SEEN = "greatTombraide";
const [COMING, RUNNING] = [1, 2];
/** How near an activity is: not open yet, later, soon, always open, now. */
export const Near = { closed: 0, later: 1, soon: 2, always: 3, now: 4 } as const;

/** The activities that are held during the day, and the paper that tells of them. */
export class ActivityAllModel {
  static get instance(): ActivityAllModel {
    return ModulesUtil.getInstance(ActivityAllModel);
  }

  /** The rows of the daily list; null until it is known what is held. */
  activityAllDate: Activity[] | null = null;
  /** A reminder stands on the screen: nothing else comes up by itself meanwhile. */
  istanchaung = false;

  update(): void {
    this.activityAllDate = ActivityAllCfg.instance.cfgs.filter(({ id }) => isOffered(id));
  }

  /** The higher, the nearer. */
  getState({ id, sceneType }: Activity): number {
    if (!FuncOpenModel.instance.getFuncIsOpen(id)) return Near.closed;
    const state = DungeonModel.instance.getCopySceneStateByType(sceneType)?.[2];
    if (state === undefined) return Near.always;
    return state === RUNNING ? Near.now : state === COMING ? Near.soon : Near.later;
  }

  showActivityAllAlert(funcId: number): void {
    const row = ActivityAllCfg.instance.getCfgById(funcId);
    if (!row?.reminds) return;
    this.istanchaung = true;
    WindowManager.instance.openDialog(REMINDER, row);
  }

  /** The paper comes once on each day that has an issue. */
  lanyuanHandler(): void {
    const { openDay, actorId } = PlayerModel.instance;
    const seen = `${SEEN}${actorId}`;
    if (this.istanchaung || !this.hasIssue || !this.issue?.comes || deviceStorage.get(seen) === `${openDay}`) return;
    deviceStorage.set(seen, `${openDay}`);
    this.showIssue();
  }

  /** What the paper of this day tells. */
  get issue(): RowOf<"great_tombraide"> | null {
    return DataCfg.getCfgById("great_tombraide", PlayerModel.instance.openDay);
  }

  get hasIssue(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(PAPER) && this.issue !== null;
  }

  showIssue(): void {
    WindowManager.instance.openDialog(DAILY_ISSUE);
  }

  /** The reminder has gone: what it kept back may come. */
  closed(): void {
    this.istanchaung = false;
    this.lanyuanHandler();
  }
}
