/*
 * Connects the beast_refine table and BeastCtrl to the Refining interface. Rows, levels and
 * readiness are functions, so they are read afresh at each call.
 */
import { DataCfg } from "../config/DataCfg";
import type { Refining } from "../widgets/refining";
import { BeastCtrl } from "./BeastCtrl";

/** The formation of the beasts. */
export const beastRefining: Refining = {
  rows: () => DataCfg.rows("beast_refine"),
  levelOf: (type) => BeastCtrl.instance.getRefineLv(type),
  ready: () => BeastCtrl.instance.beastRefineRedData,
  raise: (type) => BeastCtrl.instance.raiseRefine(type),
  changed: "DIVINE_BEAST_REFINE_REQLY",
  chosen: "DIVINE_BEAST_REFINE_LIST_SELECT",
};
