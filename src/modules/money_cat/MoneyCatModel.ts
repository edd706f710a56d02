import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { MoneyCat } from "./messages";

/** The lucky cat: paid for once, it brings something with each stage of rebirth. */
export class MoneyCatModel {
  static get instance(): MoneyCatModel {
    return ModulesUtil.getInstance(MoneyCatModel);
  }

  /** It is bought. */
  state = false;
  /** -1 until it is activated. */
  actived = -1;
  stages: MoneyCat[2] = [];
  got = 0;

  update([bought, active, stages, got]: MoneyCat): void {
    this.state = bought === 1;
    this.actived = active;
    this.stages = stages;
    this.got = got;
    RedPointCtrl.instance.setRPProperty("moneyCatRP", this.state && (active < 0 || this.hasStage()));
    GlobalData.dispatcher.event("FIGHT_TALISMAN_UPDATE");
  }

  hasStage(): boolean {
    return this.stages.some(([, state]) => state === ClaimState.ready);
  }
}
