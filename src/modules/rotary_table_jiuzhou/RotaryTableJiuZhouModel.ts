/*
 * Gives the jackpot wheel a model with its own event names, while the state and its handling come
 * from the base class.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RotaryModel } from "../rotary_table_soraing/RotaryModel";

export class RotaryTableJiuZhouModel extends RotaryModel {
  static get instance(): RotaryTableJiuZhouModel {
    return ModulesUtil.getInstance(RotaryTableJiuZhouModel);
  }

  readonly events = {
    update: "ROTARYTABLE_JIUZHOU_UPDATE",
    drawn: "ROTARYTABLE_JIUZHOU_RUNREPLY",
    record: "ROTARYTABLE_JIUZHOU_OPENRECORD",
    lucky: "ROTARYTABLE_JIUZHOU_BROADCAST_LIST",
  } as const;
  /**
   * The same key must stand in the controller's registration and in the feature's tab.
   */
  protected readonly redPoint = "jackpotTableRP";
}
