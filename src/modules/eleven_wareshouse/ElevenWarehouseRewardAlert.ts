/*
 * Lists the levels of one set with their progress and awards, and lets the player claim them. The
 * opening parameter fixes the set, and each update event rebuilds the rows from the config and the
 * model. Scrolling to the top belongs to opening alone, not to the rebuild.
 */
import { GlobalData } from "../../base/GlobalData";
import { ElevenWarehouseCfg, type SetLevel } from "../config/ElevenWarehouseCfg";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { FINISHED, REWARD_WAITS } from "./messages";
import { ElevenWarehouseRewardAlertUI } from "./ui/ElevenWarehouseRewardAlertUI";

/** What the levels of a set bring. */
export class ElevenWarehouseRewardAlert extends ElevenWarehouseRewardAlertUI {
  private setId = 0;

  protected override initialize(): void {
    super.initialize();
    this.quitBtn.on("click", this, this.close);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.showLevels);
  }

  protected override setOpenParam(setId: number | null): void {
    this.setId = setId ?? 0;
    this.showLevels();
    this.list.scrollToTop();
  }

  private showLevels(): void {
    this.list.rows = ElevenWarehouseCfg.instance.getCfgByID(this.setId).map(levelOf);
  }
}

/**
 * Unlike the function of the same name that the model uses, this one turns a config row into a
 * list row. A level that is ready but not activated still counts as `notYet`.
 */
function levelOf({ keyId, text, targetNum, awards }: SetLevel): Claimable {
  const model = ElevenWarehouseModel.instance;
  const state = model.getRewardState(keyId);
  return {
    id: keyId,
    text: text.replace("星可升", "").replace("阶", "阶可领取"),
    progress: [model.getActiveprogress(keyId), targetNum],
    rewards: awards,
    state: state === FINISHED ? ClaimState.claimed : state === REWARD_WAITS ? ClaimState.ready : ClaimState.notYet,
    // The model reads the state again at the tap, so a level claimed meanwhile brings a notice,
    // not a second request.
    claim: () => model.net_Rewared(keyId),
  };
}
