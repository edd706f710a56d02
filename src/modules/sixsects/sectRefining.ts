/*
 * Connects the shared refining widget to the sects: rows come from the table, levels from the
 * model, readiness and raising from the controller, each looked up when called.
 */
import { DataCfg } from "../config/DataCfg";
import type { Refining } from "../widgets/refining";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";

/** The elixirs of the sects. */
export const sectRefining: Refining = {
  rows: () => DataCfg.rows("six_karma_refine"),
  levelOf: (type) => SixSectsModel.instance.getRefineLv(type),
  ready: () => SixSectsCtrl.instance.refineRedData,
  raise: (type) => SixSectsCtrl.instance.reqSixdaoEatDanYao(type),
  changed: "SIX_DAO_REFINE_REPLY",
  chosen: "SIX_DAO_REFINE_LIST_SELECT",
};
