/*
 * Keeps the progress that the server last sent and answers questions about the boxes from the
 * tables and the bag. The first box in the table is treated apart from the others. getGress stores
 * progress and tells the views by event, while checkRp turns the bag's content into the red point.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DrawBoxCfg } from "../config/drawGiftTables";
import { DrawUnitCfg } from "../config/drawTables";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { boxProgress, Reward } from "./messages";

const [BOXES, DIALOG] = [392, 427];
const A_LINE = 3;

/** The boxes of the card draw. */
export class DrawBoxModel {
  static get instance(): DrawBoxModel {
    return ModulesUtil.getInstance(DrawBoxModel);
  }

  /**
   * Progress of the bar, 0 until the first reply.
   */
  _press = 0;

  /**
   * An empty table gives 0.
   */
  get getFirst(): number {
    return DrawBoxCfg.instance.getIds()[0] ?? 0;
  }

  /** All others, three to a line. */
  get getBoxList(): readonly (readonly number[])[] {
    return this.groupArray(DrawBoxCfg.instance.getIds().slice(1), A_LINE);
  }

  /**
   * The last group may be shorter: seven numbers by 3 give groups of 3, 3 and 1. groupSize must be
   * above 0.
   */
  groupArray(numbers: readonly number[], groupSize: number): number[][] {
    return Array.from({ length: Math.ceil(numbers.length / groupSize) }, (_, i) =>
      numbers.slice(i * groupSize, (i + 1) * groupSize),
    );
  }

  /** What a box may hold. */
  getpoolFun(id: number): readonly Reward[] {
    const row = DrawBoxCfg.instance.getConfig(id);
    // Takes the first reward of each unit. slice, unlike an index, adds nothing for a unit without
    // rewards, and an unknown box gives an empty list.
    return row ? DrawUnitCfg.instance.getPool(row.pool).flatMap(({ rewards }) => rewards.slice(0, 1)) : [];
  }

  showBoxDialog(data: readonly [id: number]): void {
    WindowManager.instance.openDialog(DIALOG, data);
  }

  getGress([progress]: Replied<typeof boxProgress>): void {
    // Stored before the event, because the listeners read it from here.
    this._press = progress;
    GlobalData.dispatcher.event("DRAW_BOX_STATE");
  }

  /**
   * A box without a row or a price cannot be opened. Holding exactly the price is enough.
   */
  canOpen(id: number): boolean {
    const [price] = DrawBoxCfg.instance.getConfig(id)?.price ?? [];
    return price !== undefined && getPropCountById(price[0]) >= price[1];
  }

  /**
   * One box that can be paid for is enough to light the point.
   */
  checkRp(): void {
    const isPayable = DrawBoxCfg.instance.getIds().some((id) => this.canOpen(id));
    RedPointCtrl.instance.setRPProperty("drawBoxRp", isPayable);
  }

  redDotInit(): void {
    RedPointCtrl.instance.registeOneFuncId("drawBoxRp", BOXES);
  }
}
