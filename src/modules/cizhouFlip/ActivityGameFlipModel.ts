/*
 * Keeps the last board the server told and the cards opened on it, and answers questions about
 * layer, cost and completion. A whole record replaces everything, while a flip only appends its
 * cells; both then send the same event, on which the panel redraws. Until the first record arrives
 * the getters give zero, null or empty lists, so callers need no check of their own. The red dot
 * is worked out from the same state, and again whenever the bag changes.
 */
import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Board, OpenCell } from "./messages";

export const FLIP = 86001;
/**
 * USUAL_CELLS is the board's size while no record gives one. TIP_KEY is where the day of the last
 * look at the preview is stored on the device.
 */
const [USUAL_CELLS, TIP_KEY] = [49, "activityGameFlip"];

/** The board of cards that lie face down, layer below layer. */
export class ActivityGameFlipModel {
  static get instance(): ActivityGameFlipModel {
    return ModulesUtil.getInstance(ActivityGameFlipModel);
  }

  TotalRewards = USUAL_CELLS;
  private record: Board | null = null;
  private opened: readonly OpenCell[] = [];

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FLIP, "rpActivityGameFlip");
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.updateRp);
  }

  get tempateId(): number {
    return this.record?.[0] ?? 0;
  }

  get curlevel(): number {
    return this.record?.[1] ?? 0;
  }

  get endTime(): number {
    return this.record?.[3] ?? 0;
  }

  /** Null until the player has chosen it. */
  get bigReward(): readonly [itemId: number, count: number] | null {
    // The server marks an open choice by an item id of 0, which is turned into null here along
    // with a missing record.
    const big = this.record?.[4];
    return big && big[0] > 0 ? big : null;
  }

  get wallList(): readonly OpenCell[] {
    return this.opened;
  }

  get chooseBigRewardList(): readonly number[] {
    return this.record?.[6] ?? [];
  }

  get maxLevel(): number {
    // The leading 0 keeps the result from being -Infinity when the table has no rows.
    return Math.max(0, ...DataCfg.rows("operation_game_card").map(({ level }) => level));
  }

  cfgOf(level: number): RowOf<"operation_game_card"> | null {
    // Null when there is no row for the layer, for instance past the last one; the preview relies
    // on this to leave out a next layer.
    return DataCfg.getCfgByKeys("operation_game_card", this.tempateId, level);
  }

  getCurrentCfg(): RowOf<"operation_game_card"> | null {
    return this.cfgOf(this.curlevel);
  }

  updateWallPnlInfo(record: Board): void {
    this.record = record;
    this.opened = record[5] ?? [];
    // A size of 0 falls back to 49 as well as a missing one, which is why this is not a check for
    // null only. Otherwise an empty board would count as finished at once.
    this.TotalRewards = record[7] || USUAL_CELLS;
    GlobalData.dispatcher.event("ActivityMiniGame_FlipItemUpdate");
    // Comes after all fields are set, because the dot depends on the opened cells and the size of
    // the board.
    this.updateRp();
  }

  updateWallInfo(cells: readonly OpenCell[]): void {
    // A new array is made, so a list handed out earlier by wallList does not change under its
    // holder. Cells are not checked for duplicates, and each one counts towards completion.
    this.opened = [...this.opened, ...cells];
    GlobalData.dispatcher.event("ActivityMiniGame_FlipItemUpdate");
  }

  updateRp(): void {
    // Without a row or a cost the id is 0, which keeps the dot off. Otherwise the bag must hold
    // the full count; currency that could stand in for it is not considered.
    const [id = 0, count = 0] = this.getCurrentCfg()?.costItem[0] ?? [];
    const canFlip = id > 0 && getPropCountById(id) >= count && !this.isAllLevelComplete();
    RedPointCtrl.instance.setRPProperty("rpActivityGameFlip", canFlip);
  }

  isCurLevelFinish(): boolean {
    return this.opened.length >= this.TotalRewards;
  }

  isAllLevelComplete(): boolean {
    // Being on the last layer is not enough: with 49 cards, 48 opened is still unfinished and 49
    // is complete.
    return this.curlevel >= this.maxLevel && this.isCurLevelFinish();
  }

  /** The best of all layers is pointed at once a day. */
  needShowTip(): boolean {
    // Nothing stored, or something unreadable, parses to NaN; NaN > 0 is false, so the tip is
    // shown. Only a stored day equal to today's openDay hides it.
    const day = Number.parseInt(deviceStorage.get(TIP_KEY) ?? "", 10);
    return !(day > 0 && day === PlayerModel.instance.openDay);
  }

  saveTipStats(): void {
    deviceStorage.set(TIP_KEY, `${PlayerModel.instance.openDay}`);
  }

  getActivityText(id: number): string {
    return ActivityCizhouModel.instance.getActivitySpecialDesc(FLIP, id);
  }
}
