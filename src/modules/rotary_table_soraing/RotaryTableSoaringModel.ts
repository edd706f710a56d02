/*
 * Gives the soaring wheel its own event names and red point key on top of the shared wheel model,
 * so that its views don't react to the jackpot wheel's events.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RotaryModel } from "./RotaryModel";

export class RotaryTableSoaringModel extends RotaryModel {
  static get instance(): RotaryTableSoaringModel {
    return ModulesUtil.getInstance(RotaryTableSoaringModel);
  }

  readonly events = {
    update: "ROTARYTABLE_SOARING_UPDATE",
    drawn: "ROTARYTABLE_SOARING_RUNREPLY",
    record: "ROTARYTABLE_SOARING_OPENRECORD",
    lucky: "ROTARYTABLE_SOARING_BROADCAST_LIST",
  } as const;
  protected readonly redPoint = "soaringTableRP";
}
